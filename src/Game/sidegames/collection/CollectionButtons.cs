using VELKPS;

namespace VELKCollection;

/// <summary>The collection's pages all close alike.</summary>
internal static class CollectionButtons
{
    /// <summary>Lets the page's "btn_close" hide it.</summary>
    public static void BindClose(this GameObject page) => page.Bind("btn_close", () => page.Active = false);
}
