/*
 * Builds the bonus wheel in a normal and a super form. BuildWheelFigures makes what moves around
 * the disc: pointer, rim, click rays and a ring of fires. Wheel builds the node with disc, labels
 * and spin button, and calls Segment for each label. Both forms read Segments, the list in the
 * machine's facts, and share WheelRadius and SegmentAngle, so that disc, labels, rim and winning
 * wedge fit each other.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DederaVere.DederaVereLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DederaVere;

// The wheel rises in front of the reels; the imp and the jackpots stay in sight above it.
internal sealed partial class DederaVere
{
    /// <summary>
    /// The outer edge of the rim. The rim takes the outer 12 percent, which leaves 278 for the
    /// segments.
    /// </summary>
    private const float WheelRadius = 316;
    /// <summary>
    /// A sixteenth of a turn, so labels and wedge fit a list of 16 segments. A list of another
    /// length needs another angle.
    /// </summary>
    private const float SegmentAngle = 22.5f;

    /// <summary>
    /// The wedge picture is 230 high and the tip of its slice lies at 285, which is 170 below the
    /// picture's middle. Placed at -170, the tip therefore falls on the middle of the wheel. Change
    /// these numbers only together.
    /// </summary>
    private const string PointerClips = """
        part wedge   wedge   add @0,-170
        part rim     rim
        part hub     hub
        part pointer pointer @0,-304
        part flare   glow    add @0,-300

        anim appear 1
          flare.alpha   0:0 .2:1 1:0
          pointer.scale 0:1 .2:1.25~out .6:1

        anim loop 1.6 loop
          pointer.move  wave 0,-2 0,3

        anim win .6 loop
          wedge.alpha   wave .15 .8
          pointer.scale wave 1 1.15
        """;

    private const string ClickClips = """
        part rays rays add

        anim click .5
          rays.scale 0:.4 1:1.5~out
          rays.alpha 0:1 1:0
        """;

    /// <summary>The server's list, so that the super wheel promises the picks that its game gets.</summary>
    private (string Label, bool IsSpins, int Picks)[] Segments =>
    [
        .. Facts.Data["wheel"]!.AsArray().Select(segment =>
            ((string)segment!["label"]!, segment["superBonuses"] is not null, (int?)segment["superBonuses"] ?? 0)),
    ];

    /// <summary>
    /// The tier words are 64 by 180, the size of the image that Segment makes for a jackpot. The
    /// normal and the super wheel get separate pointer acts but share the click and the fires.
    /// </summary>
    private void BuildWheelFigures()
    {
        foreach (string tier in Tiers)
        {
            Sprite("rovav__dederavere__base__" + tier, 64, 180, canvas =>
                DrawDownwards(canvas, tier.ToUpperInvariant()));
        }
        Figure(Figures + "wheel__wheel",
            [.. Pointer("wheel", Material.Gold, Material.Ruby),
                .. Pointer("super_wheel", Material.Silver, Material.Violet)]);
        Figure(Figures + "wheel__wheel_click", Acts(ClickClips, [], "wheel_click:click", "super_wheel_click:click"));

        // Degrees from the top, clockwise. The gap between -22 and 22 leaves room for the pointer,
        // and no fire burns at the bottom.
        float[] angles = [-140, -62, -42, -22, 22, 42, 62, 140];
        // Writes two lines for each fire: a fixed lean of .6 of its angle, so -84 for the one at
        // -140, and the given scale track. A {0} in the track becomes a number that differs from
        // fire to fire, 0, .37, .74, then .11 for 1.11, so that they do not flicker in step. The
        // track of appear has no {0} and stays as it is.
        string Flames(string track) => string.Concat(angles.Select((angle, index) =>
            $"fire{index}.rotate 0:{angle * .6f}\nfire{index}.scale {string.Format(null, track, index * .37f % 1)}\n"));
        // Taking off 90 turns "from the top" into the usual angle from the right, with y
        // downwards. The fire at 22 gets -68 degrees and a radius of 342, which gives 128,-317:
        // right of the pointer, just outside the rim.
        var places = angles.Select(angle => SKPoint.Empty.Around(WheelRadius + 26, float.DegreesToRadians(angle - 90)));
        string clips = string.Concat(places.Select((at, index) => $"part fire{index} fire @{at.X:0},{at.Y:0}\n"))
            + "anim appear 2\n" + Flames(".4:0 .7:1.3~out 1:1")
            + "anim loop .9 loop\n" + Flames("wave 1,.9 1.05,1.15 2 {0:0.##}")
            + "anim win .6 loop\n" + Flames("wave 1.2,1.3 1.3,1.7 2 {0:0.##}");
        Figure(Figures + "wheel__wheel_di",
            Acts(clips, [("fire", Fire(Hellfire))], "wheel_di_appear:appear", "wheel_di_loop:loop",
                "wheel_di_win:win"));
    }

    /// <summary>
    /// Rim, hub and pointer carry the form in their texture names because their materials differ.
    /// The wedge looks alike in both forms and uses one name.
    /// </summary>
    private Act[] Pointer(string form, Material metal, Material color)
    {
        float size = 2 * WheelRadius + 28;
        var middle = new SKPoint(size / 2, size / 2);
        return Acts(PointerClips,
        [
            ("wedge", Sprite(Texture("wheel_wedge"), 120, 230, canvas =>
            {
                using var wedge =
                    Shapes.Slice(new SKPoint(60, 285), WheelRadius * .88f, -90 - SegmentAngle / 2, SegmentAngle);
                using var light = Paints.Fill(SKColor.Parse("#b0ffe0a0"));
                canvas.DrawPath(wedge, light);
            })),
            ("rim", Sprite(Texture(form + "_rim"), size, size, canvas =>
            {
                // The inner edge at .88 is also the radius of the wedge, so the light ends where
                // the rim begins.
                using var rim = Shapes.Ring(middle, WheelRadius, WheelRadius * .88f);
                Solid.Draw(canvas, rim, new SolidStyle(color.Darker(.2f)) { Rim = metal, RimWidth = 5, Bevel = 8 });
                // 32 lamps make two for each of 16 segments, and .94 is the middle between the
                // rim's edges at .88 and 1.
                for (int lamp = 0; lamp < 32; lamp++)
                {
                    Lamp.Draw(canvas, middle.Around(WheelRadius * .94f, lamp * MathF.Tau / 32), 8, isLit: true);
                }
            })),
            ("hub", Sprite(Texture(form + "_hub"), 210, 210, canvas =>
                DrawRecord(canvas, new SKPoint(105, 105), 94, metal, color))),
            ("pointer", Sprite(Texture(form + "_pointer"), 100, 110, canvas => Plaque.DrawGlossy(
                canvas, Shapes.Box(50, 52, 72, 80), box =>
                    Shapes.Stretch("M50 100L6 36C-8 -10 108 -10 94 36Z", box), metal, 6, color))),
        ], $"{form}_appear:appear", $"{form}_loop:loop", $"{form}_win:win");
    }

    /// <summary>
    /// The super form differs in metal, in the second ground colour and in the picks shown on its
    /// labels. The rim is not part of this node, because it belongs to the figure of the pointer.
    /// </summary>
    private GameObject Wheel(string name, bool isSuper)
    {
        var (segments, metal) = (Segments, isSuper ? Material.Silver : Material.Gold);
        Material[] grounds = [Amplifier.Vinyl, isSuper ? Material.Rose.Darker(.3f) : Material.Amber.Darker(.18f)];
        // The prop is 564 wide, a little more than the 556 that the rim leaves free, although the
        // disc is drawn with the full WheelRadius.
        var disc = Prop(name + "_disc", 564, 564, (canvas, box) =>
        {
            // The kit draws its slices clockwise, and the game counts them the other way.
            var slices = segments.Select((segment, index) =>
                new WheelSlice("", segment.IsSpins ? grounds[index % 2]
                    : JackpotPlate.ColorOf(segment.Label).Darker(.17f))).ToArray();
            // Slice 0 stays at the top and the others are turned round: 0, 1, 2 to 15 becomes 0,
            // 15, 14 to 1. Without this the colours would not lie under the labels that Segment
            // places. It needs at least one segment.
            Kit.Wheel.DrawDisc(
                canvas, box.Center(), WheelRadius, [slices[0], .. slices[1..].Reverse()], Theme.PlainWords, metal);
        });
        var button = Prop("light_ani", 150, 150, (canvas, box) =>
        {
            Plaque.DrawGlossy(canvas, box.Shrink(10), Cuts.Oval, Material.Chrome, 6, Material.Emerald);
            Theme.PlainWords.DrawByInk(canvas, "SPIN", Shapes.Box(box.MidX, box.MidY, 94, 40));
        }).Has<Engine.Button>();
        // The wheel comes from 800 below, overshoots by 24 and settles, while the dusk is already
        // full at half time. The moves find their targets by name, so "body" and "dusk" must match
        // the nodes below.
        var entrance = new AnimatorState("rise", .8f,
            new AnimatorMove("body", AnimatedProperty.Y, (0, -800), (.7f, 24), (1, 0)),
            new AnimatorMove("body", AnimatedProperty.Rotation, (0, 120), (1, 0)),
            new AnimatorMove("dusk", AnimatedProperty.Alpha, (0, 0), (.5f, 1), (1, 1)));
        return LetTouchesThrough(Node(name)
            .Has<Animator>(animator =>
                animator.Data = Animator(new("rovav__dederavere__animators__wheel") { States = [entrance] }))
            .With(
                Prop("dusk", 720, 800, (canvas, box) =>
                {
                    var night = SKColor.Parse("#100418");
                    using var dark = Paints.VerticalGradient(0, 90, night.WithAlpha(0), night);
                    canvas.DrawRect(box, dark);
                }).At(0, -270),
                Node("body").At(0, -146).With(
                    Node("wheel_plane"),
                    Node("wheel_rotation").With(disc, Node("detailed_group").With(
                        [.. segments.Select((segment, index) =>
                            Segment(index, segment.IsSpins, isSuper ? segment.Picks : 0))])),
                    Node("wheel_pointer"),
                    button.Hidden())));
    }

    /// <summary>The game fills in the label: a text where the segment has children, else a picture.</summary>
    private GameObject Segment(int index, bool isSpins, int picks)
    {
        // Adding 90 puts segment 0 at the top, and since y counts upwards here, the next ones
        // follow anticlockwise. Segment 1 of the spins stands at 112.5 degrees, about -91,220, and
        // is turned by 22.5 so that its head points outwards.
        float angle = index * SegmentAngle;
        var place = SKPoint.Empty.Around(isSpins ? 238 : 186, float.DegreesToRadians(angle + 90));
        // The SPINS line is there even without picks, so a spins segment always has a child and
        // the game writes text into it. A jackpot segment must stay without children. Its picture
        // is 180 high at radius 186 and reaches from 96 to 276, just inside the rim.
        var segment = !isSpins
            ? Node($"segment_{index}", 64, 180).Has<Image>()
            : Label($"segment_{index}", "", 84, 64, TextStyle.Title.At(56)).With(
                Line("word", "SPINS", 76, 16).At(0, -40),
                picks == 0 ? null : Picture("pick", Symbol(Texture("wheel_pick"), 56, 50, RedPick)).At(0, -80).With(
                    Label("change_value_text", $"+{picks}", 44, 26, TextStyle.Gold.At(21)).At(0, -1)));
        return segment.At(place.X, place.Y).Turned(angle);
    }

    /// <summary>Letter below letter, smaller towards the hub.</summary>
    private void DrawDownwards(SKCanvas canvas, string word)
    {
        float top = 8;
        foreach (var (index, letter) in word.Index())
        {
            // Long words start smaller to fit the 180 of the picture. GRAND takes 39, 35.5, 32,
            // 28.5 and 25, which ends at 168 with the 8 at the top; MAXI starts at 46 and ends at
            // 171. Six letters would need 181.5 and run over.
            float height = (word.Length > 4 ? 39 : 46) - 3.5f * index;
            Theme.PlainWords.DrawByInk(
                canvas, $"{letter}", Shapes.Box(32, top + height / 2, height * 1.2f, height - 5));
            top += height;
        }
    }
}
