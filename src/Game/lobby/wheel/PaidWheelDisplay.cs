/*
 * Shows the paid wheel, its price and its multiplied prizes, and leads the player from leaving or
 * buying to the spin. InitDailyBonus gathers the parts around the wheel, which hang on its parent,
 * and WheelShowPlay brings them in. Closing first opens the offer of PurchaseBonusDisplay, while
 * SuccessBuy removes that offer and starts the spin through PaidDailyBonusCtrl.
 */
using System.Collections;
using System.Numerics;
using VELKFunction.Shop;
using VELKMod.Loading;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>The paid wheel, with its price and what it multiplies.</summary>
public sealed class PaidWheelDisplay : WheelDisplayBase
{
    private const float BoardDrop = 500;
    private const float ArrowSwing = 30;

    private Button? closeBtn;
    private GameObject? infor_di;
    private GameObject? arrowAni;
    private Vector2 infoPos;

    protected override string SpinBtnAniPath => "animation/spin_click/paid_spinbtn_material";

    protected override string ResultPath => "prefabs/paid_dailybonus_result";

    private GameObject Panel => GameObject.Parent!;

    public override void InitDailyBonus()
    {
        base.InitDailyBonus();
        closeBtn = Panel.Find("close")?.Get<Button>();
        if (closeBtn is not null)
        {
            closeBtn.Clicked += OnCloseButtonClick;
        }
        infor_di = Panel.Find("infor_di");
        // The place set in the scene, kept because WheelShowPlay moves the board away and needs it
        // to bring the board back.
        infoPos = infor_di?.Position ?? default;
        arrowAni = Panel.Find("arrows");
        SetText("sale_dollar", $"FOR ${LoadingGame.bonus_wheel.FirstOrDefault()?.Price}");
        SetText("arrow_num", $"*{UserData.wheelData.GetPaidWheelMultiply()}!");
    }

    /// <summary>
    /// Multiplied from the start, unlike the free wheel's: 1000 with a multiplier of 1.2 reads 1200
    /// at once.
    /// </summary>
    public override void InitWheelCoins() => ShowValues(UserData.wheelData.GetPaidConfig(), VipMultiplier);

    public override IEnumerator WheelShowPlay()
    {
        if (infor_di is not null)
        {
            // Moved 500 down before the base class waits a frame, so the board isn't seen in its
            // final place before it rises.
            infor_di.Position = infoPos - new Vector2(0, BoardDrop);
            infor_di.Find("infor")?.Scale = wheelScale;
        }
        if (closeBtn is not null)
        {
            Painter.FadeIn(closeBtn.GameObject, 1, .4f);
        }
        yield return base.WheelShowPlay();
        CreateSpinBtnAni();
        StartRoutine(WheelTitleAni());
        Painter.FadeIn(GameObject, 1, .4f);
        // With just the width at zero, the wheel opens sideways at its full height.
        GameObject.Scale = wheelScale with { X = 0 };
        GameObject.ScaleTo(wheelScale, 1, Ease.OutQuad);
        yield return Wait.Seconds(.3f);

        // The button works after .3 seconds, while the wheel is still widening for a second in
        // all.
        spin.IsInteractable = true;
        infor_di?.MoveYTo(infoPos.Y, .4f, Ease.OutQuad).SetDelay(.2f);
        yield return Wait.Seconds(1);

        // Keeps this routine running as long as the arrows exist, so whatever must happen at the
        // show's end can't wait for it.
        while (arrowAni != null)
        {
            foreach (float way in (float[])[ArrowSwing, -ArrowSwing])
            {
                // The moves are relative: 30 one way and 30 back end where they began. Each takes
                // .3 of the .6 seconds and rests for the remainder.
                arrowAni!.MoveBy(new Vector2(way, 0), .3f);
                yield return Wait.Seconds(.6f);
            }
        }
    }

    public override void SuccessBuy()
    {
        // The purchase's points may have brought a new tier. Its prizes come before the spin's answer.
        PlayerRefresh.FetchPrices();
        var panel = PaidDailyBonusCtrl.Instance;
        panel?.purchaseBonusDisplay.OrNull()?.GameObject.Destroy();
        panel?.StartSpin();
    }

    /// <summary>Offers the spin once more before the player leaves.</summary>
    private void OnCloseButtonClick()
    {
        BaseSoundPlayer.Instance?.PlayButtonClick();
        // Locked while the offer is up, so the player goes on through the offer's own buttons.
        spin.IsInteractable = false;
        // The offer has a close button of its own.
        closeBtn!.GameObject.Active = false;
        PaidDailyBonusCtrl.Instance?.purchaseBonusDisplay.OrNull()?.ShowPurchasePanel();
    }

    private void SetText(string name, string value) =>
        Panel.Find(name)?.Get<Text>()?.Value = value;
}
