/*
 * Gives the buttons found under a banner one handler, which plays the click sound and then calls
 * the subclass's Open; OpenShop serves the subclasses that lead to the shop.
 */
using VELKFunction.Shop;

namespace VELKFunction.Lobby.banner;

/// <summary>A banner, which can be pressed anywhere.</summary>
public abstract class BannerItem : Component
{
    protected abstract void Open();

    protected override void OnCreate()
    {
        foreach (var button in GameObject.GetInChildren<Button>())
        {
            button.Clicked += () =>
            {
                BaseSoundPlayer.Instance?.PlayButtonClick();
                Open();
            };
        }
    }

    protected static void OpenShop() => Scenes.FindComponent<ShopScript>()?.ShopBtnOnClick();
}
