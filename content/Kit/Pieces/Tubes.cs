namespace Rovav.Content.Kit;

/// <summary>Things that follow any line: pipes, ropes, chains, rivets and seams.</summary>
public static class Tubes
{
    /// <summary>A pipe, a wire, a branch or the stem of a vine.</summary>
    public static void Draw(SKCanvas canvas, SKPath line, float width, Material material)
    {
        using var shape = Shapes.Thicken(line, width);
        Piece.Draw(canvas, shape, material, width / 2);
    }

    public static void DrawRope(SKCanvas canvas, SKPath line, float width, Material fibre)
    {
        foreach (var (place, angle) in Shapes.Along(line, width * .62f))
        {
            using var strand = Shapes.Place("M-.8 0C-.6 -.42 .6 -.42 .8 0C.6 .42 -.6 .42 -.8 0Z", place,
                width, angle + 42);
            Piece.Draw(canvas, strand, fibre, width * .25f);
        }
    }

    public static void DrawChain(SKCanvas canvas, SKPath line, float width, Material metal)
    {
        // The links that show their edge lie on top of those that show their hole.
        foreach (var (index, (place, angle)) in Shapes.Along(line, width * 1.15f).Index()
            .OrderBy(link => link.Index % 2))
        {
            string link = index % 2 == 0
                ? "M-.35 -.38H.35A.38 .38 0 0 1 .35 .38H-.35A.38 .38 0 0 1 -.35 -.38Z"
                : "M-.7 0H.7";
            using var shape = Shapes.Place(link, place, width, angle);
            Draw(canvas, shape, width * .28f, metal);
        }
    }

    /// <summary>Rivets, or, when they touch, pearls and beads; the materials take turns.</summary>
    public static void DrawBeads(
        SKCanvas canvas, SKPath line, float radius, float spacing, params IReadOnlyList<Material> materials)
    {
        foreach (var (index, (place, _)) in Shapes.Along(line, spacing).Index())
        {
            Piece.DrawBall(canvas, place, radius, materials[index % materials.Count]);
        }
    }

    public static void DrawStitches(SKCanvas canvas, SKPath line, SKColor thread)
    {
        using var dashes = SKPathEffect.CreateDash([7, 7], 0);
        using var hole = Paints.Stroke(SKColors.Black.Fade(.5f), 4);
        using var paint = Paints.Stroke(thread, 2.2f);
        hole.PathEffect = paint.PathEffect = dashes;
        canvas.DrawPath(line, hole);
        canvas.DrawPath(line, paint);
    }

    /// <summary>A metal plate with a rivet in each corner, such as over a joint.</summary>
    public static void DrawRivetedPlate(SKCanvas canvas, SKRect box, Material metal)
    {
        float rivet = Math.Clamp(Math.Min(box.Width, box.Height) * .08f, 2.5f, 5.5f);
        Piece.Draw(canvas, box, metal, 3);
        Array.ForEach(box.Shrink(rivet * 2.4f).Corners(), corner => Piece.DrawBall(canvas, corner, rivet, metal));
    }
}
