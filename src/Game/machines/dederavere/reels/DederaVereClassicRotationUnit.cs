using System.Collections;

namespace VELKRovav.dederavere;

/// <summary>A reel. The outer ones turn four rows too, but the cabinet covers the uppermost.</summary>
public class DederaVereClassicRotationUnit : LinkClassicRotationUnit
{
    private const int CoveredRow = 3;

    /// <summary>The figures of the game that was left give way to plain symbols.</summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        if (_SpinResult is not null)
        {
            // The reel's panels are not shown yet, and labels can't be drawn on hidden symbols.
            CallLater(ShowResultAgain, 0);
        }
    }

    /// <summary>Lower symbols lie in front of higher ones.</summary>
    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            symbol.Image.GameObject.SetAsFirstSibling();
        }
        return symbols;
    }

    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        foreach (var symbol in GetItemImageList())
        {
            if (DederaVereSymbols.IsOuter(GetColumn()) && symbol.Row == CoveredRow)
            {
                // Only a spin that has failed can leave a lifted symbol there.
                AttachSymbol(symbol);
            }
            else if (IsLifted(symbol.Item.symbol))
            {
                symbol.Image.GameObject.SetAsFirstSibling();
            }
        }
    }

    public override void PlayAppearAnimation()
    {
        foreach (var symbol in GetItemImageList())
        {
            int id = symbol.Item.symbol.ItemID;
            if (DederaVereSymbols.IsBonus(id))
            {
                this.Land(symbol, symbol.Item.symbol.Appear_Animation, symbol.Item.symbol.AnimationName);
                RovavSoundPlayer.Instance?.Play("bonus_drop", symbol.Image.GameObject);
            }
            else if (id is DederaVereSymbols.Scatter or DederaVereSymbols.SuperScatter)
            {
                string loop = id == DederaVereSymbols.Scatter ? "scatter_loop" : "scatter_super_loop";
                this.Land(symbol, symbol.Item.symbol.Appear_Animation, loop);
            }
        }
    }

    public override IEnumerator PlaySpeedUpAnimation()
    {
        string flames = DederaVereSymbols.IsOuter(GetColumn()) ? "speed_3" : Style.SpeedUp;
        SpeedUpFrame.Show(this, flames, PlayBarUIControllerV2.Instance?.view_2);
        yield break;
    }

    private void ShowResultAgain() => ResetResult(_SpinResult!);
}
