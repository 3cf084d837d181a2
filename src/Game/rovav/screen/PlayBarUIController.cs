using Rovav.Engine;

namespace VELKRovav;

/// <summary>The frame of the reels of a machine on the older framework.</summary>
public class PlayBarUIController : Component
{
    private static PlayBarUIController? _instance;

    public static PlayBarUIController? Instance => _instance.OrNull();

    protected override void OnCreate() => _instance = this;

    protected override void OnDestroy() => _instance = null;
}
