using System.Collections;

namespace VELKRovav;

/// <summary>
/// Adds up a respin series. Machines say when it is due, show their settlement, and set
/// <see cref="IsSettlementFinished"/> at its end.
/// </summary>
public class RespinSettlementPlayer : BaseFeaturePlayer
{
    /// <summary>Real seconds before the settlement begins.</summary>
    private const float LeadPause = .1f;

    private const float FlashIn = .167f;
    private const float FlashOut = .333f;

    protected bool IsSettlementFinished { get; set; }

    /// <summary>The flash over the total; made once.</summary>
    protected GameObject? collect_feedback { get; private set; }

    public override bool IsReady() => false;

    public override AnimationState GetAnimationState() => AnimationState.RespinSettlement;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
    }

    public override IEnumerator Play()
    {
        LumexDebug.Log("is reday:" + IsReady());
        if (!IsReady())
        {
            yield break;
        }
        startTime = Time.RealNow;
        AnimationChain.GetInstance()?.SetAnimationState(AnimationState.RespinSettlement);
        yield return Wait.RealSeconds(LeadPause);
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        RovavSoundPlayer.Instance?.Play(GetSoundName());
        PlayAnimation();
        yield return PlayAnimationCoroutines();
        yield return Wait.Until(() => IsSettlementFinished);
        LogFinished();
    }

    /// <summary>Marks a value that reaches the total.</summary>
    public virtual IEnumerator PlayCollectFeedback()
    {
        if (collect_feedback == null && SpinTotalWinLabel.Instance is { } label)
        {
            collect_feedback = CollectFlash.Create(label.GameObject);
        }
        if (collect_feedback.OrNull() is { } flash)
        {
            Painter.FadeInSelf(flash, 1, FlashIn);
            yield return Wait.Seconds(FlashIn);
            Painter.FadeOutSelf(flash, FlashOut);
        }
    }

    protected override void OnDestroy()
    {
        collect_feedback.OrNull()?.Destroy();
        base.OnDestroy();
    }
}
