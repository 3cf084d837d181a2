/*
 * Adds amounts and landing animations to the columns of the base class. CreateSymbolGroup puts a
 * random amount on each prize symbol, and DoSomeThingWithResultSymbols later writes the real win
 * on the middle one. PlayAppearAnimation chooses between a landing and a plain loop by what the
 * result can still bring.
 */
using System.Collections;
using VELKCom;

namespace VELKRovav.vodurudidariz;

/// <summary>A column of the main reels, or a bonus reel with amounts on its prizes.</summary>
public class VodurudIdarizClassicRotationUnit : ClassicRotationUnit
{
    public const string ScatterLoop = "vodurudidariz_scatter_loop";
    public const string BonusLoop = "vodurudidariz_bonus_loop";

    /// <summary>A prize that passes by shows up to so many bets.</summary>
    private const int HighestPrize = 4;

    /// <summary>A wild reel never turns, yet its symbols must find their way back after they were lifted.</summary>
    public override void InitThreeRotationCell()
    {
        base.InitThreeRotationCell();
        // Must follow the base call, which prepares the cells.
        ResultGameObject = RotationCells[0];
    }

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        var symbols = base.CreateSymbolGroup(panel, itemList);
        foreach (var symbol in symbols)
        {
            if (symbol.Item.symbol.ItemID == BonusReel.Prize)
            {
                // The copied text has to be there before ShowAmount, which looks for one below the
                // symbol.
                VodurudIdarizThemeHelper.Instance!.Copy("reel_text", symbol.Image.GameObject);
                // The upper bound is exclusive, hence the + 1: a total bet of 50 gives 50, 100,
                // 150 or 200.
                ShowAmount(symbol, Chance.Next(1, HighestPrize + 1) * ThemeSession.Instance.TotalBets);
            }
        }
        return symbols;
    }

    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
        // Middle is an index, so of seven symbols the fourth gets the amount. Lists of three or
        // fewer are left alone.
        if (spinResult is not null && symbolList.Count > BonusReel.Middle)
        {
            ShowAmount(symbolList[BonusReel.Middle], spinResult.TotalWins);
        }
    }

    public override void PlayAppearAnimation()
    {
        foreach (var symbol in GetItemImageList())
        {
            switch (symbol.Item.symbol.ItemID)
            {
                case Constants.ITEM_SCATTER_ID:
                    // No sound for this column means no landing either: the scatter goes straight
                    // to its loop.
                    bool isIdle = string.IsNullOrEmpty(helper.GetScatterSound(_SpinResult, GetColumn()));
                    this.Land(symbol, isIdle ? null : "vodurudidariz_scatter_appear", ScatterLoop);
                    break;
                // A bonus symbol lands with animation and sound only while the feature is within
                // reach. Otherwise the next case gives it just the loop.
                case Constants.ITEM_BONUS_ID when IsPlayBonusAppear(_SpinResult):
                    this.Land(symbol, "vodurudidariz_bonus_appear", BonusLoop);
                    RovavSoundPlayer.Instance?.Play("bonus_land", symbol.Image.GameObject);
                    break;
                case Constants.ITEM_BONUS_ID:
                    this.Land(symbol, null, BonusLoop);
                    break;
            }
        }
    }

    public override IEnumerator PlaySpeedUpAnimation()
    {
        // The coroutine ends as soon as the frame is shown, so it holds nobody up.
        SpeedUpFrame.Show(this, "jiasuzhuan", GameObject.Parent);
        yield break;
    }

    /// <summary>Whether the columns that still turn could make up the bonus symbols that are missing.</summary>
    private bool IsPlayBonusAppear(SpinResult? result) =>
        GetBonusCount(result, GetColumn()) + themeConfig.Columns - 1 - GetColumn()
        >= VodurudIdarizSpinResult.BonusesToTrigger;

    /// <summary>
    /// Range takes a start and a count: 3 looks at columns 1, 2 and 3, and 0 at none. A column
    /// counts once however many bonus symbols it has, and without a result the count is 0.
    /// </summary>
    private static int GetBonusCount(SpinResult? result, int column) =>
        Enumerable.Range(1, column).Count(each => result?.IsHaveItemInColumn(each, Constants.ITEM_BONUS_ID) == true);

    /// <summary>
    /// Writes to the first text below the symbol, even a hidden one. A symbol without a text stays
    /// as it is.
    /// </summary>
    private static void ShowAmount(ItemImage symbol, long coins) =>
        symbol.Image.GameObject.GetInChildren<Text>(includeHidden: true).FirstOrDefault()?.Value =
            TextFormat.Format(coins);
}
