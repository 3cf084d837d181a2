using System.Collections;

namespace VELKRovav.zevovudadur;

/// <summary>
/// How the machine's popups come and go: a figure brings the board, and the lights and the button follow.
/// </summary>
/// <param name="label">The name of the number on the board.</param>
/// <param name="look">Ends the names of the figure's animations.</param>
internal sealed class CircusPopup(GameObject root, string label, string button, string look)
{
    private const string Animations = "maxituan_jiesuantanchuang_";
    private const float OpeningSeconds = 1.5f;
    private const float CloseSeconds = .5f;
    private const float FadeDelay = .3f;

    private Figure? sg;

    public GameObject Label { get; } = root.Child(label);

    /// <summary>Lets the label count up to an amount.</summary>
    public AddWinCoins Count(long coins, float seconds)
    {
        LabelScale.SetForAmount(Label.Get<Text>()!, coins > 999_999_999 ? .7f : 1);
        var counter = Label.Add<AddWinCoins>();
        counter.AddCoins(coins, seconds, 0);
        return counter;
    }

    /// <param name="entrance">The animation that brings the board, without its look.</param>
    public IEnumerator Open(string entrance, float fadeSeconds)
    {
        SetReady(false);
        Painter.FadeOutSelf(Label, 0);
        sg = root.Child("animation").Act(Animations + entrance + look, $"{Animations}loop{look}");
        yield return Wait.Seconds(FadeDelay);
        Painter.FadeToSelf(Label, 1, fadeSeconds);
        yield return Wait.Seconds(OpeningSeconds - FadeDelay);
        SetReady(true);
    }

    public IEnumerator Close()
    {
        ShowLights(false);
        Painter.FadeOutSelf(Label, .3f);
        Painter.ClearShade(root);
        if (root.Find(button)?.Get<Image>() is { } face)
        {
            face.IsTouchable = false;
            Painter.FadeOut(face, .2f);
        }
        sg.SwitchTo($"{Animations}anniu{look}");
        yield return Wait.Seconds(CloseSeconds);
    }

    private void SetReady(bool isReady)
    {
        ShowLights(isReady);
        root.Find(button)?.Active = isReady;
    }

    private void ShowLights(bool areOn)
    {
        foreach (string part in (string[])["jackpot_icon", "title", "frame"])
        {
            root.Find(part)?.Active = areOn;
        }
    }
}
