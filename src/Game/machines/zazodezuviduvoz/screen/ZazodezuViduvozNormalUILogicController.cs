/*
 * Lowers the frame once the base has set up, and passes a shown result to the respin counter
 * before the base handles it.
 */
namespace VELKRovav.zazodezuviduvoz;

public class ZazodezuViduvozNormalUILogicController : NormalUILogicController
{
    public override void Init()
    {
        base.Init();
        (PlayingScene.Instance as ZazodezuViduvozPlayingScene)?.LowerFrame();
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        ZazodezuViduvozPlayBarUIController.Instance?.ResetRespin(result);
        base.OnResultAnimationFinished(result);
    }
}
