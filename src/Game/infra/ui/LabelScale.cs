using System.Numerics;

namespace VELKRovav;

/// <summary>Scales labels by the length of their amounts.</summary>
public static class LabelScale
{
    /// <summary>
    /// A label that fits its letters into its room keeps that room on the screen: else a long amount would be made
    /// smaller twice.
    /// </summary>
    public static void SetForAmount(Text label, float scale) => SetForAmount(label, new Vector2(scale));

    /// <param name="scale">With narrower letters where it is less across than up.</param>
    public static void SetForAmount(Text label, Vector2 scale)
    {
        var place = label.GameObject;
        if (label.BestFit && scale.X > 0 && scale.Y > 0 && place.Scale.X > 0 && place.Scale != scale)
        {
            var growth = place.Scale / scale;
            place.Size *= growth;
            label.FontSize *= growth.Y;
            label.MinSize *= growth.Y;
            label.OutlineWidth *= growth.Y;
            label.ShadowDistance *= growth.Y;
        }
        place.Scale = scale;
    }
}
