/*
 * Builds the light around the display of the total win, in two variants, together with their
 * particle effects, the rising amount and the dark ground behind it. Ring and Flare draw small
 * square sprites that Sliced stretches around a holder of any size. Reach ties them together: the
 * art is drawn that far inside its sprite and the node grows that far beyond its holder, so the
 * line ends up on the holder's edge.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>Light around the display of the total win, and the gold amount that rises from it.</summary>
internal sealed class SmallWins : Celebration
{
    /// <summary>How far the light reaches over the display.</summary>
    private const float Reach = 14;

    protected override void Build()
    {
        // The ending goes into the template names and the orientation into the effect names. The
        // width sets the spread: 400 gives glitter 420 wide for a small win, and 480 wide with
        // coin streams of 320 and 280 for a middle one.
        foreach (var (ending, orientation, width) in ((string, string, float)[])[("h", "heng", 400), ("v", "shu", 420)])
        {
            // The two rings get different fade times, so they do not pulse in step.
            Template(Prefabs + "miniwin_v2_" + ending, Node("miniwin").Stretch().With(
                Ring("frame", 1)
                    .Script("VELKRovav.Flash", ("fadeInTime", .28f), ("fadeOutTime", .28f), ("minAlpha", .35f)),
                Ring("frame_light", .5f).Script("VELKRovav.Flash", ("fadeInTime", .5f), ("fadeOutTime", .2f))));
            Effect(Particles + "small_win_" + orientation, Glitter(width + 20, 90, 26));
            Effect(Particles + "middle_win_" + orientation,
                CoinStream("far", width * .8f, .1f, .6f, 12), CoinStream("near", width * .7f, .4f, 1, 9),
                Glitter(width + 80, 160, 22));
            // Marks a collected value that reaches the total.
            Template(Prefabs + "respin_collect_feedback_" + ending, Flare("respin_collect_feedback"));
        }
        // Only digits and the comma get a picture, so an amount with any other sign, such as a
        // point or a currency, needs that sign added here.
        var font = NumberFont("rovav__themebase__fonts__small_win", HouseStyle.WinNumbers, 90, "0123456789,");
        Template(Prefabs + "smalwin_text_v2", Node("smalwin_text_v2", 520, 100).At(0, 34).Has<Text>(text =>
        {
            (text.Value, text.Font, text.FontSize, text.BestFit) = ("", font, 84, true);
            // Lets touches through to whatever lies under the amount.
            text.IsTouchable = false;
        }));
        Template(Prefabs + "smalwin_ground", BuildGround());
    }

    /// <summary>
    /// Darkness without an edge, behind the amount. It lies over the frames of the winning symbols, and under the bar's
    /// buttons and whatever opens.
    /// </summary>
    private GameObject BuildGround()
    {
        const float softness = 20;
        return Picture("smalwin_ground", Sprite("rovav__themebase__texture__win_ground", 720, 200, canvas =>
        {
            // Leaves 46 pixels around the shape, 2.3 times the softness, so the blur runs out
            // before the sprite's border and shows no edge. What remains is 628 by 108 with fully
            // round ends.
            var bounds = SKRect.Create(720, 200).Shrink(2.3f * softness);
            using var dark = Paints.Soft(SKColor.Parse("#10041c").Fade(.86f), softness);
            canvas.DrawRoundRect(bounds, bounds.Height / 2, bounds.Height / 2, dark);
        })).Untouchable().Layer(99);
    }

    /// <summary>A glowing line around whatever holds it.</summary>
    private GameObject Ring(string name, float strength)
    {
        const float size = 120;
        // Slices of 52 leave 16 pixels in the middle to be stretched. The round line is almost
        // straight there, so a stretched ring shows no kink; a change of size or Reach needs a new
        // look at this number.
        const float edge = 52;
        return Sliced(name, Sprite($"rovav__themebase__texture__win_ring_{strength}", size, size, canvas =>
        {
            var bounds = SKRect.Create(size, size).Shrink(Reach);
            float radius = bounds.Height / 2;
            using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#ffb020").Fade(strength), 14), 7);
            using var line = Paints.Stroke(SKColor.Parse("#fff4b0").Fade(strength), 5);
            canvas.DrawRoundRect(bounds, radius, radius, glow);
            canvas.DrawRoundRect(bounds, radius, radius, line);
        }, new Vector4(edge)));
    }

    private GameObject Flare(string name)
    {
        const float size = 120;
        // The same measures as in Ring, but filled, so the flare covers just the area that the
        // ring encloses.
        return Sliced(name, Sprite("rovav__themebase__texture__win_flare", size, size, canvas =>
        {
            var bounds = SKRect.Create(size, size).Shrink(Reach);
            using var light = Paints.Soft(SKColor.Parse("#fff0a0").Fade(.85f), 8);
            canvas.DrawRoundRect(bounds, bounds.Height / 2, bounds.Height / 2, light);
        }, new Vector4(52)));
    }

    /// <summary>
    /// The negative stretch lets the node stand out beyond its holder by the margin left in the
    /// sprite.
    /// </summary>
    private static GameObject Sliced(string name, Sprite sprite) => Node(name).Stretch(-Reach).Has<Image>(image =>
    {
        (image.Sprite, image.Kind, image.IsTouchable) = (sprite, ImageKind.Sliced, false);
        // Additive light only brightens what lies below, so rings on top of each other add up. The
        // name is qualified because Kit has a Material too, and this file has no alias to choose
        // between them.
        image.Material = new Engine.Material(MaterialEffect.Additive);
    });
}
