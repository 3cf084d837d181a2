/*
 * Changes how one reel fills, lands and rests. CreateRandomSymbolGroup swaps a symbol while the
 * reel is filled, PlayAppearAnimation plays the landing animations with at most one sound, and
 * OnStoped prepares a picture for the next spin. The reels share hasFastStop in the helper, which
 * keeps a fast stop from playing a sound for one reel after another.
 */
using VELKCom;

namespace VELKRovav.rozovavarezedivo;

/// <summary>A reel that never builds tension. Its trees keep twinkling once they have landed.</summary>
public class RozovavarEzedivoClassRotationUnit : ClassicRotationUnit
{
    private const int FlameWild = 2;
    private const int Gift = 3;
    private const int FirstRank = 13;
    private const int LastRank = 17;

    private static RozovavarEzedivoHelper Helper => RozovavarEzedivoHelper.Instance!;

    /// <summary>Its trees can still be a part of three.</summary>
    private bool HasLiveScatter => !string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn()));

    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    /// <summary>Ordinary free games have wild flames in place of the gifts.</summary>
    public override List<ItemImage> CreateRandomSymbolGroup(GameObject panel)
    {
        var items = CreateRandomItemGroup();
        for (int row = 0; row < items.Count; row++)
        {
            // The base game and a super game keep their gifts.
            if (items[row].symbol.ItemID == Gift && ThemeSession.Instance.IsFreeSpin()
                && !Helper.spinRecord.IsSuperGame)
            {
                items[row] = new Item(GetSymbol(FlameWild));
            }
        }
        return CreateSymbolGroup(panel, items);
    }

    public override void PlayAppearAnimation()
    {
        foreach (var image in GetItemImageList())
        {
            if (image.Item.symbol.ItemID != Constants.ITEM_SCATTER_ID)
            {
                SymbolAnimationBuilder.BuildSymbolApperAnimation(image)?.Play(.5f, 0, 1);
            }
            else if (HasLiveScatter)
            {
                // The landing animation plays once and the twinkling follows it. Trees that can't
                // make three any more go straight to the twinkling.
                SpineAnimation.CreateSpineItem("scatter_ld", image.Image.GameObject, loop: false, removeMask: true)
                    ?.AddAnimation(0, "sactter_xh", loop: true);
            }
            else
            {
                SpineAnimation.CreateSpineItem("sactter_xh", image.Image.GameObject, loop: true, removeMask: true);
            }
        }
        if (GetAppearSound() is { } sound && Helper.hasFastStop != HasFastStopState.fasted)
        {
            RovavSoundPlayer.Instance?.Play(sound, GetItemImageList()[0].Image.GameObject);
            // After a fast stop the first reel with a sound turns fasting into fasted, so the
            // reels after it stay silent. A reel without a sound leaves the state as it is.
            Helper.hasFastStop =
                Helper.hasFastStop == HasFastStopState.fasting ? HasFastStopState.fasted : Helper.hasFastStop;
        }
    }

    /// <summary>
    /// The first match wins. Without live trees, symbols 2, 5 and 14 play superfiredrop, 5 and 14
    /// classicdrop, 3 and 14 nothing.
    /// </summary>
    public string? GetAppearSound() =>
        HasLiveScatter ? "scatterdrop" : HasContains(1, 2) ? "superfiredrop" : HasContains(4, 8) ? "classicdrop" : null;

    /// <summary>The symbol that comes into sight first in the next spin is a plain rank.</summary>
    public override void OnStoped(SpinResult? result)
    {
        base.OnStoped(result);
        // The panel that is neither the result nor the one before it; First throws if there is
        // none.
        var above = RotationCells.First(panel => panel != ResultGameObject && panel != GetPrevPanel(ResultGameObject!));
        if (GetPanelImageList(GetPanelIndex(above)).ElementAtOrDefault(rows - 1) is { } image)
        {
            // Only the picture changes, the Item stays. The upper bound is left out, so LastRank +
            // 1 gives 13 to 17.
            image.Sprite = image.OverrideSprite = GetSymbolSprite(Chance.Next(FirstRank, LastRank + 1));
            image.SetNativeSize();
        }
    }

    private bool HasContains(int minid, int maxid) =>
        GetItemImageList().Exists(image => image.Item.symbol.ItemID >= minid && image.Item.symbol.ItemID <= maxid);
}
