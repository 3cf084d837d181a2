using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines;

namespace Rovav.Content.Packages.Icon;

/// <summary>How a machine shows itself outside: on its card in the lobby and while it loads.</summary>
/// <param name="Name">As the server and the game's classes write it.</param>
/// <param name="Theme">Gives the title, its letters and the scenery.</param>
/// <param name="Hero">In front; the other two stand behind it.</param>
public sealed record MachineFace(string Name, MachineTheme Theme, Motif Hero, Motif Left, Motif Right)
{
    /// <summary>Played on an upright screen.</summary>
    public bool IsPortrait { get; init; }

    /// <summary>For the front of the lobby's list; such a machine also has a <see cref="MovingPoster"/>.</summary>
    public bool HasPoster { get; init; }

    public string Key => Name.ToLowerInvariant();
}
