/*
 * Draws the potion jars and the bonus flask in layers. DrawJar paints the glass, monster and
 * fittings, DrawPotion the liquid, and DrawLabel the name plate; they are separate so that a
 * caller can leave out the potion or choose the lamps, and FullJar shows the order in which they
 * go together. Jar parts use fixed coordinates around the origin, so the canvas has to be moved to
 * the jar's middle first. Flask returns limbs instead of painting, with a hidden liquid for each
 * brew.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>The jars and the flask. A jar is measured from its middle, with y downwards.</summary>
internal static class Glassware
{
    public const float JarWidth = 224;
    public const float JarHeight = 300;
    /// <summary>
    /// Close to the middle of the iron foot, which runs from 62 to 104.
    /// </summary>
    public const float LampY = 82;

    /// <summary>What the potion fills.</summary>
    public static readonly SKRect Inside = new(-76, -104, 76, 62);

    /// <summary>The glass with its sleeping monster, its lid and its foot.</summary>
    /// <param name="lamps">Where the sockets of its lamps are.</param>
    public static void DrawJar(SKCanvas canvas, Brew brew, IEnumerable<float> lamps)
    {
        // A negative shrink widens the box, so the glass lies 6 outside the potion on each side.
        var glass = Inside.Shrink(-6);
        using var outline = Shapes.RoundRectangle(glass, 14);
        using var murk = Paints.RadialGradient(glass.Center(), 130, brew.Color.ColorAt(.36f), brew.Color.ColorAt(.06f));
        using var edge = Paints.Stroke(SKColor.Parse("#c0d8ffff"), 3);
        Rays.DrawGlow(canvas, glass.Center(), 112, brew.Glow);
        canvas.DrawPath(outline, murk);
        // The clip keeps the monster and the shading within the rounded glass. The edge is stroked
        // after it, so its full width shows.
        Layers.Clipped(canvas, outline, () =>
        {
            Monsters.Face(brew.Monster()).Draw(canvas, Shapes.Box(0, -18, 152, 152));
            Posts.Round(canvas, glass, .3f);
        });
        canvas.DrawPath(outline, edge);
        Apparatus.DrawCoil(canvas, Shapes.Box(0, -138, 34, 16));
        Piece.Draw(canvas, "M0 100V60Q10 0 50 0Q90 0 100 60V100Z", Shapes.Box(0, -122, 150, 24), Material.Iron, 6);
        Piece.Draw(canvas, Shapes.Box(0, -110, 180, 15), Material.Copper, 5, 6);
        // The foot starts at 62 and the glass ends at 68, so the foot has to be drawn later to
        // cover the glass's lower edge.
        Piece.Draw(canvas, "M5 0H95L100 100H0Z", new SKRect(-96, 62, 96, 104), Material.Iron, 6);
        Piece.Draw(canvas, Shapes.Box(0, 64, 180, 10), Material.Copper, 4, 5);
        foreach (float x in lamps)
        {
            // A brass ball of 16 under a dark one of 12 leaves a ring 4 wide as the socket. With
            // no lamps given, nothing is drawn here.
            Piece.DrawBall(canvas, new SKPoint(x, LampY), 16, Material.Brass);
            Piece.DrawBall(canvas, new SKPoint(x, LampY), 12, Material.Ebony);
        }
    }

    public static void DrawLabel(SKCanvas canvas, SKRect box, Brew brew, MachineTheme theme)
    {
        theme.Cabinet.DrawPlate(canvas, box, brew.Color);
        // The word keeps 16 from each side and 27% of the height from top and bottom: on a plate
        // 40 high, 18.4 remains.
        theme.PlainWords.Draw(canvas, brew.Word, SKRect.Inflate(box, -16, -box.Height * .27f));
    }

    /// <summary>The monster shows through it.</summary>
    public static void DrawPotion(SKCanvas canvas, Brew brew)
    {
        // The potion thickens from .42 at the top to .9 at the bottom, so the monster stays
        // clearest above.
        using var potion = Paints.VerticalGradient(Inside.Top, Inside.Bottom, brew.Glow.Fade(.42f), brew.Glow.Fade(.5f),
            brew.Glow.Fade(.9f));
        using var gloss = Paints.Fill(SKColors.White.Fade(.3f));
        canvas.DrawRoundRect(Inside, 5, 5, potion);
        canvas.DrawRect(SKRect.Create(Inside.Left + 12, Inside.Top, 9, Inside.Height), gloss);
    }

    /// <summary>A whole jar as a symbol of the pay table.</summary>
    public static MachineSymbol FullJar(Brew brew, string text) => new((canvas, theme, _) =>
    {
        // The saved depth is restored at the end, so that the shift and scale don't reach whatever
        // is drawn next.
        int depth = canvas.Save();
        canvas.Translate(SymbolArt.Middle);
        canvas.Scale(.8f);
        DrawJar(canvas, brew, []);
        // The potion must follow the jar to tint the monster, and the label comes last, over the
        // foot.
        DrawPotion(canvas, brew);
        DrawLabel(canvas, Shapes.Box(0, 104, 200, 40), brew, theme);
        canvas.RestoreToCount(depth);
    }, text);

    /// <summary>The bonus symbol, a cell high. Its potion takes a jar's colour only when it is collected.</summary>
    public static Limb[] Flask(MachineTheme theme)
    {
        const string bulb = "M-12 -44 H12 V-28 C58 -12 52 50 0 50 C-52 50 -58 -12 -12 -28Z";
        const string potion = "M-35 -6 Q-18 -14 0 -6 T35 -6 C48 20 30 45 0 45 C-30 45 -48 20 -35 -6Z";
        var word = Shapes.Box(0, 43, 106, 28);
        var glow = Shapes.Box(0, 0, 122, 122);
        var liquid = new SolidStyle(Material.Amber) { Bevel = 20, OutlineWidth = 0 };
        // The brews' liquids have the same outline as the amber one and lie after it, so showing
        // one of them recolours the flask. They bear the brews' names, which animations use, so a
        // renamed brew needs its animations changed too. Parts set on "flask" belong to that limb,
        // while glow and word stand alone.
        return
        [
            new Limb("glow", glow, canvas =>
            {
                Rays.Draw(canvas, SKPoint.Empty, 60, 12, SKColor.Parse("#ffd060"));
                Rays.DrawGlow(canvas, SKPoint.Empty, 60, SKColor.Parse("#ffb020"));
            }),
            new Limb("flask",
                (bulb, new(Material.Ice) { Bevel = 9, OutlineWidth = 2.5f }),
                (potion, liquid),
                ("M-16 -48 H16 V-40 H-16Z", new(Material.Copper) { Bevel = 3, OutlineWidth = 1.5f })).On(null, 0, 30),
            .. Brew.All.Select(
                brew => new Limb(brew.Name, (potion, liquid with { Face = brew.Color })).On("flask").Hidden()),
            new Limb("bubbles", new SKRect(-26, -2, 26, 26), canvas =>
            {
                foreach (var (place, brew) in Brew.All.Index())
                {
                    // Places 0, 1 and 2 give -18, 0 and 18 across; the middle bubble sits 8 higher
                    // than the others.
                    Piece.DrawBall(canvas, new SKPoint(place * 18 - 18, 14 - place % 2 * 8), 8, brew.Color);
                }
            }).On("flask"),
            new Limb("cork", ("M-12 -59 H12 L10 -47 H-10Z", new(Material.Wood) { Bevel = 3, OutlineWidth = 1.5f }))
                .On("flask"),
            new Limb("word", word, canvas => theme.LoudWords(Material.Ruby).DrawByInk(canvas, "BONUS", word)),
        ];
    }
}
