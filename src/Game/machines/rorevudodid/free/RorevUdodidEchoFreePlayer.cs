/*
 * Walks through the golden pigs on the reels and, for each, stops its symbol animation, plays the
 * cracking, then pops up its share of the win. It only displays: the amounts and the retrigger
 * come ready in the spin result. Each pig takes .43 + .5 seconds, so three pigs need about 2.8.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.rorevudodid;

/// <summary>The pigs of a free spin crack open one after another and show what they pay.</summary>
public class RorevUdodidEchoFreePlayer : SpecialFeaturePlayer
{
    private const float GrowSeconds = .16f;

    /// <summary>
    /// A count above zero also keeps the division in the coroutine from failing.
    /// </summary>
    public override bool IsReady() => Session.IsFreeSpin() && spinResult is RorevUdodidSpinResult { bonus_count: > 0 };

    public override float GetAnimationTime() => 2;

    public override IEnumerator PlayAnimationCoroutines()
    {
        var result = (RorevUdodidSpinResult)spinResult!;
        // The result has swapped PigId for GoldenPigId in free spins, so a search for PigId would
        // miss these pigs.
        var pigs = RotationController.Instance!.FindItemImageList(RorevUdodidSpinResult.GoldenPigId);
        // Picked once, before the loop, so that at most one pig shows the icon.
        int retrigger = Chance.Next(pigs.Count);
        foreach (var (index, image) in pigs.Select(pig => pig.Image).Index())
        {
            var pig = image.GameObject;
            SymbolAnimationBuilder.StopSymbolAnimation(image);
            Props.Play("pig_break", pig);
            SpineAnimation.CreateSpineItem("xiaozhu_liekai", pig, loop: false, removeMask: true);
            Props.Show(pig, "symbol__pig_crack");
            yield return Wait.Seconds(.43f);
            // An equal share in whole coins: 1000 over 3 pigs shows 333 on each.
            Props.CreateText("pig_coins", "freespin_font_font", 28, pig, result.bonus_wins / result.bonus_count);
            if (result.FreeSpinCount > 0 && index == retrigger)
            {
                CreateRetriggerIcon(pig);
            }
            // Comes after the text and the icon are made, since it scales the children that exist
            // by now.
            PopLabels(pig);
            yield return Wait.Seconds(.5f);
        }
    }

    private static void CreateRetriggerIcon(GameObject parent) =>
        Props.CreateImage("retrigger_icon", parent, "freespin__retrigger_pig_freegame").Position = new Vector2(0, -45);

    private static void PopLabels(GameObject pig)
    {
        // Children with a Figure keep their scale.
        foreach (var label in pig.Children.Where(child => child.Get<Figure>() is null))
        {
            label.Scale = new Vector2(.2f);
            label.ScaleTo(1.3f, GrowSeconds).OnDone(() => label.ScaleTo(1, .1f));
        }
    }
}
