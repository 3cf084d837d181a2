namespace VELKRovav.vodurudidariz;

/// <summary>What sets one of the four bonus reels apart.</summary>
/// <param name="Color">Part of the names of its light and of its arrow.</param>
/// <param name="Strip">What passes by while it turns.</param>
public sealed record BonusReel(int Index, string Color, int[] Strip)
{
    /// <summary>The symbol that carries an amount.</summary>
    public const int Prize = 19;

    /// <summary>The row that wins.</summary>
    public const int Middle = 3;

    private const int Mini = 17;
    private const int Minor = 18;

    public static readonly BonusReel[] All =
    [
        new(0, "lv", [13, 19]),
        new(1, "lan", [14, 19]),
        new(2, "zi", [15, 19, 15, 19, 15, 19, 15, 19, 17, 19, 15, 19, 15, 17, 15, 19]),
        new(3, "hong", [16, 19, 16, 19, 16, 19, 16, 19, 18, 19, 16, 19, 16, 19, 18, 19]),
    ];

    public int[][] Strips { get; } = [Strip];

    /// <summary>The seven symbols that the reel stops on, from the top.</summary>
    public int[] GetItems(WheelShotsData shot)
    {
        int onward = VodurudIdarizThemeConfigData.FirstFeatureSymbol + Index;
        int jackpot = Index == 2 ? Mini : Minor;
        return shot switch
        {
            { type: not WheelShotsData.Coins } => [onward, Prize, onward, jackpot, onward, Prize, onward],
            { reward: > 0 } => [onward, Prize, onward, Prize, onward, Prize, onward],
            _ => [Index < 2 ? Prize : jackpot, onward, Prize, onward, Prize, onward, Prize],
        };
    }
}
