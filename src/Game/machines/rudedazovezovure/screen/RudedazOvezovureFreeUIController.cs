namespace VELKRovav.rudedazovezovure;

/// <summary>The free game, whose jars begin empty and are filled by a single potion.</summary>
public class RudedazOvezovureFreeUIController : CountingFreeUIController
{
    public override void Init()
    {
        base.Init();
        var helper = RudedazOvezovureHelper.Instance!;
        helper.Meters.DeleteFreeCollectData();
        GameObject.GetOrAdd<CollectFeatureManager>().RefreshUI(helper.Meters.GetFreeFeatureData());
        GameObject.GetOrAdd<ExpandFeatureController>().ResetReels();
        GameObject.GetOrAdd<ReelLightning>();
        RudedazOvezovureCatRoleController.Instance?.SwitchAnimation(CatAnimationState.FREE_ENTRANCE);
        helper.IsFirstNormal = false;
    }

    /// <summary>A respin keeps the number of the spin that brought it.</summary>
    public override void OnRotationStart() => RefreshFreeTimes(enterFree: Session.HasReSpinLeft());
}
