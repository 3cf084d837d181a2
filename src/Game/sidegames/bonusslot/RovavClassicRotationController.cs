using VELKFunction.MiniGameRotation;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravoslots;

/// <summary>The bonus slot's three reels.</summary>
public sealed class RovavClassicRotationController : MiniGameClassicRotationController
{
    private const int Symbols = 10;
    private const int PayRow = 1;

    public override Symbol GetSymbol(int itemID) => BonusAssets.Slot.Loader.GetSymbol(itemID);

    public override Sprite? GetSymbolSprite(int itemID) => BonusAssets.Slot.Loader.GetSprite(GetSymbol(itemID).Image);

    public override int GetRandomItemId() => Chance.Next(1, Symbols + 1);

    /// <summary>
    /// The server decides only the middle row. The rows beside it never show the jackpot's symbol, which is 1.
    /// </summary>
    public SpinResult GetSpinResult(IReadOnlyList<int> middleRow)
    {
        return new([.. Enumerable.Range(0, GetColumns()).Select(column =>
            Enumerable.Range(0, GetRows()).Select(row => new Item(GetSymbol(IdAt(column, row)))).ToList())]);

        int IdAt(int column, int row) => row == PayRow
            && middleRow.ElementAtOrDefault(column) is >= 1 and <= Symbols and var id
            ? id
            : Chance.Next(2, Symbols + 1);
    }

    protected override ThemeConfig ReadConfig() => new(BonusAssets.Slot.Loader.GetJsonData("FravoRovav__config")!);
}
