namespace Rovav.Content.Kit;

/// <summary>Forms for plates, tiles and signs. Sizes of corners are canvas units.</summary>
public static class Cuts
{
    public static readonly Cut Oval = box =>
        Shapes.Stretch("M0 50A50 50 0 0 1 100 50A50 50 0 0 1 0 50Z", box);

    public static readonly Cut Pill = box => Shapes.RoundRectangle(box, Math.Min(box.Width, box.Height) / 2);

    public static readonly Cut Shield = box =>
        Shapes.Stretch("M0 8Q28 8 50 0Q72 8 100 8V52Q100 84 50 100Q0 84 0 52Z", box);

    /// <summary>Bulges on all four sides, like a cushion or an old screen.</summary>
    public static readonly Cut Cushion = box =>
        Shapes.Stretch("M50 0C94 0 100 6 100 50C100 94 94 100 50 100C6 100 0 94 0 50C0 6 6 0 50 0Z", box);

    public static Cut Round(float corner) => box => Shapes.RoundRectangle(box, corner);

    /// <summary>With its corners cut off straight.</summary>
    public static Cut Chamfered(float corner) =>
        box => WithCorners(box, corner, (builder, _, to) => builder.LineTo(to));

    /// <summary>With a round bite out of each corner.</summary>
    public static Cut Notched(float corner) => box =>
        WithCorners(box, corner, (builder, inside, to) => builder.ConicTo(inside, to, .707f));

    /// <summary>With a step in each corner.</summary>
    public static Cut Stepped(float corner) => box => WithCorners(box, corner, (builder, inside, to) =>
    {
        builder.LineTo(inside);
        builder.LineTo(to);
    });

    /// <summary>With a point at the left and the right end.</summary>
    public static Cut Pointed(float point) => box => Shapes.Polygon(
        new(box.Left, box.MidY), new(box.Left + point, box.Top), new(box.Right - point, box.Top),
        new(box.Right, box.MidY), new(box.Right - point, box.Bottom), new(box.Left + point, box.Bottom));

    /// <summary>With a curved top that rises from its shoulders.</summary>
    public static Cut Arched(float rise) => box =>
    {
        float shoulder = box.Top + Math.Min(rise, box.Height * .5f);
        using var builder = new SKPathBuilder();
        builder.MoveTo(box.Left, box.Bottom);
        builder.LineTo(box.Left, shoulder);
        builder.ConicTo(new SKPoint(box.Left + box.Width * .08f, box.Top), new SKPoint(box.MidX, box.Top), .7f);
        builder.ConicTo(new SKPoint(box.Right - box.Width * .08f, box.Top), new SKPoint(box.Right, shoulder), .7f);
        builder.LineTo(box.Right, box.Bottom);
        builder.Close();
        return builder.Detach();
    };

    /// <summary>With round lobes all along its edge, like a cloud or a biscuit.</summary>
    public static Cut Scalloped(float lobe) => box =>
    {
        using var core = Shapes.RoundRectangle(box.Shrink(lobe), lobe * 2);
        using var builder = new SKPathBuilder();
        foreach (var (place, _) in Shapes.Along(core, lobe * 1.7f))
        {
            builder.AddCircle(place.X, place.Y, lobe);
        }
        using var lobes = builder.Detach();
        return Shapes.Union(core, lobes);
    };

    /// <param name="turn">Gets the point inside of a corner and the point where the next side begins.</param>
    private static SKPath WithCorners(SKRect box, float corner, Action<SKPathBuilder, SKPoint, SKPoint> turn)
    {
        var inner = box.Shrink(Math.Min(corner, Math.Min(box.Width, box.Height) * .3f));
        using var builder = new SKPathBuilder();
        builder.MoveTo(box.Left, inner.Top);
        turn(builder, new(inner.Left, inner.Top), new(inner.Left, box.Top));
        builder.LineTo(inner.Right, box.Top);
        turn(builder, new(inner.Right, inner.Top), new(box.Right, inner.Top));
        builder.LineTo(box.Right, inner.Bottom);
        turn(builder, new(inner.Right, inner.Bottom), new(inner.Right, box.Bottom));
        builder.LineTo(inner.Left, box.Bottom);
        turn(builder, new(inner.Left, inner.Bottom), new(box.Left, inner.Bottom));
        builder.Close();
        return builder.Detach();
    }
}
