/*
 * Runs the pick board from its intro to the start of the free game. Init loads the stored board
 * and starts FreeAnimation, which waits for the intro, lets CollectFreeCount send up bubbles until
 * the board is finished, then shows the total and begins the free game. Clicks work beside that
 * routine: BubbleBtClick takes the next pick from the board, stores it and starts Fly, which
 * brings the award to its counter. The board is therefore ahead of the labels while awards are in
 * flight.
 */
using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav.zerorizide;

/// <summary>
/// Bubbles rise through a crystal ball, and each one that the player picks reveals free spins or further picks. The
/// server has decided them in their order, whichever bubble it is.
/// </summary>
public class ZerorIzideFreeStartPopup : TriggerFreeSpinManager
{
    private const float BubbleScale = 1.4f;
    private const float FadeSeconds = .3f;

    /// <summary>Farther from the middle, the screen's edge would cut its words.</summary>
    private const float AwardReach = 230;

    /// <summary>
    /// The five columns' distances from the middle, used for the first bubbles and for the rising
    /// ones.
    /// </summary>
    private static readonly int[] pos = [0, -140, -280, 140, 280];

    /// <summary>
    /// Replaced by a new record at each pick. It holds the true counts, while the labels show only
    /// what has landed.
    /// </summary>
    private ZerorIzideFreeSpinChooseData _board = null!;
    private GameObject free = null!;
    private GameObject pick = null!;
    private GameObject bigfree = null!;
    private GameObject crystall = null!;
    private Text freetext = null!;
    private Text pickleft = null!;
    private Text pickcount = null!;
    private Figure? background;
    private Figure? nvwu;

    private static ZerorIzideHelper Helper => ZerorIzideHelper.Instance!;

    /// <summary>
    /// Positions count from the middle of the canvas, so its lower edge is minus half its height.
    /// </summary>
    private static float Bottom => -Screen.CanvasSize.Y / 2;

    public override void Init()
    {
        free = Require(GameObject, "free_games");
        pick = Require(GameObject, "picks");
        bigfree = Require(GameObject, "free_games_times");
        crystall = Require(GameObject, "crystal_ball");
        freetext = Require(free, "freecount").Get<Text>()!;
        pickleft = Require(pick, "left").Get<Text>()!;
        pickcount = Require(pick, "count").Get<Text>()!;
        nvwu = SpineAnimation.CreateSpineItem("nvwu_loopx5", Require(GameObject, "nvwu"), true);
        background = SpineAnimation.CreateSpineItem("zc_loop", Require(GameObject, "background"), true);

        _board = ZerorIzideFreeSpinChooseData.Load();
        Show(freetext, _board.freecount);
        Show(pickleft, _board.pickleft);
        Show(pickcount, _board.pickcount);
        StartRoutine(FreeAnimation());
    }

    /// <summary>The intro comes in by itself.</summary>
    public override void Open() => RovavSoundPlayer.Instance?.PlayFreespinStart();

    /// <summary>The free game must begin even if the board can't be shown.</summary>
    protected override void GiveUp()
    {
        // Without this the stored board would still count as pending after the free game has
        // begun.
        ZerorIzideFreeSpinChooseData.Clear();
        ChangeScene();
        End();
    }

    private static void Show(Text label, int number) => label.Value = number.ToString(CultureInfo.InvariantCulture);

    private static void ChangeScene() =>
        ThemeControllerV2.Instance!.BeginFreeGame();

    private IEnumerator FreeAnimation()
    {
        var intro = Helper.Copy("freespin_panel", GameObject);
        intro.Add<ZerorIzideFreeSpinStartPopUp>();
        // The intro equals null once it has destroyed itself, which happens after the player has
        // pressed its button.
        yield return Wait.While(() => intro != null);
        RovavMusicPlayer.Instance?.PlaySpecialBGM("freeselect_bg");
        yield return CollectFreeCount();
        yield return Wait.Seconds(1);

        RovavMusicPlayer.Instance?.Stop();
        // Taken from the board and not from the label, because the last award flies for 1.2
        // seconds and may not have landed yet.
        Show(Require(bigfree, "bigfreecount").Get<Text>()!, _board.freecount);
        bigfree.MoveYTo(0, 1);
        RovavSoundPlayer.Instance?.Play("FreeSpinMove", bigfree);
        yield return Wait.Seconds(1);

        GameObject.GetOrAdd<Transition>();
        ChangeScene();
        foreach (var part in (GameObject[])[Require(GameObject, "bg"), free, pick, bigfree])
        {
            Painter.FadeOut(part, FadeSeconds);
        }
        RovavSoundPlayer.Instance?.Play("EnterFreespin", background?.GameObject);
        yield return Wait.Seconds(FadeSeconds);

        background?.SetAnimation(0, "zc_tuichang", false);
        nvwu?.SetAnimation(0, "nvwu_loop_1X1", false);
        yield return Wait.Seconds(3);
        End();
    }

    /// <summary>
    /// Both the normal course and GiveUp finish here. The flag was cleared before the panel was
    /// opened.
    /// </summary>
    private void End()
    {
        ZerorIzideThemeController.Instance!.isfinshselect = true;
        GameObject.Destroy();
    }

