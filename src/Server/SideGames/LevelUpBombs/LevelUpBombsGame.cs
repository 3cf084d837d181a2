using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;
using Rovav.Server.Net;

namespace Rovav.Server.SideGames.LevelUpBombs;

/// <summary>Every other day, three new levels bring a gift, and up to the last of them each pays double.</summary>
public sealed class LevelUpBombsGame : SideGame
{
    private const int MostMinutes = 100_000;

    /// <summary>
    /// Below it coins take the place of boosts. The first levels pass fast enough: at double the pace, prices and bets
    /// would rise so much within the first hour that a newcomer's purse, and what he has bought, would be worth nothing.
    /// </summary>
    private const int LevelOfBoosts = 15;

    private static readonly TimeSpan Length = TimeSpan.FromDays(1);
    private static readonly TimeSpan Pause = TimeSpan.FromDays(1);

    /// <summary>Each has two kinds of reward at the most, since the client's description shows no more.</summary>
    private static readonly (int Levels, float Dollars, int BoostHours, int VipPoints)[] Gifts =
        [(2, 1, 1, 0), (4, 1.5f, 0, 25), (7, 6, 2, 0)];

    public override string Name => "levelupbombs";

    public override int UnlockLevel => 4;

    public override IEnumerable<(string Name, Command Command)> Commands =>
        [("collect_level_up_bombs", WhenOpen(Collect))];

    public override IEnumerable<(string Name, Action<Call, string> Set)> Settings =>
    [
        ("levelupbombs", (call, value) => Begin(call, TimeSpan.FromMinutes(SettingText.Number(value, 0, MostMinutes)))),
        ("levelup", (call, value) => call.Player.Experience =
            Enumerable.Range(call.Player.Level, SettingText.Number(value, 1, 100)).Sum(Levels.ExperienceFor) - 1),
        ("boost", (call, value) =>
            call.Player.BoostEnds = call.BoosterTime.AddMinutes(SettingText.Number(value, 0, MostMinutes))),
    ];

    public override void SignIn(Call call) => BeginIfDue(call);

    public override void Deliver(Call call) => SendRest(call, call.Player.Level);

    public override void Enter(Call call, string machine, JsonObject reply) => BeginIfDue(call);

    public override void Describe(Call call, JsonObject profile)
    {
        if (Running(call) is not { } state)
        {
            return;
        }

        var personalInfo = profile["personal_info"]!;
        personalInfo["next_level_up_coins"] = Raise(personalInfo["next_level_up_coins"], state, call.Player.Level);
        personalInfo["level_up_bombs"] = new JsonObject
        {
            ["bombs_id"] = state.Id,
            ["start_level"] = state.StartLevel,
            ["left_seconds"] = OwnTime.SecondsUntil(state.Ends, call.Now),
            ["tasks"] = new JsonArray([.. GiftsOf(state).Select((gift, place) => new JsonObject
            {
                ["target_level"] = state.StartLevel + gift.Levels,
                ["state"] = state.Taken.Contains(place) ? 1 : 0,
                ["dollar"] = gift.Dollars,
                ["xp_boost"] = gift.BoostHours,
                ["vip_points"] = gift.VipPoints,
            })]),
        };
    }

    public override void Hear(Call call, HeardSpin spin)
    {
        SendRest(call, spin.LevelBefore);
        if (Running(call) is { } state && spin.Reply["level_up_info"] is JsonObject levelUp)
        {
            var rewards = (long)levelUp["rewards"]!;
            var raised = Raise(levelUp["rewards"], state, spin.LevelBefore);
            call.Player.Coins += raised - rewards;
            (levelUp["rewards"], levelUp["is_level_bombs"]) = (raised, raised > rewards ? 1 : 0);
            levelUp["next_level_up_coins"] = Raise(levelUp["next_level_up_coins"], state, call.Player.Level);
        }
    }

    private static long Raise(JsonNode? reward, LevelUpBombsState state, int level) =>
        (long)reward! * (HasEarned(state, Gifts.Length - 1, level) ? 1 : 2);

    private static LevelUpBombsState? Running(Call call) =>
        call.Player.StateOf<LevelUpBombsState>() is var state && call.Now < state.Ends ? state : null;

    private static (int Levels, float Dollars, int BoostHours, int VipPoints)[] GiftsOf(LevelUpBombsState state) =>
        state.StartLevel >= LevelOfBoosts
            ? Gifts
            : [.. Gifts.Select(gift =>
                (gift.Levels, gift.Dollars + gift.BoostHours * (float)Levels.BoostWorth, 0, gift.VipPoints))];

    private static bool HasEarned(LevelUpBombsState state, int place, int level) =>
        level >= state.StartLevel + Gifts[place].Levels;

    private static void BeginIfDue(Call call)
    {
        SendRest(call, call.Player.Level);
        if (call.Now >= call.Player.StateOf<LevelUpBombsState>().Ends + Pause)
        {
            Begin(call, Length);
        }
    }

    private static void Begin(Call call, TimeSpan length)
    {
        var state = call.Player.StateOf<LevelUpBombsState>();
        (state.Id, state.Ends, state.StartLevel, state.Taken) = (state.Id + 1, call.Now + length,
            call.Player.Level, []);
    }

    /// <summary>The gifts that he had earned by the end and hasn't collected go to his inbox.</summary>
    private static void SendRest(Call call, int levelAtEnd)
    {
        var (player, state) = (call.Player, call.Player.StateOf<LevelUpBombsState>());
        if (state.Id == 0 || call.Now < state.Ends)
        {
            return;
        }

        foreach (var (place, gift) in GiftsOf(state).Index())
        {
            // All are marked, so that levels gained later earn none.
            if (state.Taken.Add(place) && HasEarned(state, place, levelAtEnd))
            {
                // A boost would run while he is away.
                var coins = (long)(((decimal)gift.Dollars + gift.BoostHours * Levels.BoostWorth) * Levels.OneDollar(player));
                Vip.Gain(player, gift.VipPoints);
                player.Send($"GIFT FOR {gift.Levels} LEVELS", coins);
            }
        }
    }

    private static Reply Collect(Call call)
    {
        var (player, place) = (call.Player, call.Data.Int("task_no", -1));
        if (Running(call) is not { } state || call.Data.Long("bombs_id") != state.Id || place < 0
            || place >= Gifts.Length
            || !HasEarned(state, place, player.Level) || !state.Taken.Add(place))
        {
            return Reply.Refusal(ReplyCode.Logical, "This gift isn't due.");
        }

        // The client promises as much, in single precision and before the gift's points raise the dollar.
        var gift = GiftsOf(state)[place];
        var coins = (long)(gift.Dollars * Levels.OneDollar(player));
        player.Coins += coins;
        Levels.Boost(player, gift.BoostHours);
        Vip.Gain(player, gift.VipPoints);
        return Reply.Success(new JsonObject { ["coins"] = coins, ["vip_level"] = player.VipLevel });
    }
}
