namespace VELKRovav.duvidazodor;

/// <summary>The fish that start a series play. The music is silent until the respins begin.</summary>
public class DuvidazOdorRespinHitPlayer : RespinHitPlayer
{
    public override bool IsReady() => Session.IsHitRespin();

    public override void PlayAnimation()
    {
        RovavMusicPlayer.Instance?.Stop();
        base.PlayAnimation();
        TwinFish.LeapAll();
    }
}
