/*
 * Supplies the starting amounts and growth per second for jackpots from two fixed tables, one for
 * ordinary machines and one for the VIP room. GetJackpotInfo picks the table by IsVIP and hands
 * out a copy, so a caller that changes its figures leaves the table as it was. Theme asks once for
 * each entry that it builds from JSON and keeps the result.
 */
using VELKTheme;

namespace VELKCom;

/// <summary>The jackpot figures that run on the lobby's machine icons. The server doesn't send them.</summary>
public static class LobbyJackpotConfig
{
    /// <summary>
    /// Each entry gives the base, then the coins per second: ZudezOvaru starts at 78,655,604,528
    /// and gains 6,152 a second, or 369,120 a minute. The step is stored as a float, which holds
    /// every whole number only up to 16,777,216; near 750 million it moves in steps of 64, so a new
    /// figure of that size may be rounded. A name entered twice doesn't throw, the later entry
    /// wins.
    /// </summary>
    private static readonly Dictionary<string, LobbyJackpotInfo> Machines = new()
    {
        ["ZaraDeVavivere"] = new(750_000_000_000, 750_004_672),
        ["ZudezOvaru"] = new(78_655_604_528, 6_152),
        ["RirEviv"] = new(750_000_000_000, 750_004_672),
        ["ZividazArezez"] = new(10_980_732_456, 10),
        ["VovaFravo"] = new(44_000_000_000, 4_021),
        ["ZozaviDeva"] = new(46_000_000_000, 312_500),
        ["RozovavarEzedivo"] = new(44_000_000_000, 312_500),
        ["ZevovuDadur"] = new(10_000_000, 10),
        ["Vazerida"] = new(1_093_967_500, 1_650),
        ["VazovevuDizur"] = new(10_000_000, 300),
        ["ZaVeru"] = new(562_500_112_500, 2_812_500),
        ["RevoRarEve"] = new(3_750_000_000_000, 3_750_000),
        ["VoroZavada"] = new(750_000_000_000, 750_004_672),
        ["RizeVozuda"] = new(3_041_025_000, 9_500),
        ["VozudaRizev"] = new(3_750_000_852_125, 1_875_000),
        ["VozudaZivi"] = new(375_019_014_816, 32),
        ["VazevurEzoviri"] = new(44_000_000_000, 4_021),
        ["VuvadidOrud"] = new(46_000_000_000, 312_500),
        ["DuvidazOdor"] = new(4_000_000, 128),
        ["VuRado"] = new(570_141_067_800, 1_204),
        ["ZazodezuViduvoz"] = new(3_339_258_500, 9_500),
        ["DizeDerur"] = new(10_000_000, 300),
        ["RararIduv"] = new(40_000_000_000, 4_321),
        ["ZorerAvarAdaru"] = new(50_000_000, 26),
        ["VodurudIdariz"] = new(204_800_000_000, 4_221),
        ["VozaViru"] = new(48_000_000_000, 4_121),
        ["ZovarededUruzeruri"] = new(112_500_000_000, 128),
        ["VezuDaRuvari"] = new(9_093_967_500, 1_650),
        ["RadezVozu"] = new(75_000_000_000, 0),
        ["ZarudArevov"] = new(750_000_000_000, 750_004_672),
        ["ZarudArevov2"] = new(750_000_000_000, 100_000),
        ["RedevidUrozud"] = new(204_800_000_000, 120_121),
        ["ZedaZazovar"] = new(750_000_000_000, 100_899),
        ["VoreZadu"] = new(3_041_025_000, 9_500),
        ["RazDevuz"] = new(10_980_451_450, 1_650),
        ["VadavIdeza"] = new(50_000_000, 26),
        ["ZeduVozuda_8"] = new(843_750_000_000, 0),
        ["ZeruDaVirazed"] = new(112_500_000_000, 128),
        ["RorevUdodid"] = new(750_000_000_000, 100_899),
        ["ZuviRadiz"] = new(1_800_000_009_000, 900_000),
        ["PuppyGrand"] = new(3_750_000_000_000, 5_025_000),
        ["DederaVere"] = new(41_600_000_000, 4_111),
        ["RadazuZovu"] = new(750_000_000_000, 750_004_672),
        ["Zevi"] = new(46_000_000_000, 312_500),
        ["RizuVadorazeVed"] = new(375_000_003_776, 2),
        ["VederErud"] = new(46_000_000_000, 312_500),
        ["RudovAdira"] = new(750_000_000_000, 100_899),
        ["ZerorIzide"] = new(44_000_000_000, 4_111),
    };

    /// <summary>
    /// Keys keep the VIP ending, since Theme passes its full name. There is no fallback to the
    /// other table: DuvidazOdorVIP gets null here although DuvidazOdor has an entry above.
    /// </summary>
    private static readonly Dictionary<string, LobbyJackpotInfo> VipMachines = new()
    {
        ["VoreZaduVIP"] = VipRoom(1_100, 0, 11_000, 130_000),
        ["ZazodezuViduvozVIP"] = VipRoom(1_200, 0, 12_000, 120_000),
        ["ZeruDaVirazedVIP"] = VipRoom(1_500, 0, 12_000, 150_000),
        ["RizeVozudaVIP"] = VipRoom(1_300, 0, 13_000, 140_000),
    };

    /// <summary>A copy of its own for each machine; null when it shows no jackpot. Case counts.</summary>
    public static LobbyJackpotInfo? GetJackpotInfo(string? Name, bool IsVIP) =>
        Name is not null && (IsVIP ? VipMachines : Machines).TryGetValue(Name, out var info) ? info with { } : null;

    /// <summary>
    /// In the initializer the left side names the record's properties and the right side this
    /// method's parameters. So VipRoom(1_100, ...) gives a mini that starts at 50,000,000,000 and
    /// grows by 1,100. The base of 0 means no single figure.
    /// </summary>
    private static LobbyJackpotInfo VipRoom(long mini, long minor, long major, long grand) => new(0, 0)
    {
        mini = 50_000_000_000,
        major = 500_000_000_000,
        grand = 500_000_000_000,
        mini_increased = mini,
        minor_increased = minor,
        major_increased = major,
        grand_increased = grand,
    };
}
