/*
 * Puts together the board on which bubbles are picked, the popups that open and close the
 * features, and the pages of the pay table. BuildPickBoard makes the board that BuildPool hands
 * out. BuildPopups lists the popups: Announcement and Won supply the common layouts for starts and
 * results, and both measure from the board's height so that heading and guest sit on its upper
 * edge. BuildPayTable writes its texts from the machine's facts and the reel set, and draws the
 * symbols page apart from the others.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RedevidUrozud.RedevidUrozudLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RedevidUrozud;

// The board of the picks, the popups and the pay table.
internal sealed partial class RedevidUrozud
{
    /// <summary>How far the game lifts the buttons that turn the pages.</summary>
    private const float ButtonsUp = 75;

    private GameObject BuildPickBoard()
    {
        // The five points are spread around the middle, 122 apart from -244 to 244, and every
        // second one lies 24 lower, so that the bubbles don't start in a straight line.
        var area = Node("bubble_create_area").At(0, -520);
        for (int point = 0; point < 5; point++)
        {
            area.With(Node($"pos_{point}").At((point - 2) * 122, point % 2 * -24));
        }
        var background = Picture("background",
            Background(Texture("pick_background"), new MachineGame("pick", Free, Cells)));
        // Takes the touches that miss a bubble, so that they don't reach what lies behind the
        // board. It comes first among the children, under everything that is to be touched.
        background.Get<Image>()!.IsTouchable = true;
        var jackpots = JackpotBar(Free).At(0, Cells.Y);
        return Node("pick_bubble_panel").With(
            background,
            Weather("pick_drift", DriftingBubbles(700, 1200, 4)),
            Prop("pick_fan", 460, 300, (canvas, box) => Nacre.DrawFan(canvas, box.Shrink(20))).At(0, 258),
            Node("Mermaid").At(0, 250),
            jackpots,
            Node("pick_count_frame").At(0, 76).With(
                Prop("pick_plate", 360, 84, (canvas, box) =>
                {
                    Theme.Cabinet.DrawPlate(canvas, box.Shrink(14), Material.Rose);
                    // The words are centred at 150 on a plate 360 wide, left of its middle at 180.
                    // That leaves room on the right for the count, whose label sits 98 from the
                    // middle, at 278.
                    Theme.PlainWords.DrawByInk(canvas, "PICKS LEFT", Shapes.Box(150, 42, 170, 22));
                }),
                Label("pick_count", "0", 90, 56, TextStyle.Gold.At(50)).At(98, 0)).Untouchable(),
            Prop("hint", 420, 50,
                (canvas, box) => Theme.PlainWords.DrawByInk(canvas, "TAP THE BUBBLES!", Shapes.Box(210, 25, 330, 28)))
                .At(0, 12),
            Node("pick_a_bubble").At(0, -120),
            area);
    }

    /// <summary>
    /// Names of labels and buttons differ between popups, as with "button_4" and "button_5", so Won
    /// takes them as arguments; keep each as it is. The super game's start is laid out by hand
    /// because it has the throne and the shells in place of the mermaid and a number.
    /// </summary>
    private GameObject[] BuildPopups() =>
    [
        Announcement("free_spin_start", "FREE SPINS", 330,
            Node("2").At(0, 62).With(Label("text_2", "8", 300, 130, TextStyle.Gold.At(126))),
            Line("hint", "THE GROTTO IS FULL OF BUBBLES", 480, 25).At(0, -38),
            CabinetButton("button_4", "START").At(0, -112)),
        WithBeams(FeaturePopup("super_free_start", "bg", "board", 540, 350,
            Throne(350),
            Heading("heading", "SUPER FREE SPINS", 500, 100).At(0, 188),
            Picture("shells", Sprite(Texture("ten_shells"), 500, 146, canvas =>
            {
                for (int shell = 0; shell < 10; shell++)
                {
                    // Two rows of five: the remainder gives the column and the whole division the
                    // row. Shell 7 lands at x 66 + 2 * 92 = 250 and y 40 + 66 = 106.
                    Nacre.DrawScallop(canvas, Shapes.Box(66 + shell % 5 * 92, 40 + shell / 5 * 66, 80, 60),
                        Material.Gold);
                }
            })).At(0, 62),
            Line("suits", "NO CARD SUITS ON THE REELS", 480, 26).At(0, -30),
            Line("average", "PAID AT YOUR AVERAGE BET", 440, 22).At(0, -64),
            CabinetButton("button_4", "START", Material.Rose).At(0, -126))),
        WithBeams(Won("free_spin_end", "text_2", "button_4", "MOONLIT WIN", MermaidBehind)),
        WithFireworks(Won("super_free_end", "text_3", "button_4", "GOLDEN TIDE", Throne)),
        Announcement("bubble_start", "PEARL PICKS", 330,
            Node("3").At(0, 62).With(Label("text_3", "6", 300, 130, TextStyle.Gold.At(126))),
            Line("picks", "BUBBLES TO POP - A SHELL ENDS THE GAME", 500, 23).At(0, -38),
            CabinetButton("button_4", "START").At(0, -112)),
        WithBeams(Won("Bubble_end", "text_3", "button_5", "LUCKY POP", MermaidBehind)),
        MoreFreeSpins(),
    ];

    /// <summary>The mermaid waves from behind the upper edge.</summary>
    private GameObject Announcement(
        string name, string heading, float height, params ReadOnlySpan<GameObject?> parts) =>
        FeaturePopup(name, "bg", "board", 540, height,
            [MermaidBehind(height), Heading("heading", heading, 440, 84).At(0, height / 2 + 17), .. parts]);

    /// <param name="guest">Who looks over the upper edge of a board of this height.</param>
    private GameObject Won(string name, string label, string button, string heading, Func<float, GameObject> guest)
    {
        // One height serves the board, the guest and the heading, which lands at 320 / 2 + 17 =
        // 177, across the upper edge. The guest is passed as a function because its place depends
        // on this number.
        const float height = 320;
        return FeaturePopup(name, "bg", "board", 540, height,
        [
            guest(height),
            Heading("heading", heading, 440, 84).At(0, height / 2 + 17),
            Line("won", "YOU HAVE WON", 300, 26).At(0, 90),
            .. Amount("plate", label, 14),
            CabinetButton(button, "COLLECT").At(0, -102),
        ]);
    }

    /// <summary>
    /// An empty node that only marks the place: for a board 330 high it lies at 165 + 168 = 333.
    /// </summary>
    private static GameObject MermaidBehind(float height) => Node("mermaid_animation").At(0, height / 2 + 168);

    /// <summary>In the super game she holds court before a shell with a golden rim.</summary>
    private GameObject Throne(float height) => Node("throne").At(0, height / 2).With(
        Prop("throne", 680, 400, (canvas, box) => Nacre.DrawFan(canvas, box.Shrink(26), rim: Material.PolishedGold))
            .At(0, 196),
        Actor("mermaid", Figures + "mermaid_icon", "loop").Scaled(1.2f).At(0, 196),
        Actor("jellyfish_left", Figures + "jellyfish", "drift").At(-270, 90),
        Actor("jellyfish_right", Figures + "jellyfish", "drift").At(270, 90));

    private void BuildPayTable()
    {
        var data = Facts.Data;
        // The values keep the order of the data, and the text of the picks page reads the first
        // three as the prizes for 3, 4 and 5 reels. Fewer than three entries would fail there, and
        // another order would print wrong numbers.
        string[] picks = [.. data["picks"]!.AsObject().Select(pick => $"{pick.Value}")];

        // Symbols 2, 11 and 0 get pages of their own with longer texts. The "with" copies an
        // entry, so the reel set keeps its short text for other uses.
        PayTable(
            isPortrait: true,
            "rovav__redevidurozud__paytable__paytable_bottom",
            "rovav__redevidurozud__paytable__{0}",
            drop: -ButtonsUp,
            Page(
                "BUBBLES",
                ReelSet[2] with { Text =
                    "A pearl under a bubble wins what the bubble shows, in coins or as a jackpot. "
                        + "One bubble can pay many pearls." },
                new(DrawRisingBubbles, "Bubbles rise by one cell with each spin, and stay when you leave. If you "
                    + "raise the bet, fewer pearls land under older bubbles.")),
            Page(
                "PEARL PICKS",
                ReelSet[11] with { Text =
                    $"On 3, 4 or 5 reels it wins {picks[0]}, {picks[1]} or {picks[2]} picks. "
                        + "Each bubble that you pop pays." },
                new((canvas, _, _) => Nacre.DrawScallop(canvas, new SKRect(20, 26, 160, 140), Material.Gold),
                    "A golden shell ends the picks early, with a large prize.")),
            Page(
                "FREE SPINS",
                ReelSet[0] with { Text = ReelSet[0].Text + " They have bubbles of their own, and can be won again." },
                new(
                    (canvas, _, _) => Nacre.DrawScallop(canvas, new SKRect(20, 26, 160, 140), Nacre.Blush),
                    $"At {Facts.Coins("superFrom")} or more, each free game opens a shell. The tenth is super: "
                        + "no card suits. It pays at your average bet, or at the average of the ten if that is lower.")),
            LinesPage("LINES", Cells));

        // The game counts the pages from 0.
        var page = PayTablePages.Portrait;
        // Page 0 is made here, outside the call above. The range ends before 11, so it shows
        // symbols 3 to 10. The height grows by 2 * 75 = 150; a picture placed by its middle
        // thereby gains 75 at the top, as much as the buttons are lifted.
        Sprite("rovav__redevidurozud__paytable__0", page.Width, page.Height + 2 * ButtonsUp, canvas =>
            PayTablePages.Draw(canvas, page, Theme, Page("SYMBOLS", [.. ReelSet[3..11]])));
    }

    private static void DrawRisingBubbles(SKCanvas canvas, MachineTheme theme, SKRect cell)
    {
        Nacre.DrawPearl(canvas, new SKPoint(64, 118), 32);
        // Shares its centre with the pearl and is drawn after it, so the film lies over the pearl.
        // The second bubble's centre is about 93 away and the radii add up to 92, so the two just
        // stay apart.
        Nacre.DrawBubble(canvas, new SKPoint(64, 118), 52);
        Nacre.DrawBubble(canvas, new SKPoint(128, 50), 40, "#ffb0e0");
        theme.LoudWords(Material.Ruby).DrawByInk(canvas, "50K", Shapes.Box(128, 50, 56, 26));
    }
}
