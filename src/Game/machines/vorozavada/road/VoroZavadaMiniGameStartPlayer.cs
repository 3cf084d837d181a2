using System.Collections;

namespace VELKRovav.vorozavada;

/// <summary>A full bar takes the player a step along the map, and starts that step's game.</summary>
public class VoroZavadaMiniGameStartPlayer : RoadStep
{
    private const int SuperSpins = 10;

    /// <summary>For so long the map hides the base game from the player while the server is asked.</summary>
    private const float AnswerSeconds = 1;

    private const float FadeSeconds = .3f;

    private static VoroZavadaNormalUILogicController Logic => VoroZavadaNormalUILogicController.Instance!;

    public override bool IsReady() => base.IsReady() && Progress.IsReady_MiniGame();

    public override IEnumerator PlayAnimationCoroutines()
    {
        if (result.TotalWins <= 0 || Session.IsLastRespin())
        {
            // No win has been shown since the symbols took off, so they are still on their way.
            yield return Wait.Seconds(1.5f);
        }
        Collection_Bonus?.SetMapbuttonState(false);
        yield return Wait.Seconds(.5f);
        Collection_Bonus?.CollectBarFilledPartical();
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        yield return Wait.Seconds(3.3f);
        var map = RoadMap.Open();
        yield return TakeStep(map);
        yield return Progress.IsReady_SuperGame() ? StartSuperGame(map) : StartMiniGame(map);
        Progress.ResetDate();
        Collection_Bonus?.SetMapbuttonState(true);
    }

    private static IEnumerator TakeStep(RoadMap? map)
    {
        map?.Drop();
        yield return Wait.Seconds(1.6f);
        Progress.AddGameFinished();
        yield return map?.FilledShowMapPath();
        yield return Wait.Seconds(3);
        Collection_Bonus?.CollectBarZeroClearing();
    }

    private static IEnumerator StartMiniGame(RoadMap? map)
    {
        map?.GameObject.Destroy();
        bool minigame_switch = false;
        var panel = UnfoldingPanel.Open("minigame_start", "minigame_start_panel", () => minigame_switch = true);
        yield return Wait.Until(() => minigame_switch);
        Renderer.Dissolve();
        panel?.Destroy();
        Logic.SwitchToLittleGameRotation();
    }

    /// <summary>Starts the super game. Without the server's consent the base game goes on.</summary>
    private IEnumerator StartSuperGame(RoadMap? map)
    {
        int id = 0;
        map?.GameObject.Destroy(AnswerSeconds);
        yield return VoroZavadaController.Instance!.SendSuperFreeGameInfo(answer => id = answer);
        if (map.OrNull()?.GameObject is { } shown)
        {
            // Its shade goes while the panel's comes, or the base game would light up between them.
            Painter.FadeOut(shown, FadeSeconds);
            shown.Destroy(FadeSeconds);
        }
        if (id == 0)
        {
            RovavMusicPlayer.Instance?.ResumeMusicVolumn();
            yield break;
        }
        result.SetFreeSpins(id, SuperSpins);
        Logic.SwitchToSuperFreeGameRotation(result);
    }
}
