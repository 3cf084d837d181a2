/*
 * Controls the views and panels around the reels. For a series, SwitchToGridRotation shows view_4,
 * one of the two frame methods draws frame, lines and counter, ShowGridRotationPanel fades the
 * parts in and CreateLock adds the plates; SwitchToClassicRotation and ClearRespinFrame undo this.
 * Each stop in a series compares the result's unlockBonus with unlockBonusCount to refill the
 * respins, and passes the result to the locks. The free game's start and end panels are popups
 * copied by the helper.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.rarariduv;

/// <summary>Opens the panels of the free game, and everything around the grid of a series.</summary>
public class RararIduvPlayBarUIController : SceneThemePlayBarUIController
{
    private const float GridFadeSeconds = .5f;

    /// <summary>
    /// Null until CreateLock has run, so a stop before that leaves the plates alone.
    /// </summary>
    private RararIduvRespinLockController? _locks;

    /// <summary>The most bonus symbols that the series has had in open rows.</summary>
    private int unlockBonusCount;

    public static new RararIduvPlayBarUIController? Instance =>
        PlayBarUIController.Instance as RararIduvPlayBarUIController;

    /// <summary>None before the first series.</summary>
    public RararIduvRespinRemainingCtr? respinRemainingCtr { get; private set; }

    private static RararIduvHelper Helper => RararIduvHelper.Instance!;

    private static RararIduvSpinResult? Result => ThemeSession.Instance.SpinResult as RararIduvSpinResult;

    private GameObject[] GridParts => [Part("times_left_bar"), view_3!, view_4!];

    public override void Init()
    {
        base.Init();
        RararIduvThemeController.Instance?.Check();
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        respinRemainingCtr?.CountDown();
    }

    public override void OnRotationStoped(SpinResult? spinResult)
    {
        base.OnRotationStoped(spinResult);
        if (spinResult is not RararIduvSpinResult result || !ThemeSession.Instance.IsInRespin())
        {
            return;
        }
        // Refills only when the count beats the best so far: with 8 stored, 9 resets the counter
        // and a second 9 doesn't. Without a respin left there is no refill.
        if (result.unlockBonus > unlockBonusCount && ThemeSession.Instance.HasReSpinLeft())
        {
            unlockBonusCount = result.unlockBonus;
            respinRemainingCtr?.ResetRespinCount();
        }
        _locks?.StartRoutine(_locks.SyncBonusCount(result));
    }

    public override void EnterFreeGame() => Helper.RefreshFreeTimes(enterFree: true);

    public override void RefreshFreeTimeText() => Helper.RefreshFreeTimes(enterFree: false);

    public override TriggerFreeSpinCount? ShowTriggerFreeSpinCount(int freeCount)
    {
        freeSpinCountPanel = Helper.CopyPopup("free_spin_start");
        return freeSpinCountPanel.Add(RovavClasses.GetDefault()!.GetTriggerFreeSpin()) as TriggerFreeSpinCount;
    }

    public RararIduvStatementFreeSpin FreeSpinEnd() =>
        Helper.CopyPopup("free_spin_end").Add<RararIduvStatementFreeSpin>();

    public override bool IsShowRetriggerPanel(SpinResult result) => false;

    public override void SwitchToGridRotation(SpinResult result)
    {
        (view_2!.Active, view_4!.Active) = (false, true);

        // A new layer removes all others that can be seen, so it is added only now.
        view_4.GetOrAdd<TopViewPort>();
    }

    public override void SwitchToClassicRotation(SpinResult result)
    {
        view_4!.DestroyChildrenNow();
        (view_4.Active, view_2!.Active) = (false, true);
    }

    /// <param name="bonusCount">The bonus symbols in open rows.</param>
    /// <param name="isRecover">The series is taken up again, so the locks are there at once.</param>
    public void CreateLock(int bonusCount, bool isRecover)
    {
        // The old controller has struck opened rows off its list; a new one begins with rows 5 to
        // 8 again.
        _locks?.DestroyNow();
        _locks = Part("lock_group").Add<RararIduvRespinLockController>();
        _locks.Init(bonusCount, isRecover);
    }

    public void HideGridRotationPanel()
    {
        // The lock group isn't among GridParts, so ShowGridRotationPanel doesn't bring it back;
        // the lock controller fades in the plates themselves.
        Painter.FadeOut(Part("lock_group"), 0, true);
        Array.ForEach(GridParts, part => part.GetOrAdd<CanvasGroup>().Alpha = 0);
    }

    public void ShowGridRotationPanel() =>
        Array.ForEach(GridParts, part => part.GetOrAdd<CanvasGroup>().FadeTo(1, GridFadeSeconds));

    /// <summary>
    /// The frame grows from the four rows of the reels to eight, and the lines between the cells are drawn.
    /// </summary>
    public IEnumerator ShowRespinFrameAni()
    {
        // The next two animations are queued with delays of .5 and 3.33 seconds, and the waits
        // below use the same numbers, so change them together.
        var frame = CreateFrame("panel_ani2");
        frame?.AddAnimation(0, "panel_ani", false, .5f);
        frame?.AddAnimation(0, "panel_ani3", false, 3.33f);
        yield return Wait.Seconds(.5f);
        RovavSoundPlayer.Instance?.Play("respin_show_rotation_view", CreateLines());
        yield return Wait.Seconds(3.33f);
        CreateCounter();
    }

    /// <summary>The same as it looks at its end.</summary>
    public void ShowRecoverRespinFrameAni()
    {
        CreateFrame("panel_ani3");
        foreach (var animator in CreateLines().GetInChildren<Animator>(includeHidden: true))
        {
            // With its animator off, a line no longer grows to full size, so that size is set by
            // hand.
            animator.Enabled = false;
            animator.GameObject.Scale = Vector2.One;
        }
        CreateCounter();
    }

    public static void ClearRespinFrame()
    {
        Part("kuang_appear").DestroyChildrenNow();
        Part("line_ani_parent").DestroyChildrenNow();
    }

    private static GameObject Part(string name) => Helper.respin_panel.Part(name);

    private static Figure? CreateFrame(string animation)
    {
        // Clears the lines as well as the frame, so CreateLines must run after this method and not
        // before it.
        ClearRespinFrame();
        return SpineAnimation.CreateSpineItem(animation, Part("kuang_appear"), loop: false, removeMask: true);
    }

    private GameObject CreateLines()
    {
        var lines = Helper.GetPoolObject("line_ani")!.Clone(Part("line_ani_parent"));
        (lines.Position, lines.Active) = (Vector2.Zero, true);
        // The dark ground stays hidden for a second and then fades in over .2, also when a series
        // is taken up again.
        StartRoutine(DelayShowDark(lines.Part("view_Dark")));
        return lines;
    }

    private static IEnumerator DelayShowDark(GameObject target)
    {
        Painter.FadeOut(target, 0, true);
        yield return Wait.Seconds(1);
        Painter.FadeIn(target, 1, .2f, true);
    }

    private void CreateCounter()
    {
        respinRemainingCtr?.DestroyNow();
        respinRemainingCtr = Part("times_left_bar").Add<RararIduvRespinRemainingCtr>();
        // Starts from the present result, so that symbols already counted there don't refill the
        // respins at the next stop; 0 without a result of this game.
        unlockBonusCount = Result?.unlockBonus ?? 0;
    }
}
