namespace VELKRovav.rudedazovezovure;

/// <summary>Changes the jars with the bet, and holds the bet while potions wait to be collected.</summary>
public class RudedazOvezovureBottomBarUIController : BottomBarUIControllerV2
{
    protected override bool IsBetFrozen => Session.SpinResult is RudedazOvezovureSpinResult { HasBonus: true }
        && AnimationChain.GetInstance()?.WithoutAni() == false;

    public override void ChangeTotalBet(int index)
    {
        var helper = RudedazOvezovureHelper.Instance!;
        long before = Session.TotalBets;
        helper.ExitSave();
        base.ChangeTotalBet(index);
        helper.RevisedData();
        helper.currentTotalBet = Session.TotalBets;
        if (Session.TotalBets != before && !Session.IsFreeSpin())
        {
            CollectFeatureManager.Instance?.RefreshUI(helper.MetersInUse);
        }
    }

    /// <summary>A spin that lands potions can't be stopped early.</summary>
    public override void OnSpinResult(SpinResult? result)
    {
        if (result is not RudedazOvezovureSpinResult { HasBonus: true })
        {
            base.OnSpinResult(result);
        }
    }
}
