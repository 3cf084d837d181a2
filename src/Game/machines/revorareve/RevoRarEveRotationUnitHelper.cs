/*
 * The base class chooses the scatter sounds, and both overrides replace its choice once the
 * scatters reach GetLeastCount. Where the base gives no sound, there is none.
 */
namespace VELKRovav.revorareve;

/// <summary>The scatter that completes a trigger lands with the highest sound.</summary>
public class RevoRarEveRotationUnitHelper : RotationUnitHelper02
{
    private const string TriggerSound = "scatter_5";

    public override string? GetScatterSound(SpinResult? spinResult, int column)
    {
        if (base.GetScatterSound(spinResult, column) is not { } sound)
        {
            return null;
        }
        // With one scatter each in columns 0, 2 and 4 and a least count of 3, columns 0 and 2 keep
        // the base sound, and column 4 makes landed equal to all.
        int landed = spinResult!.ItemList.Take(column + 1).Sum(CountScatter);
        int all = spinResult.ItemList.Sum(items => items.Count(item => IsScatter(item.symbol.ItemID)));
        return landed == all && landed >= GetLeastCount() ? TriggerSound : sound;
    }

    public override string? GetFastStopScatterSound(SpinResult? spinResult)
    {
        string? sound = base.GetFastStopScatterSound(spinResult);
        return sound is not null && spinResult!.ItemList.Sum(CountScatter) >= GetLeastCount() ? TriggerSound : sound;
    }
}
