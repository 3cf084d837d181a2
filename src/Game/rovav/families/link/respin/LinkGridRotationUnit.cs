using VELKCom;

namespace VELKRovav;

/// <summary>A cell of a respin series: it holds a bonus symbol or shows plain copies.</summary>
public class LinkGridRotationUnit : GridRotationUnit
{
    protected static LinkStyle Style => LinkRovavClasses.CurrentStyle;

    public override Item ColumnItems
    {
        get
        {
            var item = base.ColumnItems;
            ReplaceItem(ref item);
            return item;
        }
    }

    /// <summary>A new item, since the old one may belong to a result.</summary>
    public override void ReplaceItem(ref Item item)
    {
        int shown = GetShownId(item.symbol.ItemID);
        if (shown != item.symbol.ItemID)
        {
            item = new Item(GetSymbol(shown));
        }
    }

    /// <summary>What a cell shows for a symbol.</summary>
    protected virtual int GetShownId(int id) => Style.CopyOf(id);

    public override void ResetSymbol(Image image, Item item)
    {
        ReplaceItem(ref item);
        base.ResetSymbol(image, item);
        if (item.symbol.ItemID == Constants.ITEM_BONUS_ID)
        {
            LinkHelper.Instance?.CreateRandomFeature(image, GetColumn());
        }
    }

    public override ItemImage CreateRandomSymbolGroup()
    {
        var result = ThemeControllerV2.Instance?._themeState?.spinResult;
        var item = result?.GetItemList(GetColumn()).ElementAtOrDefault(current_pos.Row)
            ?? GetSpareItem();
        ReplaceItem(ref item);
        var image = RovavPrefabs.NewImage(GameObject);
        image.GameObject.Name = GameObject.Name + "_item";
        ShowSymbol(image, item);
        return new ItemImage(item, image, current_pos.Column, current_pos.Row);
    }

    /// <summary>
    /// For a cell in a row that the result before the series doesn't have. It is never a bonus symbol.
    /// </summary>
    private Item GetSpareItem()
    {
        var item = ThemeSession.Instance.GetCurThemeResultBuilder().RandomItem(GetColumn());
        return item.symbol.ItemID == Constants.ITEM_BONUS_ID ? new Item(GetSymbol(Style.FirstCopied)) : item;
    }

    public override void InitThreeRotationCell()
    {
        base.InitThreeRotationCell();
        if (ResultItemImage!.Item.symbol.ItemID == Constants.ITEM_BONUS_ID)
        {
            DrawBonus(ResultItemImage);
        }
    }

    /// <summary>Gives a held symbol the value that it has had since it came.</summary>
    public virtual void DrawBonus(ItemImage symbol)
    {
        if (LinkThemeController.Instance?.RespinState is { } state && ThemeSession.Instance.SpinResultList is { } list)
        {
            foreach (var result in list.resultList.Take(state._ResultIndex + 1).OfType<LinkSpinResult>())
            {
                TakeFeature(result, symbol);
            }
        }
        Hold(symbol);
    }

    /// <summary>Lifts a symbol that was there before the cells, and lets it wait.</summary>
    protected void Hold(ItemImage symbol)
    {
        if (symbol.GetFigure() is null)
        {
            PlayBarUIControllerV2.Instance?.view_2?.Get<TopViewPort>()?.PopIntoFrontEnd(symbol);
            this.Land(symbol, null, GetLanding(symbol).Loop);
        }
    }

    /// <summary>How a bonus symbol comes and waits, for machines that have several kinds.</summary>
    protected virtual (string Appear, string Loop, string Sound) GetLanding(ItemImage symbol) =>
        (Style.BonusAppear, Style.BonusLoop, "bonus_drop");

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, ItemImage symbol)
    {
        TakeFeature(spinResult as LinkSpinResult, symbol);
        base.DoSomeThingWithResultSymbols(spinResult, symbol);
    }

    public override void PlayAppearAnimation()
    {
        if (ResultItemImage is { Item.symbol.ItemID: Constants.ITEM_BONUS_ID } symbol && symbol.GetFigure() is null)
        {
            var (appear, loop, sound) = GetLanding(symbol);
            this.Land(symbol, appear, loop);
            RovavSoundPlayer.Instance?.Play(sound, symbol.Image.GameObject);
        }
    }

    private void TakeFeature(LinkSpinResult? result, ItemImage symbol)
    {
        if (result?.FindFeature(current_pos) is { } feature && LinkHelper.Instance is { } helper)
        {
            helper.CreateResultFeature(feature, symbol);
            helper.AddBonusFeatures(feature);
        }
    }
}
