/*
 * Assembles the machine. Build first renders the symbol pictures, then uses them for the winning
 * figures and the symbol table, and at last puts together the scene and the pay table. The scene
 * holds an ordinary game in the Base look and a free game in the Free look, both made by Game, and
 * the popups for the scales, the free spins and the doors. A symbol's id is its index in
 * ZirorIvuzaLook.ReelSet, and the names, pictures and pay table slices here all count on that
 * order.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZirorIvuza.ZirorIvuzaLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>
/// Panda Path. The panda sits beside the gate, under a lantern or, in a long free game, the button for the scales.
/// </summary>
internal sealed class ZirorIvuza() : MachinePackageV2("ZirorIvuza", Base)
{
    private const string Figures = "rovav__zirorivuza__animation__";
    /// <summary>
    /// The x of what stands to the left of the reels, with small corrections: the lantern is at
    /// -572, the button at -566 and the panda at -542.
    /// </summary>
    private const float Beside = -566;

    /// <summary>
    /// Just above the other popups. In a layer of their own the scales can hide all that lies behind them.
    /// </summary>
    private const int ScalesOrder = 201;

    protected override void Build()
    {
        var pictures = Symbols("rovav__zirorivuza__symbol__symbol_{0:00}", Cells, ReelSet);
        // Runs parallel to ReelSet, so both need the same order and wins may not be shorter, or
        // wins[id] below throws. The same id sets the zindex, from 130 for the lotus down to 20
        // for the ten, id 11.
        string[] wins = ["scatter", "panda", "fu", "she", "teapot", "fan", "moon_cake", "a", "k", "q", "j", "10"];
        // The lotus alone has a second act, which the symbol table names as its appear_animation.
        Figure(Figures + "scatter", new Act("scatter", "picture/dance", pictures[0]),
            new Act("scatter_appear", "held/appear", pictures[0]));
        Figure(Figures + "treasures", new Act("teapot", "portrait/dance", pictures[4]),
            new Act("fan", "paper/dance", pictures[5]), new Act("moon_cake", "portrait/dance", pictures[6]));
        // Pairs "a" to "10" with pictures 7 to 11. Zip stops at the shorter list, so a letter
        // without a partner would be dropped here without an error.
        Figure(Figures + "letters",
            [.. wins[7..].Zip(pictures[7..], (name, picture) => new Act(name, "paper/dance", picture))]);
        // The client's own table has no animations for what wins little.
        Json(PackageLabel + "__symbol", pictures.Select((picture, id) => new
        {
            id,
            image = picture.Name,
            animation = wins[id],
            appear_animation = id == 0 ? "scatter_appear" : "",
            remove_mask = 1,
            rows = 1,
            zindex = 130 - 10 * id,
        }));
        Figure(Figures + "jiasu_zhongxian", LightFrames("zhongxian", "jiasu", Cells, SKColor.Parse("#ff2088")));

        // Made once and used twice, for the petals that drift through the ordinary game and for
        // the gust at the doors. The shape leaves at least 3 free at each edge of the sprite for
        // its outline.
        var petal = Sprite(Texture("petal"), 26, 26, canvas =>
            Piece.Draw(canvas, "M50 100C0 60 10 10 38 0L50 16L62 0C90 10 100 60 50 100Z", SKRect.Create(6, 3, 14, 18),
                PlumBough.Petal, 1));
        var lantern = Swaying(Prop("lantern", 110, 380, DrawLantern), 1.5f, 5).At(Beside - 6, 450);
        var button = Prop("featureBtn", 140, 160, (canvas, box) => GoldenScales.DrawBadge(canvas, Free, box))
            .Has<Engine.Button>();
        // The button's image has to accept touches. The ! relies on Prop having put an Image on
        // the object; without one this line throws.
        button.Get<Image>()!.IsTouchable = true;
        // The two games differ in look, in the panda's act, in the weather and in what hangs above
        // the panda. The free game's button is a child of FeatureButton, the node that carries the
        // position and the script.
        Scene(
            PlayBar(
                Game("normal_panel", Base, "munch", Weather("petals", Drifting(petal, 1500, 500, 5))
                    .At(0, 150), lantern),
                Game("free_panel", Free, "cheer", Weather("fireflies", Embers("#ffd870", 1500, 600, 9)),
                    Node("FeatureButton").At(Beside, 96).With(button)
                        .Script("VELKRovav.zirorivuza.ZirorIvuzaFeatureButton"))),
            [],
            [BuildScales(), BuildStart(), BuildExtra(), BuildEnd(), BuildDoors(petal)]);
        BuildPayTable();
    }

    /// <param name="act">What the panda does.</param>
    private static MachineGame Game(string name, MachineTheme look, string act, GameObject weather, GameObject above) =>
        new(name, look, Cells, Actor("panda", Panda.Key, act).Scaled(.58f).At(Beside + 24, -139), above)
        {
            Title = new(0, 260, 330, 60),
            Behind = [weather],
        };

    private static void DrawLantern(SKCanvas canvas, SKRect box)
    {
        // The cord stops 110 above the bottom, while the lantern, 104 high and centred at 64,
        // reaches up to 116. It therefore covers the last 6 of the cord, which is why it is drawn
        // second.
        using var cord = Shapes.Sag(new SKPoint(box.MidX, box.Top), new SKPoint(box.MidX, box.Bottom - 110), 0);
        Tubes.Draw(canvas, cord, 3, Material.Gold);
        Motif.Icon("red-paper-lantern").Draw(canvas, Shapes.Box(box.MidX, box.Bottom - 64, 100, 104));
    }

    private void BuildPayTable()
    {
        // The amounts are the keys of the credits object, not its values. A missing object or a
        // key that is no whole number throws here, and an empty object throws at Min.
        int[] credits = [.. Facts.Data["credits"]!.AsObject().Select(credit => int.Parse(credit.Key, null))];
        var scales = new MachineSymbol(
            (canvas, look, _) => GoldenScales.DrawBadge(canvas, look, Shapes.Box(90, 90, 156, 180)),
            $"With {Facts.Data["leastSpinsToWeigh"]} free spins or more you may take coins instead: {credits.Min()} to "
                + $"{credits.Max()} line bets for each spin, and all you have won so far. While so many are left, this "
                + "button brings the scales back.");
        // A copy made by with, so ReelSet[0] keeps its own pays and words for the first page. Here
        // the empty Pays leave only the text about free spins.
        var freeSpins = ReelSet[0] with
        {
            Pays = [],
            Text = $"Each line of lotus flowers and pandas wins {Facts.Data["spinsPerLine"]} free spins, so stacks win "
                + "many at once. Free spins have more pandas and can win more free spins.",
        };
        // The slices follow ReelSet: 2..7 stops before 7 and takes the five treasures, 7.. takes
        // the five letters. A symbol put in between moves these limits.
        PayTable(
            isPortrait: false,
            "rovav__zirorivuza__paytable__paytable_bj",
            "rovav__zirorivuza__paytable__paytable_{0:00}",
            drop: -20,
            Page("PANDA AND LOTUS", ReelSet[1], ReelSet[0]),
            Page("GARDEN TREASURES", ReelSet[2..7]),
            Page("LETTERS", ReelSet[7..]),
            RowsPage("FREE SPINS AND THE SCALES", [freeSpins], [scales]),
            LinesPage("LINES", Cells));
    }

    /// <summary>The game enlarges the first child in wide windows and fits the second to the screen.</summary>
    private GameObject BuildScales()
    {
        var backdrop = Sprite(Texture("scales_backdrop"), 1600, 720, canvas =>
        {
            // Paints the free game's own background, blurred, so that the scales seem to stand in
            // the same night garden while they hide the game.
            var scenery = new Scenery(canvas, new SKSize(1600, 720));
            scenery.Blurred(4, Free.Background).Beams(.5f, .24f, 22, "#14ffe0a0").Glow(.5f, .4f, .5f, "#40ff90c0");
        });
        // One sprite serves both pans. A radius of 139 around the centre of a 280 square keeps the
        // rays just inside its edge.
        var glow = Sprite(Texture("pan_light"), 280, 280, canvas =>
        {
            Rays.Draw(canvas, new SKPoint(140, 140), 139, 18, SKColor.Parse("#ffd870"));
            Rays.DrawGlow(canvas, new SKPoint(140, 140), 139, SKColor.Parse("#ffd870"));
        });
        // All that must move with the rod is its child: lights, pans and beam. The post is its
        // sibling and stands still. The beam comes last and so covers the points where the pans
        // hang.
        var balance = Node("balance").With(
            Prop("post", 280, 560, GoldenScales.DrawPost).At(0, -106),
            Node("rod").At(0, 156).With(
                Picture("light_left", glow).At(-GoldenScales.Arm, -150),
                Picture("light_right", glow).At(GoldenScales.Arm, -150),
                Pan("left", -1, GoldenScales.DrawCoins),
                Pan("right", 1, GoldenScales.DrawFlowers),
                Prop("beam", 760, 120, GoldenScales.DrawRod)));
        // Each offer has the same x as its pan, coins at -Arm and free spins at +Arm. Whoever
        // swaps one pair must swap the other. The labels for amounts and spins start empty.
        var body = Node("body").With(
            balance,
            Actor("panda", Panda.Key, "ponder").Scaled(.72f).At(0, -204),
            Picture("tittle", Words(Texture("weigh"), "WEIGH YOUR LUCK", 640, 110)).At(0, 304),
            Label("total_win", "", 620, 100, TextStyle.Gold.At(96)).At(0, 304),
            Offer("Btn_collect", "TAKE COINS", Material.Ruby,
                Label("min", "", 320, 48, TextStyle.Gold.At(44)).At(0, 20),
                Label("to", "up to", 200, 26, TextStyle.Body.At(22)).At(0, -16),
                Label("max", "", 320, 52, TextStyle.Gold.At(50)).At(0, -54)).At(-GoldenScales.Arm, -212),
            Offer("Btn_freespin", "PLAY FREE SPINS", Material.Emerald,
                Label("free_spin_time", "", 320, 120, TextStyle.Gold.At(118)).At(0, -20)).At(GoldenScales.Arm, -212));
        // The order of these two children matters, as the summary says: first the backdrop, then
        // the body.
        return Shade("choose_free").Layer(ScalesOrder).With(Picture("backdrop", backdrop), LetTouchesThrough(body));

        // The pan's node sits at the end of the rod and its load is centred 130 lower. As the load
        // is 260 high, its top edge meets the node, so a turn of the node swings the load from
        // there.
        GameObject Pan(string name, int side, Action<SKCanvas, SKPoint> load) =>
            Node("pan_" + name).At(side * GoldenScales.Arm, 0).With(
                Prop("load_" + name, 290, 260, (canvas, box) => GoldenScales.DrawPan(canvas, box, load)).At(0, -130));
    }

    private GameObject Offer(string name, string words, Material color, params ReadOnlySpan<GameObject?> numbers)
    {
        // A margin of 26 on each side leaves room for the neon glow: 26 + 370 + 26 = 422 and 26 +
        // 200 + 26 = 252. Both sprites have this size, so that the light lies exactly around the
        // plate.
        var plate = SKRect.Create(26, 26, 370, 200);
        var light = Sprite(Texture("offer_light"), 422, 252, canvas =>
        {
            using var edge = Theme.Cabinet.Cut(plate);
            Neon.Draw(canvas, edge, SKColor.Parse("#ffd060"));
        });
        // The numbers follow the light, so they are drawn over it. They are a span, which a lambda
        // may not capture, and must therefore stay outside the drawing callbacks.
        return Picture(name, Sprite(Texture(name), 422, 252, canvas =>
        {
            Plaque.DrawDark(canvas, plate, Theme.Cabinet.Cut, Material.Gold, 8, color);
            Theme.PlainWords.Draw(canvas, words, Shapes.Box(plate.MidX, plate.Top + 35, 300, 28));
        })).Has<Engine.Button>().With(Picture("high_light", light)).With(numbers);
    }

    /// <summary>
    /// They shut within a second, while the popup before them goes. The game changes behind them, and they open.
    /// </summary>
    private GameObject BuildDoors(Sprite petal)
    {
        // Each wall is centred half its width from the middle, so the two inner edges meet at 0.
        const float half = GardenWall.Width / 2;
        // The bursts are timed to the doors' 2.3 seconds: the walls meet at .37 of that, about .85
        // seconds, and part from .55, about 1.27. Petals thus fly just after each, at .86 and 1.3.
        // The longest life, 1 second, lets the last ones end with the animation. Change the two
        // together.
        var gust = new ParticleData("gust")
        {
            Sprite = petal,
            AddsLight = false,
            Bursts = [new(.86f, 70), new(1.3f, 50)],
            Duration = 1.4f,
            Life = new(.6f, 1),
            Area = new(30, 700),
            IsBox = true,
            Speed = new(120, 620),
            Drag = 1.5f,
            Gravity = new(0, -260),
            Scale = new(.7f, 1.6f),
            ColorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
            Rotation = new(0, 360),
            Spin = new(-260, 260),
        };
        var gate = Sprite(Texture("moon_gate"), GardenWall.GateSize, GardenWall.GateSize, GardenWall.DrawGate);
        // The moves find their targets by name, so "left", "right" and "gate" must match the
        // pictures. The gate lies over the walls and carries the panda along. It settles at .46,
        // after the walls have met, and leaves from .64, when they are already parting.
        return Node("garden_doors").With(Half("left", -1), Half("right", 1),
                Picture("gate", gate).With(Actor("panda", Panda.Key, "cheer").Scaled(1.08f).At(0, -74)),
                Weather("gust", gust))
            .Has<Animator>(animator => animator.Data = Animator(new("rovav__zirorivuza__animators__doors")
            {
                States =
                [
                    new AnimatorState("shut_and_open", 2.3f, Slide("left", -1), Slide("right", 1),
                        new("gate", AnimatedProperty.Y,
                            (0, -760), (.1f, -760), (.4f, 12), (.46f, 0), (.64f, 0), (.94f, 760)),
                        new("gate", AnimatedProperty.Scale, (.1f, .7f), (.4f, 1), (.64f, 1), (.94f, .7f))),
                ],
            }));

        GameObject Half(string name, int side) => Picture(name, Sprite(Texture("wall_" + name), GardenWall.Width,
            GardenWall.Height, canvas => GardenWall.DrawHalf(canvas, side))).At(side * half, 0);

        // The walls meet at .37, spring 9 apart and are closed again from .43 to .55, about .99 to
        // 1.27 seconds. Only in that time is the view fully shut for the change behind them.
        static AnimatorMove Slide(string name, int side) => new(name, AnimatedProperty.X,
            (0, side * 840), (.37f, 0), (.4f, side * 9), (.43f, 0), (.55f, 0), (1, side * 840));
    }

    private GameObject BuildStart() => GardenPopup("free_spin_start", "CONGRATULATIONS",
        Label("text_3", "", 400, 140, TextStyle.Gold.At(140)).At(0, 60),
        Picture("words", Words(Texture("free_spins"), "FREE SPINS", 440, 110)).At(0, -52),
        CabinetButton("button_5", "START").At(0, -160));

    /// <summary>
    /// Unlike the popups for the start and the end, this one is given no button.
    /// </summary>
    private GameObject BuildExtra() => GardenPopup("free_spin_extra", "THE PATH GOES ON",
        Label("text_3", "", 400, 150, TextStyle.Gold.At(150)).At(0, 36),
        Picture("words", Words(Texture("more_spins"), "MORE FREE SPINS", 540, 110)).At(0, -86));

    private GameObject BuildEnd() => GardenPopup("free_spin_end", "YOU HAVE WON",
    [
        .. Amount("plate", "text_3", 46),
        InFreeSpins("text_4").At(0, -58),
        CabinetButton("button_5", "COLLECT").At(0, -160),
    ]);

    /// <summary>A small moon gate with the cheering panda beside it.</summary>
    private GameObject GardenPopup(string name, string heading, params ReadOnlySpan<GameObject?> parts)
    {
        var popup = WithBeams(FeaturePopup(name, "bg", "board", 620, 320,
            [Heading("1_1", heading, 440, 84).At(0, 196), Actor("panda", Panda.Key, "cheer").Scaled(.7f)
                .At(-400, -96), .. parts]));
        // Comes last because Part looks the node up by its old name, "content"; after this line
        // that name no longer finds it.
        popup.Part("content").Name = "ani_main";
        return popup;
    }
}
