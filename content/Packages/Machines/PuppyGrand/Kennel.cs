/*
 * Draws the cabinet of the machine as a dog kennel, from two materials and a cream trim. The
 * overrides supply the frame, reels, field, sign, plates and buttons, and take their places from
 * the rectangle that the caller passes. DrawFrame paints the parts around the window and leaves
 * the window itself open; DrawWhole fills that opening with a wall and a door, then calls
 * DrawFrame on top. Parts are painted from back to front, so the order of the calls decides what
 * covers what.
 */
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>A kennel of painted boards under a red roof, standing in a bed of daisies.</summary>
internal sealed record Kennel(Material Boards, Material Roof)
    : Cabinet(Trim: Material.Cream.Darker(-.12f), Field: Boards)
{
    /// <summary>
    /// Room around the window for what DrawFrame paints. PuppyGrandBoard adds it twice to the size
    /// of the cells for its ground, so a wider roof or deeper bed needs a larger value here.
    /// </summary>
    public override SKSize Reach => new(56, 124);

    public override Cut Cut => Cuts.Round(20);

    public override void DrawFrame(SKCanvas canvas, SKRect window)
    {
        var wall = Boards.WithGrain(Grain.Wood);
        var eaves = window.Above(108, overhang: 34);
        // Five corners make the outline of a house front: sides only 20 high, then two slopes up
        // to the middle.
        using var gable = Shapes.Polygon(
            new(eaves.Left + 8, eaves.Bottom), new(eaves.Left + 8, eaves.Bottom - 20), new(eaves.MidX, eaves.Top + 8),
            new(eaves.Right - 8, eaves.Bottom - 20), new(eaves.Right - 8, eaves.Bottom));
        // The planks fill the whole rectangle of the eaves and the clip cuts them to the gable.
        // The sunken shade comes after them, or they would hide it.
        Layers.Clipped(canvas, gable, () => Walls.DrawPlanks(canvas, eaves, 44, wall, areUpright: true));
        Piece.Sink(canvas, gable, 16);
        Walls.DrawPlanks(canvas, window.Below(40, 24), 20, wall, areUpright: false);
        foreach (var beam in (SKRect[])[.. window.Flanks(20), window.Above(12, 24), window.Below(10, 24)])
        {
            Piece.Draw(canvas, beam, Trim, 4);
        }
        // Both slopes end in the same point at the ridge, and come after the planks and beams to
        // cover the gable's edges.
        DrawSlope(canvas, new(eaves.Left - 4, eaves.Bottom - 22), new(eaves.MidX, eaves.Top + 8));
        DrawSlope(canvas, new(eaves.Right + 4, eaves.Bottom - 22), new(eaves.MidX, eaves.Top + 8));
        DrawFlowerBed(canvas, window.Below(46, 30));
    }

    /// <summary>The kennel itself, with its door in place of the window.</summary>
    public void DrawWhole(SKCanvas canvas, SKRect front)
    {
        Walls.DrawPlanks(canvas, front, 38, Boards.WithGrain(Grain.Wood), areUpright: true);
        using var door = Cuts.Arched(60)(new SKRect(front.MidX - 66, front.Top + 34, front.MidX + 66, front.Bottom));
        using var dark = Paints.Fill(SKColor.Parse("#1c0c08"));
        // The grown outline is painted whole and the dark door over it, which leaves a rim of 9
        // units.
        using var edge = Shapes.Grow(door, 9);
        Piece.Draw(canvas, edge, Trim, 4);
        canvas.DrawPath(door, dark);
        Piece.Sink(canvas, door, 14);
        DrawFrame(canvas, front);
    }

    public override void DrawReel(SKCanvas canvas, SKRect reel)
    {
        base.DrawReel(canvas, reel);
        for (int step = 0; step < 6; step++)
        {
            // Prints alternate left and right, each in the middle of its sixth: on a reel 360 high
            // they lie at 30, 90, 150 and so on.
            var print = Shapes.Box(reel.MidX + (step % 2 == 0 ? -34 : 34), reel.Top + (step + .5f) * reel.Height / 6,
                30, 30);
            // The first two digits are the opacity, 24 of 255, so the symbols stay readable.
            Yard.DrawPaw(canvas, print, SKColor.Parse("#18b07850"));
        }
    }

    public override void DrawField(SKCanvas canvas, SKRect field)
    {
        base.DrawField(canvas, field);
        using var joint = Paints.Stroke(Field.Darkest.Fade(.35f), 2);
        // The first joint lies 62 below the top and none on the bottom edge: a field 200 high gets
        // them at 62, 124 and 186.
        for (float y = field.Top + 62; y < field.Bottom; y += 62)
        {
            canvas.DrawLine(field.Left, y, field.Right, y, joint);
        }
    }

    public override void DrawSign(SKCanvas canvas, SKRect box)
    {
        using var bone = Yard.Bone(SKRect.Inflate(box, 14, 8));
        Shadow.Draw(canvas, bone, 6);
        Solid.Draw(canvas, bone, new SolidStyle(Trim) { Bevel = box.Height * .2f });
    }

    public override void DrawPlate(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawDark(canvas, SKRect.Inflate(box, 4, 6), Yard.Bone, Trim, 5, color.Darker(-.1f));

    public override void DrawButton(SKCanvas canvas, SKRect box, Material color) =>
        Plaque.DrawGlossy(canvas, SKRect.Inflate(box, 4, 4), Yard.Bone, Trim, 5, color);

    private static void DrawFlowerBed(SKCanvas canvas, SKRect bed)
    {
        // The fixed seed gives the same bed on every call. One more or one less draw from it
        // changes all blades and blossoms after that point.
        var random = new Random(4);
        for (float x = bed.Left; x < bed.Right; x += 5)
        {
            using var blade = Shapes.Place(
                "M-.14 0Q-.1 -.6 .1 -1Q.08 -.5 .14 0Z", new(x, bed.Bottom), random.Next(18, 36), random.Next(-22, 22));
            using var green = Paints.Fill(Material.Emerald.ColorAt(.3f + random.NextSingle() * .38f));
            canvas.DrawPath(blade, green);
        }
        // Blossoms come after all the blades and so stand in front of them. The random step, 56 to
        // 95, keeps them from looking like a pattern.
        for (float x = bed.Left + 30; x < bed.Right - 10; x += random.Next(56, 96))
        {
            var color = random.Next(3) == 0 ? Material.Rose : Material.Pearl;
            Garland.DrawBlossom(canvas, new(x, bed.Bottom - random.Next(16, 24)), 12, color, petals: 7);
        }
    }

    /// <summary>A row of round shingles under a board, from the eaves to the ridge.</summary>
    private void DrawSlope(SKCanvas canvas, SKPoint eaves, SKPoint ridge)
    {
        using var line = Shapes.Sag(eaves, ridge, 0);
        using var board = Shapes.Thicken(line, 22);
        // Shingles 28 wide at steps of 25 overlap a little. They hang 10 below the line, and the
        // board, painted last, hides their upper parts.
        foreach (var (place, _) in Shapes.Along(line, 25))
        {
            using var shingle = Shapes.Circle(place + new SKPoint(0, 10), 14);
            Piece.Draw(canvas, shingle, Roof.Darker(.12f), 4);
        }
        Piece.Draw(canvas, board, Roof, 8);
    }
}
