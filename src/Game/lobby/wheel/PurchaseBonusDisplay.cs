/*
 * Fills and opens the last offer before the player leaves the paid wheel. Init writes the texts,
 * binds the buttons and hides the panel; ShowPurchasePanel, called from PaidWheelDisplay's close
 * button, brings it up.
 */
using VELKCom;
using VELKFunction.Shop;
using VELKMod.Loading;
using VELKModel;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>Offers a spin of the paid wheel to players who want to leave it.</summary>
public sealed class PurchaseBonusDisplay : Component
{
    public void Init()
    {
        // Advertises the last value of the paid wheel's list: 5000 with a multiplier of 1.2 makes
        // 6000. An empty list gives 0.
        LivePrices.Show(GameObject, () => SetText("win_coins", "$" + WheelDisplayBase.Write(
            UserData.wheelData.GetPaidConfig().LastOrDefault() * WheelDisplayBase.VipMultiplier)));
        SetText("vipmultiply", $"SPIN FOR ONLY ${LoadingGame.bonus_wheel.FirstOrDefault()?.Price}");
        Bind("buy", DailyBonusCtrlBase.BuySpin);
        Bind("buy_close", () => DailyBonusCtrlBase.Instance?.Close());
        GameObject.Active = false;
    }

    public void ShowPurchasePanel()
    {
        GameObject.Active = true;
        PopupEffect.AddTo(GameObject).Popup(null);
    }

    /// <summary>
    /// A missing button fails here at once, whereas SetText passes over a missing text.
    /// </summary>
    private void Bind(string name, Action action) => GameObject.Part(name).Get<Button>()!.Clicked += () =>
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        action();
    };

    private void SetText(string name, string value) =>
        GameObject.Find(name)?.Get<Text>()?.Value = value;
}
