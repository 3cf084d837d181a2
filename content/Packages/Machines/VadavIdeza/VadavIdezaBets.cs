/*
 * Builds the panel on which the player picks one of five bets, with the effects for that choice.
 * Build runs BetButton over the levels 1 to 5 and finishes the panel before it goes to Prefab. The
 * frame of flames is a template of its own, and takes its size from the same Width and Height as
 * the plates, so that it fits them.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>The panel of five bets. The game writes on each button the bet that it selects.</summary>
internal sealed class VadavIdezaBets() : VadavIdezaPackage()
{
    private const int Levels = 5;
    private const float Width = 500;
    private const float Height = 92;

    protected override void Build()
    {
        var panel = Panel("explain", 560, 680,
        [
            Heading("heading", "CHOOSE YOUR BET", 460, 84).At(0, 356),
            .. Enumerable.Range(1, Levels).Select(BetButton),
            Line("line", "THE FLAMES SHOW HOW HIGH YOU BET", 520, 24).At(0, -296),
        ]);
        LetTouchesThrough(panel.Part("bg"));
        Prefab(panel.Has<Engine.Button>(backdrop => backdrop.ShrinksWhenPressed = false).LeadingBack());
        Template(Effects + "fire_frame", Pulsing(Halo("fire_frame", Width, Height), .6f, .6f).With(
            EffectNode("top", Effects + "fire_frame top", Flames(Width, 6, 50)).At(0, Height / 2),
            EffectNode("bottom", Effects + "fire_frame bottom", Flames(Width, 6, 30)).At(0, -Height / 2)));
        Effect(Effects + "choose_bet", Burst("#ffd040"), CashFountain(10));
    }

    /// <summary>
    /// The step of 110 leaves 18 between plates 92 high: level 1 stands at y -210 and level 5 at
    /// 230, with as many ingots as its level.
    /// </summary>
    private GameObject BetButton(int level) =>
        Picture("bet_btn_" + level, Sprite(Texture("bet_" + level), Width + 20, Height + 20, canvas =>
            {
                Theme.Cabinet.DrawPlate(canvas, SKRect.Create(10, 10, Width, Height), Material.Jade);
                for (int ingot = 0; ingot < level; ingot++)
                {
                    Riches.DrawIngot(canvas, new SKPoint(70 + ingot * 42, 58), 76);
                }
            }))
            .Has<Engine.Button>().At(0, -320 + level * 110)
            .With(Label("bet", "10,000", 200, 56, TextStyle.Gold.At(48)).At(134, 0));
}
