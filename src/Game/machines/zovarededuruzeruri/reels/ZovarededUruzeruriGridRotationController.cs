using System.Numerics;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>The cells of a series: fifteen, or seven in a free game, of which one is as large as nine.</summary>
public class ZovarededUruzeruriGridRotationController : GridRotationController
{
    public override void OnStartRotation()
    {
        base.OnStartRotation();
        // On the grid's source: the last free cell's hum comes right after, on the machine's, and would cut it off.
        RovavSoundPlayer.Instance?.Play("respin_spin_click", GameObject);
    }

    public override Vector2 GetItemCenterPosition(int column, int row) =>
        FindPlace(column, row, base.GetItemCenterPosition);

    public override Rovav.Engine.GameObject? CreateSymbolCell(int col, int row) =>
        IsGiantReel(col) && row > 0 ? null : base.CreateSymbolCell(col, row);

    protected override Vector2 GetCellSize(int column) => IsGiantReel(column)
        ? new Vector2(3 * sy_view_width + 2 * sy_col_separator, GetViewPortHeight())
        : base.GetCellSize(column);
}
