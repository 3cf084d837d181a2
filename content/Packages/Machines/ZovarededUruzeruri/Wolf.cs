/*
 * Draws a wolf's head with a neckerchief as one motionless Motif, from outlines listed back to
 * front. Nearly every outline describes just the half to the right of x = 0, and Both adds its
 * mirror image, so a change to one side changes the other. The styles build on one another: Dark
 * and Pale are copies of Fur, and single parts copy these again with another face or bevel.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

/// <summary>The wolf of the plains, with an outlaw's neckerchief. His fur holds up on a giant symbol.</summary>
internal static class Wolf
{
    /// <summary>
    /// Has to stay above Dark and Pale: static fields are initialised from top to bottom, and those
    /// two read this one.
    /// </summary>
    private static readonly SolidStyle Fur = new(
        Material.Matte(Grain.Plaster, "#0a0e1a", "#222c40", "#46566e", "#70849c", "#a0b4c8", "#dce8f4"))
    {
        Bevel = 13,
        OutlineWidth = 1.8f,
        OutlineColor = SKColor.Parse("#060810"),
    };

    private static readonly SolidStyle Dark = Fur with { Face = Fur.Face.Darker(.3f) };
    /// <summary>
    /// Keeps Fur's outline colour but replaces its face, so a new fur colour changes Dark and
    /// leaves the muzzle and cheeks as they are.
    /// </summary>
    private static readonly SolidStyle Pale =
        Fur with { Face = Material.Of("#e8e4e0") with { Highlight = .2f }, Bevel = 8, OutlineWidth = 1 };
    /// <summary>
    /// Base for the nose and pupils, and with other faces for the iris, the glint, the mouth and
    /// the tongue.
    /// </summary>
    private static readonly SolidStyle Ink = new(Material.Ebony) { Bevel = 3, OutlineWidth = 0 };
    /// <summary>
    /// Also used for the dots on the neckerchief, there without an outline.
    /// </summary>
    private static readonly SolidStyle Tooth = new(Material.Pearl.Darker(-.2f)) { Bevel = 2, OutlineWidth = .8f };
    private static readonly SolidStyle Cloth = new(Material.Ruby) { Bevel = 7, OutlineWidth = 1.6f };

    /// <summary>
    /// Half outlines start and end on x = 0, or the two sides would show a gap. The glints are
    /// placed by hand instead of through Both: at -27 and 23 each lies 2 to the left of its pupil
    /// at -25 and 25, so the light falls on both eyes from the same side. The ruff reaches 112
    /// across and 96 down, past the frame's 76 and 78.
    /// </summary>
    public static Motif Bust => Limb.Still(new SKRect(-76, -104, 76, 78), new Limb("wolf",
        (Both("M0 -40 L50 -44 L74 -18 L66 -18 L92 8 L80 9 L104 38 L90 37 L112 70 L98 68 L110 96 H0Z"), Dark),
        (Both("M12 -50 C16 -74 30 -94 48 -102 C62 -82 66 -52 56 -26Z"), Fur),
        (Both("M26 -50 C29 -68 36 -80 46 -88 C53 -72 53 -52 47 -34Z"),
            Dark with { Face = Material.Of("#7c5058"), Bevel = 8, OutlineWidth = .8f }),
        (Both("M24 -46 L33 -66 L34 -50 L42 -60 L42 -34Z"), Pale with { Bevel = 4 }),
        (Both("M0 -64 C22 -66 42 -54 54 -34 L66 -12 L60 -11 L76 8 L66 9 L78 28 L64 28 L66 44 L50 42 C40 58 20 "
            + "66 0 66Z"),
            Fur),
        (Both("M15 10 C24 -4 44 -8 60 -4 L70 9 L60 9 L71 26 L58 26 L60 41 L46 39 C36 54 20 62 0 62 V20Z"), Pale),
        (Both("M0 -62 C10 -60 15 -44 12 -26 C10 -14 12 -2 15 10 L0 16Z"), Dark with { Bevel = 9, OutlineWidth = 0 }),
        (Both("M7 -44 C14 -50 26 -46 31 -37 C24 -36 16 -34 11 -28Z"), Pale with { Bevel = 5, OutlineWidth = .6f }),
        (Both("M9 -8 Q20 -26 43 -24 Q40 -4 22 -1 Q12 -1 9 -8Z"), Ink),
        (Both("M14 -9 Q23 -21 38 -20 Q35 -7 23 -5 Q16 -5 14 -9Z"),
            Ink with { Face = Material.Of("#ffc020") with { Highlight = .5f } }),
        (Oval(-25, -13, 4, 6) + Oval(25, -13, 4, 6), Ink),
        (Oval(-27, -16, 2, 2) + Oval(23, -16, 2, 2), Ink with { Face = Material.Pearl.Darker(-.4f), Bevel = 1 }),
        (Both("M5 -12 C14 -28 32 -34 48 -31 L44 -22 C30 -24 18 -18 10 -6Z"), Dark with { Bevel = 5, OutlineWidth = 1 }),
        (Both("M0 34 Q14 42 31 31 C33 50 18 64 0 64Z"),
            Ink with { Face = Material.Lacquer.Darker(.35f), OutlineWidth = 1.4f }),
        (Both("M0 50 C8 46 15 50 14 56 C10 62 5 63 0 63Z"), Ink with { Face = Material.Rose, Bevel = 5 }),
        (Both("M15 36 L26 33 L21 51Z"), Tooth),
        (Both("M3 36 H9 L6 42Z"), Tooth),
        (Both("M12 62 L19 57 L15 47Z"), Tooth),
        (Both("M0 4 C10 4 15 12 21 18 C34 22 36 32 29 37 C18 43 8 40 0 36Z"),
            Pale with { Bevel = 10, OutlineWidth = 1.4f }),
        (Both("M0 6 C12 3 19 8 17 15 C14 23 5 27 0 27Z"), Ink with { Bevel = 7 }),
        (Thick("M0 26V36", 2.4f), Ink),
        (Oval(-18, 29, 1.3f, 1.3f) + Oval(18, 29, 1.3f, 1.3f) + Oval(-24, 32, 1.3f, 1.3f) + Oval(24, 32, 1.3f, 1.3f),
            Ink with { Bevel = 1 }),
        (Both("M0 72 C28 70 52 58 72 40 L84 56 C66 78 34 92 0 96Z"), Cloth),
        (Both(Oval(56, 66, 3.4f, 3.4f) + Oval(36, 76, 3.4f, 3.4f) + Oval(14, 82, 3.4f, 3.4f)),
            Tooth with { Bevel = 1, OutlineWidth = 0 })));
}
