namespace Rovav.Content.Packages.Machines;

/// <summary>How one of a machine's games looks: the base game, the free game, the respins or any other.</summary>
/// <param name="Name">Part of its pictures' keys; in a scene also the name of its panel, such as "free_panel".</param>
/// <param name="Parts">In front of the cabinet and placed from the middle of the reels: jackpots, counters,
/// characters.</param>
public sealed record MachineGame(
    string Name, MachineTheme Look, MachineLayout Layout, params IReadOnlyList<GameObject> Parts)
{
    /// <summary>Each cell turns by itself.</summary>
    public bool IsGrid { get; init; }

    /// <summary>The sign with the machine's name, at first on the frame's upper edge; null for none.</summary>
    public Spot? Title { get; init; } = new(0, Layout.Height / 2 + 42, 400, 68);

    /// <summary>
    /// Between the background and the cabinet, placed from the middle of the screen: what moves in the scenery.
    /// </summary>
    public IReadOnlyList<GameObject> Behind { get; init; } = [];
}
