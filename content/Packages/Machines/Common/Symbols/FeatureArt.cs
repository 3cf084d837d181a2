using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// Drawings for what happens on the reels: frames of light, wilds that grow together, prizes with a value.
/// </summary>
public static class FeatureArt
{
    /// <summary>A frame around a cell with a light that runs along it.</summary>
    /// <param name="share">How far the light has come, 0 to 1.</param>
    public static void DrawHitFrame(SKCanvas canvas, SKSize size, Material metal, float share)
    {
        var bounds = SKRect.Create(size).Shrink(9);
        using var ring = Shapes.Border(bounds, 16, 6);
        using var glow = Paints.Soften(Paints.Stroke(metal.ColorAt(.75f), 9), 5);
        using var light = Paints.Soften(Paints.Stroke(SKColors.White, 7), 2);
        light.Shader = SKShader.CreateSweepGradient(
            bounds.Center(),
            [SKColors.White.Fade(0), SKColors.White, SKColors.White.Fade(0), SKColors.White.Fade(0), SKColors.White,
                SKColors.White.Fade(0)],
            [0, .12f, .13f, .5f, .62f, .63f],
            SKShaderTileMode.Repeat,
            0,
            360,
            SKMatrix.CreateRotationDegrees(share * 180, bounds.MidX, bounds.MidY));
        using var inside = new SKRoundRect(bounds.Shrink(6), 10);

        // It shines outwards only: a word often stands at the symbol's foot.
        canvas.Save();
        canvas.ClipRoundRect(inside, SKClipOperation.Difference, antialias: true);
        canvas.DrawRoundRect(bounds.Shrink(3), 14, 14, glow);
        Emboss.Draw(canvas, ring, metal, 3);
        canvas.DrawRoundRect(bounds.Shrink(3), 14, 14, light);
        canvas.Restore();
    }

    /// <summary>Streaks of light that rush down a reel between glowing edges.</summary>
    public static void DrawRush(SKCanvas canvas, SKSize size, SKColor color, float share)
    {
        DrawGlowingEdge(canvas, size, color);
        DrawStreaks(canvas, size, color, share);
    }

    public static void DrawGlowingEdge(SKCanvas canvas, SKSize size, SKColor color)
    {
        using var edge = Paints.Soften(Paints.Stroke(color, 12), 7);
        using var core = Paints.Stroke(SKColors.White.Fade(.85f), 3);
        var bounds = SKRect.Create(size).Shrink(6);
        canvas.DrawRoundRect(bounds, 10, 10, edge);
        canvas.DrawRoundRect(bounds, 10, 10, core);
    }

    /// <param name="share">How far they have fallen, 0 to 1; then they are where they began.</param>
    public static void DrawStreaks(SKCanvas canvas, SKSize size, SKColor color, float share)
    {
        var random = new Random(7);
        for (int i = 0; i < 16; i++)
        {
            int turns = 1 + i % 2;
            float length = size.Height * (.18f + .2f * random.NextSingle());
            float x = size.Width * (.06f + .88f * random.NextSingle());
            float y = (random.NextSingle() + share * turns) % 1 * (size.Height + length) - length;
            using var streak = Paints.VerticalGradient(y, y + length, color.Fade(0), color.Fade(.75f),
                SKColors.White.Fade(.9f));
            canvas.DrawRoundRect(SKRect.Create(x, y, 3 + i % 3, length), 2, 2, streak);
        }
    }

    /// <summary>
    /// Several wilds as one: a tall tile with the picture and the word, on the tallest also above the picture.
    /// </summary>
    public static void DrawTallWild(SKCanvas canvas, MachineTheme theme, SpecialSymbol wild, SKSize size)
    {
        var tile = SKRect.Create(size).Shrink(4);
        bool isTallest = size.Height > 2.2f * size.Width;
        float word = size.Width * .26f;
        var picture = new SKRect(tile.Left + 12, tile.Top + (isTallest ? word * 1.5f : 14), tile.Right - 12,
            tile.Bottom - word * 1.5f);
        theme.Cabinet.DrawTile(canvas, tile, wild.Color, () =>
        {
            Rays.DrawGlow(canvas, picture.Center(), size.Width * .8f, SKColors.White.Fade(.4f));
            wild.Picture.Draw(canvas, picture);
        });
        foreach (float y in isTallest ? (float[])[tile.Bottom - word * 1.1f,
            tile.Top + word * 1.1f] : [tile.Bottom - word * 1.1f])
        {
            theme.LoudWords(wild.Color).DrawByInk(canvas, wild.Label, Shapes.Box(tile.MidX, y, size.Width * .8f, word));
        }
    }

    /// <summary>A round prize with a dark, empty middle for its value.</summary>
    public static void DrawValuePlate(
        SKCanvas canvas, SKPoint center, float radius, Material metal, Material face, int notches = 8)
    {
        float inner = radius * .72f;
        using var edge = Shapes.Ring(center, radius, inner);
        using var outline = Shapes.Circle(center, radius + 2.5f);
        using var rim = Shapes.Ring(center, inner + 5, inner - 3);
        using var dark = Paints.Fill(face.Darkest);
        using var field = Paints.RadialGradient(center, inner, face.ColorAt(.34f), face.ColorAt(.2f),
            face.ColorAt(.06f));
        Shadow.Draw(canvas, outline, 5);
        canvas.DrawPath(outline, dark);
        canvas.DrawCircle(center, inner, field);
        Emboss.Draw(canvas, edge, face, radius * .1f);
        for (int i = 0; i < notches; i++)
        {
            float sweep = 360f / notches * .46f;
            using var slice = Shapes.Slice(center, radius, i * 360f / notches - sweep / 2 - 90, sweep);
            using var hole = Shapes.Circle(center, inner);
            using var stripe = Shapes.Subtract(slice, hole);
            Emboss.Draw(canvas, stripe, Material.Pearl, radius * .08f);
        }
        Emboss.Draw(canvas, rim, metal, 4);
        using var shine = Paints.VerticalGradient(center.Y - inner, center.Y, SKColors.White.Fade(.28f),
            SKColors.White.Fade(0));
        canvas.DrawOval(center.X, center.Y - inner * .45f, inner * .72f, inner * .42f, shine);
    }
}
