/*
 * Assembles the slot machine: it turns the reel set into symbols, gives the base and the free game
 * a screen and a configuration, and then adds jackpots, bombs, effects, respins, free game and pay
 * table. Build drives it all in a fixed order. Ids tie the steps together: a symbol's place in the
 * table is the number by which the reels name it.
 */
using static Rovav.Content.Packages.Machines.DizeDerur.DizeDerurLook;

namespace Rovav.Content.Packages.Machines.DizeDerur;

/// <summary>
/// Boom Mine's screen. The jackpots are nailed to the lintel beside the title, and a miner works on the left.
/// </summary>
internal sealed partial class DizeDerur() : MachinePackageV1("DizeDerur", Base)
{
    private const string Prefix = "rovav__dizederur__";
    private const string Effects = Prefix + "particle__prefabs__";
    /// <summary>
    /// Equals the length of ReelSet, ids 0 to 11, so that the faint copies follow straight after. A
    /// symbol added there means raising this too.
    /// </summary>
    private const int FirstDark = 12;
    /// <summary>
    /// The A stands at index 7 of ReelSet, after scatter, wild, bomb and four pictures.
    /// </summary>
    private const int FirstRank = 7;
    private const float TitleY = 254;

    private static readonly MachineLayout Layout = new() { RowsFromBottom = true, CellHeight = 138, Y = 0 };

    protected override void Build()
    {
        BuildSymbols();
        MachineGame[] games = [Game("normal", Base, "#ffb050"), Game("free", Free, "#a0e0ff")];
        Screens(games);
        foreach (var (game, reels) in games.Zip(["reels", "freeReels"]))
        {
            // Nine faint ids, 12 to 20, follow the twelve lit ones, so the range covers 0 to 20;
            // whatever the column's own reel lacks is excluded.
            Configuration(game, new()
            {
                HasCells = true,
                JackpotsY = 0,
                Excluded = column => [.. Enumerable.Range(0, FirstDark + 9).Except(Facts.SymbolsOn(reels, column))],
            });
        }
        BuildJackpots();
        JackpotMoments(
            new JackpotMatter(Geode, "#c0a0ff", JackpotFlow.Flying) { Guests = (Miner.Portrait, Bomb) },
            isPortrait: false, JackpotPlate.FourTiers);
        BuildBombs();
        BuildEffects();
        BuildRespins();
        BuildFreeGame();
        BuildPayTable();
    }

    private MachineGame Game(string name, MachineTheme look, string dust) => new(name, look, Layout)
    {
        Title = new(0, TitleY, 290, 56),
        Behind = [Weather("dust_" + name, Embers(dust, 1280, 460, 5))],
    };

    private void BuildSymbols()
    {
        var pictures = Symbols(Prefix + "symbol__{0:00}", Layout, ReelSet);
        // Skips scatter, wild and bomb, so the faint copy of id n is n + 9: the donkey, 3, becomes
        // 12.
        var dark = Symbols(Prefix + "symbol__{0:00}", Layout, ReelSet[3..].Select(symbol => symbol.Faint()), FirstDark);
        SymbolTable(
        [
            new(pictures[0], "held/win", "held/appear") { IsLifted = true },
            .. pictures[1..].Select(picture => new ReelSymbol(picture)),
            // Those between the bombs of a series never win.
            .. dark.Select(picture => new ReelSymbol(picture) { WinAct = "" }),
        ]);
    }

    private void BuildJackpots() => Prefab(Jackpots(
        Theme, JackpotPlate.Around(new Spot(0, TitleY, 1004, 60), 344, 10)));
}
