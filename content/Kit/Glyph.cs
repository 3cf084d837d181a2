using SkiaSharp;

namespace Rovav.Content.Kit;

/// <summary>Where a character lies on a <see cref="GlyphSheet"/>, in pixels.</summary>
/// <param name="Area">The picture of the character with its outline and shadow.</param>
/// <param name="Left">From the pen to the left edge of the area; usually negative.</param>
/// <param name="Top">From the baseline to the top edge of the area; negative is up.</param>
/// <param name="Advance">How far the pen moves on.</param>
public sealed record Glyph(SKRectI Area, float Left, float Top, float Advance);
