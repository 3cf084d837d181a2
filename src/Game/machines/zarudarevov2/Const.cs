namespace VELKRovav.zarudarevov2;

/// <summary>Flags that the spin logic, the reels and the play bar share during a series.</summary>
public static class Const
{
    public const int LockRows = 4;

    /// <summary>The spin that starts a series has stopped, and none of its respins has.</summary>
    public static bool IsFirstRespin { get; set; }

    /// <summary>For each lock row, the lowest first, whether its slab has broken in this series.</summary>
    public static List<bool> booms { get; private set; } = [];

    /// <summary>The next reset of the counter is heard. A breaking slab silences one.</summary>
    public static bool IsSetsound { get; set; } = true;

    public static void ResetBoom() => booms = [.. Enumerable.Repeat(false, LockRows)];

    /// <summary>Starts anew on entering the machine. The player may have left in the middle of a series.</summary>
    public static void Reset()
    {
        (IsFirstRespin, IsSetsound) = (false, true);
        ResetBoom();
    }
}
