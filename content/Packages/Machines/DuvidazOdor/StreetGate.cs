using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>A street gate: lacquered posts on stone drums, under painted beams and a roof of glazed tiles.</summary>
internal sealed record StreetGate(Material Lacquer, Material Tiles, Material Silk) : Cabinet(Material.Gold, Silk)
{
    private const float PostWidth = 34;
    private const float BeamHeight = 20;

    /// <summary>How high the board is that hangs between the posts over the window.</summary>
    public float Board { get; init; }

    public override SKSize Reach => new(124, 96 + Board);

    public override Cut Cut => Cuts.Notched(9);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var gate = window with { Top = window.Top - Board };
        var roof = Shapes.Box(gate.MidX, gate.Top - BeamHeight - 26, gate.Width + 2 * PostWidth + 150, 62);
        if (Board > 0)
        {
            Piece.Draw(canvas, gate with { Bottom = window.Top }, Material.Ebony.Darker(-.04f), 5, 2);
        }
        DrawBeam(canvas, window.Below(18, PostWidth + 4));
        foreach (var post in gate.Flanks(PostWidth))
        {
            Posts.DrawBanded(canvas, post, Lacquer, Material.Gold, .04f, .1f, .9f, .96f);
        }
        DrawBeam(canvas, gate.Above(BeamHeight, PostWidth + 16));
        Roofs.DrawSwept(canvas, roof, Tiles, Material.Gold);
    }

    /// <summary>The ground of the pay table: silk with a woven pattern.</summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        Ornament.Repeat(canvas, "lotus", field, 64, Silk.ColorAt(.5f).Fade(.13f));
    }

    /// <summary>Painted in the colours of old gates, with a gilded edge.</summary>
    private void DrawBeam(SKCanvas canvas, SKRect box)
    {
        Piece.Draw(canvas, box, Glaze.Peacock.Darker(.1f), 4, 3);
        var field = SKRect.Inflate(box, -8, -5);
        int count = Math.Max(3, (int)(field.Width / 46) | 1);
        foreach (var (index, part) in field.Split(count).Index())
        {
            using var lozenge = Shapes.Stretch("M0 50L18 0H82L100 50L82 100H18Z", part.Shrink(1));
            Piece.Draw(canvas, lozenge, index % 2 == 0 ? Lacquer : Material.Gold, 2);
        }
    }
}
