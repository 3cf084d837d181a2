/*
 * Runs the paid wheel's panel, starts the offer shown to leaving players, and passes StartSpin on
 * to the wheel so that a finished purchase can turn it.
 */
namespace VELKFunction.Lobby.DailyBonus;

public sealed class PaidDailyBonusCtrl : DailyBonusCtrlBase
{
    public PurchaseBonusDisplay? purchaseBonusDisplay { get; private set; }

    public static new PaidDailyBonusCtrl? Instance => DailyBonusCtrlBase.Instance as PaidDailyBonusCtrl;

    public void StartSpin() => BonusSpinCtrl.StartSpin();

    public override void Init()
    {
        base.Init();
        // PaidWheelDisplay.SuccessBuy destroys the offer's object, so later readers must check it
        // first.
        purchaseBonusDisplay = GameObject.Find("buy_view")?.Get<PurchaseBonusDisplay>();
        if (purchaseBonusDisplay is null)
        {
            LumexDebug.LogError("purchaseBonus控制脚本没找到，请检查");
            return;
        }
        purchaseBonusDisplay.Init();
    }
}
