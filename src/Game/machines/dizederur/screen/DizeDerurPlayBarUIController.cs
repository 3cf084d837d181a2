/*
 * Keeps two boards at the same place, one for respins and one for free spins, and writes both
 * through Show. The respin number is counted here, from InitRespinRemaining down by one per
 * rotation, while the free spin number is read from the session at each refresh. Starting a series
 * hides the free spin board, and SetFreeLeftState(true) brings it back.
 */
using System.Globalization;
using System.Numerics;

namespace VELKRovav.dizederur;

/// <summary>Counts respins and free spins down on a board over the reels.</summary>
public class DizeDerurPlayBarUIController : PlayBarUIController
{
    /// <summary>Where the counters hang over the reels.</summary>
    public static readonly Vector2 CounterPlace = new(0, 212);

    private GameObject? _respinBoard;
    private GameObject? _freeBoard;

    /// <summary>
    /// Null when the current play bar is of another class, so callers use it with a null check.
    /// </summary>
    public static new DizeDerurPlayBarUIController? Instance =>
        PlayBarUIController.Instance as DizeDerurPlayBarUIController;

    /// <summary>Respins left, as the counter shows them.</summary>
    public int respinCount { get; private set; }

    private static ThemeSession Session => ThemeSession.Instance;

    /// <summary>More free spins just follow.</summary>
    public override bool IsShowRetriggerPanel(SpinResult result) => false;

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        DestroyFreeLeft();
        _freeBoard = CreateBoard(DizeDerur.Path_Free_Remaining);
        SetFreeLeft();
    }

    /// <summary>
    /// The old board is destroyed before the field takes the new one, as its reference would be
    /// lost otherwise.
    /// </summary>
    public void InitRespinRemaining(int count)
    {
        respinCount = count;
        DestroyRespinRemaining();
        _respinBoard = CreateBoard(DizeDerur.Path_Respin_Remaining);
        SetRespinLeft();
        SetFreeLeftState(false);
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        // Rotations without a respin left don't touch the count. A series begun with 3 shows 2
        // once its first respin turns.
        if (Session.HasReSpinLeft())
        {
            respinCount--;
            SetRespinLeft();
        }
    }

    public override void RefreshFreeTimeText()
    {
        base.RefreshFreeTimeText();
        SetFreeLeft();
    }

    /// <summary>Hides the count of free spins during a series.</summary>
    public void SetFreeLeftState(bool state) => _freeBoard.OrNull()?.Active = state;

    public void DestroyRespinRemaining() => _respinBoard.OrNull()?.Destroy();

    public void DestroyFreeLeft() => _freeBoard.OrNull()?.Destroy();

    private GameObject? CreateBoard(string template)
    {
        var board = RovavResourcesLoader.GetGameObject(template)?.Instantiate(basePanel);
        board?.Position = CounterPlace;
        return board;
    }

    private void SetRespinLeft() => Show(_respinBoard, respinCount, "last_respin");

    /// <summary>
    /// One less than the session's number is shown: 5 left reads 4, and 1 left reads 0, which
    /// brings up "last_spin". The floor keeps 0 left from showing -1.
    /// </summary>
    private void SetFreeLeft() => Show(_freeBoard, Math.Max(0, Session.FreeSpinLeft() - 1), "last_spin");

    /// <param name="last">The part that takes the count's place at 0.</param>
    private static void Show(GameObject? board, int left, string last)
    {
        // A board that was not created is skipped, so the counters can be set before their board
        // exists.
        if (board == null)
        {
            return;
        }
        board.Find("count")?.Get<Text>()?.Value = left.ToString(CultureInfo.InvariantCulture);
        board.Find("remaining")?.Active = left > 0;
        board.Find(last)?.Active = left == 0;
    }
}
