/*
 * Paints reel effects, prize plates, doors and icons straight onto a caller's canvas, back to
 * front, so the order of the draw calls decides what covers what. Nothing is kept between calls: a
 * moving effect gets its moment as a share from 0 to 1 and is drawn anew for it, and its shapes,
 * paints and random numbers are made inside the call. DrawRush joins two effects that can also be
 * drawn alone. Doors, gate wings and curtains are drawn as one half, laid out to meet a second
 * one.
 */
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines;

/// <summary>Drawings for what happens on the reels: frames of light, wilds that grow together, prizes with a value.</summary>
public static class FeatureArt
{
    /// <summary>A frame around a cell with a light that runs along it.</summary>
    /// <param name="share">How far the light has come, 0 to 1.</param>
    public static void DrawHitFrame(SKCanvas canvas, SKSize size, Material metal, float share)
    {
        // The margin of 9 leaves room for the blurred strokes, which spread outwards past the
        // ring.
        var bounds = SKRect.Create(size).Shrink(9);
        using var ring = Shapes.Border(bounds, 16, 6);
        using var glow = Paints.Soften(Paints.Stroke(metal.ColorAt(.75f), 9), 5);
        using var light = Paints.Soften(Paints.Stroke(SKColors.White, 7), 2);
        // Two lights sit half a turn apart, with peaks at .12 and .62. Each brightens slowly and
        // drops within .01 of the circle, which gives a tail behind and a sharp head in front.
        // Since the halves are alike, 180 degrees make a full cycle: at share 1 each light stands
        // where the other began, so a loop shows no jump. At share .5 the first peak has moved
        // from about 43 to 133 degrees.
        light.Shader = SKShader.CreateSweepGradient(
            bounds.Center(),
            [SKColors.White.Fade(0), SKColors.White, SKColors.White.Fade(0), SKColors.White.Fade(0), SKColors.White, SKColors.White.Fade(0)],
            [0, .12f, .13f, .5f, .62f, .63f],
            SKShaderTileMode.Repeat,
            0,
            360,
            SKMatrix.CreateRotationDegrees(share * 180, bounds.MidX, bounds.MidY));
        // The glow goes under the metal, so that it shows beside the ring, and the running light
        // goes on top.
        canvas.DrawRoundRect(bounds.Shrink(3), 14, 14, glow);
        Emboss.Draw(canvas, ring, metal, 3);
        canvas.DrawRoundRect(bounds.Shrink(3), 14, 14, light);
    }

    /// <summary>Streaks of light that rush down a reel between glowing edges.</summary>
    public static void DrawRush(SKCanvas canvas, SKSize size, SKColor color, float share)
    {
        // The edges come first, so streaks near the sides pass over them.
        DrawGlowingEdge(canvas, size, color);
        DrawStreaks(canvas, size, color, share);
    }

    /// <summary>
    /// A wide soft stroke in the colour with a thin, nearly white one on the same path, which reads
    /// as a hot core. It takes no share, so one drawing of it serves for a whole animation.
    /// </summary>
    public static void DrawGlowingEdge(SKCanvas canvas, SKSize size, SKColor color)
    {
        using var edge = Paints.Soften(Paints.Stroke(color, 12), 7);
        using var core = Paints.Stroke(SKColors.White.Fade(.85f), 3);
        var bounds = SKRect.Create(size).Shrink(6);
        canvas.DrawRoundRect(bounds, 10, 10, edge);
        canvas.DrawRoundRect(bounds, 10, 10, core);
    }

    /// <param name="share">How far they have fallen, 0 to 1; then they are where they began.</param>
    public static void DrawStreaks(SKCanvas canvas, SKSize size, SKColor color, float share)
    {
        // The fixed seed gives the same sixteen streaks on every call, so that share alone moves
        // them; with a changing seed they would flicker. Length, column and start are drawn in
        // this order, and another draw in between would change the whole pattern.
        var random = new Random(7);
        for (int i = 0; i < 16; i++)
        {
            // Whole turns bring a streak back to its start at share 1. Odd streaks make two and
            // fall twice as fast.
            int turns = 1 + i % 2;
            float length = size.Height * (.18f + .2f * random.NextSingle());
            float x = size.Width * (.06f + .88f * random.NextSingle());
            // The remainder wraps the fall, and the range runs from just above the reel to just
            // below it, so the wrap happens out of sight. With height 400, length 100, start .7,
            // share .4 and two turns, 1.5 wraps to .5 and y is .5 * 500 - 100 = 150.
            float y = (random.NextSingle() + share * turns) % 1 * (size.Height + length) - length;
            // Clear at the top and white at the bottom: the bright end leads the fall.
            using var streak = Paints.VerticalGradient(y, y + length, color.Fade(0), color.Fade(.75f), SKColors.White.Fade(.9f));
            canvas.DrawRoundRect(SKRect.Create(x, y, 3 + i % 3, length), 2, 2, streak);
        }
    }

