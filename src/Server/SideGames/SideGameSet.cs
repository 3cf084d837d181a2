using Rovav.Server.Accounts;
using Rovav.Server.Commands;
using Rovav.Server.Economy;

namespace Rovav.Server.SideGames;

/// <summary>
/// The side games that are switched on, and all gifts. The rest of the server tells them what happens through this.
/// </summary>
public sealed class SideGameSet
{
    private SideGameSet(IEnumerable<SideGame> games) => Games = [.. games];

    /// <summary>Everything in the order of its names, so that a seed repeats a play. Gifts come first.</summary>
    public static SideGameSet All { get; } = new(typeof(SideGame).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(SideGame)) && !type.IsAbstract)
        .Select(type => (SideGame)Activator.CreateInstance(type)!)
        .OrderBy(game => game.GetType().FullName, StringComparer.Ordinal));

    public static SideGameSet None { get; } = Only();

    public IReadOnlyList<SideGame> Games { get; }

    public IEnumerable<SideGame> Gifts => Games.Where(game => game.Name is null);

    /// <summary>The names that <see cref="GameServer.SetSideGame"/> takes.</summary>
    public IEnumerable<string> SettingNames => Settings.Select(setting => setting.Name).Distinct();

    /// <summary>Where a game and a gift use the same name, the game's setting holds.</summary>
    private IEnumerable<(string Name, Action<Call, string> Set)> Settings =>
        Games.Except(Gifts).Concat(Gifts).SelectMany(game => game.Settings).Concat(PlayerSettings.All);

    public static SideGameSet Only(params string[] names) =>
        names.Except(All.Games.Select(game => game.Name)).FirstOrDefault() is { } unknown
            ? throw new ArgumentException($"There is no side game {unknown}.")
            : new(All.Games.Where(game => game.Name is null || names.Contains(game.Name)));

    public bool Contains(SideGame game) => Games.Contains(game);

    public void Configure(Call call, JsonObject configuration)
    {
        foreach (var game in Games)
        {
            if (game.UnlockKey is { } key)
            {
                configuration["unlock_levels"]![key] = game.UnlockLevel;
            }

            game.Configure(call, configuration);
        }
    }

    public void Describe(Call call, JsonObject profile)
    {
        foreach (var game in Games)
        {
            game.Describe(call, profile);
        }
    }

    /// <summary>What has come due since the last visit is in the inbox before the client counts its messages.</summary>
    public void SignIn(Call call) => TellOpenGames(call, game =>
    {
        game.SignIn(call);
        game.Deliver(call);
    });

    public void Stock(Call call, JsonObject shelves) => TellOpenGames(call, game => game.Stock(call, shelves));

    public void Deliver(Call call) => TellOpenGames(call, game => game.Deliver(call));

    public void Enter(Call call, string machine, JsonObject reply) =>
        TellOpenGames(call, game => game.Enter(call, machine, reply));

    public void Hear(Call call, HeardSpin spin) => TellOpenGames(call, game => game.Hear(call, spin));

    public void HearPrize(Call call, HeardPrize prize) =>
        TellOpenGames(call, game => game.HearPrize(call, prize));

    public void HearPurchase(Call call, Shop.Product product, Order order, JsonObject reply) =>
        TellOpenGames(call, game => game.HearPurchase(call, product, order, reply));

    public void Set(Call call, string name, string value)
    {
        var set = Settings.FirstOrDefault(setting => setting.Name == name).Set
            ?? throw new ArgumentException($"There is no setting {name}; "
                + $"the player and the games that are on have: {string.Join(", ", SettingNames)}.");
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
