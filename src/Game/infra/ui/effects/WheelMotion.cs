using VELKFunction.Lobby.DailyBonus;

/// <summary>
/// The way of a prize wheel: it winds back, runs clockwise, slows down twice, passes its wedge and swings back onto it.
/// Its owner calls <see cref="Update"/> in every frame.
/// </summary>
public sealed class WheelMotion(GameObject wheel)
{
    private const float LEAST_ROTATE_TIME = 1;
    private const float DELERATE_ROTATE_TIME_1 = 2;
    private const float DELERATE_ROTATE_TIME_2 = .3f;

    /// <summary>Degrees a second.</summary>
    private const float MAX_SPEED_1 = 720;
    private const float MIN_SPEED_1 = 300;
    private const float MIN_SPEED_2 = 50;

    /// <summary>How far the wheel winds back before it runs, and how far it runs past its wedge.</summary>
    private const float Swing = 5;

    /// <summary>The wheel brakes for the second time at most this far beyond <see cref="BrakingWay"/>.</summary>
    private const float BrakingWindow = 15;
    private const float BrakingWay = 100;

    /// <summary>When the present phase began, in real time. Winding back counts as a part of the run.</summary>
    private double _since;

    /// <summary>The wheel has run past its wedge and swings back.</summary>
    public event Action? Passed;

    public event Action? Stopped;

    public BONUS_STATUS Status { get; set; } = BONUS_STATUS.SPIN_IDEL;

    /// <summary>The angle to stop at. It may still change while the wheel runs at full speed.</summary>
    public float Target { get; set; }

    private float Angle
    {
        get => Reduce(wheel.Rotation);
        set => wheel.Rotation = value;
    }

    private float Seconds => (float)(Time.RealNow - _since);

    /// <summary>
    /// The angle at which a wedge stands under the pointer, when the wedges are numbered counter-clockwise.
    /// </summary>
    public static float GetCounterClockwiseTarget(int index, int wedges) => 360f / wedges * (wedges - index);

    /// <param name="windsBack">Else the wheel jumps to where it would have wound back, and runs at once.</param>
    public void Start(float target, bool windsBack = true)
    {
        Target = target;
        Begin(windsBack ? BONUS_STATUS.SPIN_START : BONUS_STATUS.SPIN_ROTATE);
        if (!windsBack)
        {
            Angle = Swing;
        }
    }

    /// <summary>Puts the wheel on its wedge at once.</summary>
    public void Stop()
    {
        Angle = Target;
        Status = BONUS_STATUS.SPIN_STOPED;
        Stopped?.Invoke();
    }

    public void Update()
    {
        switch (Status)
        {
            case BONUS_STATUS.SPIN_START:
                if (EaseTo(Swing, .08f, .5f))
                {
                    Status = BONUS_STATUS.SPIN_ROTATE;
                }
                break;
            case BONUS_STATUS.SPIN_ROTATE:
                Angle -= MAX_SPEED_1 * Time.Delta;
                if (Seconds >= LEAST_ROTATE_TIME)
                {
                    Begin(BONUS_STATUS.SPIN_DECELERATE1);
                }
                break;
            case BONUS_STATUS.SPIN_DECELERATE1:
                Turn(MAX_SPEED_1, MIN_SPEED_1, Seconds / DELERATE_ROTATE_TIME_1);

                // At a low and steady frame rate the wheel would step over a narrower window in every turn.
                float window = Math.Max(BrakingWindow, MIN_SPEED_1 * Time.Delta);
                if (Seconds >= DELERATE_ROTATE_TIME_1 && Reduce(Angle - Target - BrakingWay) < window)
                {
                    Begin(BONUS_STATUS.SPIN_DECELERATE2);
                }
                break;
            case BONUS_STATUS.SPIN_DECELERATE2:
                Turn(MIN_SPEED_1, MIN_SPEED_2, Seconds / DELERATE_ROTATE_TIME_2);
                if (MathF.IEEERemainder(Angle - Target, 360) < -Swing)
                {
                    Status = BONUS_STATUS.SPIN_STOP;
                    Passed?.Invoke();
                }
                break;
            case BONUS_STATUS.SPIN_STOP:
                if (EaseTo(Target, .1f, .2f))
                {
                    Stop();
                }
                break;
        }
    }

    /// <summary>Takes whole turns off, until the angle lies between 0 and 360.</summary>
    private static float Reduce(float degrees) => (degrees % 360 + 360) % 360;

    private void Begin(BONUS_STATUS status) => (Status, _since) = (status, Time.RealNow);

    private void Turn(float from, float to, float share) =>
        Angle -= float.Lerp(from, to, Math.Min(share, 1)) * Time.Delta;

    /// <param name="share">Of what is left of the way, for a sixtieth of a second.</param>
    /// <returns>Whether the wheel is there.</returns>
    private bool EaseTo(float target, float share, float near)
    {
        float left = MathF.IEEERemainder(target - Angle, 360);
        if (MathF.Abs(left) < near)
        {
            Angle = target;
            return true;
        }
        Angle += left * (1 - MathF.Pow(1 - share, 60 * Time.Delta));
        return false;
    }
}
