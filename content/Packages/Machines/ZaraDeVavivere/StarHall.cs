using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Stars;

namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

/// <summary>The casino's hall: a wall of neon stars, one within the other, over a polished chequered floor.</summary>
/// <param name="Wall">The colour of its lacquer where the light falls on it.</param>
/// <param name="Tube">Takes turns with <paramref name="OtherTube"/>.</param>
internal sealed record StarHall(string Wall, SKColor Tube, SKColor OtherTube)
{
    /// <summary>Where the wall meets the floor, as a share of the screen's height.</summary>
    private const float Horizon = .66f;

    private const int FloorRows = 9;

    public void Paint(Scenery scenery) => scenery
        .Sky("#080204", Wall, Wall, "#080204")
        .Blurred(2, far => far.Paint(DrawStars))
        .Paint(DrawFloor)
        .Haze(Horizon, .07f, Tube.Fade(.45f).ToString())
        .Paint(DrawPendants)
        .Vignette("#70000000");

    private void DrawStars(SKCanvas canvas, SKRect screen)
    {
        for (int ring = 0; ring < 14; ring++)
        {
            float size = screen.Height * (.9f + ring * .23f);
            using var star = ClassicArt.StarShape(Shapes.Box(screen.Width * .43f, screen.Height * .44f, size, size));
            using var glow = Paints.Soften(Paints.Stroke(Tube.Fade(.3f), 22), 9);
            using var tube = Paints.Stroke((ring % 2 == 0 ? Tube : OtherTube).Fade(.7f), 4);
            canvas.DrawPath(star, glow);
            canvas.DrawPath(star, tube);
        }
    }

    private void DrawFloor(SKCanvas canvas, SKRect screen)
    {
        float top = screen.Height * Horizon;
        using var dark = Paints.Fill(SKColor.Parse("#0a0406"));
        using var light = Paints.VerticalGradient(
            top, screen.Bottom, Colors.Mix(SKColors.Black, Tube, .6f), SKColor.Parse("#f8ecd0"),
            SKColor.Parse("#c8b898"));
        canvas.DrawRect(screen with { Top = top }, dark);
        for (int row = 0; row < FloorRows; row++)
        {
            for (int column = -24 + row % 2; column < 24; column += 2)
            {
                using var tile = Shapes.Polygon(
                    Corner(column, row), Corner(column + 1, row), Corner(column + 1, row + 1), Corner(column, row + 1));
                canvas.DrawPath(tile, light);
            }
        }
        using var skirting = Shapes.Sag(new SKPoint(screen.Left, top), new SKPoint(screen.Right, top), 0);
        Neon.Draw(canvas, skirting, OtherTube, 4);

        // The nearest row is three times the size of the farthest.
        SKPoint Corner(int column, int row)
        {
            float nearness = 1 / (3 - 2f * row / FloorRows);
            return new(screen.MidX + column * 150 * nearness, top + (screen.Bottom - top) * (nearness * 3 - 1) / 2);
        }
    }

    /// <summary>Three stars on cords fill the room to the right of the jackpots.</summary>
    private static void DrawPendants(SKCanvas canvas, SKRect screen)
    {
        using var cord = Paints.Stroke(Material.Gold.ColorAt(.5f), 2);
        foreach (var (x, y, size) in ((float, float, float)[])[(580, .56f, 116), (608, .38f, 84), (566, .22f, 100)])
        {
            var box = Shapes.Box(screen.MidX + x, screen.Height * y, size, size);
            canvas.DrawLine(box.MidX, screen.Top, box.MidX, box.MidY, cord);
            NeonSigns.DrawStar(canvas, box);
        }
    }
}
