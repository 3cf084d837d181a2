using System.Globalization;
using Rovav.Engine;

namespace VELKPS;

/// <summary>Short ways to the named parts of a side game's screen, which its template must have.</summary>
public static class Pieces
{
    public static GameObject Part(this GameObject root, string name) =>
        root.Find(name) ?? throw new KeyNotFoundException($"{root} has no part {name}.");

    public static T Part<T>(this GameObject root, string name)
        where T : class =>
        root.Part(name).Get<T>() ?? throw new KeyNotFoundException($"{root}/{name} is no {typeof(T).Name}.");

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
