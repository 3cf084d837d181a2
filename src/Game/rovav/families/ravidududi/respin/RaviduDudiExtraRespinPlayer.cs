/*
 * Decides when the pick is due, opens its panel and holds the animation chain until the player has
 * chosen.
 */
using System.Collections;

namespace VELKRovav;

/// <summary>Offers the pick of boxes when only the extra respins are left.</summary>
public class RaviduDudiExtraRespinPlayer : ExtraRespinPlayer
{
    protected int ExtraRespins => (spinResult as RaviduDudiSpinResult)?.extra_respin_times ?? 0;

    /// <summary>
    /// With 3 extra respins it is ready at RespinLeft 3, but not at 4 or 2. With none it stops at
    /// the first test, so a missing result is not read.
    /// </summary>
    public override bool IsReady() => ExtraRespins >= 1 && ExtraRespins == spinResult!.RespinLeft;

    public virtual RaviduDudiSelectSpins GetCountSelectSpinsScript(GameObject panel) =>
        panel.Add<RaviduDudiSelectSpins>();

    public override IEnumerator PlayAnimationCoroutines()
    {
        var bar = RaviduDudiPlayBarUIController.Instance!;
        if (RovavResourcesLoader.GetGameObject(RaviduDudi.Instance!.Path_respin_additional)?.Instantiate(
            bar.TopView) is { } panel)
        {
            var pick = GetCountSelectSpinsScript(panel);
            pick.Init(ExtraRespins);
            pick.Show();
            yield return Wait.Until(() => pick.isExit);
        }
        // Comes after the pick has closed, or at once when no panel could be created.
        bar.SetReSpinCount();
    }
}
