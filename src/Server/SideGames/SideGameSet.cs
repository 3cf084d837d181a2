using System.Text.Json.Nodes;
using Rovav.Server.Commands;
using Rovav.Server.Economy;

namespace Rovav.Server.SideGames;

/// <summary>The side games that are switched on. The rest of the server tells them what happens through this.</summary>
public sealed class SideGameSet
{
    private SideGameSet(IEnumerable<SideGame> games) => Games = [.. games];

    /// <summary>All side games in the order of their names, so that a seed repeats a play.</summary>
    public static SideGameSet All { get; } = new(typeof(SideGame).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(SideGame)) && !type.IsAbstract)
        .Select(type => (SideGame)Activator.CreateInstance(type)!)
        .OrderBy(game => game.Name, StringComparer.Ordinal));

    public static SideGameSet None { get; } = new([]);

    public IReadOnlyList<SideGame> Games { get; }

    /// <summary>The names that <see cref="GameServer.SetSideGame"/> takes.</summary>
    public IEnumerable<string> SettingNames => Settings.Select(setting => setting.Name).Distinct();

    /// <summary>Where a game and the shop use the same name, the game's setting holds.</summary>
    private IEnumerable<(string Name, Action<Call, string> Set)> Settings =>
        Games.SelectMany(game => game.Settings).Concat(ShopSettings.All);

    public static SideGameSet Only(params string[] names) =>
        names.Except(All.Games.Select(game => game.Name)).FirstOrDefault() is { } unknown
            ? throw new ArgumentException($"There is no side game {unknown}.")
            : new(All.Games.Where(game => names.Contains(game.Name)));

    public bool Contains(SideGame game) => Games.Contains(game);

    public void Configure(Call call, JsonObject configuration)
    {
        foreach (var game in Games)
        {
            configuration["unlock_levels"]![game.UnlockKey] = game.UnlockLevel;
            game.Configure(call, configuration);
        }
    }

    public void Describe(Call call, JsonObject personalInfo)
    {
        foreach (var game in Games)
        {
            game.Describe(call, personalInfo);
        }
    }

    /// <summary>What has come due since the last visit is in the inbox before the client counts its messages.</summary>
    public void SignIn(Call call) => TellOpenGames(call, game =>
    {
        game.SignIn(call);
        game.Deliver(call);
    });

    public void Deliver(Call call) => TellOpenGames(call, game => game.Deliver(call));

    public void Enter(Call call, string machine, JsonObject reply) =>
        TellOpenGames(call, game => game.Enter(call, machine, reply));

    public void Hear(Call call, HeardSpin spin) => TellOpenGames(call, game => game.Hear(call, spin));

    public void HearPrize(Call call, HeardPrize prize) =>
        TellOpenGames(call, game => game.HearPrize(call, prize));

    public void Set(Call call, string name, string value)
    {
        var set = Settings.FirstOrDefault(setting => setting.Name == name).Set
            ?? throw new ArgumentException($"There is no setting {name}; "
                + $"the shop and the games that are on have: {string.Join(", ", SettingNames)}.");
        set(call, value);
    }

    private void TellOpenGames(Call call, Action<SideGame> tell)
    {
        foreach (var game in Games.Where(game => game.IsOpen(call)))
        {
            tell(game);
        }
    }
}
