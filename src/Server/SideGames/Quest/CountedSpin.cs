using System.Globalization;
using Rovav.Server.Machines;

namespace Rovav.Server.SideGames.Quest;

/// <summary>
/// What tasks count of a spin, or of a choice or a pick. It is read from the server's reply, never from what the request
/// claims.
/// </summary>
/// <param name="Coins">The win of the spin itself, without the series that it starts.</param>
public sealed record CountedSpin(long Bet, bool IsFree, long Coins, long Respins, long SeriesCoins, bool IsBigWin)
{
    private const int BigWinRatio = 10;

    /// <summary>False for a choice or a pick.</summary>
    public bool IsSpin { get; init; } = true;

    /// <summary>
    /// The part of <see cref="Coins"/> that a game within the spin has won, such as its mini games. The client shows and
    /// celebrates that by itself.
    /// </summary>
    public long CoinsWithin { get; init; }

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

        var within = ReadCoinsWithin(spin.FirstResult);
        var isBigWin = Number(spin.FirstResult["win_ratio"]) >= BigWinRatio
            || (spin.Bet > 0 && Math.Max(within, series) >= BigWinRatio * spin.Bet)
            || (spin.EndedGame is { } game && game.Wins >= BigWinRatio * game.Bet);

        // A series without a total is still to be chosen.
        var respins = series > 0 ? (long)Number(spin.Reply["respin_count"]) : 0;
        return new(spin.Charge, isFree, coins, respins, series, isBigWin) { CoinsWithin = within };
    }

    /// <summary>The answer to a choice holds the series that the player has chosen.</summary>
    public static CountedSpin Read(HeardPrize prize)
    {
        var series = prize.Reply.Data["series"];
        return new(
            Bet: 0,
            prize.IsFree,
            series is null ? prize.Coins : 0,
            (long)Number(series?["respin_count"]),
            series is null ? 0 : prize.Coins,
            prize.Coins >= BigWinRatio * prize.Bet)
        {
            IsSpin = false,
        };
    }

    private static long ReadCoinsWithin(JsonObject result) => (long)Number(
        result["respin_result"]?["total_wins"]
        ?? result["bonus_spins"]?["total_wins"]
        ?? result["mini_game_wins"]
        ?? (result.ContainsKey("bonus_results") ? result["bonus_wins"] : null));

    /// <summary>Machines write their numbers in several types.</summary>
    private static decimal Number(JsonNode? member) =>
        member is null ? 0 : decimal.Parse(member.ToJsonString(), NumberStyles.Float, CultureInfo.InvariantCulture);
}
