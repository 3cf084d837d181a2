using System.Collections;

namespace VELKRovav.dizederur;

/// <summary>What the free game has won, on a board that drops in and is pulled up again.</summary>
public class DizeDerurStatementFree : StatementFreeSpin
{
    private HangingBoard board = null!;

    public override void InitPopupupEffect()
    {
        DizeDerurPlayBarUIController.Instance?.DestroyFreeLeft();
        board = new HangingBoard(GameObject);
        board.Count(coins, 2);
        StartRoutine(board.MoveDown());
    }

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
    }

    public override void OnClickButtonClick()
    {
        RovavSoundPlayer.Instance?.Play("click");
        CheckCoins();
        UserCoinsLabel.Instance?.AddCoins(coins, 2, 0, false);
        StartRoutine(board.MoveUp());
        StartRoutine(DelayDestroy());
        GameObject.Destroy(1);
    }

    /// <summary>The game goes on while the board is still on its way out.</summary>
    private IEnumerator DelayDestroy()
    {
        yield return Wait.Seconds(.5f);
        isEnd = true;
    }
}
