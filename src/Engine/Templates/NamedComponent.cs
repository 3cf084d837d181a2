namespace Rovav.Engine;

/// <summary>
/// Stands in a template for a component of the game, which the content builder doesn't know as a class. Instantiating
/// the template makes the real one.
/// </summary>
public sealed class NamedComponent : Component
{
    /// <summary>Full name with its namespace.</summary>
    public string TypeName { get; set; } = "";

    /// <summary>
    /// Values for its properties by their names: numbers, texts, assets, or objects and components of the template.
    /// </summary>
    [Transient]
    public Dictionary<string, object?> Settings { get; } = [];
}
