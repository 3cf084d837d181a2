using Rovav.Engine;

namespace VELKFunction.Lobby;

/// <summary>The lobby's bottom bar.</summary>
public sealed class LobbyBottomBarController : Component
{
    /// <summary>Shown on the inbox's badge.</summary>
    public static int InboxMessageCount { get; set; }
}
