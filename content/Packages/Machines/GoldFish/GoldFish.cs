/*
 * Builds the screens of a reel machine: symbol pictures and win acts, a base and a free-spin
 * panel, popups, effects and the pay table. Build makes the pictures and figures first, then hands
 * the panels, Popups and Effects to Scene, and adds the pay table last. Panel makes both panels
 * from a theme, and Party gives the popups their common board. The steps share no changing state,
 * but they rely on the order of ReelSet and GoldTwins in GoldFishLook, from which BuildSymbols and
 * BuildPayTable pick symbols by number.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.GoldFish.GoldFishLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.GoldFish;

/// <summary>
/// Reef Party. A shell stands above each reel; the title, the ten lights and the goldfish are on the left.
/// </summary>
internal sealed partial class GoldFish() : MachinePackageV2("GoldFish", Base)
{
    private const string Keys = "rovav__goldfish__";
    /// <summary>
    /// Comes to the same text as Keys in GoldFishCast, so the figures of both classes lie in one
    /// set of names, and a new name must not repeat one from there.
    /// </summary>
    private const string Figures = Keys + "animation__";
    /// <summary>
    /// Centre of the column left of the reels. The title, the goldfish, the free-spin counter and
    /// the super sign are placed from it, so the column moves as a whole.
    /// </summary>
    private const float SideX = -548;

    /// <summary>
    /// In the order in which Paying lists the low symbols: coral, weed, starfish, club, heart,
    /// spade, diamond. Name i belongs to picture 9 + i and to the gold twin 22 + i, so the two
    /// lists must change together.
    /// </summary>
    private static readonly string[] LowWins =
        ["sh", "haicao_win", "hx", "meihua_win", "xin_win", "tao_win", "fangkuai_win"];

    /// <summary>
    /// A radius of 14 round the middle of a square of 32 leaves 2 on each side, so the outline is
    /// not cut off.
    /// </summary>
    private Sprite Bubble =>
        Sprite(Texture("bubble"), 32, 32, canvas => Reef.DrawBubble(canvas, new SKPoint(16, 16), 14));

    protected override void Build()
    {
        BuildSymbols();
        BuildMeterFigures();

        // One layout serves all windows: the game scales it.
        var layout = Node("width_1280", MachineLayout.LandscapeWidth + 16).With(
            Panel("normal_panel", Base, Lights()),
            Panel(
                "free_panel",
                Free,
                Counter("free_spin_times", Free, new Spot(SideX, 116, 160, 84), "FREE SPINS", "left", "count"),
                Picture("super_sign", Words(Texture("super"), "SUPER", 176, 90)).At(SideX, 24).Hidden()));
        Scene(
            Node("PlayBar").With(Node("Base_Plane").With(layout)),
            [],
            [.. Popups(), .. Effects()]);
        BuildPayTable();
    }

    /// <summary>
    /// ReelSet fills pictures 0 to 15 and GoldTwins 16 to 28. The chest is 0 and 16, the wild 1 and
    /// 17, the pearls 2 to 4, the high symbols 5 to 8 and 18 to 21, the low ones 9 to 15 and 22 to
    /// 28. Pearls have no twin, so a twin is 16 places on for the first two and 13 for the rest.
    /// The moving wild and high symbols are made in GoldFishCast.
    /// </summary>
    private void BuildSymbols()
    {
        var pictures = Symbols(Keys + "symbol__{0:00}", Cells, [.. ReelSet, .. GoldTwins]);
        Figure(
            Figures + "scatter",
            new Act("scatter", "held/appear", pictures[0]),
            new Act("scaatter_win", "held/swell", pictures[0]),
            new Act("jjjscatter", "held/appear", pictures[16]),
            new Act("jjjscaatter_win", "held/swell", pictures[16]));
        // The range leaves out 5, so the shells with one, two and three pearls become
        // bonus1_appear to bonus3_appear.
        Figure(
            Figures + "gold_fishbonus",
            [.. pictures[2..5]
                .Select((picture, index) => new Act($"bonus{index + 1}_appear", "held/appear", picture))]);

        // Lists the plain acts first and then the gold ones: Twins(0) gives sh with picture 9 and
        // jjjsh with picture 22.
        Act[] Twins(params int[] lows) =>
        [
            .. lows.Select(low => new Act(LowWins[low], "picture/sway", pictures[9 + low])),
            .. lows.Select(low => new Act("jjj" + LowWins[low], "picture/sway", pictures[22 + low])),
        ];
        Figure(Figures + "sh", Twins(0));
        Figure(Figures + "hc", Twins(1));
        Figure(Figures + "hx", Twins(2));
        // The four suits share one figure of eight acts, while coral, weed and starfish have a
        // figure each.
        Figure(Figures + "dipeil", Twins(3, 4, 5, 6));
        Figure(Figures + "zxk", WinFrame(), LightFrames("zxk", "jsz", Cells, SKColor.Parse("#60ffe8"))[1]);
    }

    /// <summary>
    /// A string of pearls. The common frame would be white here, and glare where a whole gold reel wins.
    /// </summary>
    private Act WinFrame()
    {
        // Both parts show the same picture. The lower one stays as it is, and the one laid on top
        // swings between no and half strength, so the pearls brighten but never vanish.
        const string clips = """
            part frame frame
            part shine frame add
            anim glow 1 loop
              shine.alpha wave 0 .5 1
            """;
        // Reaches 4 beyond the cell on each side, 174 by 148 in all, which still fits into the gap
        // of 6 between cells.
        var cell = SKRect.Create(Cells.CellWidth + 8, Cells.CellHeight + 8);
        var frame = Sprite(Texture("win_frame"), cell.Width, cell.Height, canvas =>
        {
            // The cord runs inside the sprite's edge, because the soft light and the beads reach
            // out on both sides of it. The light is drawn first and so stays behind the beads.
            using var cord = Shapes.RoundRectangle(cell.Shrink(8), 18);
            using var light = Paints.Soften(Paints.Stroke(SKColor.Parse("#20f0d8"), 8), 2.5f);
            canvas.DrawPath(cord, light);
            Tubes.DrawBeads(canvas, cord, 4, 11, Material.Pearl);
        });
        return Acts(clips, [("frame", frame)], "zxk:glow")[0];
    }

    /// <summary>
    /// The theme also decides the meters: a look other than Free gets those of the base game. The
    /// caller's parts come last, after the meters, the title and the goldfish.
    /// </summary>
    private GameObject Panel(string name, MachineTheme look, params GameObject[] parts)
    {
        // The colour starts with its alpha, 80 of FF, so the minnows behind the reels are
        // half-transparent shadows.
        var minnow = Sprite(Texture("minnow"), 44, 44, canvas =>
            Ornament.Paint(canvas, "tropical-fish", SKRect.Create(44, 44), SKColor.Parse("#80083878")));
        // The title picture is one of these parts, which is why the panel's own Title is null
        // below. The negative x scale mirrors the goldfis from left to right at the same size of
        // .57.
        GameObject[] all =
        [
            .. Meters(isFree: look == Free),
            Picture("title", Sprite(Texture("title"), 176, 144, canvas =>
                Theme.DrawTitle(canvas, SKRect.Create(176, 144).Shrink(7)))).At(SideX - 4, 244),
            Actor("queen", GoldFishCast.Queen, "swim").At(SideX + 2, -100).Has<Figure>(figure =>
                figure.GameObject.Scale = new(-.57f, .57f)),
            .. parts,
        ];
        var panel = GamePanel(new(name, look, Cells, all)
        {
            Title = null,
            Behind = [Weather(name + "_minnows", Passing(minnow, 1500, 420, 8)).At(0, 90)],
        });
        panel.With(PerReel("item_bg_group", 0, _ => Node("back")));
        // The group was added to a finished panel, so it is moved to the index that View holds.
        // Both must exist by now, so this has to follow the call of With.
        panel.Part("item_bg_group").SiblingIndex = panel.Part("View").SiblingIndex;
        return panel;
    }

    private IEnumerable<GameObject> Popups()
    {
        // The super node starts hidden and brings a heading and a line at the places of the usual
        // ones, (0, 204) and (0, -44). Whoever moves one set must move the other.
        yield return Party(
            "free_spin_start",
            "FREE SPINS",
            Picture("left", Sprite(Texture("guest_left"), 160, 140, Fish.Purple.Still)).At(-190, 62),
            Picture("right", Sprite(Texture("guest_right"), 160, 140, Fish.Green.Still)).At(190, 62),
            Label("text_4", "", 220, 140, TextStyle.Gold.At(140)).At(0, 60),
            Line("line", "MORE PEARLS, MORE GOLD REELS", 540).At(0, -44),
            Node("super").Hidden().With(
                Heading("super_heading", "SUPER FREE SPINS", 460, 108).At(0, 204),
                Line("super_line", "TEN LIGHTS: GOLD SHELLS FILL SOONER", 540).At(0, -44)),
            CabinetButton("button_5", "START").At(0, -118));
        yield return Party(
            "free_spin_extra",
            "PARTY ON",
            Label("text_4", "", 400, 150, TextStyle.Gold.At(150)).At(0, 40),
            Picture("words", Words(Texture("more_spins"), "MORE FREE SPINS", 540, 130)).At(0, -90));
        yield return WithBeams(Party("free_spin_end", "YOU HAVE WON",
        [
            .. Amount("plate", "text_4", 60),
            InFreeSpins("text_5").At(0, -34),
            CabinetButton("button_5", "COLLECT").At(0, -118),
        ]));
    }

    /// <summary>A board in coral, with the goldfish cheering beside it.</summary>
    private GameObject Party(string name, string heading, params ReadOnlySpan<GameObject?> parts) => FeaturePopup(
        name,
        "bg",
        "board",
        620,
        350,
        [Heading("heading", heading, 460, 108).At(0, 204), Actor("queen", GoldFishCast.Queen, "cheer")
            .At(430, -60), .. parts]);

    /// <summary>What the game copies over the screen.</summary>
    private IEnumerable<GameObject> Effects()
    {
        // At a speed of 50 to 90 and a life of 5 to 8, a bubble travels between 250 and 720,
        // within 8 degrees of straight up. A rate of 4 keeps 20 to 32 of them alive. Alpha changes
        // only towards the last colour, so they fade near their end.
        yield return Weather("bg_paopao_loop", new ParticleData("bubbles")
        {
            Sprite = Bubble,
            AddsLight = false,
            Rate = 4,
            Loops = true,
            Life = new(5, 8),
            Area = new(1400, 40),
            IsBox = true,
            Direction = new(82, 98),
            Speed = new(50, 90),
            Scale = new(.3f, 1),
            ColorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
        });
        // The pearl's glow reaches 1.5 times its radius, 33 for a radius of 22, and so fits into
        // the half width of 36.
        yield return Weather("guangqiu", Glitter(50, 50, 60)).With(
            Prop("flying_pearl", 72, 72, (canvas, box) => Reef.DrawPearl(canvas, box.Center(), 22)));
        yield return Weather("number", Burst("#ffe080", 10));
        yield return Weather("baoxiang_shouji", Burst("#ffd060", 24));
        yield return Weather("super_appear", Burst("#ff80e0", 70));
        yield return Weather("super_loop", Glitter(170, 170, 50));

        // It takes every touch while the game changes.
        yield return Node("transition").Stretch().Has<Image>(image => image.Color = Color.Clear);
    }

    private void BuildPayTable()
    {
        // ReelSet makes a new array at each read, so it is read once here. The pages change copies
        // of the symbols, and the reels keep their own texts and pays.
        var symbols = ReelSet;
        // The wild appears twice: without text beside the high symbols 5 to 8, and without pays on
        // the page about gold reels. Numbers 2 to 4 are the shells with one to three pearls.
        // GoldTwins counts from its own start, so its 2 is the gold red fish, which is picture 18
        // in BuildSymbols.
        PayTable(
            isPortrait: false,
            Keys + "paytable__frame",
            Keys + "paytable__{0:00}",
            drop: 0,
            Page("THE FISH", [symbols[1] with { Text = "" }, .. symbols[5..9]]),
            Page("THE REEF", symbols[9..]),
            Page(
                "GOLD REELS",
                symbols[1] with { Pays = [] },
                symbols[4] with { Text =
                    "Pearls go into the shell above their reel. Three fill it, unless it is quick. "
                        + "Each bet has its own shells." },
                GoldTwins[2] with
                {
                    Text = "A full shell makes its whole reel wild for 3 spins, "
                        + "and gives all other gold reels 3 spins again.",
                }),
            Page(
                "FREE SPINS",
                symbols[0] with
                {
                    Text = $"Chests count anywhere, on gold reels too. {Facts.FreeSpins} They can be won again. "
                        + "Your shells come along, and there are more pearls.",
                }),
            Page(
                "SUPER FREE SPINS",
                symbols[0] with
                {
                    Text = "Every tenth free game is a super game. It pays at your average bet, or at the average of "
                        + "the ten if that is lower.",
                },
                symbols[3] with
                {
                    Text = "Its shells are quick: two pearls fill shells 1, 3 and 5, "
                        + "and one pearl fills shells 2 and 4.",
                }),
            Page(
                "QUICK SHELLS",
                symbols[3] with
                {
                    Text = "Shells are also quick before your first free game, and from each super game until the next "
                        + "free game. Pearls are rarer then.",
                },
                symbols[2] with
                {
                    Text = "A paid spin at that time first removes spare pearls at its bet: shells 1, 3 and 5 keep "
                        + "one, shells 2 and 4 none. Gold reels stay.",
                }),
            LinesPage("LINES", Cells));
    }
}
