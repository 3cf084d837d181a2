/*
 * Lets the mini games come between a base game result and the next spin. AfterSpin gets the base's
 * ending as a callback, and SwitchReSpin offers the button and, once the games run, sets a delayed
 * start for the next mini spin.
 */
namespace VELKRovav.zaradevavivere;

/// <summary>The base game, which waits for the mini games wherever they come.</summary>
public class ZaraDeVavivereNormalUILogicController : NormalUILogicController
{
    private static ZaraDeVavivereMiniGameController MiniGames => ZaraDeVavivereMiniGameController.Instance!;

    protected override void OnCreate()
    {
        base.OnCreate();
        ZaraDeVavivereHelper.InitZaraDeVavivere();
        ZaraDeVavivereMiniGameController.InitMiniGameController();
    }

    protected override void OnEnable()
    {
        base.OnEnable();
        ZaraDeVavivereHelper.ReplacebgFrameColor("red");
    }

    public override bool IsReadyForSpin() => base.IsReadyForSpin() && MiniGames.IsReadyForSpin;

    public override void OnResultAnimationFinished(SpinResult? result) =>
        StartRoutine(MiniGames.AfterSpin(result, () => base.OnResultAnimationFinished(result)));

    /// <summary>The player starts the first mini spin himself, and may hasten the others.</summary>
    public override void SwitchReSpin(SpinResult? spinResult)
    {
        BottomBar?.OfferSpin(spinResult);
        // Before the games run no start is set, so the first spin waits for the player.
        if (ZaraDeVavivereMiniGameController.IsRunning)
        {
            CallLater(StartMiniSpin, 1);
        }
    }

    public override void OnRotationStart()
    {
        // If the player was quicker, the delayed start is still waiting and would ask for another
        // spin. It is found by its method's name.
        CancelCalls(nameof(StartMiniSpin));
        base.OnRotationStart();
    }

    private void StartMiniSpin() => SpinWhenReady(Session.HasReSpinLeft);
}
