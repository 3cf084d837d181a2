using Rovav.Engine;

namespace Rovav.Content.Packages.Machines;

/// <summary>A row of the client's table of symbols.</summary>
/// <param name="Win">The clip that it plays on a winning line, as "file/clip" of data/animations.</param>
/// <param name="Appear">The clip that it plays when it lands, if any.</param>
public sealed record ReelSymbol(Sprite Picture, string Win = "picture/dance", string? Appear = null)
{
    /// <summary>It stands above the frame once it has landed, so that its clips aren't cut off by the window.</summary>
    public bool IsLifted { get; init; }

    /// <summary>An act of a character of the machine's own, which it plays instead of <see cref="Win"/>.</summary>
    public string? WinAct { get; init; }

    /// <summary>For a symbol whose id isn't its place in the table.</summary>
    public int? Id { get; init; }

    /// <summary>Its height. Several of its ids on top of each other in a result are one such symbol.</summary>
    public int Rows { get; init; } = 1;
}
