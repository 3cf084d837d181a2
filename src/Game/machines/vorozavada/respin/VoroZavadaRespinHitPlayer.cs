using System.Collections;
using Rovav.Engine;
using VELKCom;

namespace VELKRovav.vorozavada;

/// <summary>The bonus symbols play in silence; then a panel waits for the player to start the series.</summary>
public class VoroZavadaRespinHitPlayer : RespinHitPlayer
{
    private const float ANIMATION_TIME = 4.5f;
    private const float PanelDelay = 3;

    private GameObject? respinStart;
    private bool IsFinished;

    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => ANIMATION_TIME;

    public override float GetMaximumPlayingTime() => ANIMATION_TIME;

    public override List<ItemImage> GetAllBonus() =>
        RotationController.Instance?.FindItemImageList(Constants.ITEM_BONUS_ID) ?? [];

    public override IEnumerator Play()
    {
        if (IsReady())
        {
            yield return base.Play();
            yield return Wait.Until(() => IsFinished);
        }
    }

    public override void PlayAnimation()
    {
        RovavMusicPlayer.Instance?.ChangeMusicVolumn();
        base.PlayAnimation();
        CallLater(PlayFrameAnimation, PanelDelay);
    }

    private void PlayFrameAnimation() => respinStart = UnfoldingPanel.Open("respin_start", "respin_start_panel", () =>
    {
        IsFinished = true;
        UnfoldingPanel.Close(respinStart);
        Stop();
    });
}
