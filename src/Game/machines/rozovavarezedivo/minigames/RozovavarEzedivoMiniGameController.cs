/*
 * Plays the mini games of one spin on a board cloned for it. OnCreate reads the last spin result
 * and gives the view in each panel its RozovavarEzedivoOneMiniGameMove, so that result must be
 * there before this component is added. StarMove then runs as a routine: it lays the games out,
 * slides the panels along and waits for the game in front. The slide, the pointers' pictures and
 * FastStop go by current_mini_game.
 */
using System.Collections;

namespace VELKRovav.rozovavarezedivo;

/// <summary>The board of five mini games. Each that has got stars slides to the front and plays its spins.</summary>
public class RozovavarEzedivoMiniGameController : Component
{
    private const float PanelDistance = 460;
    private const float SlideSeconds = 1;
    private const float AsideScale = .8f;
    private const float FadeSeconds = .5f;
    private const string Pictures = "rovav__rozovavarezedivo__dynamicloadassets__";

    private static RozovavarEzedivoMiniGameController? _instance;

    private GameObject child0 = null!;
    private GameObject[] minigamePanel = [];
    private RozovavarEzedivoOneMiniGameMove[] rotationControllers = [];
    private int[] starcount = [];

    /// <summary>The game in front, from 0.</summary>
    private int current_mini_game;

    public static RozovavarEzedivoMiniGameController? Instance => _instance.OrNull();

    /// <summary>While the mini games play, the stop button is theirs.</summary>
    public static void StopMiniGamesOr(Action stopReels)
    {
        if (RozovavarEzedivoHelper.Instance!.minigamestate == MiniGameState.finsh)
        {
            stopReels();
        }
        else
        {
            // From CollectStars until PlayGames ends the state isn't finsh, so a press before the
            // board exists does nothing.
            Instance?.FastStop();
        }
    }

    protected override void OnCreate()
    {
        _instance = this;
        var result = RozovavarEzedivoSpinResult.Last!;
        child0 = GameObject.Children[0];
        starcount = result.star_counts;
        minigamePanel = [.. child0.Children.Take(RozovavarEzedivoSpinResult.Games)];
        rotationControllers =
            [.. minigamePanel.Select(panel => panel.Part("View").Add<RozovavarEzedivoOneMiniGameMove>())];
        foreach (var (index, game) in rotationControllers.Index())
        {
            // gameid counts from 1 and index from 0: spins with gameid 3 go to panel 2. A game
            // without spins gets an empty list.
            game.InitThree(result.mini_games.FindAll(spin => spin.gameid == index + 1), index);
        }
        GameObject.GetOrAdd<CanvasGroup>().Alpha = 0;
    }

    /// <summary>Fades the board in or out.</summary>
    public void Show(bool isShown) => GameObject.GetOrAdd<CanvasGroup>().FadeTo(isShown ? 1 : 0, FadeSeconds);

    public IEnumerator StarMove()
    {
        Array.ForEach(rotationControllers, game => game.InitThree());
        yield return Wait.Seconds(.1f);
        foreach (int game in Enumerable.Range(0, starcount.Length).Where(game => starcount[game] > 0))
        {
            // Panels pass one at a time, a second each, even those without stars. With star counts
            // 0, 2, 0, 1, 0 the board slides once and plays game 1, then slides twice and plays
            // game 3.
            while (current_mini_game < game)
            {
                // The index goes up after its use here, so the old game is stopped and
                // MoveMiniGamePanel already sees the new one.
                rotationControllers[current_mini_game++].StopAnimaton();
                MoveMiniGamePanel();
                yield return Wait.Seconds(SlideSeconds);
            }
            ChristamsJackpotsMiniGameBar.Instance!.SetPlayingAnimator(game, starcount[game]);
            yield return Wait.Seconds(1);
            yield return rotationControllers[game].StarMove();
            yield return Wait.Seconds(1.2f);
        }
    }

    public void FastStop()
    {
        RovavSoundPlayer.Instance?.Play("star_stop_3", minigamePanel[0]);
        rotationControllers[current_mini_game].FastStop();
    }

    private void MoveMiniGamePanel()
    {
        minigamePanel[current_mini_game - 1].ScaleTo(AsideScale, SlideSeconds);
        minigamePanel[current_mini_game].ScaleTo(1, SlideSeconds);
        foreach (var (index, panel) in minigamePanel.Index())
        {
            // With game 1 in front the panels go to -460, 0, 460, 920 and 1380.
            panel.MoveXTo((index - current_mini_game) * PanelDistance, SlideSeconds);
        }
        ChangePayline("payLine_1", "left");
        ChangePayline("payLine_2", "right");
        RovavSoundPlayer.Instance?.Play("classicmove", child0);
    }

    /// <summary>The pointers beside the line take the next game's colour.</summary>
    private void ChangePayline(string name, string side)
    {
        var pointer = child0.Part(name).Get<Image>()!;
        // Put together before the fade, so the callback shows the picture chosen now. Half a
        // second out and half a second in fill one slide.
        string picture = Pictures + side + current_mini_game;
        pointer.KillTweens();
        pointer.FadeTo(0, FadeSeconds).OnDone(() =>
        {
            pointer.Sprite = RovavResourcesLoader.GetSprite(picture);
            pointer.FadeTo(1, FadeSeconds);
        });
    }
}
