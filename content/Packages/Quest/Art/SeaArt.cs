/*
 * Paints the quest's sea scenery, sand islets, landmark isles, fog, dotted ways and treasure chest
 * onto a canvas that the caller supplies. The methods keep nothing between calls and work out
 * their measures from the box they are given, so the same drawing serves sprites of several sizes.
 * DrawIsle starts with DrawIslet and builds upwards from its sand. Within a method the order of
 * the calls matters, because later paint covers earlier paint.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Quest;

/// <summary>The sea, and what lies in it.</summary>
internal static class SeaArt
{
    /// <summary>
    /// DrawIslet stretches this one outline to two sizes, so the shallows follow the form of the
    /// sand.
    /// </summary>
    private const string Shore = "M0 58C2 30 22 12 44 6C66 0 94 16 100 48C102 78 76 98 48 100C22 100 0 84 0 58Z";

    private static readonly Material Green =
        Material.Enamel("#062a10", "#14541c", "#2c8428", "#54b034", "#90d850", "#d8f8a0");

    /// <summary>
    /// SKColor.Parse reads eight digits with alpha first, so b0 makes this about 69 % opaque and
    /// the sea still shows through.
    /// </summary>
    private static readonly SKColor Shallows = SKColor.Parse("#b070f4e0");

    /// <summary>
    /// The horizon is a share of the height, not a pixel: at .37 and a height of 720 the ripples
    /// begin at 720 * .47, about 338. Only the size of the box is used, so its left and top have no
    /// effect and the scene is measured from the canvas origin.
    /// </summary>
    public static void DrawSea(SKCanvas canvas, SKRect box, float horizon) => new Scenery(canvas, box.Size)
        .Sky("#2c84d8", "#8cd0f4", "#fff0d0", "#fff0d0", "#fff0d0")
        .Glow(.68f, horizon - .06f, .4f, "#c0fff4c0")
        .Clouds(.04f, horizon, "#d0ffffff", 3)
        .Blurred(1.5f, far => far
            .Outline("galleon", .3f, horizon + .004f, .05f, "#7ca8c8")
            .Outline("island", .7f, horizon + .006f, .07f, "#84b4cc"))
        .Water(horizon, "#48c8dc", "#045c9c", "#70e0ffff")
        .Haze(horizon, .035f, "#c0ffffff")
        .Paint((water, area) =>
            IsleStyle.DrawRipples(water, area with { Top = area.Height * (horizon + .1f) }, SKColors.White.Fade(.09f)))
        .Vignette("#60022848");

    /// <summary>A patch of sand in shallow water.</summary>
    public static void DrawIslet(SKCanvas canvas, SKRect box)
    {
        // Inflating by negative amounts shrinks the box, and both insets come from the height. A
        // box of 236 by 104 leaves sand of about 194 by 67, with room around it for the shallows.
        var beach = SKRect.Inflate(box, -box.Height * .2f, -box.Height * .18f);
        using var reef = Shapes.Stretch(Shore, box.Shrink(5));
        using var sand = Shapes.Stretch(Shore, beach);
        using var shallows = Paints.Soft(Shallows, 4);
        using var surf = Paints.Soften(Paints.Stroke(SKColors.White.Fade(.9f), 11), 1.5f);
        canvas.DrawPath(reef, shallows);
        // The stroke is centred on the sand's edge. The sand is drawn next and hides its inner
        // half, so foam remains only on the outside.
        canvas.DrawPath(sand, surf);
        Solid.Draw(canvas, sand, new SolidStyle(IsleStyle.Sand) { Bevel = 12, OutlineWidth = 0 });
    }

    /// <summary>A green isle with palms around the landmark by which a phase is known.</summary>
    public static void DrawIsle(SKCanvas canvas, SKRect box, string landmark)
    {
        float height = box.Height;
        DrawIslet(canvas, box with { Top = box.Bottom - height * .36f });
        // The hill spans from .165 to .435 of the height above the bottom. The sand's box reaches
        // .36, so the hill's foot overlaps it and no water shows between them.
        using var hill = Shapes.Stretch(
            "M0 86C8 40 22 46 32 22C44 -8 60 0 70 30C80 44 94 40 100 86C70 104 30 104 0 86Z",
            Shapes.Box(box.MidX, box.Bottom - height * .3f, box.Width * .7f, height * .27f));
        Piece.Draw(canvas, hill, Green, 14);
        (string, float, float)[] things = [("palm-tree", .26f, .5f), ("palm-tree", .75f, .42f), (landmark, .5f, .7f)];
        foreach (var (icon, x, size) in things)
        {
            // Half the size is added to .22, so each icon's square stands at .22 of the height
            // whatever its size. In a box 190 high the landmark is 133 wide and its base is 41.8
            // above the bottom. It is last in the list and so covers the palms.
            var place = Shapes.Box(box.Left + x * box.Width, box.Bottom - height * (.22f + size / 2), height * size,
                height * size);
            Sticker.DrawIcon(canvas, icon, place, SKColors.Transparent);
        }
    }

    /// <summary>A bank of clouds through which the machines show faintly.</summary>
    public static void DrawFog(SKCanvas canvas, SKRect box)
    {
        using var veil = Paints.Soft(SKColor.Parse("#c8dce8f4"), 24);
        canvas.DrawRoundRect(box.Shrink(64), 120, 120, veil);
        // The fixed seed repeats the same offsets on each drawing, so the fog doesn't change from
        // one build to the next.
        var random = new Random(5);
        Layers.Faded(canvas, .92f, () => Layers.Blurred(canvas, 2.5f, () =>
        {
            foreach (var (index, bay) in SKRect.Inflate(box, -110, -50).Split(5, 3).Index())
            {
                // Next excludes its upper bound, so a cloud strays from -50 to 49 sideways and
                // from -14 to 13 up or down.
                var cloud = Shapes.Box(bay.MidX + random.Next(-50, 50), bay.MidY + random.Next(-14, 14), 410, 190);
                Vapour.DrawCloud(canvas, cloud, SKColors.White, SKColor.Parse("#a4bcd8"), index + 1);
            }
        }));
    }

    /// <summary>The dotted way from the box's upper left corner to its lower right one, or the other way up.</summary>
    public static void DrawDots(SKCanvas canvas, SKRect box, bool goesUp)
    {
        // Y grows downwards here, so the rising way starts at 70 and ends at 0.
        using var way = Shapes.Stretch(goesUp ? "M0 70Q60 130 100 0" : "M0 0Q40 130 100 70", box.Shrink(8));
        foreach (var (place, _) in Shapes.Along(way, 21))
        {
            Piece.DrawBall(canvas, place, 6.5f, Material.Gold);
        }
    }

    /// <summary>A sea chest of gold with blue enamel and a pearl. It fills a square.</summary>
    public static void DrawBox(SKCanvas canvas, SKRect box, bool isOpen)
    {
        // The chest is laid out on a grid of 100, and this is one grid step in pixels. In a box of
        // 150 it is 1.5, which puts the lock at (50, 56) on pixel (75, 84).
        float unit = box.Width / 100;
        // The open lid, its glow and the coins come before the body. The lowest coins reach down
        // to about 61 on the grid, and the body, which starts at 55, hides their lower edges so
        // that they seem to lie inside.
        if (isOpen)
        {
            Part("M14 56L8 20Q50 -6 92 20L86 56Z", Material.Gold, 4);
            Part("M20 54L15 24Q50 3 85 24L80 54Z", IsleStyle.Deep, 2);
            Rays.DrawGlow(canvas, At(50, 46), 42 * unit, SKColor.Parse("#fff0b0"));
            foreach (var (x, y) in ((float, float)[])[(50, 32), (38, 40), (62, 40), (25, 50), (75, 50),
                (42, 51), (58, 51)])
            {
                CoinArt.Draw(canvas, At(x, y), 10 * unit);
            }
        }
        else
        {
            Part("M7 55Q4 20 28 18H72Q96 20 93 55Z", Material.Gold, 8);
            Part("M16 48Q15 28 30 26H40V48Z", Material.Aqua, 3);
            Part("M84 48Q85 28 70 26H60V48Z", Material.Aqua, 3);
        }
        Part("M8 55H92L87 90H96V97H74L70 92H30L26 97H4V90H13Z", Material.Gold, 4);
        Part("M17 64H38V85H20Z", Material.Aqua, 3);
        Part("M83 64H62V85H80Z", Material.Aqua, 3);
        Part("M4 52H96V60H4Z", Material.Gold, 3);
        Ornament.Draw(canvas, "anchor", Shapes.Square(At(50, 77), 10 * unit), Material.Bronze);
        // The pearl's radius is 3 grid steps less than the gold's, which leaves a gold rim around
        // it.
        Piece.DrawBall(canvas, At(50, 56), 9 * unit, Material.Gold);
        Piece.DrawBall(canvas, At(50, 56), 6 * unit, Material.Pearl);

        SKPoint At(float x, float y) => new(box.Left + x * unit, box.Top + y * unit);

        // The bevel is scaled along with the path, so a chest keeps its look at 150 and at 290.
        void Part(string path, Material material, float bevel) => Piece.Draw(canvas, path, box, material, bevel * unit);
    }
}
