/*
 * Adapts the shared reel controller to the top machine: symbols and layout come from
 * MachineConfig, and GetSpinResult turns a reply's ids into full columns. The two stop overrides
 * let the base act first and then report, through one event, that stopping has begun.
 */
using VELKFunction.MiniGameRotation;
using VELKRovav;

namespace VELKCollection.TopMachine;

/// <summary>The top machine's three reels.</summary>
public sealed class RovavClassicRotationController : MiniGameClassicRotationController
{
    private const int PayRow = 1;

    private readonly SymbolConfig _symbols = new(MachineConfig.GetSymbolConfig());

    /// <summary>The reels begin to stop, by themselves or on the player's word.</summary>
    public event Action? Event_OnRotateStoping;

    public override Symbol GetSymbol(int itemID) => _symbols.GetSymbol(itemID);

    public override Sprite? GetSymbolSprite(int itemID) => CollectionAssets.Loader.GetSprite(GetSymbol(itemID).Image);

    public override int GetRandomItemId() => Chance.Next(MachineConfig.Symbols);

    /// <summary>The server decides only the middle row.</summary>
    public SpinResult GetSpinResult(IReadOnlyList<int> middleRow)
    {
        // Zip ends with the shorter list and ids outside 0 to 6 are dropped, so those reels keep a
        // random middle symbol: [2, 9, 4] sets the first and third only.
        List<List<Item>> columns = [.. Enumerable.Range(0, GetColumns()).Select(_ => GetRadomItem())];
        foreach (var (column, id) in columns.Zip(middleRow)
            .Where(pair => pair.Second is >= 0 and < MachineConfig.Symbols))
        {
            column[PayRow] = new Item(GetSymbol(id));
        }
        return new SpinResult(columns);
    }

    public override void DoStop()
    {
        base.DoStop();
        TellIf(SpinState.STATUS_STOPING);
    }

    public override void FastStopNormal(SpinResult? result)
    {
        base.FastStopNormal(result);
        TellIf(SpinState.STATUS_FAST_STOPING);
    }

    protected override ThemeConfig ReadConfig() => new(MachineConfig.GetNormalConfig());

    private void TellIf(SpinState state)
    {
        // A stop that the base didn't carry out leaves another status, and then nothing is told.
        if (Status == state)
        {
            Event_OnRotateStoping?.Invoke();
        }
    }
}
