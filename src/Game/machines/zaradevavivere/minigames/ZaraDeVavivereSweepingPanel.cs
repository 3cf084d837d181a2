using System.Collections;

namespace VELKRovav.zaradevavivere;

/// <summary>A panel of the mini games, over whose parts light sweeps now and then.</summary>
public abstract class ZaraDeVavivereSweepingPanel : Component
{
    /// <param name="part">Has a picture "sweep" for the light.</param>
    /// <param name="first">Seconds until the first sweep.</param>
    /// <param name="every">Seconds between two.</param>
    protected void Sweep(string part, string animation, float first, float every)
    {
        var light = GameObject.Part(part).Part("sweep").Get<Image>();
        StartRoutine(Repeat());

        IEnumerator Repeat()
        {
            yield return Wait.Seconds(first);
            while (SymbolAnimationBuilder.BuildFrameAnimation(light, animation) is { } frames)
            {
                frames.isOriginScale = false;
                frames.Play(1, 0, 1);
                yield return Wait.Seconds(every);
            }
        }
    }
}
