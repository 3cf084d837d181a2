namespace Rovav.Content.Packages.Machines;

/// <summary>How one of a machine's games looks: the base game, the free game or the respins.</summary>
/// <param name="Look">Colours and background.</param>
/// <param name="Parts">What only this game has, such as a counter.</param>
public sealed record MachineGame(MachineTheme Look, params IReadOnlyList<Engine.GameObject> Parts);
