using VELKCom;

namespace VELKRovav;

/// <summary>A panel of the older framework whose "bg" pops up and counts an amount, with a button "collect".</summary>
public static class CollectPanel
{
    private const float CloseSeconds = .15f;

    /// <param name="label">The name of the text that counts.</param>
    /// <param name="collect">Called once. It has to remove the panel.</param>
    /// <returns>None when the template is missing.</returns>
    public static GameObject? Open(Template? template, string label, long coins, Action<PopupEffect> collect)
    {
        if (template?.Instantiate(PlayBarUIController.Instance?.TopView) is not { } panel)
        {
            return null;
        }
        var effect = PopupEffect.AddTo(MachinePanel.Require(panel, "bg"));
        effect.SetCoins((ulong)coins, label, haveDollar: false);
        effect.Popup(null);
        MachinePanel.OnPress(panel, "collect", () => collect(effect));
        return panel;
    }

    /// <summary>Fades it out and destroys it.</summary>
    public static void Close(GameObject panel)
    {
        Painter.FadeOut(panel, CloseSeconds, true);
        panel.Destroy(CloseSeconds);
    }
}
