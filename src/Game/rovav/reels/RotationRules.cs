namespace VELKRovav;

/// <summary>
/// How fast and how long the reels move, and one reel's state. Distances are canvas units, speeds units per second,
/// times seconds. The numbers come in three layers: by the reels' size, from the machine's configuration, and from the
/// table of tuned machines.
/// </summary>
public sealed class RotationRules
{
    /// <summary>A start time this far ahead means: not started.</summary>
    public const double NEVER = 31_536_000;

    private static readonly Dictionary<string, ReelTuning> Tunings = new()
    {
        ["VovaFravo"] = new(3000, .3f, .1f, .5f, .3f, .1f)
        {
            SpeedUpTime = 3, FastStopBaseTime = .2f, StoppingTime = .2f,
        },
        ["RararIduv"] = new(2040, .3f, .1f, .5f, .3f, .1f) { FastStopBaseTime = .2f, StoppingTime = .2f },
        ["VazovevuDizur"] = new(1707, .67f, .333f, .33f, .67f, .321f) { FastStopBaseTime = .2f },
        ["ZovarededUruzeruri"] =
            new(1800, .25f, .4f, .302f, .25f, .164f) { SpeedUpTime = 2.2f, FastStopBaseTime = .2f },
        ["VuvadidOrud"] = new(2600, .3f, .2f, .3f, .2f, .1f) { SpeedUpTime = 2.2f, FastStopBaseTime = .2f },
        ["Zevi"] = new(2600, .3f, .2f, .3f, .2f, .1f) { SpeedUpTime = 2.2f, FastStopBaseTime = .2f },
        ["ZividazArezez"] = new(2100, .2f, .23f, .202f, .2f, .164f),
        ["ZaraDeVavivere"] = new(2601, .25f, .193f, .21f, .25f, .066f),
        ["ZevovuDadur"] = new(1707, .3f, .2f, .3f, .3f, .2f) { SpeedUpTime = 2.95f, SpeedUpSpeed = 1.5f * 1707 },
        ["DizeDerur"] = new(2107, .67f, .417f, .334f, .67f, .337f),
        ["DuvidazOdor"] = new(2107, .67f, .417f, .334f, .67f, .337f),
    };

    /// <param name="isTuned">False for the reels of a side game, which the table of tuned machines doesn't
    /// concern.</param>
    public RotationRules(RotationMode rotationMode, ThemeConfig config, bool isTuned = true)
    {
        this.config = config;
        _rotationStartTime = Now + NEVER;
        float height = config.UI.view_ports.Height;
        float multiplier = GetMultiplierWithMode(rotationMode);
        CONSTANT_SPEED = height * 6 * multiplier * 1.3f;
        X2_CONSTANT_SPEED = 2 * CONSTANT_SPEED;
        STOPING_SPEED = 2 * height * multiplier;
        BACK_DISTANCE = FAST_STOP_BACK_DISTANCE = 0.5f * config.rotation.Item_height;
        ReadParameters(multiplier * height);
        ThemeSingleConfig(isTuned ? config.PlayingName : null);
    }

    /// <summary>The clock of the reels. It never jumps, unlike the time of day.</summary>
    public static double Now => Time.RealNow;

    public ThemeConfig config { get; }

    /// <summary>The least speed of a stopping reel.</summary>
    public float MIN_SPEED { get; set; } = 2000;

    /// <summary>Seconds between the starts of two groups.</summary>
    public float START_TIME_INTERVAL { get; set; }

    public float START_STEP_DISTANCE { get; set; }

    /// <summary>Upward, at the very start.</summary>
    public float INIT_SPEED { get; set; } = 1500;

    /// <summary>Seconds that the first step of the start takes; with 0 it lasts one frame.</summary>
    public float STRAT_STEP_TIME { get; set; }

    public float CONSTANT_SPEED { get; set; }

    /// <summary>How long a reel runs faster when a feature is near.</summary>
    public float X2_CONSTANT_TIME { get; set; } = 1.5f;

    public float X2_CONSTANT_SPEED { get; set; }

    /// <summary>Seconds from the stop order to the overshoot.</summary>
    public float STOPING_TIME { get; set; } = 0.3f;

    public float STOPING_SPEED { get; set; }

    /// <summary>How far a reel runs past its place.</summary>
    public float BACK_DISTANCE { get; set; }

    /// <summary>Negative: upward.</summary>
    public float BACK_SPEED { get; set; } = -400;

    public float FAST_STOP_BACK_SPEED { get; set; } = -400;

    /// <summary>The same as <see cref="STOP_INTERVAL"/> for a fast stop.</summary>
    public float FAST_STOP_INTERVAL { get; set; }

    public float FAST_STOP_BASE_TIME { get; set; } = 0.001f;

    public float FAST_STOP_BACK_DISTANCE { get; set; }

