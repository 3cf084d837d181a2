/*
 * Builds the bonus wheel, the animations of its button and its winning segment, and the panels
 * that open and close the feature. BuildWheel puts the prefabs together and hands the drawing to
 * the static methods below it. The disc, the segment nodes and the lit wedge have to agree on four
 * quarters, the first centred on the top, and the rim and its lamps are measured from the same two
 * radii. Only the disc, with its icon and labels, sits inside the wheel node, so the rim, the
 * pointer and the button stand still while it turns.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.RorevUdodid.RorevUdodidLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

// The wheel, which is the door of a vault, and its two panels.
internal sealed partial class RorevUdodid
{
    private const float WheelRadius = 290;
    /// <summary>
    /// 290 * .86 = 249.4, which leaves a band about 41 wide for the enamel and the lamps.
    /// </summary>
    private const float DiscRadius = WheelRadius * .86f;

    /// <summary>From the top against the clock, since the game turns the wheel with it.</summary>
    private static readonly Material[] SegmentColors =
        [Material.Rose, Material.Sapphire, Material.Amber, Material.Emerald];

    private void BuildWheel()
    {
        // A sprite is made for each booster, numbered in the order of Boosters.All. The first one
        // fills the icon of segment 0 to begin with.
        var icons =
            Boosters.All.Select((booster, index) => Sprite($"{Prefix}wheel__{index}", 134, 134, booster)).ToArray();
        // The 24 over the diameter leaves 12 on each side of the rim, room for the outer gold
        // ring, which reaches 2 past WheelRadius.
        float size = 2 * WheelRadius + 24;
        // The nodes turn by +90 for each segment while DrawDisc turns the canvas by -90, because y
        // points up among the nodes and down on the canvas. Both go against the clock, so each
        // label lands on its own slice.
        var wheel = Prop("wheel", 2 * DiscRadius + 8, 2 * DiscRadius + 8, DrawDisc).With(
        [
            Picture("addition_icon", icons[0]).At(0, 132),
            .. Enumerable.Range(0, SegmentColors.Length).Select(index => Node($"segment_{index}").Turned(90 * index)
                .With(Label($"text_{index}", "", 230, 56, TextStyle.Gold.At(52)).At(0, 212))),
        ]);
        // The rim follows the wheel so that it covers the ragged edge of the disc. Both sets of
        // lit lamps have the rim's size and place, so they fall exactly on its dark lamps; the
        // second set starts hidden.
        Prefab(Cover("wheel_panel", Node("bg").At(0, -34).With(
            wheel,
            Node("hit_animation", 10, 10).Has<Engine.Image>(image => image.Color = Engine.Color.Clear),
            Prop("wheel_rim", size, size, DrawRim),
            Prop("cap_light_1", size, size, (canvas, box) => DrawRimLamps(canvas, box, 0)),
            Prop("cap_light_2", size, size, (canvas, box) => DrawRimLamps(canvas, box, 1)).Hidden(),
            Prop("wheel_pointer", 80, 90, (canvas, box) =>
            {
                // The control point at -22 bows the top edge up to 0 at its middle (.25 * 22 - .5
                // * 22 + .25 * 22), so the outline just fills 0 to 100. The tip at the bottom
                // points into the disc.
                Piece.Draw(canvas, "M0 22 Q50 -22 100 22 L50 100Z", box.Shrink(10), Material.Gold, 9);
                Gem.Draw(canvas, new SKPoint(box.MidX, 34), 15, 8, Material.Ruby);
            }).At(0, WheelRadius - 14),
            Actor("banker", BankerKey, "toss").Scaled(1.3f).At(450, -80),
            Picture("spin", Drawing("wheel_button", 156, 156, (canvas, box) =>
            {
                Plaque.DrawGlossy(canvas, box.Shrink(10), Cuts.Oval, Material.Gold, 10, Material.Emerald);
                Base.PlainWords.Draw(canvas, "SPIN", Shapes.Box(box.MidX, box.MidY, 98, 34));
            })).Has<Engine.Button>())));

        // The ring is invisible at both ends of anniu_loop, which hides the jump from its largest
        // scale back to the smallest.
        const string button = """
            part ring ring add
            anim anniu_loop 1.1 loop
              ring.scale 0:.85 1:1.35~out
              ring.alpha 0:0 .15:1 1:0
            anim dianji .5
              ring.scale 0:.8 1:2.6~out
              ring.alpha 0:1 1:0
            """;
        var ring = Drawing("wheel_ring", 190, 190, (canvas, box) => DrawLight(canvas, Cuts.Oval(box.Shrink(20))));
        // Animate names the figure after the first clip, so changing the order of the clips would
        // rename it. The key "ring" has to match the picture named in the text.
        Animate(button, new() { ["ring"] = ring }, "anniu_loop", "dianji");
        // The offset of 130 belongs to the 130 by which the slice's point is drawn below the
        // middle of its picture. Change them together, or the wedge leaves its segment.
        const string hit = """
            part wedge wedge add @0,-130
            anim wheel_hit .66 loop
              wedge.alpha wave .25 1
            """;
        Animate(hit, new()
        {
            ["wedge"] = Drawing("wheel_wedge", 400, 290, (canvas, box) =>
                DrawLight(
                    canvas, Shapes.Slice(new SKPoint(box.MidX, box.MidY + 130), DiscRadius - 4, -135, 90), fill: .22f)),
        }, "wheel_hit");

        Prefab(WithBeams(Board("wheel_bonus_start_panel", Heading("heading", "WHEEL BONUS"),
            Prop("open_safe", 260, 200, Treasure.OpenSafe.Draw).At(0, 66),
            Line("line", "WIN COINS, AND MAYBE A BOOSTER", 580, 24).At(0, -56),
            CabinetButton("start", "START").At(0, -132))));
        Prefab(WithBeams(
            WinBoard("wheel_bonus_collect_panel", Heading("heading", "THE WHEEL PAYS", 540), "coins_text")));
    }

    /// <summary>
    /// Each slice is drawn as if it were at the top and then turned into place, so the clip, the
    /// rays and the heap need only one set of coordinates.
    /// </summary>
    private static void DrawDisc(SKCanvas canvas, SKRect box)
    {
        var center = box.Center();
        foreach (var (index, color) in SegmentColors.Index())
        {
            // From -135 the sweep of 90 ends at -45, so the slice is centred on -90, straight up
            // on a canvas. Its radius runs 2 past the disc so that no gap shows under the inner
            // gold ring.
            using var slice = Shapes.Slice(center, DiscRadius + 2, -135, 90);
            Layers.Turned(canvas, center, -90 * index, () =>
            {
                // The rays fill a box, which the clip cuts down to the slice. The box is 190 wide
                // to each side, and the slice needs about 178.
                Layers.Clipped(canvas, slice, () =>
                    Plaque.FillWithRays(canvas, Shapes.Box(center.X, center.Y - 140, 380, 300), color));
                // Segment 0 gets no heap, because the booster's icon lies there at the same
                // distance of 132 from the middle.
                if (index > 0)
                {
                    // The larger the prize, the larger its heap.
                    int rows = ((int[])[3, 5, 2])[index - 1];
                    // The box grows with the rows: 5 rows give 160 by 91, and 2 rows give 106 by
                    // 70.
                    Treasure.DrawHeap(
                        canvas, Shapes.Box(center.X, center.Y - 132, 70 + rows * 18, 56 + rows * 7), rows);
                }
            });
        }
        for (int spoke = 0; spoke < SegmentColors.Length; spoke++)
        {
            // The half step puts the spokes at 45, 135, 225 and 315 degrees, on the borders
            // between slices. They are drawn after the slices to cover the seams.
            using var line = Shapes.Sag(center, center.Around(DiscRadius - 4, (spoke + .5f) * MathF.PI / 2), 0);
            Tubes.Draw(canvas, line, 12, Material.Gold);
        }
    }

    private static void DrawRim(SKCanvas canvas, SKRect box)
    {
        // The enamel fills the band from 249.4 to 290. The gold rings come after it and straddle
        // its two edges, which hides where it meets the disc and the background.
        using var enamel = Shapes.Ring(box.Center(), WheelRadius, DiscRadius);
        using var outer = Shapes.Ring(box.Center(), WheelRadius + 2, WheelRadius - 7);
        using var inner = Shapes.Ring(box.Center(), DiscRadius + 6, DiscRadius - 3);
        Piece.Draw(canvas, enamel, PinkDoor.Enamel, 16);
        Piece.Draw(canvas, outer, Material.Gold, 4);
        Piece.Draw(canvas, inner, Material.Gold, 4);
        DrawRimLamps(canvas, box, null);
    }

    /// <param name="lit">0 or 1 draws every other lamp, lit; null draws all of them dark.</param>
    private static void DrawRimLamps(SKCanvas canvas, SKRect box, int? lit)
    {
        // The number has to be even. With an odd one the first and the last lamp, which are
        // neighbours, would light together.
        const int count = 28;
        // With lit at 0 the lamps 0, 2, 4 and so on are drawn, with 1 the other fourteen.
        foreach (int lamp in Enumerable.Range(0, count).Where(lamp => lit is null || lamp % 2 == lit))
        {
            Lamp.Draw(canvas, box.Center().Around((WheelRadius + DiscRadius) / 2, lamp * MathF.Tau / count), 9,
                lit is not null);
        }
    }

    /// <summary>A glowing outline. It disposes the shape.</summary>
    private static void DrawLight(SKCanvas canvas, SKPath shape, float fill = 0)
    {
        // The callers build the shape in the call itself and keep no reference, so it has to be
        // released here.
        using (shape)
        {
            using var inside = Paints.Fill(SKColors.White.Fade(fill));
            canvas.DrawPath(shape, inside);
            Neon.Draw(canvas, shape, SKColor.Parse("#ffd860"), 5);
        }
    }
}
