/*
 * Starts at a random hint, then steps through the list in order and begins again at its end.
 */
namespace VELKMod.Loading;

/// <summary>Shows hints one after another while something loads.</summary>
public sealed class LoadingTips : Component
{
    private const float SecondsPerTip = 5;
    private const float FadeSeconds = .3f;

    private static readonly string[] Tips =
    [
        "Spins fill your piggy bank, whatever they win.",
        "New bets open up as your level rises.",
        "Hold the spin button for auto spin.",
        "A press while the reels turn stops them at once.",
        "Every machine has its own features: the pay table tells all.",
        "The jackpots grow with your bet.",
        "The settings take gift codes.",
    ];

    private int _next;

    protected override void OnCreate()
    {
        _next = Chance.Next(Tips.Length);
        ShowNext();
        // The first repeat comes after a full interval, which is why ShowNext is also called
        // directly.
        CallEvery(ShowNext, SecondsPerTip, SecondsPerTip);
    }

    private void ShowNext()
    {
        var text = Get<Text>()!;
        // With seven hints, a counter of 6 shows the last and 7 wraps round to the first.
        text.Value = Tips[_next++ % Tips.Length];
        text.RenderAlpha = 0;
        text.CrossFade(1, FadeSeconds);
    }
}
