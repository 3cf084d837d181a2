namespace Rovav.Desktop;

/// <summary>Which game server to play against: this process's own when no address is given.</summary>
/// <param name="Server">Host and port, as in "games.example:9200".</param>
/// <param name="Http">Root of the server's HTTP side.</param>
/// <param name="CipherKey">The text that the server enciphers its replies with.</param>
public sealed record ServerChoice(string? Server, string? Http, string? CipherKey)
{
    public static ServerChoice Local { get; } = new(null, null, null);

    /// <summary>The text that another server's machine files are enciphered with.</summary>
    public string MachineFileKey { get; init; } = "";

    public bool IsLocal => Server is null;

    /// <summary>What is wrong with the choice, for the player; null when it can be used.</summary>
    public string? Problem => this switch
    {
        { Server: null, Http: null, CipherKey: null } => null,
        { Server: null } or { Http: null } or { CipherKey: null } =>
            "--server, --http and --cipher-key belong together: give all three or none",
        _ when !TrySplit(Server, out _, out _) => $"--server {Server}: expected HOST:PORT",
        _ when !Uri.TryCreate(Http, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https") =>
            $"--http {Http}: expected an address that begins with http:// or https://",
        _ => null,
    };

    public static bool TrySplit(string address, out string host, out int port)
    {
        int colon = address.LastIndexOf(':');
        host = colon > 0 ? address[..colon].Trim('[', ']') : "";
        port = 0;
        return host.Length > 0 && int.TryParse(address[(colon + 1)..], out port) && port is > 0 and < 65536;
    }
}
