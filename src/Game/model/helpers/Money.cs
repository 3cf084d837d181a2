namespace VELKMod;

/// <summary>Rounding shared by everything that is priced.</summary>
internal static class Money
{
    /// <summary>To the nearest integer, a half to the even one.</summary>
    public static long Round(float coins) => (long)Math.Round((double)coins, MidpointRounding.ToEven);

    public static long CutToThousands(long coins) => coins - coins % 1000;
}
