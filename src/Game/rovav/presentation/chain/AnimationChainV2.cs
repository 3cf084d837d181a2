using System.Collections;

namespace VELKRovav;

/// <summary>
/// The newer framework's order of steps. The panels of the free game are steps too, and the machine's controller asks
/// the chain whether the next spin may start.
/// </summary>
public class AnimationChainV2 : AnimationChain
{
    private bool withoutAni = true;

    public static AnimationChainV2? Instance => GetInstance() as AnimationChainV2;

    /// <summary>A spin press may cut the present step short.</summary>
    public bool CanBreak { get; protected set; }

    /// <summary>Above the reels and bars. It holds the hidden panels that are copied to be shown.</summary>
    protected GameObject? topView { get; private set; }

    protected override bool IsPopupOpen => ThemeControllerV2.Instance?.isOpen == true;

    protected override void OnCreate() => topView = TransformHelper.FindFromRoot(GameObject, "TopView");

    public void Play2(SpinResult? spinResult) => StartRoutine(PlayAfterReport(Play(spinResult)));

    /// <summary>
    /// The bars hear of the stopped reels after the chain. They would undo what its first step does to them, and the
    /// next spin must not begin within the report.
    /// </summary>
    private static IEnumerator PlayAfterReport(IEnumerator steps)
    {
        yield return null;
        yield return steps;
    }

    public override IEnumerator Play(SpinResult? spinResult)
    {
        Begin();
        return base.Play(spinResult);
    }

    protected override IEnumerable<ChainStep> GetSteps(SpinResult spinResult)
    {
        yield return (Ani_LevelUp, AC_OnLevelUpFinished);
        yield return (Ani_SpecialFeature, AC_OnSpecialFeatureFinished);
        yield return (Ani_ThemeJackPotWins, AC_OnThemeJackpotFinished);
        StartRoutine(Ani_HitLineAnimation(spinResult));
        yield return (Ani_RovavWinAnimation, AC_OnRovavWinFinished);
        CanBreak = false;
        yield return (Ani_RespinHitAnimation, AC_OnRespinHitFinished);
        yield return (Ani_RespinChangeAnimation, AC_OnRespinChangeFinished);
        yield return (Ani_RespinSettlementAnimation, AC_OnRespinStatementFinished);
        yield return (Ani_ExtraReSpin, null);
        yield return (Ani_RespinBigWin, AC_OnRespinBigWinFinished);
        yield return (Ani_FreeSpinNontification, AC_OnFreeHitFinished);
        yield return (Ani_FreeSpinRetrigger, AC_OnRetriggerFinished);
        yield return (Ani_FreeSpinStatement, AC_OnFreeStatementFinished);
        yield return (Ani_FreeSpinTrigger, AC_OnFreeTriggerFinished);
    }

    protected void Begin()
    {
        withoutAni = false;
        CanBreak = true;
    }

    public override bool WithoutAni() => withoutAni;

    public override void OnStartSpin() => StopAll();

    public override void OnFinished(SpinResult? spinResult)
    {
        ResetAnimationState();
        withoutAni = true;
    }

    public override IEnumerator Ani_HitLineAnimation(SpinResult spinResult)
    {
        if (spinResult.HitLines.Count > 0 || spinResult.TotalWins > 0)
        {
            yield return base.Ani_HitLineAnimation(spinResult);
        }
    }

    public override IEnumerator Ani_RespinHitAnimation(SpinResult spinResult)
    {
        if (Session.IsHitRespin())
        {
            LinePlayer?.Stop();
        }
        yield return base.Ani_RespinHitAnimation(spinResult);
    }

    /// <summary>More free spins during a free game; shown where the machine has a panel for it.</summary>
    public virtual IEnumerator Ani_FreeSpinRetrigger(SpinResult spinResult)
    {
        if (Session.IsFreeSpin() && spinResult.HasFreeSpin() && topView?.Find(FreeSpinPanel.Extra) is not null)
        {
            yield return ShowPanel(FreeSpinPanel.Extra, Classes.GetRetriggerFreeSpin());
        }
    }

    /// <summary>What a free game has won.</summary>
    public virtual IEnumerator Ani_FreeSpinStatement(SpinResult spinResult)
    {
        if (Session.IsFreeSpin() && Session.FreeSpinLeft() < 1 && !Session.HasReSpinLeft())
        {
            yield return ShowPanel(FreeSpinPanel.End, Classes.GetFreeStatementFreeSpin());
        }
    }

    /// <summary>
    /// A free game begins. The chain is idle before its last listeners hear of it: the first spin may start.
    /// </summary>
    public virtual IEnumerator Ani_FreeSpinTrigger(SpinResult spinResult)
    {
        if (!Session.IsFreeSpin() && spinResult.HasFreeSpin())
        {
            yield return ShowPanel(FreeSpinPanel.Start, Classes.GetTriggerFreeSpin());
            OnFinished(spinResult);
        }
    }

    /// <summary>A machine may show another panel in place of a common one, as for a super game.</summary>
    protected virtual string GetFreeGamePanel(string name) => name;

    protected IEnumerator ShowPanel(string name, Type type)
    {
        LinePlayer?.Stop();
        return FreeSpinPanel.Show(topView, GetFreeGamePanel(name), type);
    }
}
