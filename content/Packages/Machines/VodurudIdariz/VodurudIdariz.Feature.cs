/*
 * Builds the bonus panel: four prize reels in a painted stand, and the big wheel that replaces
 * them. FeaturePanel puts both in place at once, with the wheel hidden, and each has its own
 * Animator for sinking or rolling in. ReelX places the reel views, their dark covers, the painted
 * windows and the lights, so they stay aligned when it changes. BuildFeatureSymbols must run
 * before BuildFeatureLights, which takes its sprites and lets the arrows among them fly from reel
 * to reel. Segments and WheelRadius tie together the slices, labels, rim and bulbs.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VodurudIdariz.VodurudIdarizLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

// Inside the barn: four prize reels in a stand, which sinks away when the girl rolls the big wheel in.
internal sealed partial class VodurudIdariz
{
    /// <summary>Among the symbols of the prize reels: four arrows, the mini, the minor and this one.</summary>
    private const int PrizeStop = 6;

    /// <summary>
    /// The disc's sprite is 460 wide and cuts the wheel off at 230 on each side. The rim hides
    /// this, as it covers everything from 221 (.87 of the radius) to 254.
    /// </summary>
    private const float WheelRadius = 254;
    /// <summary>
    /// How far the middle of the wedge's sprite lies above the wheel's hub. DrawWedge adds the same
    /// number to find the hub again, so both must use this constant.
    /// </summary>
    private const float WedgeY = 140;
    private const float ReelsY = -30;
    private const float GirlX = -512;
    private const float GirlY = -54;

    /// <summary>
    /// Seven cells of 55 make a reel 385 high, and the dark covers of 178 by 386 in FeaturePanel
    /// are sized to match.
    /// </summary>
    private static readonly MachineLayout PrizeReel = new() { Columns = 1, Rows = 7, CellWidth = 178, CellHeight = 55 };

    /// <summary>Clockwise from the top; the game writes the amounts on those without a name.</summary>
    private static readonly string[] Segments =
    [
        "grand", "", "", "minor", "", "major", "", "", "mini", "",
        "minor", "", "", "major", "", "mini", "", "", "minor", "",
    ];

    /// <summary>
    /// Reels 0 to 3 land at -294, -98, 98 and 294, evenly around the middle. The step of 196 is
    /// also how far the arrow flies in BuildFeatureLights.
    /// </summary>
    private static float ReelX(int reel) => 196 * reel - 294;

    /// <summary>
    /// The index in the result equals the stop's id, and BuildFeatureLights relies on this to find
    /// the arrows at the front.
    /// </summary>
    private Sprite[] BuildFeatureSymbols() =>
    [
        .. Enumerable.Range(0, PrizeStop + 1).Select(id => Sprite(
            $"rovav__vodurudidariz__dynamic_load__wheel_feature_{id:00}", 170, 56,
            canvas => DrawStop(canvas, Shapes.Box(85, 27, 162, 50), id))),
    ];

    /// <summary>
    /// Ids 0 to 3 are arrows in the colour of their reel, 4 is the mini, 5 the minor and 6 the
    /// blank prize plaque. Any higher id would also be drawn as a mini, so a new stop needs its own
    /// branch.
    /// </summary>
    private static void DrawStop(SKCanvas canvas, SKRect box, int id)
    {
        if (id < ReelColors.Length)
        {
            const string arrow = "M0 12H78V0L100 50L78 100V88H0L7 50Z";
            Plaque.DrawGlossy(canvas, box, area => Shapes.Stretch(arrow, area), Material.Cream, 2.5f, ReelColors[id]);
            // The words sit 6 left of the middle to balance the arrow's head. The last reel says
            // WHEEL, since no further reel follows it.
            Base.PlainWords.DrawByInk(
                canvas, id < ReelColors.Length - 1 ? "NEXT" : "WHEEL", Shapes.Box(box.MidX - 6, box.MidY, 100, 21));
        }
        else if (id == PrizeStop)
        {
            Plaque.DrawDark(canvas, box, Cuts.Round(12), Material.Gold, 4, Toon.Brown);
        }
        else
        {
            string tier = id == PrizeStop - 1 ? "minor" : "mini";
            Plaque.DrawGlossy(canvas, box, Cuts.Pill, Material.PolishedGold, 4, JackpotPlate.ColorOf(tier));
            Base.LoudWords(Material.Lacquer)
                .DrawByInk(canvas, tier.ToUpperInvariant(), Shapes.Box(box.MidX, box.MidY, 120, 32));
        }
    }

    private GameObject FeaturePanel()
    {
        int[] reels = [0, 1, 2, 3];
        // The stand comes first so that the reels, and then the covers, lie over it.
        var rotation = Node("rotation_group").At(0, ReelsY).With(Prop("stand", 860, 480, DrawStand).At(0, 14));
        foreach (int reel in reels)
        {
            // These names count from 0, while the dark covers below count from 1: reel_view_0
            // belongs to dark_1.
            var view = MachineScene.Reels(PrizeReel, isGrid: false).At(ReelX(reel), 0);
            view.Name = $"reel_view_{reel}";
            rotation.With(view);
        }
        rotation.With(
            Node("press_dark_group").With([.. reels.Select(reel => Block($"dark_{reel + 1}", 178, 386, "#100400")
                .Has<CanvasGroup>(group => group.Alpha = .62f).At(ReelX(reel), 0).Hidden())]),
            Node("shadow_girl_parent").At(-540, -190),
            Node("girl_animation_parent").At(GirlX, GirlY),
            Node("chetui_yan").At(-540, -190));

        // Times are shares of the state's .7 seconds. The stage first rises by 16 for .14 seconds,
        // as if taking a breath, and then drops by 760.
        var sink = new AnimatorMove("stage", AnimatedProperty.Y, (0, 0), (.2f, 16), (1, -760));
        var heading = Sign(
            Texture("feature_heading"), Barn, 236, 60, (canvas, box) =>
                Barn.Letters.DrawByInk(canvas, "BARN BONUS", box));
        // Reels, heading and counter all hang under the stage, so one move takes them down
        // together. The Animator starts disabled to keep the stand in place until it is switched
        // on.
        var stand = Node("reel_group")
            .With(Node("stage").With(
                rotation,
                Picture("heading", heading).At(0, 252),
                Counter("remaining", Barn, new Spot(526, 60, 170, 130), "SPINS LEFT", "remaining_text")))
            .Has<Animator>(animator => (animator.Enabled, animator.Data) = (false, Animator(
                new("rovav__vodurudidariz__animators__stand") { States = [new AnimatorState("sink", .7f, sink)] })));
        return LetTouchesThrough(Node("special_reel_panel").With(
            Picture("background", Background(Texture("hayloft"), new MachineGame("feature", Barn, Layout))),
            JackpotBar(252),
            Node("bg").With(stand, BigWheel().Hidden())));
    }

    private static void DrawStand(SKCanvas canvas, SKRect box)
    {
        var body = new SKRect(22, 16, box.Right - 22, box.Bottom - 6);
        // The canvas counts downwards, and FeaturePanel raises the whole stand by 14. Painting the
        // windows 14 below the middle cancels that and puts them right behind the reel views.
        float middle = box.MidY + 14;
        Plaque.Draw(canvas, body, Cuts.Round(18), Material.Cream, 8, () =>
            RedBarn.DrawBoards(canvas, body, 40, RedBarn.Paint));
        foreach (var (reel, color) in ReelColors.Index())
        {
            var window = Shapes.Box(box.MidX + ReelX(reel), middle, PrizeReel.Width, PrizeReel.Height);
            var rosette = new SKPoint(window.MidX, window.Top - 27);
            // Shrinking by -6 grows the box, so a coloured edge of 6 is left around the window
            // once the reel is drawn over it.
            Piece.Draw(canvas, window.Shrink(-6), color, 4, 8);
            Base.Cabinet.DrawReel(canvas, window);
            Plaque.DrawGlossy(canvas, Shapes.Square(rosette, 27), Cuts.Oval, Material.Gold, 4, color);
            Base.PlainWords.DrawByInk(canvas, $"{reel + 1}", Shapes.Square(rosette, 13));
        }
        // The two golden arrows point inwards at the middle row, the fourth of the seven, where
        // the prize stops.
        Piece.Draw(canvas, "M0 0L100 50L0 100Z", Shapes.Box(body.Left + 4, middle, 34, 46), Material.Gold, 6);
        Piece.Draw(canvas, "M100 0L0 50L100 100Z", Shapes.Box(body.Right - 4, middle, 34, 46), Material.Gold, 6);
    }

    private GameObject BigWheel()
    {
        // Segments without a name take their shade from the parity of their index, so blank
        // neighbours such as 1 and 2 can be told apart.
        Material[] boards = [Toon.Brown.Darker(.08f), Toon.Brown.Darker(.3f)];
        var disc = Prop("disc", 460, 460, (canvas, box) => Kit.Wheel.DrawDisc(
            canvas, box.Center(), WheelRadius,
            [.. Segments.Select((tier, index) => new WheelSlice(
                tier.ToUpperInvariant(), tier == "" ? boards[index % 2] : JackpotPlate.ColorOf(tier).Darker(.16f)))],
            Theme.PlainWords, Material.Cream));
        // Labels go on the blank segments only, but keep the index within all twenty, so the first
        // is amount_1. In the scene y counts upwards and 90 degrees is the top: segment 1 has the
        // angle 90 - 18 = 72 and lies at about (49, 150), with its text running along the radius.
        // The 18 is 360 / 20 and must follow the number of Segments.
        var amounts = from segment in Segments.Index()
                      where segment.Item == ""
                      let angle = 90 - 18 * segment.Index
                      let place = SKPoint.Empty.Around(158, float.DegreesToRadians(angle))
                      select Label($"amount_{segment.Index}", "", 112, 36, TextStyle.Gold.At(31)).At(place.X, place.Y)
                          .Turned(angle);
        // Painted with dark bulbs. The lit ones are parts of the chase clip, placed from the same
        // Bulbs, so they cover these exactly.
        var rim = Prop("rim", 540, 540, (canvas, box) =>
        {
            using var ring = Shapes.Ring(box.Center(), WheelRadius, WheelRadius * .87f);
            Solid.Draw(canvas, ring, new SolidStyle(RedBarn.Paint) { Rim = Material.Cream, RimWidth = 4, Bevel = 6 });
            foreach (var place in Bulbs)
            {
                Lamp.Draw(canvas, box.Center() + place, 8, isLit: false);
            }
        });
        var button = Prop("light_ani", 150, 150, (canvas, box) =>
        {
            RedBarn.DrawPetals(canvas, box.Center(), 66);
            Plaque.DrawGlossy(canvas, box.Shrink(28), Cuts.Oval, Material.Cream, 4, Material.Emerald);
            Theme.PlainWords.DrawByInk(canvas, "SPIN", Shapes.Box(box.MidX, box.MidY, 68, 28));
        }).Has<Engine.Button>();
        // The wheel rolls without seeming to slide: a way of 1100 over a radius of 254 is 4.33
        // radians, or about 248 degrees. Change one of the two and the other must follow. It ends
        // at rotation 0, with the first segment at the top.
        var roll = new AnimatorState("roll", 1.7f,
            new AnimatorMove("cart", AnimatedProperty.X, (0, -1100), (1, 0)),
            new AnimatorMove("cart/wheel_rotation", AnimatedProperty.Rotation, (0, 250), (1, 0)));
        // Only the disc and its amounts are under wheel_rotation. The rim, pointer and button are
        // beside it in the cart, so they travel with the wheel but do not turn. The node names are
        // also the paths in the roll state.
        return Node("big_wheel").At(0, 12)
            .Has<Animator>(animator => animator.Data = Animator(
                new AnimatorData("rovav__vodurudidariz__animators__wheel") { States = [roll] }))
            .With(Node("cart").With(
                Node("wheel_rotation").With(disc, Node("text_group").With([.. amounts])),
                Node("hit_animation").At(0, WedgeY),
                rim,
                Node("wheel_plane"),
                Prop("pointer", 90, 90, DrawPointer).Scaled(.8f).At(0, WheelRadius - 3),
                button,
                Node("animation_parent").At(-338, -96)));
    }

    /// <summary>A stout carrot points at the prize.</summary>
    private static void DrawPointer(SKCanvas canvas, SKRect box)
    {
        // The leaves are drawn before the root, which covers their lower ends. The tip is at the
        // bottom, towards the wheel.
        using var leaves = Shapes.FromSvg("M45 30Q14 26 14 8Q30 6 38 16Q45 -6 52 16Q60 6 76 8Q76 26 45 30Z");
        using var root = Shapes.FromSvg("M20 34Q45 14 70 34Q60 60 45 80Q30 60 20 34Z");
        Solid.Draw(canvas, leaves, Toon.Soft(Toon.Leaf, 6));
        Solid.Draw(canvas, root, new SolidStyle(Material.Amber) { Rim = Material.Cream, RimWidth = 2.5f, Bevel = 12 });
    }

    /// <summary>
    /// The half step puts a bulb on each line between two segments, at 9, 27, 45 degrees and so on.
    /// The distance of .935 is the middle of the rim, between .87 and 1. The ring of places is the
    /// same whether y counts up or down, so canvas and clips can share it.
    /// </summary>
    private static IEnumerable<SKPoint> Bulbs =>
        Enumerable.Range(0, Segments.Length)
            .Select(index => SKPoint.Empty.Around(WheelRadius * .935f, (index + .5f) * MathF.Tau / Segments.Length));

    private static void DrawWedge(SKCanvas canvas)
    {
        // Starts at -99 degrees and spans 18, so it is centred on -90, straight up on a canvas,
        // and covers exactly one segment.
        using var wedge = Shapes.Slice(new SKPoint(45, 95 + WedgeY), WheelRadius * .88f, -99, 18);
        using var light = Paints.Fill(SKColor.Parse("#b0ffe8a0"));
        canvas.DrawPath(wedge, light);
    }

    private void BuildFeatureLights(Sprite[] stops)
    {
        // The order is that of ReelColors and of the reels, since the position in this list serves
        // as the index into both.
        string[] colors = ["lv", "lan", "zi", "hong"];
        var bulb = Sprite(Texture("bulb"), 44, 44, canvas => Lamp.Draw(canvas, new SKPoint(22, 22), 8, isLit: true));
        var beam = Sprite(Texture("spotlight"), 200, 320, canvas =>
        {
            using var cone = Shapes.Polygon(new(92, 0), new(108, 0), new(190, 320), new(10, 320));
            using var light = Paints.Soften(
                Paints.VerticalGradient(0, 320, SKColor.Parse("#70fff0c0"), SKColor.Parse("#00fff0c0")), 4);
            canvas.DrawPath(cone, light);
        });
        // The border surrounds a box of 192 by 70, a little more than one cell of 178 by 55. The
        // rest of the sprite leaves room for the glow.
        var frame = Sprite(Texture("prize_frame"), 220, 100, canvas =>
        {
            using var border = Shapes.Border(Shapes.Box(110, 50, 192, 70), 14, 7);
            Solid.Draw(canvas, border,
                new SolidStyle(Material.PolishedGold) { Bevel = 3, OutlineWidth = 2, Glow = SKColor.Parse("#ffd040") });
        });
        // Writes the clip as text: a part for each bulb, then one anim whose waves differ only in
        // their last number. Bulbs 0 to 3 get 0, .25, .5 and .75, then it repeats. Twenty bulbs
        // make five full groups, so the pattern closes around the rim.
        string bulbs = string.Concat(Bulbs.Select((at, index) => $"part bulb{index} bulb @{at.X:0},{at.Y:0}\n"))
            + "anim chase .8 loop\n" + string.Concat(
                Bulbs.Select((_, index) => $"bulb{index}.alpha wave 0 1 1 {index % 4 * .25f}\n"));

        // A text such as "guangzhu_beijing_idle:sweep" ties an act's name to the anim it plays, so
        // one anim can serve several acts. Arrow is called for the first three colours only, as
        // there is no reel to fly to after the last.
        Figure(Figures + "wheel_frame",
        [
            .. Acts(bulbs, [("bulb", bulb)], "dalunpan_deng_loop:chase"),
            .. Acts("""
                part left  beam add @-470,60
                part right beam add @470,60
                anim sweep 3 loop
                  left.rotate  wave -24 -8
                  right.rotate wave 24 8
                  left.scale   0:1.5
                  right.scale  0:1.5
                """, [("beam", beam)], "guangzhu_beijing_idle:sweep"),
            .. Acts("""
                part frame frame
                anim come .3
                  frame.scale 0:1.5 1:1~out
                  frame.alpha 0:0 1:1
                anim stay .8 loop
                  frame.scale wave 1 1.04
                anim go .4
                  frame.alpha 0:1 1:0
                """, [("frame", frame)],
                [
                    "kuang_idle:stay",
                    .. Enumerable.Range(1, 4).Select(reel => $"lunpan{reel}_kuang_appear:come"),
                    .. Enumerable.Range(1, 3).Select(reel => $"lunpan{reel}_kuang_xiaoshi:go"),
                ]),
            .. colors.SelectMany(Light),
            .. colors[..^1].SelectMany(Arrow),
        ]);

        // The last reel's light is the one that goes out.
        Act[] Light(string color, int reel)
        {
            // A little larger than the reel, 10 more on each side, so the glowing edge lies around
            // it and not over the symbols.
            var size = new SKSize(PrizeReel.Width + 20, PrizeReel.Height + 21);
            var edge = Sprite(Texture("light_" + color), size.Width, size.Height, canvas =>
                FeatureArt.DrawGlowingEdge(canvas, size, ReelColors[reel].ColorAt(.7f)));
            string[] ending = reel == colors.Length - 1 ? ["guangzhu_shouhui:out"] : [];
            return Acts($"""
                part edge edge add @{ReelX(reel)},0
                anim on .4
                  edge.scale 0:1,0 1:1~out
                anim idle 1.2 loop
                  edge.alpha wave .8 .4
                anim out .45
                  edge.scale 0:1 1:1,0~in
                """, [("edge", edge)], [$"guangzhu_{color}_appear:on", $"guangzhu_{color}_idle:idle", .. ending]);
        }

        // The arrow swells first and leaves only after .15 of the time. It fades while it arrives
        // at the next reel, 196 further on.
        Act[] Arrow(string color, int reel) => Acts("""
            part arrow arrow
            anim fly .7
              arrow.move  .15:0,0 1:196,0~in
              arrow.scale 0:1 .25:1.35~out 1:1
              arrow.alpha .8:1 1:0
            """, [("arrow", stops[reel])], $"lunpan_jiantou_{color}:fly");
    }
}
