/*
 * Builds three panel templates: two small boards, for a new level and for a new game, and a big
 * one over a darkened screen. The small ones share Banner and its DropAnimator, while the big one
 * has a layout and a LeaveAnimator of its own. Several images have no picture here and some labels
 * no text, so a panel has to be filled in before it is shown. The animators close on different
 * values of the integer "popup", 1 for the small panels and -1 for the big one, so whatever closes
 * a panel must set the value of its kind.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>Panels of a new level. The small ones hang down from the level bar, the big one takes the screen.</summary>
internal sealed class LevelUp : Celebration
{
    /// <summary>
    /// The ribbon of the title is 340 wide, so it stands out 5 units beyond the board on each side.
    /// </summary>
    private const float SmallWidth = 330;

    protected override void Build()
    {
        // Parts are listed from back to front: the rays, the star on them, then the number on the
        // star. The vip image gets its picture elsewhere.
        Template(Prefabs + "small_level_up_panel", Node("small_level_up_panel").With(Banner(
            "LEVEL UP",
            Picture("rays", Rays(300)).At(0, 82),
            Star(140).At(0, 80),
            Label("level_label", "2", 80, 56, TextStyle.Gold.At(50)).At(0, 74),
            Picture("coin", CoinPicture(52)).At(-92, -18),
            Label("you_got_text", "0", 170, 54, TextStyle.Gold.At(46)).At(26, -18),
            Node("vip", 44, 44).Has<Image>(image => image.IsTouchable = false).At(-62, -70),
            Label("vip_points", "0", 110, 36, TextStyle.Body.At(30)).At(12, -70),
            Button("close_btn", "COLLECT", Material.Emerald, 210, 66).At(0, -136))));

        // The icon has no picture yet; KeepAspect lets one of any shape fit the 190 by 190 node
        // without being stretched.
        Template(Prefabs + "unlocked_theme_panel", Node("unlocked_theme_panel").With(Banner(
            "NEW GAME",
            Picture("rays", Rays(300)).At(0, 18),
            Node("unlocked_theme_icon", 190, 190)
                .Has<Image>(image => (image.KeepAspect, image.IsTouchable) = (true, false)).At(0, 24),
            Button("play_button", "PLAY", Material.Emerald, 210, 66).At(0, -128))));

        BuildBig();
    }

    /// <summary>
    /// The size is part of the name, so rays of another size get a sprite of their own. Both small
    /// panels ask for 300 and so share one name, which is right only as long as the drawing depends
    /// on nothing but the size.
    /// </summary>
    private Sprite Rays(float size) =>
        Ui($"rays_gold_{size}", size, size, canvas => InterfaceArt.DrawRays(canvas, size, Material.Amber));

    private GameObject Star(float size) => Picture("star", Ui($"level_star_{size}", size + 20, size + 20, canvas =>
    {
        // For a size of 140 the picture is 160 wide and the star reaches from 16 to 144 across and
        // from 14 to 140 down. What is left around it holds the rim and the outline.
        using var star = Shapes.FromSvg(Shapes.Star, SKRect.Create(16, 14, size - 12, size - 14));
        Solid.Draw(canvas, star,
            new SolidStyle(Material.Violet)
            {
                Rim = Material.Gold,
                RimWidth = 8,
                Bevel = 12,
                OutlineWidth = 3,
                Gloss = .3f,
            });
    })).Untouchable();

    /// <summary>A board that drops down from the level bar and is pulled up again.</summary>
    private GameObject Banner(string title, params GameObject[] parts) =>
        Board("board", SmallWidth, 410, BoardStyle.Violet).At(0, -15)
            .With(Ribbon("title", title, 340, Material.Rose).At(0, 197))
            .With(parts)
            .Has<Animator>(animator => animator.Data = DropAnimator());

    /// <summary>
    /// Y points up here: the board starts 520 above its place, drops 22 below it, rebounds to 8
    /// above and settles at 0. On closing it first dips by 18, then leaves upward, and stays opaque
    /// until .6 of the way so that the pull is seen.
    /// </summary>
    private AnimatorData DropAnimator() => Animator(new AnimatorData("animators/drop")
    {
        States =
        [
            new AnimatorState("open", .5f,
                new AnimatorMove("", AnimatedProperty.Y, (0, 520), (.6f, -22), (.82f, 8), (1, 0))),
            new AnimatorState(
                "close",
                .4f,
                new AnimatorMove("", AnimatedProperty.Y, (0, 0), (.25f, -18), (1, 560)),
                new AnimatorMove("", AnimatedProperty.Alpha, (0, 1), (.6f, 1), (1, 0)))
            {
                // Ties the state to "popup" being 1; "open" has no such condition.
                Integer = "popup",
                Value = 1,
            },
        ],
    });

    private void BuildBig()
    {
        const float width = 690;
        // Hidden from the start, so something else must show it when the prize is doubled. It is
        // added as the last part and lies over the others, in the board's upper right corner.
        var boom = Picture("2_1", Ui("level_double", 150, 150, canvas =>
        {
            InterfaceArt.DrawRays(canvas, 150, Material.Rose);
            HouseStyle.BonusNumbers.Draw(canvas, "x2", SKRect.Create(24, 44, 102, 62));
        })).At(268, 158).Scaled(.8f).Turned(-10).Hidden();
        // The shade sits on the outer node and the animator on ani_main inside it, so the panel
        // grows, shrinks and fades while the darkness keeps its size and strength. The four Facts
        // stand 153 to either side of the middle, which leaves 16 units between displays 290 wide;
        // 7_1 is added after them because it lies on the display of text_7.
        Template(Prefabs + "big_level_up_panel", Node("big_level_up_panel", 4000, 4000)
            .Has<Shade>(shade => shade.Color = new Color(.04f, 0, .1f, .78f))
            .With(Node("ani_main").Has<Animator>(animator => animator.Data = LeaveAnimator()).With(
                PrizeBeams(.8f).At(0, 150),
                EffectNode("fireworks", Prefabs + "level_fireworks",
                    Firework("gold", "#ffd060", .3f, 2.1f), Firework("rose", "#ff70c0", 1.2f, 2.1f),
                    Glitter(680, 560, 16)).At(0, 120),
                Board("board", width, 560, BoardStyle.Violet).At(0, -54),
                Ribbon("title", "LEVEL UP", 480).At(0, 214),
                Star(176).At(-206, 104),
                Node("level", 0, 0).At(-206, 109).With(Label("text_1", "10", 110, 70, TextStyle.Gold.At(66))),
                Label("words", "YOU WIN", 330, 40, TextStyle.Title.At(32)).At(92, 140),
                Label("text_3", "", 390, 72, TextStyle.Gold.At(62)).At(92, 84),
                Fact("text_4", -153, -38), Fact("text_5", 153, -38), Fact("text_6", -153, -134),
                Fact("text_7", 153, -134),
                Node("7_1", 52, 52).Has<Image>(image => image.IsTouchable = false).At(52, -134),
                Button("button_8", "COLLECT", Material.Emerald, 290, 92).At(0, -246),
                boom)));
    }

    /// <summary>What the level brings: two lines on a display.</summary>
    private GameObject Fact(string name, float x, float y) => Display(name + "_bg", 290, 90, Material.Violet)
        .Untouchable().At(x, y)
        .With(Label(name, "", 250, 76, TextStyle.Button.At(27)));

    /// <summary>
    /// The panel is opaque at .3, before it overshoots to 1.08 at .5, so the bounce is seen in
    /// full. On closing it swells to 1.08 once more and begins to fade only at .5, while it shrinks
    /// to .2.
    /// </summary>
    private AnimatorData LeaveAnimator() => Animator(new AnimatorData("animators/level_up")
    {
        States =
        [
            new AnimatorState(
                "open",
                .5f,
                new AnimatorMove("", AnimatedProperty.Scale, (0, .3f), (.5f, 1.08f), (.78f, .98f), (1, 1)),
                new AnimatorMove("", AnimatedProperty.Alpha, (0, 0), (.3f, 1))),
            new AnimatorState(
                "close",
                .4f,
                new AnimatorMove("", AnimatedProperty.Scale, (0, 1), (.3f, 1.08f), (1, .2f)),
                new AnimatorMove("", AnimatedProperty.Alpha, (0, 1), (.5f, 1), (1, 0)))
            {
                // Not the 1 of the small panels: a value of 1 does not close this one.
                Integer = "popup",
                Value = -1,
            },
        ],
    });
}
