namespace Rovav.Content.Packages.Machines;

/// <summary>A page of a pay table.</summary>
/// <param name="Draw">Fills the area between the heading and the note.</param>
public sealed record PayTablePage(string Title, Action<SKCanvas, SKRect> Draw)
{
    /// <summary>Small, below everything.</summary>
    public string Note { get; init; } = "";
}
