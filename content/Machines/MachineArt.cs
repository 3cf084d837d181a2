using Rovav.Content.Art;
using Rovav.Content.Kit;
using SkiaSharp;

namespace Rovav.Content.Machines;

/// <summary>
/// The rendered symbols of one machine. Hold one machine at a time and dispose it before the next: pictures live
/// outside the memory that .NET counts, so the garbage collector lets them pile up.
/// </summary>
public sealed class MachineArt : IDisposable
{
    /// <summary>Width and height of a symbol in canvas units.</summary>
    public const float SymbolSize = 180;

    private static readonly SKRect PictureBox = new(11, 8, 169, 166);
    private static readonly SKRect RankBox = new(18, 24, 162, 136);
    private static readonly SKPoint EmblemCenter = new(90, 82);
    private static readonly SKPoint WordCenter = new(90, 142);

    private readonly Dictionary<string, SKImage> _symbols;
    private readonly MachineTheme _theme;
    private readonly float _scale;

    /// <param name="scale">Pixels per canvas unit.</param>
    public MachineArt(MachineTheme theme, float scale = 1)
    {
        _theme = theme;
        _scale = scale;
        _symbols = Drawings()
            .AsParallel()
            .AsOrdered()
            .Select(drawing => (drawing.Name, Image: Render(drawing.Draw)))
            .AsSequential()
            .ToDictionary(symbol => symbol.Name, symbol => symbol.Image);
    }

    /// <summary>By picture name, rank or label; pictures first, then ranks, then special symbols.</summary>
    public IReadOnlyDictionary<string, SKImage> Symbols => _symbols;

    /// <summary>A special symbol without its word, centred, for animations that move the two apart.</summary>
    public SKImage RenderEmblem(SpecialSymbol special) =>
        Render(canvas => DrawEmblem(canvas, special, new SKPoint(SymbolSize / 2, SymbolSize / 2)));

    /// <summary>The word of a special symbol alone, centred.</summary>
    public SKImage RenderWord(SpecialSymbol special) =>
        Render(canvas => DrawWord(canvas, special, new SKPoint(SymbolSize / 2, SymbolSize / 2)));

    public void Dispose()
    {
        foreach (var symbol in _symbols.Values)
        {
            symbol.Dispose();
        }
    }

    private IEnumerable<(string Name, Action<SKCanvas> Draw)> Drawings()
    {
        foreach (string name in _theme.Pictures)
        {
            yield return (name, canvas => DrawPicture(canvas, name, PictureBox));
        }
        foreach (var (rank, face) in _theme.Ranks.Faces)
        {
            yield return (rank, canvas => DrawRank(canvas, rank, face));
        }
        foreach (var special in new[] { _theme.Wild, _theme.Scatter, _theme.Bonus })
        {
            yield return (special.Label, canvas => DrawSpecial(canvas, special));
        }
    }

    private SKImage Render(Action<SKCanvas> draw) => Picture.Draw(SymbolSize, SymbolSize, draw, _scale);

    private void DrawPicture(SKCanvas canvas, string name, SKRect box)
    {
        using var flat = ArtSource.Render(name, 256);
        using var puffed = Puff.Apply(flat);
        Sticker.Draw(canvas, puffed, box, _theme.PictureRim);
    }

    private void DrawRank(SKCanvas canvas, string rank, Material face)
    {
        var style = new SolidStyle(face) { Rim = _theme.Ranks.Rim, RimWidth = 6, Bevel = 9, Gloss = .3f };
        new Lettering(_theme.Ranks.Typeface, style).Draw(canvas, rank, RankBox);
    }

    private void DrawSpecial(SKCanvas canvas, SpecialSymbol special)
    {
        var light = special.Color.ColorAt(.6f);
        Rays.Draw(canvas, EmblemCenter, 90, 16, light.Fade(.7f));
        Rays.DrawGlow(canvas, EmblemCenter, 90, light.Fade(.6f));
        DrawEmblem(canvas, special, EmblemCenter);
        DrawWord(canvas, special, WordCenter);
    }

    private void DrawEmblem(SKCanvas canvas, SpecialSymbol special, SKPoint center)
    {
        const float plateRadius = 70;
        if (special.HasPlate)
        {
            Medallion.Draw(canvas, center, plateRadius, Material.Gold, special.Color);
        }
        DrawPicture(canvas, special.Picture, Shapes.Square(center, special.HasPlate ? plateRadius * .8f : 74));
    }

    private static void DrawWord(SKCanvas canvas, SpecialSymbol special, SKPoint center)
    {
        var style = new SolidStyle(special.Color)
        {
            Rim = Material.Gold,
            RimWidth = 9,
            Bevel = 10,
            OutlineWidth = 7,
            Gloss = .3f,
        };
        var box = SKRect.Create(center.X - 80, center.Y - 22, 160, 44);
        new Lettering(Fonts.LuckiestGuy, style).Draw(canvas, special.Label, box, arch: -.15f);
    }
}
