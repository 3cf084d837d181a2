/*
 * Draws a cabinet as a barn doorway and supplies barn pieces to other scenes. The overrides paint
 * frame, field, sign, plate and tile, while the static methods draw boards, braces, bales,
 * sunflowers and barn fronts, several of which Farmland uses too. DrawHouse builds on DrawGambrel
 * and DrawBrace, whose beams are sized by the caller, so they suit a distant house as well as a
 * near one. Boards and bales take their random details from given seeds, so the same box gives the
 * same picture each time.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.VodurudIdariz.Toon;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>The doorway of a red barn with white beams, between bales of hay and sunflowers.</summary>
internal sealed record RedBarn() : Cabinet(Material.Cream, Material.Wood)
{
    public static readonly Material Paint =
        Material.Matte(Grain.Wood, "#300404", "#640c0a", "#9c1812", "#cc2c1e", "#e85438", "#f89068");

    private const float Post = 40;

    /// <summary>
    /// The frame's decorations stay within this at the sides: a bale's centre is 52 outside the
    /// window and half its width is 44, which makes 96 of the 104.
    /// </summary>
    public override SKSize Reach => new(104, 60);

    public override Cut Cut => Cuts.Round(9);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        foreach (var post in window.Flanks(Post))
        {
            Walls.DrawPlanks(canvas, post, Post / 2, Paint);
            // Bays are about 96 high, but there are at least two: a post of 500 gets 5 of 100, and
            // one of 150 gets 2 of 75.
            foreach (var bay in post.Split(1, Math.Max(2, (int)(post.Height / 96))))
            {
                DrawBrace(canvas, bay.Shrink(3), 6);
            }
        }
        Piece.Draw(canvas, window.Above(16, Post + 8), Trim, 4);
        Piece.Draw(canvas, window.Below(14, Post + 8), Trim, 4);
        foreach (int side in (int[])[-1, 1])
        {
            float x = window.MidX + side * (window.Width / 2 + 52);
            DrawSunflower(canvas, new SKPoint(x + side * 14, window.Bottom - 84), 27);
            DrawSunflower(canvas, new SKPoint(x - side * 16, window.Bottom - 48), 21);
            // The bale comes after both flowers and hides the feet of their stalks: its top is 21
            // above the window's lower edge, while the stalks end 3 above that edge and 15 below
            // it.
            DrawBale(canvas, Shapes.Box(x, window.Bottom + 8, 88, 58), seed: side);
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        DrawBoards(canvas, field, 64, Brown);
        using var shade = Paints.RadialGradient(field.Center(), Math.Max(field.Width, field.Height) * .6f,
            SKColors.Black.Fade(.1f), SKColors.Black.Fade(.6f));
        canvas.DrawRect(field, shade);
    }

    /// <summary>A green board with a turnip at either end.</summary>
    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        Plaque.DrawDark(canvas, box, Cuts.Round(box.Height * .3f), Trim, 5, Leaf);
        foreach (int side in (int[])[-1, 1])
        {
            Crops.PrizeTurnip.Turned(side * 16).Draw(
                canvas, Shapes.Square(new SKPoint(box.MidX + side * (box.Width / 2 + 2), box.MidY), box.Height * .42f));
        }
    }

    /// <summary>A painted board, nailed on at its ends.</summary>
    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        Piece.Draw(canvas, box.Shrink(-4), Material.Wood, 4, 11);
        Plaque.DrawDark(canvas, box, Cut, Trim, 3, color);
        foreach (float x in (float[])[box.Left + 11, box.Right - 11])
        {
            Piece.DrawBall(canvas, new SKPoint(x, box.Top + 12), 3, Material.Silver);
        }
    }

    /// <summary>The window of a stall, with straw on its sill.</summary>
    public override void DrawTile(SKCanvas canvas, SKRect box, Material color, Action picture) =>
        Plaque.Draw(canvas, box, Cuts.Round(20), Material.Wood, 9, () =>
        {
            // Rays, straw and picture are painted in that order, so the straw lies behind the
            // symbol.
            Plaque.FillWithRays(canvas, box, color.Darker(-.08f));
            using var sill =
                Shapes.Sag(new SKPoint(box.Left, box.Bottom - 26), new SKPoint(box.Right, box.Bottom - 26), 14);
            Garland.DrawNeedles(canvas, sill, 44, Straw);
            picture();
        });

    /// <summary>A white frame with a cross in it, as on a barn's door.</summary>
    public static void DrawBrace(SKCanvas canvas, SKRect box, float beam)
    {
        using var lines = Shapes.Stretch("M0 0L100 100M100 0L0 100", box.Shrink(beam));
        using var cross = Shapes.Thicken(lines, beam);
        using var frame = Shapes.Border(box, 2, beam);
        Piece.Draw(canvas, cross, Material.Cream, beam * .25f);
        Piece.Draw(canvas, frame, Material.Cream, beam * .25f);
    }

    /// <summary>Upright boards without grain, for large areas: grain would make their pictures heavy.</summary>
    public static void DrawBoards(SKCanvas canvas, SKRect area, float width, Material wood)
    {
        // Shades and fibres are taken from this one sequence, so an added call to it changes the
        // boards that follow.
        var random = new Random(3);
        using var gap = Paints.Stroke(wood.ColorAt(.12f), 3);
        using var fibre = Paints.Stroke(wood.ColorAt(.2f).Fade(.28f), 1.5f);
        // Boards share the area evenly: at a width of 70, an area of 200 gets 2 boards of 100. An
        // area narrower than one board still gets one.
        foreach (var board in area.Split(Math.Max(1, (int)(area.Width / width))))
        {
            using var paint = Paints.Fill(wood.ColorAt(.44f + .14f * random.NextSingle()));
            canvas.DrawRect(board, paint);
            canvas.DrawLine(board.Left, board.Top, board.Left, board.Bottom, gap);
            for (int line = 0; line < area.Height / 70; line++)
            {
                var (x, y) =
                    (board.Left + board.Width * random.NextSingle(), board.Top + board.Height * random.NextSingle());
                canvas.DrawLine(x, y, x, Math.Min(board.Bottom, y + 110), fibre);
            }
        }
    }

    public static void DrawBale(SKCanvas canvas, SKRect box, int seed = 1)
    {
        // Random uses the absolute value of a negative seed, so without the 5 the two bales of
        // DrawFrame, at -1 and 1, would have the same straw; with it they get 4 and 6.
        var random = new Random(seed + 5);
        Piece.Draw(canvas, box, Straw with { Highlight = .05f, Reflection = 0 }, box.Height * .14f, box.Height * .14f);
        float length = box.Height * .22f;
        for (int stalk = 0; stalk < 220; stalk++)
        {
            using var pen = Paints.Stroke(Straw.ColorAt(.25f + .7f * random.NextSingle()), 1 + box.Height * .008f);
            // Keeps the stalk's length free at the right, so that none sticks out there.
            float x = box.Left + (box.Width - length) * random.NextSingle();
            float y = box.Top + 3 + (box.Height - 6) * random.NextSingle();
            canvas.DrawLine(x, y, x + length, y + length * (random.NextSingle() - .5f) * .6f, pen);
        }
        foreach (float share in (float[])[.26f, .74f])
        {
            Piece.Draw(
                canvas, Shapes.Box(box.Left + box.Width * share, box.MidY, box.Height * .06f, box.Height), Brown, 2, 2);
        }
    }

    public static void DrawSunflower(SKCanvas canvas, SKPoint middle, float radius)
    {
        Piece.Draw(canvas,
            new SKRect(middle.X - radius * .1f, middle.Y, middle.X + radius * .1f, middle.Y + radius * 3), Leaf, 2, 2);
        DrawPetals(canvas, middle, radius);
        Piece.DrawBall(canvas, middle, radius * .42f, Brown);
    }

    public static void DrawPetals(SKCanvas canvas, SKPoint middle, float radius)
    {
        const int petals = 20;
        // Even petals go first and are darker; the lighter odd ones then overlap them on both
        // sides, which a single round in order could not give.
        foreach (int petal in Enumerable.Range(0, petals).OrderBy(petal => petal % 2))
        {
            var turn = SKMatrix.CreateRotationDegrees(petal * 360f / petals, middle.X, middle.Y);
            // The petal is placed upright above the middle, from .26 to 1.06 of the radius, then
            // turned in steps of 18 degrees. In DrawSunflower the heart, .42 of the radius, hides
            // its inner end.
            var box = Shapes.Box(middle.X, middle.Y - radius * .66f, radius * .36f, radius * .8f);
            using var upright = Shapes.Stretch("M50 0Q130 50 50 100Q-30 50 50 0Z", box);
            using var shape = Shapes.Transform(upright, turn);
            Solid.Draw(canvas, shape, Flat(Straw.Darker(petal % 2 == 0 ? .12f : -.04f)) with { OutlineWidth = .8f });
        }
    }

    /// <summary>
    /// The front of a barn under its bent roof: the crown of the cabinet, a lamp, or a building far away.
    /// </summary>
    public static void DrawGambrel(SKCanvas canvas, SKRect box, float eaves, float beam)
    {
        // Invariant formatting is needed because a comma as decimal mark would be read as a
        // separator in the path. With eaves of 52 the bend lies at about 15.6.
        string roof = FormattableString.Invariant($"M0 {eaves}L16 {eaves * .3f}L50 0L84 {eaves * .3f}L100 {eaves}");
        using var wall = Shapes.Stretch(roof + "H94V100H6V" + FormattableString.Invariant($"{eaves}Z"), box);
        // The roof line ends at the eaves, so it is stretched over just that share of the box;
        // over the full height it would part from the wall's outline.
        using var line = Shapes.Stretch(roof, box with { Bottom = box.Top + box.Height * eaves / 100 });
        using var beams = Shapes.Thicken(line, beam);
        // The minimum of 7 keeps the boards of a small barn from becoming slivers: the house in
        // Farmland is 124 wide, and 124 / 34 would give 3.6.
        Layers.Clipped(canvas, wall, () => DrawBoards(canvas, box, Math.Max(7, box.Width / 34), Paint));
        Piece.Draw(canvas, beams, Material.Cream, beam * .3f);
    }

    /// <param name="glass">Of its door, which shines when somebody is at home.</param>
    public static void DrawHouse(SKCanvas canvas, SKRect box, Material glass)
    {
        var door = Shapes.Box(box.MidX, box.Bottom - box.Height * .27f, box.Width * .46f, box.Height * .52f);
        DrawGambrel(canvas, box, 52, box.Width * .07f);
        // The glass comes before the brace, so that its colour shows between the beams.
        Piece.Draw(canvas, door, glass, 2, 1);
        DrawBrace(canvas, door, box.Width * .045f);
        Plaque.DrawGlossy(canvas, Shapes.Square(new SKPoint(box.MidX, box.Top + box.Height * .28f), box.Width * .09f),
            Cuts.Oval, Material.Cream, box.Width * .025f, glass);
    }
}
