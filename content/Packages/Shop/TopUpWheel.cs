/*
 * Builds the screen on which a wheel may multiply a purchase, and registers it as a template with
 * its display script attached. Build lays a stage over a night scene: Wheel makes the disc and its
 * fixed rim at the left, Offer and Table make two hidden faces of the board at the right, and a
 * shade with an animator holds the win. The Draw methods paint in picture coordinates, where y
 * grows downwards, while nodes are placed from their parent's middle with y upwards. Nothing in
 * this class shows the hidden parts; that is left to the running game.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Shop;

/// <summary>The wheel after a purchase, in chrome and neon like a filling station at night.</summary>
internal sealed class TopUpWheel() : ScreenPackage("Shop", "buy__multiplewheel__")
{
    /// <summary>
    /// The rim, lamps and pointer follow from this: the ring runs from 264 to 296 and the neon
    /// outside it at 308. The 208 at which the labels stand is a fixed number and has to be changed
    /// along with it.
    /// </summary>
    private const float Radius = 300;
    /// <summary>
    /// The rim's picture is 650 wide, so the wheel ends at -300 + 325 = 25, clear of the board,
    /// which begins at 318 - 270 = 48.
    /// </summary>
    private const float Axle = -300;
    private const float BoardMiddle = 318;
    private const int Order = 3000;
    /// <summary>
    /// Must be even, since LitLamps splits them into two groups. With 24 there is one every 15
    /// degrees, two to a wedge.
    /// </summary>
    private const int Lamps = 24;
    private const int Rows = 9;
    private const float RowWidth = 440;

    /// <summary>Where a row's amount stands, measured from the row's middle.</summary>
    private const float AmountAt = 52;

    private static readonly SKColor Pink = SKColor.Parse("#ff48b0");
    private static readonly SKColor Cyan = SKColor.Parse("#40e8ff");

    /// <summary>Clockwise from the top. The server puts its highest multiplier on the golden wedge.</summary>
    private static readonly Material[] Wedges =
    [
        Material.Aqua, Material.Violet, Material.Sapphire, Material.Rose, Material.Aqua, Material.Violet,
        Material.Amber, Material.Sapphire, Material.Violet, Material.Aqua, Material.Rose, Material.Ruby,
    ];

    /// <summary>The win covers the table when the player has seen its row light up.</summary>
    private static Engine.AnimatorState Reveal => new(
        "open", 1.4f,
        new(
            "", Engine.AnimatedProperty.Alpha, (0, 0), (.7f, 0), (1, 1)),
        new("won", Engine.AnimatedProperty.Scale, (0, .4f), (.7f, .4f), (.9f, 1.07f), (1, 1)));

    protected override void Build()
    {
        // Later children lie over earlier ones. The darkness therefore covers board and wheel but
        // not the close button, and the shade with the win comes last, over everything.
        var stage = Node("multiple_wheel", 1280, 720).With(
            Drawn("board", "board", 540, 660, DrawBoard).At(BoardMiddle, 0).With(Offer(), Table()),
            Wheel().At(Axle, -14),
            Node("coins_start_pos").At(0, -80),
            Drawn("black", "dark", 380, 380, DrawDark).Sized(3000, 3000).At(Axle, -14),
            Drawn("wheel_light", "flash", 300, 300, (canvas, box) =>
                Rays.Draw(canvas, box.Center(), 150, 16, Cyan.Fade(.8f), softness: 1)).Sized(110, 110)
                .At(Axle, -14).Hidden(),
            Sparks("boom_ptc", Burst("#40e8ff", 70)).At(Axle, -14).Hidden(),
            CloseButton("close").At(580, 316),
            Shade("wheel_end_ptc", .88f).Sized(3000, 3000).Has<Engine.Animator>(animator => animator.Data = Animator(
                new Engine.AnimatorData("buy__multiplewheel__animators__won") { States = [Reveal] })).With(
                Triumph("won", Label("won_multiple", "", 700, 190, new TextStyle("fonts/win", 180)), "won_coins"))
                .Untouchable().Hidden());
        // Build counts on the cover having an image of its own. That image takes the night scene
        // as its picture, and white as its colour so that no tint changes the scene.
        var night = Cover("shop_wheel", Order);
        night.Get<Engine.Image>()!.Sprite = Sprite("buy__multiplewheel__texture__night", 1280, 720, DrawNight);
        night.Get<Engine.Image>()!.Color = Engine.Color.White;
        Template("buy__multiplewheel__shop_wheel", night.With(stage)
            .Script("VELKFunction.Shop.MultipleWheel.MultipleWheelDisplay"));
        Effect("buy__multiplewheel__wheel_spin_btn_shine__prefabs", Glitter(300, 80, 4));
    }

    /// <summary>
    /// Each call paints over the ones before. Positions are shares of the picture: the glow at .27
    /// and .52 falls on 346 and 374, just behind the axle at 640 - 300 = 340 and 360 + 14 = 374.
    /// </summary>
    private static void DrawNight(SKCanvas canvas) => new Scenery(canvas, new SKSize(1280, 720))
        .Sky("#05061e", "#1a1450", "#7a2a78")
        .Stars(110, 6, .7f)
        .Hills(.74f, .12f, 5, "#2a1650", "#120a2c", terraces: 2)
        .Road(.8f, "#2a1a4a", "#0a0818", "#40e8ff")
        .Glow(.27f, .52f, .7f, "#70ff48b0")
        .Vignette();

    private static void DrawBoard(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawDark(canvas, box, Cuts.Round(46), Material.Chrome, 12, Material.Sapphire);
        using var tube = Shapes.RoundRectangle(box.Shrink(24), 28);
        Neon.Draw(canvas, tube, Cyan, 3);
        // The sign ends 92 + 52 = 144 below the board's top, which is y = 186 for the board's
        // children; Offer and Table have to stay beneath that.
        var sign = Shapes.Box(box.MidX, box.Top + 92, 440, 104);
        Plaque.DrawDark(canvas, sign, Cuts.Pill, Material.Chrome, 5, Material.Ebony);
        new Lettering(Fonts.Righteous, new SolidStyle(Material.Pearl) { Bevel = 6, OutlineWidth = 3, Glow = Pink })
            .Draw(canvas, "TOP-UP WHEEL", Shapes.Box(sign.MidX, sign.MidY, 370, 48));
        // The sign is 104 high and loses 13 at either edge, which leaves 78. A corner of 39 is
        // half of that, so the tube stays a pill like the sign.
        using var ring = Shapes.RoundRectangle(sign.Shrink(13), 39);
        Neon.Draw(canvas, ring, Pink, 3);
    }

    /// <summary>Darkness with a round hole, which the game widens.</summary>
    private static void DrawDark(SKCanvas canvas, SKRect box)
    {
        // The four clear stops keep the fade close to the hole's edge. Build stretches the picture
        // from 380 to 3000, so the 20 here becomes about 158 on the screen.
        using var hole = Paints.RadialGradient(
            box.Center(), 20, [.. ((float[])[0, 0, 0, 0, .92f]).Select(darkness => SKColors.Black.Fade(darkness))]);
        canvas.DrawPaint(hole);
    }

    /// <summary>
    /// Neon comes first, so that the ring covers the glow falling inwards, and the lamps follow the
    /// ring they sit on. The bronze balls are the unlit lamps; LitLamps lays lit ones over the same
    /// places.
    /// </summary>
    private static void DrawRim(SKCanvas canvas, SKRect box)
    {
        var center = box.Center();
        using var rim = Shapes.Ring(center, Radius - 4, Radius * .88f);
        using var tube = Shapes.Circle(center, Radius + 8);
        Neon.Draw(canvas, tube, Pink, 4);
        Solid.Draw(canvas, rim, new SolidStyle(Material.Ebony) { Rim = Material.Chrome, RimWidth = 5, Bevel = 12 });
        for (int lamp = 0; lamp < Lamps; lamp++)
        {
            Piece.DrawBall(canvas, LampAt(center, lamp), 8, Material.Bronze);
        }
        Medallion.Draw(canvas, center, 76, Material.Silver, Material.Rose);
        CoinArt.Draw(canvas, center, 48);
    }

    /// <summary>
    /// The half step puts lamp 0 at 7.5 degrees and lamp 1 at 22.5, so none stands right under the
    /// pointer. The radius of 280.5 is about the middle of the ring.
    /// </summary>
    private static SKPoint LampAt(SKPoint center, int lamp) =>
        center.Around(Radius * .935f, (lamp + .5f) * MathF.Tau / Lamps);

    private GameObject Wheel()
    {
        // Kit.Wheel is written out because this class has a method called Wheel. The picture's
        // sides end 270 from the axle, behind the rim, whose inner edge is at 264.
        var disc = Drawn("wheel_pan", "disc", 540, 540, (canvas, box) => Kit.Wheel.DrawDisc(canvas,
            box.Center(), Radius,
            [.. Wedges.Select(color => new WheelSlice("", color.Darker(.1f)))], HouseStyle.WhiteText, Material.Silver));
        for (int wedge = 0; wedge < Wedges.Length; wedge++)
        {
            // Positive angles turn counterclockwise, so the minus sends the wedges clockwise from
            // the top. Wedge 3 gets -90 degrees, sine -1 and cosine 0: its label stands at (208,
            // 0), on the right, head outwards, and its name ends in 4.
            float degrees = -wedge * 360f / Wedges.Length;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(degrees));
            disc.With(Label($"mulitple_{wedge + 1}", "", 92, 60, TextStyle.Button.At(54)).At(-sin * 208, cos * 208)
                .Turned(degrees));
        }
        var won = Drawn("win_ptc", "won", 170, 280, (canvas, box) =>
        {
            // The slice starts at -105 degrees and spans 30, so it is centred on straight up. Its
            // tip is the bottom of a box 280 high and raised by 140, which is the axle.
            using var wedge = Shapes.Slice(new SKPoint(box.MidX, box.Bottom), Radius * .86f, -105, 30);
            Neon.Draw(canvas, wedge, SKColor.Parse("#ffe040"), 6);
        }).At(0, 140).Hidden().With(Sparks("sparks", Burst("#ffe040"), Glitter(130, 160)).At(0, 60));
        // The won light is beside the disc and not in it, so it stays under the pointer however
        // the disc is turned. Lamp group 1 takes lamps 1, 3 and on to 23; group 2 takes 2, 4 and
        // on to 24, which is a full turn and so falls on lamp 0.
        return Node("wheel").With(
            disc,
            won,
            Drawn("rim", "rim", 2 * Radius + 50, 2 * Radius + 50, DrawRim),
            LitLamps(1),
            LitLamps(2).Hidden(),
            Drawn("pointer", "pointer", 64, 70, (canvas, box) =>
            {
                using var tip = Shapes.FromSvg("M0 0H56L28 60Z", box.Shrink(4));
                Solid.Draw(canvas, tip, new SolidStyle(Material.Rose)
                {
                    Rim = Material.Silver,
                    Profile = BevelProfile.Chiselled,
                    Bevel = 20,
                });
            }).At(0, Radius - 14));
    }

    /// <summary>Every other lamp of the rim.</summary>
    private GameObject LitLamps(int half) => Node($"light_{half}").With([.. Enumerable.Range(0, Lamps / 2)
        .Select(index => LampAt(default, 2 * index + half))
        .Select(place => Drawn("lamp", "lamp", 40, 40,
            (canvas, box) => Lamp.Draw(canvas, box.Center(), 10, isLit: true))
            .At(place.X, -place.Y))]);

    private GameObject Offer() => Node("sell_part").Hidden().With(
        Label("infor1", "The package again, its coins multiplied!", 440, 36, TextStyle.Body.At(27)).At(0, 150),
        Drawn("heap", "heap", 400, 140, (canvas, box) =>
        {
            // DrawCoinHeap is given a size but no place, so the canvas is moved to the box first.
            canvas.Translate(box.Location);
            InterfaceArt.DrawCoinHeap(canvas, box.Size);
        }).At(0, 66),
        Label("caption", "WIN UP TO", 300, 40, TextStyle.Button.At(36)).At(0, -14),
        Glass("plate", RowWidth, 80).With(Label("get_coins", "", RowWidth - 40, 62, TextStyle.Gold.At(56))).At(0, -82),
        Label("infor2", "", 440, 36, TextStyle.Body.At(29)).At(0, -152),
        Key("spin_btn", "BUY A SPIN", Material.Emerald, 320, 88).At(0, -236));

    private GameObject Table()
    {
        var table = Node("wheel_coins").Hidden();
        for (int row = 1; row <= Rows; row++)
        {
            // Rows are numbered from 1 and go down by 51, from y = 145 to -263, which leaves 7
            // between plates 44 high. Each is hidden by itself, so fewer than nine can be shown.
            table.With(Glass($"wheel_multiple_coins_{row}", RowWidth, 44).At(0, 196 - row * 51).Hidden().With(
                Label("sign", "x", 24, 34, TextStyle.Button.At(28)).At(-186, 0),
                Label("multiple_value", "", 60, 38, TextStyle.Button.At(33), Engine.TextAlignment.Left).At(-144, 0),
                Label("multiple_coins", "", 290, 38, TextStyle.Gold.At(33), Engine.TextAlignment.Right)
                    .At(AmountAt, 0)));
        }
        // The offset of the light and its sparks undoes AmountAt: -52 counted from an amount,
        // which stands at 52, is the middle of its row.
        return table.With(
            Drawn("lan_multi_ptc_di", "row_light", RowWidth + 60, 100, (canvas, box) =>
            {
                using var line = Shapes.RoundRectangle(Shapes.Box(box.MidX, box.MidY, RowWidth + 8, 52), 26);
                Neon.Draw(canvas, line, SKColor.Parse("#ffd030"), 9);
            }).At(-AmountAt, 0).Hidden(),
            Sparks("lan_multi_ptc", Glitter(RowWidth, 50, 6)).At(-AmountAt, 0).Hidden());
    }

    /// <summary>
    /// The picture's name holds the height alone. That is enough while both callers pass RowWidth;
    /// a plate of another width would need the width in the name too.
    /// </summary>
    private GameObject Glass(string name, float width, float height) =>
        Drawn(name, $"glass_{height}", width, height, (canvas, box) =>
            Plaque.DrawDark(canvas, box, Cuts.Pill, Material.Silver, 3, Material.Ebony));
}
