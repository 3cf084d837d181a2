namespace VELKRovav;

/// <summary>What the machine is busy with after a spin. A new one starts only at <see cref="None"/>.</summary>
public enum AnimationState
{
    None = 0,
    SPINING = 1,
    VIPJackpot = 2,
    SpecialFeature = 3,
    FreeSpinHit = 4,
    ThemeJackpot = 5,
    SpecialItems = 6,
    AllLine = 7,
    HitLineWins = 8,
    IntervalWaiting = 9,
    FreeSpinPanel = 10,
    RespinHit = 11,
    RespinChange = 12,
    RespinSettlement = 13,
    BaseSeriesFeaturePlayer = 14,
    ExtraRespin = 15,
    ThemeFeature = 16,
    RespinInprocess = 17,
    FreespinInprocess = 18,
}
