using System.Globalization;

namespace VELKPS;

/// <summary>Short ways to write into the named parts of a screen and to answer their buttons.</summary>
public static class Pieces
{
    public static void SetText(this GameObject root, string name, string text) => root.Part<Text>(name).Value = text;

    /// <summary>Writes a number with separators between its thousands.</summary>
    public static void SetAmount(this GameObject root, string name, long amount) =>
        root.SetText(name, amount.ToString("N0", CultureInfo.InvariantCulture));

    /// <summary>Makes this the button's only action.</summary>
    public static void OnClick(this Button button, Action action)
    {
        button.ClearListeners();
        button.Clicked += action;
    }

    /// <summary>Makes this the only action of a part's button, after the click.</summary>
    public static Button Bind(this GameObject root, string name, Action action)
    {
        var button = root.Part<Button>(name);
        button.OnClick(() =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            action();
        });
        return button;
    }
}
