using System.Collections;

namespace VELKRovav.vovafravo;

/// <summary>
/// Leads the base game or the free game into the letter game and out of it: the symbols that won it, the start popup,
/// and afterwards its prize as a big win.
/// </summary>
/// <param name="goOn">Play resumes; it is given the spin that won the game.</param>
public sealed class VovaFravoJackpotGameFrame(UILogicController logic, Action<SpinResult> goOn)
{
    private const float SymbolSeconds = 2;

    private VovaFravoSpinResult _trigger = null!;

    private static ThemeSession Session => ThemeSession.Instance;

    private static AnimationChain? Chain => AnimationChain.GetInstance();

    /// <summary>Hears that a result has been shown.</summary>
    /// <returns>Whether it was a respin of the letter game, with which the controller has nothing more to do.</returns>
    public bool Takes(SpinResult? result)
    {
        if (result is not VovaFravoSpinResult own || VovaFravoHelper.Instance?.IsJackpotGame != true)
        {
            return false;
        }
        BottomBarUIController.Instance?.CloseSpin();
        if (VovaFravoJackpotGameController.Instance is not { } game)
        {
            _trigger = own;
            logic.StartRoutine(JackpotGameStartPopup());
            return false;
        }

        Chain?.ResetAnimationState();
        game.OnRotationStoped(own);
        if (!Session.HasReSpinLeft() || game.GetEndSign())
        {
            EndRespin();
            logic.StartRoutine(JackpotGameEnd(game));
        }
        return true;
    }

    private static void EndRespin()
    {
        bool isCutShort = Session.HasReSpinLeft();
        Session.EndReSpin();
        Session.ClearReSpinData();
        if (isCutShort)
        {
            (ThemeController.Instance as VovaFravoThemeController)?.CollectAfterShortJackpotGame();
        }
    }

    private static IEnumerator PlayJackpotItemAni()
    {
        foreach (var symbol in RotationController.Instance?.FindItemImageList(VovaFravoSymbols.Jackpot) ?? [])
        {
            SymbolAnimationBuilder.BuildSymbolAnimation(symbol)?.Play(SymbolSeconds, 0, 1);
            symbol.Image.GameObject.SetAsLastSibling();
        }
        VovaFravoAssets.Play("free_spin_hit");
        yield return Wait.Seconds(SymbolSeconds);
    }

    private static IEnumerator ShowStartPopup()
    {
        if (VovaFravoAssets.Create("jackpot_game_start") is not { } popup)
        {
            yield break;
        }
        bool isPressed = false;
        var body = VovaFravoPrizePopup.CreateBody(popup, "start", () => isPressed = true);
        yield return body.Open("jackpot_game_enter_scene");
        yield return Wait.Until(() => isPressed);
        yield return body.Close(isClick: true);
        popup.Destroy();
    }

    private IEnumerator JackpotGameStartPopup()
    {
        Chain?.StopAll();
        if (Session.IsFreeSpin())
        {
            RovavMusicPlayer.Instance?.Stop();
        }
        else
        {
            RovavMusicPlayer.Instance?.SetMusicVolumn();
        }
        yield return PlayJackpotItemAni();
        if (!Session.IsFreeSpin())
        {
            PlaySystemThemeSiderBar.Current?.Hide();
        }
        yield return ShowStartPopup();
        yield return VovaFravoHelper.JackpotSwitchScene();
        VovaFravoBottomBarUIController.Instance?.EnterJackpot();
        VovaFravoAssets.Create("jackpot_game_panel")?.Add<VovaFravoJackpotGameController>().Init(_trigger);
    }

    /// <summary>
    /// No spin may start meanwhile, although the bar has its buttons back when the game's panel is gone.
    /// </summary>
    private IEnumerator JackpotGameEnd(VovaFravoJackpotGameController game)
    {
        logic.SetActionState(false);
        yield return Wait.While(() => game != null);
        yield return Wait.Seconds(1);
        yield return PlayWinner();
        yield return Wait.Seconds(1);
        Chain?.ResetAnimationState();
        logic.SetActionState(true);
        goOn(_trigger);
    }

    private IEnumerator PlayWinner()
    {
        var prize = ((VovaFravoLetterGame)Session.SpinResultList!).Prize;
        prize.WinRatio = VovaFravoHelper.Instance!.JackpotGameRatio;
        if (prize.WinRatio < AnimationChain.BigWinRatio)
        {
            // The panel has counted it already, but the side games haven't heard of it.
            AnimationChain.Tell(AnimationChain.AC_OnRovavWinFinished, prize);
            if (!Session.IsFreeSpin())
            {
                ZodurAroruRirirez.Instance?.UpdateQuestPercent(.4f);
            }
            yield break;
        }
        yield return Chain?.Play(prize);
    }
}
