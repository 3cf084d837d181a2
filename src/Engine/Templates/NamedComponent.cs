namespace Rovav.Engine;

/// <summary>
/// Stands in a template for a component of the game, which the content builder doesn't know as a class. Instantiating
/// the template makes the real one.
/// </summary>
public sealed class NamedComponent : Component
{
    /// <summary>Full name with its namespace.</summary>
    public string TypeName { get; set; } = "";
}
