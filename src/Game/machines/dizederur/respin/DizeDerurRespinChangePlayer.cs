using System.Collections;

namespace VELKRovav.dizederur;

/// <summary>
/// Under cover of an explosion the columns give way to dark cells, where the first bombs grow together.
/// </summary>
public class DizeDerurRespinChangePlayer : RespinChangePlayer
{
    public override bool IsReady() => Session.IsHitRespin();

    public override void PlayAnimation()
    {
    }

    public override IEnumerator PlayAnimationCoroutines()
    {
        var mine = DizeDerur.Instance!;
        mine.Bonus_Count = ((DizeDerurSpinResult)spinResult!).bonusCount;
        yield return DizeDerur.PlayRespinSwitchScene();
        AnimationChain.GetInstance()?.Stop();
        UILogicController.Instance?.SwitchRespinRotation(spinResult);
        mine.EnterRespin();
        yield return Wait.Seconds(.4f);
        RovavMusicPlayer.Instance?.PlayRespinBGM();
        yield return Wait.Seconds(.7f);
        mine.InitSymbolInfo(spinResult);
    }
}
