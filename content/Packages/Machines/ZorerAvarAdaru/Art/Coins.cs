/*
 * Paints round coins and heaps of treasure as vector art. One kind bears three leaves and comes
 * from DrawLeaves, which the Leaves motif fits into a box and DrawHeap stamps among ingots. The
 * other kind comes from OfValue and has a bare field inside a studded rim. Measures are mostly
 * fractions of the coin's radius, so a coin keeps its proportions when its box changes.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;

namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>Coins with three bamboo leaves, and those of the reels, which keep their middle free for a value.</summary>
internal static class Coins
{
    public static readonly Motif Leaves =
        new((canvas, box) => DrawLeaves(canvas, box.Center(), Math.Min(box.Width, box.Height) / 2));

    public static readonly Motif Red = OfValue(Material.Lacquer, Material.Gold);
    public static readonly Motif Gold = OfValue(Material.Gold, Material.PolishedGold);
    public static readonly Motif Green = OfValue(Material.Emerald, Material.Gold);

    public static void DrawLeaves(SKCanvas canvas, SKPoint center, float radius)
    {
        DrawDisc(canvas, center, radius * .92f, Material.Gold.Darker(-.04f), Material.Gold);
        // The leaf lies along the x axis in units of the radius, from .04 to .76, and is placed
        // three times, 120 degrees apart. As y grows downwards, -90 points the first one up.
        foreach (float angle in (float[])[-90, 30, 150])
        {
            using var leaf = Shapes.Place("M.04 0C.2 -.3 .5 -.26 .76 0C.5 .26 .2 .3 .04 0Z", center, radius, angle);
            Emboss.Draw(canvas, leaf, Material.Gold.Darker(.24f), radius * .08f);
        }
        Piece.DrawBall(canvas, center, radius * .1f, Material.Gold);
    }

    /// <summary>A mound of ingots and coins that fills the box's width at its foot.</summary>
    public static void DrawHeap(SKCanvas canvas, SKRect box, float size, int seed)
    {
        // The seed fixes the offsets, turns and choices below, so a heap looks the same whenever
        // it is drawn. One more call to random inside the loop would change all that follow.
        var random = new Random(seed);
        // Coin and ingot are painted once and then stamped, which spares drawing their paths for
        // each piece.
        using var coin = Picture.Draw(size, size,
            layer => DrawLeaves(layer, new SKPoint(size / 2, size / 2), size / 2 - 1), 2);
        using var ingot = Picture.Draw(size * 1.7f, size * 1.3f,
            layer => Riches.Ingot.Draw(layer, SKRect.Create(size * 1.7f, size * 1.3f).Shrink(2)), 2);
        for (float y = box.Top + size * .5f; y < box.Bottom; y += size * .34f)
        {
            // The power makes the mound round instead of pointed. With a width of 286 and a size
            // of 38, half is 54 a quarter of the way down and nears 124 at the foot.
            float half = (box.Width - size) / 2 * MathF.Pow((y - box.Top) / box.Height, .6f);
            for (float x = -half; x <= half; x += size * .66f)
            {
                canvas.Save();
                canvas.Translate(box.MidX + x + random.Next(-4, 5), y + random.Next(-3, 4));
                canvas.RotateDegrees(random.Next(-22, 23));
                bool isIngot = random.Next(5) < 3;
                canvas.DrawFitted(isIngot ? ingot : coin,
                    isIngot ? Shapes.Box(0, 0, size * 1.7f, size * 1.3f) : Shapes.Box(0, 0, size, size));
                canvas.Restore();
            }
        }
    }

    private static Motif OfValue(Material metal, Material edge) => new((canvas, box) =>
    {
        var center = box.Center();
        float radius = Math.Min(box.Width, box.Height) / 2;
        using var rim = Shapes.Ring(center, radius * .95f, radius * .76f);
        // The field reaches .8 while the rim begins at .76, so the rim covers its edge and no gap
        // shows.
        using var field = Shapes.Circle(center, radius * .8f);
        using var face = Paints.RadialGradient(center, radius * .8f, metal.ColorAt(.5f), metal.ColorAt(.4f),
            metal.ColorAt(.2f));
        Shadow.Draw(canvas, field, radius * .06f);
        canvas.DrawPath(field, face);
        Layers.Clipped(canvas, field,
            () => Rays.Draw(canvas, center, radius * .9f, 18, metal.ColorAt(.66f).Fade(.4f), 1));
        Piece.Sink(canvas, field, radius * .08f, .5f);
        Piece.Draw(canvas, rim, edge, radius * .07f);
        // The balls sit at .855, midway between the rim's edges at .76 and .95.
        for (int node = 0; node < 8; node++)
        {
            Piece.DrawBall(canvas, center.Around(radius * .855f, (node + .5f) * MathF.Tau / 8), radius * .065f, metal);
        }
    });

    private static void DrawDisc(SKCanvas canvas, SKPoint center, float radius, Material metal, Material edge)
    {
        using var disc = Shapes.Circle(center, radius);
        Solid.Draw(canvas, disc, new SolidStyle(metal)
        {
            Rim = edge,
            RimWidth = radius * .12f,
            Bevel = radius * .05f,
            OutlineWidth = Math.Max(1, radius * .035f),
            Depth = radius * .05f,
        });
    }
}