    /// <summary>Several wilds as one: a tall plate with the picture and the word, on the tallest also above the picture.</summary>
    public static void DrawTallWild(SKCanvas canvas, MachineTheme theme, SpecialSymbol wild, SKSize size)
    {
        var bounds = SKRect.Create(size).Shrink(7);
        var frame = theme.Frame with { Width = 13, CornerRadius = 16, LampSpacing = 0 };
        // Tells plates by their proportions, not by a count of cells: at width 150 the limit is
        // 330, so a height of 300 gets one word and 450 gets two.
        bool isTallest = size.Height > 2.2f * size.Width;
        // With one word the picture moves up 18 to make room below; with a word at both ends it
        // stays in the middle.
        var center = new SKPoint(bounds.MidX, bounds.MidY - (isTallest ? 0 : 18));
        using var plate = Shapes.RoundRectangle(bounds, 16);
        using var ring = Shapes.Border(bounds, 16, 9);
        using var ground = Paints.VerticalGradient(
            bounds.Top, bounds.Bottom, wild.Color.ColorAt(.2f), wild.Color.ColorAt(.62f), wild.Color.ColorAt(.2f));
        Shadow.Draw(canvas, plate, 4);
        // DrawPaint floods whatever the clip allows, so the ground and rays need the plate as a
        // clip. The shadow is drawn before it and the ring after Restore, so neither is cut off.
        canvas.Save();
        canvas.ClipPath(plate, antialias: true);
        canvas.DrawPaint(ground);
        Rays.Draw(canvas, center, size.Height, 22, wild.Color.ColorAt(.85f).Fade(.55f));
        Rays.DrawGlow(canvas, center, size.Width * .8f, SKColors.White.Fade(.45f));
        canvas.Restore();
        Emboss.Draw(canvas, ring, frame.Metal, 4);
        // Holds back room for the words. At height 300 the picture is 190 high, from 37 to 227,
        // and the word is centred at 255. The height must be well above 110, or nothing is left
        // for the picture.
        float height = size.Height - (isTallest ? 170 : 110);
        SymbolArt.DrawLarge(canvas, theme, wild, SKRect.Create(bounds.Left + 8, center.Y - height / 2, bounds.Width - 16, height));
        DrawWord(bounds.Bottom - 38);
        if (isTallest)
        {
            DrawWord(bounds.Top + 38);
        }

        // Moves the middle of a square of SymbolArt.Size to the given height on the plate's centre
        // line. Restore undoes the shift, which would otherwise add to that of the second word.
        void DrawWord(float y)
        {
            canvas.Save();
            canvas.Translate(bounds.MidX - SymbolArt.Size / 2, y - SymbolArt.Size / 2);
            SymbolArt.DrawWord(canvas, wild);
            canvas.Restore();
        }
    }

    /// <summary>A round prize with a dark, empty middle for its value.</summary>
    public static void DrawValuePlate(SKCanvas canvas, SKPoint center, float radius, Material metal, Material face, int notches = 8)
    {
        // The other circles follow from this one: at radius 100 the field reaches 72, the metal
        // rim runs from 69 to 77 and the stripes from 72 to 100.
        float inner = radius * .72f;
        using var edge = Shapes.Ring(center, radius, inner);
        using var outline = Shapes.Circle(center, radius + 2.5f);
        using var rim = Shapes.Ring(center, inner + 5, inner - 3);
        using var dark = Paints.Fill(face.Darkest);
        using var field = Paints.RadialGradient(center, inner, face.ColorAt(.34f), face.ColorAt(.2f), face.ColorAt(.06f));
        Shadow.Draw(canvas, outline, 5);
        canvas.DrawPath(outline, dark);
        canvas.DrawCircle(center, inner, field);
        Emboss.Draw(canvas, edge, face, radius * .1f);
        for (int i = 0; i < notches; i++)
        {
            // A stripe takes 46 percent of its step. Eight notches make steps of 45 degrees and
            // stripes of 20.7; taking off half a stripe and 90 degrees centres the first one at
            // the top. With zero notches the loop is skipped and the edge stays plain.
            float sweep = 360f / notches * .46f;
            using var slice = Shapes.Slice(center, radius, i * 360f / notches - sweep / 2 - 90, sweep);
            using var hole = Shapes.Circle(center, inner);
            using var stripe = Shapes.Subtract(slice, hole);
            Emboss.Draw(canvas, stripe, Material.Pearl, radius * .08f);
        }
        // Comes after the stripes to cover their inner ends.
        Emboss.Draw(canvas, rim, metal, 4);
        using var shine = Paints.VerticalGradient(center.Y - inner, center.Y, SKColors.White.Fade(.28f), SKColors.White.Fade(0));
        // The oval ends just above the centre, where its gradient has faded out, and so lies in
        // the upper half of the field.
        canvas.DrawOval(center.X, center.Y - inner * .45f, inner * .72f, inner * .42f, shine);
    }