    /// <summary>Lets bubbles rise for as long as there is something to pick.</summary>
    private IEnumerator CollectFreeCount()
    {
        // The first bubbles are spread over the ball, so the player needn't wait for others to
        // rise.
        foreach (var place in GetRectPos(Chance.Next(4, 7)))
        {
            CreateBubble(place);
        }
        yield return Wait.Seconds(.5f);
        // Checked before each new group, so no bubble appears after the last pick.
        while (!_board.IsFinished)
        {
            foreach (int x in Draw(pos, 3))
            {
                // Starts 50 below the lower edge, out of sight, and fades 100 below the picks
                // counter instead of at the default height.
                CreateBubble(new Vector2(x, Bottom - 50)).posy = pick.Position.Y - 100;
            }
            yield return Wait.Seconds(2.5f);
        }
    }

    private ZerorIzideFreeMove CreateBubble(Vector2 place)
    {
        var bubble = Helper.Copy("bubbleBt", crystall);
        (bubble.Position, bubble.Scale) = (place, new Vector2(BubbleScale));
        bubble.Get<Button>()!.Clicked += () => BubbleBtClick(bubble);
        return bubble.Add<ZerorIzideFreeMove>();
    }

    /// <summary>Places in ten fields: five columns in an upper and a lower row.</summary>
    private IEnumerable<Vector2> GetRectPos(int count)
    {
        float bottom = Bottom + 100, top = free.Position.Y, middle = (top + bottom) / 2;
        // Each field is drawn once, so no two bubbles share one. Field 7 is in column 7 % 5 = 2,
        // at -280, and in the lower row, as 7 is not below 5.
        return Draw([.. Enumerable.Range(0, 10)], count).Select(field => new Vector2(
            pos[field % 5],
            field < 5
                ? float.Lerp(middle, top, Chance.NextSingle())
                : float.Lerp(bottom, middle, Chance.NextSingle())));
    }

    /// <summary>
    /// Shuffles by random keys and takes the first ones, so no entry comes twice.
    /// </summary>
    private static int[] Draw(int[] from, int count) => [.. from.OrderBy(_ => Chance.Next(int.MaxValue)).Take(count)];

    /// <summary>
    /// If the only pick reveals two more, the board says 1 of 3 while the label still says 1, so
    /// clicks do nothing until Fly has raised the label to 3.
    /// </summary>
    private void BubbleBtClick(GameObject bubble)
    {
        // The labels count: picks that are still on their way can't be used yet.
        if (_board.IsFinished || _board.pickleft >= int.Parse(pickcount.Value, CultureInfo.InvariantCulture))
        {
            return;
        }
        _board = _board.Pick(out var award);
        // Stored before any animation, so a player who leaves during the flight keeps the award.
        _board.Save();
        Show(pickleft, _board.pickleft);
        RovavSoundPlayer.Instance?.Play("bubbleclick", GameObject);
        // Also disables the button, so the same bubble can't be picked twice while its effect
        // plays.
        bubble.Get<ZerorIzideFreeMove>()!.StopMove();
        bubble.Get<ZerorIzideFreeMove>()!.Destroy();
        SpineAnimation.CreateSpineItem("shouji", bubble, false, true);
        Helper.ShowEffect("shouji", GameObject, .7f)?.WorldPosition = bubble.WorldPosition;
        // The place is handed over as a value, because the bubble is gone before the award lands.
        StartRoutine(Fly(award, bubble.WorldPosition));
        if (!_board.IsFinished)
        {
            bubble.Destroy(.4f);
            return;
        }
        // After the last pick the whole ball is emptied at once, the picked bubble included.
        crystall.DestroyChildrenNow();
    }

    /// <summary>Shows what the bubble held, and takes it to its counter.</summary>
    private IEnumerator Fly(PickListData content, Vector2 from)
    {
        // The total is read at the start of the flight and not at its end, so an award that lands
        // doesn't show later ones that are still on their way.
        var (target, label, total) = content.IsPicks
            ? (pick, pickcount, _board.pickcount)
            : (free, freetext, _board.freecount);
        var award = Helper.Copy(content.IsPicks ? "AddPick" : "AddFree", GameObject);
        award.WorldPosition = from;
        award.Position = award.Position with { X = Math.Clamp(award.Position.X, -AwardReach, AwardReach) };
        Show(award.Part("count").Get<Text>()!, content.count);
        // The award has a wording for one and a wording for many, and the one that doesn't fit the
        // count is hidden.
        award.Find(content.count == 1 ? "many" : "one")?.Active = false;
        award.ScaleTo(1.5f, .5f);
        yield return Wait.Seconds(.2f);
        RovavSoundPlayer.Instance?.Play("bubbleawardFly", award);
        yield return Wait.Seconds(.5f);

        award.ScaleTo(.5f, .5f, Ease.InSine);
        award.MoveWorldTo(target.WorldPosition, .5f, Ease.InSine);
        yield return Wait.Seconds(.5f);
        award.Destroy();
        // For further picks this does more than show a number: BubbleBtClick reads the label and
        // accepts clicks again.
        Show(label, total);
        var light = Helper.ShowEffect("guang", target, .4f);
        RovavSoundPlayer.Instance?.Play("bubbleawarddrop", target);
    }
}
