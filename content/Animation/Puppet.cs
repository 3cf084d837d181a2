namespace Rovav.Content.Animation;

/// <summary>
/// Uses a character's limbs a second time: smaller in a symbol that acts, or all together as a still picture.
/// </summary>
public static class Puppet
{
    /// <summary>The limb scaled around the character's middle, and then moved.</summary>
    public static Limb Placed(this Limb limb, float scale, float x, float y)
    {
        var matrix = SKMatrix.CreateScaleTranslation(scale, scale, x, y);
        return limb with
        {
            Box = matrix.MapRect(limb.Box),
            Joint = matrix.MapPoint(limb.Joint),
            Draw = canvas =>
            {
                canvas.Concat(matrix);
                limb.Draw(canvas);
            },
        };
    }

    /// <summary>Draws the limbs at rest around the middle of a box.</summary>
    /// <param name="size">So many of the character's units fill the box's shorter side.</param>
    public static void DrawStill(SKCanvas canvas, SKRect box, float size, IEnumerable<Limb> limbs)
    {
        foreach (var limb in limbs.Where(limb => !limb.IsHidden))
        {
            int depth = canvas.Save();
            limb.Placed(Math.Min(box.Width, box.Height) / size, box.MidX, box.MidY).Draw(canvas);
            canvas.RestoreToCount(depth);
        }
    }
}
