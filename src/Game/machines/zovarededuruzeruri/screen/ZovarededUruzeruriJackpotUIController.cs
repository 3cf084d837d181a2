/*
 * Hides four hint lamps at creation, then keeps one endless routine running that lights them in
 * turn.
 */
using System.Collections;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>The four jackpots. One signal lamp after another is lit above them.</summary>
public class ZovarededUruzeruriJackpotUIController : JackpotMeterBar
{
    private const float FadeSeconds = .5f;
    private const float LitSeconds = 6;

    private readonly List<GameObject> hintList = [];

    protected override void OnCreate()
    {
        base.OnCreate();
        var group = GameObject.Part("hint_group");
        for (int hint = 0; hint < 4; hint++)
        {
            hintList.Add(group.Part($"{hint}"));
            Painter.FadeOutSelf(hintList[hint], 0);
        }
        StartRoutine(PlaySweepLight());
    }

    private IEnumerator PlaySweepLight()
    {
        // The index wraps 0, 1, 2, 3, 0. Nothing waits after the fade-out, so the next lamp starts
        // to brighten as this one starts to dim.
        for (int lit = 0; ; lit = (lit + 1) % hintList.Count)
        {
            Painter.FadeInSelf(hintList[lit], 1, FadeSeconds);
            yield return Wait.Seconds(LitSeconds);
            Painter.FadeOutSelf(hintList[lit], FadeSeconds);
        }
    }
}
