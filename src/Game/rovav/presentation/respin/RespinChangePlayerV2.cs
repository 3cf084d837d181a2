namespace VELKRovav;

/// <summary>The screen turns to the respins, on the newer framework.</summary>
public class RespinChangePlayerV2 : RespinChangePlayer
{
    public override float MIN_PLAYING_TIME => 0;

    public override float MAX_PLAYING_TIME => 0;

    public override bool IsReady() => Session.IsHitRespin();

    public override void PlayAnimation() => ThemeControllerV2.Instance?.ChangeScene(
        new ThemeState { themeScene = GameType.Respin, spinResult = spinResult });
}
