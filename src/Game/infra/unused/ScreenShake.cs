using System.Numerics;

/// <summary>
/// Lets the screen tremble for a while each time <see cref="isshakeCamera"/> is set. It belongs into a
/// machine's scene; those of today shake single objects instead.
/// </summary>
public sealed class ScreenShake : Component
{
    private const float JoltsPerSecond = 20;

    /// <summary>Share of the screen.</summary>
    private const float shakeDelta = .005f;

    private float shakeTime = 4;
    private float frameTime = .03f;
    private GameObject? _shaken;
    private Vector2 _rest;

    public static bool isshakeCamera { get; set; }

    protected override void OnUpdate()
    {
        if (!isshakeCamera || shakeTime <= 0)
        {
            return;
        }
        if (_shaken == null)
        {
            _shaken = Scenes.Find("RootCanvas");
            _rest = _shaken?.AnchoredPosition ?? default;
        }
        shakeTime -= Time.Delta;
        if (shakeTime <= 0)
        {
            Move(Vector2.Zero);
            _shaken = null;
            (isshakeCamera, shakeTime, frameTime) = (false, 1, .03f);
            return;
        }
        frameTime += Time.Delta;
        if (frameTime > 1 / JoltsPerSecond)
        {
            frameTime = 0;
            Move(new Vector2(Chance.NextSingle(), Chance.NextSingle()) * 2 - Vector2.One);
        }
    }

    protected override void OnDestroy() => Move(Vector2.Zero);

    private void Move(Vector2 jolt)
    {
        if (_shaken != null)
        {
            _shaken.AnchoredPosition = _rest + jolt * shakeDelta * Screen.CanvasSize;
        }
    }
}
