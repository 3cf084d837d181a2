/*
 * Registers the pictures, figures, sprays, animator and sounds that the daily tasks look up by
 * key. Build does it in one pass, and Beckoner makes four of the figures from one shared motion
 * script, Beckoning. Figures meet their users by name alone: the key from FigureKey must match the
 * one that the page and the popups hand to Actor, and the act they ask for, beckon or rest, must
 * be a motion in the script.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.DailyTasks;

/// <summary>The rewards' pictures, and all that moves or sounds.</summary>
internal sealed class DailyTaskEffects : DailyTaskPackage
{
    /// <summary>
    /// Template and Effect take the whole key, so this prefix is joined by hand. Publish would put
    /// the prefix for prefabs there instead.
    /// </summary>
    private const string Sprays = "dailytask__particle__prefab__";

    /// <summary>
    /// Its first moment is still and without light, since the game freezes it there while it isn't due.
    /// </summary>
    private const string Beckoning = """
        anim beckon 1.6 loop
          body.scale  0:1 .12:1.1,.88 .3:1.08,1.16~out .5:1 1:1
          body.move   0:0,0 .12:0,4 .3:0,-14~out .5:0,0~in 1:0,0
          body.rotate 0:0 .5:0 .6:-9 .7:9 .8:-5 .9:0 1:0
          rays.alpha  0:0 .2:1 .8:1 1:0
          rays.rotate 0:0 1:60~linear
        anim rest 3 loop
          body.rotate 0:0 .7:0 .76:-7 .82:7 .88:-4 .94:0 1:0
        """;

    protected override void Build()
    {
        // The type names the texture, while Reward in the base class picks a kind by its index, so
        // both the names and the order of Kinds matter.
        foreach (var (type, _, draw) in PrizeArt.Kinds)
        {
            // Texture adds a margin: a drawing of 104 by 104 lands in a sprite of 116 by 116, with
            // 6 free on the left and right, 5 above and 7 below.
            Texture(type, 104, 104, draw);
        }
        Texture("spin_stars", 130, 130, (canvas, box) => DailyTaskStyle.DrawStar(canvas, box));
        Publish(Picture("reward", Texture("coins", 130, 130, PrizeArt.DrawCoins))
            .With(Label("count", "", 210, 62, TextStyle.Gold.At(58)).At(0, -100)).Untouchable());

        Character(FigureKey("courier"), Courier.Acts, Courier.Limbs);
        Beckoner("star", 104, 100, (canvas, box) => DailyTaskStyle.DrawStar(canvas, box));
        Beckoner("gift", 92, 92, Motif.Icon("wrapped-gift").Draw);
        Beckoner("wheel", 92, 92, PrizeArt.DrawWheel);
        Beckoner("chest", 146, 142, PaidChest.DrawOpen);

        Template(Sprays + "caidai", Node("caidai").With(Sparks(
            "ribbons", Confetti(700, "#ffd84a", 9), Confetti(700, "#ff70d0", 9), Confetti(700, "#62eee6", 9))
            .At(0, 330)));
        Effect(Sprays + "suo_jiesuo", Halo(140, "#ffe890"), Burst("#ffd060", 14));
        Effect(Sprays + "collect_dianji", Halo(240, "#c0ffd0", life: .5f), Burst("#80ffa0", 18));
        // The first state overshoots to 1.1 of the height before it settles at 1. The second folds
        // the height to 0 once the integer "finished" is 1.
        Animator(new AnimatorData("dailytask__particle__animation__xiatiao_controller")
        {
            States =
            [
                new AnimatorState("drop", .3f,
                    new AnimatorMove("", AnimatedProperty.ScaleY, (0, 0), (.7f, 1.1f), (1, 1))),
                new AnimatorState("lift", .2f,
                    new AnimatorMove("", AnimatedProperty.ScaleY, (0, 1), (1, 0))) { Integer = "finished", Value = 1 },
            ],
        });
        Clips(("bgm", "starlight"), ("open", "panel-open"), ("tick", "ticked"), ("done", "feature-won"),
            ("reward", "reward"),
            ("collect", "prize-collect"), ("unlock", "unlocked"));
    }

    /// <summary>
    /// The limbs have to be called "rays" and "body", because the tracks of Beckoning address them
    /// so. The rays begin hidden, and "rest" has no track that would light them.
    /// </summary>
    private void Beckoner(string name, float width, float height, Action<SKCanvas, SKRect> draw)
    {
        var (box, light) = (Shapes.Box(0, 0, width, height), Shapes.Square(default, width * .9f));
        Character(
            FigureKey(name),
            Beckoning,
            new Limb("rays", light,
                canvas => Rays.Draw(canvas, default, light.Right, 12, SKColor.Parse("#e0ffe090"), softness: 2))
            {
                AddsLight = true,
            }.Hidden(),
            new Limb("body", box, canvas => draw(canvas, box)));
    }
}
