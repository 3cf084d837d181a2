namespace Rovav.Engine;

public static class EngineObjectExtensions
{
    /// <summary>The object, or a real null when it has been destroyed.</summary>
    public static T? OrNull<T>(this T? target)
        where T : EngineObject => target is null || target.IsDestroyed ? null : target;
}
