namespace VELKRovav.vovafravo;

/// <summary>
/// How the strip on a gold diamond runs. Small numbers stop first: a strip slows down for good only when the first
/// strip of the next lower level stands.
/// </summary>
public sealed class StripMotion
{
    /// <summary>It moves in steps of this length, so that it takes the same time at any frame rate.</summary>
    public const float StepSeconds = 1 / 60f;

    private const float base_speed = 200;
    private const float CruisingSpeed = 300;
    private const float all_rotation_time = 6;

    /// <summary>Here the strip jumps back to 0, where it shows the same tile.</summary>
    private const float end_y = -364;

    private readonly Dictionary<int, StripMotion> _leaders;
    private readonly int stop_level;
    private readonly float stop_speed;
    private float speed;
    private int _steps;

    /// <param name="leaders">The first strip of each level in this spin; this one enters itself if it is one.</param>
    public StripMotion(int free_count, Dictionary<int, StripMotion> leaders)
    {
        (stop_level, stop_speed) = free_count switch
        {
            1 or 2 => (1, 200),
            3 or 5 => (2, 100),
            7 or 10 => (3, 50),
            _ => (0, CruisingSpeed),
        };
        _leaders = leaders;
        if (stop_level > 0)
        {
            leaders.TryAdd(stop_level, this);
        }
    }

    /// <summary>
    /// The strip's place in its window. At 0 it shows its own number; it starts one tile before that.
    /// </summary>
    public float Y { get; private set; } = 52;

    public bool isStop { get; private set; }

    public void Step()
    {
        float time = _steps++ * StepSeconds;
        isStop |= Math.Abs(Y) <= .1f && time >= all_rotation_time && speed == stop_speed;
        if (isStop)
        {
            return;
        }
        Y -= speed * Time.FixedDelta;
        Y = Y <= end_y ? 0 : Y;
        speed = time switch
        {
            < 1 => Math.Min(speed + 10, 2 * base_speed),
            < 2 => speed,
            < 3 => Math.Min(speed + 10, 4 * base_speed),
            < 5 => Math.Max(speed - 10, CruisingSpeed),
            _ => IsSlowMove() ? Math.Max(speed - 5, stop_speed) : speed,
        };
    }

    private bool IsSlowMove() => stop_level == 1
        || ((stop_level == 2 ? null : _leaders.GetValueOrDefault(2)) ?? _leaders.GetValueOrDefault(1))?.isStop != false;
}
