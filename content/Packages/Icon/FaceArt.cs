using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Icon;

/// <summary>Draws a <see cref="MachineFace"/> for the lobby and for the loading screen.</summary>
public static class FaceArt
{
    private static readonly SKColor Rim = new(0xff, 0xcf, 0x5a);

    /// <summary>A card for the lobby's list. Its upper edge stays free for a jackpot.</summary>
    public static void DrawCard(SKCanvas canvas, MachineFace face, SKSize size)
    {
        DrawInCard(canvas, face.Color, size, () =>
        {
            face.Place.Paint(canvas, size, face.Color, .42f);
            DrawHeroes(canvas, face, new SKPoint(size.Width / 2, size.Height * .425f), size.Width * .35f);
            DrawTitle(canvas, face, new SKRect(size.Width * .08f, size.Height * .665f, size.Width * .92f, size.Height * .925f));
        });
    }

    /// <summary>A big card without its frame and title.</summary>
    public static void DrawPoster(SKCanvas canvas, MachineFace face, SKSize size)
    {
        var middle = new SKPoint(size.Width / 2, size.Height / 2);
        DrawPosterGround(canvas, face, size);
        DrawIcon(canvas, face.Friends.Left, new SKPoint(middle.X - 62, middle.Y - 92), 60);
        DrawIcon(canvas, face.Friends.Right, new SKPoint(middle.X + 62, middle.Y - 70), 60);
        DrawIcon(canvas, face.Hero, new SKPoint(middle.X, middle.Y + 14), 98);
    }

    public static void DrawPosterGround(SKCanvas canvas, MachineFace face, SKSize size)
    {
        using var window = Shapes.RoundRectangle(new SKRect(16, 15, size.Width - 16, size.Height - 21), 12);
        canvas.Save();
        canvas.ClipPath(window, antialias: true);
        face.Place.Paint(canvas, size, face.Color, .46f);
        canvas.Restore();
    }

    /// <summary>The whole screen while the machine loads; the lower quarter stays free for the progress.</summary>
    public static void DrawLoading(SKCanvas canvas, MachineFace face, SKSize size)
    {
        float unit = Math.Min(size.Width, size.Height);
        float middle = size.Height * .33f;
        face.Place.Paint(canvas, size, face.Color, .33f);
        DrawHeroes(canvas, face, new SKPoint(size.Width / 2, middle), unit * .3f);
        DrawTitle(canvas, face, SKRect.Create(size.Width / 2 - unit * .46f, middle + unit * .17f, unit * .92f, unit * .28f));
    }

    /// <summary>A golden frame around whatever is drawn in it.</summary>
    public static void DrawInCard(SKCanvas canvas, Material color, SKSize size, Action draw)
    {
        var bounds = SKRect.Create(5, 4, size.Width - 10, size.Height - 14);
        float corner = size.Width * .1f;
        float ring = 6.5f;
        using var outline = Shapes.RoundRectangle(bounds, corner);
        using var window = Shapes.RoundRectangle(bounds.Shrink(ring - 1), corner - ring + 1);
        using var ringShape = Shapes.Border(bounds, corner, ring);
        using var dark = Paints.Stroke(color.Darkest, 3);
        using var shade = Paints.Soften(Paints.Stroke(SKColors.Black.Fade(.6f), 10), 5);

        Shadow.Draw(canvas, outline, 4);
        canvas.Save();
        canvas.ClipPath(window, antialias: true);
        draw();
        canvas.DrawPath(window, shade);
        canvas.Restore();
        canvas.DrawPath(outline, dark);
        Emboss.Draw(canvas, ringShape, Material.Gold, ring / 2);
    }

    /// <summary>A word on a ribbon, for the corner of an icon.</summary>
    public static void DrawTag(SKCanvas canvas, SKSize size, string word, Material color)
    {
        Ribbon.Draw(canvas, new SKRect(3, 3, size.Width - 3, size.Height - 5), color);
        HouseStyle.WhiteText.Draw(canvas, word, new SKRect(size.Width * .2f, size.Height * .2f, size.Width * .8f, size.Height * .6f));
    }

    public static void DrawTitle(SKCanvas canvas, MachineFace face, SKSize size) =>
        DrawTitle(canvas, face, new SKRect(12, 12, size.Width - 12, size.Height - 12));

    public static void DrawTitle(SKCanvas canvas, MachineFace face, SKRect box)
    {
        var style = new SolidStyle(Material.Gold) { Rim = face.Color, RimWidth = 9, Bevel = 12, OutlineWidth = 7, Gloss = .25f };
        var letters = new Lettering(Fonts.LuckiestGuy, style) { Spacing = .1f };
        int gap = face.Title.LastIndexOf(' ');
        float half = box.Height * .44f;
        letters.Draw(canvas, face.Title[..gap], SKRect.Create(box.Left, box.Top, box.Width, half), arch: .12f);
        letters.Draw(canvas, face.Title[(gap + 1)..], SKRect.Create(box.Left, box.Bottom - half, box.Width, half), arch: .12f);
    }

    public static void DrawIcon(SKCanvas canvas, string icon, SKPoint center, float radius)
    {
        using var flat = ArtSource.Render(icon, 384);
        using var puffed = Puff.Apply(flat);
        Sticker.Draw(canvas, puffed, Shapes.Square(center, radius * .86f), Rim);
    }

    private static void DrawHeroes(SKCanvas canvas, MachineFace face, SKPoint center, float radius)
    {
        Rays.DrawGlow(canvas, center, radius * 1.7f, face.Color.ColorAt(.9f).Fade(.85f));
        DrawIcon(canvas, face.Friends.Left, new SKPoint(center.X - radius * .74f, center.Y - radius * .26f), radius * .62f);
        DrawIcon(canvas, face.Friends.Right, new SKPoint(center.X + radius * .74f, center.Y - radius * .26f), radius * .62f);
        DrawIcon(canvas, face.Hero, new SKPoint(center.X, center.Y + radius * .04f), radius * .98f);
    }
}
