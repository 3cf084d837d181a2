/*
 * Draws two curved wooden tubes from one root and strews blossoms and balls along them, with a
 * seed that makes each picture repeatable.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>A crooked branch in bloom that rises and then runs sideways.</summary>
internal static class PlumBough
{
    public static readonly Material Petal =
        Material.Enamel("#6a1038", "#c8407a", "#f47aa8", "#ffb0cc", "#ffd8e6", "#ffffff");

    /// <param name="side">1 lets it grow to the right, -1 to the left.</param>
    public static void Draw(SKCanvas canvas, SKPoint root, float length, int side, int seed)
    {
        // A positive rise goes up, against the canvas's y. Invariant formatting keeps decimal
        // commas out of the path, where they would split numbers.
        string At(float share, float rise) =>
            FormattableString.Invariant($"{root.X + side * share * length} {root.Y - rise}");
        using var limb = Shapes.FromSvg($"M{At(0, 0)}Q{At(.04f, 50)} {At(.22f, 58)}T{At(.55f, 62)}T{At(1, 66)}");
        using var twig = Shapes.FromSvg($"M{At(.03f, 26)}Q{At(.13f, 8)} {At(.15f, -44)}");
        // The twig goes first, so that the thicker limb covers the place where it forks off.
        Tubes.Draw(canvas, twig, 6, Material.DarkWood);
        Tubes.Draw(canvas, limb, 10, Material.DarkWood);
        var random = new Random(seed);
        foreach (var (place, _) in Shapes.Along(limb, 15).Concat(Shapes.Along(twig, 20)))
        {
            // Next leaves out its upper bound, so the shifts run from -7 to 7 and from -15 to 15.
            var center = place + new SKPoint(random.Next(-7, 8), random.Next(-15, 16));
            if (random.Next(4) == 0)
            {
                Piece.DrawBall(canvas, center, 5, Material.Rose);
            }
            else
            {
                Garland.DrawBlossom(canvas, center, random.Next(10, 18), random.Next(5) == 0 ? Material.Pearl : Petal);
            }
        }
    }
}
