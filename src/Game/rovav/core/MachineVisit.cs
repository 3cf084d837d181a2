using VELKModel;
using VELKPS.dailytasks;

namespace VELKRovav;

/// <summary>
/// All that the game keeps about the machine that is open, from its loading screen until the player leaves. Most code
/// reads it by other names, such as <see cref="ThemeSession.Instance"/>. Nothing of it outlasts the machine's scene.
/// Reels that turn beside a machine, as in a side game, have a visit of their own.
/// </summary>
public sealed class MachineVisit
{
    /// <summary>While no machine is open, one that is over and holds nothing.</summary>
    public static MachineVisit Current { get; private set; } = new() { IsOver = true };

    /// <summary>The player is leaving, or no machine is open.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Already known on the way in, and still on the way out.</summary>
    public Theme? Theme { get; set; }

    public ThemeSession Session { get; set; } = new();

    /// <summary>What the server is told when the player leaves; none until it has let him in.</summary>
    public ThemeSpins? Spins { get; set; }

    public ThemeConfigPool Configurations { get; set; } = new();

    /// <summary>Of the game that is played now; none until the machine is loaded.</summary>
    public ThemeConfig? Configuration =>
        Session.IsFreeSpin() ? Configurations.freeThemeConfig : Configurations.normalThemeConfig;

    /// <summary>What the machine brings in its code.</summary>
    public ThemeConfigData? BuiltInData { get; set; }

    /// <summary>The machine's own package.</summary>
    public IResourcesLoader? Package { get; set; }

    public IResourcesLoader? ScenePackage { get; set; }

    public IResourcesLoader? FamilyPackage { get; set; }

    public IResourcesLoader? JackpotPackage { get; set; }

    /// <summary>The package that all machines share.</summary>
    public IResourcesLoader? BasePackage { get; set; }

    /// <summary>While there is one, the end of a spin waits.</summary>
    public List<GameObject> SpinBlockers { get; } = [];

    /// <summary>How long a winning line is shown. A machine may change it, for all that plays meanwhile.</summary>
    public float LineSeconds { get; set; } = 3;

    /// <summary>How often scatters play when they win free spins; a machine may change it too.</summary>
    public int ScatterLoops { get; set; } = 1;

    /// <summary>A machine is being entered.</summary>
    public static void Begin(Theme? theme)
    {
        End();
        LetGo();
        Current = new MachineVisit { Theme = theme };
    }

    /// <summary>
    /// The player leaves, whichever way. Call it before the next scene is loaded: the machine stores what it keeps, and
    /// its scene needs its configuration and pictures until it has gone.
    /// </summary>
    public static void End()
    {
        if (Current.IsOver)
        {
            return;
        }
        MachineSaver.SaveAll(isLeaving: true);
        DailyTaskManager.Instance?.CountRest();
        JackPotUIController.instance?.Enabled = false;
        Current.IsOver = true;
        Current.Session = new ThemeSession();
        Current.Spins?.Exit(TopBarUIController.Instance?._PauseTime ?? 0);
        UILogicController.ClearAction();
        Scenes.Unloaded += LetGo;
    }

    private static void LetGo()
    {
        Scenes.Unloaded -= LetGo;
        RovavPrefabs.Clear();
        RovavResourcesLoader.ClearOnExitTheme();
        Current = new MachineVisit { IsOver = true, Theme = Current.Theme };
    }
}
