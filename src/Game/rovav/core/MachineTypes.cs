using System.Reflection;

namespace VELKRovav;

/// <summary>Where machines' classes are looked up by name: the game itself, and for tests their own.</summary>
public static class MachineTypes
{
    private static readonly List<Assembly> Assemblies = [typeof(MachineTypes).Assembly];
    private static readonly Dictionary<(string Name, bool IgnoresCase), Type?> Known = [];

    public static Type? Find(string fullName, bool ignoresCase = false)
    {
        if (!Known.TryGetValue((fullName, ignoresCase), out var type))
        {
            type = Assemblies.Select(assembly => assembly.GetType(fullName, throwOnError: false, ignoresCase))
                .FirstOrDefault(found => found is not null);
            Known[(fullName, ignoresCase)] = type;
        }
        return type;
    }

    // The game doesn't use what follows; the names are given.

    public static void Register(Assembly assembly)
    {
        if (!Assemblies.Contains(assembly))
        {
            Assemblies.Add(assembly);
            Known.Clear();
        }
    }
}
