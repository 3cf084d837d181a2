using System.Collections;
using System.Globalization;

namespace VELKRovav.vazevurezoviri;

/// <summary>What all popups of the machine do alike: a shade that comes and goes in a second, and one number.</summary>
internal sealed class VazevurEzoviriPopup
{
    public const float FadeSeconds = 1;

    private readonly GameObject _root;
    private readonly Image _shade;

    /// <param name="sound">Played as it opens; null for silence.</param>
    public VazevurEzoviriPopup(GameObject root, string? sound)
    {
        _root = root;
        _root.Scale = DynamicAdaptation.GetScaleUniform(root, false);
        _shade = root.Part("bg").Get<Image>()!;
        _shade.FadeTo(.8f, FadeSeconds);
        if (sound is not null)
        {
            RovavSoundPlayer.Instance?.Play(sound, root);
        }
    }

    private Text Number => _root.Part("text_3").Get<Text>()!;

    public void ShowCoins(long coins)
    {
        const int longest = 15;
        var label = Number;
        label.Value = coins.ToString("N0", CultureInfo.InvariantCulture);
        LabelScale.SetForAmount(label, 1 - .05f * Math.Max(0, label.Value.Length - longest));
    }

    /// <summary>Shows how many spins were won. The button responds after a second.</summary>
    public IEnumerator OfferFreeSpins(Button button)
    {
        Number.Value = ThemeSession.Instance.SpinResult!.FreeSpinCount.ToString(CultureInfo.InvariantCulture);
        button.Enabled = false;
        yield return Wait.Seconds(FadeSeconds);
        button.Enabled = true;
    }

    public void Fade()
    {
        _root.Part("ani_main").Get<Animator>()!.SetInteger("popup", 1);
        _shade.FadeTo(0, FadeSeconds);
    }

    /// <summary>Ends when the popup has faded and the transition hides the screen.</summary>
    public IEnumerator Leave()
    {
        Fade();
        RovavSoundPlayer.Instance?.Play("freeopen", _root);
        yield return Wait.Seconds(FadeSeconds);
        yield return VazevurEzoviriHelper.Instance!.PlayInterlude();
    }
}
