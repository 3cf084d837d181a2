/*
 * Runs the base game's screen: it leaves the average bet, sets the lights from the count of free
 * triggers and builds the meters. A bet change swaps the meters' data, and a won free game comes
 * in through ShowNewLight, which adds an effect on the newest light.
 */
using System.Collections;

namespace VELKRovav.goldfish;

/// <summary>The base game, with the ten lights on the way to the super game.</summary>
public class GoldFishNormalUIController : NormalUIController
{
    private const float BurstSeconds = 1;
    private const float GlowDelay = .5f;
    private const float GlowSeconds = 3;

    private static GoldFishHelper Helper => GoldFishHelper.Instance!;

    /// <summary>
    /// With a cycle of 10, 13 triggers give 3 lights and 20 give 0; ShowNewLight turns that 0 into
    /// a full row.
    /// </summary>
    private static int Lights => Helper.spinRecord.GetFreeTriggersCount() % Helper.spinRecord.Cycle;

    protected override void OnStart()
    {
        base.OnStart();
        BottomBarUIControllerV2.Instance?.ExitAveragebet();
        InitfreeSpinCount(Lights, isfirst: true);
        Helper.InitPanel(GameObject, isSuper: false);
    }

    public override void OnTotalBetChanged(int index)
    {
        base.OnTotalBetChanged(index);
        // Without meters there is nothing to refresh yet.
        if (Helper.Meters is { } meters)
        {
            Helper.InitWildData();
            meters.ChangeBet(Helper.fishWildData);
        }
    }

    /// <summary>A free game has been won.</summary>
    public void ShowNewLight() => InitfreeSpinCount(Lights == 0 ? Helper.spinRecord.Cycle : Lights, isfirst: false);

    /// <param name="isfirst">False: the last of them has just been won.</param>
    private void InitfreeSpinCount(int count, bool isfirst)
    {
        var lights = GameObject.Part("superParent").Part("scatterparent").Children;
        foreach (var (index, light) in lights.Index())
        {
            light.Children[0].Active = index < count;
        }
        if (isfirst)
        {
            return;
        }
        // The count is at least 1 here and must not exceed the number of lights, or the index
        // fails.
        var newest = lights[count - 1].Children[0];
        if (count == lights.Count)
        {
            StartRoutine(ShowSuperAnimation(newest));
        }
        else
        {
            Helper.ShowEffect("baoxiang_shouji", newest, BurstSeconds);
        }
    }

    /// <summary>
    /// The loop starts half a second after the burst, which is given one second, so the two
    /// overlap.
    /// </summary>
    private static IEnumerator ShowSuperAnimation(GameObject parent)
    {
        Helper.ShowEffect("super_appear", parent, BurstSeconds);
        yield return Wait.Seconds(GlowDelay);
        Helper.ShowEffect("super_loop", parent, GlowSeconds);
    }
}
