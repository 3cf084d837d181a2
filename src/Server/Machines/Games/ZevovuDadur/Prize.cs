using System.Text.Json.Serialization;

namespace Rovav.Server.Machines.Games.ZevovuDadur;

/// <summary>What a balloon brings, a cell holds or the wheel gives: coins, a jackpot, or on a cell both.</summary>
public readonly record struct Prize(long Coins = 0, string? Jackpot = null)
{
    [JsonIgnore]
    public bool IsEmpty => Coins == 0 && Jackpot is null;

    /// <summary>A cell keeps the first jackpot that it gets.</summary>
    public Prize Plus(Prize other) => new(Coins + other.Coins, Jackpot ?? other.Jackpot);
}
