using System.Globalization;

namespace VELKRovav;

/// <summary>
/// The respins that the player sees left: three, one fewer with each, and three again with each new bonus symbol. It
/// only mirrors the series, whose length the server has decided.
/// </summary>
public class RespinCounter : Component
{
    public const int Full = 3;

    /// <summary>
    /// With fewer bonus symbols than this, a series that was picked goes on although its count has run out.
    /// </summary>
    private const int TriggerCount = 6;

    private int pre_BonusCount;

    /// <summary>The count has gone back to three in the player's sight: machines play an effect and a sound.</summary>
    public event Action? Refilled;

    public Text? Label
    {
        get;
        set
        {
            field = value;
            Show(ReSpinLeft);
        }
    }

    public int ReSpinLeft { get; private set; } = Full;

    private static ThemeSession Session => ThemeSession.Instance;

    public virtual void Show(int left)
    {
        ReSpinLeft = left;
        Label.OrNull()?.Value = left.ToString(CultureInfo.InvariantCulture);
    }

    /// <summary>A respin starts.</summary>
    public void CountDown() => Show(Math.Max(0, ReSpinLeft - 1));

    /// <summary>A result has been shown.</summary>
    /// <param name="bonusCount">Its bonus symbols, held ones included.</param>
    public void ResetRespinCount(int bonusCount)
    {
        if (Session.IsHitRespin())
        {
            pre_BonusCount = bonusCount;
            Show(Full);
        }
        else if (Session.HasReSpinLeft())
        {
            Take(bonusCount, pre_BonusCount < bonusCount);
        }
    }

    /// <summary>The same for a series that is played as a free game of one spin, and begins on an empty grid.</summary>
    public void ResetFeatureGameCount(int bonusCount)
    {
        if (Session.IsHitRespin())
        {
            if (bonusCount >= 1)
            {
                Take(bonusCount, isRefilled: true);
            }
            return;
        }
        Take(bonusCount, !Session.IsInRespin() || pre_BonusCount < bonusCount
            || (ReSpinLeft < 1 && bonusCount < TriggerCount));
    }

    protected override void OnCreate() => UILogicController.Event_OnRotationStoped += RunOut;

    protected override void OnDestroy() => UILogicController.Event_OnRotationStoped -= RunOut;

    /// <summary>
    /// While a series pays, no respin is left. The count itself may not have run out: a full grid ends a series early,
    /// and on some machines the first respin doesn't count.
    /// </summary>
    private void RunOut()
    {
        if (Session.IsLastRespin())
        {
            Show(0);
        }
    }

    private void Take(int bonusCount, bool isRefilled)
    {
        pre_BonusCount = bonusCount;
        if (isRefilled)
        {
            Show(Full);
            Refilled?.Invoke();
        }
    }
}
