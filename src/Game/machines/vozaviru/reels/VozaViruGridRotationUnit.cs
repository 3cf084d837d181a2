using VELKCom;

namespace VELKRovav.vozaviru;

/// <summary>A cell of the respins. All six rows turn, also those that no arrow has opened yet.</summary>
public class VozaViruGridRotationUnit : LinkGridRotationUnit
{
    private const int CalmId = 20;

    /// <summary>
    /// A series that is taken up again shows its props as coins, and its values as fires have left them.
    /// </summary>
    public override void DrawBonus(ItemImage symbol)
    {
        int index = LinkThemeController.Instance?.RespinState?._ResultIndex ?? -1;
        if ((ThemeSession.Instance.SpinResultList as VozaViruSpinResultList)?.FindHeld(current_pos, index) is { } held
            && VozaViruHelper.Instance is { } forum)
        {
            forum.CreateResultFeature(held, symbol);
            if (VozaViruProp.Of(held) is not null)
            {
                forum.DrawCoins(symbol.Image, held.GetCoins());
            }
            forum.AddBonusFeatures(held);
        }
        Hold(symbol);
        VozaViruHelper.View2SortBonus();
    }

    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        if (ResultItemImage?.Item.symbol.ItemID == Constants.ITEM_BONUS_ID)
        {
            VozaViruHelper.View2SortBonus();
        }
    }

    protected override int GetShownId(int id) => VozaViruSpinResult.Shift(id);

    /// <summary>No bonus symbol teases the player once the cell has begun to stop.</summary>
    protected override Item GetPassingItem()
    {
        var item = base.GetPassingItem();
        return ResultGameObject != null && item.symbol.ItemID == Constants.ITEM_BONUS_ID
            ? new Item(GetSymbol(CalmId)) : item;
    }

    protected override (string Appear, string Loop, string Sound) GetLanding(ItemImage symbol) =>
        VozaViruProp.Of((_SpinResult as VozaViruSpinResult)?.FindFeature(current_pos)) is { } prop
            ? (prop.Name + "_appear", prop.Name + "_loop", "respin_bonus_land2")
            : (Style.BonusAppear, Style.BonusLoop, "respin_bonus_land");
}
