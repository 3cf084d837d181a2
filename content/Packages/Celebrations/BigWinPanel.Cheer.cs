/*
 * Builds the BIG tier's scene and its two figures, one for each orientation. Cheer hands the same
 * Layout to BuildFigures and to Scene, so that the drawn board and the node for the digits agree
 * on their place. BuildFigures calls AddCheer back with a new FigureScript before it adds the
 * title, which puts all that AddCheer writes behind the letters. Shout and Echo draw the two
 * pictures there, both from the outline that Star makes.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Celebrations;

// BIG WIN: a shout in the middle of the screen, around which the machine is still seen.
internal sealed partial class BigWinPanel
{
    private GameObject Cheer()
    {
        var tier = WinTier.Big;
        var landscape = new Layout(new SKSize(620, 144), 78, new SKSize(552, 82), [(-76, 116)], 540, 14);
        var portrait = new Layout(new SKSize(590, 140), 92, new SKSize(524, 78), [(-60, 110)], 500, 14);
        BuildFigures(tier, landscape, "heng", script => AddCheer(script, tier, landscape));
        BuildFigures(tier, portrait, "shu", script => AddCheer(script, tier, portrait));
        return Scene(tier, landscape, portrait,
            Shade("shade", .5f),
            EffectNode("back_coins", Prefabs + "bigwin_cheer",
                Confetti(700, "#ff5a8c", 5), Confetti(700, "#5ad0ff", 5), Confetti(700, "#ffe05a", 5)).At(0, 330),
            // They shoot up from behind the board.
            Node("coin_effect_pos", 900, 240).Scaled(.6f).At(0, -40),
            light: .8f);
    }

    private void AddCheer(FigureScript script, WinTier tier, Layout layout)
    {
        // Follows the most that a title line may take, not the word itself: in landscape 540 *
        // 1.34 by 116 * 2.7, which is 723.6 by 313.2.
        var size = new SKSize(layout.TitleWidth * 1.34f, layout.Lines[0].Height * 2.7f);
        var place = new SKPoint(0, layout.Lines[0].Y + 4);
        // Later parts lie on top, so the echo has to come before the shout, and the board after
        // both.
        script.Add("echo", Echo(size), place);
        script.Add("shout", Shout(size), place);
        // Three cheers, and a breath.
        script.Move("shout", "rotate", (0, "-4"), (.3f, "0"));
        // The last key, at 1.4 of 2.4 seconds, equals the first, so each round rests for a second
        // and runs into the next without a jump.
        script.Repeat("shout", "scale", .1f, 2.4f,
            (0, "1"), (.12f, "1.07~out"), (.4f, "1"), (.52f, "1.07~out"), (.8f, "1"), (.92f, "1.12~out"), (1.4f, "1"));
        // Start and period are those of the shout, but the peaks come at .2, .6 and 1 instead of
        // .12, .52 and .92, so it answers each cheer .08 seconds later. Change the two together.
        script.Repeat("echo", "scale", .1f, 2.4f,
            (0, "1.06"), (.2f, "1.16~out"), (.4f, "1.06"), (.6f, "1.16~out"), (.8f, "1.06"), (1, "1.24~out"),
            (1.6f, "1.06"));
        AddBoard(script, AmountBoard(
            tier with { Frame = tier.Frame with { Width = 16, CornerRadius = 20, LampSpacing = 0 } },
            layout.Board.Width, layout.Board.Height), layout);
    }

    private Sprite Shout(SKSize size) => Ui($"celebration_shout_{size.Width}", size.Width, size.Height, canvas =>
    {
        using var star = Star(SKRect.Create(size).Shrink(16));
        // The star's box is shrunk by 16, which leaves room in the picture for a rim that reaches
        // 7 further.
        using var rim = Shapes.Grow(star, 7);
        Piece.Draw(canvas, rim, Material.Cream, 5);
        Layers.Clipped(canvas, star, () => Plaque.FillWithRays(canvas, SKRect.Create(size), Material.Amber));
    });

    private Sprite Echo(SKSize size) => Ui($"celebration_echo_{size.Width}", size.Width, size.Height, canvas =>
    {
        using var star = Star(SKRect.Create(size).Shrink(10));
        Piece.Draw(canvas, star, Material.Ruby, 5);
    });

    /// <summary>With points all around, as a loud word has in a comic.</summary>
    private static SKPath Star(SKRect box)
    {
        var corners = new SKPoint[36];
        for (int i = 0; i < corners.Length; i++)
        {
            // Even corners are points and odd ones notches: 1, .75, .9, .75 and so on. As 36 is a
            // multiple of 4, the pattern closes without a seam.
            float reach = i % 2 == 0 ? i % 4 == 0 ? 1 : .9f : .75f;
            float angle = (i + .5f) * MathF.Tau / corners.Length;
            corners[i] = new SKPoint(
                box.MidX + MathF.Cos(angle) * reach * box.Width / 2,
                box.MidY + MathF.Sin(angle) * reach * box.Height / 2);
        }
        return Shapes.Polygon(corners);
    }
}
