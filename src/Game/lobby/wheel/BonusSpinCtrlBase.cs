/*
 * Carries a spin from the press to the rest. The press sends the request and locks the button; a
 * good reply is stored, its prize given, and the motion started towards the wedge. OnUpdate then
 * drives WheelMotion, which holds the status that DailyBonusCtrlBase polls. Subclasses fit in
 * through the virtual methods.
 */
using VELKFunction.FlyCoins;
using VELKModel;
using VELKNet;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>
/// Turns the wheel: it runs once the server has answered, and comes to rest on the wedge that the server named.
/// </summary>
public abstract class BonusSpinCtrlBase : Component
{
    /// <summary>
    /// In degrees; sixteen wedges make the full circle, and index 3 lies at 67.5.
    /// </summary>
    private const float WedgeAngle = 22.5f;

    private WheelMotion? _motion;

    protected Button spin { get; private set; } = null!;

    /// <summary>
    /// Made on first use, so the status can be asked for before OnStart has run.
    /// </summary>
    private WheelMotion Motion => _motion ??= CreateMotion();

    public static float GetTargetPosZ(int index) => WedgeAngle * index;

    public void RefreshStatus(BONUS_STATUS status) => Motion.Status = status;

    public BONUS_STATUS GetBonusStatus() => Motion.Status;

    public void StartSpin()
    {
        SendMessage();
        spin.IsInteractable = false;
    }

    protected override void OnStart()
    {
        spin = GameObject.Part("spin_btn").Get<Button>()!;
        spin.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayDaliyBonusClickSpin();
            OnSpinButtonClick();
        };
        CheckCanSpin();
    }

    protected override void OnUpdate()
    {
        // True on each frame that the status lasts, so BeforeStartSpin must bear being repeated.
        if (Motion.Status == BONUS_STATUS.SPIN_START)
        {
            BeforeStartSpin();
        }
        Motion.Update();
    }

    protected virtual void CheckCanSpin()
    {
    }

    protected virtual void SendMessage() => MessageSender.Instance.DailyBonus(DailyBonusResponse);

    protected virtual void OnSpinButtonClick()
    {
        StartSpin();
        PlatformHelper.GetPlatformHelper().SetUserEvent($"{UserData.user.Id}", "whell_click");
    }

    protected virtual void BeforeStartSpin()
    {
        Hide("spin_wd");
        Hide("wheeldaily__prefabs__wheel_frame");
    }

    protected virtual void WheelStopThing()
    {
    }

    protected virtual void AfterReceiveMessage() => UserData.wheelData.DecreaseFreeTimes();

    protected void DailyBonusResponse(ReceiveMessage message)
    {
        if (!message.IsSucceed())
        {
            if (this != null)
            {
                DailyBonusCtrlBase.Instance?.PopSpinError();
            }
            LumexDebug.LogError("今天已经没有旋转轮盘的次数了！");
            return;
        }
        // Runs only after a success and before the reply is stored, so an override still sees the
        // previous wheel data.
        AfterReceiveMessage();
        UserData.wheelData.UpdateDailyBonusData(message);
        // Comes before the check below: the prize is handed over even if the wheel was closed
        // while the reply was on its way.
        Prize.Give(UserData.wheelData.GetWheelWins(), DailyBonusCtrlBase.Instance);
        if (this == null)
        {
            return;
        }
        Motion.Start(GetTargetPosZ(UserData.wheelData.GetPointIndex()));
        BaseSoundPlayer.Instance?.PlayDaliyBonusSpin();
    }

    /// <summary>Puts the wheel on its wedge.</summary>
    protected void Stop() => Motion.Stop();

    protected void Hide(string name) => Show(name, false);

    protected void Show(string name, bool isShown)
    {
        // A name that this wheel lacks is passed over, so the shared code can serve different
        // layouts.
        if (GameObject.Find(name) is { } part)
        {
            part.Active = isShown;
        }
    }

    private WheelMotion CreateMotion()
    {
        var motion = new WheelMotion(GameObject.Part("wheel_kuang"));
        motion.Passed += () => BaseSoundPlayer.Instance?.PlayDaliyBonusStamp();
        motion.Stopped += WheelStopThing;
        return motion;
    }
}
