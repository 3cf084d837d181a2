namespace VELKRovav.goldfish;

/// <summary>The symbols' ids. All but the pearls have a gold twin, which only the client knows.</summary>
public static class GoldFishSymbols
{
    public const int Scatter = 0;
    public const int OnePearl = 2;
    public const int FirstPaying = 5;
    public const int LastPlain = 15;
    public const int GoldScatter = 16;
    public const int FirstGoldPaying = 18;
    public const int LastGold = 28;

    public static int PointsOf(int id) => id is >= OnePearl and < FirstPaying ? id - OnePearl + 1 : 0;

    public static int GoldOf(int id) => id switch
    {
        < OnePearl => id + GoldScatter,
        >= FirstPaying and <= LastPlain => id - FirstPaying + FirstGoldPaying,
        _ => id,
    };
}