    /// <summary>One half of a sliding paper door in a wooden frame; its right edge meets the other half.</summary>
    public static void DrawPaperDoor(SKCanvas canvas, SKSize size, SKColor top, SKColor bottom, Material wood)
    {
        const int columns = 5;
        const int rows = 6;
        const float bar = 11;
        using var paper = Paints.VerticalGradient(0, size.Height, top, bottom);
        // Fills the canvas up to its clip and not just size, so the caller must hand over a canvas
        // of that size or clip it.
        canvas.DrawPaint(paper);
        // Centred on the right edge, so that two halves that meet there share one glow.
        Rays.DrawGlow(canvas, new SKPoint(size.Width, size.Height / 2), size.Height * .8f, SKColors.White.Fade(.35f));
        // Starting at 1 leaves out the outer edges: five columns need four bars, at width 500
        // centred on 100, 200, 300 and 400.
        for (int i = 1; i < columns; i++)
        {
            DrawBar(SKRect.Create(i * size.Width / columns - bar / 2, 0, bar, size.Height));
        }
        for (int i = 1; i < rows; i++)
        {
            DrawBar(SKRect.Create(0, i * size.Height / rows - bar / 2, size.Width, bar));
        }
        // The heavy frame comes last and covers the ends of the thin bars. The left side gets no
        // post.
        DrawBar(SKRect.Create(size.Width - 40, 0, 40, size.Height));
        DrawBar(SKRect.Create(0, 0, size.Width, 44));
        DrawBar(SKRect.Create(0, size.Height - 44, size.Width, 44));

        void DrawBar(SKRect bounds)
        {
            using var shape = Shapes.Rectangle(bounds);
            Shadow.Draw(canvas, shape, 4);
            Emboss.Draw(canvas, shape, wood, 4);
        }
    }

    /// <summary>One wing of a lacquered gate with studs; the other one is its mirror image.</summary>
    /// <param name="hinge">-1 for the left wing, 1 for the right one.</param>
    public static void DrawGateWing(SKCanvas canvas, SKRect bounds, Material lacquer, Material metal, int hinge)
    {
        using var wing = Shapes.RoundRectangle(bounds, 5);
        using var border = Shapes.Border(bounds, 5, 7);
        using var dark = Paints.Fill(lacquer.Darkest);
        Shadow.Draw(canvas, wing, 3);
        canvas.DrawPath(wing, dark);
        Emboss.Draw(canvas, wing, lacquer, 3);
        Emboss.Draw(canvas, border, metal, 3);
        // The studs lie evenly about the middle, at .24, .5 and .76 across and .14 to .86 down, so
        // a mirrored wing shows the same pattern.
        for (int row = 0; row < 5; row++)
        {
            for (int column = 0; column < 3; column++)
            {
                var place = new SKPoint(
                    bounds.Left + bounds.Width * (.24f + .26f * column), bounds.Top + bounds.Height * (.14f + .18f * row));
                using var stud = Shapes.Circle(place, 4.6f);
                Solid.Draw(canvas, stud, new SolidStyle(metal) { Bevel = 3, OutlineWidth = 1.5f });
            }
        }
        // The ring handle sits opposite the hinge, where the wings meet. Just the sign counts, and
        // zero is taken as the right wing.
        using var ring = Shapes.Ring(new SKPoint(hinge < 0 ? bounds.Right - 13 : bounds.Left + 13, bounds.MidY), 11, 6);
        Solid.Draw(canvas, ring, new SolidStyle(metal) { Bevel = 3, OutlineWidth = 2 });
    }

    /// <summary>One half of a curtain; its right edge meets the other half.</summary>
    public static void DrawVelvet(SKCanvas canvas, SKSize size, Material cloth, Material trim)
    {
        using var ground = Paints.VerticalGradient(0, size.Height, cloth.ColorAt(.42f), cloth.ColorAt(.3f), cloth.ColorAt(.12f));
        canvas.DrawPaint(ground);
        const int folds = 9;
        float fold = size.Width / folds;
        // Each fold has its own gradient, dark at both ends and lit at about a third, so
        // neighbours join in the same shade without a seam.
        for (int i = 0; i < folds; i++)
        {
            using var shade = new SKPaint
            {
                Shader = SKShader.CreateLinearGradient(
                    new SKPoint(i * fold, 0),
                    new SKPoint((i + 1) * fold, 0),
                    [SKColors.Black.Fade(.5f), cloth.ColorAt(.72f).Fade(.5f), SKColors.Black.Fade(0), SKColors.Black.Fade(.5f)],
                    [0, .34f, .6f, 1],
                    SKShaderTileMode.Clamp),
            };
            canvas.DrawRect(i * fold, 0, fold, size.Height, shade);
        }
        // The trim lies on the right edge, where the halves meet.
        using var border = Shapes.Rectangle(SKRect.Create(size.Width - 13, 0, 13, size.Height));
        Emboss.Draw(canvas, border, trim, 5);
    }

    /// <summary>Any picture of <see cref="ArtSource"/> with volume, for symbols and emblems.</summary>
    public static void DrawIcon(SKCanvas canvas, string icon, SKPoint center, float radius, SKColor rim)
    {
        // The picture is rendered with the same 320 for every radius, and the square handed to
        // Sticker sets its size on the canvas.
        using var flat = ArtSource.Render(icon, 320);
        using var puffed = Puff.Apply(flat);
        Sticker.Draw(canvas, puffed, Shapes.Square(center, radius), rim);
    }
}
