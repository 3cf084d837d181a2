/*
 * Builds one container for each column and gives it a ClassicRotationUnit, which fills and turns
 * it. Initialize draws the containers before it calls Grouping. GetRotationUnit finds a unit by
 * the container's name, so the name must be the same there and in DrawPanelContainers.
 */
using System.Numerics;

namespace VELKRovav;

/// <summary>Whole columns turn; builds them from templates.</summary>
public class ClassicRotationController : RotationController
{
    protected override void OnDestroy()
    {
        base.OnDestroy();
        AddSuccessor(RovavClasses.GetDefault()!.GetGridRotationController());
    }

    public override void Initialize()
    {
        Status = SpinState.STATUS_IDLE;
        DrawPanelContainers(GetColumns(), GetRows());
        Grouping();
    }

    public override RotationMode GetRotationMode() => RotationMode.Classic;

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
        var window = new Vector2(GetViewPortWidth(), GetViewPortHeight());
        GameObject.Size = window;
        for (int column = 0; column < colNum; column++)
        {
            var container = BasePrefabs.New(BasePrefabs.ColumnContainer, GameObject, "col_" + column);
            // The reel reads the container's height when it is added.
            container.Size = window with { Y = 3 * window.Y };
            // With a window of 300 the container is 900 high and reaches from -150 to 750, so its
            // lowest third covers the window.
            container.Position = new Vector2(GetItemCenterPosition(column, 0).X, window.Y);
            ClassicRotationUnit.AddTo(container, column);
        }
    }

    public virtual void ResetNormalHitFree() => PlayFreeSpinScatters(Instance?.FindItemImageList(0) ?? []);
}
