using System.Numerics;

namespace VELKRovav;

/// <summary>Scales labels by the length of their amounts.</summary>
public static class LabelScale
{
    /// <summary>
    /// A label that fits its letters into its room keeps that room on the screen: else a long amount would be made
    /// smaller twice.
    /// </summary>
    public static void SetForAmount(Text label, float scale)
    {
        var place = label.GameObject;
        if (label.BestFit && scale > 0 && place.Scale.X > 0 && place.Scale.X != scale)
        {
            float growth = place.Scale.X / scale;
            place.Size *= growth;
            label.FontSize *= growth;
            label.MinSize *= growth;
            label.OutlineWidth *= growth;
            label.ShadowDistance *= growth;
        }
        place.Scale = new Vector2(scale);
    }
}
