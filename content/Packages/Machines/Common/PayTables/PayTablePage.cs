namespace Rovav.Content.Packages.Machines;

/// <summary>A page of a pay table.</summary>
/// <param name="Draw">Fills the area between the heading and the note.</param>
public sealed record PayTablePage(string Title, Action<SKCanvas, SKRect> Draw)
{
    /// <summary>A small line below everything else.</summary>
    public string Note { get; init; } = "";
}
