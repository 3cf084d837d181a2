using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

internal static class Placing
{
    /// <summary>Places something whose own position is animated.</summary>
    public static GameObject Within(this GameObject thing, float x, float y) =>
        Node(thing.Name + "_place").At(x, y).With(thing);
}
