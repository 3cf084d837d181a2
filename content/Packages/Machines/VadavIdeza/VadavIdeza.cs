/*
 * Assembles the machine's screens, the prefabs that go with them and its symbols. Build makes the
 * symbols first, then the base game, then one free game for each entry in Heights, which differ in
 * rows, position and scale. Backdrop, Casing and Configure are applied to a MachineGame, and names
 * that carry the number of rows tie textures, templates and prefabs to their layout. The free
 * games share one background, and the free game of three rows shares its reel frame with the base
 * game.
 */
using System.Text.Json.Nodes;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Packages.Machines.VadavIdeza.VadavIdezaLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>The screen of the base game and of each height of the free game, and the symbols on it.</summary>
internal sealed class VadavIdeza() : VadavIdezaPackage()
{
    /// <summary>
    /// The id of a gold symbol is that of the plain one plus this, so 31 is the gold wild, and id %
    /// GoldShift leads back to 1. Plain ids must therefore stay below 30.
    /// </summary>
    private const int GoldShift = 30;
    /// <summary>
    /// The height at which the jackpots appear on the screen. Configure turns it into a place
    /// relative to the reels, undoing their shift and scale: with four rows 478 + 188 gives 666,
    /// and with eight (478 + .17 * 90 + 40) / .83 rounds to 643.
    /// </summary>
    private const float JackpotsOnScreen = 478;

    /// <summary>Forty of them may play at once, so they do without beams.</summary>
    private const string Winning = """
        part body  symbol
        part shine symbol add
        anim win 2
          body.scale   0:1 .15:1.12 .35:1 .5:1.12 .7:1
          body.rotate  0:0 .15:-4 .35:0 .5:4 .7:0
          shine.scale  0:1 .15:1.12 .35:1 .5:1.12 .7:1
          shine.rotate 0:0 .15:-4 .35:0 .5:4 .7:0
          shine.alpha  0:0 .15:.45 .35:0 .5:.45 .7:0
        """;

    /// <summary>
    /// The coin seems to spin because its width shrinks to a tenth three times on the way. The tail
    /// is gone by .82 and the coin by .92, while the star flares up at .88 to cover the coin's end.
    /// </summary>
    private const string Flight = """
        part tail tail add @0,62
        part coin coin
        part star sparkle add
        anim fly 1
          coin.scale 0:.4 .12:1.2 .24:.1,1 .36:1 .48:.1,1 .6:1 .72:.1,1 .8:.8 1:.3
          coin.alpha 0:1 .8:1 .92:0
          tail.alpha 0:0 .15:1 .7:1 .82:0
          star.scale 0:0 .78:0 .88:2 1:0
        """;

    /// <summary>
    /// For each height of the free game: the middle of its reels, the scale of the bowl on them, and the scale that the
    /// game gives them both.
    /// </summary>
    public static readonly (int Rows, float Y, float Bowl, float Scale)[] Heights =
        [(3, Cells.Y, 1, 1), (4, -188, .84f, 1), (5, -130, .66f, 1), (6, -72, .52f, 1), (8, -40, .48f, .83f)];

    protected override void Build()
    {
        BuildSymbols();
        // The lanterns swing in 4 and 5 seconds, so they drift out of step. The seconds are part
        // of the name of the prop as well, so two lanterns on a screen need different ones.
        var normal = new MachineGame("normal", Base, Cells, [.. Keepers(0, 3), .. BaseFoot()])
        {
            Title = new Spot(0, 206, 380, 52),
            Behind = [Lantern(-300, 4), Lantern(300, 5), GoldDust("day")],
        };
        Backdrop(normal);
        Casing(normal);
        Configure(normal, "normal", "normal", 1);
        // This game serves just to make the backdrop, which is why it gets no casing or
        // configuration. The free games of every height point to its texture.
        Backdrop(new MachineGame("free", Free, Cells) { Behind = [GoldDust("night")] });
        foreach (var (rows, y, bowl, scale) in Heights)
        {
            BuildFreeGame(Cells with { Rows = rows, Y = y }, bowl, scale);
        }

        Prefab(Jackpots(Theme,
        [
            new("expensive", new Spot(0, 60, 440, 54)) { Word = "EXPLOSION" },
            .. JackpotPlate.Pairs(new Spot(0, -30, 708, 118), 196, 4, JackpotPlate.FourTiers),
        ]));
        Sprite(Pictures + "coins2", 700, 200, canvas =>
        {
            Riches.DrawHeap(canvas, new SKRect(0, 14, 330, 124), 36, 1);
            Riches.DrawHeap(canvas, new SKRect(358, 14, 688, 124), 36, 2);
        });
    }

