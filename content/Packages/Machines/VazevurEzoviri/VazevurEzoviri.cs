/*
 * Assembles the machine: Build makes the symbols and figures, then the play bar with three games,
 * the scene, the jackpot moments and the pay table. The games are the normal one by day, the free
 * one at dusk and the respins at night, and each pairs a theme with a layout and a counter. Game
 * builds the description of one panel, and after PlayBar has turned these into objects, Arrange
 * regroups each panel's children. Layout and BonusReel are shared by the drawing and the placing
 * code, so a change to them moves reels, banners and anchors together.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VazevurEzoviri.VazevurEzoviriLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

/// <summary>
/// Lantern Stairs. Three stacks of lanterns hang before the stairs, between the reels and the jackpots.
/// </summary>
internal sealed partial class VazevurEzoviri() : MachinePackageV2("VazevurEzoviri", Day)
{
    private const string SymbolKey = "rovav__vazevurezoviri__symbol__{0:00}";

    /// <summary>The game moves the reels down from the middle of the screen, further on long ones.</summary>
    private static readonly MachineLayout Layout =
        new() { IsPortrait = true, RowsFromBottom = true, CellWidth = 132, CellHeight = 98, Gap = 4 };

    /// <summary>
    /// Three wide cells in one row, one below each stack. Its ColumnX also places the banners and
    /// the lantern anchors, and Game compares with it to tell the respin panel from the others.
    /// </summary>
    private static readonly MachineLayout BonusReel =
        Layout with { Columns = 3, Rows = 1, CellWidth = 185, CellHeight = 290, Gap = 2 };

    /// <summary>
    /// Place of the collect bar. The two counters keep its height and its line on the steps, but
    /// are narrower and nearer the middle.
    /// </summary>
    private static readonly Spot OnTheSteps = new(-84, -176, 480, 48);

    protected override void Build()
    {
        // The sprites come back from the same ReelSet whose indexes BuildSymbolFigures uses, so a
        // symbol moved within the set changes which figure it gets.
        BuildSymbolFigures(Symbols(SymbolKey, Layout, ReelSet));
        BuildBonusReel();
        BuildSkyFigures();

        var bar = PlayBar(
            Game("normal_panel", Day, Layout, CollectBar()),
            Game("free_panel", Dusk, Layout, Counter(
                "collectbar", Dusk, OnTheSteps with { X = -20, Width = 340 }, "SPINS LEFT", "spincount")),
            Game("respin_panel", Night, BonusReel, Counter(
                "times_left_bar", Night, OnTheSteps with { X = -20, Width = 340 }, "RESPINS", "respincount")));
        // Must follow PlayBar, which creates the panels. Arrange changes the children of a panel
        // but not those of Base_Plane, so this walk is not disturbed.
        foreach (var panel in bar.Part("Base_Plane").Children)
        {
            Arrange(panel);
        }
        foreach (var (column, side) in ((string[])["left", "middle", "right"]).Index())
        {
            // Gives lanternleft, lanternmiddle and lanternright, over the same columns as the
            // banners.
            bar.With(Node("lantern" + side).At(BonusReel.ColumnX(column), -62));
        }
        // The lamps are buttons for the sake of their two pictures and should take no touches. The
        // info button is outside this group and still responds.
        bar.Part("collect_bg").Untouchable();
        // Templates and effects may lie over the reels and must not catch touches meant for what
        // is below. The popups are left touchable, because their buttons have to be pressed.
        Scene(bar, [], [.. StackTemplates().Concat(Effects()).Select(template => template.Untouchable()), .. Popups()]);
        JackpotMoments(
            new JackpotMatter(Lantern, "#ffb050", JackpotFlow.Rising) { Emblem = WealthGod.Portrait }, isPortrait: true,
            Tiers);
        BuildPayTable();
    }

    private MachineGame Game(string name, MachineTheme look, MachineLayout layout, GameObject counter)
    {
        // The jackpots keep the look of the day in all three games, whatever theme the panel has.
        var jackpots = Jackpots(Day,
        [
            new("grand", new Spot(0, 58, 280, 64)),
            new("mega", new Spot(250, 58, 204, 58)),
            new("mini", new Spot(-250, 58, 204, 58)),
        ]).At(0, 394);
        // Part finds a tier by its bare name, so the renaming has to come after Jackpots has built
        // them. A tier "grand" ends up as "grand_shuzi".
        foreach (string tier in Tiers)
        {
            jackpots.Part(tier).Name = tier + "_shuzi";
        }
        // Adding the two delegates runs them in order, so the banners are painted over the
        // scenery. The copy made by "with" leaves the shared theme as it was, and the pay table
        // and the face get no banners.
        return new(name, look with { Background = look.Background + HangBanners }, layout, counter, jackpots)
        {
            IsGrid = layout == BonusReel,
            Title = new Spot(0, 520, 400, 62),
        };
    }

    /// <summary>A dark gauze behind each stack sets it off from the scenery.</summary>
    private static void HangBanners(Scenery scenery) => scenery.Paint((canvas, screen) =>
    {
        using var gauze = Paints.Fill(SKColor.Parse("#d008243c"));
        using var hem = Paints.Stroke(Material.Gold.ColorAt(.62f), 2);
        for (int column = 0; column < BonusReel.Columns; column++)
        {
            // Each banner is 120 wide and centred on its column. It reaches from 408 above the
            // middle of the screen to 232 below it.
            var banner = SKRect.Create(screen.MidX + BonusReel.ColumnX(column) - 60, screen.MidY - 408, 120, 640);
            canvas.DrawRect(banner, gauze);
            canvas.DrawRect(banner.Shrink(3), hem);
            Piece.Draw(canvas, banner.Above(8, 8), Material.Gold, 3, 4);
        }
    });

    /// <summary>
    /// What the game moves together goes under one object: the reels under their region, and the title under the
    /// jackpots, which keep clear of the top bar on every screen. The game also moves "long", which is empty here.
    /// </summary>
    private static void Arrange(GameObject panel)
    {
        var view = panel.Part("View");
        // "move_view" is as large as the reel window and masked, so whatever falls inside it is
        // cut off at the window's edge.
        var (below, drops) = (Node("viewparticle"), Node("move_view", view.Size.X, view.Size.Y).Has<RectMask>());
        // The list is complete before anything moves, since the children change parents in the
        // next step. Background, jackpots and title stay out of the region and do not move with
        // the reels.
        GameObject[] parts =
            [.. panel.Children.Where(part => part.Name is not ("background" or "jackpotbar" or "title"))];
        var region = Node("RotatingRegion").At(0, -274).With(parts).With(below, drops);
        // One new node goes right below the window and the other right above it. The index is read
        // again for the second, because the first has pushed the window up: from 2, say, the order
        // becomes 2 for "viewparticle", 3 for the window and 4 for "move_view".
        below.SiblingIndex = view.SiblingIndex;
        drops.SiblingIndex = view.SiblingIndex + 1;
        // Added after the sorting, so he is the last child and stands in front of the reels, 92
        // above the window's upper edge.
        region.With(Actor("caishen", WealthGod.Small, "idle").At(308, view.Size.Y / 2 + 92));
        var (jackpots, title) = (panel.Part("jackpotbar"), panel.Part("title"));
        // A child's position counts from its parent, so the jackpots' offset is taken off first
        // and the title stays where it was. With 520 for the title and 394 for the jackpots, it
        // becomes 126.
        title.Position -= jackpots.Position;
        jackpots.With(title);
        panel.With(region, Node("long"));
    }

    /// <summary>Five lamps, each a button that is lit while it responds, lead to the super game.</summary>
    private GameObject CollectBar()
    {
        var (lit, dark) = (Lamp("lit", Festival.Vermilion), Lamp("dark", Material.Iron.Darker(.2f)));
        // The prop is 20 larger each way than the spot, and the plate is shrunk by 10 on each
        // side, which brings it back to the spot's size with room for its rim.
        var bar = Prop("collectbar", OnTheSteps.Width + 20, OnTheSteps.Height + 20, (canvas, box) =>
        {
            Theme.Cabinet.DrawPlate(canvas, box.Shrink(10), Festival.Teal);
            Theme.PlainWords.Draw(canvas, "SUPER", Shapes.Box(box.MidX + 168, box.MidY - 8, 110, 16));
            Theme.PlainWords.Draw(canvas, "FREE SPINS", Shapes.Box(box.MidX + 168, box.MidY + 10, 110, 12));
        });
        // The lamps stand 56 apart from -150 to 74, between the info button at -212 and the words
        // around 168. "superbonus_kuang" takes the bar's own offset back, so it lies at the origin
        // of the bar's parent.
        return bar.At(OnTheSteps.X, OnTheSteps.Y).With(
            Node("collect_bg").With([.. Enumerable.Range(0, 5).Select(lamp => Picture($"lamp_{lamp}", lit)
                .At(lamp * 56 - 150, 0).Has<Engine.Button>(button => button.DisabledSprite = dark))]),
            Node("superbonus_kuang").At(-OnTheSteps.X, -OnTheSteps.Y),
            Prop("infoBt", 52, 52, (canvas, box) =>
            {
                Plaque.DrawGlossy(canvas, box.Shrink(7), Cuts.Oval, Material.Gold, 3, Material.Jade);
                Theme.PlainWords.DrawByInk(canvas, "?", box.Shrink(16));
            }).At(-212, 0).Has<Engine.Button>());

        Sprite Lamp(string name, Material silk) =>
            Sprite(Texture("lamp_" + name), 52, 44, canvas =>
                Festival.DrawLantern(canvas, Shapes.Box(26, 22, 44, 34), silk));
    }

    /// <summary>
    /// Builds the pages from ReelSet, with copies that carry other texts. Numbers such as the 8
    /// respins and the fifth lamp are typed into these texts and into the popups, so a changed rule
    /// must be changed in both.
    /// </summary>
    private void BuildPayTable()
    {
        // The keys are divided by LineBets to give multiples of the whole bet: with 40 line bets a
        // key of 80 would read as 2. An empty table makes Min and Max throw, which stops the
        // build.
        var values = Facts.Data["lanterns"]!["values"]!.AsObject()
            .Select(value => decimal.Parse(value.Key, null) / Facts.LineBets).ToList();
        MachineSymbol lantern = MachineSymbol.Plain(Lantern), god = MachineSymbol.Plain(WealthGod.Whole.Zoomed(1.2f));
        // The four picture symbols get an entry each, and the ranks go in pairs: A with K, Q with
        // J, 10 with 9. Each pair is read to its second item, so the number of ranks must stay
        // even.
        PayTable(
            isPortrait: true,
            "rovav__vazevurezoviri__paytable_bj",
            "rovav__vazevurezoviri__paytable_{0:00}",
            drop: -75,
            Page("Symbols", [.. ReelSet[3..7], .. ReelSet[7..].Chunk(2).Select(pair => pair[0].Beside(pair[1]))]),
            Page("Specials", ReelSet[1], ReelSet[2], ReelSet[0]),
            Page("Cascade",
                ReelSet[2] with { Text = "When the gold wild lands, the lines are paid first. Then a cascade begins." },
                Stone("A") with { Text = "Ranks turn to stone and crumble. Others drop in until no rank is left." },
                ReelSet[3] with { Pays = [], Text = "The last screen holds no ranks, and its lines pay as well." }),
            Page("Super Free Spins",
                lantern with { Text = "Each free game won by a paid spin lights a lamp. The fifth is super." },
                god with { Text = "In a super game the middle reel is all gold wilds, so every spin has a cascade." },
                ReelSet[0] with
                {
                    Text = "It is played at the average of the bets that lit the lamps. The fifth bet counts twice.",
                }),
            Page("Lantern Bonus",
                lantern with { Text = "Any spin may start 8 respins on three cells, one below each stack." },
                Signed(DrawArrows) with { Text = "The arrows win the bottom item of their stack." },
                Signed(DrawQuestion) with { Text = "The question mark wins any one item of its stack." }),
            Page("The Stacks",
                lantern with { Text = $"A lantern bursts and pays {values.Min()} to {values.Max()} times the bet." },
                lantern.Beside(lantern) with
                {
                    Text = "When a prize between two lanterns is won, they join. Joined lanterns are won together.",
                },
                new((canvas, _, _) => DrawTier(canvas, Shapes.Box(90, 90, 170, 60), "grand"),
                    "Coins pay what they show, and plaques their jackpot, at every bet. "
                    + "Each bonus begins with full stacks.")),
            LinesPage("Forty Lines", Layout));

        static MachineSymbol Signed(Action<SKCanvas, SKRect> sign) => new((canvas, _, _) =>
        {
            // The firecrackers come first, so the sign lies on top of them.
            Festival.DrawFirecrackers(canvas, Shapes.Box(90, 86, 110, 176));
            sign(canvas, Shapes.Box(90, 100, 84, 84));
        });
    }
}
