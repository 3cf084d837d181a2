using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.Bowl;

/// <summary>What leaps out of a bowl when it bursts, each thing in an arc of its own.</summary>
internal static class Leaps
{
    private const int Count = 12;

    /// <summary>Tracks for the clip of the burst.</summary>
    public static readonly string Tracks = string.Concat(Enumerable.Range(0, Count).Select(thing =>
    {
        float x = (thing * 5 % Count - 5.5f) * 62, rise = 170 + thing * 7 % 5 * 50, start = .26f + thing * .02f;
        return FormattableString.Invariant($"""
            spray{thing}.alpha 0:0 {start:0.00}:0 {start + .02f:0.00}:1 {start + .42f:0.00}:1 {start + .5f:0.00}:0
            spray{thing}.move {start:0.00}:0,0 {start + .2f:0.00}:{x * .55f:0},{-rise}~out {start + .5f:0.00}:{x},260~in
            spray{thing}.rotate {start:0.00}:0 1:{x * 2}~linear

            """);
    }));

    /// <param name="mouth">Its height above the bowl's foot.</param>
    /// <param name="thingOf">Takes the number of one.</param>
    public static IEnumerable<Limb> From(float mouth, Func<int, Motif> thingOf) =>
        Enumerable.Range(0, Count).Select(thing =>
        {
            var box = Shapes.Box(0, -mouth, 66, 58);
            return new Limb("spray" + thing, box, canvas => thingOf(thing).Draw(canvas, box)).Hidden();
        });

    /// <summary>A star that twinkles on the bowl.</summary>
    public static Limb Glint(string name, float x, float y) =>
        new(name, Shapes.Box(x, y, 60, 60),
            canvas => Rays.DrawSparkle(canvas, new SKPoint(x, y), 30)) { AddsLight = true, IsHidden = true };
}