    internal override GameObject Show(MachineGame game)
    {
        var screen = base.Show(game);
        // First throws if no height has the rows of this game, so a new layout needs an entry in
        // Heights. The three rows of the base game find scale 1, and eight rows get .83.
        screen.Part("plane").Scaled(Heights.First(height => height.Rows == game.Layout.Rows).Scale);
        return screen;
    }

    /// <summary>
    /// The reel frame depends on the rows alone, which lets the base game and the free game of
    /// three rows use the same one. The background of a free game leads to the shared texture, and
    /// the rest is left to the base class.
    /// </summary>
    protected override string PictureOf(MachineGame game, string part) => part switch
    {
        "reels" => $"{Pictures}frame_{game.Layout.Rows}",
        "background" when game.Name != "normal" => Texture("free_background"),
        _ => base.PictureOf(game, part),
    };

    private void BuildFreeGame(MachineLayout layout, float bowl, float scale)
    {
        int rows = layout.Rows;
        // Every column multiplies the ways by its rows: five columns give 243 with three rows and
        // 32768 with eight.
        var ways = Picture("ways", Sign(Texture($"ways_{rows}"), Free, 250, 40, (canvas, box) =>
            HouseStyle.GoldNumbers.Draw(canvas, $"{Math.Pow(rows, layout.Columns)} WAYS", box.Shrink(1))));
        // Up to four rows leave room for the dolls on the frame. The layout is passed on so that
        // they sit on the taller reels, not at the height of the base game.
        var game = new MachineGame($"free_{rows}", Free, layout,
            [.. rows <= 4 ? Keepers(1, 2, layout) : [], ways.At(0, layout.Height / 2 + 20)])
        {
            Title = null,
        };
        Casing(game);
        Configure(game, game.Name, "free", scale);
        if (rows == Cells.Rows)
        {
            // The game reads this one before it knows the rows.
            Configure(game, "free", "free", scale);
        }

        // The base game shares the ground of three rows, so all of them keep its red.
        ReelGround($"{Pictures}frame_{rows}", game with { Look = Base });
        // The pen takes the scale of the bowl, and the target floats 24 units over its mouth by
        // the same scale: 238 up at full size, about 114 with eight rows. The height of three rows
        // has the plain name, the others end in their number of rows.
        Prefab(Node(rows == Cells.Rows ? "agate" : $"agate_{rows}")
            .With(Node("pen").Scaled(bowl), Node("target").At(0, (Bowl.Mouth + 24) * bowl)));
        BuildSpeedUp(layout, "vadavideza_jiasuzhuan", -1);
        BuildSpeedUp(layout, "vadavideza_jiasuzhuan_right", 1);
    }

    /// <summary>The game puts the ground up by itself, and all free games share one background.</summary>
    private void Configure(MachineGame game, string name, string background, float scale) =>
        Configuration(game with { Name = name }, new ReelRules
        {
            Excluded = column => column == 0 ? [1, GoldShift, GoldShift + 1] : [GoldShift, GoldShift + 1],
            JackpotsY = MathF.Round((JackpotsOnScreen + (1 - scale) * 90 - game.Layout.Y) / scale),
            Change = document =>
            {
                document["spinLines"] = new JsonArray();
                document["UI"]!["background"] = Texture(background + "_background");
                // This is the game as it was passed in, not the renamed copy. The configuration
                // called "free" therefore still points to the frame of free_3.
                document["UI"]!["play_frame"] = Texture(game.Name + "_frame");
                document["UI"]!["spin_background"]!["image"] = "";
            },
        });

    /// <summary>Two dolls sit on the frame and watch the bowl.</summary>
    private static GameObject[] Keepers(int left, int right, MachineLayout? layout = null) =>
    [
        Actor("keeper_left", Dolls.KeyOf(left), $"doll_{left + 1}_waits").At(-258, (layout ?? Cells).Height / 2 + 104),
        Actor("keeper_right", Dolls.KeyOf(right), $"doll_{right + 1}_waits")
            .At(258, (layout ?? Cells).Height / 2 + 104),
    ];

    private GameObject[] BaseFoot() =>
    [
        Prop("ways", 190, 50, (canvas, box) =>
        {
            Theme.Cabinet.DrawPlate(canvas, box.Shrink(5), Material.Lacquer);
            // A fixed text, unlike the signs of the free games, so it has to be changed by hand if
            // the base layout changes.
            HouseStyle.GoldNumbers.Draw(canvas, "243 WAYS", SKRect.Inflate(box, -26, -15));
        }).At(-200, -236),
        CabinetButton("explain_btn", "CHOOSE BET", Material.Jade, 190, 44).At(10, -236),
    ];

