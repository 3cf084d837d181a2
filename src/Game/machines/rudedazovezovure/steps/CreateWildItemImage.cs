using System.Collections;
using VELKCom;

namespace VELKRovav.rudedazovezovure;

/// <summary>The symbols that stopped under the pictures of random wilds become wilds.</summary>
public class CreateWildItemImage : MonsterFeaturePlayer
{
    protected override bool IsDue(RudedazOvezovureSpinResult result) => result.random_wilds.Count > 0;

    protected override IEnumerator Show(RudedazOvezovureSpinResult result)
    {
        result.random_wilds.ForEach(cell => Reels.RePlaceItemImage(cell.Column, cell.Row, Constants.ITEM_WILD_ID));
        Helper.ClearWildImage();
        yield break;
    }
}
