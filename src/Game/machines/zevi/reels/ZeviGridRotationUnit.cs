using System.Numerics;
using VELKCom;

namespace VELKRovav.zevi;

/// <summary>A cell of the respins. Whatever is no bonus symbol is dimmed.</summary>
public class ZeviGridRotationUnit : LinkGridRotationUnit
{
    private const string MaskPicture = "rovav__zevi__dynamicloadassets__zhezhao";

    /// <summary>The best picture is too bright for the respins.</summary>
    private const int BrightId = 3;

    private const int CalmId = 8;

    public override ItemImage CreateRandomSymbolGroup()
    {
        var symbol = base.CreateRandomSymbolGroup();
        if (symbol.Item.symbol.ItemID is Constants.ITEM_SCATTER_ID or Constants.ITEM_WILD_ID or BrightId)
        {
            ImageHelper.ReplaceSprite(symbol.Image, GetSymbolSprite(CalmId));
        }
        DrawItemMask(symbol.Image, symbol.Item);
        return symbol;
    }

    public override void ResetSymbol(Image image, Item item)
    {
        base.ResetSymbol(image, item.symbol.ItemID == BrightId ? new Item(GetSymbol(Chance.Next(6, 11))) : item);
        DrawItemMask(image, item);
    }

    /// <summary>In a series that is taken up again, lightning symbols have been struck already.</summary>
    public override void DrawBonus(ItemImage symbol)
    {
        base.DrawBonus(symbol);
        if (ZeviPlayBarUIController.Instance?.isExitrespin == true && ZeviHelper.Instance is { } zevi
            && zevi.BonusFeatureList.FindLast(held =>
                held.position == current_pos) is { type: ZeviBonusKind.LightningType } struck)
        {
            zevi.ChangeFeatureLk(struck);
        }
    }

    /// <summary>No bonus symbol teases the player once the result is known.</summary>
    protected override Item GetPassingItem()
    {
        var item = base.GetPassingItem();
        return _SpinResult is not null && item.symbol.ItemID == Constants.ITEM_BONUS_ID
            ? new Item(GetSymbol(CalmId)) : item;
    }

    protected override (string Appear, string Loop, string Sound) GetLanding(ItemImage symbol)
    {
        var kind = ZeviBonusKind.Of(symbol.Image);
        return (kind.Appear, kind.HeldLoop, "bonus_drop");
    }

    private void DrawItemMask(Image image, Item item)
    {
        if (item.symbol.ItemID != Constants.ITEM_BONUS_ID)
        {
            var mask = InstantiateImage(image.GameObject);
            ImageHelper.ReplaceSprite(mask, RovavResourcesLoader.GetSprite(MaskPicture));
            (mask.Color, mask.GameObject.Name, mask.GameObject.Size) = (Color.White, "respin_mask", new Vector2(125));
        }
    }
}
