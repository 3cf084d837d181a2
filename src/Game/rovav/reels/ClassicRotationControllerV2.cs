/*
 * Gives the column places of the scene their ClassicRotationUnit and shows the result that the
 * theme state may already hold.
 */
namespace VELKRovav;

/// <summary>Whole columns turn, in the places "col_0", "col_1" and so on of the machine's scene.</summary>
public class ClassicRotationControllerV2 : RotationControllerV2
{
    public override void Initialize()
    {
        base.Initialize();
        Status = SpinState.STATUS_IDLE;
        DrawPanelContainers(GetColumns(), GetRows());
        Grouping();
        // Comes after DrawPanelContainers, since the result goes into the units added there.
        if (ThemeControllerV2.Instance?._themeState?.spinResult is { } resumed)
        {
            ResetResult(resumed);
        }
    }

    /// <summary>
    /// The row plays no part, because a whole column is one unit.
    /// </summary>
    public override RotationUnit? GetRotationUnit(int column, int row) =>
        GameObject.Find("col_" + column)?.Get<ClassicRotationUnit>();

    public override void ReDrawColOnSwitchNormalSpin()
    {
        base.ReDrawColOnSwitchNormalSpin();
        ResetNormalHitFree();
    }

    public virtual void DrawPanelContainers(int colNum, int rows)
    {
        for (int column = 0; column < colNum; column++)
        {
            // A column whose container isn't found gets no unit, and the others are still set up.
            if (TakeContainer("col_" + column) is { } container)
            {
                ClassicRotationUnit.AddTo(container, column);
            }
        }
    }

    public virtual void ResetNormalHitFree() => PlayFreeSpinScatters(FindItemImageList(0));
}
