/*
 * Lets the player cut the free wheel's turning short. The skip button stays hidden from OnStart
 * until AfterReceiveMessage shows it, and WheelStopThing hides it again.
 */
namespace VELKFunction.Lobby.DailyBonus;

/// <summary>The free wheel; the player may skip its turning.</summary>
public sealed class FreeBonusSpinCtrl : BonusSpinCtrlBase
{
    private Button skipBtn = null!;

    protected override void OnStart()
    {
        base.OnStart();
        skipBtn = GameObject.Part("skipbtn").Get<Button>()!;
        skipBtn.Clicked += Skip;
        skipBtn.GameObject.Active = false;
    }

    protected override void AfterReceiveMessage()
    {
        base.AfterReceiveMessage();
        skipBtn.GameObject.Active = true;
    }

    protected override void WheelStopThing() => skipBtn.GameObject.Active = false;

    private void Skip()
    {
        // Locked before Stop, so a second click can't stop the wheel again.
        skipBtn.IsInteractable = false;
        BaseSoundPlayer.Instance?.Stop();
        Stop();
    }
}
