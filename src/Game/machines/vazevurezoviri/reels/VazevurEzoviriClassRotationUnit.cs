/*
 * Runs one column of the main reels: its random symbols, the speed-up frame, the landing of bonus
 * symbols and the bounce at the end. IsGolden makes the exception for super free spins, both when
 * symbols are created and when the column bounces back.
 */
using System.Collections;

namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriClassRotationUnit : ClassicRotationUnit
{
    /// <summary>In super free spins this column holds nothing but gold wilds.</summary>
    private bool IsGolden => current_column == 2 && ThemeSession.Instance.IsFreeSpin()
        && VazevurEzoviriHelper.Instance!.spinRecord.IsSuperFreeSpin();

    public override List<ItemImage> CreateRandomSymbolGroup(GameObject panel) => IsGolden
        ? CreatSymbolGroupFullColum(panel, VazevurEzoviriSymbols.GoldWild)
        : base.CreateRandomSymbolGroup(panel);

    public override IEnumerator PlaySpeedUpAnimation()
    {
        SpeedUpFrame.Show(this, "jiasu", PlayBarUIControllerV2.Instance?.view_2?.Parent);
        yield break;
    }

    public override void PlayAppearAnimation()
    {
        // The bonus symbols go on looping only if the helper has a scatter sound for this column;
        // otherwise they just land.
        bool isPromising = !string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn()));
        foreach (var symbol in FindItemImageList(VazevurEzoviriSymbols.Bonus))
        {
            this.Land(symbol, "bonus_appear", isPromising ? "bonus_loop" : null);
        }
    }

    /// <summary>The symbol that peeps in from above while the column bounces back is always a plain one.</summary>
    public override void OnRotationBack()
    {
        base.OnRotationBack();
        // The panels form a ring, so after the last one comes the first: with three panels, index
        // 2 leads to 0.
        int above = (GetPanelIndex(ResultGameObject) + 1) % RotationCells.Length;
        // A golden column keeps its wild, and an empty panel is passed over. Only the picture is
        // replaced, not the item behind it.
        if (!IsGolden && ItemImageListArray[above] is [var lowest, ..])
        {
            ImageHelper.ReplaceSprite(lowest.Image, GetSymbolSprite(Chance.Next(3, 12)));
        }
    }
}
