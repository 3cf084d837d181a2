/*
 * Dresses one reel column before, during and after its stop. CreateSymbolGroup gives passing
 * pearls a made-up coin label; once the result is known, DoSomeThingWithResultSymbols draws the
 * real prizes, and OnStoped sets those pearls burning. These two and GetLandSound pick the
 * column's pearls from the result through FindFeatures. PlayAppearAnimation and GetLandSound also
 * ask the play bar which positions are held, so that held pearls don't land again.
 */
using System.Numerics;
using VELKCom;

namespace VELKRovav.zarudarevov2;

/// <summary>A column whose pearls show their prizes and burn once they stand.</summary>
public class ZarudArevov2ClassicRotationUnit : ClassicRotationUnit
{
    /// <summary>Symbols are drawn larger than their cells.</summary>
    public const float SymbolScale = .77f;

    private const int bonus = Constants.ITEM_BONUS_ID;

    /// <summary>Room beside the symbols, so that the panel doesn't cut their animations off.</summary>
    public ZarudArevov2ClassicRotationUnit() => ReservedSize = 100;

    private static ZarudArevov2PlayBarUIController? PlayBar => ZarudArevov2PlayBarUIController.Instance;

    public override void Init()
    {
        base.Init();
        // Pearls that stand in the column from the start burn at once, since OnStoped won't run
        // for them until a spin ends.
        FindItemImageList(bonus).ForEach(ZarudArevov2Assets.Burn);
    }

    /// <summary>Pearls that pass by show the bet or its double.</summary>
    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var images = base.CreateSymbolGroup(panel, itemList);
        foreach (var image in images)
        {
            image.Image.GameObject.Scale = new Vector2(SymbolScale);
            if (image.Item.symbol.ItemID == bonus)
            {
                ZarudArevov2Assets.DrawCoins(image.Image.GameObject,
                    ThemeSession.Instance.TotalBets * Chance.Next(1, 3));
            }
        }
        return images;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
        foreach (var feature in FindFeatures(spinResult))
        {
            // The pearl's row serves as index into the column's symbols; a row outside the list
            // gives null and the pearl is skipped.
            if (symbolList.ElementAtOrDefault(feature.position.Row) is not { } pearl)
            {
                continue;
            }
            ZarudArevov2Assets.DrawPrize(pearl.Image.GameObject, feature);
            // Coin pearls burn as soon as they are drawn, jackpot pearls only in free spins;
            // outside them a jackpot gets just its label here.
            if (feature.type == BonusFeature.TotalBet || ThemeSession.Instance.IsFreeSpin())
            {
                ZarudArevov2Assets.Play(pearl, "pearl_burning", .75f);
            }
        }
    }

    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        foreach (var feature in FindFeatures(result))
        {
            ZarudArevov2Assets.Burn(GetItemImage(feature.position.Row));
        }
    }

    public override void PlayAppearAnimation()
    {
        if (ThemeSession.Instance.FixedRotationGroups.Contains(GetColumn()))
        {
            return;
        }
        // True when the helper names a scatter sound for this column; without one, scatters in it
        // skip their landing animation below.
        bool scattersCount = !string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn()));
        foreach (var image in GetItemImageList())
        {
            int id = image.Item.symbol.ItemID;
            // A missing play bar gives null, which isn't true, so nothing counts as held then.
            if ((helper.IsScatter(id) && !scattersCount)
                || PlayBar?.IsHeld(new Position(GetColumn(), image.Row)) == true)
            {
                continue;
            }
            if (id != bonus)
            {
                SymbolAnimationBuilder.BuildSymbolApperAnimation(image)?.Play(.5f, 0, 1);
                continue;
            }
            ZarudArevov2Assets.Land(image);
            if (ThemeSession.Instance.IsFreeSpin())
            {
                ZarudArevov2Assets.AddEffect("chuxian", image.Image.GameObject);
            }
        }
    }

    /// <summary>
    /// A scatter's sound goes before the pearls'. One pearl that isn't held is enough for
    /// bonus_land: a column with a held pearl in row 1 and a new one in row 3 still sounds, one
    /// with only the held pearl doesn't.
    /// </summary>
    public override string? GetLandSound(SpinResult spinResult) =>
        base.GetLandSound(spinResult) is { Length: > 0 } scatter ? scatter
            : FindFeatures(spinResult).Any(feature => PlayBar?.IsHeld(feature.position) != true) ? "bonus_land"
            : null;

    /// <summary>
    /// The pearls of this column alone; a null result, one of another type or one without pearls
    /// gives an empty sequence, so callers need no check.
    /// </summary>
    private IEnumerable<BonusFeature> FindFeatures(SpinResult? result) =>
        result is ZarudArevov2SpinResult { Bonus_Count: > 0 } spin
            ? spin.Bonus_Feature.Where(feature => feature.position.Column == GetColumn())
            : [];
}
