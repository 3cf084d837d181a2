/*
 * Plays the spins of one mini game on its columns, one after another. The InitThree with
 * parameters must run first, as it stores the spins and adds a RozovaVarEzedivoColumnMove to each
 * column; the other one lays the spins out. StarMove then goes through the list: the columns move,
 * a jackpot or a big win is shown, and the win is added to the label. The columns are given only a
 * spin's index, so they must go by the same list.
 */
using System.Collections;

namespace VELKRovav.rozovavarezedivo;

/// <summary>One mini game: three columns that play its spins, and what each of them wins.</summary>
public class RozovavarEzedivoOneMiniGameMove : Component
{
    /// <summary>Seconds from the start of a spin until the player may stop it.</summary>
    private const float canfasttime = .5f;

    /// <summary>
    /// The index is the number that GameOf gives for a jackpot's name, so the order here must fit
    /// it.
    /// </summary>
    private static readonly string[] JackpotPopups =
        ["1x_rovav_jackpot", "2x_rovav_jackpot", "3x_rovav_jackpot", "5x_rovav_jackpot", "235x_rovav_jackpot"];

    private RozovaVarEzedivoColumnMove[] jackpotColumnMoves = [];
    private List<MiniSpinResult> miniSpinResults = [];

    /// <summary>The game, from 0.</summary>
    private int wheelIndex;

    private static BottomBarUIControllerV2? BottomBar => BottomBarUIControllerV2.Instance;

    /// <summary>Shows the game at rest.</summary>
    /// <param name="list">Its spins; none for a game without stars.</param>
    public void InitThree(List<MiniSpinResult> list, int index)
    {
        (miniSpinResults, wheelIndex) = (list, index);
        jackpotColumnMoves = [.. GameObject.Children.Select(column => column.Add<RozovaVarEzedivoColumnMove>())];
        foreach (var (column, move) in jackpotColumnMoves.Index())
        {
            move.InitItem(new MiniStrip(index, column, list));
        }
    }

    /// <summary>Lays out all that its spins will show.</summary>
    public void InitThree() => Array.ForEach(jackpotColumnMoves, column => column.InitItem());

    public IEnumerator StarMove()
    {
        foreach (var (index, spin) in miniSpinResults.Index())
        {
            yield return Spin(index);
            if (spin.jackpotstr is not null)
            {
                yield return ShowJackpot(spin.wincoins, RozovavarEzedivoJackpotInfo.GameOf(spin.jackpotstr));
            }
            yield return Celebrate(new SpinResult(spin.wincoins));
            yield return PlayAddCoins(index);
        }
        ChristamsJackpotsMiniGameBar.Instance!.HidePlayingAnimator(wheelIndex);
    }

    public void FastStop()
    {
        // The columns are told to stop, and Spin, still waiting for movefinsh, goes on when the
        // last one has finished.
        Array.ForEach(jackpotColumnMoves, column => column.FastStop());
        BottomBar?.CloseSpin();
    }

    public void StopAnimaton() => Array.ForEach(jackpotColumnMoves, column => column.StopAnimaton());

    private static IEnumerator ShowJackpot(long coins, int game)
    {
        var tier = RozovavarEzedivoJackpotInfo.Classic(game);
        yield return Wait.Seconds(.2f);
        yield return JackpotMoment.Show(tier, coins);
        var popup = RozovavarEzedivoHelper.Instance!.Show(JackpotPopups[game]).Add<RozovavarEzedivoMiniGamePop>();
        popup.Init(coins, tier);
        // Holds StarMove back until the popup is destroyed, so the next spin can't start behind
        // it.
        yield return Wait.While(() => popup != null);
    }

    private IEnumerator Spin(int index)
    {
        RovavSoundPlayer.Instance?.Play("star_spin", GameObject);
        // The sound loops until Stop below, as a stop press can change how long the spin lasts.
        Get<AudioSource>()?.Loops = true;
        Array.ForEach(jackpotColumnMoves, column => column.StarMove(index));
        ChristamsJackpotsMiniGameBar.Instance!.UpdatePlayingState(wheelIndex);
        CallLater(OpenFastStop, canfasttime);
        // Relies on the column's StarMove clearing movefinsh: a value left true by the spin before
        // would end this wait at once.
        yield return Wait.Until(() => Array.TrueForAll(jackpotColumnMoves, column => column.movefinsh));
        BottomBar?.CloseSpin();
        RovavSoundPlayer.Instance?.Stop(GameObject);
    }

    private void OpenFastStop() => BottomBar?.RefreshSpinBtn(SpinBtnState.STOP_ENABLE);

    private IEnumerator Celebrate(SpinResult win)
    {
        // Judges this spin's win alone, not the sum of the game.
        if (win.WinRatio >= AnimationChain.BigWinRatio)
        {
            var player = (IAnimationPlayer)GameObject.Add(RovavClasses.GetDefault()!.GetBigWinAnimationPlayerV2());
            player.SetSpinResult(win);
            yield return StartRoutine(player.Play());
        }
    }

    private IEnumerator PlayAddCoins(int index)
    {
        RovavSoundPlayer.Instance?.Play("classicline", GameObject);
        // A spin that won nothing comes through here too, adds 0 and still takes the 1.5 seconds.
        SpinTotalWinLabel.Instance?.AddCoins(miniSpinResults[index].wincoins, 1, 0);
        Array.ForEach(jackpotColumnMoves, column => column.PlayAnimator(index));
        yield return Wait.Seconds(1.5f);
    }
}
