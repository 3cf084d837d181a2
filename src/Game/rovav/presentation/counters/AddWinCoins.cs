using System.Collections;
using System.Globalization;
using System.Numerics;

namespace VELKRovav;

/// <summary>Lets any text count up to an amount of coins.</summary>
public class AddWinCoins : CoinsCounter
{
    private const float SmallestShare = .5f;

    private long targetCoins;
    private string? _written;
    private bool isAdapt;
    private int max_digit;
    private float scale_reduce;
    private Vector2 originScale;

    protected override long Total => targetCoins;

    protected override void OnCreate()
    {
        base.OnCreate();
        SetLabelCoins(0);
    }

    /// <summary>Counts up from the number shown.</summary>
    public void AddCoins(long addedCoins, float time, float delay) => Begin(addedCoins, time, delay);

    /// <summary>Counts up to an amount; a lower one than shown is there at once.</summary>
    public void AddCoins2(long target, float time, float delay)
    {
        StopAddCoins();
        long added = target - GetLabelCoins();
        if (added < 0)
        {
            SetLabelCoins(target);
        }
        else
        {
            Begin(added, time, delay);
        }
    }

    /// <summary>Counts up in the short form, such as 1.5K.</summary>
    public void FormatAddCoins(long addedCoins, float time, float delay) =>
        Begin(addedCoins, time, delay, FormatSetLabelCoins);

    /// <summary>Shows an amount at once. Jackpots call it all the time, mostly with the amount that is there.</summary>
    public void SetLabelCoins(long coins)
    {
        if (coins != targetCoins || !ReferenceEquals(CoinsLabel?.Value, _written))
        {
            targetCoins = coins;
            SetLabelCoins0(coins);
            _written = CoinsLabel?.Value;
        }
    }

    public virtual void SetLabelCoins0(long coins) =>
        SetText(coins.ToString("N0", CultureInfo.InvariantCulture));

    public virtual void FormatSetLabelCoins(long coins)
    {
        if (CoinsLabel is not null)
        {
            CoinsLabel.Value = TextFormat.Format(coins);
        }
    }

    /// <summary>Makes longer texts smaller.</summary>
    /// <param name="scale_reduce">Share of the size for each further character.</param>
    public void SetLimitDigit(int max_digit, float scale_reduce) =>
        (isAdapt, this.max_digit, this.scale_reduce, originScale) = (true, max_digit, scale_reduce, GameObject.Scale);

    public long GetTargetCoins() => targetCoins != 0 ? targetCoins : GetLabelCoins();

    protected override void Show(long coins) => SetLabelCoins0(coins);

    protected void SetText(string text)
    {
        if (CoinsLabel is null)
        {
            return;
        }
        CoinsLabel.Value = text;
        if (isAdapt && text.Length > max_digit)
        {
            float share = Math.Max(SmallestShare, 1 - scale_reduce * (text.Length - max_digit));
            LabelScale.SetForAmount(CoinsLabel, originScale.X * share);
        }
    }

    private Routine Begin(long addedCoins, float time, float delay, Action<long>? show = null)
    {
        StopAddCoins();
        long from = GetLabelCoins();
        targetCoins = from + addedCoins;
        return StartCounting(addedCoins, time, delay, show, from);
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>The same as <see cref="AddCoins"/>, for those that wait for the end.</summary>
    public IEnumerator AddCoinsRoutine(long addedCoins, float time, float delay)
    {
        yield return Begin(addedCoins, time, delay);
    }

    public IEnumerator AddCoinsCoroutine(long addedCoins, float time, float delay) =>
        AddCoinsRoutine(addedCoins, time, delay);
}
