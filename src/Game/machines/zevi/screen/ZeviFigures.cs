namespace VELKRovav.zevi;

internal static class ZeviFigures
{
    /// <summary>
    /// A figure behind the parent's other children that plays NAME_start and then NAME_loop for good.
    /// </summary>
    public static Figure? Open(string name, GameObject parent)
    {
        var figure = SpineAnimation.CreateSpineItem(name + "_start", parent, loop: false);
        figure?.AddAnimation(0, name + "_loop", true);
        return figure;
    }
}
