/*
 * Finds by reflection which properties of a class a template stores, and moves their values
 * between objects, lists of PropertyValue and JSON. Of builds one set per type and keeps it.
 * Capture records only what differs from a fresh instance, and Read returns only the keys it
 * finds, so a property missing from the JSON keeps what the constructor gave it. Setting the
 * values on an object is left to TemplateNode.
 */
using System.Reflection;
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Rovav.Engine;

/// <summary>
/// Value may be an ObjectLink standing for an object, which must be resolved before the property
/// can take it.
/// </summary>
internal readonly record struct PropertyValue(PropertyInfo Property, object? Value);

/// <summary>The settings of a class: public properties that can be written, except transient ones.</summary>
internal sealed class PropertySet
{
    private const BindingFlags Declared = BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Shared by all threads, so it is touched only under its own lock in Of.
    /// </summary>
    private static readonly Dictionary<Type, PropertySet> Sets = [];

    private readonly Dictionary<string, PropertyInfo> _properties;
    private readonly Dictionary<string, object?> _defaults = [];
    /// <summary>
    /// Keys are encoded once here, so that Read can look them up as UTF-8 without converting names
    /// each time.
    /// </summary>
    private readonly List<(byte[] Key, PropertyInfo Property)> _keys = [];

    private PropertySet(Type type)
    {
        _properties = type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
            .Where(property => property.GetSetMethod() is not null
                && property.GetMethod is not null
                && property.GetIndexParameters().Length == 0
                && property.GetCustomAttribute<TransientAttribute>() is null
                && property.Name != nameof(GameObject.Name)
                && AssetJson.CanConvert(property.PropertyType))
            // The runtime compiles an access to each property object, and every class would have its own of the same
            // property.
            .Select(property => property.DeclaringType!.GetProperty(property.Name, Declared)!)
            .ToDictionary(property => property.Name);
        // The class needs a constructor without parameters, public or not. It runs here just to
        // learn the defaults, and the getters below are called on an object that hasn't been
        // attached to anything.
        object plain = type == typeof(GameObject)
            ? GameObject.CreateDetached()
            : Activator.CreateInstance(type, nonPublic: true)!;
        foreach (var property in _properties.Values)
        {
            _defaults[property.Name] = property.GetValue(plain);
            _keys.Add((Encoding.UTF8.GetBytes(KeyOf(property)), property));
        }
    }

    public static PropertySet Of(Type type)
    {
        lock (Sets)
        {
            if (!Sets.TryGetValue(type, out var set))
            {
                Sets[type] = set = new PropertySet(type);
            }
            return set;
        }
    }

    /// <summary>The values that differ from those of a new object.</summary>
    /// <param name="paths">For references between objects.</param>
    public List<PropertyValue> Capture(object source, ObjectPaths? paths = null)
    {
        var values = new List<PropertyValue>();
        foreach (var property in _properties.Values)
        {
            object? value = property.GetValue(source);
            if (value is EngineObject target)
            {
                // A reference out of the tree stays as it is in a copy; a file can't hold it.
                value = target.IsDestroyed ? null : paths?.LinkTo(target) ?? value;
            }
            // Arrays are equal only as the same instance, so one with the default's contents is
            // still recorded. A null that replaces a non-null default is recorded too.
            if (!Equals(value, _defaults[property.Name]))
            {
                values.Add(new PropertyValue(property, value));
            }
        }
        return values;
    }

    public static void Write(JsonObject json, List<PropertyValue> values)
    {
        foreach (var (property, value) in values)
        {
            json[KeyOf(property)] = AssetJson.Write(value);
        }
    }

    public List<PropertyValue> Read(JsonElement json)
    {
        var values = new List<PropertyValue>();
        foreach (var (key, property) in _keys)
        {
            if (json.TryGetProperty(key, out var value))
            {
                values.Add(new PropertyValue(property, AssetJson.Read(value, property.PropertyType)));
            }
        }
        return values;
    }

    /// <summary>
    /// Write and Read must agree on this: FontSize becomes fontSize.
    /// </summary>
    private static string KeyOf(PropertyInfo property) => char.ToLowerInvariant(property.Name[0]) + property.Name[1..];
}
