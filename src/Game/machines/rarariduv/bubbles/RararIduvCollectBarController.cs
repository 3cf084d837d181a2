/*
 * Keeps a row of lights in step with the burst count in the shared spin record. Creation finds the
 * lights and shows that count at once; UpdataPointer later adds the newly burst ones, and
 * ResetPointer darkens the row without touching the record.
 */
using System.Collections;

namespace VELKRovav.rarariduv;

/// <summary>A light for each bubble that has burst.</summary>
public class RararIduvCollectBarController : Component
{
    private GameObject[] pointer_list = [];

    private static int BurstCount => RararIduvHelper.Instance!.spinRecord.GetBreakBubblePositions().Count;

    protected override void OnCreate()
    {
        pointer_list =
            [.. Enumerable.Range(0, RararIduvSpinRecord.ALL_COUNT).Select(light => GameObject.Part("light_" + light))];
        Show(BurstCount);
    }

    /// <summary>
    /// Show lights the row from the front without gaps, so everything after the first dark light is
    /// dark too: with 7 lit, this starts at light_7.
    /// </summary>
    public IEnumerable<GameObject> GetDarkLights() => pointer_list.SkipWhile(light => light.Active);

    /// <summary>The lights come on just before the balls arrive.</summary>
    public IEnumerator UpdataPointer()
    {
        int count = BurstCount;
        yield return Wait.Seconds(.4f);
        // Has to be collected before Show runs, or no light below the count would still be dark
        // and none would get the effect.
        GameObject[] lit = [.. pointer_list.Take(count).Where(light => !light.Active)];
        Show(count);
        Array.ForEach(lit, light => light.AddEffect("collect_bar_drop_burst"));
    }

    public void ResetPointer() => Show(0);

    public void FinishAni()
    {
        GameObject.AddEffect("shoujitiao_tishi", 3);
        RovavSoundPlayer.Instance?.Play("lollipop_game_hit");
    }

    private void Show(int count)
    {
        foreach (var (index, light) in pointer_list.Index())
        {
            light.Active = index < count;
        }
    }
}
