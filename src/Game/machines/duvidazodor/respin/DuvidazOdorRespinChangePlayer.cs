using System.Collections;

namespace VELKRovav.duvidazodor;

/// <summary>
/// Tells how many respins the fish have won. When the player starts them, the columns give way to cells.
/// </summary>
public class DuvidazOdorRespinChangePlayer : RespinChangePlayer
{
    public override float MIN_PLAYING_TIME => 0;

    public override float MAX_PLAYING_TIME => 0;

    public override bool IsReady() => Session.IsHitRespin();

    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var panel = DuvidazOdorAssets.Create("respin_start", PlayBarUIController.Instance?.TopView);
        DuvidazOdorAssets.PlaySound("respin_start", panel);
        panel.ShowNumber("respin_count", DuvidazOdorSpinResultList.Current?.GetBaseRespinCount() ?? 0);
        yield return ScrollPanel.Show(panel);
        bool isStarted = false;
        panel.OnPress("start", () => isStarted = true);
        yield return Wait.Until(() => isStarted);
        yield return ScrollPanel.Hide(panel);
        panel.Destroy();
        yield return DuvidazOdorHelper.SwitchScene();

        // The lines of the columns would go on in the cells.
        AnimationChain.GetInstance()?.Stop();
        UILogicController.Instance?.SwitchRespinRotation(spinResult);
        DuvidazOdorPlayBarUIController.Instance?.InitRespinHint();
        DuvidazOdorHelper.Instance?.SetRespinBackgroud();
        yield return Wait.Seconds(.31f);
        RovavMusicPlayer.Instance?.PlayRespinBGM();
    }
}
