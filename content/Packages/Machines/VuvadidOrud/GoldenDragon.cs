/*
 * Draws a coiling dragon from vector shapes on a plane of 400 by 640, stretched to the box that is
 * asked for. Draw works from back to front: legs, pearl, tail tuft, body and finally the head, so
 * each part hides where the one before it is joined on. DrawLeg builds a leg from a single line,
 * and Hide and Head bring the styles for the body and the face. The styles are static fields that
 * build on one another, so they must stay above whatever uses them.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.VuvadidOrud;

/// <summary>The dragon in gold and red lacquer on the doors that close before the respins.</summary>
internal static class GoldenDragon
{
    /// <summary>
    /// The main gold. Pale and Hide are derived from it, so a change here also shows on the toes,
    /// the horns and the body.
    /// </summary>
    private static readonly SolidStyle Skin = new(Material.Gold.Darker(.1f) with { Highlight = .4f })
    {
        Bevel = 13,
        OutlineWidth = 2,
    };

    private static readonly SolidStyle Hair = new(Material.Lacquer)
    {
        Bevel = 6,
        Rim = Material.Gold,
        RimWidth = 1.6f,
        OutlineWidth = 1.4f,
    };

    /// <summary>
    /// A copy of Skin with another face and a flatter bevel; the outline width of 2 is carried
    /// over.
    /// </summary>
    private static readonly SolidStyle Pale = Skin with { Face = Material.Gold.Darker(-.14f), Bevel = 6 };
    private static readonly SolidStyle Ivory = new(Material.Pearl) { Bevel = 3, OutlineWidth = 1.2f };
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 1, OutlineWidth = 0 };
    /// <summary>
    /// The body takes Pale with a bevel of 5 in place of 6; the copy leaves Pale itself as it is
    /// for head and toes.
    /// </summary>
    private static readonly DragonHide Hide = new(Skin, Hair, Pale with { Bevel = 5 });

    /// <summary>In profile, looking to the right; the neck ends at (0, 0).</summary>
    private static readonly Limb Head = new("head",
    [
        .. ((string[])
        [
            "M10 -44C-20 -84 -60 -70 -92 -100", "M0 -30C-50 -56 -74 -26 -118 -46", "M-6 -8C-54 -18 -76 14 -122 2",
            "M-4 14C-44 22 -62 48 -106 48", "M4 30C-26 52 -36 78 -76 90", "M22 40C8 66 10 88 -20 112",
        ]).Select(curl => (Tapered(curl, 26, 38, 25, 1), Hair)),
        (Tapered("M16 -56C-4 -92 -44 -104 -76 -140", 18, 16, 12, 3), Pale),
        (Tapered("M-18 -96C-24 -122 -18 -136 -30 -154", 13, 9, 3), Pale),
        ("M40 -6L128 -16L122 26L60 44L20 30Z", Ink with { Face = Material.Lacquer.Darker(.36f), Bevel = 5 }),
        (Tapered("M46 22C74 26 88 4 112 8Q128 10 138 -2", 15, 14, 9, 2),
            Hair with { Face = Material.Rose, Rim = null }),
        ("M104 22L98 -2L114 18ZM82 30L78 10L92 26Z", Ivory),
        ("M2 22C28 20 42 18 52 26C74 32 96 30 114 16C122 10 130 18 126 30C116 52 84 58 56 54C32 52 12 44 -6 36Z", Skin),
        (Tapered("M78 52C72 72 82 80 70 98", 14, 10, 1), Hair),
        (Tapered("M54 52C44 70 50 84 34 100", 15, 11, 1), Hair),
        ("M124 -16L130 12L114 -12ZM104 -14L105 4L92 -9ZM84 -8L82 7L72 -5Z", Ivory),
        ("M-34 -10C-32 -48 2 -68 34 -62C50 -58 58 -46 74 -44C90 -42 96 -60 118 -58C140 -56 152 -38 147 -22C142 -9 128 "
            + "-10 116 -14C100 -18 92 -6 76 -6C62 -6 58 4 46 10C32 30 8 42 -16 36C-32 30 -36 10 -34 -10Z",
            Skin with { Bevel = 18 }),
        ("M122 -48C136 -50 144 -40 140 -30C132 -26 122 -32 122 -48Z", Pale),
        (Oval(134, -34, 4, 3), Ink),
        ("M64 -34Q78 -26 96 -36M66 -24Q80 -16 98 -26", new(Material.Lacquer) { Bevel = 1, OutlineWidth = 1 }),
        ("M24 -28Q40 -48 62 -32Q52 -16 30 -20Z", Ivory with { OutlineWidth = 2.4f }),
        (Oval(46, -30, 8, 8), Ink with { Face = Material.Lacquer, Bevel = 3 }),
        (Oval(47, -30, 3.4f, 6), Ink),
        (Tapered("M70 -36C56 -56 34 -56 20 -44C4 -34 -10 -44 -22 -60", 5, 15, 14, 1), Hair),
        (Tapered("M6 -2C-14 10 -24 0 -40 14", 12, 10, 1), Pale),
        (Tapered("M14 14C0 28 -14 24 -26 36", 11, 9, 1), Pale),
        (Tapered("M138 -24C178 -34 186 14 164 32S150 70 182 72", 8, 7, 5, 1.5f), Pale with { Bevel = 3 }),
    ]);

    /// <summary>It coils through a high box and reaches for a pearl.</summary>
    public static void Draw(SKCanvas canvas, SKRect box)
    {
        // Restore at the end undoes both moves and the scaling, so the caller's canvas comes back
        // as it was.
        canvas.Save();
        canvas.Translate(box.Left, box.Top);
        // Width and height are scaled separately. A box of 300 by 640 gives .75 and 1, which makes
        // the dragon narrower and turns circles into ovals; only a box of 5 to 8 keeps the
        // proportions.
        canvas.Scale(box.Width / 400, box.Height / 640);
        // The legs come before the body, which then covers their upper ends.
        DrawLeg(canvas, "M150 270Q60 300 84 372", 70);
        DrawLeg(canvas, "M206 524Q280 530 272 588", 40);
        DrawLeg(canvas, "M310 430Q400 450 372 524", 80);
        // This paw ends at (366, 268) and its claws point straight up, as y grows downwards. The
        // pearl's middle is 44 above it, so moving one means moving the other.
        DrawLeg(canvas, "M280 320Q370 330 366 268", -90);
        Rays.DrawGlow(canvas, new SKPoint(368, 218), 70, SKColor.Parse("#c0ffb060"));
        Piece.DrawBall(canvas, new SKPoint(368, 224), 25, Material.Pearl);
        // The tuft starts at (66, 600), where the line of the body ends, and is drawn first so
        // that the tail covers its root.
        Hide.DrawTuft(canvas, new SKPoint(66, 600), 76, 160);
        Hide.DrawBody(canvas,
            "M206 150C150 60 40 90 44 200C48 320 330 260 344 390C356 500 200 520 176 560Q140 620 66 600", 82, 22,
            isTurned: true);
        // Head has its neck at (0, 0), so this puts the neck close to the start of the body at
        // (206, 150). Drawn last, it covers the open end.
        canvas.Translate(222, 152);
        Head.Draw(canvas);
        canvas.Restore();
    }

    /// <param name="line">From the body to the paw.</param>
    /// <param name="reach">Where the claws point, in degrees; at 0 to the right.</param>
    private static void DrawLeg(SKCanvas canvas, string line, float reach)
    {
        using var way = Shapes.FromSvg(line);
        using var leg = Shapes.FromSvg(Tapered(line, 54, 40, 26));
        // The tenth point along the line serves as the elbow. ElementAt throws if there are fewer,
        // so a much shorter leg needs a smaller index.
        var (elbow, angle) = Shapes.Along(way, 8).ElementAt(9);
        var paw = way.LastPoint;
        // The two tufts point 70 and 110 degrees away from the direction of the leg, one on each
        // side of a right angle. The leg is drawn over their roots.
        foreach (int turn in (int[])[-70, -110])
        {
            using var tuft = Shapes.Place("M0 -.2Q.5 -.3 1 0Q.5 .2 0 .2Z", elbow, 50, angle + turn);
            Solid.Draw(canvas, tuft, Hair);
        }
        Solid.Draw(canvas, leg, Skin);
        // Four toes, 44 degrees apart, spread evenly around reach: at 70 they point to 4, 48, 92
        // and 136 degrees. The claw is 44 long, while the toe ends at .62 of 40, about 25, so the
        // tip of the claw shows beyond it.
        foreach (int finger in (int[])[-66, -22, 22, 66])
        {
            using var claw = Shapes.Place("M0 -.2C.4 -.4 .8 -.3 1 .14C.7 0 .4 .1 0 .24Z", paw, 44, reach + finger);
            using var toe = Shapes.Place("M0 -.3Q.5 -.42 .62 -.1Q.6 .2 0 .3Z", paw, 40, reach + finger);
            Solid.Draw(canvas, claw, Ivory);
            Solid.Draw(canvas, toe, Pale);
        }
        // The ball goes on last and hides where the four toes meet.
        Piece.DrawBall(canvas, paw, 17, Skin.Face);
    }
}
