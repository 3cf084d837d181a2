namespace Rovav.Content.Kit;

/// <summary>All that an embossed surface depends on: those of equal sources are the same to the last bit.</summary>
/// <param name="Coverage">A hash of the shape's pixels. Even equal outlines can differ a little there.</param>
internal readonly record struct SurfaceSource(
    string Coverage, SKRectI Bounds, Material Material, float Bevel, BevelProfile Profile);