    /// <summary>Seconds between the stops of two groups. Only the controller's counts, not a column's own.</summary>
    public float STOP_INTERVAL { get; set; } = 0.35f;

    public float _stoppingSpeed { get; set; }

    public RotationState rotationState { get; set; }

    public StopMode stopMode { get; set; }

    /// <summary>The time of the start on the reels' clock, like all times here.</summary>
    public double _rotationStartTime { get; set; }

    public double _rotationStopTime { get; set; }

    public double _startedTime { get; set; }

    public double _x2SpeedTime { get; set; }

    /// <summary>Seconds that the stopping phase may take.</summary>
    public float _stoppingTime { get; set; }

    /// <summary>Positive: down.</summary>
    public float _currentSpeed { get; set; }

    public bool IsSpeedUp { get; set; }

    public static float GetMultiplierWithMode(RotationMode rotationMode) =>
        rotationMode == RotationMode.Grid ? 1.3f : 1;

    /// <summary>Applies the tuned numbers of a machine, if it has any.</summary>
    public void ThemeSingleConfig(string? playingName)
    {
        if (playingName is null)
        {
            return;
        }
        if (playingName.Length == 0)
        {
            INIT_SPEED = 400;
            return;
        }
        if (!Tunings.TryGetValue(playingName, out var tuning))
        {
            return;
        }
        float cell = config.rotation.Item_height;
        START_TIME_INTERVAL = START_STEP_DISTANCE = INIT_SPEED = STRAT_STEP_TIME = FAST_STOP_INTERVAL = 0;
        CONSTANT_SPEED = tuning.Speed;
        X2_CONSTANT_TIME = tuning.SpeedUpTime ?? X2_CONSTANT_TIME;
        X2_CONSTANT_SPEED = tuning.SpeedUpSpeed ?? X2_CONSTANT_SPEED;
        BACK_DISTANCE = tuning.Overshoot * cell;
        BACK_SPEED = -BACK_DISTANCE / tuning.BounceTime;
        STOP_INTERVAL = tuning.StopInterval;
        STOPING_TIME = tuning.StoppingTime ?? STOPING_TIME;
        FAST_STOP_BASE_TIME = tuning.FastStopBaseTime ?? FAST_STOP_BASE_TIME;
        FAST_STOP_BACK_DISTANCE = tuning.FastOvershoot * cell;
        FAST_STOP_BACK_SPEED = -FAST_STOP_BACK_DISTANCE / tuning.FastBounceTime;
    }

    // Keys that the object leaves out have standards of their own here, not those of the fields above.
    private void ReadParameters(float sizeFactor)
    {
        if (config.RotationParameter is not { } parameter)
        {
            return;
        }
        MIN_SPEED = JsonUtil.GetFloat(parameter, "min_speed", 2000);
        START_TIME_INTERVAL = JsonUtil.GetFloat(parameter, "start_time_interval", 0);
        INIT_SPEED = JsonUtil.GetFloat(parameter, "init_speed", 1500);
        START_STEP_DISTANCE = JsonUtil.GetFloat(parameter, "start_step_distance", 0);
        CONSTANT_SPEED = sizeFactor * JsonUtil.GetFloat(parameter, "constant_speed", 4);
        X2_CONSTANT_TIME = JsonUtil.GetFloat(parameter, "x2_constant_time", 2);
        X2_CONSTANT_SPEED = sizeFactor * JsonUtil.GetFloat(parameter, "x2_constant_speed", 8);
        STOPING_TIME = JsonUtil.GetFloat(parameter, "stoping_time", 0.3f);
        STOPING_SPEED = sizeFactor * JsonUtil.GetFloat(parameter, "stoping_speed", 2);
        BACK_DISTANCE = JsonUtil.GetFloat(parameter, "back_distance", 0.5f) * config.rotation.Item_height;
        BACK_SPEED = -JsonUtil.GetFloat(parameter, "back_speed", 200);
        FAST_STOP_INTERVAL = JsonUtil.GetFloat(parameter, "fast_stop_interval", 0);
        FAST_STOP_BASE_TIME = JsonUtil.GetFloat(parameter, "fast_stop_base_time", 0.001f);
        FAST_STOP_BACK_DISTANCE = JsonUtil.GetFloat(parameter, "fast_stop_back_distance", BACK_DISTANCE);
    }

    /// <summary>
    /// Overshoots are shares of a cell's height, bounce times the seconds in which they are taken back.
    /// </summary>
    private sealed record ReelTuning(
        float Speed,
        float Overshoot,
        float BounceTime,
        float StopInterval,
        float FastOvershoot,
        float FastBounceTime)
    {
        public float? SpeedUpTime { get; init; }

        public float? SpeedUpSpeed { get; init; }

        public float? StoppingTime { get; init; }

        public float? FastStopBaseTime { get; init; }
    }

    // The game doesn't use what follows; the names are given.

    public SpinMode spinMode { get; set; }
}
