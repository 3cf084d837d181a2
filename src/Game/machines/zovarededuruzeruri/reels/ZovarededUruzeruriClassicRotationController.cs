using System.Numerics;
using static VELKRovav.zovarededuruzeruri.ZovarededUruzeruriSymbols;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>The columns of the base game or of the free game.</summary>
public class ZovarededUruzeruriClassicRotationController : ClassicRotationController
{
    /// <summary>Seconds between a column's stop and the next one's, when that one turns faster.</summary>
    private const float SpeedUpPause = .5f;

    private bool _isFree;

    public static new ZovarededUruzeruriClassicRotationController? Instance =>
        RotationController.Instance as ZovarededUruzeruriClassicRotationController;

    /// <summary>Builds the columns anew if they are those of the other game.</summary>
    public void FitToGame()
    {
        if (_isFree != IsFree)
        {
            DestroyContainers();
            Initialize();
        }
    }

    public override void DrawPanelContainers(int colNum, int rows)
    {
        _isFree = IsFree;
        base.DrawPanelContainers(colNum, rows);
    }

    public override Vector2 GetItemCenterPosition(int column, int row) =>
        FindPlace(column, row, base.GetItemCenterPosition);

    public override void DoStop()
    {
        if (Status != SpinState.STATUS_SPINING)
        {
            return;
        }
        Status = SpinState.STATUS_STOPING;
        double extra = 0;
        for (int i = 0; i < CurRotationGroups.Count; i++)
        {
            GetRotationGroup(CurRotationGroups[i])
                .NormalStopWithResult(_SpinResult!, extra + rotationRules.STOP_INTERVAL * i);
            extra += IsSpeedUp(CurRotationGroups[i], _SpinResult) ? rotationRules.X2_CONSTANT_TIME : 0;
            extra += i + 1 < CurRotationGroups.Count && IsSpeedUp(CurRotationGroups[i + 1], _SpinResult)
                ? SpeedUpPause
                : 0;
        }
    }
}
