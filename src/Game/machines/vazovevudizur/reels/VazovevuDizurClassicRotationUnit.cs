/*
 * Builds and places the symbols of one reel column, gives its diamonds a face and picks its
 * landing sound. Strips that only pass by get random values; once a result is known, its diamonds
 * are dressed again with remembered idle values or with the server's features. The stored result
 * also drives the vertical offset, because a tall symbol can be partly hidden below the window.
 */
using System.Collections;
using System.Numerics;

namespace VELKRovav.vazovevudizur;

/// <summary>A column with tall wilds, and with diamonds that carry a value.</summary>
public class VazovevuDizurClassicRotationUnit : ClassicRotationUnit
{
    private const string BonusLand = "bonus_land_";

    /// <summary>Per cent, for each symbol that passes by in a free game.</summary>
    private const int FreeBonusShare = 25;

    /// <summary>The first strips show nothing special.</summary>
    private bool isInit = true;

    private static ThemeSession Session => ThemeSession.Instance;

    public override void InitThreeRotationCell()
    {
        // Set before the base call, so that strips built during it already count as first strips.
        isInit = true;
        base.InitThreeRotationCell();
    }

    public override void OnStarted()
    {
        base.OnStarted();
        isInit = false;
    }

    public override void ResetResult(SpinResult result)
    {
        // The flag and the result are set before the base call, so that overrides reached from it
        // work with the new result and not with random symbols.
        isInit = false;
        _SpinResult = result;
        base.ResetResult(result);
    }

    public override void CalculateX2SpeedFrameScale() => x2SpeedFrameScale = Vector2.One;

    public override IEnumerator PlaySpeedUpAnimation()
    {
        SpeedUpFrame.ShowParticles(this, VazovevuDizur.Prefix + "particles__prefabs__speed_ptc");
        // Ends at once, so a caller that waits for this routine isn't held up by the particles.
        yield break;
    }

    public override List<ItemImage> CreateRandomSymbolGroup(GameObject panel) => Session.IsFreeSpin()
        ? CreatSymbolGroupHighProbability(panel, VazovevuDizur.BonusId, FreeBonusShare)
        : base.CreateRandomSymbolGroup(panel);

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        // For the first strips the given list is ignored and one random column of the window's
        // height is used instead.
        var symbols = base.CreateSymbolGroup(panel,
            isInit ? SpinResultBuilder.SimulatedResult_Random(1, rows)[0] : itemList);
        foreach (var symbol in symbols)
        {
            if (VazovevuDizur.IsBonus(symbol.Item))
            {
                // Drawn anew for each symbol and not remembered; 1 to 5 shows coins in bets, 0 the
                // jackpot face.
                VazovevuDizur.Instance?.DrawIdleFeature(symbol.Image, VazovevuDizur.DrawRandomBets());
            }
        }
        return symbols;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        if (spinResult is not VazovevuDizurSpinResult result)
        {
            return;
        }
        foreach (var (row, symbol) in symbolList.Index().Where(place => VazovevuDizur.IsBonus(place.Item.Item)))
        {
            // The result remembers the number for each cell, so drawing the same result again
            // shows the same value.
            VazovevuDizur.Instance?.DrawIdleFeature(symbol.Image, result.GetIdleBets(new Position(GetColumn(), row)));
        }
        foreach (var feature in result.BonusFeatures)
        {
            // A feature of another column, or one whose row lies beyond the list, is skipped.
            if (feature.position.Column == GetColumn()
                && symbolList.ElementAtOrDefault(feature.position.Row) is { } symbol)
            {
                // Clears the idle label drawn above. It must come before the new face, which is
                // itself a child and would otherwise be removed too.
                TransformHelper.DestroyChild(symbol.Image.GameObject);
                VazovevuDizur.Instance?.DrawBonusFeature(symbol.Image, feature);
            }
        }
    }

    /// <summary>A tall wild is a single symbol that covers several rows.</summary>
    public override ItemImage? GetItemImage(int row) => _SpinResult is { } result && row >= 0 && row < rows
        ? base.GetItemImage(result.GetItemIndex(GetColumn(), row))
        : base.GetItemImage(row);

    public override float GetOffsetRows(List<Item> itemList)
    {
        int hanging = _SpinResult is null ? itemList.Sum(item => item.OffsetRows) : GetTotalOffsetRows(itemList);
        // Plain symbols that just fill the window give 0. With 4 rows of symbols, a window of 3
        // and 1 row hanging below, it is 2 - 1.5 - 1 = -0.5.
        return GetTotalRows(itemList) / 2f - rows / 2f - hanging;
    }

    public override string? GetLandSound(SpinResult spinResult)
    {
        if (base.GetLandSound(spinResult) is { Length: > 0 } scatter)
        {
            return scatter;
        }
        // On a trigger the sound follows the feature's place in the list: with features in columns
        // 0, 2 and 3, column 2 plays bonus_land_2. Elsewhere a column with a diamond plays
        // bonus_land_1.
        int place = Session.IsHitRespin()
            ? ((VazovevuDizurSpinResult)spinResult).BonusFeatures.FindIndex(
                feature => feature.position.Column == GetColumn())
            : -1;
        return place >= 0 ? $"{BonusLand}{place + 1}"
            : spinResult.IsHaveItemInColumn(GetColumn(), VazovevuDizur.BonusId) ? BonusLand + 1 : null;
    }

    /// <summary>
    /// Looks at the whole board instead of one column, so the diamond sound is never numbered above
    /// 1.
    /// </summary>
    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        base.GetFastStopLandSound(spinResult) is { Length: > 0 } scatter ? scatter
            : spinResult.IsHaveItemInResult(VazovevuDizur.BonusId) ? BonusLand + 1 : null;

    /// <summary>
    /// Rows that hang below the window. The items only tell of a symbol that reaches over the end of the list, and here
    /// that is the top.
    /// </summary>
    private int GetTotalOffsetRows(List<Item> itemList)
    {
        // Without the server's ids for this column, the items' own offsets have to do.
        if ((_SpinResult as VazovevuDizurSpinResult)?.GetSpinItems(GetColumn()) is not { } ids)
        {
            return itemList.Sum(item => item.OffsetRows);
        }
        int height = GetSymbol(ids[0]).Rows;
        // The run of equal ids is capped at one symbol's height, so two equal single-row symbols
        // in a row count as 1 visible and nothing hangs.
        int visible = Math.Min(height, SpinResultUtil.ContinousCount(ids, 0));
        // A symbol 3 rows high with ids 1, 1, 7 from the bottom has 2 visible rows, so 1 hangs
        // below. One that fills the window counts as not hanging.
        return visible == rows ? 0 : height - visible;
    }
}
