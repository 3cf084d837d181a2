/*
 * Builds a raccoon in front of a cabinet's tile, and holds the script of his win. Limbs puts the
 * tile, with the striped shirt from DrawShirt, behind a head on which the face, ears and cap hang.
 * The tile, the flash and the loot have no parent, so they stay put when the head turns. The names
 * in Acts have to match those in Limbs.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>The best paying symbol: a raccoon who has an eye on the vault, and winks when he gets his share.</summary>
internal static class Burglar
{
    /// <summary>
    /// The wink lasts from .62 to .8 of 2.9 seconds, about half a second. The lifted cap, the wider
    /// grin, the grown loot and the flash are timed around it, so a shift of the wink means a shift
    /// of their keys too. Head, cap, grin and loot are back in their resting pose by the end.
    /// </summary>
    public const string Acts = """
        anim burglar_win 2.9
          head.scale    0:1 .08:1.16~out .9:1.16 1:1
          head.rotate   0:0 .14:-9 .24:-9 .34:9 .44:9 .56:0 .66:-7 .8:-7 .92:0
          pupils.move   0:0,0 .1:-6,0 .24:-6,0 .3:3,0 .44:3,0 .52:0,0
          wink.alpha    .6:0 .62:1 .8:1 .82:0
          ear_l.rotate  wave 0 -16 5
          ear_r.rotate  wave 0 16 5
          cap.move      .5:0,0 .6:0,-14~out .72:0,0~in
          cap.rotate    .5:0 .6:-12 .72:0
          grin.scale    .5:1 .6:1.2,1.35 .85:1.2,1.35 .95:1
          loot.move     0:0,0 .12:0,-10 .2:0,0 .28:0,-10 .36:0,0 .6:-2,-16~out .85:-2,-16 1:0,0
          loot.scale    .5:1 .62:1.5~out .85:1.5 1:1
          flash.alpha   .54:0 .62:1 .85:1 .95:0
          flash.rotate  0:0 1:200~linear
        """;

    private static readonly SolidStyle Fur =
        new(Material.Enamel("#1c1c2c", "#484c64", "#7c849c", "#a8b0c4", "#ccd2e0", "#eef0f8"))
    {
        Bevel = 18,
        OutlineWidth = 2,
    };

    private static readonly SolidStyle White = new(Material.Pearl.Darker(-.25f)) { Bevel = 6, OutlineWidth = 1 };
    private static readonly SolidStyle Black = new(Material.Ebony) { Bevel = 4, OutlineWidth = .6f };
    private static readonly SolidStyle Wool =
        new(Material.Sapphire.WithGrain(Grain.Cloth)) { Bevel = 9, OutlineWidth = 1.8f };

    /// <summary>
    /// Only the tile needs the cabinet; the raccoon looks the same in front of any.
    /// </summary>
    public static Limb[] Limbs(Cabinet cabinet)
    {
        var tile = Piggy.Cell.Shrink(4);
        // Hangs on the head by its root. The mirrored ear gets the opposite angles in the act, so
        // that both move symmetrically.
        var ear = new Limb("ear_l", ("M-42 -12 Q-60 -30 -52 -48 Q-32 -48 -22 -30Z", Fur with { Bevel = 5 }))
            .With(Rig.Paint("#30283c", "M-42 -22 Q-52 -32 -48 -42 Q-37 -40 -32 -30Z")).On("head", -34, -22);
        // Back to front. The wink is a patch of fur with a closed lid, slightly larger than the
        // white of the right eye, and has to come after the pupils and brows to cover them. It is
        // hidden until an act gives it an alpha. The pupils sit 3 to the right of the middle of
        // the eyes, so at rest he squints towards the loot.
        return
        [
            new Limb("tile", tile, canvas =>
            {
                // The cabinet draws its tiles for the symbols' common size, which is larger than a cell here.
                float scale = Piggy.Cell.Height / SymbolArt.Size;
                // The box below is divided by the same factor, so the tile still ends up as large
                // as the limb.
                canvas.Scale(scale);
                // The shirt is painted from within DrawTile on the scaled canvas, so its
                // coordinates are in the symbols' common size and not in that of a cell.
                cabinet.DrawTile(canvas, Shapes.Box(0, 0, tile.Width / scale, tile.Height / scale), Material.Ruby, () =>
                    DrawShirt(canvas));
            }),
            ear,
            ear.Mirror("ear_r"),
            new Limb("head",
                ("M0 -38 C26 -38 42 -24 46 -6 L58 10 L49 11 L53 20 "
                    + "C36 28 20 40 0 40 C-20 40 -36 28 -53 20 L-49 11 L-58 10 L-46 -6 C-42 -24 -26 -38 0 -38Z", Fur),
                ("M0 -12 C14 -26 40 -20 46 6 C36 18 14 12 0 4 C-14 12 -36 18 -46 6 C-40 -20 -14 -26 0 -12Z", Black),
                ("M0 2 C14 2 26 14 26 24 C22 36 10 39 0 39 C-10 39 -22 36 -26 24 C-26 14 -14 2 0 2Z", White),
                (Oval(-20, -4, 10, 9), White),
                (Oval(20, -4, 10, 9), White),
                (Oval(0, 11, 8, 5.5f), Black)).On(null, 0, 36),
            new Limb("pupils", new SKRect(-24, -10, 30, 4),
                Rig.Paint("#140c1c", Oval(-17, -3, 5, 5.5f), Oval(23, -3, 5, 5.5f)))
                .With(Rig.Paint("#ffffff", Oval(-18.5f, -5, 1.8f, 1.8f), Oval(21.5f, -5, 1.8f, 1.8f))).On("head"),
            new Limb("brows", new SKRect(-34, -17, 34, -4),
                Rig.Paint("#1c1c28", "M-33 -16 L-7 -16 L-7 -7Z", "M33 -16 L7 -16 L7 -7Z")).On("head"),
            new Limb("wink", new SKRect(8, -16, 34, 8), Rig.Paint("#1c1c28", Oval(20, -4, 12, 11)))
                .With(Rig.Paint("#ffffff", Thick("M12 -1 Q20 -8 29 -1", 2.4f))).On("head").Hidden(),
            new Limb("grin", new SKRect(-18, 18, 20, 34),
                Rig.Paint("#300814", "M-17 21 Q2 26 19 18 Q14 34 0 33 Q-12 33 -17 21Z"))
                .With(Rig.Paint("#ffffff", "M-14 23 Q2 27 16 21 L14 26 Q2 31 -12 26.5Z"))
                .With(Rig.Paint("#ffc820", "M5 24.6 L10 23.4 L10 27.6 L5 28.8Z")).On("head", 0, 22),
            new Limb("cap", ("M-32 -30 C-30 -62 30 -62 32 -30Z", Wool),
                (Thick("M-31 -28 Q0 -37 31 -28", 10), Wool with { Bevel = 4 }))
                .On("head", 0, -30),
            Rig.Flash("flash", 45, 37, 50),
            new Limb("loot", Shapes.Box(45, 37, 38, 38), canvas =>
                Gem.Draw(canvas, new SKPoint(45, 37), 17, 8, Material.Aqua)),
        ];
    }

    private static void DrawShirt(SKCanvas canvas)
    {
        using var shirt = Shapes.FromSvg("M-74 96 Q-70 40 0 36 Q70 40 74 96Z");
        Solid.Draw(canvas, shirt, White with { Bevel = 14, OutlineWidth = 2.5f });
        // The stripes run from -80 to 80 while the shirt ends at 74 on either side; the clip cuts
        // them off at its edge.
        Layers.Clipped(canvas, shirt, () =>
            Rig.Paint("#20202c", Thick("M-80 44 Q0 72 80 44", 9), Thick("M-80 64 Q0 88 80 64", 9))(canvas));
    }
}
