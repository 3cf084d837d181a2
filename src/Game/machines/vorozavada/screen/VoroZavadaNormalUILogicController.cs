/*
 * Moves the player from the base game into the mini game and back, and into the super game.
 * SwitchToLittleGameRotation changes the state, loads the mini game's theme config, hides the
 * normal screen and creates the mini game's object. SwitchFromMiniToNormalScene takes these steps
 * back when a spin stops without a result. SwitchToSuperFreeGameRotation prepares the session for
 * free spins and then opens their panel.
 */
using static VELKRovav.vorozavada.VoroZavadaAssets;

namespace VELKRovav.vorozavada;

/// <summary>The base game, and the ways from it into the mini game and the super game.</summary>
public class VoroZavadaNormalUILogicController : NormalUILogicController
{
    /// <summary>
    /// The mini game's root object, kept from entry so that the way back can destroy it.
    /// </summary>
    private GameObject? littlegame;

    public static new VoroZavadaNormalUILogicController? Instance =>
        UILogicController.Instance as VoroZavadaNormalUILogicController;

    public override bool IsInOwnGame => VoroZavadaController.IsMiniGame;

    private static VoroZavadaController Controller => VoroZavadaController.Instance!;

    private static VoroZavadaPlayBarUIController Screen => VoroZavadaPlayBarUIController.Instance!;

    public override void OnRotationStoped(SpinResult? spinResult)
    {
        // A null result means that no spin could be taken from the mini game's queue, for instance
        // after a failed request. The scene is switched before the base call, so the base already
        // finds the normal state.
        if (spinResult is null && IsInOwnGame)
        {
            RovavSoundPlayer.Instance?.Stop();
            SwitchFromMiniToNormalScene();
        }
        base.OnRotationStoped(spinResult);
    }

    /// <summary>A super game asks twice: when its reward begins, and when the spin's presentation ends.</summary>
    public override void ShowFreeTriggerPanel(SpinResult result)
    {
        var chain = AnimationChain.GetInstance()!;
        // Read before the state is set below; otherwise the first call too would look like a
        // repeated one and no panel would open.
        bool isShown = chain.animationState == AnimationState.FreeSpinPanel;
        chain.SetAnimationState(AnimationState.FreeSpinPanel);
        if (!isShown)
        {
            Screen.ShowFreeTriggerPanel(result);
        }
    }

    public override void ShowSliderBar(SpinResult? result)
    {
        if (!IsInOwnGame)
        {
            base.ShowSliderBar(result);
        }
    }

    /// <summary>What the spin itself has won is the player's already, so the super game counts from nothing.</summary>
    public void SwitchToSuperFreeGameRotation(SpinResult result)
    {
        VoroZavadaFreeUILogicController.BeginSuperGame();
        AddCoinsToUserUI();
        SpinTotalWinLabel.Instance?.Reset();
        Session.UpdateTotalWins(0);
        Session.BuildFreeSpin(result);
        PlaySystemThemeSiderBar.Current?.Hide();
        ShowFreeTriggerPanel(result);
    }

    public void SwitchToLittleGameRotation()
    {
        AnimationChain.GetInstance()?.Stop();
        RotationController.Instance?.PushAllResultIntoBackend();
        // From here on IsMiniGame is true, so ShowSliderBar does nothing and spin results take the
        // mini game's branch in VoroZavadaController.
        Controller.GameState = VoroZavadaState.MiniGame;
        // It would cover the mini game's pay table.
        PlaySystemThemeSiderBar.Current?.Hide();
        ThemeConfigPool.Instance.LoadThemeConfig(Prefix + "vorozavada_littlegame");
        Screen.ChangeNormalUIState(false);
        littlegame = Create("littlegame", Screen.GameObject, "minigame");
        littlegame?.Add<VoroZavadaMiniGameController>().Init();
    }

    public void SwitchFromMiniToNormalScene()
    {
        Renderer.Dissolve();
        AnimationChain.GetInstance()?.Stop();
        Controller.GameState = VoroZavadaState.Normal;
        ThemeConfigPool.Instance.LoadThemeConfig();
        Screen.ChangeNormalUIState(true);
        // The classic reels get control back before OfferSpin below lets the player spin again.
        Controller.SetRotationController(Screen.GetClassicRotationController()!);
        VoroZavadaBottomBarUIController.Instance?.ExitAveragebet();
        BottomBar?.OfferSpin();
        littlegame?.Destroy();
        ShowSideBars(.2f);
        RovavMusicPlayer.Instance?.PlayNormalBGM();
    }
}
