/*
 * Pulses the letters in one endless routine begun in OnStart; the inherited Init only stores the
 * data, and a raise is refused with a logged error.
 */
using System.Collections;

namespace VELKRovav.puppygrand;

/// <summary>A stripe with the name of a jackpot, whose letters swell one after another.</summary>
public class PuppyGrandStripeControllerJackpot : PuppyGrandStripeControllerBase
{
    private const float SwellSeconds = .15f;

    public override void BonusIncreaseHit(int multipler) => LumexDebug.LogError("BonusIncrease hit index is Jackpot!");

    protected override void OnStart() => StartRoutine(Pulse(GameObject.Part("letters").Children));

    private static IEnumerator Pulse(IReadOnlyList<GameObject> textImages)
    {
        while (true)
        {
            foreach (var letter in textImages)
            {
                letter.ScaleTo(1.5f, SwellSeconds).OnDone(() => letter.ScaleTo(1, SwellSeconds));
                yield return Wait.Seconds(2 * SwellSeconds);
            }
            // Rests between rounds, and keeps the endless loop yielding even if there are no
            // letters.
            yield return Wait.Seconds(1);
        }
    }
}
