/*
 * Draws a machine's surroundings in layers: the frame puts weed and coral behind the rocks and
 * sponges, shells and starfish before them, while reels and sign are painted by their own
 * overrides. Left and right share one loop body, in which side is -1 or 1 and mirrors the offsets.
 * Nothing is stored, so a repeated call with the same input gives the same picture.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.GoldFish;

/// <summary>Rounded reef rock around clear water, overgrown with coral, sponges and weed.</summary>
internal sealed record CoralArch(Material Rock) : Cabinet(Reef.Nacre, Material.Sapphire)
{
    public override SKSize Reach => new(90, 70);

    public override Cut Cut => Cuts.Round(22);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // These must come before the rocks, which then hide their feet.
        foreach (var (side, x) in ((int, float)[])[(-1, window.Left - 24), (1, window.Right + 24)])
        {
            Reef.DrawWeed(canvas, new SKPoint(x, window.MidY + 60), 130, Reef.Weed, 8);
            Reef.DrawCoral(canvas, new SKPoint(x - side * 6, window.Top + 10), 58, Reef.Coral, side * 8);
        }
        DrawRocks(canvas, window);
        // The starfish sit at different heights to break the symmetry: .3 + side * .08 gives .22
        // on the left and .38 on the right.
        foreach (var (side, x) in ((int, float)[])[(-1, window.Left - 24), (1, window.Right + 24)])
        {
            Reef.DrawSponges(canvas, new SKPoint(x + side * 6, window.Bottom - 30), 84, Reef.Sponge);
            Reef.DrawCoral(canvas, new SKPoint(x + side * 4, window.Bottom + 14), 76, Reef.Lilac, side * 10);
            Reef.DrawScallop(canvas, Shapes.Box(x - side * 30, window.Bottom + 6, 54, 36), Trim);
            Reef.DrawStarfish(
                canvas, new SKPoint(x, window.Top + window.Height * (.3f + side * .08f)), 23,
                Reef.Soft("#ff9020"), side * 20);
        }
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        using var shape = Shapes.Rectangle(reel);
        using var water = Paints.VerticalGradient(reel.Top, reel.Bottom, SKColor.Parse(Reels.Middle),
            SKColor.Parse(Reels.Edge));
        canvas.DrawRect(reel, water);
        // The ornament and the rays reach beyond the reel, so they are clipped to it. The rays
        // start 90 above its top, as light from the surface.
        Layers.Clipped(canvas, shape, () =>
        {
            Ornament.Paint(canvas, "algae", Shapes.Box(reel.MidX, reel.Bottom - 60, 170, 170),
                SKColors.White.Fade(.05f));
            Rays.Draw(canvas, new SKPoint(reel.MidX, reel.Top - 90), reel.Height, 22, SKColors.White.Fade(.2f), 4);
        });
        Piece.Sink(canvas, shape, 7, .35f);
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // Coral first, so that the plaque covers its inner ends; the starfish then lies on the
        // plaque's corner.
        Reef.DrawCoral(canvas, new SKPoint(box.Left + 12, box.MidY + 10), 56, Reef.Coral, -62);
        Reef.DrawCoral(canvas, new SKPoint(box.Right - 12, box.MidY + 10), 56, Reef.Lilac, 62);
        Plaque.DrawDark(canvas, box, Cuts.Round(34), Trim, 6, Material.Aqua);
        Reef.DrawStarfish(canvas, new SKPoint(box.Right - 10, box.Bottom - 8), 19, Reef.Soft("#ff9020"));
    }

    private void DrawRocks(SKCanvas canvas, SKRect window)
    {
        // The fixed seed keeps the stones the same on every redraw. Each stone takes two numbers,
        // first for its radius, 12 to 18, then for its shade, -.06 to .1.
        var random = new Random(5);
        using var line = Shapes.RoundRectangle(window.Shrink(-15), 18);
        using var lip = Shapes.Border(window.Shrink(-6), 10, 7);
        using var bed = Shapes.Thicken(line, 26);
        Piece.Draw(canvas, bed, Rock.Darker(.25f));
        foreach (var (place, _) in Shapes.Along(line, 25))
        {
            Piece.DrawBall(canvas, place, 12 + 6 * random.NextSingle(), Rock.Darker(.16f * random.NextSingle() - .06f));
        }
        // The lip comes last, to give the window a clean edge over the stones.
        Piece.Draw(canvas, lip, Trim, 3);
    }
}
