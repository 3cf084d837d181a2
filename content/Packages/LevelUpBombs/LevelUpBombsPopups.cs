/*
 * Builds the small windows around the promotion: the collecting panel, the description of a gift,
 * and the tags and pop-ups at the level bar. Items feeds the reward templates of both the panel
 * and the description, and its length sets how many groups the description has. The pop-ups are
 * put together from shared rows (Experience, Reward, Boost, GiftsButton), and Catcher gives them
 * and the description their root.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Content.Packages.GameBase;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.LevelUpBombs;

/// <summary>A gift's description and its collection, and what the hint at the level bar shows.</summary>
internal sealed class LevelUpBombsPopups : LevelUpBombsPackage
{
    private const string Hints = "level_up_hint";

    /// <summary>VIP points have a sign of their own in the place of an icon.</summary>
    private static readonly (string Name, string Icon, string Word)[] Items =
    [
        ("coins_item", "money-bag", "COINS"), ("xp_boost_item", "rocket", "DOUBLE XP"),
        ("vip_points_item", "", "VIP POINTS"),
    ];

    protected override void Build()
    {
        Publish("collect_panel", ClaimPanel("fab_claim_bonus", "LEVEL GIFT", most: 3));
        ClaimRays(FigureKey("claim_rays"));
        Publish("level_up_bombs", Description());
        foreach (var (name, icon, word) in Items)
        {
            // Both templates carry the same name, and only the folder that Publish puts before it
            // keeps their keys apart: publicbase__prefabs__collect_panel__coins_item and
            // publicbase__prefabs__level_up_bombs__coins_item.
            Publish("collect_panel", RewardItem(name));
            Publish("level_up_bombs", Node(name).With(
                Picture("icon", icon.Length > 0 ? Icon($"publicbase__texture__small_{icon}", icon, 48) : VipTiers.Points)
                    .Sized(48, 48).At(-80, 0),
                Label("label", "", 150, 32, TextStyle.Gold.At(30)).At(26, 9),
                Label("word", word, 150, 18, Waterworks.Pale.At(16)).At(26, -15)).Untouchable());
        }

        Publish(Hints, Tag("level_up_bombs_label", Material.Aqua, "label", "LEVEL GIFTS"));
        Publish(Hints, Tag("level_up_bombs_time_left", Material.Aqua, "time_left_text", ""));
        Publish(Hints, Tag("double_xp_label", Material.Rose, "label", "DOUBLE XP"));
        Publish(Hints, Tag("double_xp_time_left", Material.Rose, "time_left_text", ""));
        // Odd numbers show the missing experience and even ones the double XP; 1 and 2 also have
        // the button to the gifts, 3 and 4 don't.
        Publish(Hints, Pop(1, Experience(), Reward(), GiftsButton()));
        Publish(Hints, Pop(2, Boost(), Reward(), GiftsButton()));
        Publish(Hints, Pop(3, Experience(), Reward()));
        Publish(Hints, Pop(4, Boost(), Reward()));
    }

    /// <summary>A root that closes at a press anywhere.</summary>
    private static GameObject Catcher(string name) =>
        Backdrop(name, 0).Has<Engine.Button>(button => button.ShrinksWhenPressed = false);

    private static GameObject Line(string caption, string label) => Node("line").With(
        Label("caption", caption, 280, 24, Waterworks.Pale.At(20)).At(0, 18),
        Label(label, "", 280, 36, TextStyle.Gold.At(32)).At(0, -12));

    private static GameObject Experience() => Line("XP TO THE NEXT LEVEL", "ex_label");

    private static GameObject Reward() => Line("THE NEXT LEVEL PAYS", "reward_label");

    private GameObject Boost() => Node("boost").With(
        Picture("icon", Icon("publicbase__texture__small_rocket", "rocket", 48)).At(-116, 0).Untouchable(),
        Label("words", "Every spin earns\ndouble XP now!", 220, 60, Waterworks.Pale.At(24)).At(20, 0));

    private GameObject GiftsButton() => Key("level_up_btn", "SEE THE GIFTS", Material.Emerald, 250, 54);

    /// <summary>Its plates hang below the chest, on which the game puts "bg".</summary>
    private GameObject Description()
    {
        const float row = 58;
        var bg = Node("bg");
        // One hidden group for each possible number of rewards, so that the rows are centered for
        // that number. With two, the plate is 2 * 58 + 26 = 142 high and its rows lie at 29 and
        // -29; with three it is 200 and they lie at 58, 0 and -58. The upper edge stays at -48 in
        // each case, as the middle moves down by half the height.
        for (int count = 1; count <= Items.Length; count++)
        {
            float height = count * row + 26;
            bg.With(Riveted($"item_group_{count}", 240, height).At(0, -48 - height / 2).Hidden()
                .With([.. Enumerable.Range(1, count)
                    .Select(item => Node($"item_{item}").At(0, ((count + 1) / 2f - item) * row))]));
        }
        return Catcher("reward_desc_panel").With(bg);
    }

    /// <summary>
    /// The sprite's name holds nothing but the color, so the label and the time in one color name
    /// the same picture. Size and drawing must then depend on the color alone.
    /// </summary>
    private GameObject Tag(string name, Material color, string label, string text) =>
        Drawn(name, "hint_" + color.Name, 124, 23, (canvas, box) =>
                Plaque.DrawGlossy(canvas, box, Cuts.Pill, Material.Gold, 2, color.Darker(.12f)))
            .With(Label(label, text, 106, 19, TextStyle.Button.At(16)));

    /// <summary>It hangs from its upper edge.</summary>
    private GameObject Pop(int number, params GameObject[] rows)
    {
        // Three rows make a plate 3 * 72 + 26 = 242 high with rows at 72, 0 and -72; two make 170,
        // with rows at 36 and -36.
        const float row = 72;
        var bg = Riveted("bg", 320, rows.Length * row + 26)
            .With([.. rows.Select((part, index) => part.At(0, ((rows.Length - 1) / 2f - index) * row))]);
        bg.Pivot = new Vector2(.5f, 1);
        return Catcher($"level_up_bomus_hint_pop_{number}").With(bg);
    }
}
