/*
 * Runs one column of the ordinary reels. The controller's game state decides which symbols are
 * replaced, and new bonus symbols get random labels until a result arrives with the real ones.
 * After a series the labels come from the list that the controller gathered, which the columns
 * share and the last one empties.
 */
using VELKCom;

namespace VELKRovav.vorozavada;

/// <summary>A column. It never turns faster, and shows only the symbols of the present game.</summary>
public class VoroZavadaRotationUnit : ClassicRotationUnit
{
    private const int BONUS = Constants.ITEM_BONUS_ID;
    private const int FirstMiniSymbol = 12;
    private const int MiniSymbols = 7;
    private const string MiniStopSound = "minigame_col_stop";

    /// <summary>Passing bonus symbols are worth up to so many bets.</summary>
    private const int MostBets = 2;

    private static readonly Dictionary<int, int> WithoutBonus = new() { [BONUS] = 3 };

    /// <summary>
    /// Refilled and returned as the same object on each call, so whoever keeps it sees the next
    /// call's entries.
    /// </summary>
    private readonly Dictionary<int, int> _miniSymbols = [];

    public override bool IsSpeedUp(int column, SpinResult? result) => false;

    /// <summary>
    /// Without a controller the state is null, which falls through to the base choice.
    /// </summary>
    public override Dictionary<int, int> GetReplaceItem() => VoroZavadaController.Instance?.GameState switch
    {
        VoroZavadaState.SuperFreeGame => WithoutBonus,
        VoroZavadaState.MiniGame => BuildReplaceItem(),
        _ => base.GetReplaceItem(),
    };

    public override List<ItemImage> CreateSymbolGroup(GameObject panel, List<Item> itemList)
    {
        ReservedSize = 100;
        var images = base.CreateSymbolGroup(panel, itemList);
        foreach (var image in images)
        {
            if (image.Item.symbol.ItemID == BONUS)
            {
                VoroZavadaLabels.DrawBonusFeatureRandom(image.Image.GameObject, MostBets);
            }
        }
        return images;
    }

    /// <summary>
    /// The last result of a series names only its own new symbols, so the labels come from the whole series.
    /// </summary>
    public override void DoSomeThingWithResultSymbols(SpinResult? spinResult, List<ItemImage> symbolList)
    {
        if (spinResult is HoldSpinResult { Bonus_Count: > 0 } result)
        {
            // Null before the last respin, and then the result's own features are used below.
            var series = ThemeSession.Instance.IsLastRespin() ? VoroZavadaController.Instance?.bonusFeaturesList : null;
            foreach (var feature in series ?? result.Bonus_Feature)
            {
                // The row serves as an index into this column's symbols; a row beyond the list
                // gives null and is passed over.
                if (feature.position.Column == current_column
                    && symbolList.ElementAtOrDefault(feature.position.Row) is { } image)
                {
                    VoroZavadaLabels.CreateBuonus_Up(feature, image.Image.GameObject);
                }
            }
            // Clearing waits for the last column because the earlier ones read the same list;
            // emptied sooner, it would leave later columns with their random labels.
            if (IsLastColumn())
            {
                series?.Clear();
            }
        }
        base.DoSomeThingWithResultSymbols(spinResult, symbolList);
    }

    public override void PlayAppearAnimation()
    {
        base.PlayAppearAnimation();
        FindItemImageList(BONUS).ForEach(VoroZavadaLabels.ShowLanding);
    }

    public override string? GetLandSound(SpinResult spinResult) =>
        VoroZavadaController.IsMiniGame ? MiniStopSound : base.GetLandSound(spinResult);

    public override string? GetFastStopLandSound(SpinResult spinResult) =>
        VoroZavadaController.IsMiniGame ? MiniStopSound : base.GetFastStopLandSound(spinResult);

    private Dictionary<int, int> BuildReplaceItem()
    {
        // The first seven ids map one to one, so each mini symbol is in the map at least once; the
        // other five draw at random. Id 3 becomes 15, while id 9 becomes anything from 12 to 18.
        for (int id = 0; id < FirstMiniSymbol; id++)
        {
            _miniSymbols[id] = FirstMiniSymbol + (id < MiniSymbols ? id : Chance.Next(MiniSymbols));
        }
        return _miniSymbols;
    }
}
