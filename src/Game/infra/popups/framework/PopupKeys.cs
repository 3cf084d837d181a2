using Rovav.Engine;

namespace VELKPopup;

/// <summary>
/// Lets the keyboard close the topmost dialog: Escape goes back, and Enter or Escape press its only button.
/// </summary>
internal sealed class PopupKeys : Component
{
    private static readonly string[] WaysBack = ["close_btn", "btn_close", "stay_btn"];

    protected override void OnEnable() => Keyboard.Pressed += Press;

    protected override void OnDisable() => Keyboard.Pressed -= Press;

    private void Press(Key key)
    {
        if (key is not (Key.Escape or Key.Enter)
            || GameObject.Children.LastOrDefault(popup => popup.IsVisible) is not { } top)
        {
            return;
        }
        Button[] buttons = [.. top.GetInChildren<Button>()];
        var pressed = buttons is [var only]
            ? only
            : key == Key.Escape ? Array.Find(buttons, button => WaysBack.Contains(button.GameObject.Name)) : null;
        pressed?.Click();
    }
}
