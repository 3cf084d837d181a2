/*
 * Draws the cabinet of the machine as a laced hide: the frame, reels, signs, plates, medallions
 * and tiles that override the general Cabinet. DrawFrame works outwards from the reel window and
 * calls DrawSpear once for each side, while the other overrides work inside the box they are
 * given. Beads and Shield are public because the machine's own art uses them too, for the grid,
 * the silk and the painted shields. Paths and paints made here are disposed in the method that
 * makes them.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.RadazuZovu;

/// <summary>A hide laced between two spears and two poles, hung with beads.</summary>
internal sealed record StretchedHide(Material Hide, Material Field) : Cabinet(Material.Bronze, Field)
{
    /// <summary>
    /// The colours repeat in this order along a string of beads.
    /// </summary>
    public static readonly Material[] Beads =
        [Material.Ruby, Material.Cream, Material.Aqua, Material.Cream, Material.Amber, Material.Ebony];

    /// <summary>From the window to the middle of a spear.</summary>
    private const float Laces = 38;
    /// <summary>
    /// How far the hide reaches beyond the window on each side.
    /// </summary>
    private const float Hem = 18;

    /// <summary>
    /// The frame stays within this distance of the window: the outer feathers end less than 78 to
    /// the side, and the blades 106 above it (26 to the pole, 8 more to the foot of the blade and
    /// 72 to its tip). Check it again when Laces or the lengths in DrawSpear change.
    /// </summary>
    public override SKSize Reach => new(84, 124);

    public override Cut Cut => Cuts.Pointed(14);

    /// <summary>A tall shield, pointed at both ends.</summary>
    public static SKPath Shield(SKRect box) => Shapes.Stretch("M50 0C117 22 117 78 50 100C-17 78 -17 22 50 0Z", box);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        // The spears stand 38 outside the window and the poles 26 above and below it. Negative
        // shrinking in the next lines makes a rectangle larger.
        var poles = SKRect.Inflate(window, Laces, Laces - 12);
        using var edge = Shapes.RoundRectangle(window.Shrink(-Hem), 10);
        using var opening = Shapes.Rectangle(window);
        // Cutting out the window leaves a border of hide, so the frame does not paint over the
        // reels.
        using var hem = Shapes.Subtract(edge, opening);
        using var seam = Shapes.RoundRectangle(window.Shrink(-6), 6);
        Piece.Draw(canvas, hem, Hide, 5);
        foreach (float y in (float[])[poles.Top, poles.Bottom])
        {
            Posts.Draw(canvas, Shapes.Box(window.MidX, y, poles.Width + 56, 16), Material.DarkWood);
        }
        // The laces enter the hide 4 inside its outer edge, which is why the hide has to be drawn
        // before the spears.
        DrawSpear(canvas, poles.Left, poles, window.Left - Hem + 4);
        DrawSpear(canvas, poles.Right, poles, window.Right + Hem - 4);
        Tubes.DrawBeads(canvas, seam, 5.5f, 10.5f, Beads);
    }

    /// <summary>Bare hide with a painted zigzag down both sides.</summary>
    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        using var pores = new SKPaint { BlendMode = SKBlendMode.Overlay };
        // The left edge serves as the seed, so reels at different places get different grain and
        // the same reel gets the same grain at each drawing.
        pores.Shader = SKShader.CreatePerlinNoiseFractalNoise(.03f, .02f, 4, reel.Left);
        // Copies the red channel of the noise to green and blue and sets the opacity to .55
        // throughout. Without it the coloured noise would tint the hide.
        pores.ColorFilter =
            SKColorFilter.CreateColorMatrix([1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 0, 0, 0, 0, .55f]);
        canvas.DrawRect(reel, pores);
        using var ochre = Paints.Fill(Field.ColorAt(.35f).Fade(.3f));
        // The step equals the height of one tooth, two halves of 12.5, so the teeth join into an
        // unbroken zigzag.
        for (float y = reel.Top; y < reel.Bottom; y += 25)
        {
            using var teeth = Shapes.FromSvg($"M{reel.Left} {y}l11 12.5l-11 12.5ZM{reel.Right} {y}l-11 12.5l11 12.5Z");
            canvas.DrawPath(teeth, ochre);
        }
    }

    /// <summary>
    /// Dyed hide with painted diamonds. A grain over such an area would make each board three times the bytes.
    /// </summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        const float diamond = 64;
        using var dye = Paints.RadialGradient(field.Center(), field.Width * .6f, Field.ColorAt(.34f),
            Field.ColorAt(.08f));
        using var paint = Paints.Fill(SKColors.Black.Fade(.11f));
        canvas.DrawRect(field, dye);
        canvas.Save();
        canvas.ClipRect(field);
        // Runs one diamond past the right and bottom edges, since each is centred on its point and
        // the clip trims the rest. In a field 100 wide the centres are at 0, 64 and 128, and the
        // last one fills the strip from 96 on.
        for (float y = field.Top; y < field.Bottom + diamond; y += diamond)
        {
            for (float x = field.Left; x < field.Right + diamond; x += diamond)
            {
                // The inner diamond runs the other way round from the outer one, which leaves it
                // open as a hole of half the width.
                using var outline = Shapes.Place("M0 -.5L.5 0L0 .5L-.5 0ZM0 -.25L-.25 0L0 .25L.25 0Z",
                    new SKPoint(x, y), diamond);
                canvas.DrawPath(outline, paint);
            }
        }
        canvas.Restore();
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The points grow with the sign: a height of 60 gives 18.
        using var outline = Cuts.Pointed(box.Height * .3f)(box);
        Piece.Draw(canvas, outline, Material.Lacquer.WithGrain(Grain.Pebbled).Darker(.22f), 6);
        Tubes.DrawBeads(canvas, outline, 4.5f, 8.5f, Beads);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        var cut = Cuts.Pointed(9);
        using var seam = cut(box.Shrink(1));
        Plaque.DrawDark(canvas, box.Shrink(-3), cut, Material.Paper.Darker(.1f), 8, color);
        Tubes.DrawStitches(canvas, seam, SKColor.Parse("#5a2408"));
    }

    /// <summary>A ring of beads around a setting sun.</summary>
    public override void DrawMedallion(SKCanvas canvas, SKPoint center, float radius, Material color)
    {
        var box = Shapes.Square(center, radius);
        using var ring = Shapes.Circle(center, radius - 5);
        Plaque.Draw(canvas, box, Cuts.Oval, Material.Ebony, 11, () => Plaque.FillWithRays(canvas, box, color));
        Tubes.DrawBeads(canvas, ring, 5.5f, 10.5f, [color, color, Material.Cream]);
    }

    /// <summary>
    /// The rays are painted first, so the picture lies on top of them within the same plaque.
    /// </summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cuts.Chamfered(18), Material.Gold, 8, () =>
        {
            Plaque.FillWithRays(canvas, box, color);
            picture();
        });

    /// <param name="hem">Where its laces go through the hide.</param>
    private static void DrawSpear(SKCanvas canvas, float x, SKRect poles, float hem)
    {
        Posts.DrawBanded(canvas, new SKRect(x - 7, poles.Top - 20, x + 7, poles.Bottom + 30), Material.Wood,
            Material.Ruby, .33f, .66f);
        // About one lace for each 44 of height, rounded down, and the step then spreads them
        // evenly between 30 below the top pole and 30 above the bottom one. A height of 444 gives
        // 10 laces with steps of 19.2. Below 44 there are none, and the step goes unused.
        int laces = (int)(poles.Height / 44);
        float step = (poles.Height - 60) / laces / 2;
        using var lace = Shapes.FromSvg(
            $"M{x} {poles.Top + 30}" + string.Concat(Enumerable.Repeat($"l{hem - x} {step}l{x - hem} {step}", laces)));
        Tubes.Draw(canvas, lace, 4, Material.Cream);
        using var blade = Shapes.Place("M0 0C-22 -14 -14 -44 0 -72C14 -44 22 -14 0 0Z",
            new SKPoint(x, poles.Top - 8), 1);
        Piece.Draw(canvas, blade, Material.Silver, 14, BevelProfile.Chiselled);
        // Is -1 for the left spear and 1 for the right one, as the hem lies between spear and
        // window. It makes the feathers hang away from the reels on both sides.
        float outwards = Math.Sign(x - hem);
        foreach (var (length, color) in (ReadOnlySpan<(float, Material)>)[(96, Material.Ruby), (64, Material.Aqua)])
        {
            // The shorter strand hangs farther out, 27.36 against 19.04 for the longer one, so the
            // two feathers do not lie on top of each other.
            var end = new SKPoint(x + outwards * (44 - length * .26f), poles.Top + length);
            using var strand = Shapes.FromSvg($"M{x} {poles.Top}Q{end.X} {poles.Top + 10} {end.X} {end.Y}");
            using var feather = Shapes.Place("M0 0C12 12 9 38 0 54C-9 38 -12 12 0 0Z", end, 1);
            Piece.Draw(canvas, feather, color, 5);
            Tubes.DrawBeads(canvas, strand, 4.5f, 8.5f, Beads);
        }
        // The knots come last to cover the crossings of spear and poles.
        foreach (float y in (float[])[poles.Top, poles.Bottom])
        {
            using var knot = Shapes.FromSvg($"M{x - 10} {y - 10}l20 20M{x + 10} {y - 10}l-20 20");
            Tubes.Draw(canvas, knot, 6, Material.Paper);
        }
    }
}
