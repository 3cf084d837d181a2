/*
 * Draws the engine from a list of limbs that serves both the still pictures and the moving figure.
 * Front and Whole show the limbs at rest, while Build adds puffs, steam and sparks and sets them
 * all going with Acts. The limbs' names tie this together: Acts moves parts by name, On hangs them
 * on "engine" so that they rock with her, and Front drops "catcher" by name. A renamed limb has to
 * be renamed in all these places.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.RaraderirUzav;
using static Rovav.Content.Animation.Outlines;

namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

/// <summary>
/// The engine, seen from the track. She stands beside the reels under steam, and is the wild as well.
/// </summary>
internal sealed class Locomotive() : Package("ZovarededUruzeruri")
{
    public const string Key = "rovav__zovarededuruzeruri__animation__locomotive";

    /// <summary>
    /// The third puff carries on the second one across the seam of the loop. The second ends at 1
    /// with alpha .3, place 18,-84 and scale 1.05, and the third starts at 0 with just these values
    /// and fades out by .25, so the two have to be changed together. "charged" takes over "run"
    /// with a stronger rocking. Its holds make the sparks jump on and off, and each of the three
    /// flashes gets an angle of its own: 0, 50 and 110.
    /// </summary>
    private const string Acts = """
        anim run 2.4 loop                            // rocks over the joints of the rails, with puffs from her chimney
          engine.move   wave 0,-2 0,2 4
          engine.rotate wave -.7 .7 2
          lamp.scale    wave 1 1.02 4
          light.alpha   wave .75 1 3
          light.scale   wave .96 1.05 3
          catcher.move  wave 0,1 0,-1 4
          puff1.alpha   0:0 .06:.95 .4:.5 .75:0
          puff1.move    0:0,10 .75:-26,-116~out
          puff1.scale   0:.3 .75:1.25~out
          puff2.alpha   .5:0 .56:.95 .8:.6 1:.3
          puff2.move    .5:0,10 1:18,-84~out
          puff2.scale   .5:.3 1:1.05~out
          puff3.alpha   0:.3 .25:0
          puff3.move    0:18,-84 .25:26,-116
          puff3.scale   0:1.05 .25:1.25
          steam_l.alpha 0:0 .1:.8 .5:0
          steam_l.move  0:10,0 .5:-34,-12~out
          steam_l.scale 0:.4 .5:1.1~out
          steam_r.alpha .5:0 .6:.8 1:0
          steam_r.move  .5:-10,0 1:34,-12~out
          steam_r.scale .5:.4 1:1.1~out
        anim charged 1.2 loop like run               // at full speed, with lightning on her boiler
          engine.rotate wave -1.4 1.4 2
          sparks.alpha  0:0~hold .1:1~hold .2:0~hold .28:1~hold .34:0~hold .62:1~hold .72:0~hold
          sparks.rotate 0:0~hold .28:50~hold .62:110~hold
        """;

    /// <summary>
    /// The four styles have to stand above Engine. Static fields are set in the order in which they
    /// are written, and Engine reads the styles while it is being set.
    /// </summary>
    private static readonly SolidStyle Steel =
        new(Material.Of("#2c3c50") with { Highlight = .5f }) { Bevel = 9, OutlineWidth = 2 };
    private static readonly SolidStyle Black = new(Material.Ebony) { Bevel = 5, OutlineWidth = 1.6f };
    private static readonly SolidStyle Brass = new(Material.PolishedGold) { Bevel = 4, OutlineWidth = 1.6f };
    private static readonly SolidStyle Red = new(Material.Ruby.Darker(.06f)) { Bevel = 6, OutlineWidth = 2 };

    /// <summary>
    /// The order is that of the drawing, from the back to the front: the chimney comes before the
    /// boiler, which covers its foot, and the light before the lamp, so that the rays come out from
    /// behind it.
    /// </summary>
    private static readonly Limb[] Engine =
    [
        new Limb("chimney",
            ("M-22 -92L-30 -142H30L22 -92Z", Black),
            ("M-38 -158Q0 -168 38 -158L32 -138Q0 -146 -32 -138Z", Brass)).On("engine"),
        new Limb("engine",
            (Thick("M-64 46V78M64 46V78", 20), Black),
            (Oval(0, -18, 84, 84), Steel),
            (Oval(0, -18, 68, 68), Black with { Bevel = 8 }),
            (Thick("M-64 -44H-12M-64 6H-12", 9), Steel with { Bevel = 4 }),
            (Oval(0, 12, 17, 17), Brass),
            (Thick("M0 12L14 34", 5), Brass with { Bevel = 2 })).On(null, 0, 110) with
        {
            Box = new SKRect(-90, -106, 90, 92),
        },
        new Limb("rivets", new SKRect(-84, -102, 84, 66), canvas =>
        {
            for (int rivet = 0; rivet < 20; rivet++)
            {
                // Twenty rivets, 18 degrees apart, on the middle of the steel ring between the
                // boiler's edge at 84 and its dark front at 68.
                Piece.DrawBall(canvas, new SKPoint(0, -18).Around(76, rivet * MathF.Tau / 20), 3.6f, Material.Gold);
            }
        }).On("engine"),
        new Limb("beam",
            ("M-96 62H96V92H-96Z", Red),
            (Oval(-66, 77, 19, 19) + Oval(66, 77, 19, 19), Steel),
            (Oval(-66, 77, 11, 11) + Oval(66, 77, 11, 11), Black),
            (Thick("M0 70V96", 11), Steel with { Bevel = 4 })).On("engine"),
        new Limb("catcher",
            ("M-88 96H88L46 150H-46Z", Black with { Bevel = 3 }),
            (Thick("M-76 98L-40 148M-46 98L-24 148M-16 98L-8 148M16 98L8 148M46 98L24 148M76 98L40 148", 9),
                Red with { Bevel = 4, OutlineWidth = 1 }),
            (Thick("M-86 98H86M-46 150H46", 9), Brass)).On("engine"),
        new Limb("light", Shapes.Square(new SKPoint(0, -72), 110), canvas =>
        {
            Rays.Draw(canvas, new SKPoint(0, -72), 108, 14, SKColor.Parse("#fff0b0").Fade(.55f), 3);
            Rays.DrawGlow(canvas, new SKPoint(0, -72), 96, SKColor.Parse("#ffd870"));
        }).On("engine") with { AddsLight = true },
        new Limb("lamp", Shapes.Square(new SKPoint(0, -72), 40), canvas => DrawLamp(canvas, new SKPoint(0, -72), 38))
            .On("engine"),
    ];

    /// <summary>
    /// Drawn at the chimney's mouth. Build copies it under two more names, so all puffs share one
    /// shape and differ just by their tracks in Acts. It starts hidden, and the alpha tracks bring
    /// it out.
    /// </summary>
    private static readonly Limb Puff = new Limb("puff1", Shapes.Box(0, -164, 100, 76), canvas => Vapour.DrawCloud(
        canvas, Shapes.Box(0, -164, 100, 76), SKColor.Parse("#f0f4ff"), SKColor.Parse("#606c8c"), 5))
        .On(null, 0, -164).Hidden();

    /// <summary>
    /// Drawn for the left side alone; Build gets the right one by mirroring it.
    /// </summary>
    private static readonly Limb Steam = new Limb("steam_l", Shapes.Box(-84, 120, 80, 50), canvas => Vapour.DrawCloud(
        canvas, Shapes.Box(-84, 120, 80, 50), SKColor.Parse("#ffffff"), SKColor.Parse("#8c98b8"), 9))
        .On(null, -84, 120).Hidden();

    /// <summary>Without her catcher, so that she fills a tile.</summary>
    public static Motif Front =>
        Limb.Still(new SKRect(-88, -128, 88, 88), [.. Engine.Where(limb => limb.Name != "catcher")]);

    /// <summary>
    /// The frame is 200 by 322, so that it holds the chimney's cap as well as the foot of the
    /// catcher, which ends at 150.
    /// </summary>
    public static Motif Whole => Limb.Still(new SKRect(-100, -166, 100, 156), Engine);

    protected override bool HasAnimationTable => false;

    /// <summary>A headlamp that is alight.</summary>
    public static void DrawLamp(SKCanvas canvas, SKPoint center, float radius)
    {
        // The glass takes .78 of the radius, so the golden ball stays visible as a rim. Sink comes
        // last, to lay its shading over the lit glass.
        Piece.DrawBall(canvas, center, radius, Material.PolishedGold);
        using var glass = Shapes.Circle(center, radius * .78f);
        using var light = Paints.RadialGradient(
            center, radius * .78f, SKColors.White, SKColor.Parse("#fffbd0"), SKColor.Parse("#ffe070"),
            SKColor.Parse("#f09010"));
        canvas.DrawPath(glass, light);
        Piece.Sink(canvas, glass, radius * .08f, .4f);
    }

    /// <summary>
    /// The puffs stand before the engine's limbs and so rise behind her, while the sparks and the
    /// steam come after them and lie in front. The sparks hang on "engine" at the boiler's middle,
    /// 0,-18, and turn around it.
    /// </summary>
    protected override void Build() => Character(
        Key,
        Acts,
        [
            Puff,
            Puff with { Name = "puff2" },
            Puff with { Name = "puff3" },
            .. Engine,
            new Limb("sparks", Shapes.Square(new SKPoint(0, -18), 104), canvas =>
                Thunder.DrawStar(canvas, new SKPoint(0, -18), 52, 98, 6, Thunder.Blue, 3))
                .On("engine", 0, -18).Hidden(),
            Steam,
            Steam.Mirror("steam_r"),
        ]);
}
