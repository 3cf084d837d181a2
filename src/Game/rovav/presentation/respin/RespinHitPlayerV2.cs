namespace VELKRovav;

/// <summary>The symbols that start a respin series play, on the newer framework.</summary>
public class RespinHitPlayerV2 : RespinHitStep
{
    protected override BottomBarController? Bar => BottomBarUIControllerV2.Instance;

    public override void PlayAnimation()
    {
        RovavMusicPlayer.Instance?.SetVolumn(Session.IsFreeSpin() ? .2f : 0);
        base.PlayAnimation();
    }
}
