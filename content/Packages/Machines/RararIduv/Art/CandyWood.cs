/*
 * Paints a landscape from back to front on a Scenery: blurred mountains and trees, hills,
 * candyfloss and nearer trees, then ground, mounds, sprinkles and a vignette. The colours of the
 * record set the hour, while shapes and places stay the same. Places are fractions of the screen
 * and most sizes are fractions of its shorter side. Fixed seeds make each painting of the same
 * screen come out alike.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RararIduv;

/// <summary>A wood of lollipops and candyfloss on iced hills, at one hour of the day.</summary>
/// <param name="Mist">What the far trees fade into.</param>
/// <param name="Wash">Lies over all that is near; clear by day.</param>
internal sealed record CandyWood(string Mist, string Far, string Near, string Ground, string Wash)
{
    private static readonly string[][] Flavours =
        [Sweets.Rainbow, Sweets.Peppermint, ["#20c8a8", "#f0fff8"], ["#ff9020", "#fff0b0"], ["#9850f0", "#ffd8f8"]];

    /// <summary>
    /// Mist must be "#" and six digits, because "#90" is put before them as the alpha, a little
    /// over half. Wash is parsed as it stands and can bring its own alpha. It tints only the floss
    /// trees and the near row; the ground after them gets its hour from Near and Ground.
    /// </summary>
    public void Paint(Scenery sky) => sky
        .Blurred(3, far => far.Mountains(.4f, .16f, 3, Mist, Far).Paint((canvas, screen) => Layers.Tinted(
            canvas, SKColor.Parse("#90" + Mist[1..]), () => DrawRow(canvas, screen, .43f, .04f, 13, seed: 2))))
        .Hills(.42f, .04f, 4, Mist, Far)
        .Paint((canvas, screen) => Layers.Tinted(canvas, SKColor.Parse(Wash), () =>
        {
            DrawFloss(canvas, screen, .06f, .3f, "#ff9ad0");
            DrawFloss(canvas, screen, .96f, .29f, "#b8a0ff");
            DrawRow(canvas, screen, .53f, .05f, 8, seed: 5);
        }))
        .Hills(.53f, .03f, 9, Near, Ground)
        .Paint(DrawMounds)
        .Paint((canvas, screen) =>
            Sweets.DrawSprinkles(canvas, screen with { Top = screen.Height * .52f }, 260, Unit(screen) * .012f))
        .Vignette("#40300020");

    /// <summary>
    /// The shorter side keeps trees equally large on upright and wide screens: 1080 for both 1920 x
    /// 1080 and 1080 x 1920.
    /// </summary>
    private static float Unit(SKRect screen) => Math.Min(screen.Width, screen.Height);

    private static void DrawRow(SKCanvas canvas, SKRect screen, float foot, float size, int count, int seed)
    {
        var random = new Random(seed);
        for (int index = 0; index < count; index++)
        {
            // Radii vary from .8 to 1.3 of the given size and heights from 2.8 to 4.6 radii. The
            // length passed on is 1.3 times the height, so that sticks run on below the foot line,
            // where the next hills cover them.
            float radius = Unit(screen) * size * (.8f + .5f * random.NextSingle());
            float height = radius * (2.8f + 1.8f * random.NextSingle());
            var crown = new SKPoint(screen.Width * (index + .5f) / count, screen.Height * foot - height);
            Sweets.DrawLollipop(canvas, crown, radius, height * 1.3f, Flavours[index % Flavours.Length]);
        }
    }

    /// <summary>Round hills, so that the trees behind them don't end at a straight line.</summary>
    private void DrawMounds(SKCanvas canvas, SKRect screen)
    {
        float unit = Unit(screen), step = unit * .17f;
        var near = SKColor.Parse(Near);
        // One mound more than the steps that fit, so the last reaches the right edge: 1920 x 1080
        // has steps of 183.6, a count of 11 and 12 mounds.
        int count = (int)MathF.Ceiling(screen.Width / step);
        // Even mounds come first and are .17 high; the odd ones, .12 to .16, are then drawn in
        // front of them. In the other order the high ones would hide much of the low.
        foreach (int index in Enumerable.Range(0, count + 1).OrderBy(index => index % 2))
        {
            float height = unit * (index % 2 == 0 ? .17f : .12f + index % 3 * .02f);
            // Half the height is taken off the middle, so all mounds stand on the same line at .55
            // of the screen. At 2.1 steps wide they overlap, and the gradient fades out at the
            // foot to blend with the ground.
            var box = Shapes.Box(index * step, screen.Height * .55f - height / 2, step * 2.1f, height);
            using var mound = Shapes.Stretch("M0 100C4 30 24 0 50 0S96 30 100 100Z", box);
            using var icing = Paints.VerticalGradient(box.Top, box.Bottom, Colors.Mix(near, SKColors.White, .5f), near,
                near, near.Fade(0));
            canvas.DrawPath(mound, icing);
        }
    }

    /// <summary>A tall tree with a crown of candyfloss.</summary>
    private static void DrawFloss(SKCanvas canvas, SKRect screen, float x, float y, string color)
    {
        float unit = Unit(screen);
        var crown = new SKPoint(screen.Width * x, screen.Height * y);
        Posts.DrawStriped(
            canvas, SKRect.Create(crown.X - unit * .022f, crown.Y, unit * .044f, screen.Height * .3f), Sweets.Sugar,
                Material.Ruby);
        // The place seeds the puffs, so the two trees differ but each keeps its shape.
        var random = new Random((int)(x * 100));
        var tone = SKColor.Parse(color);
        for (int puff = 0; puff < 110; puff++)
        {
            // Puffs close in from the rim, .11 of the unit, to about .01 for the last, so the
            // inner ones lie on top and the crown looks round.
            var place = crown.Around(unit * .11f * (1 - puff / 120f), random.NextSingle() * MathF.Tau);
            float radius = unit * (.02f + .024f * random.NextSingle());
            // The light spot sits up and to the left of the puff's middle, as if lit from there.
            using var paint = Paints.RadialGradient(
                place - new SKPoint(radius * .3f, radius * .4f), radius * 1.5f,
                Colors.Mix(tone, SKColors.White, .6f), tone, Colors.Mix(tone, SKColors.Purple, .14f));
            canvas.DrawCircle(place, radius, Paints.Soften(paint, unit * .004f));
        }
    }
}
