namespace VELKRovav;

/// <summary>The screen turns to the respins. Machines say when it is due.</summary>
public class RespinChangePlayer : BaseFeaturePlayer
{
    public override float MIN_PLAYING_TIME => 2;

    public override float MAX_PLAYING_TIME => 2;

    public override bool IsReady() => false;

    public override AnimationState GetAnimationState() => AnimationState.RespinChange;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
        RovavMusicPlayer.Instance?.PlayRespinBGM();
        UILogicController.Instance?.SwitchRespinRotation(spinResult);
    }
}
