/*
 * Runs one cell of the respin grid. Items pass through MakeOrdinary on their way in, and
 * ResetSymbol then masks those that aren't bonus symbols. When the result is drawn, ReplaceBonus
 * swaps in the bonus picture and removes the mask, and CreateBuonus_Up adds the value and frame.
 * The cells come from ThunderStorm, so SetBonusPostion must have run for the result before this.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav;

/// <summary>A cell of a series: dark, and without scatters or wilds, until a bonus symbol is placed on it.</summary>
public class ThunderStormGridRotationUnit : HoldGridRotationUnit
{
    public override Item ColumnItems => MakeOrdinary(base.ColumnItems);

    private static ThunderStorm Storm => ThunderStorm.Instance!;

    /// <summary>
    /// The list is taken before the present result places its symbols, so a cell that this result
    /// fills doesn't count as fixed yet.
    /// </summary>
    public override bool IsBonusFixed(Position position) => Storm.positions.Contains(position);

    public override void ReplaceItem(ref Item item) => item = MakeOrdinary(item);

    public override void ResetResult(List<Item> items) => base.ResetResult(items.ConvertAll(MakeOrdinary));

    public override ItemImage CreateRandomSymbolGroup()
    {
        var symbol = base.CreateRandomSymbolGroup();
        symbol.ReplaceItem(MakeOrdinary(symbol.Item));
        ResetSymbol(symbol.Image, symbol.Item);
        return symbol;
    }

    public override void ResetSymbol(Image image, Item item)
    {
        base.ResetSymbol(image, item);
        if (Storm.IsBonus(item.symbol.ItemID))
        {
            Storm.CreateSymbolUp(image, item.symbol.ItemID);
        }
        else
        {
            Storm.DrawItemMask(image);
        }
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        Storm.ReplaceBonus(symbol);
        Storm.CreateBuonus_Up(symbol);
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    /// <summary>
    /// The common frame is as high as a column, so the last free cell crackles like a bonus symbol instead.
    /// </summary>
    public override IEnumerator PlaySpeedUpAnimation()
    {
        Storm.CreateBonusFrame(GameObject);
        var frame = GameObject.FindChild(ThunderStorm.FrameName)!;
        frame.SetAsLastSibling();
        yield return Wait.Seconds(SpeedUpSeconds);
        // OnStoped may have destroyed the frame during the wait.
        frame.OrNull()?.Destroy();
    }

    public override void OnStoped(SpinResult? result)
    {
        GameObject.FindChild(ThunderStorm.FrameName)?.Destroy();
        ThunderStormRespinFrameManamger.Instance?.OnGridStoped(current_pos);
        base.OnStoped(result);
    }

    protected override IEnumerable<Position> FindBonusCells(SpinResult result) => Storm.GetBonusPos();

    protected override string GetSoundOf(Position cell) =>
        Storm.x2Position.Contains(cell) ? "bonus_landx2" : "bonus_land";

    /// <summary>
    /// The new id is drawn from 3 to 9, so a replaced scatter or wild can't turn into the bonus
    /// symbol, 13.
    /// </summary>
    private Item MakeOrdinary(Item item) => item.symbol.ItemID is Constants.ITEM_SCATTER_ID or Constants.ITEM_WILD_ID
        ? new Item(GetSymbol(Storm.GetRandomNormalItemId()))
        : item;
}
