/*
 * Holds one object of a template as data: its name, layout values, components and child nodes. A
 * node comes from a live object through Capture or from JSON through Read, and goes out through
 * Build or Write. Build can run many times on the same node; references between objects are put
 * into a shared list of actions, which Template.Instantiate runs after the whole tree is made.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>One object of a template.</summary>
internal sealed class TemplateNode
{
    private static readonly PropertySet LayoutProperties = PropertySet.Of(typeof(GameObject));

    private readonly List<(Type Type, List<PropertyValue> Values)> _components = [];
    /// <summary>
    /// Settings of each NamedComponent, by its index in _components.
    /// </summary>
    private readonly Dictionary<int, Dictionary<string, object?>> _namedSettings = [];
    private readonly List<TemplateNode> _children = [];
    private List<PropertyValue> _layout = [];

    public string Name { get; private set; } = "";

    public static TemplateNode Capture(GameObject source, ObjectPaths paths)
    {
        var node = new TemplateNode { Name = source.Name, _layout = LayoutProperties.Capture(source, paths) };
        foreach (var component in source.Components)
        {
            if (component is NamedComponent named)
            {
                // The component is added only after this, so the count is the index it will get.
                // Settings is transient and thus not in the PropertySet, which is why it is copied
                // here.
                node._namedSettings[node._components.Count] = named.Settings.ToDictionary(
                    setting => setting.Key,
                    setting => setting.Value is EngineObject target
                        ? paths.LinkTo(target) ?? setting.Value
                        : setting.Value);
            }
            node._components.Add((component.GetType(), PropertySet.Of(component.GetType()).Capture(component, paths)));
        }
        // Order must be kept, since links are paths of sibling indices: "0/2" is the third child
        // of the first child.
        node._children.AddRange(source.Children.Select(child => Capture(child, paths)));
        return node;
    }

    public void Build(GameObject target, List<Action<ObjectPaths>> links)
    {
        target.Name = Name;
        Apply(_layout, target, links);
        foreach (var (type, values) in _components)
        {
            var component = (Component)Activator.CreateInstance(type, nonPublic: true)!;
            // Attached before its values are applied, so setters run on a component that already
            // has its object.
            target.AttachSilently(component);
            Apply(values, component, links);
        }
        foreach (var child in _children)
        {
            child.Build(new GameObject(child.Name, target), links);
        }
    }

    private static void Apply(List<PropertyValue> values, object target, List<Action<ObjectPaths>> links)
    {
        foreach (var (property, value) in values)
        {
            if (value is ObjectLink link)
            {
                // The target may be a later sibling or child that doesn't exist yet.
                links.Add(LinkLater(property, target, link));
            }
            else
            {
                // Every object built from this node is handed the same recorded value, including
                // the same array or Material instance.
                property.SetValue(target, value);
            }
        }
    }

    /// <summary>
    /// The paths come from the tree being built, so each instance links to its own objects. A
    /// component that isn't found sets the property to null.
    /// </summary>
    private static Action<ObjectPaths> LinkLater(PropertyInfo property, object target, ObjectLink link) =>
        paths => property.SetValue(target, paths.Resolve(link));

    public JsonObject Write()
    {
        var json = new JsonObject { ["name"] = Name };
        PropertySet.Write(json, _layout);
        if (_components.Count > 0)
        {
            json["components"] = new JsonArray([.. _components.Select((component, index) =>
            {
                var written = new JsonObject { ["type"] = ComponentTypes.NameOf(component.Type, component.Values) };
                if (_namedSettings.TryGetValue(index, out var settings))
                {
                    foreach (var (name, value) in settings)
                    {
                        // Same spelling as PropertySet's keys, so that the real class finds its
                        // values when the template is read: Speed becomes speed. The name mustn't
                        // be empty.
                        written[char.ToLowerInvariant(name[0]) + name[1..]] = AssetJson.Write(value);
                    }
                    // Leaves out the component's own values, as its TypeName is already written as
                    // the type.
                    return (JsonNode)written;
                }
                PropertySet.Write(written, component.Values);
                return (JsonNode)written;
            })]);
        }
        if (_children.Count > 0)
        {
            json["children"] = new JsonArray([.. _children.Select(child => (JsonNode)child.Write())]);
        }
        return json;
    }

    public static TemplateNode Read(JsonElement json)
    {
        var node = new TemplateNode
        {
            Name = json.TryGetProperty("name", out var name) ? name.GetString()! : "",
            _layout = LayoutProperties.Read(json),
        };
        foreach (var item in ItemsOf("components"))
        {
            string typeName = item.GetProperty("type").GetString()!;
            // An unknown component is skipped and the rest still read; it is logged only if an
            // assembly besides the engine's has been registered.
            if (ComponentTypes.Find(typeName) is { } type)
            {
                node._components.Add((type, PropertySet.Of(type).Read(item)));
            }
            else if (ComponentTypes.KnowsGame)
            {
                Log.Error($"The template of {node.Name} names {typeName}, but there is no such component.");
            }
        }
        node._children.AddRange(ItemsOf("children").Select(Read));
        return node;

        // Write omits empty lists, so a missing one counts as empty.
        IEnumerable<JsonElement> ItemsOf(string list) =>
            json.TryGetProperty(list, out var items) ? items.EnumerateArray() : [];
    }
}
