using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Icon;

/// <summary>Draws a <see cref="MachineFace"/> for the lobby and for the loading screen.</summary>
public static class FaceArt
{
    /// <summary>A card for the lobby's list. Its upper edge stays free for a jackpot.</summary>
    public static void DrawCard(SKCanvas canvas, MachineFace face, SKSize size)
    {
        DrawInCard(canvas, face.Theme.Cabinet.Trim, size, () =>
        {
            DrawGround(canvas, face, size, .42f);
            DrawHeroes(canvas, face, new SKPoint(size.Width / 2, size.Height * .425f), size.Width * .35f);
            face.Theme.DrawTitle(canvas,
                new SKRect(size.Width * .1f, size.Height * .62f, size.Width * .9f, size.Height * .91f));
        });
    }

    /// <summary>A big card without its frame and title.</summary>
    public static void DrawPoster(SKCanvas canvas, MachineFace face, SKSize size)
    {
        var middle = new SKPoint(size.Width / 2, size.Height / 2);
        DrawPosterGround(canvas, face, size);
        DrawIcon(canvas, face.Left, new SKPoint(middle.X - 62, middle.Y - 92), 60);
        DrawIcon(canvas, face.Right, new SKPoint(middle.X + 62, middle.Y - 70), 60);
        DrawIcon(canvas, face.Hero, new SKPoint(middle.X, middle.Y + 14), 98);
    }

    public static void DrawPosterGround(SKCanvas canvas, MachineFace face, SKSize size)
    {
        using var window = Shapes.RoundRectangle(new SKRect(16, 15, size.Width - 16, size.Height - 21), 12);
        canvas.Save();
        canvas.ClipPath(window, antialias: true);
        DrawGround(canvas, face, size, .46f);
        canvas.Restore();
    }

    /// <summary>The whole screen while the machine loads; the lower quarter stays free for the progress.</summary>
    public static void DrawLoading(SKCanvas canvas, MachineFace face, SKSize size)
    {
        float unit = Math.Min(size.Width, size.Height);
        float middle = size.Height * .33f;
        DrawGround(canvas, face, size, .33f);
        DrawHeroes(canvas, face, new SKPoint(size.Width / 2, middle), unit * .3f);
        face.Theme.DrawTitle(canvas,
            SKRect.Create(size.Width / 2 - unit * .42f, middle + unit * .13f, unit * .84f, unit * .3f));
    }

    /// <summary>A thin frame around whatever is drawn in it.</summary>
    private static void DrawInCard(SKCanvas canvas, Material trim, SKSize size, Action draw)
    {
        var bounds = SKRect.Create(5, 4, size.Width - 10, size.Height - 14);
        float corner = size.Width * .1f;
        float ring = 6.5f;
        using var outline = Shapes.RoundRectangle(bounds, corner);
        using var window = Shapes.RoundRectangle(bounds.Shrink(ring - 1), corner - ring + 1);
        using var ringShape = Shapes.Border(bounds, corner, ring);
        using var dark = Paints.Stroke(trim.Darkest, 3);
        using var shade = Paints.Soften(Paints.Stroke(SKColors.Black.Fade(.6f), 10), 5);

        Shadow.Draw(canvas, outline, 4);
        canvas.Save();
        canvas.ClipPath(window, antialias: true);
        draw();
        canvas.DrawPath(window, shade);
        canvas.Restore();
        canvas.DrawPath(outline, dark);
        Emboss.Draw(canvas, ringShape, trim, ring / 2);
    }

    /// <summary>A word on a ribbon, for the corner of an icon.</summary>
    public static void DrawTag(SKCanvas canvas, SKSize size, string word, Material color)
    {
        Ribbon.Draw(canvas, new SKRect(3, 3, size.Width - 3, size.Height - 5), color);
        HouseStyle.WhiteText.Draw(canvas, word,
            new SKRect(size.Width * .2f, size.Height * .2f, size.Width * .8f, size.Height * .6f));
    }

    public static void DrawTitle(SKCanvas canvas, MachineFace face, SKSize size) =>
        face.Theme.DrawTitle(canvas, SKRect.Create(size).Shrink(14));

    public static void DrawIcon(SKCanvas canvas, Motif motif, SKPoint center, float radius) =>
        motif.Draw(canvas, Shapes.Square(center, radius * .88f));

    /// <summary>The machine's scenery, lit behind the heroes and shaded behind the title.</summary>
    /// <param name="light">Height of the light, as a share from the top.</param>
    private static void DrawGround(SKCanvas canvas, MachineFace face, SKSize size, float light)
    {
        var scenery = new Scenery(canvas, size);
        face.Theme.Background(scenery);

        // Bright skies are dimmed first, or the light would bleach them.
        canvas.DrawColor(new SKColor(0xb4, 0x9c, 0xbc), SKBlendMode.Multiply);
        scenery.Beams(.5f, light, 20, "#30ffc070").Haze(1, .5f, "#b0000000");
    }

    private static void DrawHeroes(SKCanvas canvas, MachineFace face, SKPoint center, float radius)
    {
        Rays.DrawGlow(canvas, center, radius * 1.7f, new SKColor(0xff, 0xc8, 0x70, 0x90));
        DrawIcon(canvas, face.Left, new SKPoint(center.X - radius * .74f, center.Y - radius * .26f), radius * .62f);
        DrawIcon(canvas, face.Right, new SKPoint(center.X + radius * .74f, center.Y - radius * .26f), radius * .62f);
        DrawIcon(canvas, face.Hero, new SKPoint(center.X, center.Y + radius * .04f), radius * .98f);
    }
}
