using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines;

/// <summary>The scenes of machines, without pictures. The game looks the objects up by these names.</summary>
public static class MachineScene
{
    /// <summary>Panels and popups over the machine lie above its bars, whose buttons have orders up to 132.</summary>
    private const int TopViewOrder = 200;

    /// <param name="screen">None where the game builds it.</param>
    /// <param name="pool">Objects that the game copies. They must be hidden or in a hidden one.</param>
    /// <param name="popups">The same for what lies above everything else.</param>
    public static GameObject Root(
        GameObject? screen = null, IEnumerable<GameObject>? pool = null, IEnumerable<GameObject>? popups = null) =>
        Node("RootCanvas").Stretch()
            .Has<Canvas>()
            .Script("VELKRovav.ThemeSceneManager")
            .Script("VELKFunction.Shop.ShopScript")
            .With(Node("Canvas").Stretch().Has<Canvas>().With(
                screen,
                Node("object_pool").Hidden().With([.. pool ?? []]),
                Node("TopView").Stretch().Layer(TopViewOrder).With([.. popups ?? []])));

    /// <summary>Lets a press on the reels of an older machine spin them. The game lays it over them.</summary>
    public static GameObject SpinArea() => Node("view_spin_btn", 100, 100)
        .Has<Image>(image => image.Color = Color.Clear)
        .Has<Button>(button => button.ShrinksWhenPressed = false);

    /// <summary>The reels of a newer machine: places for its columns, or for each cell of its respins.</summary>
    public static GameObject Reels(MachineLayout layout, bool isGrid)
    {
        var view = Node("View", layout.Width, layout.Height).Has<RectMask>();
        for (int column = 0; column < layout.Columns; column++)
        {
            float x = layout.ColumnX(column);
            if (!isGrid)
            {
                // Three windows high, the lowest one in sight.
                float height = layout.RowsOf(column) * layout.CellHeight;
                view.With(Node($"col_{column}", layout.CellWidth, 3 * height).At(x, height));
                continue;
            }
            for (int row = 0; row < layout.RowsOf(column); row++)
            {
                view.With(Node($"col_{column}_row_{row}", layout.CellWidth, layout.CellHeight)
                    .At(x, layout.RowY(row, column)).Has<RectMask>());
            }
        }
        return view;
    }
}
