/*
 * Builds the scenery of a concert as one chain of layers, from the sky at the back to the crowd
 * and the vignette in front, so moving a call changes what hides what. In only returns the recipe;
 * the drawing methods run when a Scenery is passed to it. They share Floor, which keeps the ring,
 * the flames and the loudspeakers on one line, and measure in units of 1/720 of the screen's
 * shorter side, so that portrait and landscape get shapes of the same size.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.DederaVere;

/// <summary>A stage in a cavern: a burning ring, walls of loudspeakers, searchlights, and the crowd in front.</summary>
internal static class Concert
{
    /// <summary>Where the loudspeakers stand, as a share of the screen's height.</summary>
    private const float Floor = .475f;

    /// <param name="fire">Colours the flames, the ring and the haze.</param>
    /// <param name="emblem">Shines in the ring while the imp is off the stage.</param>
    public static Action<Scenery> In(Material fire, Motif? emblem = null) => scenery => scenery
        .Sky("#06020c", Tone(fire, .08f), Tone(fire, .3f), Tone(fire, .14f), "#08020c")
        .Clouds(.1f, .45f, "#50" + Tone(fire, .5f)[1..])
        .Beams(.5f, .33f, 18, "#30" + Tone(fire, .8f)[1..])
        .Glow(.5f, .34f, .42f, "#b0" + Tone(fire, .72f)[1..])
        .Blurred(2, far => far.Paint((canvas, screen) => DrawCavern(canvas, screen, fire)))
        .Paint((canvas, screen) => DrawRing(canvas, screen, fire, emblem))
        .Shafts(0, .14f, "#7050a0ff", 48, 30)
        .Shafts(1, .14f, "#70ff50b0", 132, 30)
        .Paint((canvas, screen) => DrawStage(canvas, screen, fire))
        .Haze(.8f, .14f, "#90" + Tone(fire, .55f)[1..])
        .Paint(DrawCrowd)
        .Vignette("#70000000");

    /// <summary>
    /// A colour prints as "#aarrggbb"; cutting three characters drops its opacity and leaves
    /// "#rrggbb". In cuts the "#" off again where it needs an opacity of its own: "#ffcc3010"
    /// becomes "#cc3010" and then "#50cc3010".
    /// </summary>
    private static string Tone(Material material, float tone) => "#" + material.ColorAt(tone).ToString()[3..];

    private static void DrawCavern(SKCanvas canvas, SKRect screen, Material fire)
    {
        // The fixed seed gives the same rock at each drawing; the crowd does likewise.
        var random = new Random(6);
        using var rock = Paints.VerticalGradient(0, screen.Height * .3f, SKColors.Black, fire.ColorAt(.1f));
        for (float x = -20; x < screen.Width + 20; x += 26 + random.Next(24))
        {
            // The spikes hang lower towards the sides and leave the middle open for the ring:
            // there they reach .13 to .19 of the height, at the edges .26 to .32.
            float tip = screen.Height * (.13f + Math.Abs(x / screen.Width - .5f) * .26f + random.NextSingle() * .06f);
            using var spike = Shapes.Polygon(new SKPoint(x - 90, 0), new SKPoint(x + 90, 0), new SKPoint(x, tip));
            canvas.DrawPath(spike, rock);
        }
    }

    private static void DrawRing(SKCanvas canvas, SKRect screen, Material fire, Motif? emblem)
    {
        float unit = Math.Min(screen.Width, screen.Height) / 720;
        // The ring's outer radius is 196, so it ends 4 units above the floor. On a screen 720 high
        // the middle lies at 142, and the top of the ring is cut off by the screen's edge.
        var middle = new SKPoint(screen.MidX, screen.Height * Floor - 200 * unit);
        using var ring = Shapes.Ring(middle, 196 * unit, 172 * unit);
        using var tube = Shapes.Circle(middle, 160 * unit);
        using var screenGlass = Paints.RadialGradient(
            middle, 176 * unit, SKColor.Parse("#4a1470"), SKColor.Parse("#240a40"), SKColor.Parse("#0a0218"));
        // Reaches 4 units under the ring, whose inner radius is 172, so no gap shows between them.
        canvas.DrawCircle(middle, 176 * unit, screenGlass);
        Rays.Draw(canvas, middle, 176 * unit, 12, fire.ColorAt(.6f).Fade(.45f));
        emblem?.Draw(canvas, Shapes.Square(middle - new SKPoint(0, 20 * unit), 112 * unit));
        Piece.Draw(canvas, ring, Amplifier.Vinyl, 6);
        Neon.Draw(canvas, tube, fire.ColorAt(.7f), 4 * unit);
        for (int lamp = 0; lamp < 28; lamp++)
        {
            // 184 is halfway between the ring's two radii, which centres the lamps on its band.
            Lamp.Draw(canvas, middle.Around(184 * unit, lamp * MathF.Tau / 28), 6 * unit, isLit: true);
        }
    }

    private static void DrawStage(SKCanvas canvas, SKRect screen, Material fire)
    {
        float unit = Math.Min(screen.Width, screen.Height) / 720, floor = screen.Height * Floor;
        using var boards = Paints.VerticalGradient(floor, screen.Height * .8f, fire.ColorAt(.25f), fire.ColorAt(.02f));
        // The flames reach 10 below the floor line; the boards must come after them to cover their
        // feet.
        Vapour.DrawFlames(canvas, new SKRect(-30, floor - 150 * unit, screen.Width + 30, floor + 10), fire);
        canvas.DrawRect(screen with { Top = floor }, boards);
        foreach (var (side, light) in (ReadOnlySpan<(int, Material)>)[(-1, Material.Sapphire), (1, Material.Rose)])
        {
            // Places a box by its middle's distance from the screen's middle and by how far its
            // foot is lifted off the floor. The side only mirrors x. A lift of 130 sets the second
            // box exactly on the first, which is 130 high.
            SKRect Box(float x, float lift, float width, float height) => Shapes.Box(
                screen.MidX + side * x * unit, floor - (lift + height / 2) * unit, width * unit, height * unit);
            Amplifier.DrawBox(canvas, Box(304, 0, 130, 130), light, 2, 2);
            Amplifier.DrawWithKnobs(canvas, Box(304, 130, 130, 156), light, 2, 2);
            Amplifier.DrawWithKnobs(canvas, Box(196, 0, 88, 116), light, 1);
        }
    }

    private static void DrawCrowd(SKCanvas canvas, SKRect screen)
    {
        var random = new Random(4);
        float unit = Math.Min(screen.Width, screen.Height) / 720, heads = screen.Height * .85f;
        using var shadow = Paints.Fill(SKColor.Parse("#0a0210"));
        // Heads and ground share one paint and melt into a single silhouette. The figures' feet
        // lie 70 units below their place, deep enough to stay under this edge at 40 even when they
        // lean.
        canvas.DrawRect(screen with { Top = heads + 40 * unit }, shadow);
        for (float x = 0; x < screen.Width + 40; x += 58 * unit)
        {
            var place = new SKPoint(x, heads + random.Next(24) * unit);
            // Figures are wider at the foot than their distance of 58 units, so neighbours
            // overlap. Each leans by -14 to 13 degrees, turned into radians here.
            using var fan = Shapes.Place(
                "M-36 70Q-34 24 -12 20Q-26 0 -16 -14L-20 -34L-6 -20H6L20 -34L16 -14Q26 0 12 20Q22 22 26 16L30 -44"
                + "L24 -56L26 -78L32 -60H40L48 -76L46 -52L42 -42L38 70Z", place, unit,
                random.Next(-14, 14) * MathF.PI / 180);
            canvas.DrawPath(fan, shadow);
        }
    }
}
