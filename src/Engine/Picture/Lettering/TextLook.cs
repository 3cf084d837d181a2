namespace Rovav.Engine;

/// <summary>All that a text's picture depends on.</summary>
internal readonly record struct TextLook(
    TextLayout Layout,
    Color Color,
    Color? GradientTop,
    Color? GradientBottom,
    Color OutlineColor,
    Color ShadowColor,
    float ShadowDistance);
