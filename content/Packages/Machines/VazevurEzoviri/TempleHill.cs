/*
 * Paints the machine's backdrop by adding layers to the Scenery passed in, from the far clouds to
 * the near strings of lanterns. The distant town is blurred and the stairs are sharp, but both are
 * tinted with Air; the strings come after that and keep their own colours. Stairs, rails and
 * temple agree on where the flight ends through the constant Top, and on its width through
 * HalfWidth. Nearly all sizes are shares of the screen.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

/// <summary>A long flight of stairs climbs between pagodas to a temple, under strings of lanterns.</summary>
/// <param name="Air">Lies over all that is built, and tells the hour.</param>
internal sealed record TempleHill(string Light, string Shade, string Air)
{
    /// <summary>Shares of the height: where the stairs end, and where they fill the width.</summary>
    private const float Top = .345f, Foot = .6f;

    /// <summary>
    /// Light has to be a # and six digits: its # is cut off and two digits of opacity go in front,
    /// so "#ffcc88" becomes "#70ffcc88". A colour that already has its opacity would end up with
    /// too many digits.
    /// </summary>
    public Scenery Paint(Scenery sky) => sky
        .Clouds(.05f, .35f, "#70" + Light[1..])
        .Blurred(2, far => far.Mountains(.4f, .17f, 3, Light, Shade))
        .Haze(.4f, .1f, "#b0" + Light[1..])
        .Hills(.42f, .04f, 2, "#2c8858", "#0c3838")
        .Blurred(1.6f, town => town.Paint((canvas, screen) => Layers.Tinted(canvas, SKColor.Parse(Air), () =>
        {
            DrawPagoda(canvas, new SKPoint(screen.Width * .05f, screen.Height * .46f), screen.Height * .075f, 4);
            DrawPagoda(canvas, new SKPoint(screen.MidX, screen.Height * Top), screen.Height * .21f, 2);
            DrawTrees(canvas, screen);
        })))
        .Haze(.4f, .16f, "#a0" + Light[1..])
        .Paint((canvas, screen) => Layers.Tinted(canvas, SKColor.Parse(Air), () => DrawStairs(canvas, screen)))
        .Paint(DrawStrings)
        .Vignette("#60100008");

    /// <summary>
    /// More than two floors give a slim tower with three bays to a floor; otherwise the floors are
    /// low and wide with seven bays, as for the temple at the head of the stairs. Floors are
    /// stacked upwards, each 14% narrower: from a width of 100, four floors rise 46, 39.6, 34 and
    /// 29.3.
    /// </summary>
    public static void DrawPagoda(SKCanvas canvas, SKPoint foot, float width, int floors)
    {
        for (int floor = 0; floor < floors; floor++, width *= .86f)
        {
            float height = width * (floors > 2 ? .46f : .27f);
            var wall = new SKRect(foot.X - width * .33f, foot.Y - height * .7f, foot.X + width * .33f, foot.Y);
            Piece.Draw(canvas, wall, Festival.Vermilion.Darker(.12f), 2);
            foreach (var bay in wall.Split(floors > 2 ? 3 : 7))
            {
                Piece.Draw(canvas, SKRect.Inflate(bay, -bay.Width * .22f, -bay.Height * .18f), Material.Amber, 1);
            }
            // The roof spans from .53 to 1.03 of the floor's height, so it covers the top of the
            // wall, and the next floor is then drawn over its ridge.
            Roofs.DrawSwept(
                canvas, Shapes.Box(foot.X, foot.Y - height * .78f, width, height * .5f), Festival.Teal, Material.Gold);
            // The point is a struct passed by value, so moving it up leaves the caller's point
            // alone. After the loop it marks the top of the last floor, where the ball goes.
            foot.Y -= height;
        }
        Piece.DrawBall(canvas, foot - new SKPoint(0, width * .03f), width * .04f, Material.Gold);
    }

    /// <summary>Pines and peach trees in blossom crowd the slopes.</summary>
    private static void DrawTrees(SKCanvas canvas, SKRect screen)
    {
        for (int tree = 0; tree < 14; tree++)
        {
            var (light, shade) = tree % 3 == 0 ? ("#ffd8e4", "#d05888") : ("#78c878", "#0c4838");
            // Even trees stand on the left and odd ones on the right. The remainder spreads them
            // without chance: trees 0 to 4 get 0, .1, .2, .05 and .15 of the width on top of .3.
            float x = screen.MidX + (tree % 2 * 2 - 1) * screen.Width * (.3f + tree * 7 % 5 * .05f);
            // Later trees stand lower, so they are painted in front of earlier ones.
            var crown = Shapes.Box(x, screen.Height * (.455f + tree * .008f), screen.Width * .24f, screen.Width * .13f);
            Vapour.DrawCloud(canvas, crown, SKColor.Parse(light), SKColor.Parse(shade), tree);
        }
    }

    private static void DrawStairs(SKCanvas canvas, SKRect screen)
    {
        float y = screen.Height * Top;
        // Steps grow by 4.5% towards the viewer. The position moves on by the old height before
        // the height grows; the other way round would leave gaps. As both are shares of the
        // height, about 41 steps reach the bottom on a screen of any size.
        for (float rise = screen.Height * .006f; y < screen.Bottom; y += rise, rise *= 1.045f)
        {
            float half = HalfWidth(screen, y);
            // The extra 1 tucks each step under the next, so no seam shows between them.
            var step = new SKRect(screen.MidX - half, y, screen.MidX + half, y + rise + 1);
            Fill(step, "#f0dcb8", "#e4cca4", "#c8a880");
            // Keeps 40% of the step's width as gold; the red then keeps 36%, which leaves a thin
            // gold border on both sides of the runner.
            Fill(SKRect.Inflate(step, -half * .6f, 0), "#f0c860", "#e0b048", "#c08c30");
            Fill(SKRect.Inflate(step, -half * .64f, 0), "#d04434", "#c03428", "#9c2420");
        }
        foreach (int side in (int[])[-1, 1])
        {
            using var rail = Shapes.FromSvg(
                $"M{screen.MidX + side * HalfWidth(screen, screen.Height * Top)} {screen.Height * Top - 8}"
                + $"L{screen.MidX + side * HalfWidth(screen, screen.Height * Foot)} {screen.Height * Foot - 20}");
            Tubes.Draw(canvas, rail, screen.Height * .008f, Festival.Vermilion);
            Tubes.DrawBeads(canvas, rail, screen.Height * .005f, screen.Height * .03f, Material.Gold);
        }

        void Fill(SKRect box, string tread, string edge, string riser)
        {
            // The tread's colour is given twice to keep the upper part of the step flat before it
            // darkens.
            using var paint = Paints.VerticalGradient(
                box.Top, box.Bottom, SKColor.Parse(tread), SKColor.Parse(tread), SKColor.Parse(edge),
                SKColor.Parse(riser));
            canvas.DrawRect(box, paint);
        }
    }

    /// <summary>
    /// Lerp does not clamp, so the stairs go on widening below Foot: .17 of the width at Top, .56
    /// at Foot and about 1.17 at the bottom of the screen.
    /// </summary>
    private static float HalfWidth(SKRect screen, float y) =>
        screen.Width * float.Lerp(.17f, .56f, (y / screen.Height - Top) / (Foot - Top));

    private static void DrawStrings(SKCanvas canvas, SKRect screen)
    {
        // Higher strings have larger lanterns and so look nearer. Sizes are meant for a width of
        // 720: on 1080 the 34 becomes 51.
        foreach (var (height, size) in (ReadOnlySpan<(float, float)>)[(.04f, 34), (.1f, 28), (.255f, 17)])
        {
            float y = screen.Height * height;
            // The two halves start 10 outside the screen and meet at one point in the middle, 24
            // higher.
            foreach (float x in (float[])[-10, screen.Right + 10])
            {
                Festival.DrawString(canvas, new(x, y), new(screen.MidX, y - 24), 34, size * screen.Width / 720);
            }
        }
    }
}
