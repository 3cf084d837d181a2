/*
 * Supplies the symbols that pass by: GetRl picks the strips in force, and one StripWalker reads
 * them.
 */
namespace VELKRovav.vodurudidariz;

/// <summary>The bonus reels and the super games have strips; elsewhere random symbols pass by.</summary>
public class VodurudIdarizSpinResultBuilder : SpinResultBuilder
{
    private readonly StripWalker _walker = new();
    private int[][]? _lastStrips;

    public override List<Item> RandomColumn(int col, int rows)
    {
        // A bonus reel has a single strip, so only column 0 uses it.
        if (GetRl() is not { } strips || col >= strips.Length)
        {
            return base.RandomColumn(col, rows);
        }
        // Compares references. Each reel or super game keeps one array, so the walker restarts
        // only when another takes over.
        if (strips != _lastStrips)
        {
            _lastStrips = strips;
            _walker.Restart();
        }
        return _walker.Next(strips, col, rows);
    }

    /// <summary>
    /// The bonus reels come first, so they keep their own strips during a super game.
    /// </summary>
    private static int[][]? GetRl() => VodurudIdarizThemeHelper.Instance switch
    {
        { IsFeelFeature: true } when VodurudIdarizReelController.Instance is { } reels => reels.Current.Strips,
        { } helper when helper.IsSuperFree() => helper.spinRecord.SuperGame!.Strips,
        _ => null,
    };
}
