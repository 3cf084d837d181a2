/*
 * Builds the seven popups for free games and jackpots, and the prize wheel with its tower. All
 * popups share one animated character: BuildFigure joins the acts that ActsOf writes for each row
 * of Popups, and the name and look in that row select the heading and the animation. Build then
 * makes a prefab per row with the live parts, such as amount, button and particles, placed over
 * that drawing. BuildWheel makes the prizes, the pointers and the panel, whose window shows five
 * prizes.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZevovuDadur.ZevovuDadurLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>
/// The panels of the free games and the jackpots, over which the clown waves, and the tower of prizes.
/// </summary>
internal sealed class ZevovuDadurPopups() : MachinePackageV1("ZevovuDadur", Base)
{
    private const string Animations = "maxituan_jiesuantanchuang_";
    /// <summary>
    /// Nodes count y upwards and the limbs' drawings downwards, so the title's glitter is at
    /// HeadingY and the sign at -HeadingY.
    /// </summary>
    private const float HeadingY = 176;
    /// <summary>
    /// Five of these make the window of 630, and the frame around the middle prize is 12 higher
    /// than one.
    /// </summary>
    private const float ItemHeight = 126;

    /// <summary>
    /// The arrows stand at 206 on either side, 16 outside the window of 380, and nod inwards by 8.
    /// All their moves mirror each other, so a change to one belongs in the other with its sign
    /// turned.
    /// </summary>
    private const string Pointer = """
        part left  left  @-206,0
        part right right @206,0
        anim rest 1.2 loop
          left.move    wave 0,0 8,0
          right.move   wave 0,0 -8,0
        anim rattle 8
          left.rotate  wave -2 9 36
          right.rotate wave 2 -9 36
        """;

    /// <summary>
    /// Given by middle and size, it spans -270 to 270 across and -145 to 185 downwards.
    /// </summary>
    private static readonly SKRect Field = Shapes.Box(0, 20, 540, 330);

    /// <summary>
    /// The template, what ends the names of its animations, its heading and, for the start of a game, its line.
    /// </summary>
    private static readonly (string Name, string Look, string Heading, Material Color, string? Line)[] Popups =
    [
        ("free_start", "2", "FREE SPINS", Material.Ruby, "THE MIDDLE WILD MULTIPLIES"),
        ("super_free_start", "3", "SUPER FREE SPINS", Material.Violet, "BALLOONS SPREAD TO THEIR NEIGHBOURS"),
        ("free_end", "", "YOU HAVE WON", Material.Ruby, null),
        ("super_free_end", "4", "SUPER SHOW WIN", Material.Violet, null),
        .. ((string[])["major", "mega", "grand"]).Select(tier =>
            ("jackpot_collect_" + tier, "_" + tier, tier.ToUpperInvariant() + " JACKPOT", JackpotPlate.ColorOf(tier),
                (string?)null)),
    ];

    protected override void Build()
    {
        BuildFigure();
        // The look isn't used for the prefab's parts except to tell the jackpots apart; it mainly
        // ends the names of the animations.
        foreach (var (name, look, _, _, line) in Popups)
        {
            // The game hangs popups on an object without a size, so the shade can't stretch over it.
            var popup = Node(name, 1600, 1600)
                .Has<Engine.Shade>(shade => shade.Color = new Engine.Color(.04f, 0, .1f, .72f));
            // A row without a line is the end of a game or a jackpot: it gets the amount and a
            // COLLECT button. A row with one starts a game and gets the number of spins and a
            // START button. The label stands at 30 because the plate is drawn at -30.
            popup.With(Node("bg").With(Node("content").With(
                Node("animation"),
                Weather(name + "_title", Glitter(460, 70, 8)).Named("title").At(0, HeadingY),
                Weather(name + "_frame", Confetti(700, "#ffd84a", 5), Confetti(700, "#ff5a70", 5),
                    Confetti(700, "#58d8ff", 5)).Named("frame").At(0, 560),
                line is null
                    ? Label("coins", "0", 440, 80, TextStyle.Gold.At(68)).At(0, 30)
                    : Label("free_count", "0", 400, 130, TextStyle.Gold.At(130)).At(0, 52),
                CabinetButton(line is null ? "collect" : "start", line is null ? "COLLECT" : "START").At(0, -120))));
            // Only the jackpots have a look that starts with an underscore. The renaming is done
            // before Prefab receives the popup.
            if (look.StartsWith('_'))
            {
                // The fireworks bring an object that is named like the amount.
                WithFireworks(popup).Part("coins").Name = "fountains";
            }
            Prefab(popup);
        }
        BuildWheel();
    }

    /// <summary>The three acts of one popup, in which only its own heading and words are seen.</summary>
    private static string ActsOf(string name, string look, bool hasPlate) => $"""
        anim {Animations}loop{look} 2.4 loop
          {name}.alpha  0:1
          {(hasPlate ? "plate" : name + "_line")}.alpha 0:1
          head.rotate   wave -7 7
          eyes.scale    .6:1 .63:1,.1 .66:1
          arm_l.rotate  wave 4 30 3
          arm_r.rotate  wave -30 -4 3
        anim {Animations}{(look.StartsWith('_') ? "appear" : "apper")}{look} 1.5 like {Animations}loop{look}
          board.scale   0:0 .26:1~back
          {name}.scale  .15:0 .42:1~back
          body.move     .35:0,260 .62:0,-24~out .8:0,0
          body.alpha    .34:0 .36:1
        anim {Animations}anniu{look} .5 like {Animations}loop{look}
          board.scale   0:1 .3:1.06 1:0~in
          body.move     0:0,0 .5:0,220~in

        """;

    private void BuildFigure()
    {
        // The line spans 28 to 52 downwards. That is below the number of spins, whose box ends at
        // 13, and above the button at 120.
        var (sign, plate, line) = (Shapes.Box(0, -HeadingY, 520, 104), Shapes.Box(0, -30, 480, 100),
            Shapes.Box(0, 40, 490, 24));
        // A look of 2 gives acts ending in loop2, apper2 and anniu2, and _major gives loop_major,
        // appear_major and anniu_major. Headings, plate and lines are hidden limbs, which an act
        // shows through the names that ActsOf writes, so limb and script must agree. On appearing,
        // the board has its full size at .26 * 1.5 = .39 seconds, and the clown stays transparent
        // until .51, so he isn't seen before it.
        Character(
            "rovav__zevovudadur__animation__popup",
            string.Concat(Popups.Select(popup => ActsOf(popup.Name, popup.Look, hasPlate: popup.Line is null))),
            [
                .. Clown.UpperBody("board").Select(limb => limb.Placed(1, 0, -216)),
                new Limb("board", Field.Shrink(-44), canvas => Theme.Cabinet.DrawBoard(canvas, Field)),
                new Limb("plate", plate, canvas => Theme.Cabinet.DrawPlate(canvas, plate, Material.Ebony))
                    .On("board").Hidden(),
                .. Popups.Select(popup => new Limb(popup.Name, sign, canvas =>
                {
                    BigTop.DrawMarquee(canvas, sign, popup.Color.Darker(-.1f));
                    Theme.Letters.DrawByInk(canvas, popup.Heading, SKRect.Inflate(sign, -30, -26));
                }).On("board").Hidden()),
                .. Popups.Where(popup => popup.Line is not null).Select(popup =>
                    new Limb(popup.Name + "_line", line, canvas => Theme.PlainWords.Draw(canvas, popup.Line!, line))
                        .On("board").Hidden()),
            ]);
    }

    /// <summary>A fairground tower with a window of five prizes.</summary>
    private void BuildWheel()
    {
        const float width = 380;
        var window = new SKSize(width, 5 * ItemHeight);
        GameObject Item(string name, Material color, string word) =>
            Prop("wheel_" + name, width, ItemHeight, (canvas, box) =>
            {
                Plaque.Draw(canvas, box.Shrink(3), Theme.Cabinet.Cut, Material.Gold, 5,
                    () => Plaque.FillWithRays(canvas, box, color));
                // The coins item passes an empty word and carries a label instead, since its
                // amount is set later.
                if (word.Length > 0)
                {
                    Theme.Letters.DrawByInk(canvas, word, SKRect.Inflate(box, -50, -30));
                }
            });
        // The outlines are drawn in a square of 100 and fitted into 72 by 70. The rest of the
        // picture leaves room for the thickness of the piece.
        Engine.Sprite Arrow(string name, string outline) =>
            Sprite(Texture("pointer_" + name), 90, 90,
                canvas => Piece.Draw(canvas, outline, SKRect.Create(8, 8, 72, 70), Material.Gold, 10));

        Prefab(Item("coins", Material.Of("#20207c"), "")
            .With(Label("coins", "", 320, 90, TextStyle.Gold.At(76)).Untouchable()));
        foreach (string tier in (string[])["mini", "minor", "major", "mega", "grand"])
        {
            Prefab(Item(tier, JackpotPlate.ColorOf(tier), tier.ToUpperInvariant()));
        }
        Figure("rovav__zevovudadur__animation__pointer", Acts(
            Pointer,
            [("left", Arrow("left", "M0 0L100 50L0 100L20 50Z")),
                ("right", Arrow("right", "M100 0L0 50L100 100L80 50Z"))],
            "wushi_zhuanpan_loop:rest",
            "wushi_zhuanpan_zhuan:rattle"));

        // The window is drawn 60 below the middle of the picture to make room for the roof: its
        // top is at 195, the star's middle at 35. The tower is placed 60 higher in turn, so the
        // drawn window falls exactly on the window node.
        var tower = Prop("tower", 560, 900,
            (canvas, box) => DrawTower(canvas, Shapes.Box(box.MidX, box.MidY + 60, window.Width, window.Height)));
        // The second button is built only for its picture, which the first shows while it is
        // disabled. Both need the same size, 280 by 88, or the button would change shape.
        var press = CabinetButton("press_btn", "SPIN", width: 280, height: 88);
        press.Get<Engine.Button>()!.DisabledSprite = CabinetButton("pressed", "GOOD LUCK", Material.Violet, 280, 88)
            .Get<Engine.Image>()!.Sprite;
        var stage = Sprite(Texture("wheel_stage"), 720, 1600,
            canvas => Spotlit(new Scenery(canvas, new SKSize(720, 1600))));
        var panel = Picture("wheel_panel", stage).Layer(80);
        panel.Get<Engine.Canvas>()!.HidesBackdrop = true;
        // The mask clips whatever moves in rotation to the window. The tower follows it in the
        // list, so its shade and frame lie over the prizes. The juggler's x of 284 is also that of
        // the podium in Spotlit.
        Prefab(panel.With(Node("bg").With(Node("content").At(0, 10).With(
            Node("window", window.Width, window.Height).Has<Engine.RectMask>().With(Node("rotation")),
            tower.At(0, 60),
            Actor("juggler", Clown.Key, "juggle").Scaled(.5f).At(284, -330),
            Node("row_effect"),
            Node("pointer_ani"),
            press.At(0, -386),
            Node("press_area").At(0, -281)))));
    }

    private static void Spotlit(Scenery scenery) => scenery
        .Sky("#180430", "#4c1070", "#180430")
        .Beams(.5f, .5f, 20, "#38ffd060")
        .Bokeh(50, 8, "#ffc850", "#ff70a0", "#60c8ff")
        .Paint((canvas, screen) =>
        {
            // Each curtain is 210 wide, which leaves 300 of the 720 open in the middle. The -1 and
            // 1 mirror the folds.
            var (left, right) = (screen with { Right = 210 }, screen with { Left = screen.Right - 210 });
            Drapes.DrawGathered(canvas, left, -1, Material.Ruby, Material.Gold);
            Drapes.DrawGathered(canvas, right, 1, Material.Ruby, Material.Gold);
            Props.DrawPodium(canvas, Shapes.Box(screen.MidX + 284, 1246, 130, 54), Material.Sapphire);
        })
        .Vignette();

    private void DrawTower(SKCanvas canvas, SKRect window)
    {
        var (dark, clear) = (SKColors.Black.Fade(.7f), SKColors.Black.Fade(0));
        // The shade is clear in the middle and darkens towards both ends, so the prize in the
        // pearl frame stands out from the other four.
        using var shade = Paints.VerticalGradient(window.Top, window.Bottom, dark, dark.Fade(.5f), clear,
            dark.Fade(.5f), dark);
        using var chosen =
            Shapes.Border(Shapes.Box(window.MidX, window.MidY, window.Width + 10, ItemHeight + 12), 10, 9);
        canvas.DrawRect(window, shade);
        Theme.Cabinet.DrawFrame(canvas, window);
        Piece.Draw(canvas, chosen, Material.Pearl, 4);
        // The awning reaches 8 into the window and thus covers the upper edge of the frame. It has
        // to be drawn after the frame and before the star and the sign, which lie on it.
        Roofs.DrawAwning(canvas, new SKRect(window.Left - 70, window.Top - 160, window.Right + 70, window.Top + 8),
            .02f, Material.Ruby, BigTop.Canvas);
        BigTop.DrawStar(canvas, new SKPoint(window.MidX, window.Top - 160), 28, Material.Gold);
        Theme.Cabinet.DrawSign(canvas, Shapes.Box(window.MidX, window.Top - 56, 350, 74));
        Theme.Letters.DrawByInk(canvas, "PRIZE WHEEL", Shapes.Box(window.MidX, window.Top - 57, 300, 38));
    }
}
