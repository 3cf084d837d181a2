using Rovav.Content.Art;
using Rovav.Content.House;
using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Packages.Icon;

/// <summary>Draws a <see cref="MachineFace"/> for the lobby and for the loading screen.</summary>
public static class FaceArt
{
    private static readonly SKColor Rim = new(0xff, 0xcf, 0x5a);

    /// <summary>A card for the lobby's list. Its top stays free for a jackpot.</summary>
    public static void DrawCard(SKCanvas canvas, MachineFace face, SKSize size)
    {
        var bounds = SKRect.Create(5, 4, size.Width - 10, size.Height - 14);
        float corner = size.Width * .1f;
        float ring = size.Width * .028f;
        using var outline = Shapes.RoundRectangle(bounds, corner);
        using var window = Shapes.RoundRectangle(bounds.Shrink(ring - 1), corner - ring + 1);
        using var ringShape = Shapes.Border(bounds, corner, ring);
        using var dark = Paints.Stroke(face.Color.Darkest, 3);

        Shadow.Draw(canvas, outline, 4);
        canvas.Save();
        canvas.ClipPath(window, antialias: true);
        DrawGround(canvas, face, size);
        DrawHeroes(canvas, face, new SKPoint(size.Width / 2, size.Height * .46f), size.Width * .36f);
        DrawTitle(canvas, face, new SKRect(size.Width * .09f, size.Height * .66f, size.Width * .91f, size.Height * .92f));
        canvas.Restore();
        canvas.DrawPath(outline, dark);
        Emboss.Draw(canvas, ringShape, Material.Gold, ring / 2);
    }

    /// <summary>The whole screen while the machine loads; the lower quarter stays free for the progress.</summary>
    public static void DrawLoading(SKCanvas canvas, MachineFace face, SKSize size)
    {
        float unit = Math.Min(size.Width, size.Height);
        DrawGround(canvas, face, size);
        DrawHeroes(canvas, face, new SKPoint(size.Width / 2, size.Height * .34f), unit * .25f);
        DrawTitle(canvas, face, SKRect.Create(size.Width / 2 - unit * .42f, size.Height * .34f + unit * .14f, unit * .84f, unit * .28f));
    }

    private static void DrawGround(SKCanvas canvas, MachineFace face, SKSize size)
    {
        string Tone(float tone) => face.Color.ColorAt(tone).ToString();
        new Scenery(canvas, size)
            .Sky(Tone(.12f), Tone(.3f), Tone(.5f), Tone(.34f), Tone(.08f))
            .Beams(.5f, .44f, 20, "#50fff0c0")
            .Stars(50, face.Name.Length, 1);
    }

    private static void DrawHeroes(SKCanvas canvas, MachineFace face, SKPoint center, float radius)
    {
        Rays.DrawGlow(canvas, center, radius * 1.6f, face.Color.ColorAt(.8f).Fade(.8f));
        DrawIcon(canvas, face.Friends.Left, new SKPoint(center.X - radius * .72f, center.Y - radius * .28f), radius * .62f);
        DrawIcon(canvas, face.Friends.Right, new SKPoint(center.X + radius * .72f, center.Y - radius * .28f), radius * .62f);
        DrawIcon(canvas, face.Hero, new SKPoint(center.X, center.Y + radius * .06f), radius);
    }

    private static void DrawIcon(SKCanvas canvas, string icon, SKPoint center, float radius)
    {
        using var flat = ArtSource.Render(icon, 320);
        using var puffed = Puff.Apply(flat);
        Sticker.Draw(canvas, puffed, Shapes.Square(center, radius * .86f), Rim);
    }

    private static void DrawTitle(SKCanvas canvas, MachineFace face, SKRect box)
    {
        var style = new SolidStyle(Material.Pearl) { Rim = face.Color, RimWidth = 9, Bevel = 11, OutlineWidth = 7 };
        var letters = new Lettering(Fonts.LuckiestGuy, style) { Spacing = .1f };
        int gap = face.Title.LastIndexOf(' ');
        float half = box.Height * .44f;
        letters.Draw(canvas, face.Title[..gap], SKRect.Create(box.Left, box.Top, box.Width, half), arch: .12f);
        letters.Draw(canvas, face.Title[(gap + 1)..], SKRect.Create(box.Left, box.Bottom - half, box.Width, half), arch: .12f);
    }
}
