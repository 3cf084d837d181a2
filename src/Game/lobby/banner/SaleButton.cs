/*
 * Opens the present offers from the sale button, or the shop when there are none. A press comes
 * through BannerItem's handler to Open and on to SaleBtnOnClick, which is public and also reports
 * the event.
 */
using VELKFunction.Lobby.banner;
using VELKModel;
using VELKRovav.Lobby.Promotions;

namespace VELKFunction.Sale;

/// <summary>Shows the present offers one after another. Without any it leads to the shop.</summary>
public sealed class SaleButton : BannerItem
{
    public void SaleBtnOnClick()
    {
        PlatformHelper.GetPlatformHelper().SetUserEvent($"{UserData.user.GetUserID()}", EventParam.SALE_OPEN);
        string[] names = [ProductPromotion.FirstOffer, "3MermaidOffer"];
        // A promotion counts only if it has a package. One such name is enough, and
        // ProductPromotion.Open then gets both names.
        if (Array.Exists(names,
            name => PromotionData.GetInstance().FindPromotionWithName(name) is { Package: not null }))
        {
            StartRoutine(ProductPromotion.Open(names));
        }
        else
        {
            OpenShop();
        }
    }

    protected override void Open() => SaleBtnOnClick();
}
