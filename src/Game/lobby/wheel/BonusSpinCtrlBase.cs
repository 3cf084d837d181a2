using Rovav.Engine;
using VELKCommon;
using VELKModel;
using VELKNet;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>
/// Turns the wheel: it runs once the server has answered, and comes to rest on the wedge that the server named.
/// </summary>
public abstract class BonusSpinCtrlBase : Component
{
    private const float LEAST_ROTATE_TIME = 1;
    private const float DELERATE_ROTATE_TIME_1 = 2;
    private const float DELERATE_ROTATE_TIME_2 = .3f;

    /// <summary>Degrees a second.</summary>
    private const float MAX_SPEED_1 = 720;
    private const float MIN_SPEED_1 = 300;
    private const float MIN_SPEED_2 = 50;

    private const float WedgeAngle = 22.5f;

    /// <summary>How far the wheel winds back before it runs, and how far it runs past its wedge.</summary>
    private const float Swing = 5;

    private double startTime;
    private double rotateTime;
    private double decelerateTime;
    private bool isReciveMessage;
    private BONUS_STATUS SPIN_STATUS = BONUS_STATUS.SPIN_IDEL;

    protected GameObject wheel { get; private set; } = null!;

    protected Button spin { get; private set; } = null!;

    /// <summary>0 to below 360.</summary>
    private float Angle
    {
        get => (wheel.Rotation % 360 + 360) % 360;
        set => wheel.Rotation = value;
    }

    private static float Target => GetTargetPosZ(UserData.wheelData.GetPointIndex());

    public static float GetTargetPosZ(int index) => WedgeAngle * index;

    public void RefreshStatus(BONUS_STATUS status) => SPIN_STATUS = status;

    public BONUS_STATUS GetBonusStatus() => SPIN_STATUS;

    public void StartSpin()
    {
        SendMessage();
        spin.IsInteractable = false;
    }

    protected override void OnStart()
    {
        wheel = GameObject.Find("wheel_kuang")!;
        spin = GameObject.Find("spin_btn")!.Get<Button>()!;
        spin.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayDaliyBonusClickSpin();
            OnSpinButtonClick();
        };
        CheckCanSpin();
    }

    protected override void OnUpdate()
    {
        switch (SPIN_STATUS)
        {
            case BONUS_STATUS.SPIN_START:
                BeforeStartSpin();
                if (EaseTo(Swing, .08f, .5f))
                {
                    SPIN_STATUS = BONUS_STATUS.SPIN_ROTATE;
                }
                break;
            case BONUS_STATUS.SPIN_ROTATE:
                Angle -= MAX_SPEED_1 * Time.Delta;
                if (IsSpinDecelerate())
                {
                    (SPIN_STATUS, rotateTime) = (BONUS_STATUS.SPIN_DECELERATE1, TimeUtils.GetMilliSeconds());
                }
                break;
            case BONUS_STATUS.SPIN_DECELERATE1:
                float slowed = SecondsSince(rotateTime);
                Turn(MAX_SPEED_1, MIN_SPEED_1, slowed / DELERATE_ROTATE_TIME_1);
                if (slowed >= DELERATE_ROTATE_TIME_1 && (Angle - (Target + 100) + 360) % 360 < 15)
                {
                    (SPIN_STATUS, decelerateTime) = (BONUS_STATUS.SPIN_DECELERATE2, TimeUtils.GetMilliSeconds());
                }
                break;
            case BONUS_STATUS.SPIN_DECELERATE2:
                Turn(MIN_SPEED_1, MIN_SPEED_2, SecondsSince(decelerateTime) / DELERATE_ROTATE_TIME_2);
                if ((Angle - (Target - Swing) + 360) % 360 > 350)
                {
                    SPIN_STATUS = BONUS_STATUS.SPIN_STOP;
                    BaseSoundPlayer.Instance?.PlayDaliyBonusStamp();
                }
                break;
            case BONUS_STATUS.SPIN_STOP:
                if (EaseTo(Target, .1f, .2f))
                {
                    Stop();
                }
                break;
        }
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
        if (this == null)
        {
            return;
        }
        if (!message.IsSucceed())
        {
            DailyBonusCtrlBase.Instance?.PopSpinError();
            LumexDebug.LogError("今天已经没有旋转轮盘的次数了！");
            return;
        }
        AfterReceiveMessage();
        UserData.wheelData.UpdateDailyBonusData(message);
        (SPIN_STATUS, startTime) = (BONUS_STATUS.SPIN_START, TimeUtils.GetMilliSeconds());
        BaseSoundPlayer.Instance?.PlayDaliyBonusSpin();
        isReciveMessage = true;
    }

    /// <summary>Puts the wheel on its wedge.</summary>
    protected void Stop()
    {
        Angle = Target;
        SPIN_STATUS = BONUS_STATUS.SPIN_STOPED;
        WheelStopThing();
    }

    protected void Hide(string name) => Show(name, false);

    protected void Show(string name, bool isShown)
    {
        if (GameObject.Find(name) is { } part)
        {
            part.Active = isShown;
        }
    }

    private static float SecondsSince(double milliseconds) => (float)(TimeUtils.GetMilliSeconds() - milliseconds) / 1000;

    private bool IsSpinDecelerate() => SecondsSince(startTime) >= LEAST_ROTATE_TIME && isReciveMessage;

    private void Turn(float from, float to, float share) => Angle -= float.Lerp(from, to, Math.Min(share, 1)) * Time.Delta;

    /// <summary>A part of what is left of the way in each frame; true when the wheel is there.</summary>
    private bool EaseTo(float target, float share, float near)
    {
        float left = MathF.IEEERemainder(target - Angle, 360);
        if (MathF.Abs(left) < near)
        {
            Angle = target;
            return true;
        }
        Angle += left * share;
        return false;
    }
}
