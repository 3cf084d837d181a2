/*
 * Builds the pictures, effects, popups and pay table of a machine where potions fill three jars
 * and a full jar changes a respin. Build goes through it in three steps: the symbol figures, then
 * the scene, then the pay table. Two lists hold the methods together: ReelSet, whose positions tie
 * a symbol to its picture and its pay table page, and Brew.All, from which the effects, trigger
 * popups, vapour and end popup are made. A change of order in either list therefore shows in
 * several methods at once.
 */
using System.Text.Json;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RudedazOvezovure.RudedazOvezovureLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>Midnight Jars. Three jars stand on a shelf above the cat, and make room when the reels grow.</summary>
internal sealed partial class RudedazOvezovure() : MachinePackageV2("RudedazOvezovure", Base)
{
    /// <summary>
    /// Keeps names apart as well as marking them: guangqiu_ with this prefix is the ball at scale
    /// 1, and without it the ball at scale 2.
    /// </summary>
    private const string Pooled = "rovav__rudedazovezovuresceneassets__particle__preafd__";

    protected override void Build()
    {
        BuildSymbols();
        // The spreads run the BuildEffects iterator to its end here, so a brew adds six objects,
        // and the three sparks come after them.
        Scene(BuildPlayBar(), [.. Brew.All.SelectMany(BuildEffects), .. BuildSparks()],
            [.. Brew.All.Select(BuildTrigger), BuildStart(), MoreFreeSpins(), BuildEnd()]);
        BuildPayTable();
    }

    private void BuildSymbols()
    {
        var pictures = Symbols("rovav__rudedazovezovure__symbol__{0:00}", Cells, ReelSet);
        // Pictures are picked by their place in ReelSet, where the letters start at 7: index 0
        // gives "a" picture 7, and index 3 gives "j" picture 10.
        Figure(Figures + "symbols",
        [
            .. "akqj".Select((rank, index) => new Act($"{rank}", "picture/sway", pictures[7 + index])),
            new Act("wild_win", "worded/dance", pictures[1]),
            new Act("wild_x2_appear", "held/appear", pictures[11]),
            new Act("wild_x2_win", "worded/dance", pictures[11]),
        ]);
        Figure(Figures + "scatter", [.. Prize(pictures[0], "scatter_appear", "scatter_loop", "scatter_win")]);
        // The frames span three rows instead of six, as the upper three are closed at rest. The
        // with expression makes a copy, so Cells keeps its six rows.
        Figure(Figures + "lights",
            LightFrames("zhongxian", "jiasu", Cells with { Rows = 3 }, SKColor.Parse("#a060ff")));
        Template("rovav__rudedazovezovure__load__bonus_trail_prefab", Node("bonus_trail").With(
            Node("trail").With(Prop("vapour", 90, 220, DrawVapour).At(0, 150)),
            Picture("bonus_icon", pictures[2])).Untouchable());
    }

    /// <summary>
    /// Draws one upright streak for a brew, side by side. With three brews, (place - 1) * 26 gives
    /// offsets of -26, 0 and 26, and a width of 28 lets neighbours overlap by 2 so that no gap
    /// opens. The formula centres exactly three; a fourth brew would push the group to the right.
    /// </summary>
    private static void DrawVapour(SKCanvas canvas, SKRect box)
    {
        foreach (var (place, brew) in Brew.All.Index())
        {
            using var streak = Shapes.Stretch("M50 0L100 90Q50 110 0 90Z",
                Shapes.Box(box.MidX + (place - 1) * 26, box.MidY, 28, box.Height - 6));
            using var fading = Paints.VerticalGradient(box.Top, box.Bottom, brew.Glow.Fade(0), brew.Glow.Fade(.8f),
                brew.Glow.Fade(.4f));
            canvas.DrawPath(streak, fading);
        }
    }

    /// <summary>The lights in one potion's colour.</summary>
    private IEnumerable<GameObject> BuildEffects(Brew brew)
    {
        // Drawn once and shared by the three balls below, which differ in name and scale. Rays and
        // glow end at 58 of the 60 units to the edge, so they are not cut off. The white glow
        // comes last to shine over the ball.
        var orb = Sprite(Texture("orb_" + brew.Name), 120, 120, canvas =>
        {
            var middle = new SKPoint(60, 60);
            Rays.Draw(canvas, middle, 58, 10, brew.Glow);
            Rays.DrawGlow(canvas, middle, 58, brew.Glow);
            Piece.DrawBall(canvas, middle, 21, brew.Color);
            Rays.DrawGlow(canvas, middle, 26, SKColors.White);
        });
        GameObject Ball(string name, float scale) =>
            Node(name).With(Turning(Picture("orb", orb).Scaled(scale), 1)).Untouchable();

        yield return Ball($"{Pooled}guangqiu_{brew.Name}", 1);
        yield return Ball($"{Pooled}bar_to_{brew.Name}", 1.2f);
        yield return Ball($"guangqiu_{brew.Name}", 2);
        yield return Weather(brew.Name + "_chufa_ptc", Burst(brew.Light, 18));
        // A radius of 164 in a box of 330 leaves one unit to the edge, so the rays stay whole
        // while the halo turns.
        yield return Node(brew.FullName + "_xiaceng").With(Turning(Prop("halo_" + brew.Name, 330, 330, (canvas, box) =>
            Rays.Draw(canvas, box.Center(), 164, 14, brew.Glow)), 6).At(0, 20));
        yield return Weather(brew.FullName + "_shangceng", Glitter(170, 220));
    }

