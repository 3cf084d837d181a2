/*
 * Publishes the popups and small floating parts of the daily tasks: the introduction, the offer of
 * the pass, the season chest, a reward to collect, a reward's tile, a plate for descriptions and a
 * full-screen patch. Most popups go through Popup, which hangs a board with a heading on a veil
 * and gives it the opening and closing motion of Springing. The introduction builds its own board
 * and has no such motion. Nothing here reacts to a press: the buttons just carry the names by
 * which they are found.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.DailyTasks;

/// <summary>What opens over the page. Each is narrow enough for a portrait screen.</summary>
internal sealed class DailyTaskPopups : DailyTaskPackage
{
    protected override void Build()
    {
        Publish(Introduction());
        Publish(Offer());
        Publish(SeasonChest());
        // The light comes first and so shines from behind. The node "1_1" is empty and marks the
        // place of the reward.
        Publish(Popup("collect_task", "PASS REWARD", 560, 500, DailyTaskStyle.Midnight,
            Light("light", 440).At(0, 34),
            Node("1_1").At(0, 46),
            Key("button_2", "COLLECT", Material.Emerald, 260, 76).At(0, -176)));
        Publish(PassItem());
        // It has no veil or layer of its own, so its order follows from where it is placed.
        Publish(Plate("describe", 280, 96, DailyTaskStyle.Midnight)
            .With(Label("describe_text", "", 250, 80, DailyTaskStyle.Moonlit.At(24))));
        // At 3050 it lies over the page, at 3000, and under the popups, at 3100. A press beside an
        // open plate thus lands on the patch and not on the page.
        Publish(Patch("btn_full", 5000, 5000).LeadingBack().Layer(PageOrder + 50).Untouchable(exceptItself: true));
    }

    private static GameObject Explanation(string text, float y) =>
        Label("words", text, 570, 110, DailyTaskStyle.Moonlit.At(28)).At(0, y);

    /// <summary>
    /// The board has to be called "bg_frame_1", since the moves in Springing look for that name.
    /// The sign is added after the parts, so the heading stays on top where they overlap.
    /// </summary>
    private GameObject Popup(
        string name, string heading, float width, float height, Material cloth, params GameObject[] parts) =>
        Veil(name, .78f).With(Springing(StarBoard("bg_frame_1", width, height, cloth).With(parts)
            .With(Sign(heading, 400, Material.Amber, 72).At(0, height / 2 - 2))));

    /// <summary>
    /// The four lessons lie on the same spot and all start hidden, so one has to be shown for the
    /// popup to have any content. The arrows and the cross belong to the board and stay while the
    /// lessons change.
    /// </summary>
    private GameObject Introduction() =>
        Veil("introduce", .78f).With(StarBoard("bg_frame", 660, 560, DailyTaskStyle.Midnight).With(
            Sign("HOW TO PLAY", 400, Material.Amber, 72).At(0, 278),
            Lesson(0, "Three tasks wait each day, one after the other. Spin in any machine to finish them.",
                Task("Spin 30 times", 1).At(-10, 176), Task("Win 10 times", 1).At(14, 96),
                Task("Reach the next level", 0).At(-6, 16)),
            Lesson(1, "The super task runs beside them, and a harder one follows it. Every task pays coins and stars.",
                Mascot("cheer", .85f).At(-170, 84), Reward(0, 130).At(44, 90), Star(126).At(200, 94)),
            Lesson(2, "Stars fill the meter. Beyond 1,000 a gift of coins is yours, and at 2,000 a bonus wheel.",
                Node("gift").At(-130, 96).Scaled(1.5f).With(Actor("figure", FigureKey("gift"), "beckon")),
                Node("wheel").At(130, 96).Scaled(1.5f).With(Actor("figure", FigureKey("wheel"), "beckon"))),
            Lesson(3, "Stars also climb the season pass. Its lower row is free, and the pass unlocks the upper.",
                Chest("free", FreeChest, 170).At(-140, 70), Chest("paid", PaidChest, 220, isOpen: true).At(120, 104)),
            ArrowButton("btn_left", isLeft: true).At(-150, -216),
            ArrowButton("btn_right", isLeft: false).At(150, -216),
            CloseButton("btn_close").At(314, 264)));

    /// <summary>
    /// The page counts from 0 in the node's name and from 1 in the label, so page 0 is "content_0"
    /// and reads "1 / 4". The 4 is fixed text and has to follow the number of lessons.
    /// </summary>
    private static GameObject Lesson(int page, string text, params GameObject[] pictures) =>
        Node($"content_{page}").Hidden().With(pictures).With(
            Explanation(text, -106), Label("page", $"{page + 1} / 4", 120, 40, TextStyle.Gold.At(32)).At(0, -214));

    /// <summary>
    /// Only whether ticks is above 0 counts. Otherwise the child is null, and the slip has no tick.
    /// </summary>
    private GameObject Task(string text, int ticks) => Slip(440, 66).With(
        Label("text", text, 300, 40, DailyTaskStyle.Ink.At(28)).At(-20, 0), ticks > 0 ? Tick("tick", 64)
            .At(176, 6) : null);

    /// <summary>
    /// The kinds fill a grid of three columns, 190 apart, with rows 120 apart. Index 4 gives column
    /// 1 and row 1, so it lies at 0, -124. A seventh kind would start a row at -244, on top of the
    /// button at -246.
    /// </summary>
    private GameObject Offer() => Popup("spinpass_paidpage", "SEASON PASS", 660, 600, DailyTaskStyle.Berry,
        [
            Light("light", 300).At(-190, 140),
            Chest("chest", PaidChest, 190, isOpen: true).At(-190, 146),
            Label("words", "Unlock the upper row: a richer reward at every step, even those behind you!",
                350, 170, DailyTaskStyle.Moonlit.At(29)).At(112, 146),
            .. PrizeArt.Kinds.Select((kind, index) => Reward(index, 80).At((index % 3 - 1) * 190, -4 - index / 3 * 120)
                .With(Label("name", kind.Name, 170, 24, TextStyle.Gold.At(21)).At(0, -54))),
            Button("button_6", "", Material.Emerald, 360).At(0, -246)
                .With(Label("text_6", "", 300, 52, TextStyle.Button.At(38)).At(0, 3)),
            CloseButton("button_7").At(314, 284),
        ]);

    /// <summary>
    /// The explanation is built with an empty text under the name "words", ready to be filled. The
    /// sparks follow the chest and so glitter in front of it.
    /// </summary>
    private GameObject SeasonChest() => Popup("season_chest", "SEASON CHEST", 660, 540, DailyTaskStyle.Midnight,
        Light("light", 440).At(0, 60),
        Chest("chest", PaidChest, 260, isOpen: true).At(0, 80),
        Sparks("treasure", Glitter(380, 260, 12)).At(0, 80),
        Explanation("", -150),
        CloseButton("button_3").At(314, 254));

    private GameObject PassItem()
    {
        // Called for its effect alone: it registers the paid frame under its texture name. The
        // tile starts with the free frame, and both have the same size, so one can replace the
        // other.
        Frame("spinpass_kuang_02", DailyTaskStyle.Berry, Material.Gold);
        return Picture("reward_pass", Frame("kuang_03", Material.Sapphire, Material.Silver)).With(
            Picture("reward_image", null).At(0, 48).Scaled(1.2f),
            Label("reward_count", "", 210, 56, TextStyle.Gold.At(52)).At(0, -50),
            Label("reward_unit", "", 210, 28, DailyTaskStyle.Moonlit.At(23)).At(0, -96)).Untouchable();

        Sprite Frame(string name, Material color, Material rim) => Texture(name, 250, 270, (canvas, box) =>
            Plaque.Draw(canvas, box, Cuts.Round(28), rim, 8, () => Plaque.FillWithRays(canvas, box, color)));
    }
}
