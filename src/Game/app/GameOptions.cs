namespace Rovav.Game;

/// <summary>The server to play on, and where the player's files are.</summary>
public sealed record GameOptions
{
    /// <summary>Host and port of the game server's TCP side.</summary>
    public required string ServerHost { get; init; }

    public required int ServerPort { get; init; }

    /// <summary>
    /// Root of the server's HTTP side, ending in "/": configuration file, packages, fallback transport.
    /// </summary>
    public required string HttpAddress { get; init; }

    /// <summary>The text whose first 16 bytes decipher the server's replies.</summary>
    public required string CipherKey { get; init; }

    /// <summary>The same for the files of machines that come as one.</summary>
    public string MachineFileKey { get; init; } = "";

    /// <summary>For stored settings, the log and downloaded packages.</summary>
    public required string DataDirectory { get; init; }

    /// <summary>
    /// Where a server on this computer has its packages, which needn't be downloaded then; null for any other.
    /// </summary>
    public string? ServedPackages { get; init; }

    /// <summary>What the player has to know before he plays on; null for nothing.</summary>
    public string? Notice { get; init; }

    /// <summary>Tells why a server on this computer can't answer at present; null when all is well.</summary>
    public Func<string?>? FindProblem { get; init; }

    /// <summary>Shows what is hidden from players: the developer panel, plain log lines.</summary>
    public bool IsDeveloper { get; init; }
}
