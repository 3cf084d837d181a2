/*
 * Joins the two halves of a wheel's panel, the display and the spin control. OnStart finds both
 * and plays the opening; OnUpdate watches the spin's status and tells the display when the wheel
 * has stopped. Code elsewhere reaches the panel through Instance to report an error or a collected
 * prize.
 */
using VELKMod.Loading;
using VELKModel;
using VELKNet;
using VELKPurchase;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>A bonus wheel's panel. It is open from the lobby's entry until the player has collected.</summary>
public abstract class DailyBonusCtrlBase : Component
{
    public const string PurchaseType = "wheel";

    private static DailyBonusCtrlBase? _instance;

    /// <summary>The open panel.</summary>
    public static DailyBonusCtrlBase? Instance => _instance.OrNull();

    protected WheelDisplayBase _WheelDisplayBase { get; private set; } = null!;

    protected BonusSpinCtrlBase BonusSpinCtrl { get; private set; } = null!;

    /// <summary>Starts the purchase of a spin on the paid wheel.</summary>
    public static void BuySpin()
    {
        // Only the first product is sold; without one nothing happens.
        if (LoadingGame.bonus_wheel is [var goods, ..])
        {
            Purchase.Instance.PurchaseProduct(goods, PurchaseType);
            MessageSender.Instance.Profile(UserResponse);
        }
    }

    /// <summary>
    /// Nothing else can set the two properties, so an override must call this before Play or
    /// OnUpdate uses them.
    /// </summary>
    public virtual void Init()
    {
        _WheelDisplayBase = GameObject.Part("wheel").Get<WheelDisplayBase>()!;
        _WheelDisplayBase.InitDailyBonus();
        BonusSpinCtrl = GameObject.Part("wheel_bg").Get<BonusSpinCtrlBase>()!;
    }

    public virtual void Play() => _WheelDisplayBase.StartRoutine(_WheelDisplayBase.WheelShowPlay());

    public virtual void Close() => GameObject.DestroyNow();

    /// <summary>The player has collected what the wheel gave him.</summary>
    public void SettlementEndAnimation() => _WheelDisplayBase.EndAnimationWhenClickCollection();

    /// <summary>A spin was bought.</summary>
    public void SuccessBuy() => _WheelDisplayBase.SuccessBuy();

    public void PopSpinError() => _WheelDisplayBase.SpinError();

    protected override void OnCreate() => _instance = this;

    protected override void OnStart()
    {
        Init();
        Play();
    }

    protected override void OnUpdate()
    {
        if (BonusSpinCtrl.GetBonusStatus() == BONUS_STATUS.SPIN_STOPED)
        {
            _WheelDisplayBase.Spin_AnimationEnd();
            // Moving the status on makes the end play once; otherwise the next frame would start
            // it again.
            BonusSpinCtrl.RefreshStatus(BONUS_STATUS.SPIN_OVER);
        }
    }

    protected override void OnDestroy()
    {
        // A newer panel may have registered itself before this one goes. Its instance and music
        // are then left alone.
        if (ReferenceEquals(_instance, this))
        {
            _instance = null;
            // The wheel's music ends with it.
            BaseMusicPlayer.Instance?.PlayLobbyBGM();
        }
    }

    private static void UserResponse(ReceiveMessage message)
    {
        if (message.IsSucceed())
        {
            UserData.UpdateData(message.Data);
        }
        else if (message.Code == ErrorCode.NETWORKING_MSG_TIMEOUT)
        {
            // A timeout asks again with the same handler, as often as it recurs. Other failures
            // are only logged, and the known data stays.
            MessageSender.Instance.Profile(UserResponse);
        }
        else
        {
            LumexDebug.LogError("user message error!");
        }
    }
}
