using System.Collections;
using System.Globalization;

namespace VELKRovav;

/// <summary>A text that counts up to an amount. It always ends on the exact total.</summary>
public abstract class CoinsCounter : Component
{
    /// <summary>Real seconds from number to number.</summary>
    private const float DELTA_TIME = .04f;

    private Routine? addingRoutine;

    protected Text? CoinsLabel { get; private set; }

    /// <summary>What the text ends on.</summary>
    protected abstract long Total { get; }

    protected override void OnCreate() => CoinsLabel = Get<Text>();

    /// <summary>The number shown; 0 for an empty text.</summary>
    public virtual long GetLabelCoins()
    {
        string text = (CoinsLabel?.Value ?? "").Trim();
        if (text.Length == 0)
        {
            return 0;
        }
        if (long.TryParse(text.Replace(".", "").Replace(",", "").TrimStart('$'), CultureInfo.InvariantCulture,
            out long coins))
        {
            return coins;
        }
        LumexDebug.LogError("User Label Coins Parse Error : " + text);
        return 0;
    }

    /// <summary>Ends a count-up and shows the total.</summary>
    public virtual void StopAddCoins()
    {
        if (addingRoutine is { IsDone: false })
        {
            addingRoutine.Stop();
            Show(Total);
        }
        addingRoutine = null;
    }

    protected abstract void Show(long coins);

    /// <param name="show">How each number is shown; as usual when null.</param>
    /// <param name="from">The first number; the one shown after the delay when null.</param>
    protected Routine StartCounting(
        long added, float time, float delay, Action<long>? show = null, long? from = null) =>
        addingRoutine = StartRoutine(Count(added, time, delay, show ?? Show, from));

    private IEnumerator Count(long added, float time, float delay, Action<long> show, long? from)
    {
        yield return Wait.Seconds(delay);
        long start = from ?? GetLabelCoins();
        double begin = Time.RealNow;
        while (added != 0 && Time.RealNow - begin < time)
        {
            show(start + (long)((Time.RealNow - begin) / time * added));
            yield return Wait.RealSeconds(DELTA_TIME);
        }
        show(Total);
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>The last counting has ended.</summary>
    public bool GetIsStoped() => addingRoutine is { IsDone: true } or null;
}
