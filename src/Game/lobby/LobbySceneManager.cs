using Rovav.Engine;

namespace VELKFunction.Lobby;

public sealed class LobbySceneManager : Component
{
    /// <summary>"normal" or "vip": the lobby that the player came from.</summary>
    public static string lobby_scene_type { get; set; } = "normal";
}
