/*
 * Paints the machine's money from simple shapes and gradients, sized by the box that is passed in.
 * The motifs wrap the drawing for callers that need a picture to place: GoldDiamond calls
 * DrawDiamond, and Fan turns three boxes and calls DrawNote for each. The methods paint from back
 * to front, so the order of the draw calls decides what covers what. Only fixed materials and
 * motifs are shared.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>What the mint makes and keeps: coins, notes and diamonds.</summary>
internal static class Money
{
    public static readonly Material Ink =
        Material.Enamel("#02140e", "#06301f", "#0c5034", "#1a7a4e", "#52b07c", "#b4e8c4");
    public static readonly Material Topaz =
        Material.Enamel("#6a2c00", "#c06800", "#f5a000", "#ffcc1c", "#ffec6a", "#fffbd0");
    public static readonly Material Azure =
        Material.Enamel("#041c60", "#0c48c0", "#1c84f0", "#48c0ff", "#9ce6ff", "#e4faff");

    /// <summary>
    /// The lambda reads Topaz when the motif is drawn, not when this field is set, so the order of
    /// the two fields doesn't matter.
    /// </summary>
    public static readonly Motif GoldDiamond = new((canvas, box) => DrawDiamond(canvas, box, Topaz));
    /// <summary>
    /// The radius is .46 of the shorter side, which leaves a margin of 4% of that side around the
    /// coin.
    /// </summary>
    public static readonly Motif Coin =
        new((canvas, box) => CoinArt.Draw(canvas, box.Center(), Math.Min(box.Width, box.Height) * .46f));

    /// <summary>Three notes, spread like a hand of cards.</summary>
    public static readonly Motif Fan = new((canvas, box) =>
    {
        (float, float, Material)[] notes = [(-32, -.12f, Material.Violet), (-16, 0, Material.Sapphire), (2, .14f, Ink)];
        // Drop is a share of the box's height, and later notes cover earlier ones. In a box of 100
        // by 100 each note is 92 by 46, and the first sits 12 above the middle.
        foreach (var (turn, drop, ink) in notes)
        {
            var note = Shapes.Box(box.MidX, box.MidY + drop * box.Height, box.Width * .92f, box.Width * .46f);
            Layers.Turned(canvas, note.Center(), turn, () => DrawNote(canvas, note, ink));
        }
    });

    /// <summary>A pile of coins seen from the side; it fills the box.</summary>
    public static void DrawTower(SKCanvas canvas, SKRect box, Material metal, int seed = 1)
    {
        // The seed fixes the sideways wobble, so a tower looks the same each time it is drawn.
        // Pass different seeds to tell towers apart.
        var random = new Random(seed);
        SKColor[] tones = [.. ((float[])[.3f, .82f, .6f, .42f, .2f, .45f]).Select(metal.ColorAt)];
        float radius = box.Width * .46f;
        var (thickness, tilt) = (radius * .38f, radius * .3f);
        using var outline = Paints.Stroke(metal.Darkest, Math.Max(1, radius * .045f));
        using var milling = Paints.Stroke(metal.Darkest.Fade(.3f), Math.Max(.7f, radius * .03f));
        // Works upwards so that each coin covers the top of the one below. With a box of 100 by
        // 100 the radius is 46, the thickness 17.48 and the tilt 13.8, so y takes 68.72, 51.24,
        // 33.76 and 16.28: four coins. A box no higher than about .45 of its width gets none.
        for (float y = box.Bottom - tilt - thickness; y > box.Top + tilt; y -= thickness)
        {
            // The wobble is at most 3.5% of the width to either side; with the radius of 46% the
            // coin still stays inside the box.
            float x = box.MidX + (random.NextSingle() - .5f) * box.Width * .07f;
            // Goes down the left edge, along the front half of the lower rim and up the right
            // edge. The invariant format keeps a decimal comma of the current culture out of the
            // path data.
            using var side = Shapes.FromSvg(FormattableString.Invariant(
                $"M{x - radius} {y}v{thickness}a{radius} {tilt} 0 0 0 {2 * radius} 0v{-thickness}Z"));
            using var shader = SKShader.CreateLinearGradient(
                new(x - radius, 0), new(x + radius, 0), tones, null, SKShaderTileMode.Clamp);
            using var sheen = new SKPaint { IsAntialias = true, Shader = shader };
            using var face = Paints.RadialGradient(
                new(x - radius * .3f, y), radius * 1.3f, metal.ColorAt(.84f), metal.ColorAt(.56f));
            canvas.DrawPath(side, sheen);
            // Angles up to PI cover the front half only, as a positive sine points down the
            // canvas. Equal angles crowd the lines towards the sides, which makes the edge look
            // round.
            for (float angle = .2f; angle < MathF.PI; angle += .2f)
            {
                var top = new SKPoint(x + radius * MathF.Cos(angle), y + tilt * MathF.Sin(angle));
                canvas.DrawLine(top, top + new SKPoint(0, thickness), milling);
            }
            canvas.DrawPath(side, outline);
            // The face has to follow the side, because it hides the straight line that closes the
            // side's path.
            canvas.DrawOval(x, y, radius, tilt, face);
            canvas.DrawOval(x, y, radius, tilt, outline);
            canvas.DrawOval(x, y, radius * .72f, tilt * .66f, milling);
        }
    }

    /// <summary>A banknote about twice as wide as high.</summary>
    /// <param name="portrait">In its oval; a star when null.</param>
    public static void DrawNote(SKCanvas canvas, SKRect box, Material ink, Motif? portrait = null)
    {
        // The details are measured in tenths of the note's height, so they scale with it; lower
        // limits keep the finest lines visible on small notes.
        float unit = box.Height / 10;
        var oval = Shapes.Box(box.MidX, box.MidY, unit * 6.2f, unit * 7.8f);
        using var sheet = Shapes.RoundRectangle(box, unit * .3f);
        using var window = Cuts.Oval(oval);
        // The star is filled with this same paint, so it shows the paper's shade at that height,
        // as if cut out of the dark oval.
        using var paper = Paints.VerticalGradient(
            box.Top, box.Bottom, SKColor.Parse("#f8f8e0"), Colors.Mix(ink.ColorAt(.72f), SKColors.White, .35f));
        using var border = Paints.Stroke(ink.ColorAt(.34f), unit * .75f);
        using var edge = Paints.Stroke(ink.Darkest, Math.Max(1, unit * .12f));
        using var dark = Paints.RadialGradient(oval.Center(), unit * 4.5f, ink.ColorAt(.55f), ink.ColorAt(.18f));
        Shadow.Draw(canvas, sheet, Math.Min(unit * .35f, 5));
        canvas.DrawPath(sheet, paper);
        canvas.DrawRect(box.Shrink(unit * .95f), border);
        canvas.DrawPath(sheet, edge);
        // On a note twice as wide as high a rosette's middle is 5.8 units from the note's and its
        // radius is 2.5, so it starts at 3.3, just clear of the oval's 3.1. A narrower box would
        // push it under the oval.
        foreach (float side in (float[])[-1, 1])
        {
            Engraving.DrawRosette(canvas, new(box.MidX + side * box.Width * .29f, box.MidY), unit * 2.5f,
                ink.ColorAt(.3f), 8, Math.Max(.5f, unit * .06f));
        }
        canvas.DrawPath(window, dark);
        if (portrait is null)
        {
            using var star = Shapes.FromSvg(Shapes.Star, oval.Shrink(unit * .9f));
            canvas.DrawPath(star, paper);
        }
        else
        {
            Layers.Clipped(canvas, window, () => portrait.Draw(canvas, oval));
        }
        // Drawn last, so that the line covers the clipped rim of the portrait.
        canvas.DrawPath(window, edge);
    }

    /// <summary>A brilliant seen from the side.</summary>
    public static void DrawDiamond(SKCanvas canvas, SKRect box, Material stone)
    {
        // Each facet has its corners in a box of 100 by 100, and how much light it catches.
        (string Corners, float Tone)[] facets =
        [
            ("22 12 0 40 18 40", .62f), ("22 12 18 40 38 12", .9f), ("38 12 18 40 50 40", .68f),
            ("38 12 50 40 62 12", .98f), ("62 12 50 40 82 40", .56f), ("62 12 82 40 78 12", .8f),
            ("78 12 82 40 100 40", .4f), ("0 40 50 96 18 40", .36f), ("18 40 50 96 34 58", .52f),
            ("18 40 34 58 50 40", .84f), ("50 40 34 58 50 96", .7f), ("50 40 66 58 50 96", .48f),
            ("50 40 82 40 66 58", .66f), ("82 40 50 96 66 58", .3f), ("82 40 100 40 50 96", .18f),
        ];
        var square = Shapes.Square(box.Center(), Math.Min(box.Width, box.Height) * .48f);
        using var outline = Shapes.Stretch("M22 12H78L100 40 50 96 0 40Z", square);
        using var contour = Paints.Stroke(Colors.Mix(stone.Darkest, SKColors.Black, .45f), square.Width * .04f);
        using var ridge = Paints.Stroke(SKColors.White.Fade(.55f), square.Width * .008f);
        Shadow.Draw(canvas, outline, square.Width * .025f);
        // The facets cover the inner half of this stroke afterwards, so only its outer half
        // remains as the contour.
        canvas.DrawPath(outline, contour);
        foreach (var (corners, tone) in facets)
        {
            // The facets share one square, which keeps their common corners together. Number pairs
            // after the first one in an M command count as lines, so three pairs and Z make a
            // closed triangle.
            using var facet = Shapes.Stretch($"M{corners}Z", square);
            // Each facet fades downwards around its own tone: .62 runs from .68 at its top to .5
            // at its bottom.
            using var light = Paints.VerticalGradient(
                facet.Bounds.Top, facet.Bounds.Bottom, stone.ColorAt(tone + .06f), stone.ColorAt(tone - .12f));
            canvas.DrawPath(facet, light);
            canvas.DrawPath(facet, ridge);
        }
        Rays.DrawSparkle(
            canvas, new(square.Left + square.Width * .24f, square.Top + square.Height * .2f), square.Width * .17f);
    }
}
