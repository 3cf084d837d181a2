/*
 * Paints the cabinet around the reels as a shrine gate, from the frame down to plates and
 * medallions. The Draw overrides paint into the rectangle or circle they are handed and keep
 * nothing between calls. Within a method the order of calls is the depth: what is drawn later
 * covers what came before. DrawFrame builds the gate from back to front and leaves the curved
 * beams and the blossoming branch to DrawLintel and DrawBranch. The constructor's two materials
 * let one gate serve several themes: Lacquer colours posts and lower beam, Field the waves.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.VuvadidOrud;

/// <summary>A lacquered gate with paper screens in it, and wooden votive tablets for plates.</summary>
internal sealed record ShrineGate(Material Lacquer, Material Field) : Cabinet(Material.Gold, Field)
{
    private const float Post = 40;

    /// <summary>
    /// The tips of the upper lintel go farthest: 96 + 10 = 106 beyond the sides of the window and
    /// 57 + 15 + 15 = 87 above it. Both stay within these figures.
    /// </summary>
    public override SKSize Reach => new(120, 104);

    public override Cut Cut => Cuts.Notched(11);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var transom = window.Above(52) with { Bottom = window.Top - 20 };
        Piece.Draw(canvas, transom, Material.Paper, 1);
        Walls.DrawLattice(canvas, transom, new SKSize(16, 16), Material.DarkWood, 3);
        Walls.DrawBlocks(canvas, window.Below(34, Post + 22), new SKSize(120, 34), Material.Granite);
        Piece.Draw(canvas, window.Above(22, Post + 30), Lacquer.Darker(.08f), 6);
        foreach (var post in (window with { Top = window.Top - 54, Bottom = window.Bottom + 8 }).Flanks(Post))
        {
            // The bands are placed by shares of the height, so dividing by it keeps them 20 and 66
            // units along a post of any length. A window 438 high gives a post of 500 and shares
            // of .04 and .132.
            Posts.DrawBanded(canvas, post, Lacquer, Trim, 20 / post.Height, 66 / post.Height);
            // The ebony foot is 3 units wider than the post on either side, so it has to come
            // after the post to wrap it.
            Posts.DrawBanded(canvas, post.Shrink(-3) with { Top = post.Bottom - 64 }, Material.Ebony, Trim, .04f);
        }
        // The lintels follow the posts to cover their tops, which end 54 above the window, between
        // this beam's edges at 44 and 59. The next beam starts at 57, so the two overlap by 2 and
        // show no gap.
        DrawLintel(canvas, window, 44, 70, Lacquer);
        DrawLintel(canvas, window, 57, 96, Material.Ebony.Darker(-.08f));
        DrawBranch(canvas, new SKPoint(window.Right + Post + 46, window.Top - 36));
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        Layers.Faded(canvas, .16f,
            () => Walls.DrawLattice(canvas, reel, new SKSize(reel.Width / 2, 72), Material.Wood, 2.5f));
    }

    /// <summary>Rows of waves, as on dyed cloth.</summary>
    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        const float radius = 44;
        using var line = Paints.Stroke(Field.ColorAt(.3f), 2);
        using var ground = Paints.Fill(Field.ColorAt(.16f));
        // Rows lie half a radius apart and run on until a circle would no longer reach the field.
        // A field 400 high gets rows -1 to 20, as 20 * 22 = 440 is still below 444.
        for (int row = -1; row * radius / 2 < field.Height + radius; row++)
        {
            // For row -1, row & 1 is 1, where row % 2 would be -1, so odd rows all shift right by
            // 44. Circles in a row stand 88 apart and just touch.
            for (float x = field.Left + (row & 1) * radius; x < field.Right + radius; x += 2 * radius)
            {
                var center = new SKPoint(x, field.Top + row * radius / 2);
                // The filled disc hides the lower part of the rows above, which leaves arcs like
                // scales. Without it, or with the rows in another order, whole circles would show
                // through each other.
                canvas.DrawCircle(center, radius, ground);
                Array.ForEach([1, .75f, .5f, .25f], share => canvas.DrawCircle(center, radius * share, line));
            }
        }
        Rays.DrawGlow(canvas, field.Center(), field.Width * .5f, Field.ColorAt(.3f).Fade(.6f));
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The clouds come before the plaque, which covers their inner ends: 62 wide around a point
        // 14 outside the box, the left one reaches 17 units into it.
        Ornament.DrawPair(canvas, "fluffy-cloud", Shapes.Box(box.Left - 14, box.MidY + 6, 62, 54), box.MidX, Trim,
            isMirrored: true);
        Plaque.DrawDark(canvas, box, Cut, Trim, 6, Material.Ebony);
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color)
    {
        float eaves = box.Top + 4;
        using var tablet = Shapes.FromSvg(
            $"M{box.Left} {eaves}L{box.MidX} {box.Top - 8}L{box.Right} {eaves}V{box.Bottom}H{box.Left}Z");
        // The roof follows the gable of the tablet but stays open below and juts out 4 units on
        // both sides. It is drawn last, to cover the tablet's upper edge.
        using var roof = Shapes.FromSvg($"M{box.Left - 4} {eaves}L{box.MidX} {box.Top - 8}L{box.Right + 4} {eaves}");
        Piece.Draw(canvas, tablet, Material.Wood.Darker(-.1f), 4);
        Plaque.DrawDark(canvas, box.Shrink(6), Cuts.Notched(6), Trim, 2.5f, color);
        Tubes.Draw(canvas, roof, 8, Material.Ebony);
    }

    /// <summary>A family crest: a plain lacquered disc in a golden ring.</summary>
    public override void DrawMedallion(SKCanvas canvas, SKPoint center, float radius, Material color)
    {
        var box = Shapes.Square(center, radius);
        using var ring = Shapes.Ring(center, radius - 10, radius - 13);
        Plaque.Draw(canvas, box, Cuts.Oval, Material.Ebony.Darker(-.1f), 11,
            () => Plaque.FillWithRays(canvas, box, color));
        Piece.Draw(canvas, ring, Trim, 1.5f);
    }

    /// <param name="rise">Of its lower edge above the window.</param>
    /// <param name="overhang">Beyond the window; the ends sweep upwards.</param>
    private static void DrawLintel(SKCanvas canvas, SKRect window, float rise, float overhang, Material material)
    {
        // The straight middle runs from left + 200 to right - 200, so a lintel needs a width of at
        // least 400. With an overhang of 70 that means a window 260 wide or more.
        float left = window.Left - overhang, right = window.Right + overhang, foot = window.Top - rise, top = foot - 15;
        // The lower edge bends up by 9 at the ends and the upper one by 15, so the beam grows from
        // 15 units thick in the middle to 21 at its tips.
        using var lintel = Shapes.FromSvg(
            $"M{left} {foot - 9}Q{left + 60} {foot} {left + 200} {foot}H{right - 200}Q{right - 60} {foot} {right} {foot - 9}"
            + $"L{right + 10} {top - 15}Q{right - 60} {top} {right - 200} {top}H{left + 200}Q{left + 60} {top} {left - 10} {top - 15}Z");
        Piece.Draw(canvas, lintel, material, 5);
    }

    private static void DrawBranch(SKCanvas canvas, SKPoint root)
    {
        // Root is the upper right end: one twig hangs down, the other runs left over the gate. The
        // blossoms below are offsets from the same root, so a change to this path means moving
        // them too.
        using var twig = Shapes.Place("M0 0Q-30 10 -44 44T-40 120M-22 14Q-70 4 -120 20", root, 1);
        Tubes.Draw(canvas, twig, 5, Material.DarkWood);
        (float X, float Y, float Radius)[] blossoms =
            [(-118, 20, 11), (-92, 10, 14), (-62, 16, 13), (-40, 116, 11), (-50, 86, 14), (-8, 6, 15), (-42, 52, 17),
                (-30, 22, 20)];
        foreach (var (x, y, radius) in blossoms)
        {
            Garland.DrawBlossom(canvas, root + new SKPoint(x, y), radius, Material.Rose.Darker(-.22f));
        }
    }
}
