using Rovav.Server.Accounts;

namespace Rovav.Server.Gifts.Codes;

public sealed class CodeState : IPlayerState
{
    public static string Key => "codes";

    public HashSet<string> RedeemedCodes { get; set; } = [];

    /// <summary>When a letter told him a code last.</summary>
    public DateTimeOffset LastCodeLetter { get; set; }
}
