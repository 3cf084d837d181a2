using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>A tree of objects with their components and settings, to be made again and again.</summary>
public sealed class Template : IAsset
{
    private readonly TemplateNode _root;

    internal Template(string name, TemplateNode root) => (Name, _root) = (name, root);

    public string Name { get; }

    /// <summary>Takes the settings of an object and all below it as they are now.</summary>
    public static Template Capture(GameObject root) =>
        new(root.Name, TemplateNode.Capture(root, new ObjectPaths(root)));

    public static Template Read(string name, JsonElement json) => new(name, TemplateNode.Read(json));

    public JsonObject Write() => _root.Write();

    /// <summary>
    /// Makes the objects with their local layout. Their components are created, parents first, when the whole tree
    /// stands.
    /// </summary>
    public GameObject Instantiate(GameObject? parent)
    {
        var links = new List<Action<ObjectPaths>>();
        var holder = GameObject.CreateHidden(_root.Name, parent);
        _root.Build(holder, links);
        var paths = new ObjectPaths(holder);
        foreach (var link in links)
        {
            link(paths);
        }
        holder.Unveil();
        return holder;
    }
}
