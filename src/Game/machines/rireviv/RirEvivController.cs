/*
 * Decides when a spin's result reaches the base controller: one that hits a respin or brings free
 * spins is held back by Dropdollars while banknotes fall, and any other, null included, is passed
 * on at once.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>Holds both kinds of wallets in a series, and lets banknotes rain before a feature lands.</summary>
public class RirEvivController : RaviduDudiController
{
    public override void OnSpinResult(SpinResult? result)
    {
        if (result is not null && BringsFeature(result))
        {
            StartRoutine(Dropdollars(result));
        }
        else
        {
            base.OnSpinResult(result);
        }
    }

    internal static bool BringsFeature(SpinResult result) => Session.IsHitRespin() || result.HasFreeSpin();

    protected override IEnumerable<Position> FindHeldCells(SpinResult result) =>
        [.. result.FindItemPositions(RirEviv.BonusId), .. result.FindItemPositions(RaviduDudi.MysteryId)];

    private IEnumerator Dropdollars(SpinResult result)
    {
        var view = PlayBarUIController.Instance!.TopView!;
        if (ParticleManager.AddParticle(RirEviv.Effects
            + "us_dollar_transfers", view, new Vector2(0, -27), isLocal: true) is { } rain)
        {
            rain.GameObject.Name = "transition";
            RovavSoundPlayer.Instance?.Play2XSpeed(rain.GameObject);
            // Outlives the wait below by a second, so the rain is still falling when the base
            // takes over.
            rain.GameObject.Destroy(5);
        }
        // Waits even if the effect couldn't be added.
        yield return Wait.Seconds(4);
        base.OnSpinResult(result);
    }
}
