/*
 * Draws loudspeakers into whatever box they are given. DrawWithKnobs cuts a head off the top of
 * its box and hands the rest to DrawBox, which lays cloth, mesh and piping over the case and then
 * has DrawCone fill each bay. The order of the calls decides what covers what. Vinyl is shared
 * with the ring in Concert, so a change to it shows there too.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.DederaVere;

/// <summary>Loudspeakers: on the stage, in the cabinet's corners and as a symbol.</summary>
internal static class Amplifier
{
    public static readonly Material Vinyl = Material.Ebony.Darker(.16f) with { Highlight = .35f, Reflection = .06f };

    /// <summary>A box with as many cones as fit, each in a ring of light.</summary>
    public static void DrawBox(SKCanvas canvas, SKRect box, Material light, int across = 1, int down = 1)
    {
        // One hundredth of the shorter side, so the trim grows with the box: at 130 by 130 it is
        // 1.3 and the piping 1.82 wide.
        float unit = Math.Min(box.Width, box.Height) / 100;
        var cloth = box.Shrink(7 * unit);
        using var dark = Paints.Fill(light.ColorAt(.05f));
        using var piping = Paints.Stroke(Material.Silver.ColorAt(.6f), 1.4f * unit);
        Piece.Draw(canvas, box, Vinyl, 4 * unit, 5 * unit);
        canvas.DrawRect(cloth, dark);
        DrawMesh(canvas, cloth, 5 * unit, .5f);
        canvas.DrawRoundRect(cloth, 3 * unit, 3 * unit, piping);
        foreach (var bay in cloth.Split(across, down))
        {
            DrawCone(canvas, bay.Center(), Math.Min(bay.Width, bay.Height) * .44f, light);
        }
        foreach (var corner in box.Shrink(4.5f * unit).Corners())
        {
            Piece.DrawBall(canvas, corner, 3.6f * unit, Material.Chrome);
        }
    }

    /// <summary>A box under a panel of knobs.</summary>
    public static void DrawWithKnobs(SKCanvas canvas, SKRect box, Material light, int across = 2, int down = 1)
    {
        // The head's height follows the width: a box of 130 by 156 gives 28.6 to the knobs and
        // leaves 127.4 for the cones. The box must be higher than .22 of its width, or nothing is
        // left for them.
        var head = box with { Bottom = box.Top + box.Width * .22f };
        var panel = head.Shrink(head.Height * .2f);
        DrawBox(canvas, box with { Top = head.Bottom }, light, across, down);
        Piece.Draw(canvas, head, Vinyl, 3, 4);
        Piece.Draw(canvas, panel, Material.Gold, 2, 2);
        foreach (var (index, knob) in panel.Split(6).Index())
        {
            Piece.DrawBall(canvas, knob.Center(), knob.Height * .3f, index == 5 ? Material.Ruby : Material.Ebony);
        }
    }

    public static void DrawMesh(SKCanvas canvas, SKRect area, float spacing, float strength)
    {
        using var thread = Paints.Stroke(SKColors.Black.Fade(strength), spacing * .22f);
        using var clip = Shapes.Rectangle(area);
        Layers.Clipped(canvas, clip, () =>
        {
            // Threads slant by the area's full height, so they start that far to its left;
            // otherwise the left corners would stay bare. The clip cuts off what sticks out. The
            // spacing must be above zero, or the loop never ends.
            for (float x = area.Left - area.Height; x < area.Right; x += spacing)
            {
                canvas.DrawLine(x, area.Top, x + area.Height, area.Bottom, thread);
                canvas.DrawLine(x, area.Bottom, x + area.Height, area.Top, thread);
            }
        });
    }

    private static void DrawCone(SKCanvas canvas, SKPoint middle, float radius, Material light)
    {
        using var rim = Shapes.Circle(middle, radius * .92f);
        using var paper = Paints.RadialGradient(
            middle, radius, SKColors.Black, SKColors.Black, light.ColorAt(.2f), SKColor.Parse("#4a4660"),
            SKColors.Black);
        canvas.DrawCircle(middle, radius, paper);
        // Cones with a radius below 20 keep a tube 1.2 wide instead of an ever thinner one.
        Neon.Draw(canvas, rim, light.ColorAt(.62f), Math.Max(1.2f, radius * .06f));
        Piece.DrawBall(canvas, middle, radius * .3f, Material.Iron);
    }
}
