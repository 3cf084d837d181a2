using Rovav.Engine;

namespace Rovav.Game;

/// <summary>Where the desktop program, the play tool and tests start the game; afterwards they call <see cref="Loop.Frame"/>.</summary>
public static class GameProgram
{
    /// <summary>Opens the stored settings and loads the first scene.</summary>
    public static void Start(GameOptions options)
    {
        ComponentTypes.Register(typeof(GameProgram).Assembly);
        Settings.Open(Path.Combine(options.DataDirectory, "settings.json"));
        Log.Info($"game server {options.ServerHost}:{options.ServerPort}");
    }
}
