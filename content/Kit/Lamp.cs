/*
 * Draws one bulb as a shaded disc and, when it is lit, lays a glow over and around it.
 */
namespace Rovav.Content.Kit;

/// <summary>A small round bulb, for borders of frames and wheels.</summary>
public static class Lamp
{
    private static readonly SKColor Foot = new(0x7a, 0x2a, 0x00);
    private static readonly SKColor Lit = new(0xff, 0xe2, 0x7a);
    private static readonly SKColor Unlit = new(0xf0, 0x8a, 0x30);

    public static void Draw(SKCanvas canvas, SKPoint center, float radius, bool isLit)
    {
        // The angle is in radians and y points down, so -2.3 puts the bright spot up and to the
        // left.
        var light = center.Around(radius * .4f, -2.3f);
        using var glass = Paints.RadialGradient(light, radius * 1.2f, SKColors.White, isLit ? Lit : Unlit, Foot);
        canvas.DrawCircle(center, radius, glass);
        if (isLit)
        {
            Rays.DrawGlow(canvas, center, radius * 2.6f, Lit.Fade(.6f));
        }
    }
}
