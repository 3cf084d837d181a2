/*
 * Builds the bingo board above the reels: its 25 cells, the acts of balloon, wheel, hint and
 * counter, the prize labels, the counter panel and the clown's interlude. Build draws the balloons
 * and the wheel first, since the red balloon and the wheel go both into the animated figures and
 * into the resting cells. The strings of moves are scripts of parts and acts, and Acts binds the
 * parts to pictures and the game's animation names to the acts. Cells are numbered 0 to 24, and
 * OnCell turns such a number into a place for pictures, veils and line anchors alike.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZevovuDadur.ZevovuDadurLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>The bingo board, the balloons on it and the counter that they are collected into.</summary>
internal sealed class ZevovuDadurBoard() : MachinePackageV1("ZevovuDadur", Base)
{
    /// <summary>
    /// ZevovuDadurEffects derives its sweeps and showers from these two sizes, so a new cell size
    /// reaches it as well. The five columns and five rows, however, are written out in both
    /// classes.
    /// </summary>
    public const float CellWidth = 92;
    public const float CellHeight = 66;

    /// <summary>
    /// Row 2 and column 2, counted from 0: 2 * 5 + 2. It holds the wheel in place of a balloon, and
    /// both diagonals cross here.
    /// </summary>
    private const int Centre = 12;
    private const string Figures = "rovav__zevovudadur__animation__";

    /// <summary>
    /// Key times are fractions of the act's length: .3 of the .5 second fly is .15 seconds. Fly and
    /// split hide gold, wait and burst hide red, and light changes from one to the other. There
    /// gold is opaque at .4, before red is gone at .45, so the two overlap and leave no gap.
    /// </summary>
    private const string BalloonMoves = """
        part glow glow add
        part red  red
        part gold gold
        anim fly .5
          red.scale   0:1.25 .3:1.1,1.45 1:1
          red.rotate  0:0 .3:-12 .7:10 1:0
          gold.alpha  0:0
        anim split .83
          red.scale   0:.6 .3:1.35,1.1 .6:1.1,1.3 1:.9
          red.alpha   0:0 .25:.85
          gold.alpha  0:0
          glow.scale  0:.2 .5:.7 1:.4
          glow.alpha  0:0 .3:.7
        anim light .6
          red.scale   0:1 .4:1.25~out 1:1
          red.alpha   .35:1 .45:0
          gold.scale  0:1 .4:1.25~out 1:1
          gold.alpha  .25:0 .4:1
          glow.scale  0:.3 1:.8
          glow.alpha  0:0 .4:.9 1:0
        anim wait 1.2 loop
          red.alpha   0:0
          gold.scale  wave 1 1.07
          gold.rotate wave -3 3 1 .25
        anim burst .8
          red.alpha   0:0
          gold.scale  0:1 .55:1.4 .62:1.5 .63:.9~hold 1:1
          gold.tint   .6:#ffffff .64:#907860
          glow.scale  .55:.3 1:.8
          glow.alpha  .55:0 .62:1 1:0
        """;

    /// <summary>
    /// Each act takes up the scale where the one before it ended: win stops at 1.1, turn holds 1.1,
    /// call goes from 1.1 to 1.2 and give starts at 1.2. A change to one end must be made to its
    /// neighbour too. The turns are whole, 360 in the loop and 1080 in call, so the loop has no
    /// jump and call ends upright.
    /// </summary>
    private const string WheelMoves = """
        part wheel wheel
        part gold  gold
        anim win .6
          wheel.scale  0:1 .4:1.4~out 1:1.1
          gold.alpha   0:0
        anim turn 2 loop
          wheel.scale  0:1.1
          wheel.rotate 0:0 1:360~linear
          gold.alpha   0:0
        anim call 1
          wheel.scale  0:1.1 .7:1.8 1:1.2
          wheel.rotate 0:0 1:1080~in
          gold.alpha   0:0
        anim give .5
          wheel.scale  0:1.2 .4:0
          gold.scale   0:.5 .6:1.3~out 1:1
        anim wait 1.2 loop
          wheel.alpha  0:0
          gold.scale   wave 1 1.07
        """;

    /// <summary>
    /// Appear ends at scale 1 without rotation, which is what loop holds and where leave starts.
    /// The part is called board, but its picture is the one bound as symbol.
    /// </summary>
    private const string CounterMoves = """
        part board symbol
        anim appear 1.3
          board.scale  0:0 .35:1~back
          board.rotate 0:-14 .35:5 .6:-3 .8:1 1:0
        anim loop 2 loop
          board.scale  0:1
        anim leave .5
          board.scale  0:1 .3:1.08 1:0~in
        """;

    private const string HintMoves = """
        part frame symbol
        anim glow 1 loop
          frame.alpha wave 1 .5
        """;

    protected override void Build()
    {
        var (red, gold) = (BalloonPicture("red", Material.Ruby), BalloonPicture("gold", Material.Gold));
        var wheel = Sprite(Texture("centre_wheel"), 70, 70, canvas => Props.DrawWheel(canvas, new(35, 34), 30));
        // In each pair the name before the colon is the one the game plays, and the one after it
        // is an act of the script. Whoever renames an act has to change it in both places.
        Figure(Figures + "balloon", Acts(
            BalloonMoves,
            [("red", red), ("gold", gold)],
            "maxituan_bonus_feixing:fly",
            "maxituan_bonus_fenlie:split",
            "maxituan_bonus_zhongxian:light",
            "maxituan_bonus_jiesuan_loop:wait",
            "maxituan_bonus_jiesuan_fankui:burst"));
        Figure(Figures + "centre", Acts(
            WheelMoves,
            [("wheel", wheel), ("gold", gold)],
            "wheel_bingo_win:win",
            "wheel_bingo_loop:turn",
            "wheel_bingo_jiesuan:call",
            "wheel_bingo_jiesuan2:give",
            "wheel_bingo_jiesuan_loop:wait"));
        Figure(Figures + "hint",
            Acts(HintMoves, [("symbol", Sprite(Texture("hint"), CellWidth + 16, CellHeight + 16, DrawHint))],
                "maxituan_lankuang:glow"));

        BuildBoard(red, wheel);
        BuildLabels();
        BuildCounter();
        BuildInterlude();
    }

    /// <summary>
    /// Cells run row by row from the top left, while y grows upwards: 0 lies at (-184, 132), 12 at
    /// (0, 0) and 24 at (184, -132). The id isn't checked, so 25 would land one row below the
    /// board.
    /// </summary>
    private static GameObject OnCell(GameObject thing, int id) =>
        thing.At((id % 5 - 2) * CellWidth, (2 - id / 5) * CellHeight);

    /// <summary>Felt with a painted ring wherever a balloon may come, in a border of bulbs.</summary>
    private static void DrawStall(SKCanvas canvas, SKRect box)
    {
        // The box is 24 larger than the field on every side. That leaves room for the border,
        // which reaches 17 beyond the field, and the bulbs run along its middle at 8.5.
        var field = Shapes.Box(box.MidX, box.MidY, 5 * CellWidth, 5 * CellHeight);
        using var outline = Shapes.Rectangle(field);
        using var border = Shapes.Border(field.Shrink(-17), 18, 17);
        using var ring = Paints.Stroke(SKColor.Parse("#48ffd870"), 2.5f);
        foreach (var (id, cell) in field.Split(5, 5).Index())
        {
            // Five is odd, so parity also alternates from row to row and gives a chequerboard: 0
            // and 6 share one colour, 1 and 5 the other. The centre is tested first because 12 is
            // even too.
            using var cloth =
                Paints.Fill(SKColor.Parse(id == Centre ? "#680c30" : id % 2 == 0 ? "#08707c" : "#05525f"));
            canvas.DrawRect(cell, cloth);
            canvas.DrawOval(SKRect.Inflate(cell, -16, -9), ring);
        }
        // The glow and the sunk edge lie on the finished cells, and the border and its bulbs come
        // on top of them. Another order would paint over the border or leave the cells unshaded.
        Layers.Clipped(canvas, outline, () => Rays.DrawGlow(canvas, field.Center(), 280, SKColor.Parse("#3050ffd0")));
        Piece.Sink(canvas, outline, 10, .6f);
        Piece.Draw(canvas, border, Material.Ruby.Darker(.16f), 5);
        BigTop.DrawBulbs(canvas, field.Shrink(-8.5f), 30, 4.6f);
    }

    /// <summary>
    /// The picture is 16 larger than a cell both ways so that the soft stroke isn't cut off. The
    /// frame keeps 11 free on each side: 11 + 86 + 11 = 108 and 11 + 60 + 11 = 82.
    /// </summary>
    private static void DrawHint(SKCanvas canvas)
    {
        using var outline = Shapes.RoundRectangle(SKRect.Create(11, 11, CellWidth - 6, CellHeight - 6), 10);
        using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#30b0ff"), 9), 3);
        using var core = Paints.Stroke(SKColor.Parse("#f0fcff"), 4);
        canvas.DrawPath(outline, glow);
        canvas.DrawPath(outline, core);
    }

    private static GameObject Veil(string name, float width, float height, float opacity) =>
        Node(name, width, height).Has<Engine.Image>(veil => veil.Color = new Engine.Color(.06f, 0, .16f, opacity));

    private Engine.Sprite BalloonPicture(string name, Material color) =>
        Sprite(Texture("balloon_" + name), CellWidth, CellHeight + 4,
            canvas => Props.DrawBalloon(canvas, SKRect.Create(3, 5, CellWidth - 6, CellHeight - 3), color));

    private void BuildBoard(Engine.Sprite balloon, Engine.Sprite wheel)
    {
        // The game puts the template 234.5 above the middle of the reels.
        const float rise = 202.5f;
        int[] cells = [.. Enumerable.Range(0, 25)];
        GameObject LineAnchor(int line) =>
            OnCell(Node($"effect_{line}"), line switch { < 5 => line * 5 + 2, < 10 => line + 5, _ => Centre });

        // Names and places come from the same id, so the picture 7 and the veil dark_7 share a
        // cell. The veils follow the pictures in the list in order to darken them, and they start
        // hidden.
        Prefab(Node("bingo_panel").With(
            Node("clown").At(299, rise - 46).With(Actor("juggler", Clown.Key, "juggle").Scaled(.36f)),
            Node("bg").At(0, rise).With(
            [
                Prop("stall", 5 * CellWidth + 48, 5 * CellHeight + 48, DrawStall),
                .. cells.Select(id => OnCell(Picture($"{id}", id == Centre ? wheel : balloon), id)),
                .. cells.Select(id => OnCell(Veil($"dark_{id}", CellWidth, CellHeight, .55f).Hidden(), id)),
                .. Enumerable.Range(0, 12).Select(LineAnchor),
            ]),
            Node("hint_frame_parent")).Untouchable());
    }

    private void BuildLabels()
    {
        // The spread runs the Select at once, so all five badges are drawn under their own names,
        // although the prefab below holds only the first, mini. A bare Select would draw nothing
        // until it was read.
        Engine.Sprite[] badges = [.. ((string[])["mini", "minor", "major", "mega", "grand"]).Select(tier =>
            Sprite("rovav__zevovudadur__symbol__" + tier, 92, 42, canvas =>
            {
                Plaque.DrawDark(canvas, new SKRect(3, 4, 89, 36), Cuts.Pill, Material.Gold, 3,
                    JackpotPlate.ColorOf(tier).Darker(-.25f));
                Theme.PlainWords.Draw(canvas, tier.ToUpperInvariant(), new SKRect(11, 12, 81, 28));
            }))];
        var style = TextStyle.Button with { OutlineColor = "#3c0408", Bottom = "#fff0c0", Shadow = 0 };
        Prefab(Label("bonus_text", "", 80, 36, style.At(29)).Untouchable());
        Prefab(Node("jp_coins_bonus_text").With(
            Picture("jackpot", badges[0]).Scaled(.86f).At(0, 13),
            Label("coins", "", 70, 28, style.At(23)).At(0, -12)).Untouchable());
    }

    private void BuildCounter()
    {
        var board = Sprite(Texture("counter"), 620, 250, canvas =>
        {
            var box = new SKRect(30, 56, 590, 226);
            BigTop.DrawMarquee(canvas, box, Theme.Cabinet.Field);
            Theme.Cabinet.DrawPlate(canvas, Shapes.Box(310, 156, 490, 88), Material.Ebony);
            Theme.Cabinet.DrawSign(canvas, Shapes.Box(310, 58, 360, 84));
            Theme.Letters.DrawByInk(canvas, "BINGO WIN", Shapes.Box(310, 57, 300, 44));
        });
        Figure(Figures + "counter", Acts(
            CounterMoves,
            [("symbol", board)],
            "maxituan_winner_shoujikuang_appear:appear",
            "maxituan_winner_shoujikuang_loop:loop",
            "maxituan_winner_shoujikuang_shouhui:leave"));
        // The places repeat those in the picture, measured from its middle at (310, 125) with y
        // turned round. The plate is drawn at 156, so effect_pos and coins stand at 125 - 156 =
        // -31; the sign at 58 gives about 68 for the title. If the drawing moves, these have to
        // move too.
        Prefab(Node("bingo_collect_panel").With(Node("bg").With(
            Node("animation"),
            Weather("counter_title", Glitter(320, 60, 4)).Named("title").At(0, 68).Layer(41).Hidden(),
            Weather("counter_frame", Glitter(560, 170, 8)).Named("frame").At(0, -16).Layer(41).Hidden(),
            Node("effect_pos").At(0, -31).Layer(41),
            Label("coins", "", 570, 90, TextStyle.Gold.At(80)).At(0, -31))).Untouchable());
    }

    /// <summary>The lights go down on the board while the clown rides over it on a rope.</summary>
    private void BuildInterlude()
    {
        var rope = Prop("tightrope", 720, 20, (canvas, box) =>
        {
            using var line = Shapes.Sag(new(0, 8), new(box.Width, 8), 1);
            Tubes.DrawRope(canvas, line, 9, Material.Gold);
        });
        // The veil covers the 25 cells but not the border. Its lower edge is at -165, so the rope
        // runs just beneath it.
        Prefab(Node("random_increase_bonus_panel")
            .With(Veil("veil", 5 * CellWidth, 5 * CellHeight, .6f), rope.At(0, -170)).Untouchable());
        Prefab(Node("increase_bonus_hint").With(Prop("reward_increased", 560, 150, (canvas, box) =>
        {
            Theme.Cabinet.DrawSign(canvas, box.Shrink(14));
            Theme.Letters.DrawByInk(canvas, "PRIZES GO UP!", SKRect.Inflate(box, -50, -46));
        })).Untouchable());
    }
}
