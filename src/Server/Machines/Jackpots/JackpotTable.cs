namespace Rovav.Server.Machines;

/// <summary>What a machine's jackpots pay: what the player saw on the meter, within the machine's own limits.</summary>
public sealed class JackpotTable(JackpotTier[] tiers)
{
    /// <summary>
    /// The client counts in whole coins and rounds each step, so its meters may run ahead of their pace.
    /// </summary>
    private const int Haste = 2;

    private readonly bool _grows = tiers.Any(tier => tier.Growth > 0);

    public IReadOnlyList<JackpotTier> Tiers => tiers;

    public JackpotTier this[string name] => tiers[IndexOf(name)];

    public bool IsOpen(string tier, long bet) => bet >= this[tier].OpenFrom;

    /// <summary>A win of the tier, for a client that sends its meters by their names.</summary>
    public JackpotWin Win(string tier, Round round) =>
        Win(tier, round.SelectedBet, round.Request.JackpotData.Member(tier), round.State);

    /// <param name="claim">The meter as the client shows it, in coins.</param>
    public JackpotWin Win(string tier, long bet, JsonNode? claim, MachineState state) =>
        new(tier, claim.Within(this[tier].BaseAt(bet), Highest(tier, bet, state)));

    /// <summary>The most that the tier can be worth now.</summary>
    public long Highest(string tier, long bet, MachineState state)
    {
        var data = this[tier];
        var grown = data.Min + (data.Growth * SpinsSinceWin(tier, bet, state));
        return data.Growth > 0
            ? (long)(bet * Math.Min(grown, data.Max ?? grown))
            : Between(data, bet, ShareGrown(data, state, Haste));
    }

    /// <summary>
    /// The most coins that a meter which gains some each second can have gained since the tier was won.
    /// </summary>
    public static long MostGained(string tier, long perSecond, long limit, MachineState state) =>
        SecondsSinceWin(tier, state) is { } seconds ? (long)Math.Min(limit, (decimal)Haste * seconds * perSecond) : limit;

    /// <summary>
    /// The paid spins at this bet since the tier was won there; counted only while some tier has growth.
    /// </summary>
    public int SpinsSinceWin(string tier, long bet, MachineState state) =>
        state.JackpotSpins.GetValueOrDefault(bet)?.ElementAtOrDefault(IndexOf(tier)) ?? 0;

    /// <summary>
    /// For each jackpot that was won of late the share of its range that time has brought back. A client that enters
    /// anew starts its meters below that.
    /// </summary>
    public JsonObject DescribeGrowth(MachineState state) => new(
        from tier in tiers
        let share = ShareGrown(tier, state)
        where share < 1
        select KeyValuePair.Create(tier.Name, (JsonNode?)Math.Round(share, 4)));

    /// <summary>
    /// For each bet the coins that spins have added to its jackpots, in the order of the tiers. A client that keeps
    /// them by itself may have missed that one was won.
    /// </summary>
    public JsonObject DescribeSpins(MachineState state) => Json.ByBet(state.JackpotSpins.Keys, bet =>
        Json.List(tiers, tier => (long)(tier.Growth * bet * SpinsSinceWin(tier.Name, bet, state))));

    /// <summary>The state after a paid spin.</summary>
    public MachineState Grow(MachineState state, long bet) => Recount(state, bet, (_, spins) => spins + 1);

    /// <summary>
    /// With the tier back at its base. Spins see to this by themselves; an action that wins one calls it.
    /// </summary>
    public MachineState Reset(MachineState state, string tier, long bet)
    {
        state = Recount(state, bet, (name, spins) => name == tier ? 0 : spins);
        return state.Now == 0 ? state : state with { JackpotTimes = state.JackpotTimes.SetItem(tier, state.Now) };
    }

    /// <summary>The limits, as <c>jackpot_info</c> tells them on entry.</summary>
    public JsonObject Describe() => new()
    {
        ["jp_min"] = new JsonArray([.. tiers.Select(tier => (JsonNode)tier.Min)]),
        ["jp_max"] = new JsonArray([.. tiers.Select(tier => (JsonNode)(tier.Max ?? tier.Min))]),
    };

    /// <summary>The meters as a client would send them. Those that grow with spins claim all there is.</summary>
    /// <param name="point">Where the others stand, from 0 (just reset) to 1 (full).</param>
    public JsonObject At(double point, long bet) => new(tiers.Select(tier => KeyValuePair.Create(
        tier.Name, (JsonNode?)(tier.Growth > 0 ? long.MaxValue : Between(tier, bet, (decimal)point)))));

    /// <param name="share">Of the way from its base, 0, to its ceiling, 1.</param>
    private static long Between(JackpotTier tier, long bet, decimal share) =>
        tier.BaseAt(bet) + (long)((tier.CeilingAt(bet) - tier.BaseAt(bet)) * share);

    /// <summary>Null when it never was. In an older account it may lie some hours ahead, and holds nothing up.</summary>
    private static long? SecondsSinceWin(string tier, MachineState state) =>
        state.JackpotTimes.TryGetValue(tier, out var won) && won <= state.Now ? state.Now - won : null;

    private static decimal ShareGrown(JackpotTier tier, MachineState state, int haste = 1) =>
        tier is { SecondsPerBet: > 0, Range: > 0 } && SecondsSinceWin(tier.Name, state) is { } seconds
            ? Math.Min(1, haste * seconds / (tier.SecondsPerBet * tier.Range))
            : 1;

    private MachineState Recount(MachineState state, long bet, Func<string, int, int> count)
    {
        if (!_grows)
        {
            return state;
        }

        var spins = Array.ConvertAll(tiers, tier => count(tier.Name, SpinsSinceWin(tier.Name, bet, state)));
        return state with { JackpotSpins = state.JackpotSpins.SetItem(bet, spins) };
    }

    private int IndexOf(string name)
    {
        for (var index = 0; index < tiers.Length; index++)
        {
            if (tiers[index].Name == name)
            {
                return index;
            }
        }

        throw new ArgumentException($"There is no jackpot named {name}.");
    }
}
