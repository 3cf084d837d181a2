/*
 * Loads the shop panel for the current screen orientation, puts it on top of the scene and takes
 * it down again. Both public triggers go through LoadOrOpen, which starts OpenShop only if no
 * panel exists and none is loading. OpenShop waits for the loader, keeps the panel in shopPanel
 * and ties its close button to Close. Close releases the loader's objects and goes on to the first
 * promotion.
 */
using System.Collections;
using VELKAss;
using VELKModel;
using VELKRovav;
using VELKRovav.Lobby.Promotions;

namespace VELKFunction.Shop;

/// <summary>Opens and closes the shop of a scene.</summary>
public class ShopScript : Component
{
    private const string Landscape = "buy__new_shop__new_shoppanel";
    private const string Portrait = "buy__vertical_shop__verticalshop__shoppanel";

    private GameObject? shopPanel;
    private bool _isOpening;

    public void ShopBtnOnClick()
    {
        LoadOrOpen();
        PlatformHelper.GetPlatformHelper().SetUserEvent($"{UserData.user.GetUserID()}", EventParam.SHOP_OPEN);
    }

    /// <summary>The coins don't cover a bet.</summary>
    public void NoEnoughCoins()
    {
        LoadOrOpen();
        PlatformHelper.GetPlatformHelper().Toast("Not enough coins!");
    }

    public void LoadOrOpen()
    {
        // The flag covers the time before the panel exists, so a second click during loading
        // brings no second panel. A panel destroyed elsewhere compares equal to null, so the shop
        // can open again without Close having run.
        if (shopPanel != null || _isOpening)
        {
            return;
        }
        _isOpening = true;
        LoadingImage.Open(false, 20);
        // A purchase takes the panel away without letting go of its package, which only this loader can do.
        ResourcesLoaderPool.Shop ??= new Velk.addressable.ResourcesLoader(["shop_atlas"]);
        StartRoutine(OpenShop());
    }

    private IEnumerator OpenShop()
    {
        var request = ResourcesLoaderPool.Shop!.InstantiateGameObjectAsync(
            DynamicAdaptation.IsVertical() ? Portrait : Landscape, Scenes.Find("TopView"));
        yield return request;
        // Reset before the result is looked at, so that a failed load leaves the shop ready for
        // another try.
        _isOpening = false;
        LoadingImage.Close();
        if (request.Result is not { } panel)
        {
            yield break;
        }
        shopPanel = panel;
        // Set only once there is a panel, because Close, which takes it back, hangs on the panel's
        // own button.
        OpenMachine.SetPopupState(true);
        BaseSoundPlayer.Instance?.PlayShopOpen();
        panel.SetAsLastSibling();
        panel.Name = "shopPanel";
        panel.Part("shopclose").Get<Button>()!.Clicked += Close;
    }

    private void Close()
    {
        OpenMachine.SetPopupState(false);
        BaseSoundPlayer.Instance?.PlayShopClose();
        // The panel is one of the loader's objects.
        ResourcesLoaderPool.Shop?.ReleaseAll();
        shopPanel = null;
        // Comes after the popup state was cleared above: ProductPromotion sets it again when it is
        // created, and clearing it later would undo that.
        StartRoutine(ProductPromotion.Open(ProductPromotion.FirstOffer));
    }
}