    /// <summary>
    /// The first argument of Weather is a short name; Named then gives the object its prefixed one.
    /// </summary>
    private GameObject[] BuildSparks() =>
    [
        Weather("gather", Glitter(130, 120, 24)).Named(Pooled + "bonus_xuli"),
        Weather("change", Burst("#ffe080", 14)).Named(Pooled + "bonus_bian"),
        Weather("tube", Glitter(24, 340, 16)).Named(Pooled + "lunpantexiao"),
    ];

    /// <summary>A popup that leaves the jars and the cat in the light, and lets no press through.</summary>
    private static GameObject OverReels(string name, params ReadOnlySpan<GameObject?> parts) =>
        Node(name).Stretch().Has<Image>(cover => cover.Color = Color.Clear)
            .With(Node("bg").With(Node("animation_parent")).With(parts));

    /// <summary>
    /// Adds no parts of its own: the popup is the bare OverReels frame under the brew's panel name.
    /// </summary>
    private static GameObject BuildTrigger(Brew brew) => OverReels(brew.Panel);

    /// <summary>
    /// The panel starts at scale 0, so its number and words stay unseen until something scales it
    /// up.
    /// </summary>
    private GameObject BuildStart() => OverReels("free_spin_start", Node("free_count_panel").Scaled(0).With(
        Label("free_count_text", "", 200, 130, TextStyle.Gold.At(130)).At(0, 32),
        Picture("words", Words(Texture("free_spins"), "FREE SPINS", 380, 120)).At(0, -72)));

    /// <summary>
    /// The heads stand in a row above the board at x -190, 0 and 190. As place % 2 * 20 adds 20 for
    /// the middle one alone, their heights are 336, 356 and 336.
    /// </summary>
    private GameObject BuildEnd() => WithBeams(FeaturePopup("free_spin_end", "bg", "board", 560, 380,
    [
        .. Brew.All.Select((brew, place) =>
            Picture(brew.Name, Sprite(Texture("head_" + brew.Name), 200, 200, Monsters.Face(brew.Monster())))
                .At((place - 1) * 190, 336 + place % 2 * 20)),
        Heading("heading", "IT IS ALIVE!", 420, 90).At(0, 216),
        Line("won", "YOUR EXPERIMENT HAS WON", 460, 28).At(0, 122),
        .. Amount("plate", "text_3", 36),
        InFreeSpins("text_4").At(0, -66),
        Node("bg_frame").At(0, -142).With(CabinetButton("Button", "COLLECT")),
    ]));

    private void BuildPayTable()
    {
        // The numbers of extra wilds are the property names of this JSON object, so they must
        // parse as integers, and there must be at least one, or Min and Max throw.
        int[] wilds = [.. Facts.Data["randomWilds"]!.AsObject().Select(count => int.Parse(count.Key, null))];
        // Turns the row numbers over for drawing: with six rows, row 0 becomes 5 and row 5 becomes
        // 0. ConvertAll fills new arrays.
        int[][] lines = [.. Facts.Data["lines"]
            .Deserialize<int[][]>()!.Select(line => Array.ConvertAll(line, row => Cells.Rows - 1 - row))];
        // Range ends are exclusive, so 3..7 takes the four monsters and 7..11 the four letters.
        // The with expressions change the text on copies and leave ReelSet as it is. The wild
        // counts come from the data, but the 75 and 30 lines are typed into the texts and must be
        // kept in step by hand.
        PayTable(
            isPortrait: true,
            "rovav__rudedazovezovure__paytable__paytable_bj",
            "rovav__rudedazovezovure__paytable__paytable_{0:00}",
            drop: -50,
            Page("SPECIAL SYMBOLS", ReelSet[1], ReelSet[0], ReelSet[2]),
            Page("MONSTERS", ReelSet[3..7]),
            Page("LETTERS", ReelSet[7..11]),
            Page(
                "THE JARS",
                Glassware.FullJar(Brew.Blue, "A respin on six rows, where all 75 lines pay."),
                Glassware.FullJar(Brew.Pink,
                    $"A respin with {wilds.Min()} to {wilds.Max()} more wilds on reels 2 to 5, "
                        + "and twice as many on six rows."),
                Glassware.FullJar(Brew.Green,
                    "A respin on which every wild becomes a double wild.")) with { Note = "Three potions fill a jar." },
            Page(
                "RESPINS",
                ReelSet[2] with { Text =
                    "A full jar gives one respin at no cost, and is then empty. "
                        + "Jars that fill together work together." },
                ReelSet[1] with { Text = "Every respin wins. It has no FREE or BONUS symbols." },
                ReelSet[11]),
            Page(
                "FREE SPINS",
                ReelSet[0],
                ReelSet[2] with { Text =
                    "Free spins have more potions, and a single one fills a jar. The jars of your bet wait for you." }),
            LinesPage("LINES 1 TO 30", Cells with { Rows = 3 }),
            new("LINES ON SIX ROWS",
                (canvas, area) => PayTablePages.DrawLines(canvas, area, lines, Cells.Rows, Material.Gold)));
    }
}
