/*
 * Draws eight button states, each once as a landscape and once as a portrait sprite. Build lists
 * the states, the first Draw pairs each with its two keys and sizes, and the second Draw paints
 * the sprite. All measures come from the size that is passed in, so one drawing serves both
 * shapes.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.ThemeBase;

/// <summary>The spin and stop buttons of all machines: a pill in landscape, a disc in portrait.</summary>
internal sealed class SpinButtons() : Package("ThemeBase")
{
    public const string Landscape = "rovav__themebase__slotsbase__texture__horizonal__";
    public const string Portrait = "rovav__themebase__slotsbase__texture__vertical__";

    public static readonly SKSize LandscapeSize = new(226, 108);
    public static readonly SKSize PortraitSize = new(190, 190);

    protected override void Build()
    {
        Draw("spin_normal", "spin_btn_normal", "SPIN", Material.Emerald, isOff: false, hint: "HOLD FOR AUTO");
        Draw("spin_click", "spin_btn_click", "SPIN", Material.Emerald, isOff: true, hint: "HOLD FOR AUTO");
        Draw("stop_normal", "stop_normal", "STOP", Material.Ruby, isOff: false);
        Draw("stop_disable", "stop_disable", "STOP", Material.Ruby, isOff: true);
        Draw("spin_normal_free", "spin_btn_normal_free", "SPIN", Material.Aqua, isOff: false);
        Draw("spin_click_free", "spin_btn_click_free", "SPIN", Material.Aqua, isOff: true);
        Draw("stop_normal_free", "stop_normal_free", "STOP", Material.Rose, isOff: false);
        Draw("stop_click_free", "stop_btn_click_free", "STOP", Material.Rose, isOff: true);
    }

    /// <summary>
    /// The two layouts have separate file names, as some differ by more than the folder:
    /// spin_normal goes with spin_btn_normal.
    /// </summary>
    private void Draw(string landscape, string portrait, string word, Material color, bool isOff, string? hint = null)
    {
        Draw(Landscape + landscape, LandscapeSize, word, color, isOff, hint);
        Draw(Portrait + portrait, PortraitSize, word, color, isOff, hint);
    }

    private void Draw(string key, SKSize size, string word, Material color, bool isOff, string? hint) =>
        Sprite(key, size.Width, size.Height, canvas => Dimmed.Draw(canvas, isOff, () =>
        {
            // Room for the shadow, which falls down.
            var bounds = new SKRect(6, 4, size.Width - 6, size.Height - 10);
            // Half the height as radius gives a pill at 214 by 94, and nearly a disc at 178 by
            // 176.
            Kit.Button.Draw(canvas, bounds, bounds.Height / 2, color, Material.Gold);
            // Height limits the letters in landscape, min(39.5, 64.2), and width limits them in
            // portrait, min(73.9, 53.4).
            float letters = Math.Min(bounds.Height * .42f, bounds.Width * .3f);
            var box = SKRect.Create(bounds.MidX - bounds.Width * .36f, bounds.MidY - letters / 2,
                bounds.Width * .72f, letters);
            if (hint is not null)
            {
                // The word moves up before the hint is placed, because the hint hangs from the
                // lower edge of the word's box.
                box.Offset(0, -bounds.Height * .06f);
                HouseStyle.WhiteText.Draw(canvas, hint, SKRect.Create(
                    bounds.MidX - bounds.Width * .34f, box.Bottom + letters * .12f, bounds.Width * .68f, letters * .36f));
            }
            HouseStyle.WhiteText.Draw(canvas, word, box);
        }));
}
