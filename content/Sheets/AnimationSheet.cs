/*
 * Draws three animation clips as strips of ten still frames, so that their motion can be judged in
 * one picture. The constructor gathers the pictures that the sprites may ask for by name, Draw
 * parses the sprite files and paints one strip per clip, and FindPicture answers the sprites'
 * requests while they are drawn. Dispose must come after the last Draw, as it frees those
 * pictures.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Machines;
using SkiaSharp;

namespace Rovav.Content.Sheets;

/// <summary>Film strips: one row per clip, its moments from left to right.</summary>
internal sealed class AnimationSheet : IDisposable
{
    private const int Frames = 10;
    private const float FrameSize = 150;
    private static readonly SKColor Ground = new(0x30, 0x1a, 0x5e);

    private readonly SKImage _symbol;
    private readonly Dictionary<string, SKImage> _pictures;

    /// <param name="art">Must outlive the sheet.</param>
    public AnimationSheet(MachineTheme theme, MachineArt art)
    {
        _symbol = art.Symbols[theme.Pictures[0]];
        // The keys are the names by which a sprite asks for its pictures. A name that is neither
        // here nor "symbol" makes FindPicture throw a KeyNotFoundException.
        _pictures = new Dictionary<string, SKImage>
        {
            ["emblem"] = art.RenderEmblem(theme.Wild),
            ["word"] = art.RenderWord(theme.Wild),
            ["rays"] = Picture.Draw(320, 320, DrawRays),
            ["sparkle"] = Picture.Draw(70, 70, canvas => Rays.DrawSparkle(canvas, new SKPoint(35, 35), 32)),
        };
    }

    public SKImage Draw()
    {
        var picture = Load("picture");
        var wild = Load("wild");
        (AnimatedSprite Sprite, string Clip)[] rows = [(picture, "win"), (picture, "appear"), (wild, "win")];
        return Picture.Draw(Frames * FrameSize, rows.Length * FrameSize, canvas =>
        {
            ContactSheet.DrawGround(canvas, rows.Length * FrameSize);
            for (int row = 0; row < rows.Length; row++)
            {
                DrawStrip(canvas, rows[row].Sprite, rows[row].Clip, row * FrameSize);
            }
        });
    }

    public void Dispose()
    {
        // _symbol is left out, since it belongs to the art that was handed to the constructor.
        foreach (var picture in _pictures.Values)
        {
            picture.Dispose();
        }
    }

    private static AnimatedSprite Load(string name) => AnimationParser.Parse(
        ProjectFolder.ReadText("data", "animations", "presets.anim"),
        ProjectFolder.ReadText("data", "animations", name + ".anim"));

    private static void DrawRays(SKCanvas canvas)
    {
        var center = new SKPoint(160, 160);
        Rays.Draw(canvas, center, 158, 14, SKColors.White);
        Rays.DrawGlow(canvas, center, 130, SKColors.White.Fade(.7f));
    }

    private SKImage FindPicture(string name) => name == "symbol" ? _symbol : _pictures[name];

    private void DrawStrip(SKCanvas canvas, AnimatedSprite sprite, string clip, float top)
    {
        for (int i = 0; i < Frames; i++)
        {
            var frame = SKRect.Create(i * FrameSize, top, FrameSize, FrameSize).Shrink(3);
            // Moments lie in the middle of ten equal parts of the clip: one of 2 seconds is shown
            // at .1, .3 and so on up to 1.9.
            float seconds = sprite.Clips[clip].Seconds * (i + .5f) / Frames;
            using var window = Shapes.RoundRectangle(frame, 10);
            // Save and Restore confine the clip path to one frame. Without them the paths would
            // intersect, and the following frames would stay empty.
            canvas.Save();
            canvas.ClipPath(window, antialias: true);
            canvas.DrawColor(Ground);
            sprite.Draw(canvas, clip, seconds, FindPicture, frame.Center(), scale: .68f);
            canvas.Restore();
        }
    }
}
