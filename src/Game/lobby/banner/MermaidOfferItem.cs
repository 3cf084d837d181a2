using VELKRovav.Lobby.Promotions;

namespace VELKFunction.Lobby.banner;

/// <summary>Leads to an offer, and to the shop while the player has none.</summary>
public sealed class MermaidOfferItem : BannerItem
{
    protected override void Open()
    {
        var offers = ProductPromotion.GetInstance();
        if (!offers.ShowPromotionWithName("MermaidOffer", "first_enter_lobby"))
        {
            offers.Destroy();
            OpenShop();
        }
    }
}
