namespace VELKRovav;

/// <summary>The symbols that start a respin series play, on the newer framework.</summary>
public class RespinHitPlayerV2 : RespinHitStep
{
    public override void PlayAnimation()
    {
        RovavMusicPlayer.Instance?.SetVolumn(Session.IsFreeSpin() ? .2f : 0);
        base.PlayAnimation();
    }
}
