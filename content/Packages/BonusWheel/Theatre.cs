/*
 * Draws the wheel's stage and tells its curtain how to move. The acts shift the limbs from Curtain
 * by name: the halves stand at 0 when shut, at 590 to either side when open, and at 1000 when
 * gone. An act starts where the one before it in the show has to end, so these positions must
 * change together. Two acts shut the halves and part them again; they stay shut from about .9 to
 * 1.1 seconds, which hides the swap of the scenery. The other methods paint the scenery, the
 * marquee and the sign for the panels.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.BonusWheel;

/// <summary>The stage of the Footlight Wheel.</summary>
internal static class Theatre
{
    /// <summary>
    /// The game swaps the scenery, or takes it away, one second into the acts that shut the curtain and open it again.
    /// </summary>
    public const string CurtainActs = """
        anim lianzi_he 1.2
          left.move   0:-1000,0 1:0,0~out
          right.move  0:1000,0 1:0,0~out
          swags.move  0:0,-140 .5:0,0~out
          lights.move 0:0,140 .5:0,0~out
        anim lianzi_loop 2 loop
          lights.tint 0:#ffffff .5:#ffe0b0 1:#ffffff
        anim lianzi_kai 1.6
          left.move   0:0,0 1:-590,0
          right.move  0:0,0 1:590,0
        anim lianzi_kai_loop 2 loop like lianzi_loop
          left.move   0:-590,0 1:-590,0
          right.move  0:590,0 1:590,0
        anim lianzi_kai3 2.5
          left.move   .4:0,0 1:-1000,0~in
          right.move  .4:0,0 1:1000,0~in
          swags.move  .7:0,0 1:0,-140~in
          lights.move .7:0,0 1:0,140~in
        anim lianzi_kai2 2.5 like lianzi_kai3
          left.move   0:-590,0 .36:0,0 .44:0,0 1:-1000,0~in
          right.move  0:590,0 .36:0,0 .44:0,0 1:1000,0~in
        anim lianzi_he_chonglian 2.6
          left.move   0:-1000,0 .34:0,0~out .44:0,0 1:-590,0
          right.move  0:1000,0 .34:0,0~out .44:0,0 1:590,0
          swags.move  0:0,-140 .2:0,0~out
          lights.move 0:0,140 .2:0,0~out
        """;

    public static readonly Material Velvet = Material.Of("#7a2ad0");

    public static readonly Lettering Title =
        new(Fonts.Limelight, new SolidStyle(Material.PolishedGold) { Bevel = 6, OutlineWidth = 7, Depth = 5 });

    /// <summary>
    /// The names of the limbs are the ones that CurtainActs moves. A read makes new limbs, and
    /// their order is the order of drawing: the swags and lights lie over the halves.
    /// </summary>
    public static Limb[] Curtain
    {
        get
        {
            // The left half reaches 2 beyond the middle, and so does its mirror image, so no gap
            // shows when they meet. Moved by 590, it still covers the outer 52 of a stage 1280
            // wide; moved by 1000, it is out of sight.
            SKRect half = new(-900, -362, 2, 362), top = new(-900, -366, 900, -286), edge = new(-900, 290, 900, 362);
            var left = new Limb("left", half, canvas =>
            {
                Drapes.Draw(canvas, half, Velvet, 62);
                // The golden hem goes over the inner edge of the velvet, and the mirror gives the
                // right half the same.
                Piece.Draw(canvas, new SKRect(-8, half.Top, half.Right, half.Bottom),
                    Material.Gold.WithGrain(Grain.Cloth), 4, 0);
            });
            return
            [
                left,
                left.Mirror("right"),
                new Limb("swags", top, canvas => Drapes.DrawSwags(canvas, top, 9, Material.Ruby, Material.Gold)),
                new Limb("lights", edge, canvas => DrawFootlights(canvas, edge)),
            ];
        }
    }

    /// <summary>The painted night that the curtain opens on.</summary>
    public static void DrawScenery(SKCanvas canvas, SKSize size) => new Scenery(canvas, size)
        .Sky("#0a0f3c", "#28207a", "#b04a8a")
        .Stars(90, 4, .7f)
        .Cloud(.14f, .74f, .6f, "#e8b0e0", "#5a3a9a")
        .Cloud(.86f, .78f, .6f, "#e8b0e0", "#5a3a9a")
        .Shafts(.5f, -.15f, "#50fff0c0")
        .Glow(.5f, .55f, .62f, "#90ffc860")
        .Paint((_, box) =>
            Walls.DrawPlanks(canvas, box with { Top = box.Bottom - 110 }, 28, Material.Wood, areUpright: false))
        .Vignette();

    /// <summary>A plate with a row of bulbs around it, as over a theatre's door.</summary>
    public static void DrawMarquee(SKCanvas canvas, SKRect box, Material enamel) => Panel.Draw(
        canvas, box, new FrameStyle(Material.Gold, enamel,
            Material.Pearl) { Width = Math.Min(26, box.Height * .17f), LampSpacing = 24, CornerRadius = 22 },
        enamel.ColorAt(.3f), enamel.ColorAt(.06f));

    /// <summary>The game's name in lights, under a crest with the two masks.</summary>
    public static void DrawSign(SKCanvas canvas, SKRect box)
    {
        // The crest is 80 in radius and touches the top of the box.
        var crest = new SKPoint(box.MidX, box.Top + 80);
        // The paths are disposed at the end of the method, after the drawing that uses them.
        using var fan = Cuts.Scalloped(18)(Shapes.Square(crest, 80));
        Piece.Draw(canvas, fan, Material.Gold, 5);
        Medallion.Draw(canvas, crest, 69, Material.Gold, Material.Sapphire);
        using var masks = Emblems.Shape("drama-masks", Shapes.Square(crest, 46));
        Solid.Draw(canvas, masks, new SolidStyle(Material.Cream) { Bevel = 3, OutlineWidth = 2.5f, Depth = 2 });

        // The board starts 140 below the top while the crest reaches down to 160, so the board,
        // drawn later, covers the crest's lowest 20 and seems to carry it.
        var board = box with { Top = box.Top + 140 };
        DrawMarquee(canvas, board, Material.Ruby);
        // The two words are fitted by their ink to similar widths, and the shorter one gets the
        // greater height.
        Title.DrawByInk(canvas, "FOOTLIGHT", Shapes.Box(board.MidX, board.MidY - 24, 204, 38));
        Title.DrawByInk(canvas, "WHEEL", Shapes.Box(board.MidX, board.MidY + 22, 190, 46));
    }

    private static void DrawFootlights(SKCanvas canvas, SKRect box)
    {
        Walls.DrawPlanks(canvas, box with { Top = box.Bottom - 26 }, 26, Material.DarkWood, areUpright: false);
        // With an edge of 1800 the lamps stand about 129 apart. Their number is even, so none is
        // in the middle, where the halves meet.
        foreach (var part in box.Split(14))
        {
            var foot = new SKPoint(part.MidX, box.Bottom - 24);
            Rays.DrawGlow(canvas, foot - new SKPoint(0, 14), 46, SKColor.Parse("#ffe090"));
            Lamp.Draw(canvas, foot - new SKPoint(0, 20), 11, isLit: true);
            // The brass shade is drawn last and hides the lower part of the lamp, whose centre is
            // 20 above the foot.
            Piece.Draw(canvas, "M0 40Q0 0 50 0Q100 0 100 40Z", Shapes.Box(foot.X, foot.Y - 6, 58, 24), Material.Brass);
        }
    }
}
