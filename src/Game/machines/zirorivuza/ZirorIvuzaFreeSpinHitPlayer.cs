using static VELKRovav.zirorivuza.ZirorIvuzaRotaionUnitHelper;

namespace VELKRovav.zirorivuza;

/// <summary>The symbols of the lines that won free spins play. A lotus flower beside those lines stays still.</summary>
public class ZirorIvuzaFreeSpinHitPlayer : FreeSpinHitPlayerV2
{
    public override List<ItemImage> GetAnimationImagesAnyPostions() => GetWild();

    public List<ItemImage> GetWild() =>
    [
        .. spinResult!.HitLines
            .Where(line => IsLotusOrPanda(line.GetItemID()))
            .SelectMany(line => line.GetItems())
            .Distinct()
            .Select(cell => Reels?.GetItemImage(cell.Column, cell.Row))
            .OfType<ItemImage>(),
    ];
}
