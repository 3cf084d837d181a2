/*
 * Fills a random column by letting the base class draw it and then swapping about three in ten of
 * its plain scatters and wilds for gold ones.
 */
namespace VELKRovav.vadavideza;

/// <summary>Some of the scatters and wilds that pass by are gold.</summary>
public class VadavIdezaSpinResultBuilder : SpinResultBuilder
{
    private const float GoldShare = .3f;

    public override List<Item> RandomColumn(int col, int rows)
    {
        var items = base.RandomColumn(col, rows);
        for (int row = 0; row < items.Count; row++)
        {
            // Id 0 becomes 30 and id 1 becomes 31, the ids that IsScatter and IsWild accept as
            // gold.
            if (items[row].symbol.ItemID is <= 1 and var id && Chance.NextSingle() < GoldShare)
            {
                items[row] = new Item(RovavResourcesLoader.GetSymbol(id + VadavIdezaSymbols.GoldShift));
            }
        }
        return items;
    }
}
