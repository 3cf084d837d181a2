using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>What the machine's characters are put together with.</summary>
internal static class Rig
{
    /// <summary>Draws limbs in their own size and place, as one limb's picture.</summary>
    public static void Draw(SKCanvas canvas, IEnumerable<Limb> limbs) =>
        Puppet.DrawStill(canvas, Shapes.Box(0, 0, 1, 1), 1, limbs);

    public static Limb Of(string name, SKRect box, Motif motif) => new(name, box, canvas => motif.Draw(canvas, box));

    /// <summary>A burst of light, which only shows in the acts that give it an alpha.</summary>
    public static Limb Flash(string name, float x, float y, float radius)
    {
        var center = new SKPoint(x, y);
        return new Limb(name, Shapes.Square(center, radius), canvas =>
        {
            Rays.Draw(canvas, center, radius, 14, SKColor.Parse("#ffd860"));
            Rays.DrawGlow(canvas, center, radius * .8f, SKColor.Parse("#fff0b0"));
        })
        {
            AddsLight = true,
            IsHidden = true,
        };
    }

    /// <summary>Flat paint without volume: a glint, a blush or a line of a face.</summary>
    public static Action<SKCanvas> Paint(string color, params string[] outlines) => canvas =>
    {
        using var paint = Paints.Fill(SKColor.Parse(color));
        foreach (string outline in outlines)
        {
            using var path = Shapes.FromSvg(outline);
            canvas.DrawPath(path, paint);
        }
    };
}
