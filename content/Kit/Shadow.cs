namespace Rovav.Content.Kit;

/// <summary>The shadow that a shape drops on what lies below it.</summary>
public static class Shadow
{
    private static readonly SKColor Color = SKColors.Black.Fade(.55f);

    /// <param name="height">How far the shape floats above the ground, in canvas units.</param>
    public static void Draw(SKCanvas canvas, SKPath path, float height)
    {
        using var soft = Paints.Soft(Color, height * 1.1f);
        canvas.Save();
        canvas.Translate(height * .5f, height * 1.5f);
        canvas.DrawPath(path, soft);
        canvas.Restore();
    }
}
