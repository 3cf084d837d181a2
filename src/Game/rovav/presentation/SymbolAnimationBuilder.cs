using Rovav.Engine;

namespace VELKRovav;

/// <summary>Finds the animation that a symbol's picture plays; none when it has none.</summary>
public static class SymbolAnimationBuilder
{
    /// <summary>When the symbol wins.</summary>
    public static ISymbolAnimation? BuildSymbolAnimation(ItemImage itemImage) => null;

    /// <summary>When the symbol lands.</summary>
    public static ISymbolAnimation? BuildSymbolApperAnimation(ItemImage itemImage) => null;

    public static FrameAnimation? BuildFrameAnimation(Image? image, string name) => null;
}
