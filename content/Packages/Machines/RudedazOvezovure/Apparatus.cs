/*
 * Draws the iron and copper cabinet around the reels and the sign's mounting. DrawFrame places the
 * tubes first and the two beams over them, and DrawLintel is DrawBeam with electrodes added. Spark
 * is parsed as a colour wherever something glows, so it must be a valid colour string. DrawCoil is
 * static because the jars in Glassware use it too.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>A riveted iron cabinet between two glass tubes, which end in copper coils.</summary>
/// <param name="Spark">What glows in the tubes.</param>
internal sealed record Apparatus(Material Field, string Spark) : Cabinet(Material.Copper, Field)
{
    public const float TubeWidth = 22;
    public const float BeamHeight = 44;

    public override SKSize Reach => new(60, 80);

    public override Cut Cut => Cuts.Chamfered(11);

    public static void DrawCoil(SKCanvas canvas, SKRect box)
    {
        // One turn for every 7 units, but at least two: a box 28 high gets 4, one of 16 gets 2.
        int turns = Math.Max(2, (int)(box.Height / 7));
        foreach (var turn in box.Split(1, turns))
        {
            Piece.Draw(canvas, turn, Material.Copper, 3, 3);
        }
    }

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        foreach (var tube in window.Flanks(TubeWidth))
        {
            DrawTube(canvas, tube);
            // The lightning starts 30 below the top, just clear of the coil that ends at 28, and
            // is 100 long whatever the tube's height.
            Neon.DrawLightning(canvas, new SKPoint(tube.MidX, tube.Top + 30), new SKPoint(tube.MidX, tube.Top + 130),
                SKColor.Parse(Spark), 3, 2);
        }
        DrawBeam(canvas, window.Below(30, TubeWidth + 8));
        DrawLintel(canvas, window.Above(BeamHeight, TubeWidth + 8));
    }

    public void DrawTube(SKCanvas canvas, SKRect box)
    {
        // A third of the spark's colour in black, so the lightning stands out against the glass.
        using var glass = Paints.Fill(Colors.Mix(SKColors.Black, SKColor.Parse(Spark), .34f));
        canvas.DrawRect(box, glass);
        Posts.Round(canvas, box, .6f);
        DrawCoil(canvas, box with { Bottom = box.Top + 28 });
        DrawCoil(canvas, box with { Top = box.Bottom - 28 });
    }

    public void DrawBeam(SKCanvas canvas, SKRect box)
    {
        Piece.Draw(canvas, box, Material.Iron, 5, 5);
        Piece.Draw(canvas, Shapes.Box(box.MidX, box.MidY, box.Width - 24, 7), Trim, 3, 3);
        // One rivet for each full 56 units, centred in its share: a beam 600 wide gets 10.
        foreach (var part in box.Split((int)(box.Width / 56), 1))
        {
            Piece.DrawBall(canvas, part.Center(), 7, Material.Brass);
        }
    }

    /// <summary>The upper beam, with an electrode on each end.</summary>
    public void DrawLintel(SKCanvas canvas, SKRect box)
    {
        DrawBeam(canvas, box);
        foreach (float x in (float[])[box.Left + 20, box.Right - 20])
        {
            // The electrode is stacked upwards from the beam: coil, glow, then the ball, whose top
            // is 31 above the beam.
            DrawCoil(canvas, Shapes.Box(x, box.Top - 5, 26, 14));
            Rays.DrawGlow(canvas, new SKPoint(x, box.Top - 20), 16, SKColor.Parse(Spark));
            Piece.DrawBall(canvas, new SKPoint(x, box.Top - 20), 11, Material.Chrome);
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Ornament.Repeat(canvas, "fizzing-flask", field, 96, SKColors.White.Fade(.04f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The side mirrors the offsets. Each bar reaches from 2 inside the sign's edge to 30
        // outside, and the ball covers its outer end.
        foreach (var (x, side) in (ReadOnlySpan<(float, float)>)[(box.Left, -1), (box.Right, 1)])
        {
            Posts.DrawBanded(canvas, Shapes.Box(x + side * 14, box.MidY, 32, box.Height * .46f), Material.Copper,
                Material.Brass, .25f, .75f);
            Rays.DrawGlow(canvas, new SKPoint(x + side * 36, box.MidY), 23, SKColor.Parse(Spark));
            Piece.DrawBall(canvas, new SKPoint(x + side * 36, box.MidY), 13, Material.Chrome);
        }
        // Drawn last so that the plaque hides the inner ends of the bars.
        Plaque.DrawDark(canvas, box, Cut, Trim, 6, Field.Darker(.2f));
    }
}
