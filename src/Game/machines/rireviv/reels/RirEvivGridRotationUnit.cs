namespace VELKRovav.rireviv;

/// <summary>A cell that shows everything but wallets in the dark, and never turns faster.</summary>
public class RirEvivGridRotationUnit : RaviduDudiGridRotationUnit
{
    /// <summary>The dark twin of a paying symbol has an id that is so much higher.</summary>
    private const int DarkOffset = 10;

    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    public override void ReplaceItem(ref Item item)
    {
        int id = item.symbol.ItemID;
        int shown = id switch
        {
            0 or 1 => 3 + DarkOffset,
            RaviduDudi.MysteryId => RirEviv.BonusId,
            >= 3 and <= 12 => id + DarkOffset,
            _ => id,
        };
        item = shown == id ? item : new Item(GetSymbol(shown));
    }
}
