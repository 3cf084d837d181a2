using VELKRovav.Lobby.Promotions;

namespace VELKFunction.Lobby.banner;

/// <summary>Leads to an offer, to a choice of others when he has taken that, and to the shop without any.</summary>
public sealed class MermaidOfferItem : BannerItem
{
    protected override void Open()
    {
        var offers = ProductPromotion.GetInstance();
        if (!offers.ShowPromotionWithName("MermaidOffer", "first_enter_lobby")
            && !offers.ShowPromotionWithName("3MermaidOffer", "first_enter_lobby"))
        {
            offers.Destroy();
            OpenShop();
        }
    }
}
