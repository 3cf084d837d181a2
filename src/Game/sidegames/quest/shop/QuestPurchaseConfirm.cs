using VELKFunction.Shop;

namespace VELKPurchaseConfirm;

/// <summary>A purchase of the quest, which changes nothing in the shop and ends with the success popup alone.</summary>
public abstract class QuestPurchaseConfirm : NormalPurchaseConfirm
{
    protected override void OnRefused() => PlatformHelper.GetPlatformHelper().Toast(GetType().Name + " failed!");

    protected override void Refresh() => PlayerRefresh.FetchProfile();
}
