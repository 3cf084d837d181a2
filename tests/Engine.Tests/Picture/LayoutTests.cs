/*
 * Checks where the row, column and grid layouts put their children and how large they make
 * themselves. Each test builds a small tree of boxes, runs the engine so that the layouts do their
 * work, and compares places and sizes. Places are those of a child's middle, measured from the
 * middle of its parent with y upwards.
 */
using System.Numerics;

namespace Rovav.Engine.Tests.Picture;

public sealed class LayoutTests : EngineTest
{
    /// <summary>
    /// Hidden children are left out, so an index here counts only the visible ones.
    /// </summary>
    private static Vector2[] Places(GameObject parent) =>
        [.. parent.Children.Where(child => child.Active).Select(child => child.Position)];

    [Fact]
    public void A_row_leaves_out_the_hidden_and_fits_its_content()
    {
        var row = new GameObject("row") { Size = new Vector2(400, 100) };
        var layout = row.Add<HorizontalLayout>();
        (layout.Spacing, layout.Padding) = (new Vector2(10, 10), new Vector4(20, 0, 10, 0));
        Box("a", row, 0, 0, 50, 50);
        Box("hidden", row, 0, 0, 50, 50).Active = false;
        Box("b", row, 0, 0, 100, 100);
        Run();
        // From the left edge: -200 + 20 padding + 25 is -155, then 25 + 10 spacing + 50 further is
        // -70.
        Assert.Equal([new Vector2(-155, 25), new Vector2(-70, 0)], Places(row));

        layout.ChildAlignment = TextAlignment.Center;
        Run();
        // The content is 160 wide and centred between the paddings, whose middle is at 5, not 0.
        Assert.Equal([new Vector2(-50, 0), new Vector2(35, 0)], Places(row));

        layout.FitsContent = true;
        Run();
        // The width is 20 + 50 + 10 + 100 + 10, the height that of the tallest child.
        Assert.Equal(new Vector2(190, 100), row.Size);
    }

    [Fact]
    public void Outer_layouts_know_the_size_of_inner_ones()
    {
        var column = new GameObject("column") { Size = new Vector2(100, 400) };
        column.Add<VerticalLayout>().FitsContent = true;
        for (int i = 0; i < 2; i++)
        {
            var row = new GameObject("row", column);
            row.Add<HorizontalLayout>().FitsContent = true;
            Box("a", row, 0, 0, 60, 30);
            Box("b", row, 0, 0, 60, 40);
        }
        // One run has to settle both levels: each row becomes 120 by 40 first, and the column adds
        // up two of them.
        Run();
        Assert.Equal(new Vector2(120, 80), column.Size);
        Assert.Equal([new Vector2(0, 20), new Vector2(0, -20)], Places(column));
    }

    [Fact]
    public void A_grid_fills_its_rows_with_cells()
    {
        var grid = new GameObject("grid") { Size = new Vector2(170, 200) };
        var layout = grid.Add<GridLayout>();
        (layout.CellSize, layout.Spacing) = (new Vector2(50, 50), new Vector2(10, 10));
        for (int i = 0; i < 4; i++)
        {
            Box("cell", grid, 0, 0, 10, 10);
        }
        // Three cells and two gaps, 3 * 50 + 2 * 10, fill the 170 exactly, so the fourth cell
        // begins a new row. The children's own size of 10 plays no part in their places.
        Run();
        Assert.Equal([new(-60, 75), new(0, 75), new(60, 75), new(-60, 15)], Places(grid));
        layout.Columns = 2;
        Run();
        Assert.Equal(new Vector2(-60, 15), Places(grid)[2]);
    }
}
