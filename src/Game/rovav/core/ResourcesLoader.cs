using Velk.addressable;

namespace VELKRovav;

/// <summary>A package named by a path, such as "rovav/themebase".</summary>
public class ResourcesLoader(string assetsPath, string? resourcePrefix = null) : ResourcesLoader_Theme(assetsPath, [])
{
    /// <summary>The path that the package's keys begin with.</summary>
    public string ResourcePrefix { get; } = resourcePrefix ?? assetsPath;

    public override string GetResourcePrefix() => ResourcePrefix.Split('.')[0].Replace("/", "__") + "__";
}
