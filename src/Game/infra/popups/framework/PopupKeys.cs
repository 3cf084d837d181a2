/*
 * Subscribes to key presses while enabled; on Enter, the last visible child counts as topmost, and
 * nothing happens if it holds no button or several.
 */
namespace VELKPopup;

/// <summary>Enter presses the topmost dialog's only button.</summary>
internal sealed class PopupKeys : Component
{
    protected override void OnEnable() => Keyboard.Pressed += Press;

    protected override void OnDisable() => Keyboard.Pressed -= Press;

    private void Press(Key key)
    {
        if (key == Key.Enter && GameObject.Children.LastOrDefault(popup => popup.IsVisible) is { } top
            && top.GetInChildren<Button>().ToArray() is [var only])
        {
            only.Click();
        }
    }
}
