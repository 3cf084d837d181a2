namespace VELKRovav.vazevurezoviri;

/// <summary>The ids of the symbols that have rules of their own.</summary>
internal static class VazevurEzoviriSymbols
{
    public const int Bonus = 0;
    public const int GoldWild = 2;

    /// <summary>A cascade shatters the symbols from this one to the last of the main reels.</summary>
    public const int FirstLow = 7;

    // These four are on the bonus reel.
    public const int Blank = 13;
    public const int Firecracker = 14;
    public const int Arrows = 15;
    public const int Question = 16;

    public static bool IsLow(this Item item) => item.symbol.ItemID >= FirstLow;

    /// <summary>Plays an animation once, with the figure that the symbol has or else with a new one.</summary>
    public static void Animate(this ItemImage symbol, string animation, bool hidesPicture)
    {
        if (symbol.GetFigure()?.SetAnimation(0, animation, false) is null)
        {
            SpineAnimation.CreateSpineItem(animation, symbol.Image.GameObject, loop: false, hidesPicture);
        }
    }
}
