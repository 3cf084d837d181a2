namespace VELKTheme;

/// <param name="jackpot_base">Coins to start from; 0 shows no figure.</param>
/// <param name="jackpot_step">Coins added per second.</param>
public sealed record LobbyJackpotInfo(long jackpot_base, float jackpot_step)
{
    public long mini { get; set; }

    public long major { get; set; }

    public long grand { get; set; }

    public long mini_increased { get; set; }

    public long minor_increased { get; set; }

    public long major_increased { get; set; }

    public long grand_increased { get; set; }

    // The game doesn't use what follows; the names are given.

    public long minor { get; set; }

    public long GetJackpotBase(string? str) => Select(str, mini, minor, major, grand);

    public long GetJackpotIncreased(string? str) =>
        Select(str, mini_increased, minor_increased, major_increased, grand_increased);

    private static long Select(string? tier, long mini, long minor, long major, long grand) => tier switch
    {
        null => 0,
        "grand" => grand,
        "major" => major,
        "minor" => minor,
        _ => mini,
    };
}
