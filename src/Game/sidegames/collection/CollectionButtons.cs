using Rovav.Engine;
using VELKPS;

namespace VELKCollection;

/// <summary>The collection's buttons all sound alike.</summary>
internal static class CollectionButtons
{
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

    /// <summary>Lets the page's "btn_close" hide it.</summary>
    public static void BindClose(this GameObject page) => page.Bind("btn_close", () => page.Active = false);
}
