using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>Draws the symbols of a machine in its style, each into a square of 180 units.</summary>
public static class SymbolArt
{
    public const float Size = 180;

    private const float PlateRadius = 67;
    private static readonly SKRect PictureBox = new(14, 13, 166, 163);
    private static readonly SKRect RankBox = new(18, 32, 162, 144);
    private static readonly SKPoint EmblemCenter = new(90, 80);
    private static readonly SKPoint WordCenter = new(90, 136);
    private static readonly SKPoint Middle = new(Size / 2, Size / 2);

    /// <summary>An ordinary symbol, made from an icon; see <see cref="ArtSource"/>.</summary>
    public static void DrawPicture(SKCanvas canvas, MachineTheme theme, string icon) =>
        DrawIcon(canvas, theme, icon, PictureBox);

    /// <summary>A card rank.</summary>
    public static void DrawRank(SKCanvas canvas, MachineTheme theme, string rank)
    {
        var style = new SolidStyle(theme.Ranks.Faces[rank])
        {
            Rim = theme.Ranks.Rim,
            RimWidth = 6,
            Bevel = 9,
            Gloss = .3f,
        };
        new Lettering(theme.Ranks.Typeface, style).Draw(canvas, rank, RankBox);
    }

    /// <summary>A symbol with a word on it: wild, scatter or bonus.</summary>
    public static void DrawSpecial(SKCanvas canvas, MachineTheme theme, SpecialSymbol special)
    {
        var light = special.Color.ColorAt(.6f);
        Rays.Draw(canvas, EmblemCenter, 90, 16, light.Fade(.7f));
        Rays.DrawGlow(canvas, EmblemCenter, 90, light.Fade(.6f));
        DrawEmblem(canvas, theme, special, EmblemCenter);
        DrawWord(canvas, special, WordCenter);
    }

    /// <summary>Only the picture of a special symbol, as large as the box allows.</summary>
    public static void DrawLarge(SKCanvas canvas, MachineTheme theme, SpecialSymbol special, SKRect box) =>
        DrawIcon(canvas, theme, special.Picture, box);

    /// <summary>The word of a special symbol alone, centred.</summary>
    public static void DrawWord(SKCanvas canvas, SpecialSymbol special) => DrawWord(canvas, special, Middle);

    private static void DrawEmblem(SKCanvas canvas, MachineTheme theme, SpecialSymbol special, SKPoint center)
    {
        if (special.HasPlate)
        {
            Medallion.Draw(canvas, center, PlateRadius, Material.Gold, special.Color);
        }
        DrawIcon(canvas, theme, special.Picture, Shapes.Square(center, special.HasPlate ? PlateRadius * .8f : 67));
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

    private static void DrawIcon(SKCanvas canvas, MachineTheme theme, string icon, SKRect box)
    {
        using var flat = ArtSource.Render(icon, 256);
        using var puffed = Puff.Apply(flat);
        // Icons lie anywhere in their squares.
        using var trimmed = Picture.Trim(puffed);
        Sticker.Draw(canvas, trimmed, box, theme.PictureRim);
    }
}