    /// <summary>It hangs from the lowest plate of the jackpots.</summary>
    private GameObject Lantern(float x, float seconds) => Swaying(
        Prop($"lantern_{seconds}", 100, 190, (canvas, box) =>
        {
            // The order hides the joints: the lantern spans 46 to 126 down and is drawn last, over
            // the end of the cord at 50 and the top of the tassel at 122.
            using var cord = Paints.Stroke(Material.Gold.ColorAt(.45f), 3);
            canvas.DrawLine(box.MidX, 0, box.MidX, 50, cord);
            Drapes.DrawTassel(canvas, new SKPoint(box.MidX, 122), 58, Material.Gold);
            Garland.DrawLantern(canvas, Shapes.Box(box.MidX, 86, 84, 80), Material.Amber, Material.Gold);
        }),
        seconds: seconds).At(x, 400);

    private GameObject GoldDust(string name) => Weather("gold_dust_" + name, Embers("#ffd060", 640, 300, 4)).At(0, 180);

    /// <param name="side">-1 for the left edge of the reel, 1 for the right one.</param>
    private void BuildSpeedUp(MachineLayout layout, string name, int side)
    {
        string key = $"{Effects}{name}_{layout.Rows}";
        // The strokes run from -40 to 160 in a sprite 120 high, so their blurred ends fall outside
        // it. That lets the beam be stretched to the height of the reels without fading at top and
        // bottom.
        var beam = Sprite(Texture("speed_beam"), 56, 120, canvas =>
        {
            using var glow = Paints.Soft(SKColor.Parse("#ff9010"), 8);
            using var core = Paints.Soft(SKColor.Parse("#fff8d0"), 1.5f);
            canvas.DrawRect(18, -40, 20, 200, glow);
            canvas.DrawRect(25, -40, 6, 200, core);
        });
        // Half a cell to the side puts the light on the edge of the reel. The last number for the
        // flames grows with the reels, from 54 at three rows to 144 at eight, so that taller reels
        // don't look sparser.
        Template(key, Node(name).With(Node("edge").At(side * layout.CellWidth / 2, 0).With(
            Pulsing(Picture("beam", beam).Sized(56, layout.Height), .55f, .3f),
            EffectNode("sparks", key, Flames(14, layout.Height, layout.Rows * 18)))).Untouchable());
    }

    private void BuildSymbols()
    {
        const string key = "rovav__vadavideza__symbol__{0:00}";
        // Pairs each picture with its id: the plain symbols count from 0 and the two gold ones get
        // 30 and 31. The table and the figures below are both made from this list, so their ids
        // agree.
        var pictures = Symbols(key, Cells, ReelSet).Index()
            .Concat(Symbols(key, Cells, [GoldScatter, GoldWild], GoldShift)
                .Select((picture, id) => (Index: id + GoldShift, Item: picture)))
            .ToArray();
        // The names of the animations must match the acts made below. Scatter and wild, plain or
        // gold, also have one for appearing. They lie on top as well: the scatter has zindex 50,
        // the wild 49, and the gold ones the same as the plain.
        Json("VadavIdeza__symbol", pictures.Select(symbol => new
        {
            id = symbol.Index,
            image = symbol.Item.Name,
            animation = $"symbol_{symbol.Index}_win",
            appear_animation = symbol.Index % GoldShift < 2 ? $"symbol_{symbol.Index}_appear" : "",
            remove_mask = 1,
            zindex = 50 - symbol.Index % GoldShift,
        }).ToArray());
        // The remainder picks the kind and the full id the look: 30 comes to case 0 and is drawn
        // as a gold gong. Other symbols share the Winning script, which moves their finished
        // picture as a whole.
        foreach (var (id, picture) in pictures)
        {
            switch (id % GoldShift)
            {
                case 0:
                    Character($"{Figures}symbol_{id}", Charms.GongActs.Replace("#", $"{id}"),
                        Charms.Gong(id >= GoldShift));
                    break;
                case 1:
                    Character($"{Figures}symbol_{id}", Charms.WildActs.Replace("#", $"{id}"),
                        Charms.Wild(id >= GoldShift));
                    break;
                default:
                    Figure($"{Figures}symbol_{id}", Acts(Winning, [("symbol", picture)], $"symbol_{id}_win:win"));
                    break;
            }
        }

        Figure(Figures + "win", LightFrames("win", "rush", Cells, SKColor.Parse("#ffb820"))[0]);
        // A wedge, wide at the top, that fades out towards its point, as the second colour has an
        // alpha of 00.
        var tail = Sprite(Texture("coin_tail"), 70, 170, canvas =>
        {
            using var shape = Shapes.Polygon(new(12, 20), new(58, 20), new(35, 160));
            using var light = Paints.Soften(
                Paints.VerticalGradient(20, 160, SKColor.Parse("#ffe070"), SKColor.Parse("#00ff6000")), 5);
            canvas.DrawPath(shape, light);
        });
        Figure(Figures + "coin_fly",
            Acts(Flight, [("tail", tail), ("coin", Sprite(Texture("flying_coin"), 88, 88, Riches.Coin))],
                "coin_fly:fly"));
    }
}
