namespace Rovav.Engine;

/// <summary>A reference from one object of a template to another, or to a component of it.</summary>
/// <param name="Path">Sibling indices from the root; names needn't be unique.</param>
internal sealed record ObjectLink(string Path, string? ComponentType);

/// <summary>Turns references within a tree into paths and back.</summary>
internal sealed class ObjectPaths(GameObject root)
{
    public ObjectLink? LinkTo(EngineObject target)
    {
        var gameObject = target as GameObject ?? ((Component)target).GameObject;
        var indices = new Stack<int>();
        while (!ReferenceEquals(gameObject, root))
        {
            if (gameObject.Parent is null)
            {
                return null;
            }
            indices.Push(gameObject.SiblingIndex);
            gameObject = gameObject.Parent;
        }
        return new ObjectLink(string.Join('/', indices), target switch
        {
            NamedComponent named => named.TypeName,
            Component component => component.GetType().FullName,
            _ => null,
        });
    }

    public EngineObject? Resolve(ObjectLink link)
    {
        var at = root;
        foreach (string index in link.Path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            at = at.Children[int.Parse(index, System.Globalization.CultureInfo.InvariantCulture)];
        }
        return link.ComponentType is null
            ? at
            : at.Components.FirstOrDefault(component => component.GetType().FullName == link.ComponentType);
    }
}
