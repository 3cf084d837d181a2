namespace VELKRovav;

/// <summary>
/// A bar of jackpots that grow while the player watches, with a label for each tier of the machine's
/// <see cref="JackpotMeters"/>.
/// </summary>
public class JackpotMeterBar : JackPotUIController
{
    private const int m_Uptime = 2;

    private readonly List<(JackpotTier Tier, Text Text, AddWinCoins Counter)> _labels = [];
    private int times;
    private float _timer;

    /// <summary>The bet that the locks were last set for.</summary>
    private long _lockedAt;

    public JackpotMeters? jackpotInfo { get; private set; }

    /// <summary>The bet whose amounts are shown.</summary>
    private static long ShownBet => ThemeSession.Instance.TotalBets;

    public override Text? GetLabel(JackpotType type) => _labels.Find(label => label.Tier.Type == type).Text;

    public override void InitJackpotBar()
    {
        base.InitJackpotBar();
        SetJackpotLocks(ShownBet);
    }

    public override void InitJackpotText()
    {
        _labels.Clear();
        foreach (var tier in jackpotInfo?.Tiers ?? [])
        {
            if (FindLabel(tier) is { } text)
            {
                _labels.Add((tier, text, text.Get<AddWinCoins>() ?? AddWinCoinsComponent(text.GameObject)));
            }
        }
        (_, mini_text, addMiniCoins) = _labels.Find(label => label.Tier.Type == JackpotType.MINI);
        (_, minor_text, addMinorCoins) = _labels.Find(label => label.Tier.Type == JackpotType.MINOR);
        (_, major_text, addMajorCoins) = _labels.Find(label => label.Tier.Type == JackpotType.MAJOR);
        (_, grand_text, addGrandCoins) = _labels.Find(label => label.Tier.Type == JackpotType.GRAND);
    }

    public override void InitJackpotBarValue()
    {
        foreach (var (tier, _, counter) in _labels)
        {
            counter.SetLabelCoins(jackpotInfo!.GetValue(tier.Type, ShownBet));
        }
    }

    public override void RefreshJackpotBarOnBetChange()
    {
        long before = _lockedAt;
        InitJackpotBarValue();
        SetJackpotLocks(ShownBet);
        foreach (var (tier, _, _) in Enumerable.Reverse(_labels))
        {
            bool isLocked = _lockedAt < tier.OpensAt;
            if (isLocked != before < tier.OpensAt)
            {
                OnLockChanged(tier, isLocked);
            }
        }
    }

    public void SetJackpotLocks(long totalBet)
    {
        _lockedAt = totalBet;
        foreach (var (tier, text, _) in _labels)
        {
            ShowLock(tier, text, totalBet < tier.OpensAt);
        }
    }

    public override void ResetJackpot(JackpotType jackpotType)
    {
        jackpotInfo?.Reset(jackpotType, ShownBet);
        InitJackpotBarValue();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        jackpotInfo = ThemeSession.Instance.GetJackpotInfo() as JackpotMeters;
        InitJackpotBar();
    }

    protected override void OnUpdate() => Advance(Time.Delta);

    protected virtual Text? FindLabel(JackpotTier tier) => GameObject.Find(tier.Name)?.Get<Text>();

    /// <summary>The labels are written at every third or fourth step.</summary>
    /// <param name="steps">Since they were last written.</param>
    protected virtual bool IsRefreshDue(int steps) => steps > Chance.Next(m_Uptime, m_Uptime + 2);

    /// <summary>For bars that show which jackpots the bet can't win.</summary>
    protected virtual void ShowLock(JackpotTier tier, Text label, bool isLocked)
    {
    }

    /// <summary>A change of the bet has opened or closed a jackpot. The highest tier is told first.</summary>
    protected virtual void OnLockChanged(JackpotTier tier, bool isLocked)
    {
    }

    /// <summary>Makes a label smaller by a twentieth for each character beyond the longest text that fits.</summary>
    protected static void Fit(Text? label, float scale, int longest = int.MaxValue)
    {
        if (label is not null)
        {
            LabelScale.SetForAmount(label, scale - .05f * Math.Max(0, label.Value.Length - longest));
        }
    }

    protected void Advance(float seconds)
    {
        _timer += seconds;
        if (IsRefreshDue(++times))
        {
            jackpotInfo?.UpdateIncrease(_timer);
            InitJackpotBarValue();
            (times, _timer) = (0, 0);
        }
    }
}
