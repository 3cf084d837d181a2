using System.Collections;
using Rovav.Engine;

namespace VELKRovav.zazodezuviduvoz;

/// <summary>Announces a series on the spin that starts it, and waits until the player starts the respins.</summary>
public class ZazodezuViduvozRespinHitPlayer : RespinHitPlayer
{
    private const float Seconds = 4.5f;
    private const float PanelDelay = 3;

    private GameObject? respinStart;
    private bool IsFinished;

    private static ZazodezuViduvozPlayBarUIController? PlayBar => ZazodezuViduvozPlayBarUIController.Instance;

    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => Seconds;

    public override float GetMaximumPlayingTime() => Seconds;

    public override List<ItemImage> GetAllBonus() => PlayBar?.BonusList.ConvertAll(held => held.Copy) ?? [];

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            Bar?.RefreshSpinBtn(SpinBtnState.SPIN_DISABLE);
            yield return base.Play();
            yield return Wait.Until(() => IsFinished);
        }
    }

    public override void PlayAnimation()
    {
        RovavSoundPlayer.Instance?.Play("six_bonus");
        base.PlayAnimation();
        CallLater(PlayFrameAnimation, PanelDelay);
    }

    /// <summary>The side bar has gone with the panel's coming already.</summary>
    public override void HideSliderBar()
    {
    }

    public override void Stop()
    {
        UnfoldingPanel.Close(respinStart);
        respinStart = null;
        base.Stop();
    }

    private void PlayFrameAnimation()
    {
        PlaySystemThemeSiderBar.Current?.Hide();
        respinStart = UnfoldingPanel.Open("respinstart", "respin_start", StartRespins);
    }

    private void StartRespins()
    {
        IsFinished = true;
        Stop();
        PlayBar?.HitRespin(spinResult!);
        RovavMusicPlayer.Instance?.PlaySpecialBGM("bgm_respin");
    }
}
