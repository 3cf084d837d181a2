using Rovav.Content.Art;

namespace Rovav.Content.Kit;

/// <summary>
/// Any picture that fits itself into a box: an icon, an emblem or a drawing of one's own. Symbols, scenery and faces
/// take these; a plain name stands for an icon.
/// </summary>
public sealed record Motif(Action<SKCanvas, SKRect> Draw)
{
    private static readonly SKColor WarmRim = new(0xff, 0xe0, 0x98);

    public static implicit operator Motif(string icon) => Icon(icon);

    /// <summary>A coloured picture of <see cref="ArtSource"/>, given volume and a thin rim.</summary>
    public static Motif Icon(string name, SKColor? rim = null) => new((canvas, box) =>
    {
        using var flat = ArtSource.Render(name, (int)Math.Clamp(Math.Min(box.Width, box.Height) * 1.5f, 256, 640));
        using var puffed = Puff.Apply(flat, flat.Width * .086f, flat.Width * .02f);

        // Icons lie anywhere in their squares.
        using var trimmed = Picture.Trim(puffed);
        Sticker.Draw(canvas, trimmed, box.Shrink(4), rim ?? WarmRim, rimWidth: 1.6f);
    });

    /// <summary>An outline of <see cref="Emblems"/>, cast in a material.</summary>
    public static Motif Emblem(string name, Material material, bool isMirrored = false) =>
        new((canvas, box) => Ornament.Draw(canvas, name, box.Shrink(3), material, isMirrored));

    /// <summary>An outline of <see cref="Emblems"/>, bent from a glowing tube.</summary>
    public static Motif NeonEmblem(string name, SKColor color) => new((canvas, box) =>
    {
        using var shape = Emblems.Shape(name, box.Shrink(8));
        Neon.Draw(canvas, shape, color, Math.Clamp(box.Height * .022f, 2, 6));
    });

    public static Motif Word(string text, Lettering lettering) =>
        new((canvas, box) => lettering.DrawByInk(canvas, text, box.Shrink(box.Height * .08f)));

    /// <summary>With another motif on top; its middle and its size are shares of this one's box.</summary>
    public Motif With(Motif other, float x = .5f, float y = .5f, float size = 1) => new((canvas, box) =>
    {
        Draw(canvas, box);
        other.Draw(canvas, Shapes.Box(
            box.Left + x * box.Width, box.Top + y * box.Height, box.Width * size, box.Height * size));
    });

    /// <summary>Larger or smaller than its box, and moved down by a share of it.</summary>
    public Motif Zoomed(float zoom, float drop = 0) => new((canvas, box) =>
        Draw(canvas, Shapes.Box(box.MidX, box.MidY + drop * box.Height, box.Width * zoom, box.Height * zoom)));

    /// <summary>Clockwise, by degrees.</summary>
    public Motif Turned(float degrees) =>
        new((canvas, box) => Layers.Turned(canvas, box.Center(), degrees, () => Draw(canvas, box)));
}
