namespace VELKRovav.revorareve;

/// <summary>The names of the two ladders and wheels, and the symbols that count for each.</summary>
internal static class Elements
{
    public const string Fire = "fire";
    public const string Ice = "ice";

    private static readonly int[] fireIds = [2, 4, 6];
    private static readonly int[] iceIds = [3, 5, 6];

    public static string NameOf(bool isFire) => isFire ? Fire : Ice;

    /// <summary>Whether a name such as "fire_7" or "fire_btn" belongs to the fire.</summary>
    public static bool IsFire(string name) => name.Split('_')[0] == Fire;

    public static List<Position> FindPositions(SpinResult result, bool isFire) =>
        [.. (isFire ? fireIds : iceIds).SelectMany(result.FindItemPositions)];
}
