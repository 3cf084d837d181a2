/*
 * Paints a cabinet in two materials, one for each Element. Most shapes span the full width and are
 * drawn twice through Element.DrawHalves, which clips each pass to its side of a middle line, so
 * both halves meet without separate outlines. Ornaments that belong to one side, such as flames
 * and crystals, are placed directly. Painting order does the layering: whatever grows out of the
 * frame or sign is drawn before the piece that hides its foot.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RevoRarEve;

/// <summary>A gate whose left half is burning rock and whose right half is ice.</summary>
internal sealed record TwinGate() : Cabinet(Material.Silver, Material.Violet.Darker(.14f))
{
    private const float Pillar = 30;
    private const float Beam = 14;

    private static readonly Material Cinder = Material.Matte(
        Grain.Cracked with { Contrast = -.42f }, "#0c0204", "#1e0808", "#34100c", "#6c1808", "#ff5a08", "#ffd040") with
    {
        FaceTone = .46f,
        Highlight = .1f,
    };

    public override SKSize Reach => new(124, 80);

    public override Cut Cut => Cuts.Chamfered(12);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // The pillars add 30 at the left and right, the beams only 14 above and below.
        var outer = SKRect.Inflate(window, Pillar, Beam);
        using var block = Cut(outer);
        using var opening = Shapes.Rectangle(window);
        using var inlay = Shapes.Border(window.Shrink(-5), 3, 6);
        using var gate = Shapes.Subtract(block, opening);

        // The fringe goes first because its spikes are rooted 14 inside the outer edge, where the
        // pillars then cover their feet.
        foreach (var element in Element.Both)
        {
            DrawFringe(canvas, element, outer);
        }
        Element.DrawHalves(canvas, window.MidX, element =>
        {
            Piece.Draw(canvas, gate, element.IsFire ? Cinder : Material.Ice, 7);
            Piece.Draw(canvas, inlay, element.Metal, 3);
        });
        // Painted after the gate, so the flames lick over the front of the left pillar, up to 16
        // inside the window.
        Vapour.DrawFlames(canvas, new SKRect(outer.Left - 56, outer.Bottom - 170, window.Left + 16, outer.Bottom + 8),
            Element.Fire.Bright);
        // The largest rock is last, in front of the gap between the two smaller ones.
        foreach (var (x, width, height) in ((float, float, float)[])[(-30, 40, 26), (30, 40, 28), (0, 52, 38)])
        {
            Piece.Draw(canvas, "M0 100L6 36L36 0L80 14L100 60L94 100Z",
                SKRect.Create(outer.Left - 4 + x - width / 2, outer.Bottom + 12 - height, width, height), Cinder, 8);
        }
        Crystals.DrawCluster(canvas, new SKPoint(outer.Right, outer.Bottom), 104, Element.Ice.Bright, 10);
        // A single gem on the seam, half in each element.
        Element.DrawHalves(canvas, window.MidX, element =>
            Gem.Draw(canvas, new SKPoint(window.MidX, window.Bottom + 8), 15, 6, element.Bright));
    }

    /// <summary>The light of each element falls in from its side.</summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        using var dark = Paints.Fill(SKColor.Parse("#120826"));
        canvas.DrawRect(field, dark);
        foreach (var element in Element.Both)
        {
            // Each light is centred .56 of the width from the middle, just outside the field, and
            // reaches .66. In a field 500 wide that is 280 and 330, so each crosses the middle by
            // 50 and the colours blend there.
            using var light = Paints.Light(
                new SKPoint(field.MidX + element.Side * field.Width * .56f, field.MidY + field.Height * .2f),
                field.Width * .66f,
                element.Deep.ColorAt(.56f).Fade(.62f));
            canvas.DrawRect(field, light);
        }
    }

    /// <summary>Smoked glass, through which the field glows.</summary>
    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        var edge = SKColor.Parse(Reels.Edge);
        var middle = SKColor.Parse(Reels.Middle);
        using var shape = Shapes.Rectangle(reel);
        // The middle colour is given twice, so that it holds between the two darker ends.
        using var glass = Paints.VerticalGradient(reel.Top, reel.Bottom, edge, middle, middle, edge);
        canvas.DrawRect(reel, glass);
        Piece.Sink(canvas, shape, 7, .4f);
    }

    public override void DrawSign(SKCanvas canvas, SKRect box) => Element.DrawHalves(canvas, box.MidX, element =>
    {
        var foot = new SKPoint(box.MidX + element.Side * (box.Width / 2 - 34), box.MidY);
        // The turns fan out around the sideways direction of each element. The longest spike comes
        // last, on top, and the plaque then covers their feet.
        foreach (var (turn, length) in ((float, float)[])[(-44, 74), (44, 74), (-22, 84), (22, 84), (0, 90)])
        {
            element.DrawSpike(canvas, foot, length, element.Side * 90 + turn);
        }
        // The field is painted for the whole box, but the clip of DrawHalves leaves only this
        // element's half of it.
        Plaque.Draw(canvas, box, Cuts.Pointed(20), element.Metal, 6, () => DrawField(canvas, box));
    });

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color) =>
        Element.DrawHalves(canvas, box.MidX, element =>
            Plaque.DrawDark(canvas, box, Cuts.Pointed(20), element.Metal, 5, color));

    public override void DrawButton(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawGlossy(canvas, box, Cuts.Pointed(22), Material.Gold, 6, color);

    /// <summary>Flames or shards grow out of the pillar and rise from its top.</summary>
    private static void DrawFringe(SKCanvas canvas, Element element, SKRect gate)
    {
        float edge = gate.MidX + element.Side * (gate.Width / 2 - 14);
        using var glow = Paints.Soft(element.Glow.Fade(.8f), 14);
        canvas.DrawRect(Shapes.Box(edge + element.Side * 10, gate.MidY, 40, gate.Height), glow);
        // Feet stand 24 apart and stop short of the bottom: a gate 480 high gets 19, the last 468
        // below its top.
        for (int step = 0; step * 24 < gate.Height - 40; step++)
        {
            var foot = new SKPoint(edge, gate.Top + 36 + step * 24);
            // Length, tilt and brightness repeat every three steps: 96, 81, 66 long at 24, 35, 46
            // degrees, from darker to lighter. Side turns the tilt outwards on both pillars.
            element.DrawSpike(
                canvas, foot, 96 - step % 3 * 15, element.Side * (24 + step % 3 * 11), .14f * (step % 3 - 1));
        }
    }
}
