/*
 * Paints three backdrops through chained calls on a Scenery, working from the distance forwards.
 * Day and Night share DrawFarm, which gives both the same field, fence and barn; Night then tints
 * the result and lights the barn's door. Hayloft is built from boards, beams and bales instead,
 * with some heights in fixed units.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.VodurudIdariz.Toon;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>The fields by day and by night, and the inside of the barn.</summary>
internal static class Farmland
{
    public static void Day(Scenery scenery) => scenery
        .Sky("#2a8cf0", "#8cd4ff", "#fff4c8", "#fff4c8")
        .Sun(.13f, .2f, .07f, "#fff4b0").Beams(.13f, .2f, 18, "#20ffffff")
        .Cloud(.86f, .27f, .4f, "#ffffff", "#c0dcf4").Cloud(.04f, .33f, .3f, "#ffffff", "#c0dcf4")
        .Blurred(1.5f, far => far.Hills(.47f, .09f, 4, "#8cd070", "#58a860"))
        .Hills(.54f, .06f, 9, "#b8dc48", "#58a428")
        .Paint((canvas, box) => DrawFarm(canvas, box, Material.Sapphire));

    /// <summary>
    /// Both ranges of hills use the same numbers as in Day, so the land keeps its outline and just
    /// the colours change.
    /// </summary>
    public static void Night(Scenery scenery) => scenery
        .Sky("#040828", "#182468", "#6c4c98", "#6c4c98").Stars(150, 5)
        .Sun(.14f, .24f, .075f, "#f4f4d8")
        .Blurred(1.5f, far => far.Hills(.47f, .09f, 4, "#283c78", "#182858"))
        .Hills(.54f, .06f, 9, "#24546c", "#10303c")
        .Paint((canvas, box) =>
        {
            using var blue = SKColorFilter.CreateBlendMode(SKColor.Parse("#5868b0"), SKBlendMode.Modulate);
            using var dusk = new SKPaint { ColorFilter = blue };
            // The farm is drawn in its daylight colours into a layer, and Restore multiplies that
            // layer by the blue: pure white comes out as #5868b0. The lamps come after Restore, or
            // they would be dimmed as well.
            canvas.SaveLayer(dusk);
            DrawFarm(canvas, box, Straw);
            canvas.Restore();
            using var cord = Shapes.Sag(new SKPoint(0, box.Height * .7f), new SKPoint(box.Width, box.Height * .7f), 30);
            Garland.DrawLamps(canvas, cord, 6, 44, Straw, Material.Amber);
        })
        .Glow(.855f, .53f, .16f, "#a0ffc050");

    /// <summary>Decked out for the fair.</summary>
    public static void Hayloft(Scenery scenery) => scenery
        .Paint((canvas, box) =>
        {
            RedBarn.DrawBoards(canvas, box, 70, Brown.Darker(.04f));
            foreach (var (index, bay) in box.Split(4).Index())
            {
                // Struts rise in even bays and fall in odd ones, which makes a zigzag. The post at
                // the bay's left edge is drawn later and covers the joint there.
                using var strut = Shapes.Stretch(
                    index % 2 == 0 ? "M0 100L100 0" : "M0 0L100 100", bay with { Bottom = box.Height * .5f });
                using var beam = Shapes.Thicken(strut, 30);
                using var cord = Shapes.Sag(new SKPoint(bay.Left, 150), new SKPoint(bay.Right, 150), 44);
                Piece.Draw(canvas, beam, Tan.Darker(.25f), 4);
                Piece.Draw(canvas, Shapes.Box(bay.Left, box.MidY, 36, box.Height), Tan.Darker(.25f), 4);
                Garland.DrawPennants(canvas, cord, 40, Material.Ruby, White, Leaf, Straw, Material.Sapphire);
            }
            foreach (var (index, bale) in new SKRect(0, 540, box.Width, 630).Split(11).Index())
            {
                RedBarn.DrawBale(canvas, bale, index);
                // Bales 0, 1, 9 and 10 of the 11 carry a second one, which overlaps them by 2 and
                // takes another seed so that its straw differs.
                if (index is < 2 or > 8)
                {
                    RedBarn.DrawBale(canvas, bale with { Top = 454, Bottom = 542 }, index + 1);
                }
            }
        })
        .Glow(.5f, .45f, .8f, "#38ffa030").Vignette("#b0100400");

    /// <summary>Rows of turnips that run to the horizon, a white fence before them and a barn behind.</summary>
    private static void DrawFarm(SKCanvas canvas, SKRect box, Material glass)
    {
        float horizon = box.Height * .6f, rail = box.Height * .74f;
        // The barn reaches 2 below the horizon, and the soil painted next covers that strip, so no
        // sky shows beneath it. Its centre at .855 of the width is repeated in Night's glow; move
        // both together.
        RedBarn.DrawHouse(
            canvas, new SKRect(box.Width * .855f - 62, horizon - 112, box.Width * .855f + 62, horizon + 2), glass);
        using var soil =
            Paints.VerticalGradient(horizon, box.Bottom, SKColor.Parse("#b07c3c"), SKColor.Parse("#5c3010"));
        canvas.DrawRect(box with { Top = horizon }, soil);
        // Steps grow with depth, from .02 to .05 to .087, so rows crowd at the horizon and spread
        // towards the viewer. Spacing within a row grows likewise, from about 40 to about 144 in
        // the last row.
        for (float depth = .02f; depth < 1; depth = depth * 1.24f + .025f)
        {
            for (int row = -22; row <= 22; row++)
            {
                var plant = new SKPoint(box.MidX + row * (38 + 110 * depth), horizon + depth * (box.Bottom - horizon));
                using var leaves = Paints.RadialGradient(
                    plant with { Y = plant.Y - 22 * depth }, 10 + 44 * depth, Leaf.ColorAt(.85f), Leaf.ColorAt(.35f));
                canvas.DrawOval(plant.X, plant.Y, 10 + 30 * depth, 4 + 18 * depth, leaves);
            }
        }
        Piece.Draw(canvas, new SKRect(-9, rail + 10, box.Right + 9, rail + 22), White.Darker(.1f), 2);
        Piece.Draw(canvas, new SKRect(-9, rail + 48, box.Right + 9, rail + 60), White.Darker(.1f), 2);
        // Pickets 22 wide at every 38 leave gaps of 16. They are drawn over the rails, which run 9
        // past both edges so that their ends stay out of sight.
        for (float x = 8; x < box.Right; x += 38)
        {
            Piece.Draw(canvas, "M0 16L50 0L100 16V100H0Z", new SKRect(x, rail - 14, x + 22, rail + 88), White, 3);
        }
    }
}
