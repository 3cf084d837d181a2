/*
 * Draws the machine's frame, reel field, signs, buttons and tiles in timber and iron. The two
 * materials passed in colour the logs and crystals, which lets the themes share this code; iron
 * and dark wood go to the base class. DrawFrame works from the back: logs, then sill and lintel,
 * then straps, lanterns and crystals.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.DizeDerur;

/// <summary>
/// What holds a gallery up: logs and a lintel with iron straps, a lantern on each side, and crystals at their feet.
/// </summary>
internal sealed record PitProps(Material Timber, Material Crystal) : Cabinet(Material.Iron, Material.DarkWood)
{
    private const float Log = 40;

    public override SKSize Reach => new(126, 96);

    public override Cut Cut => Cuts.Chamfered(12);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var (left, right) = (window.Flanks(Log)[0], window.Flanks(Log)[1]);
        foreach (var log in (ReadOnlySpan<SKRect>)[left, right])
        {
            // Lengthened by 16 at both ends, where sill and lintel then cover the cuts.
            Posts.Draw(canvas, SKRect.Inflate(log, 0, 16), Timber);
        }
        Posts.Draw(canvas, window.Below(30, 58), Timber);
        Posts.Draw(canvas, window.Above(Log, 74), Timber);
        foreach (var log in (ReadOnlySpan<SKRect>)[left, right])
        {
            Tubes.DrawRivetedPlate(canvas, Shapes.Box(log.MidX, window.Top - Log / 2, Log + 26, Log + 10), Trim);
            Tubes.DrawRivetedPlate(canvas, Shapes.Box(log.MidX, window.Bottom + 14, Log + 18, 36), Trim);
            // Points away from the window, -1 for the left log and 1 for the right, so that one
            // set of offsets serves both sides.
            float side = log.MidX < window.MidX ? -1 : 1;
            // Lanterns need a tall window: one 300 high gets none, one 414 high does. They hang
            // from 5 to 79 below its top.
            if (window.Height > 320)
            {
                Explosives.DrawLantern(canvas, Shapes.Box(log.MidX + side * 44, window.Top + 42, 38, 74));
            }
            var foot = new SKPoint(log.MidX + side * 26, window.Bottom + 34);
            Crystals.DrawCluster(canvas, foot, 78, Crystal, side * 14);
            // The smaller cluster stands on the inner side of the log and leans the other way, -16
            // degrees against 14 on the right.
            Crystals.DrawCluster(canvas, new SKPoint(log.MidX - side * 30, foot.Y + 4), 44, Crystal, side * -16);
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        Walls.DrawPlanks(canvas, field, 54, Field.Darker(.2f));
        Rays.DrawGlow(canvas, field.Center(), field.Width * .55f, SKColor.Parse("#58ffa040"));
    }

    /// <summary>A board that hangs on two ropes.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        Plaque.Draw(canvas, box, Cut, Trim, 6, () => Walls.DrawPlanks(canvas, box, box.Height / 2, Field.Darker(.12f)));
        foreach (float x in (ReadOnlySpan<float>)[box.Left + 14, box.Right - 14])
        {
            Piece.DrawBall(canvas, new SKPoint(x, box.MidY), 5, Trim);
        }
    }

    public override void DrawButton(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawGlossy(canvas, box, Cuts.Chamfered(16), Material.Brass, 6, color);

    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cut, Timber, 9, () =>
        {
            // The rays have to go first; after the picture they would cover it.
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });
}
