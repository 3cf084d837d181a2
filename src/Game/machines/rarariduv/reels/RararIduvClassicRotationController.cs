namespace VELKRovav.rarariduv;

/// <summary>The columns of the base game or of the free game. Their containers stand in the scene.</summary>
public class RararIduvClassicRotationController : ClassicRotationController
{
    public override void DrawPanelContainers(int colNum, int rows)
    {
        for (int column = 0; column < colNum; column++)
        {
            var container = GameObject.Part("col_" + column);
            container.DestroyChildrenNow();
            ClassicRotationUnit.AddTo(container, column);
        }
    }

    /// <summary>The spin that starts a series stops on the lower four of eight rows.</summary>
    public override ItemImage? GetItemImage(int column, int row) =>
        ThemeSession.Instance.SpinResult is RararIduvSpinResult { unlockRow: > 0 }
            ? rotationGroupList.Select(group => group.GetItemImage(column, row))
                .FirstOrDefault(image => image is not null)
            : base.GetItemImage(column, row);
}
