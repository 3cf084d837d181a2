/*
 * Makes the multiplier's badges, its light and a small glitter for the bar above the reels, once
 * for each layout. Build passes the three words of a layout with its measures, and BuildLayout
 * puts them into the keys and act names. The badges are drawn by LadderArt.DrawTier, so they have
 * the same colours wherever that is used.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.TimingBonus;

/// <summary>The badges and the light of the multiplier's bar above the reels.</summary>
internal sealed class LadderInMachine() : BonusPackage("ThemeBase", "rovav__themebase__")
{
    protected override void Build()
    {
        BuildLayout("horizonal", "heng", "h", 161, 50);
        BuildLayout("vertical", "shu", "v", 128, 40);
    }

    /// <summary>The game has three words for each of the two layouts.</summary>
    private void BuildLayout(string inBadges, string inAnimations, string inParticles, float width, float badge)
    {
        // These are the steps marked on the ladder's tube, with nothing between 5 and 10. A new
        // step needs a mark there as well.
        foreach (int tier in (int[])[1, 2, 3, 4, 5, 10])
        {
            Sprite($"rovav__themebase__slotsbase__texture__multiplier__{inBadges}__x{tier}", badge, badge, canvas =>
                LadderArt.DrawTier(canvas, SKRect.Create(badge, badge).Shrink(1.5f), tier));
        }
        // The light is centred on 0, 0, so its scaling in the second act spreads evenly to both
        // sides.
        var box = Shapes.Box(0, 0, width, 46);
        Character(FigureKey($"multiplier_{inParticles}"), $"""
            anim dian_jindutiao_zhang_{inAnimations} .8
              light.alpha 0:0 .3:.5 1:0
            anim dian_jindutiao_max_{inAnimations} 2
              light.alpha 0:0 .1:1 .25:.3 .4:1 .55:.3 .7:1 1:0
              light.scale 0:1 .1:1.12 .25:1 .4:1.12 .55:1 .7:1.12 1:1
            """, new Limb("light", box, canvas =>
            {
                using var line = Cuts.Pill(box);
                Neon.Draw(canvas, line, SKColor.Parse("#50f0e0"), 2.5f);
            }));
        Effect($"rovav__themebase__prefabs__particle__prefab__multiplier__multiplier_progress_{inParticles}",
            Glitter(24, 16, 4));
    }
}
