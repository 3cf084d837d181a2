using System.Reflection;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>
/// Stands before the open machine's loader, adds resources to it, and notes the sounds that are asked for.
/// </summary>
public class SpareResources : DispatchProxy
{
    private IResourcesLoader _machine = null!;

    /// <summary>By the ends of their keys.</summary>
    public Dictionary<string, IAsset?> Added { get; } = [];

    public List<string> Sounds { get; } = [];

    public static SpareResources Install()
    {
        var loader = Create<IResourcesLoader, SpareResources>();
        var spare = (SpareResources)loader;
        (spare._machine, RovavResourcesLoader.ThemeResourcesLoader) =
            (RovavResourcesLoader.ThemeResourcesLoader!, loader);
        return spare;
    }

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args)
    {
        if (args is [string name])
        {
            if (targetMethod!.Name == nameof(IResourcesLoader.ContainsSounds))
            {
                Sounds.Add(name);
            }
            if (Added.TryGetValue(name.Replace("rovav__rireviv__", ""), out var asset))
            {
                return targetMethod.ReturnType == typeof(bool) ? true : asset;
            }
        }
        return targetMethod!.Invoke(_machine, args);
    }
}
