using System.Reflection;

namespace Rovav.Engine;

/// <summary>Finds component classes by full name; those of the engine by short name too.</summary>
public static class ComponentTypes
{
    private static readonly Dictionary<string, Type> Types = [];

    static ComponentTypes() => Register(typeof(Component).Assembly);

    /// <summary>False in a tool that shows templates without their game: it leaves the game's components out.</summary>
    internal static bool KnowsGame { get; private set; }

    /// <summary>Makes an assembly's components known to templates.</summary>
    public static void Register(Assembly assembly)
    {
        KnowsGame |= assembly != typeof(Component).Assembly;
        foreach (var type in assembly.GetTypes())
        {
            if (type.IsSubclassOf(typeof(Component)) && !type.IsAbstract)
            {
                Types[type.FullName!] = type;
                if (assembly == typeof(Component).Assembly)
                {
                    Types[type.Name] = type;
                }
            }
        }
    }

    public static Type? Find(string name) => Types.GetValueOrDefault(name);

    internal static string NameOf(Type type, List<PropertyValue> values)
    {
        if (type == typeof(NamedComponent))
        {
            return (string)values.Find(value => value.Property.Name == nameof(NamedComponent.TypeName)).Value!;
        }
        return type.Assembly == typeof(Component).Assembly ? type.Name : type.FullName!;
    }
}
