using System.Collections;

namespace VELKRovav;

/// <summary>
/// What the popups of many machines have in common: they fit the screen, glint once they are open, listen to one
/// press after a second, and fade away in another one.
/// </summary>
public sealed class PopupBody
{
    private const float OpeningSeconds = 1;
    private const float ClosingSeconds = 1;

    private static readonly string[] Glinting = ["bg_frame_1", "bg_light", "1_1", "2_1", "3_1", "di", "1", "3"];

    private readonly GameObject _popup;
    private readonly (Image Image, Material? Material)[] _lights;

    private readonly List<Button> _buttons = [];

    /// <param name="body">Name of the part that is fitted to the screen.</param>
    /// <param name="buttons">Names with what they do. Only the first press of any of them counts.</param>
    public PopupBody(GameObject popup, string body, params ReadOnlySpan<(string Name, Action Press)> buttons)
    {
        _popup = popup;
        Root = popup.Find(body)
            ?? throw new InvalidOperationException($"The popup {popup} has no body.");
        Root.Scale = DynamicAdaptation.GetScaleUniform(Root, false);
        _lights = [.. Glinting.Select(name => Root.Find(name)?.Get<Image>()).OfType<Image>()
            .Select(image => (image, image.Material))];
        SetLights(areOn: false);
        foreach (var (name, press) in buttons)
        {
            var button = Root.Find(name)?.Get<Button>()
                ?? throw new InvalidOperationException($"The popup {popup} has no button {name}.");
            _buttons.Add(button);
            button.Clicked += () =>
            {
                EndChoice();
                press();
            };
        }
    }

    public GameObject Root { get; }

    /// <summary>Glints from the start, not only once it is open.</summary>
    public bool GlintsAtOnce { get; init; }

    /// <summary>Played when the player closes the popup; null for silence.</summary>
    public string? ClickSound { get; init; } = "click_btn";

    /// <summary>Played whenever the popup closes; null for silence.</summary>
    public string? CloseSound { get; init; } = "popup_close";

    /// <summary>The screen stays dark while the popup closes, since another game then takes the place of this one.</summary>
    public bool StaysDark { get; set; }

    public void SetText(string name, string value) =>
        Root.Find(name)?.Get<Text>()?.Value = value;

    public void SetCoins(string name, long coins) =>
        SetText(name, coins.ToString("N0", System.Globalization.CultureInfo.InvariantCulture));

    public IEnumerator Open(string? sound)
    {
        Play(sound);
        SetLights(GlintsAtOnce);
        _buttons.ForEach(button => button.Enabled = false);
        yield return Wait.Seconds(OpeningSeconds);
        SetLights(areOn: true);
        _buttons.ForEach(button => button.Enabled = true);
    }

    /// <summary>Ends when nothing is left to see; the popup is still there.</summary>
    /// <param name="isClick">The player closes it.</param>
    public IEnumerator Close(bool isClick)
    {
        EndChoice();
        _popup.GetInChildren<Animator>().FirstOrDefault()?.SetInteger("popup", 1);
        if (isClick && ClickSound is not null)
        {
            RovavSoundPlayer.Instance?.Play(ClickSound);
        }
        Play(CloseSound);
        if (!StaysDark)
        {
            Painter.FadeOutSelf(_popup, ClosingSeconds);
        }
        yield return Wait.Seconds(ClosingSeconds);
    }

    private void EndChoice()
    {
        _buttons.ForEach(button => button.IsInteractable = false);
        SetLights(areOn: false);
    }

    private void Play(string? sound)
    {
        if (sound is not null)
        {
            RovavSoundPlayer.Instance?.Play(sound, Root);
        }
    }

    private void SetLights(bool areOn)
    {
        foreach (var (image, material) in _lights)
        {
            image.Material = areOn ? material : null;
        }
    }
}
