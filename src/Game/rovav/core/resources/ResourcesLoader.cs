using System.Collections;
using Velk.addressable;

namespace VELKRovav;

/// <summary>A package named by a path, such as "rovav/themebase".</summary>
public class ResourcesLoader(string assetsPath, string? resourcePrefix = null) : ResourcesLoader_Theme(assetsPath, [])
{
    /// <summary>The path that the package's keys begin with.</summary>
    public string ResourcePrefix { get; } = resourcePrefix ?? assetsPath;

    public override string GetResourcePrefix() => ResourcePrefix.Split('.')[0].Replace("/", "__") + "__";

    public sealed override IEnumerator LoadAll()
    {
        if (!IsFinished())
        {
            return Loading();
        }
        LumexDebug.LogErrorFormat("Resource is Already Loaded, resource name: {0}", AssetsPath);
        return Enumerable.Empty<object>().GetEnumerator();
    }

    protected virtual IEnumerator Loading() => base.LoadAll();

    /// <summary>Empties the loader, which can load again then.</summary>
    public override void Clear()
    {
        base.Clear();
        isReady = false;
    }
}
