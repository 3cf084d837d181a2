using System.Collections;

namespace VELKRovav.rorevudodid;

/// <summary>A free game or a super game. Each builds its own reels, and ends behind the vault's door.</summary>
public class RorevUdodidFreeUILogicUIController : FreeUILogicController
{
    private static RorevUdodidHelper Helper => RorevUdodidHelper.Instance!;

    protected override void OnEnable()
    {
        Session._IsFreeSpin = true;
        RotationController.Instance?.DestroyContainers();
        RotationController.Instance?.Initialize();
        base.OnEnable();
        if (!Helper.isSuperFreeSpin)
        {
            Helper.InitEachPigWinPanel(Helper.bonus_wins);
        }
        Helper.DestroyMapBar();
    }

    public override void OnSpinResult(SpinResult? result)
    {
        base.OnSpinResult(result);
        if (result is not null && Helper.isSuperFreeSpin && Session.FreeSpinLeft() == 0)
        {
            Helper.InitMapData();
            Helper.rorevUdodidSpinRecord.FinishSection();
        }
    }

    /// <summary>The base game does, on reels of its own.</summary>
    protected override void BringReelsBack()
    {
    }

    public override IEnumerator CheckChooseRetrigger()
    {
        if (Session.RetriggerCount() < 1)
        {
            SetActionState(false);
            yield return RorevUdodidHelper.SwitchScene(null);
        }
        yield return base.CheckChooseRetrigger();
    }
}
