/*
 * Draws a machine cabinet as a marble temple: the frame around the reels, the field behind them,
 * the sign, the jackpot plates and the medallions. Each override paints its parts from back to
 * front, so the order of calls decides what covers what. DrawFrame is the largest and leaves the
 * scrolls to DrawVolute and the gable to DrawPediment, which in turn calls DrawKeys for the
 * pattern on the beam. Nearly all measures are fixed distances from the box that is passed in.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.Zevi;

/// <summary>A marble temple front that stands in the clouds, with a key pattern along its beam.</summary>
internal sealed record CloudTemple(Material Stone, Material Field) : Cabinet(Material.Gold, Field)
{
    private const float Column = 38;

    /// <summary>The lit and the shaded side of the clouds at its feet.</summary>
    public (string Light, string Shade) Mist { get; init; } = ("#ffffff", "#8aa8dc");

    /// <summary>
    /// The width matches the clouds in DrawFrame: the left one begins 84 outside the window, and
    /// the right one ends 84 outside it (230 - 146). Wider clouds need a wider reach.
    /// </summary>
    public override SKSize Reach => new(84, 124);

    public override Cut Cut => Cuts.Chamfered(10);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // The steps are laid from the lowest up, their tops at 36 and 18 below the window and then
        // at its edge, so each covers the upper part of the one before.
        Piece.Draw(canvas, window.Below(60, 76) with { Top = window.Bottom + 36 }, Stone.Darker(.08f), 3);
        Piece.Draw(canvas, window.Below(40, 62) with { Top = window.Bottom + 18 }, Stone.Darker(.04f), 3);
        Piece.Draw(canvas, window.Below(20, 50), Stone, 3);
        using var edge = Shapes.Border(window.Shrink(-5), 2, 5);
        Piece.Draw(canvas, edge, Trim, 2);
        foreach (var column in window.Flanks(Column, 8))
        {
            Posts.DrawColumn(canvas, column, Stone, Trim);
            DrawVolute(canvas, new SKPoint(column.Left, column.Top + 12));
            DrawVolute(canvas, new SKPoint(column.Right, column.Top + 12));
        }
        DrawPediment(canvas, window.Above(46, 54));

        // Mist is kept as text and parsed at each drawing, so a colour that can't be read fails
        // here and not when the cabinet is made.
        var (light, shade) = (SKColor.Parse(Mist.Light), SKColor.Parse(Mist.Shade));
        // The clouds come last because they have to hide the feet of the columns and the ends of
        // the steps.
        Vapour.DrawCloud(canvas, SKRect.Create(window.Left - 84, window.Bottom - 16, 230, 110), light, shade, 4);
        Vapour.DrawCloud(canvas, SKRect.Create(window.Right - 146, window.Bottom - 16, 230, 110), light, shade, 9);
    }

    /// <summary>Storm clouds behind glass.</summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Layers.Faded(canvas, .3f, () => Vapour.DrawCloud(
            canvas, Shapes.Box(field.MidX, field.Bottom - 50, field.Width * 1.4f, 260), Field.ColorAt(.5f),
            Field.Darkest, 3));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The wings go first so that the sign covers their roots: a wing 84 wide around a point 18
        // outside the box reaches 24 into it.
        Ornament.DrawPair(canvas, "feathered-wing", Shapes.Box(box.Right + 18, box.MidY - 10, 84, 84), box.MidX, Trim,
            isMirrored: true);
        Plaque.DrawDark(canvas, box, Cuts.Pointed(20), Trim, 6, Material.Sapphire);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        // The slab is 4 larger than the box and the dark plate 1 smaller, which leaves a marble
        // rim 5 wide.
        Piece.Draw(canvas, box.Shrink(-4), Material.Marble, 4, 8);
        Plaque.DrawDark(canvas, box.Shrink(1), Cuts.Chamfered(8), Trim, 3, color);
    }

    /// <summary>A round shield with studs.</summary>
    public override void DrawMedallion(SKCanvas canvas, SKPoint center, float radius, Material color)
    {
        var box = Shapes.Square(center, radius);
        // Runs along the middle of the rim, which is 14 wide. For a radius of 50 the rim spans 36
        // to 50 and the studs sit at 43.
        using var studs = Shapes.Circle(center, radius - 7);
        Plaque.Draw(canvas, box, Cuts.Oval, Material.Marble, 14, () => Plaque.FillWithRays(canvas, box, color));
        Tubes.DrawBeads(canvas, studs, 3.6f, 24, Trim);
    }

    private void DrawPediment(SKCanvas canvas, SKRect beam)
    {
        float foot = beam.Top - 6, peak = beam.Top - 66;
        using var gable = Shapes.Polygon(new(beam.Left, foot), new(beam.MidX, peak), new(beam.Right, foot));
        // The same lines as the gable but left open at the foot, so the cornice and its beads
        // follow only the two slopes. The beam is drawn later and covers their lower ends.
        using var slopes = Shapes.FromSvg($"M{beam.Left} {foot}L{beam.MidX} {peak}L{beam.Right} {foot}");
        using var cornice = Shapes.Thicken(slopes, 14);
        Piece.Draw(canvas, gable, Field.Darker(.14f), 1);
        Piece.Draw(canvas, cornice, Stone, 4);
        Tubes.DrawBeads(canvas, slopes, 3, 16, Trim);
        Piece.Draw(canvas, beam, Stone, 4);
        DrawKeys(canvas, SKRect.Inflate(beam, -8, -9));
        Piece.Draw(canvas, beam.Above(9, 8), Stone, 3);
    }

    private void DrawKeys(SKCanvas canvas, SKRect band)
    {
        using var ground = Paints.Fill(Field.ColorAt(.22f));
        using var gold = Paints.Stroke(Trim.ColorAt(.68f), 2.4f);
        canvas.DrawRect(band, ground);
        // The count is cut down to a whole number, and the keys then stretch to fill the band. A
        // band 260 wide gives 10 keys that share the 252 left by the margin, 25.2 each. Each key's
        // lowest line runs the full width of its cell, which joins it to the next.
        foreach (var cell in band.Shrink(4).Split((int)(band.Width / 25)))
        {
            using var key = Shapes.Stretch("M100 100H0V0H74V64H36V34", cell);
            canvas.DrawPath(key, gold);
        }
    }

    private void DrawVolute(SKCanvas canvas, SKPoint center)
    {
        // The ring's inner radius of 6 is smaller than the ball's 7, so the gold covers the ball's
        // edge without a gap.
        using var scroll = Shapes.Ring(center, 10, 6);
        Piece.DrawBall(canvas, center, 7, Stone);
        Piece.Draw(canvas, scroll, Trim, 2);
    }
}
