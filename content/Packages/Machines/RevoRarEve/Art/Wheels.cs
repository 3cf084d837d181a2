/*
 * Draws the still pictures of the bonus wheels onto a canvas that the caller hands in: discs,
 * rims, lit lamps, pointers and the small token. DrawDisc, DrawMultipliers and DrawToken each give
 * DrawSegments a count, a colour and a label by index, and it paints them by turning the canvas.
 * DrawRim and DrawLitLamps both ask PlaceLamp for positions, so a caller has to pass both the same
 * radius and number of lamps for the lights to fall on the balls. Nothing is kept between calls.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

/// <summary>
/// The parts of the fire and the ice wheel. Their segments are numbered counter-clockwise from the top.
/// </summary>
internal static class Wheels
{
    /// <summary>The small wheel's segments.</summary>
    private static readonly int[] Multipliers = [2, 4, 3, 5, 2, 4, 3, 5];

    private static readonly Lettering Plain = HouseStyle.WhiteText with { Typeface = Fonts.Righteous };

    /// <summary>
    /// Decides a segment's ground and its lettering. A new value would fall into the violet arm of
    /// DrawDisc and get a number and the element's sign, but no ×?.
    /// </summary>
    private enum Kind
    {
        Spins,
        Jackpot,
        Multiplied,
    }

    public static void DrawDisc(SKCanvas canvas, Element element, SKPoint center, float radius)
    {
        var segments = SegmentsOf(element);
        DrawSegments(canvas, element, center, radius, segments.Length, index => segments[index].Kind switch
        {
            Kind.Spins => element.IsFire ? element.Bright.Darker(.04f) : element.Bright.Darker(.12f),
            Kind.Jackpot => element.Deep.Darker(.3f),
            _ => Material.Violet.Darker(.06f),
        }, index =>
        {
            var (kind, number) = segments[index];
            // The row's middle lies at this share of the radius above the hub: .86 on a wheel of
            // 272 is about 234 up. Width and height are shares too, so the lettering scales with
            // the disc.
            SKRect Row(float at, float width, float height) =>
                Shapes.Box(center.X, center.Y - radius * at, radius * width, radius * height);

            if (kind == Kind.Spins)
            {
                Plain.DrawByInk(canvas, $"{number}", Row(.86f, .24f, .15f));
                Plain.DrawByInk(canvas, "FREE", Row(.71f, .21f, .062f));
                Plain.DrawByInk(canvas, "SPINS", Row(.625f, .19f, .062f));
                return;
            }
            element.Letters.DrawByInk(canvas, $"{number}", Row(.86f, .24f, .15f));
            element.Sign.Draw(canvas, Row(.675f, .2f, .2f));
            if (kind == Kind.Multiplied)
            {
                Plain.DrawByInk(canvas, "×?", Row(.51f, .14f, .085f));
            }
        });
    }

    /// <summary>
    /// Colours alternate by index, so the number of multipliers has to stay even: with seven,
    /// segments 6 and 0 would be neighbours of one colour.
    /// </summary>
    public static void DrawMultipliers(SKCanvas canvas, Element element, SKPoint center, float radius) => DrawSegments(
        canvas,
        element,
        center,
        radius,
        Multipliers.Length,
        index => index % 2 == 0 ? Material.Violet.Darker(.06f) : element.Deep.Darker(.1f),
        index => Plain.DrawByInk(
            canvas, $"×{Multipliers[index]}",
            Shapes.Box(center.X, center.Y - radius * .72f, radius * .42f, radius * .26f)));

    /// <param name="radius">Of the disc inside it. The rim takes a tenth more, and its spikes a quarter.</param>
    public static void DrawRim(SKCanvas canvas, Element element, SKPoint center, float radius, int lamps)
    {
        // The floor is for the small wheel: .09 of 124 is 11.16 and becomes 13, while 272 gives
        // 24.48.
        float width = Math.Max(radius * .09f, 13);
        // Begins 2 inside the disc's edge, so that no gap shows between the two.
        using var rim = Shapes.Ring(center, radius + width - 2, radius - 2);
        // Keeps the spikes off the disc. The rim is drawn after them and hides where they are cut.
        using var outside = Shapes.Ring(center, radius * 2, radius + 2);
        Layers.Clipped(canvas, outside, () =>
            element.DrawCorona(canvas, center, radius + width, radius * .3f, lamps * 2));
        Piece.Draw(canvas, rim, element.Metal, width * .4f);
        for (int lamp = 0; lamp < lamps; lamp++)
        {
            Piece.DrawBall(canvas, PlaceLamp(center, radius, lamp, lamps), width * .24f, element.Deep);
        }
    }

    /// <summary>Every third lamp of a rim, lit.</summary>
    public static void DrawLitLamps(SKCanvas canvas, SKPoint center, float radius, int lamps, int phase)
    {
        // With 24 lamps, phase 1 lights 1, 4, 7 and so on up to 22. The spacing closes evenly
        // round the rim if the number of lamps is a multiple of three.
        for (int lamp = phase; lamp < lamps; lamp += 3)
        {
            Rays.DrawSparkle(canvas, PlaceLamp(center, radius, lamp, lamps), 12 + radius * .04f);
        }
    }

    public static void DrawPointer(SKCanvas canvas, Element element, SKRect box)
    {
        // The tip is the lowest point of the path, so the arrow points down into the wheel.
        using var arrow = Shapes.Stretch("M50 0L100 28L50 100L0 28Z", box);
        Solid.Draw(canvas, arrow, new SolidStyle(Material.Emerald)
        {
            Rim = element.Metal,
            RimWidth = 4,
            Profile = BevelProfile.Chiselled,
            Bevel = box.Width / 2,
        });
    }

    /// <summary>A wheel without its numbers, for the scatter and for the choice.</summary>
    public static void DrawToken(SKCanvas canvas, Element element, SKPoint center, float radius)
    {
        // Smaller than the radius asked for, to leave room for the rim: 92 gives a disc of 73.6
        // and a rim that ends at about 83.9.
        float disc = radius * .8f;
        using var rim = Shapes.Ring(center, disc * 1.14f, disc - 1);
        DrawSegments(canvas, element, center, disc, 12,
            index => index % 2 == 0 ? element.Bright : element.Deep.Darker(.12f), _ => { });
        Piece.Draw(canvas, rim, Material.Gold, disc * .07f);
        for (int lamp = 0; lamp < 12; lamp++)
        {
            // The half step puts the top midway between two lamps, where the pointer goes.
            Lamp.Draw(canvas, center.Around(disc * 1.07f, (lamp + .5f) * MathF.Tau / 12), disc * .05f, isLit: true);
        }
        Piece.DrawBall(canvas, center, disc * .18f, Material.Gold);
        DrawPointer(canvas, element, Shapes.Box(center.X, center.Y - disc * .94f, disc * .24f, disc * .38f));
    }

    /// <summary>
    /// The middle of the ring that DrawRim builds, 282.24 for a radius of 272. The width formula is
    /// the same as there, and the two have to change together.
    /// </summary>
    private static SKPoint PlaceLamp(SKPoint center, float radius, int lamp, int lamps) =>
        center.Around(radius + Math.Max(radius * .09f, 13) / 2 - 2, lamp * MathF.Tau / lamps);

    /// <summary>They are those of the game's <c>BonusWheelResult</c>.</summary>
    private static (Kind Kind, int Number)[] SegmentsOf(Element element) =>
    [
        (Kind.Jackpot, 4), (Kind.Spins, 8), (Kind.Jackpot, 9), (Kind.Multiplied, 3),
        (Kind.Spins, 10), (Kind.Multiplied, 4), (Kind.Spins, 12), (Kind.Jackpot, element.IsFire ? 7 : 8),
        (Kind.Spins, 15), (Kind.Jackpot, 6), (Kind.Multiplied, element.IsFire ? 8 : 7), (Kind.Spins, 8),
        (Kind.Jackpot, 5), (Kind.Spins, 12), (Kind.Multiplied, element.IsFire ? 5 : 6), (Kind.Spins, 10),
    ];

    /// <param name="label">Draws on a segment as if it stood at the top.</param>
    private static void DrawSegments(
        SKCanvas canvas, Element element, SKPoint center, float radius, int count, Func<int, Material> color,
        Action<int> label)
    {
        float angle = 360f / count;
        // Skia counts angles clockwise from the right, so -90 is the top. Going back half a
        // segment centres the slice there: one of 16 starts at -101.25 and spans 22.5 degrees.
        using var slice = Shapes.Slice(center, radius, -90 - angle / 2, angle);
        using var spoke = Paints.Stroke(element.Metal.ColorAt(.72f), Math.Max(1.2f, radius * .011f));
        for (int index = 0; index < count; index++)
        {
            var ramp = color(index);
            using var ground = Paints.RadialGradient(
                center, radius, ramp.ColorAt(.02f), ramp.ColorAt(.3f), ramp.ColorAt(.46f), ramp.ColorAt(.56f));
            // The minus sign makes the numbering run counter-clockwise. One slice serves for all
            // segments, and the label is drawn inside the same turn, so it needs no angle of its
            // own.
            Layers.Turned(canvas, center, -index * angle, () =>
            {
                canvas.DrawPath(slice, ground);
                canvas.DrawPath(slice, spoke);
                label(index);
            });
        }
    }
}
