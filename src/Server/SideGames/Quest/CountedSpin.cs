using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Server.Machines;

namespace Rovav.Server.SideGames.Quest;

/// <summary>
/// What tasks count of a spin. It is read from the server's reply, never from what the request claims.
/// </summary>
/// <param name="Coins">The win of the spin itself, without the series that it starts.</param>
public sealed record CountedSpin(long Bet, bool IsFree, long Coins, long Respins, long SeriesCoins, bool IsBigWin)
{
    private const int BigWinRatio = 10;

    public long AllCoins => Coins + SeriesCoins;

    /// <param name="isFree">The machine has played it as a spin of a free game.</param>
    public static CountedSpin Read(HeardSpin spin, MachineData machine, bool isFree)
    {
        var coins = (long)Number(spin.FirstResult["total_wins"]);
        var series = spin.FirstResult == spin.Reply ? 0 : (long)Number(spin.Reply["total_wins"]);
        if (series > 0 && !isFree && machine.Series?.Payment == SeriesPayment.CollectWithTrigger)
        {
            series -= coins;
        }

        var isBigWin = Number(spin.FirstResult["win_ratio"]) >= BigWinRatio
            || (spin.Charge > 0 && series >= BigWinRatio * spin.Charge);
        return new(spin.Charge, isFree, coins, (long)Number(spin.Reply["respin_count"]), series, isBigWin);
    }

    /// <summary>Machines write their numbers in several types.</summary>
    private static decimal Number(JsonNode? member) =>
        member is null ? 0 : decimal.Parse(member.ToJsonString(), NumberStyles.Float, CultureInfo.InvariantCulture);
}
