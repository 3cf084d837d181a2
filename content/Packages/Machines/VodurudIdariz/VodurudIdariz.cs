/*
 * Assembles the machine's screen from drawing code: symbols and characters first, then a bar with
 * a day panel and a night panel, then the popups and the pay table. Build directs the work. Game
 * gives both panels the same roof and jackpot bar, and Lamps or Harvest fills the bed at their
 * foot. Places in the scene count upwards, so FootY is negative, while the drawing callbacks use
 * canvas coordinates that count downwards. The super games are read from Facts.Data both for the
 * lamps and for the pay table, with the lamp's number as a text key.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.VodurudIdariz.VodurudIdarizLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>Turnip Fair. The jackpots hang on the barn's roof, and the lamps grow in a bed below the reels.</summary>
internal sealed partial class VodurudIdariz() : MachinePackageV2("VodurudIdariz", Base)
{
    private const string Figures = "rovav__vodurudidariz__animation__";
    /// <summary>
    /// One key serves the registration in Build, the actor in the base panel and the actors in the
    /// two barn popups, so a change here reaches them together.
    /// </summary>
    private const string Girl = Figures + "push_wheel";
    /// <summary>
    /// Lamps and Harvest share this height, so the bed keeps its place when play moves between the
    /// base panel and the free panel.
    /// </summary>
    private const float FootY = -224;

    /// <summary>
    /// Both panels and the lines page read this one layout, so the lines page follows when a size
    /// changes here.
    /// </summary>
    private static readonly MachineLayout Layout = new() { CellWidth = 159, CellHeight = 129, Gap = 6, Y = 4 };

    protected override void Build()
    {
        BuildSymbols();
        Character(Girl, FarmGirl.Acts, FarmGirl.Limbs);
        Character(Figures + "transition", Tractor.Acts, Tractor.Limbs);
        BuildFeatureLights(BuildFeatureSymbols());
        JackpotMoments(
            new JackpotMatter(Crops.PrizeTurnip, "#ffe070") { Guests = (FarmGirl.Portrait, Animal.Cow.Picture) },
            isPortrait: false, JackpotPlate.FourTiers);

        var bar = PlayBar(
            Game("normal_panel", Base, Lamps(), Actor("girl", Girl, "wave").At(-546, -110).Scaled(.8f)),
            Game("free_panel", Free, Harvest())
                with { Behind = [Weather("fireflies", Embers("#e8ff70", 1400, 420, 9)).At(0, -60)] });
        // The panels must exist before this loop can find them, so it follows PlayBar. At changes
        // the node in place, as its result is dropped here. Each child of Base_Plane needs both
        // named parts.
        foreach (var game in bar.Part("Base_Plane").Children)
        {
            // Their sizes are odd, and a picture between two pixels is slow to draw.
            game.Part("reel_ground").At(.5f, .5f);
            game.Part("reel_frame").At(.5f, .5f);
        }
        Scene(bar, [FeaturePanel(), Label("reel_text", "", 132, 42, TextStyle.Gold.At(36)).Untouchable(), .. Effects()],
            Popups());
        BuildPayTable();
    }

    /// <summary>
    /// Title is null because DrawRoof already letters the title on the roof's sign.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look, params GameObject[] parts) =>
        new(name, look, Layout,
            [Prop("roof", 1000, 104, DrawRoof).At(0, 246), JackpotBar(248), .. parts]) { Title = null };

    /// <summary>
    /// Both games draw the roof from Base, which also suits the night game because Free copies its
    /// title and letters. The sign runs from 21 to 91 down the canvas, and the title gets 196 of
    /// its 244 width and 44 of its 70 height, which leaves a margin all round.
    /// </summary>
    private static void DrawRoof(SKCanvas canvas, SKRect box)
    {
        var sign = Shapes.Box(box.MidX, 56, 244, 70);
        RedBarn.DrawGambrel(canvas, new SKRect(10, 0, box.Right - 10, 92), 94, 13);
        Base.Cabinet.DrawSign(canvas, sign);
        Base.DrawTitle(canvas, Shapes.Box(sign.MidX, sign.MidY, 196, 44));
    }

    private GameObject JackpotBar(float y) =>
        Jackpots(Base, JackpotPlate.Around(new Spot(0, y, 1192, 60), 336, 12));

    /// <summary>Ears of corn, and a house for each super game.</summary>
    private GameObject Lamps()
    {
        // The keys count lamps from 1, while the loop and the node names count from 0: collect_3
        // is a house when the data has the key "4".
        var houses = Facts.Data["superGames"]!.AsObject();
        var bed = Prop("bed", 852, 56, (canvas, box) =>
            Plaque.DrawDark(canvas, box.Shrink(4), Cuts.Round(12), Material.Wood, 4, Toon.Brown));
        var panel = Node("collect_panel").At(0, FootY).With(bed);
        // The row starts here and grows by each lamp's width. With three houses it takes 13 × 46 +
        // 3 × 76 = 826, so it ends at 414 and fits the bed, which reaches 426 on either side. More
        // houses, or wider ones, need a new start.
        float x = -412;
        for (int lamp = 0; lamp < 16; lamp++)
        {
            bool isHouse = houses.ContainsKey($"{lamp + 1}");
            var (name, width, size) = isHouse ? ("house", 76, 64) : ("corn", 46, 48);
            var draw = isHouse ? (Action<SKCanvas, SKRect, bool>)DrawHouse : DrawCorn;
            // A lamp is a dark picture with a hidden lit one named "light" in the same node, so
            // lighting it means showing that child. The node sits at the middle of its share of
            // the row: the first ear has its centre at -412 + 23 = -389.
            panel.With(Node($"collect_{lamp}").At(x + width / 2, isHouse ? 6 : 0).With(
                Prop(name + "_dark", size, size, (canvas, box) => draw(canvas, box, false)),
                Picture("light", Sprite(Texture(name + "_lit"), size, size, canvas =>
                {
                    // Sprite hands over a canvas without a box, so the box is made here from the
                    // same size.
                    var box = SKRect.Create(size, size);
                    Rays.DrawGlow(canvas, box.Center(), size / 2, SKColor.Parse("#ffd040"));
                    draw(canvas, box, true);
                })).Hidden()));
            x += width;
        }
        return panel;

        static void DrawCorn(SKCanvas canvas, SKRect box, bool isLit) =>
            Layers.Faded(canvas, isLit ? 1 : .34f, () => Motif.Icon("ear-of-corn").Draw(canvas, box.Shrink(5)));

        // A dark house changes its material, where a dark ear of corn fades to about a third of
        // its strength.
        static void DrawHouse(SKCanvas canvas, SKRect box, bool isLit) =>
            RedBarn.DrawHouse(canvas, box.Shrink(7), isLit ? Toon.Straw : Material.Ebony);
    }

    /// <summary>In free games the bed is full of crops, and a board between them counts the spins.</summary>
    private GameObject Harvest()
    {
        string[] crops = ["carrot", "ear-of-corn", "tomato"];
        var bed = Prop("harvest", 852, 56, (canvas, box) =>
        {
            Plaque.DrawDark(canvas, box.Shrink(4), Cuts.Round(12), Material.Wood, 4, Toon.Brown);
            for (int crop = 0; crop < 5; crop++)
            {
                // The crops mirror each other about the middle, at 204, 252, 300, 348 and 396 to
                // either side. The three names repeat, so the order outwards is carrot, corn,
                // tomato, carrot, corn.
                foreach (int side in (int[])[-1, 1])
                {
                    var place = new SKPoint(box.MidX + side * (204 + crop * 48), box.MidY);
                    Motif.Icon(crops[crop % crops.Length]).Draw(canvas, Shapes.Square(place, 19));
                }
            }
            // The words are painted into the bed and the two numbers are labels laid in the gaps,
            // so that it reads "FREE SPIN 3 OF 8". The words and labels reach from -140 to 150,
            // inside the nearest crops at 204. Moving one means moving its neighbours.
            Free.PlainWords.DrawByInk(canvas, "FREE SPIN", Shapes.Box(box.MidX - 72, box.MidY, 136, 20));
            Free.PlainWords.DrawByInk(canvas, "OF", Shapes.Box(box.MidX + 76, box.MidY, 34, 20));
        });
        return Node("times_left_bar").At(0, FootY).With(
            bed,
            Label("current_times", "0", 56, 44, TextStyle.Gold.At(38)).At(30, 0),
            Label("all_times", "0", 56, 44, TextStyle.Gold.At(38)).At(122, 0)).Untouchable();
    }

    /// <summary>
    /// An iterator, so no popup is built until the result is walked through.
    /// </summary>
    private IEnumerable<GameObject> Popups()
    {
        // The "super" node starts hidden and puts its heading and words on the same spots as the
        // ordinary ones, so the two sets must take turns.
        yield return Popup("free_spin_start", "HARVEST MOON", Animal.Dog.Picture, Animal.Sheep.Picture,
            Count(), Word("FREE SPINS", -40),
            Node("super").Hidden().With(
                Heading("super_heading", "SUPER HARVEST", 380, 88).At(0, 190), Word("SUPER FREE SPINS", -40)),
            CabinetButton("button_5", "START").At(0, -128));
        yield return Popup("free_spin_extra", "BUMPER CROP", Animal.Hen.Picture, Animal.Pig.Picture,
            Count().At(0, 34), Word("MORE FREE SPINS", -84));
        yield return WithBeams(Popup("free_spin_end", "FINE HARVEST", Animal.Cow.Picture, Animal.Pig.Picture,
            [Word("YOU HAVE WON", 78), .. Amount("plate", "text_4", -20),
                CabinetButton("button_5", "COLLECT").At(0, -128)]));
        yield return Popup("wheel_start", "BARN BONUS", null, FairWheel,
            Actor("girl", Girl, "lunpan2_dianji_qian_loop").At(GirlX, GirlY + ReelsY),
            Word("4 PRIZE REELS", 74), Word("AND THE BIG WHEEL", -4),
            Line("line", "EACH REEL PAYS UNTIL ITS ARROW LANDS", 520, 22).At(0, -62),
            CabinetButton("button_3", "START").At(0, -128));
        yield return WithFireworks(Popup("wheel_end", "FIRST PRIZE", null, Crops.PrizeTurnip,
            [Actor("girl", Girl, "lunpan1_jieguo").At(-432, GirlY + ReelsY),
                Word("YOU HAVE WON", 78), .. Amount("plate", "text_3", -20),
                CabinetButton("button_4", "COLLECT").At(0, -128)]));

        static GameObject Count() => Label("text_3", "8", 400, 130, TextStyle.Gold.At(128)).At(0, 66);

        GameObject Word(string text, float y) => Picture("word", Words(Texture(text), text, 540, 88)).At(0, y);

        // Two of the farm's folk look over the board. In the barn the girl stands before it, where she is in the dark
        // behind it.
        GameObject Popup(string name, string heading, Motif? left, Motif right, params GameObject[] parts)
        {
            // With no left motif the list holds just the right one. The two barn popups use this,
            // and add the girl among their own parts.
            GameObject[] folk =
            [
                .. left is null ? (GameObject[])[] : [Folk("left", left, -300)],
                Folk("right", right, 300),
            ];
            return FeaturePopup(
                name, "bg", "board", 600, 360, [.. folk, Heading("heading", heading, 380, 88).At(0, 190), .. parts]);

            // The texture's name joins the popup and the side, as in free_spin_end_left, which
            // keeps one popup's faces apart from another's.
            GameObject Folk(string side, Motif face, float x) =>
                Picture(side, Sprite(Texture($"{name}_{side}"), 190, 190, face)).At(x, 206);
        }
    }

    private void BuildPayTable()
    {
        var supers = Facts.Data["superGames"]!;
        // The lamp must be a key of superGames: the text is put together at once, and a missing
        // entry would throw here. Spins and bets come from the data, but the wild reels are typed
        // in by the caller and must be kept in step by hand.
        MachineSymbol House(int lamp, string reels) => new(
            (canvas, look, _) =>
            {
                RedBarn.DrawHouse(canvas, SymbolArt.Square.Shrink(12), Toon.Straw);
                look.LoudWords(Material.Lacquer).DrawByInk(canvas, $"{lamp}", Shapes.Box(90, 132, 90, 60));
            },
            $"{supers[$"{lamp}"]!["spins"]} spins with reels {reels} wild, "
                + $"at the average of the last {supers[$"{lamp}"]!["bets"]} bets that lit corn or a barn, "
                + "the latest counted twice.");
        MachineSymbol Stop(int id, string text) => new((canvas, look, _) =>
        {
            DrawStop(canvas, Shapes.Box(90, 90, 170, 58), id);
            if (id == PrizeStop)
            {
                look.PlainWords.DrawByInk(canvas, "COINS", Shapes.Box(90, 90, 110, 28));
            }
        }, text);

        // The pages pick from ReelSet by position: 0 is the scatter, 1 the wild, 2 the bonus, 3 to
        // 7 the animals and 8 onwards the crops. Reordering that list would put these texts beside
        // the wrong pictures. Each "with" makes a copy, so the symbols of the reels keep their own
        // text.
        PayTable(
            isPortrait: false, "rovav__vodurudidariz__paytable__paytable_bj",
            "rovav__vodurudidariz__paytable__paytable_{0:00}", drop: 0,
            Page("ANIMALS",
                [.. ReelSet[3..8], ReelSet[1] with { Text = "On reels 2 to 5. Stands for every animal and crop." }]),
            Page("CROPS", ReelSet[8..]),
            Page("BARN BONUS",
                ReelSet[2] with
                {
                    Text = "One on each of reels 2, 3 and 4 starts four prize reels, and then the big wheel.",
                },
                Stop(
                    PrizeStop,
                    $"A prize reel pays 1 to 4 times the bet and turns again, "
                        + $"for up to {Facts.Data["mostPrizes"]} prizes."),
                Stop(0, "An arrow leads to the next reel. The third reel can win the mini, and the fourth the minor."),
                new(
                    (canvas, _, _) => FairWheel.Draw(canvas, SymbolArt.Square.Shrink(8)),
                    "The wheel pays up to 5 times the bet or any jackpot, at every bet. "
                        + "Its segments are not equally likely.")),
            Page("FREE SPINS",
                ReelSet[0] with { Text = Facts.FreeSpins + " They have more wilds, and can win more spins." },
                Plain(
                    "ear-of-corn",
                    "Each free game that a paid spin wins lights corn or a barn below the reels. "
                        + "The three barns bring super games.")),
            Page("SUPER GAMES", House(4, "4 and 5"), House(8, "3 and 5"), House(16, "2 to 5")) with
            {
                Note = "After the last barn the row begins again.",
            },
            LinesPage("50 LINES", Layout));

        static MachineSymbol Plain(Motif picture, string text) => MachineSymbol.Plain(picture) with { Text = text };
    }
}
