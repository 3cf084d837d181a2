namespace Rovav.Content.Packages.Machines;

/// <summary>What a special symbol's picture stands on.</summary>
public enum SymbolStage
{
    Medallion,
    Tile,

    /// <summary>Nothing but a burst of light.</summary>
    Light,
}
