using System.Collections;
using VELKCom;

namespace VELKRovav.rudedazovezovure;

/// <summary>The green jar turns every wild on the board, random ones too, into a multiplier wild.</summary>
public class MultiplierWildsFeaturePlayer : MonsterFeaturePlayer
{
    private const float RestSeconds = .5f;

    protected override bool IsDue(RudedazOvezovureSpinResult result) => result.Has(JarKind.MultiplierWilds);

    protected override IEnumerator Show(RudedazOvezovureSpinResult result)
    {
        // The filler above a board of three rows holds no wilds.
        var wilds = Reels.FindItemImageList(Constants.ITEM_WILD_ID)
            .ConvertAll(wild => new Position(wild.Column, wild.Row));
        yield return WildFlights.MultiplierWilds(wilds);
        yield return Wait.Seconds(RestSeconds);
        Helper.ResetCollectPot(JarKind.MultiplierWilds);
    }
}
