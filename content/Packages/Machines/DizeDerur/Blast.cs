/*
 * Writes the script lines of an explosion that a larger clip takes in: its parts, which go above
 * the clip's anim line, and its tracks, which go below it. Both number the balls in the order of
 * Places(), which gives the same points at each call, so a ball's tracks fit its part. Times
 * within the explosion pass through At() to become shares of the whole clip.
 */
using Rovav.Content.Kit;
using static System.FormattableString;

namespace Rovav.Content.Packages.Machines.DizeDerur;

/// <summary>
/// An explosion for a clip: balls of fire burst out of an area, cool down to smoke and drift apart, and sparks fly.
/// </summary>
/// <param name="Area">What bursts.</param>
/// <param name="Start">As a share of the clip, at whose end the last smoke is gone.</param>
internal sealed record Blast(SKSize Area, int Balls, float Start)
{
    /// <summary>
    /// MoveBall divides by this, so the picture of the fire must be this wide.
    /// </summary>
    public const float BallSize = 360;
    private const int Sparks = 10;

    /// <summary>Their pictures are "fire", "spark" and the common glow.</summary>
    public string Parts => string.Concat(
        [
            .. Places().Select((place, index) => Invariant($"part ball{index} fire @{place.X:0},{place.Y:0}\n")),
            .. Enumerable.Range(0, Sparks).Select(index => Invariant($"part spark{index} spark add @{index},0\n")),
            "part flash glow add\n",
        ]);

    public string Tracks => string.Concat(
        [
            .. Places().Select(MoveBall),
            .. Enumerable.Range(0, Sparks).Select(MoveSpark),
            Invariant($"flash.scale 0:0 {At(0)}:0 {At(.1f)}:{Area.Width / 120:0.##},{Area.Height / 120:0.##}~out "),
            Invariant($"{At(.45f)}:0\n"),
        ]);

    /// <summary>
    /// The side of a square as large as the area, so balls and sparks grow with the area and not
    /// with its longer side.
    /// </summary>
    private float Reach => MathF.Sqrt(Area.Width * Area.Height);

    /// <summary>
    /// The head lies at the right end, so that MoveSpark's turn by the angle of flight makes it
    /// lead.
    /// </summary>
    public static void DrawSpark(SKCanvas canvas, SKRect box)
    {
        using var tail = Paints.RadialGradient(
            new SKPoint(box.Right - box.Height, box.MidY), box.Width, SKColors.White, Material.Fire.ColorAt(.7f),
            Material.Fire.ColorAt(.5f).Fade(0));
        Paints.Soften(tail, 1.5f);
        using var drop = Shapes.FromSvg("M0 12C75 8 126 0 141 5Q150 12 141 19C126 24 75 16 0 12Z", box.Shrink(4));
        canvas.DrawPath(drop, tail);
    }

    private string MoveBall(SKPoint place, int index)
    {
        // The outermost come out last.
        float start = .08f * (Balls - index) / Balls, turn = index * 47 % 360;
        // The balls share out the area: 13 of them in 1180 by 620 have a reach of 855 and a scale
        // of 2.3 * 855 / 3.61 / 360, about 1.5.
        float size = 2.3f * Reach / MathF.Sqrt(Balls) / BallSize;
        return Invariant($"""
            ball{index}.scale  0:0 {At(start)}:0 {At(start + .2f)}:{size:0.###}~out 1:{size * 1.35f:0.###}~out
            ball{index}.move   {At(start)}:{-.8f * place.X:0},{-.8f * place.Y:0} {At(start + .24f)}:0,0~out
            ball{index}.rotate 0:{turn} 1:{turn + (index % 2 == 0 ? 50 : -50)}~linear
            ball{index}.tint   {At(start + .16f)}:#ffffff {At(start + .36f)}:#f09858 {At(start + .56f)}:#8c4830 1:#3c2c28
            ball{index}.alpha  {At(start + .56f)}:1 1:0

            """);
    }

    private string MoveSpark(int index)
    {
        float angle = (index + .5f) * 360 / Sparks, far = index % 2 == 0 ? 1 : .78f;
        var way = SKPoint.Empty.Around(far, float.DegreesToRadians(angle));
        var end = new SKPoint(way.X * (Area.Width + Reach) / 2, way.Y * (Area.Height + Reach) / 2);
        return Invariant($"""
            spark{index}.rotate 0:{angle}
            spark{index}.scale  0:0 {At(.02f)}:0 {At(.12f)}:{Reach / 260:0.###} {At(.5f)}:{Reach / 600:0.###}
            spark{index}.move   {At(.02f)}:{end.X * .2f:0},{end.Y * .2f:0} {At(.5f)}:{end.X:0},{end.Y:0}~out
            spark{index}.alpha  {At(.3f)}:1 {At(.5f)}:0

            """);
    }

    /// <summary>
    /// With a start of .26, a share of .5 becomes .26 + .74 * .5 = .63, and 1 stays 1.
    /// </summary>
    private float At(float share) => MathF.Round(Start + (1 - Start) * share, 3);

    /// <summary>Spread like the seeds of a sunflower, the outermost first.</summary>
    private IEnumerable<SKPoint> Places() => Enumerable.Range(0, Balls).Reverse().Select(index =>
    {
        // The square root keeps the balls equally dense from the middle to the rim; steps of 2.4
        // radians, close to the golden angle, keep them from lining up in spokes.
        float far = MathF.Sqrt((index + .2f) / Balls), angle = index * 2.4f + 1;
        return new SKPoint(MathF.Cos(angle) * far * Area.Width * .46f, MathF.Sin(angle) * far * Area.Height * .46f);
    });
}
