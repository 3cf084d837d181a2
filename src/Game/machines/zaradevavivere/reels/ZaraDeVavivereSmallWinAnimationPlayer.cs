namespace VELKRovav.zaradevavivere;

/// <summary>The wins of the mini games have tunes of their own, and are counted for as long as those last.</summary>
public class ZaraDeVavivereSmallWinAnimationPlayer : SmallWinAnimationPlayerV2
{
    private (string Sound, float Seconds) Tune => spinResult!.WinType switch
    {
        < WinType.SMALL_WIN_40 => ("mini_game_win_small", 3.4f),
        < WinType.SMALL_WIN_60 => ("mini_game_win_mid", 6.8f),
        _ => ("mini_game_win_normal", 9),
    };

    public override void PlayWinSound() =>
        RovavSoundPlayer.Instance?.Play(ZaraDeVavivereMiniGameController.IsRunning ? Tune.Sound : WinSound);

    public override float GetAnimationTime() =>
        ZaraDeVavivereMiniGameController.IsOn ? Tune.Seconds : base.GetAnimationTime();

    public override float GetSmallWinTime() =>
        ZaraDeVavivereMiniGameController.IsOn && winRation >= 5 ? 8 : base.GetSmallWinTime();
}
