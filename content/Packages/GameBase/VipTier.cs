using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.GameBase;

/// <summary>A VIP tier and its colour, which is the same wherever the tier is shown.</summary>
/// <param name="Name">In the keys of its pictures; empty for players without a tier.</param>
internal sealed record VipTier(string Name, string Title, Material Ring, Material Stone)
{
    public void DrawBadge(SKCanvas canvas, float size)
    {
        var center = new SKPoint(size / 2, size / 2);
        Medallion.Draw(canvas, center, size * .44f, Ring, Stone);
        Gem.Draw(canvas, center, size * .25f, 8, Stone);
    }

    public void DrawTitle(SKCanvas canvas, SKRect box) =>
        new Lettering(Fonts.Lilita, new SolidStyle(Ring) { Bevel = 9, OutlineWidth = 7 }).Draw(canvas, Title, box);
}
