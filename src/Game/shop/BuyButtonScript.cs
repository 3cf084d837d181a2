/*
 * Wires the shop button and the optional gift beside it to the same handler, which opens the shop.
 * OnCreate also draws the gift's first state, and NewShopView calls SetGiftState when it is
 * destroyed, since the bonus may have been collected there.
 */
using VELKMod;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Shop;

/// <summary>A button that opens the shop, and the gift beside it that shows while a free bonus waits there.</summary>
public sealed class BuyButtonScript : Component
{
    private GameObject? gift_btn;
    private GameObject? gift_animation_image;

    /// <summary>Shows the gift while there is one.</summary>
    public void SetGiftState()
    {
        if (gift_btn == null)
        {
            return;
        }
        // A missing bonus or any number but 1 hides the gift.
        bool isWaiting = ShopExtraData.shopBonus is { available: 1 };
        gift_btn.Active = isWaiting;
        if (isWaiting)
        {
            PlayGiftBtnAnimation(gift_btn);
        }
    }

    protected override void OnCreate()
    {
        Listen(Get<Button>());
        gift_btn = GameObject.Parent?.FindChild("gift_btn");
        // A press on the gift also takes its animation away; SetGiftState makes a new one if the
        // bonus still waits.
        Listen(gift_btn?.Get<Button>(), () => gift_animation_image.OrNull()?.Destroy());
        SetGiftState();
    }

    private static void Listen(Button? button, Action? pressed = null)
    {
        if (button is not null)
        {
            button.Clicked += () =>
            {
                pressed?.Invoke();
                BaseSoundPlayer.Instance?.PlayShopButtonClick();
                Scenes.FindComponent<ShopScript>()?.ShopBtnOnClick();
            };
        }
    }

    private void PlayGiftBtnAnimation(GameObject gift)
    {
        // SetGiftState may run many times, so the earlier picture goes first, or animations would
        // pile up on the gift.
        gift_animation_image.OrNull()?.DestroyNow();
        // The image only carries the animation: it is clear so that it does not cover the gift,
        // and untouchable so that it takes no presses from the button.
        var image = BasePrefabs.NewImage(gift);
        (image.Color, image.IsTouchable) = (Color.Clear, false);
        gift_animation_image = image.GameObject;
        if (GameConfig.scene_name is "lobby" or "normal_lobby")
        {
            SpineAnimation.LobbyCreateSpineItem("hudiejie", gift_animation_image, loop: true);
        }
        else
        {
            SpineAnimation.CreateSpineItem(DynamicAdaptation.IsVertical() ? "hudiejie2" : "hudiejie",
                gift_animation_image, loop: true);
        }
    }
}
