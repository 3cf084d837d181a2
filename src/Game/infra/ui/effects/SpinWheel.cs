using System.Collections;

/// <summary>
/// Turns a wheel to an item after some full turns. Clockwise the item is reached only from an upright wheel, so a wheel
/// that turns again is set to 0 degrees first.
/// </summary>
public sealed class SpinWheel : Component
{
    /// <summary>A quick start, a long even run, a little too far and back.</summary>
    private static readonly Curve StandardCurve = new(
        new Curve.Key(0, 0, 0, 0),
        new Curve.Key(.05f, .05f, 3, 3),
        new Curve.Key(.95f, 1.0025f, 0, 0),
        new Curve.Key(1, 1, -.1f, 0));

    private Curve? _curve;
    private bool spinning;
    private bool rotateCommand;
    private float rotation_time;
    private float _angle;
    private bool CW;
    private bool IsIgnoreOffset;
    private Action? EndCallBack;

    /// <summary>Starts with the next frame or, while the wheel turns, when it stands.</summary>
    /// <param name="animationCurve">Share of the time to share of the way. The first one given serves all
    /// spins.</param>
    /// <param name="isIgnoreOffset">Stop where the item is, wherever the wheel stood.</param>
    public void RotateUp(
        int rotationTimes,
        float time,
        int itemNum,
        int itemIndex,
        Curve? animationCurve = null,
        bool cw = true,
        Action? callback = null,
        bool isIgnoreOffset = true)
    {
        _curve ??= animationCurve ?? StandardCurve;
        _angle = rotationTimes * 360 + 360f / itemNum * itemIndex;
        (rotation_time, CW, EndCallBack, IsIgnoreOffset) = (time, cw, callback, isIgnoreOffset);
        rotateCommand = true;
    }

    /// <summary>Takes whole turns off, until the angle lies in (0, 360] or, if not positive, in (-360, 0].</summary>
    public static float GetFitAngle(float angle)
    {
        float rest = angle % 360;
        return angle > 0 && rest == 0 ? 360 : rest;
    }

    protected override void OnUpdate()
    {
        if (rotateCommand && !spinning)
        {
            rotateCommand = false;
            StartRoutine(Spin());
        }
    }

    private IEnumerator Spin()
    {
        spinning = true;
        float start = (GameObject.Rotation % 360 + 360) % 360;
        float way = (_angle - (IsIgnoreOffset ? GetFitAngle(start) : 0)) * (CW ? -1 : 1);
        var done = EndCallBack;
        EndCallBack = null;
        // The next turn may be asked for meanwhile.
        float seconds = rotation_time;
        for (float time = 0; time < seconds; time += Time.Delta)
        {
            GameObject.Rotation = start + way * _curve!.At(time / seconds);
            yield return null;
        }
        GameObject.Rotation = start + way;
        spinning = false;
        done?.Invoke();
    }
}
