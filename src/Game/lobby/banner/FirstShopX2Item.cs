namespace VELKFunction.Lobby.banner;

/// <summary>Leads to the shop, where the first purchase brings more.</summary>
public sealed class FirstShopX2Item : BannerItem
{
    protected override void Open() => OpenShop();
}
