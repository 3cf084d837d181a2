namespace VELKRovav.rozovavarezedivo;

/// <summary>The base game. After a super game it gives the player his own bet back.</summary>
public class RozovavarEzedivoNormalUIController : NormalUIController
{
    /// <summary>Everything about the last spin has been shown.</summary>
    public bool finshAnimaton { get; private set; } = true;

    protected override void OnStart()
    {
        InitBGImage();
        var playBar = ChridtmasJackpotPlaybarUIController.Instance!;
        var record = RozovavarEzedivoHelper.Instance!.spinRecord;
        playBar.SetSuperActivity(false);
        record.RestoreBet();
        JackPotUIController.instance?.RefreshJackpotBarOnBetChange();
        BottomBarUIControllerV2.Instance?.ExitAveragebet();
        playBar.InitfreeSpinCount(record.Marks, isfirst: true);
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        finshAnimaton = false;
    }

    public override void OnFinished(SpinResult? result) => finshAnimaton = true;

    public override void OnTotalBetChanged(int index) => JackPotUIController.instance?.RefreshJackpotBarOnBetChange();

    public override void DoFastStop() => RozovavarEzedivoMiniGameController.StopMiniGamesOr(base.DoFastStop);
}
