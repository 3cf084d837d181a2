/*
 * Runs the popup that opens the pick game. The number of picks is settled before it appears, so
 * the press decides only which button shows it. Play is a coroutine that waits for _isChosen,
 * which ChooseClick sets, and then fades the popup out.
 */
using System.Collections;

namespace VELKRovav.rarariduv;

/// <summary>
/// Three lollipops. Whichever the player presses shows his number of picks, and the others show decoys.
/// </summary>
internal sealed class RararIduvChoosePopup(GameObject popup, int pickTimes)
{
    /// <summary>
    /// Leaving out the real number leaves at least four, enough for the two other buttons.
    /// </summary>
    private static readonly int[] Counts = [10, 15, 20, 25, 30];

    private readonly Button[] button_list =
        [.. Enumerable.Range(0, 3).Select(index => popup.Part("btn_" + index).Get<Button>()!)];

    private bool _isChosen;

    /// <summary>Ends when the popup has gone.</summary>
    public IEnumerator Play()
    {
        popup.Active = true;
        var body = new RararIduvPopupBody(popup, "tanchuang5");
        Array.ForEach(button_list, button => button.Clicked += () => ChooseClick(button));
        yield return body.Open(isThere: true, "bg_ani");
        yield return Wait.Until(() => _isChosen);
        yield return Wait.Seconds(2);
        body.Leave();
        RovavSoundPlayer.Instance?.PlayButtonClick();
        Painter.FadeOutSelf(popup, 1);
        yield return Wait.Seconds(1);
        popup.Active = false;
    }

    private void ChooseClick(Button chosen)
    {
        _isChosen = true;
        // Stops a second press, which would reveal the number again and draw new decoys.
        Array.ForEach(button_list, button => button.Enabled = false);
        RovavSoundPlayer.Instance?.Play("times_choose_sounds");
        chosen.GameObject.SetNumber("times_light", pickTimes);
        chosen.GameObject.AddEffect("bangbangtang_sanxuanyi");
        List<int> decoys = [.. Counts.Where(count => count != pickTimes)];
        foreach (var other in button_list.Where(button => button != chosen))
        {
            int decoy = Chance.Pick(decoys);
            // Keeps the decoys different from each other: with 20 picks they are two of 10, 15, 25
            // and 30.
            decoys.Remove(decoy);
            other.Get<Image>()!.Enabled = false;
            other.GameObject.SetNumber("times_dark", decoy);
            other.GameObject.Part("btn_dark").Active = true;
        }
    }
}
