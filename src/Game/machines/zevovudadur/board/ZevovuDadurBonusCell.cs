namespace VELKRovav.zevovudadur;

/// <summary>What lies on one cell of a board. It may hold a jackpot and coins at once.</summary>
public readonly record struct ZevovuDadurBonusCell(JackpotType jackpotType, long coins)
{
    public static readonly ZevovuDadurBonusCell Empty = new(JackpotType.NONE, 0);

    public bool IsEmpty => this == Empty;

    public bool HasJackpot => jackpotType != JackpotType.NONE;

    /// <summary>None for any text that names none of this machine's jackpots, such as "TB".</summary>
    public static JackpotType ReadTier(string? name) => name?.ToUpperInvariant() switch
    {
        "MINI" => JackpotType.MINI,
        "MINOR" => JackpotType.MINOR,
        "MAJOR" => JackpotType.MAJOR,
        "MEGA" => JackpotType.MEGA,
        "GRAND" => JackpotType.GRAND,
        _ => JackpotType.NONE,
    };

    /// <summary>A cell keeps the first jackpot that it gets.</summary>
    public ZevovuDadurBonusCell Add(JackpotType tier, long more) => new(HasJackpot ? jackpotType : tier, coins + more);
}
