/*
 * Draws a chest closed, open, or as separate lid, body and coins, from one box that stands for the
 * closed chest. LidOf and BodyOf divide that box, and the drawing methods call them on the box
 * they receive, so callers pass the whole box and not a half. Depth comes from the order of
 * painting alone. Details are measured in units of a hundredth of the width, so a taller box
 * doesn't thicken the metal.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.House;

/// <summary>
/// An enamelled chest with metal bands. Its two halves are drawn apart, so that a figure can lift the lid.
/// </summary>
public sealed record Coffer(Material Enamel, Material Metal)
{
    /// <summary>The lid's share of the height.</summary>
    private const float LidShare = .46f;

    public static SKRect LidOf(SKRect box) => box with { Bottom = box.Top + box.Height * LidShare };

    /// <summary>
    /// Starts exactly where LidOf ends: a box from 0 to 100 gives a lid from 0 to 46 and a body
    /// from 46 to 100.
    /// </summary>
    public static SKRect BodyOf(SKRect box) => box with { Top = box.Top + box.Height * LidShare };

    public void Draw(SKCanvas canvas, SKRect box)
    {
        DrawBody(canvas, box);
        DrawLid(canvas, box);
    }

    /// <summary>The lid stands ajar on a heap of coins.</summary>
    public void DrawOpen(SKCanvas canvas, SKRect box)
    {
        // The open chest keeps within the box by being a fifth lower. For a box from 0 to 100,
        // lower runs from 20 to 100 and lifted from 0 to 80, so the lid ends at 36.8, the body
        // begins at 56.8, and a gap of 20 is left for lining and coins.
        var lower = box with { Top = box.Top + box.Height * .2f };
        Rays.DrawGlow(canvas, new SKPoint(box.MidX, BodyOf(lower).Top), box.Width * .5f, SKColor.Parse("#ffe890"));
        var lifted = SKRect.Create(box.Left, box.Top, box.Width, lower.Height);
        // The lining reaches 2 units under the lid and 4 under the body, which are painted later
        // and hide its edges.
        using var lining = Shapes.Stretch("M0 0H100L92 100H8Z", new SKRect(
            box.Left + 2, LidOf(lifted).Bottom - 2, box.Right - 2, BodyOf(lower).Top + 4));
        Piece.Draw(canvas, lining, Enamel.Darker(.36f), 3);
        DrawLid(canvas, lifted);
        DrawCoins(canvas, lower);
        // The body comes last, so that its rim covers the lower parts of the coins.
        DrawBody(canvas, lower);
    }

    /// <summary>They lie behind the rim, and show when the lid lifts.</summary>
    public static void DrawCoins(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width * .085f, rim = BodyOf(box).Top;
        foreach (float place in (float[])[.27f, .73f, .42f, .58f, .16f, .84f, .5f, .34f, .66f])
        {
            // Coins near the middle rise higher, which makes the heap: at .42 the centre is 1.09
            // radii above the rim, at .16 just .42. The last three places form a low front row, at
            // .5 only .3 radii up. They are matched by value, so a place changed in the list must
            // be changed here too.
            float lift = (.5f - Math.Abs(place - .5f)) * (place is .5f or .34f or .66f ? .6f : 2.6f);
            CoinArt.Draw(canvas, new SKPoint(box.Left + box.Width * place, rim - radius * lift), radius);
        }
    }

    public void DrawBody(SKCanvas canvas, SKRect box)
    {
        var body = BodyOf(box);
        float unit = box.Width / 100;
        Piece.Draw(canvas, SKRect.Inflate(body, -3 * unit, 0), Enamel.Darker(.08f), 5 * unit, 4 * unit);
        // The bands go on before the two metal edges, which cover their ends.
        DrawBands(canvas, body, unit);
        Piece.Draw(canvas, new SKRect(body.Left, body.Bottom - 9 * unit, body.Right, body.Bottom), Metal,
            3 * unit, 3 * unit);
        Piece.Draw(canvas, new SKRect(body.Left, body.Top, body.Right, body.Top + 6 * unit), Metal,
            2.5f * unit, 2 * unit);
        var plate = Shapes.Box(body.MidX, body.Top + 14 * unit, 24 * unit, 27 * unit);
        using var shield = Cuts.Shield(plate);
        Piece.Draw(canvas, shield, Metal, 3 * unit);
        Gem.Draw(canvas, plate.Center(), 6.5f * unit, 6, Enamel);
    }

    public void DrawLid(SKCanvas canvas, SKRect box)
    {
        var lid = LidOf(box);
        float unit = box.Width / 100;
        using var dome = Shapes.Stretch("M0 100V62Q0 0 20 0H80Q100 0 100 62V100Z", SKRect.Inflate(lid, -2 * unit, 0));
        Piece.Draw(canvas, dome, Enamel, 11 * unit);
        DrawBands(canvas, lid with { Top = lid.Top - unit }, unit);
        Piece.Draw(canvas, new SKRect(lid.Left, lid.Bottom - 7 * unit, lid.Right, lid.Bottom), Metal,
            2.5f * unit, 2 * unit);
        Piece.Draw(canvas, Shapes.Star, Shapes.Square(new SKPoint(lid.MidX, lid.MidY - 3 * unit), 10 * unit),
            Metal, 3 * unit);
    }

    /// <summary>
    /// Measured from the sides, which lid and body have in common, so the bands of both halves line
    /// up.
    /// </summary>
    private void DrawBands(SKCanvas canvas, SKRect half, float unit)
    {
        foreach (float x in (float[])[half.Left + 22 * unit, half.Right - 22 * unit])
        {
            Piece.Draw(canvas, Shapes.Box(x, half.MidY, 11 * unit, half.Height), Metal, 3 * unit, 3 * unit);
            Piece.DrawBall(canvas, new SKPoint(x, half.MidY - 2 * unit), 2 * unit, Metal.Darker(.15f));
        }
    }
}
