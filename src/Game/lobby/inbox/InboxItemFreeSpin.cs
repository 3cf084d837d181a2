/*
 * Shows a gift of free spins and enters its machine on a press. The gift's id is handed on through
 * the static messageID, as the row may not outlive the change of scene.
 */
using VELKAss;
using VELKModel;

namespace VELKFunction.Lobby.Inbox;

/// <summary>Free spins on a machine, which the press enters.</summary>
public sealed class InboxItemFreeSpin : InboxItemController
{
    /// <summary>
    /// Shown when the message has no free_spin_count.
    /// </summary>
    private const int UsualSpins = 25;

    private string themeName = "";

    /// <summary>The gift whose free spins the machine being entered collects; 0 for none.</summary>
    public static int messageID { get; set; }

    protected override string GetLabelCoins() =>
        $"{JsonUtil.GetInt(current_data.fullData, "free_spin_count", UsualSpins)}";

    protected override void OnStart()
    {
        base.OnStart();
        themeName = JsonUtil.GetString(current_data.fullData, "theme_name", "");
        // Without a machine's name there is nothing to enter, so the message leaves the list and
        // the row goes at once, without shrinking.
        if (themeName.Length == 0)
        {
            inboxController.RemoveItem(current_data);
            GameObject.Destroy();
            return;
        }
        if (icon?.Get<Image>() is { } picture)
        {
            picture.Sprite = ResourcesLoaderPool.IconLoader?.GetSprite($"symbol__{themeName.ToLowerInvariant()}_small");
            picture.SetNativeSize();
        }
    }

    protected override void ButtonOnClick()
    {
        base.ButtonOnClick();
        // Set before the machine is entered, so the id is already there when the machine looks for
        // it.
        messageID = current_data.message_id;
        ThemeManager.GetInstance().EnterTheme(themeName, ThemeManager.EnterThemeType.Inobx);
    }
}
