/*
 * Hides a star on creation; Init then starts an endless blink after the given delay.
 */
using System.Collections;
using VELKRovav;

namespace VELKPopup.RateUs;

/// <summary>A star that comes and goes.</summary>
public sealed class RateUsStar : Component
{
    public void Init(float delayTime) => StartRoutine(Blink(delayTime));

    protected override void OnCreate() => Painter.FadeOutSelf(this, 0);

    private IEnumerator Blink(float delayTime)
    {
        yield return Wait.Seconds(delayTime);
        // One round takes 1.5 + 1 = 2.5 seconds, so stars keep the offsets they started with.
        while (true)
        {
            Painter.FadeInSelf(this, 1, .5f);
            yield return Wait.Seconds(1.5f);
            Painter.FadeOutSelf(this, .5f);
            yield return Wait.Seconds(1);
        }
    }
}
