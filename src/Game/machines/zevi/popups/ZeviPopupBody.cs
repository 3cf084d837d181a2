using System.Collections;
using System.Globalization;

namespace VELKRovav.zevi;

/// <summary>
/// What all popups of the machine have: a figure for a board, and texts and a button that fade in over it.
/// </summary>
internal class ZeviPopupBody
{
    private const float FadeSeconds = .3f;

    /// <param name="board">The figure's animations begin with it.</param>
    /// <param name="button">None for a popup that closes by itself.</param>
    public ZeviPopupBody(GameObject popup, string board, string? button)
    {
        Popup = popup;
        Bg = popup.Find("bg") ?? throw new InvalidOperationException($"The popup {popup} has no bg.");
        Board = ZeviFigures.Open(board, Bg);
        Button = button is null ? null : Bg.Find(button)?.Get<Button>();
        Button?.Enabled = false;
        foreach (var part in Fading)
        {
            Painter.FadeOutSelf(part, 0);
        }
    }

    public GameObject Bg { get; }

    public Figure? Board { get; }

    protected GameObject Popup { get; }

    protected Button? Button { get; }

    /// <summary>All but the board.</summary>
    private IEnumerable<GameObject> Fading =>
        Bg.Children.Where(part => part.Get<Text>() is not null || part.Get<Image>() is not null);

    public void SetCount(int spins) =>
        Bg.Find("freecount")?.Get<Text>()?.Value = spins.ToString(CultureInfo.InvariantCulture);

    public void Play(string sound) => RovavSoundPlayer.Instance?.Play(sound, Bg);

    /// <summary>The click has a source of its own, or the closing sound would cut it off.</summary>
    public void PlayClick() => RovavSoundPlayer.Instance?.Play("click_btn", Button?.GameObject);

    public void FadeIn()
    {
        foreach (var part in Fading)
        {
            Painter.FadeInSelf(part, 1, FadeSeconds);
        }
    }

    /// <param name="deaf">Seconds from the fading in until the button listens.</param>
    protected IEnumerator Open(string sound, float deaf)
    {
        Play(sound);
        yield return Wait.Seconds(.5f);
        FadeIn();
        yield return Wait.Seconds(deaf);
        Button?.Enabled = true;
    }
}
