/*
 * Holds the materials and drawings that the clown, the board and other pictures of this machine
 * have in common. The methods take a box, or a centre and a radius, and scale most of their
 * measures by it, so the same prop works at several sizes. They keep no state and paint from back
 * to front. Balloons draws its bunch through DrawBalloon, and the wheel and the podium take their
 * stars from BigTop.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>The things of the circus that many pictures share.</summary>
internal static class Props
{
    /// <summary>
    /// Must stand above Colors, which reads it while the static fields are being set.
    /// </summary>
    public static readonly Material Yellow = Material.Of("#ffc81c");

    /// <summary>
    /// Users pick by index: the balloons take 0 to 3, the wheel of prizes 0 to 4, and the clown's
    /// balls and spokes 0 to 2. A new order recolours them all.
    /// </summary>
    public static readonly Material[] Colors =
        [Material.Ruby, Yellow, Material.Sapphire, Material.Emerald, Material.Rose, Material.Aqua, Material.Amber];

    /// <summary>
    /// The places are fractions of the box. The outer balloons reach from .03 to .97 of its width,
    /// and the cords meet at the middle of its bottom edge. The ruby one comes last and so lies in
    /// front.
    /// </summary>
    public static readonly Motif Balloons = new((canvas, box) =>
    {
        using var cord = Paints.Stroke(SKColors.White.Fade(.8f), box.Width * .012f);
        foreach (var (x, y, color) in ((float, float, int)[])[(.5f, .2f, 1), (.24f, .34f, 2), (.76f, .34f, 3),
            (.48f, .46f, 0)])
        {
            var balloon = Shapes.Box(box.Left + x * box.Width, box.Top + y * box.Height, box.Width * .42f,
                box.Height * .38f);
            canvas.DrawLine(balloon.MidX, balloon.Bottom, box.MidX, box.Bottom, cord);
            DrawBalloon(canvas, balloon, Colors[color]);
        }
    });

    /// <summary>It fills the box, its knot included.</summary>
    public static void DrawBalloon(SKCanvas canvas, SKRect box, Material color)
    {
        // Leaves the lowest 8% to the knot.
        var body = box with { Bottom = box.Bottom - box.Height * .08f };
        var light = new SKPoint(body.Left + body.Width * .36f, body.Top + body.Height * .3f);
        using var skin = Paints.RadialGradient(
            light, Math.Max(body.Width, body.Height) * .72f, color.ColorAt(.68f), color.ColorAt(.52f),
            color.ColorAt(.42f), color.ColorAt(.2f));
        using var edge = Paints.Stroke(color.ColorAt(.08f), Math.Max(1.4f, box.Height * .016f));
        using var shine = Paints.Fill(SKColors.White.Fade(.75f));
        using var outline =
            Shapes.Stretch("M50 0C78 0 100 20 100 46C100 76 70 100 50 100C30 100 0 76 0 46C0 20 22 0 50 0Z", body);
        // Centred 2% below the body and 12% high, the knot starts 4% inside the body and ends
        // exactly at the bottom of the box.
        using var knot = Shapes.Stretch("M50 0L100 100Q50 70 0 100Z",
            Shapes.Box(box.MidX, body.Bottom + box.Height * .02f, box.Height * .17f, box.Height * .12f));
        using var glint = Shapes.Stretch("M12 34Q16 12 40 7Q24 17 17 35Z", body);
        // The knot goes first, so that the body hides its upper part.
        foreach (var shape in (SKPath[])[knot, outline])
        {
            canvas.DrawPath(shape, skin);
            canvas.DrawPath(shape, edge);
        }
        canvas.DrawPath(glint, shine);
    }

    /// <summary>The wheel of prizes, as the middle of the board shows it.</summary>
    public static void DrawWheel(SKCanvas canvas, SKPoint center, float radius)
    {
        // Must stay even, or two slices of the same kind would meet where the circle closes. The
        // odd slices take Colors[index / 2], here 0 to 4, so the seven colours allow at most 14
        // slices.
        const int slices = 10;
        Piece.DrawBall(canvas, center, radius, Material.Gold);
        for (int index = 0; index < slices; index++)
        {
            // Ends at .84 of the radius, which leaves the golden ball behind it in view as a rim.
            using var slice = Shapes.Slice(center, radius * .84f, index * 360f / slices, 360f / slices);
            using var paint = Paints.Fill(index % 2 == 0 ? SKColors.White : Colors[index / 2].ColorAt(.5f));
            canvas.DrawPath(slice, paint);
        }
        BigTop.DrawStar(canvas, center, radius * .4f, Material.Gold);
    }

    /// <summary>The drum on which an animal performs.</summary>
    public static void DrawPodium(SKCanvas canvas, SKRect box, Material color)
    {
        Piece.Draw(canvas, "M12 0H88L100 100H0Z", box, color, 10);
        BigTop.DrawStar(canvas, box.Center(), box.Height * .27f, Material.Gold);
        // The two bands come after the body because they cover its upper and lower edges.
        Piece.Draw(canvas, Shapes.Box(box.MidX, box.Top, box.Width * .86f, 9), Material.Gold, 4);
        Piece.Draw(canvas, Shapes.Box(box.MidX, box.Bottom, box.Width * 1.04f, 9), Material.Gold, 4);
    }

    /// <summary>Stripes of canvas that run down from the top of the tent.</summary>
    public static void DrawCanopy(SKCanvas canvas, SKRect screen, Material stripe, Material ground)
    {
        // Also even, so that the two cloths still alternate where the circle closes.
        const int stripes = 72;
        var peak = new SKPoint(screen.MidX, screen.Height * .02f);
        for (int index = 0; index < stripes; index++)
        {
            var cloth = index % 2 == 0 ? stripe : ground;
            // The half step centres the first stripe on 90 degrees, straight down: it runs from
            // 87.5 to 92.5. It also makes the sum a float, so no part of an angle is lost to whole
            // division.
            using var slice = Shapes.Slice(peak, screen.Height * 1.2f, 90 + (index - .5f) * 360 / stripes,
                360f / stripes);
            using var paint = Paints.RadialGradient(peak, screen.Height * .6f, cloth.ColorAt(.3f), cloth.ColorAt(.56f),
                cloth.ColorAt(.24f), cloth.ColorAt(0));
            canvas.DrawPath(slice, paint);
        }
    }
}
