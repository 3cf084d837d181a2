/*
 * Gives the message rows their common parts: the button, the icon, the texts and the way they
 * leave. InboxController adds the component and calls SetData at once, OnStart then fills the row
 * from the message, and subclasses override GetLabelCoins and ButtonOnClick for their own kind. A
 * finished row calls Close, while a failed one asks for the whole list again.
 */
using System.Collections;

namespace VELKFunction.Lobby.Inbox;

/// <summary>A message's row. What a press does depends on the message.</summary>
public abstract class InboxItemController : Component
{
    protected InboxController inboxController { get; private set; } = null!;

    protected InboxData current_data { get; private set; } = null!;

    protected Button button { get; private set; } = null!;

    protected GameObject? icon { get; private set; }

    protected long coins => current_data.coins;

    /// <summary>
    /// Must be called before OnStart, which reads current_data for the texts.
    /// </summary>
    public void SetData(InboxData message, InboxController panel) => (current_data, inboxController) = (message, panel);

    /// <summary>For a control of the row.</summary>
    public void ReloadInbox() => inboxController.ReloadInboxItem();

    /// <summary>Takes the message out of the inbox; its row shrinks away after that many seconds.</summary>
    public void Close(float delay)
    {
        // The message leaves the list at once, so the counts are right while the row is still
        // visible. Close(1.5f) destroys the row after about two seconds, shrinking included.
        inboxController.RemoveItem(current_data);
        LoadingImage.Close();
        StartRoutine(Remove(delay));
    }

    protected override void OnStart()
    {
        // Overrides must call the base first, as button and icon are null until then.
        button = GameObject.Part("Btn").Get<Button>()!;
        button.Clicked += ButtonOnClick;
        icon = GameObject.Find("icon");
        SetText("Label_coins", GetLabelCoins());
        SetText("title", current_data.title);
    }

    protected virtual string GetLabelCoins() => $"{coins}";

    protected virtual void ButtonOnClick()
    {
        // Blocks a second press while a request runs. A subclass that stays usable after a press
        // has to enable the button again.
        button.IsInteractable = false;
        BaseSoundPlayer.Instance?.PlayButtonClick();
    }

    protected void SetText(string name, string text) =>
        GameObject.Find(name)?.Get<Text>()?.Value = text;

    private IEnumerator Remove(float delay)
    {
        const float shrinkSeconds = .5f;
        yield return Wait.RealSeconds(delay);
        GameObject.Children[0].ScaleTo(0, shrinkSeconds);
        yield return Wait.Seconds(shrinkSeconds);
        GameObject.Destroy();
    }
}
