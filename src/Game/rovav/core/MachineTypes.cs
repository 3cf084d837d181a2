using System.Reflection;

namespace VELKRovav;

/// <summary>Where machines' classes are looked up by name: the game itself, and for tests their own.</summary>
public static class MachineTypes
{
    private static readonly List<Assembly> Assemblies = [typeof(MachineTypes).Assembly];
    private static readonly Dictionary<string, Type?> Known = [];

    public static void Register(Assembly assembly)
    {
        if (!Assemblies.Contains(assembly))
        {
            Assemblies.Add(assembly);
            Known.Clear();
        }
    }

    internal static Type? Find(string fullName)
    {
        if (!Known.TryGetValue(fullName, out var type))
        {
            type = Assemblies.Select(assembly => assembly.GetType(fullName)).FirstOrDefault(found => found is not null);
            Known[fullName] = type;
        }
        return type;
    }
}
