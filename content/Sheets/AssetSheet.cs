/*
 * Turns assets into still pictures and lays captioned pictures out in rows on one sheet. Render
 * chooses by the asset's type how to picture it: images are taken as they are, glyphs are set in a
 * line, and templates, figures and particles are brought to life, run through the engine's loop
 * and captured. Draw then places the pictures from left to right and writes the key below each.
 * Objects that are brought to life here must be captured before they are destroyed.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Engine;

namespace Rovav.Content.Sheets;

/// <summary>Assets with their keys, to look at what one draws.</summary>
public static class AssetSheet
{
    private const float Width = 1280;
    private const float Gap = 16;
    private const float CaptionHeight = 18;
    private const string FontSample = "0123456789,.$%KMBTx+-";

    public static SKImage Draw(IEnumerable<(string Key, SKImage Picture)> assets)
    {
        var places = new List<(string Key, SKImage Picture, SKPoint Corner)>();
        var pen = new SKPoint(Gap, Gap);
        float rowHeight = 0;
        foreach (var (key, picture) in assets)
        {
            // Narrow pictures still take 90 units, to leave room for a legible caption.
            float width = Math.Max(picture.Width, 90);
            // A row breaks when the picture would cross the right edge: after one of 700 the pen
            // is at 732, so another of 700 goes below. The second condition keeps a picture wider
            // than the sheet from leaving an empty row before it.
            if (pen.X + width > Width && pen.X > Gap)
            {
                pen = new SKPoint(Gap, pen.Y + rowHeight + Gap);
                rowHeight = 0;
            }
            // SKPoint is a struct, so the list keeps this corner while the pen moves on.
            places.Add((key, picture, pen));
            pen.X += width + Gap;
            rowHeight = Math.Max(rowHeight, picture.Height + CaptionHeight);
        }

        float height = pen.Y + rowHeight + Gap;
        // Grows the sheet for a picture that is wider than a row. Max throws on an empty list, so
        // at least one asset is needed.
        float sheetWidth = Math.Max(Width, places.Max(place => place.Corner.X + place.Picture.Width + Gap));
        return Picture.Draw(sheetWidth, height, canvas =>
        {
            ContactSheet.DrawGround(canvas, height);
            foreach (var (key, picture, corner) in places)
            {
                canvas.DrawImage(picture, corner.X, corner.Y, SKSamplingOptions.Default);
                DrawCaption(canvas, key, corner, picture);
            }
        });
    }

    /// <summary>Pictures of an asset with their captions; none for what can't be seen.</summary>
    public static IEnumerable<(string Caption, SKImage Picture)> Render(string key, IAsset asset) => asset switch
    {
        Sprite { Image: { } image } => [(key, image)],
        FontAsset { Glyphs: { } glyphs } => [(key, DrawGlyphs(glyphs))],
        Template template => [(key, DrawTemplate(template))],
        FigureData figure => figure.Animations.Keys.Select(name => ($"{key}: {name}", DrawFilm(figure, name))),
        ParticleData particles => [(key, DrawFilm(particles))],
        _ => [],
    };

    /// <summary>As it looks after a while, so that effects have begun.</summary>
    private static SKImage DrawTemplate(Template template)
    {
        const float wait = .4f;
        var shown = template.Instantiate(null);
        RunFor(wait);
        // The capture has to come before DestroyNow, and it is disposed once Trim has drawn its
        // own copy.
        using var picture = Renderer.Capture(shown);
        shown.DestroyNow();
        return Trim(picture);
    }

    /// <summary>Cuts off what is empty around a picture, such as the room that particles may need.</summary>
    private static SKImage Trim(SKImage picture)
    {
        using var bitmap = SKBitmap.FromImage(picture);
        var area = SKRectI.Empty;
        for (int y = 0; y < bitmap.Height; y++)
        {
            for (int x = 0; x < bitmap.Width; x++)
            {
                if (bitmap.GetPixel(x, y).Alpha > 0)
                {
                    // Right and bottom are exclusive, so a lone pixel at 3, 5 gives the area 3, 5,
                    // 4, 6. The first pixel replaces the empty area, because a union with that
                    // would pull in the corner at 0, 0.
                    area = area.IsEmpty
                        ? new SKRectI(x, y, x + 1, y + 1)
                        : SKRectI.Union(area, new SKRectI(x, y, x + 1, y + 1));
                }
            }
        }
        // A wholly transparent picture leaves the area empty and becomes a single pixel, as an
        // image can't have a size of zero.
        return Picture.Draw(Math.Max(1, area.Width), Math.Max(1, area.Height), canvas =>
            canvas.DrawImage(picture, -area.Left, -area.Top, SKSamplingOptions.Default));
    }

    /// <summary>An animation's moments from left to right.</summary>
    private static SKImage DrawFilm(FigureData data, string animation)
    {
        // Offsets count twice because the view is centred: a part 100 wide at X = -30 reaches 80
        // to the left, so it needs 160 units. A figure without parts makes Max throw.
        float extent = data.Parts.Max(part =>
            Math.Max(part.Sprite!.Size.X + 2 * Math.Abs(part.Position.X),
                part.Sprite.Size.Y + 2 * Math.Abs(part.Position.Y)));
        var shown = new GameObject { SizeDelta = new(extent, extent) };
        var figure = shown.Add<Figure>();
        figure.Data = data;
        figure.SetAnimation(0, animation, loop: true);
        // Dividing by .8 leaves a margin for movement: an extent of 160 is shown in 200 units.
        return DrawFilm(shown, extent / .8f, figure.GetDuration(animation));
    }

    private static SKImage DrawFilm(ParticleData data)
    {
        const float extent = 400;
        const float seconds = 2;
        var shown = new GameObject();
        var emitter = shown.Add<Particles>();
        emitter.Data = data;
        return DrawFilm(shown, extent, seconds);
    }

    /// <param name="extent">Canvas units that a frame shows.</param>
    private static SKImage DrawFilm(GameObject shown, float extent, float seconds)
    {
        const int frames = 8;
        const float size = 150;
        var film = Picture.Draw(frames * size, size, canvas =>
        {
            for (int i = 0; i < frames; i++)
            {
                // Time runs before the capture, so 2 seconds are shown at .25, .5 and so on up to
                // 2, not at 0.
                RunFor(seconds / frames);
                using var frame = Renderer.Capture(shown, size / extent);
                canvas.Save();
                canvas.ClipRect(SKRect.Create(i * size, 0, size - 2, size));
                canvas.DrawColor(new SKColor(0x30, 0x1a, 0x5e));
                // Centres the capture in its place. One larger than 150 gets a negative offset and
                // is cut by the clip, which also leaves a gap of 2 between frames.
                canvas.DrawImage(
                    frame, i * size + (size - frame.Width) / 2, (size - frame.Height) / 2, SKSamplingOptions.Default);
                canvas.Restore();
            }
        });
        shown.DestroyNow();
        return film;
    }

    private static void RunFor(float seconds)
    {
        // Small steps let effects develop as they would in play: .4 seconds become 20 frames of
        // .02.
        const int steps = 20;
        for (int i = 0; i < steps; i++)
        {
            Loop.Frame(seconds / steps);
        }
    }

    private static SKImage DrawGlyphs(IReadOnlyDictionary<char, Sprite> glyphs)
    {
        // Characters that the font lacks are skipped, but one of the sample must be there, as the
        // first glyph gives the height.
        var sample = FontSample.Where(glyphs.ContainsKey).Select(character => glyphs[character]).ToArray();
        float width = sample.Sum(glyph => glyph.Size.X - glyph.Border.X - glyph.Border.Z) + 40;
        return Picture.Draw(width, sample[0].Size.Y, canvas =>
        {
            float x = 20;
            foreach (var glyph in sample)
            {
                // Border.X and Border.Z are margins that may overlap the neighbours: a glyph 60
                // wide with 8 on both sides is drawn 8 left of the pen and advances it by 44.
                canvas.DrawImage(glyph.Image, x - glyph.Border.X, 0, SKSamplingOptions.Default);
                x += glyph.Size.X - glyph.Border.X - glyph.Border.Z;
            }
        });
    }

    private static void DrawCaption(SKCanvas canvas, string key, SKPoint corner, SKImage picture)
    {
        using var font = new SKFont(Fonts.Lilita, 12);
        using var white = Paints.Fill(SKColors.White);
        // Shrinks a long caption to its place but doesn't enlarge a short one: 180 units of text
        // over 90 of room halve the size.
        font.Size *= Math.Min(1, Math.Max(picture.Width, 90) / font.MeasureText(key));
        canvas.DrawText(key, corner.X, corner.Y + picture.Height + 12, SKTextAlign.Left, font, white);
    }
}
