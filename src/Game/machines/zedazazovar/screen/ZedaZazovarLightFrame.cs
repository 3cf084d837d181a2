/*
 * Builds the light_frame object under a parent and, once it is created, starts one animation on
 * its edge parts and another on its line parts.
 */
using static VELKRovav.zedazazovar.ZedaZazovarAssets;

namespace VELKRovav.zedazazovar;

/// <summary>The lights around the reels, which blink without end.</summary>
public sealed class ZedaZazovarLightFrame : Component
{
    private const float Seconds = 3;

    public static void CreateLightFrame(GameObject? parent) => Decorate(
        $"ZedaZazovarLightFrame Create Item Frame Failed, parent = {parent?.Name}",
        () => Create("light_frame", parent)!.Add<ZedaZazovarLightFrame>());

    protected override void OnCreate()
    {
        Light("edge", "item_frame_light", "ZedaZazovarLightFrame Create Item Frame Failed");
        Light("line", "item_frame_light_9", "ZedaZazovarLightFrame Create Item Frame 9 Failed");
    }

    /// <summary>
    /// Picks children by the start of their names, case included, so a renamed part would stay
    /// dark. The matches are copied first, so the loop doesn't walk a live list.
    /// </summary>
    private void Light(string kind, string animation, string failure) => Decorate(failure, () =>
    {
        foreach (var child in GameObject.Children.Where(child => child.Name.StartsWith(kind, StringComparison.Ordinal))
            .ToArray())
        {
            PlayFrames(child.Get<Image>(), animation, Seconds);
        }
    });
}
