using Rovav.Content.Kit;

namespace Rovav.Content.Animation;

/// <summary>A part of a character. All its places are measured from the character's middle, with y downwards.</summary>
/// <param name="Box">What the drawing covers, outline and shadow aside.</param>
public sealed record Limb(string Name, SKRect Box, Action<SKCanvas> Draw)
{
    /// <summary>A limb of outlines in SVG's path notation, the later on top. They tell its box.</summary>
    public Limb(string name, params (string Outline, SolidStyle Style)[] shapes)
        : this(name, shapes.Select(shape => BoundsOf(shape.Outline)).Aggregate(SKRect.Union),
            canvas => Cast(canvas, shapes))
    {
    }

    /// <summary>The limb that carries it along; null for none.</summary>
    public string? Parent { get; init; }

    /// <summary>What it turns and grows around.</summary>
    public SKPoint Joint { get; init; } = Box.Center();

    /// <summary>Shows only in the acts that give it an alpha, as a flame or an open mouth does.</summary>
    public bool IsHidden { get; init; }

    public bool AddsLight { get; init; }

    /// <summary>Limbs at rest as a picture for a symbol or a face.</summary>
    /// <param name="view">The part of the character that is fitted into the picture's box; the rest reaches beyond
    /// it.</param>
    public static Motif Still(SKRect view, params IReadOnlyList<Limb> limbs) => new((canvas, box) => Puppet.DrawStill(
        canvas,
        box,
        Math.Min(box.Width, box.Height) / Math.Min(box.Width / view.Width, box.Height / view.Height),
        limbs.Select(limb => limb.Placed(1, -view.MidX, -view.MidY))));

    public Limb On(string? parent, float jointX, float jointY) =>
        this with { Parent = parent, Joint = new(jointX, jointY) };

    public Limb On(string parent) => this with { Parent = parent };

    public Limb Hidden() => this with { IsHidden = true };

    /// <summary>Its twin on the other side of the character's middle.</summary>
    public Limb Mirror(string name, string? parent = null) => this with
    {
        Name = name,
        Parent = parent ?? Parent,
        Box = new SKRect(-Box.Right, Box.Top, -Box.Left, Box.Bottom),
        Joint = new SKPoint(-Joint.X, Joint.Y),
        Draw = canvas =>
        {
            canvas.Scale(-1, 1);
            Draw(canvas);
        },
    };

    /// <summary>Draws something more on top, such as a pattern.</summary>
    public Limb With(Action<SKCanvas> more) => this with { Draw = Draw + more };

    private static SKRect BoundsOf(string outline)
    {
        using var path = Shapes.FromSvg(outline);
        return path.TightBounds;
    }

    private static void Cast(SKCanvas canvas, (string Outline, SolidStyle Style)[] shapes)
    {
        foreach (var (outline, style) in shapes)
        {
            using var path = Shapes.FromSvg(outline);
            Solid.Draw(canvas, path, style);
        }
    }
}
