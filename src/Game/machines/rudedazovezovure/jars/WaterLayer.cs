namespace VELKRovav.rudedazovezovure;

/// <summary>One of the three animations that make the potion in a jar. Each level rises and then loops.</summary>
/// <param name="name">What stands before "_appear_1" and the like.</param>
internal sealed class WaterLayer(GameObject anchor, string name)
{
    private Figure? _figure;

    public void Show(int level)
    {
        string appear = $"{name}_appear_{level}";
        _figure ??= SpineAnimation.CreateSpineItem(appear, anchor, false, true);
        _figure?.GameObject.Name = name;
        _figure.PlayThenLoop(appear, $"{name}_loop_{level}");
    }

    /// <summary>A level that is shown meanwhile gets a figure of its own.</summary>
    public void FadeOut(float seconds)
    {
        _figure?.FadeTo(0, seconds);
        _figure?.GameObject.Destroy(seconds);
        _figure = null;
    }

    public void Clear()
    {
        anchor.DestroyChildrenNow();
        _figure = null;
    }
}
