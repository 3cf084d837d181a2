/*
 * Makes the game's particle and light effects and registers them as named templates. BuildEffects
 * first draws the sprites, then builds two scripted figures from them, then composes the effects,
 * and ends with BuildReelLights for those that frame a cell or a reel. Sparks and Firework turn
 * emitter settings into nodes, and Compose gathers nodes under one key. Many emitters share the
 * Spark sprite.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DuvidazOdor.DuvidazOdorLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

// Fireworks, firecrackers, sparks and lanterns.
internal sealed partial class DuvidazOdor
{
    /// <summary>
    /// Starts the key of every template that Compose registers and of the emitters made by Sparks
    /// and Firework, so a name should not be used twice among them.
    /// </summary>
    private const string Effects = Prefix + "particles__prefabs__";

    /// <summary>How far the middle of the screen lies below where the game puts the change of games.</summary>
    private const int ScreenDrop = 372;

    /// <summary>
    /// Seven strings drop in at slightly different times, and each flash shares the x of its
    /// string. A flash starts only after its string has come to rest: s1 settles at .3 and f1
    /// begins at .34, s6 at .35 and f6 at .44. They all swell to their largest at .86, whatever
    /// their rhythm before.
    /// </summary>
    private const string CrackersActs = """
        part s1 string @-560,250
        part s2 string @-374,210
        part s3 string @-187,270
        part s4 string @0,220
        part s5 string @187,270
        part s6 string @374,210
        part s7 string @560,250
        part f1 flash add @-560,420
        part f2 flash add @-374,320
        part f3 flash add @-187,460
        part f4 flash add @0,340
        part f5 flash add @187,440
        part f6 flash add @374,300
        part f7 flash add @560,420
        anim binapao7 1.2
          s1.move   0:0,-620 .24:0,20~out .3:0,0
          s2.move   .04:0,-620 .28:0,20~out .34:0,0
          s3.move   .02:0,-620 .26:0,20~out .32:0,0
          s4.move   .06:0,-620 .3:0,20~out .36:0,0
          s5.move   .03:0,-620 .27:0,20~out .33:0,0
          s6.move   .05:0,-620 .29:0,20~out .35:0,0
          s7.move   .01:0,-620 .25:0,20~out .31:0,0
          s1.rotate wave -5 5 5
          s2.rotate wave 5 -5 6
          s3.rotate wave -5 5 6 .3
          s4.rotate wave 5 -5 5 .2
          s5.rotate wave -5 5 6 .5
          s6.rotate wave 5 -5 5 .4
          s7.rotate wave -5 5 6 .1
          f1.scale  .34:0 .4:1.1 .46:.2 .52:1.3 .58:.3 .66:1.7 .74:.6 .86:2.4
          f2.scale  .4:0 .46:1.2 .52:.2 .58:1.4 .64:.3 .74:1.8 .86:2.4
          f3.scale  .36:0 .42:1 .48:.2 .54:1.2 .6:.3 .7:1.8 .86:2.4
          f4.scale  .42:0 .48:1.2 .54:.2 .62:1.5 .7:.4 .86:2.6
          f5.scale  .38:0 .44:1 .5:.2 .56:1.3 .64:.3 .72:1.7 .86:2.4
          f6.scale  .44:0 .5:1.2 .56:.2 .62:1.4 .7:.3 .86:2.4
          f7.scale  .35:0 .41:1 .47:.2 .55:1.3 .63:.3 .71:1.8 .86:2.4
        """;

    /// <summary>
    /// The front cloud is the same sprite with a negative height, so it stands upside down and does
    /// not look like a copy of the back one. In this script y grows downwards, while At takes it
    /// upwards, so 372 here and -ScreenDrop in BuildEffects mean the same height. Change them
    /// together, along with the lion's 360.
    /// </summary>
    private const string SmokeActs = """
        part back smoke @0,372
        part front smoke @0,372
        part lion lion @0,360
        anim drift 1.46
          back.scale  .5:3,4 .76:4,5.6 1:4.8,6.2
          front.scale .5:3.4,-4.2 .76:4.1,-5.6 1:4.9,-6.2
          back.alpha  .48:0 .7:1 .84:1 1:0
          front.alpha .55:0 .76:1 .84:1 1:0
          lion.scale  .58:.2 .76:1.15~out .84:1 1:1.5~in
          lion.alpha  .58:0 .64:1 .86:1 1:0
          lion.rotate .58:-14 .76:6 .86:0
        """;

    /// <summary>
    /// Borrows the sprite of a throwaway Glitter emitter and keeps it for later reads. As long as
    /// the result is null, each read tries again.
    /// </summary>
    private Sprite? Spark => field ??= Glitter(1, 1).Sprite;

    private void BuildEffects()
    {
        // The sprites are made first because the figures below bind them to the words that follow
        // the part names in the scripts, such as "string" and "flash".
        var flash = Sprite(Texture("flash"), 160, 160, canvas =>
        {
            Rays.DrawGlow(canvas, new SKPoint(80, 80), 80, SKColor.Parse("#ffb030"));
            Rays.DrawSparkle(canvas, new SKPoint(80, 80), 60);
        });
        var smoke = Sprite(Texture("smoke"), 420, 220, canvas =>
        {
            using var haze = Paints.RadialGradient(
                new SKPoint(210, 110), 210, SKColor.Parse("#fff0dc"), SKColor.Parse("#ffd8b0"),
                SKColor.Parse("#ffb888"), SKColor.Parse("#00ff9860"));
            canvas.DrawPaint(haze);
            Vapour.DrawCloud(canvas, SKRect.Create(10, 14, 400, 190), SKColor.Parse("#fffaf0"),
                SKColor.Parse("#f0b890"), 4);
        });
        var lion = Sprite(Texture("lion_head"), 360, 340, Lion.Golden.Face);
        // The drawing keeps 14 units free at the sides for the tilted crackers.
        var crackers = Sprite(Texture("crackers"), 110, 500,
            canvas => Props.DrawCrackers(canvas, SKRect.Create(14, 4, 82, 480), 13));
        Figure(Figures + "crackers", Acts(CrackersActs, [("string", crackers), ("flash", flash)], "binapao7:binapao7"));
        // The pair at the end links the name used from outside, which the Actor below passes, to
        // the script's own name for the movement.
        Figure(Figures + "smoke", Acts(SmokeActs, [("smoke", smoke), ("lion", lion)], "crackers_smoke:drift"));
        Compose("duvidazodor_zhuanchang", Actor("smoke", Figures + "smoke", "crackers_smoke"),
            Sparks("scraps", Scraps(.5f, 90)).At(0, -ScreenDrop));

        // The rockets burst .35 seconds apart. Sparks live for up to 1.7 seconds, so the last are
        // gone about 3.1 seconds after the start. Each emitter runs .1 seconds past its burst, as
        // it would otherwise end before or just as it fires.
        Compose("hou_yanhua",
            Firework("one", "#ffd860", 0).At(-380, 170), Firework("two", "#ff6aa8", .35f).At(400, 190),
            Firework("three", "#60e0ff", .7f).At(-200, 230),
            Firework("four", "#90ff90", 1.05f).At(230, 150), Firework("five", "#ffd860", 1.4f).At(0, 240));
        // 90 degrees is straight up, and the two ranges mirror each other around it (180 - 54 =
        // 126, 180 - 86 = 94), so both fountains lean towards the middle.
        Compose("qian_yanhuo", Sparks("left", Spray("left", "#ffd060", 70, new(54, 86), new(500, 900))).At(-420, -260),
            Sparks("right", Spray("right", "#ffd060", 70, new(94, 126), new(500, 900))).At(420, -260));
        Compose("huoyan_xuanze", Sparks("picked", Burst("#ff9030", 30)));
        Compose("fanbei_zhadian_1", Sparks("multiplied", Burst("#ffe070", 18)));
        Compose("jiesuanjinbi_zhadian", Sparks("counted", Burst("#ffe070", 16)));
        Compose("jiesuanfeijinbi_tuowei", Sparks("trail", Glitter(46, 46, 90)), Picture("coin", CoinPicture(52))
            .Untouchable());
        Compose("huoxing", Sparks("sparks", Spray("sparks", "#ffb040", 40, new(130, 230), new(120, 420))).At(96, 0));
        Compose("duvidazodor_beijing1", Sparks("water", Glitter(1300, 110, 10)));
        Compose("denglong", Swaying(Prop("big_lantern", 150, 230, (canvas, box) =>
            Garland.DrawLantern(canvas, Shapes.Box(box.MidX, 92, 96, 108), Glaze.Vermilion, Material.Gold)), 6,
            4).At(0, 110));
        BuildReelLights();
    }

    private void BuildReelLights()
    {
        // The extra 18 puts the frame 9 units outside the cell on each side.
        var cell = new SKSize(Cells.CellWidth + 18, Cells.CellHeight + 18);
        Compose("zhongxiankuang",
            Pulsing(Prop("hit_frame", cell.Width, cell.Height,
                (canvas, _) => FeatureArt.DrawHitFrame(canvas, cell, Material.Gold, .1f)), .45f, .6f),
            Sparks("glitter", Glitter(cell.Width, cell.Height, 5)));
        var reel = new SKSize(Cells.CellWidth, Cells.Height);
        Compose("jiasuzhuan",
            Pulsing(Prop("rush", reel.Width, reel.Height, (canvas, box) =>
            {
                FeatureArt.DrawRush(canvas, reel, SKColor.Parse("#ffa030"), .3f);
                // Flames fill only the lowest 84 units of the reel. The embers start along its
                // bottom edge, half a height below the middle, over its full width.
                Vapour.DrawFlames(canvas, box with { Top = box.Bottom - 84 }, Material.Amber);
            }), .6f, .16f).At(0, -15),
            Sparks("embers", Spray("embers", "#ffb040", 40, new(70, 110), new(160, 620), reel.Width))
                .At(0, -reel.Height / 2));
    }

    /// <summary>
    /// The name serves twice, for the node and, after the prefix, for the emitter's key.
    /// </summary>
    private GameObject Sparks(string name, ParticleData emitter) => EffectNode(name, Effects + name, emitter);

    /// <param name="start">Seconds until it bursts.</param>
    private GameObject Firework(string name, string color, float start) =>
        EffectNode(name, Effects + name, new ParticleData("firework")
        {
            Sprite = Spark,
            Bursts = [new(start, 60)],
            Duration = start + .1f,
            Life = new(.9f, 1.7f),
            Speed = new(120, 520),
            Gravity = new(0, -160),
            Drag = 1.4f,
            Scale = new(.3f, .8f),
            ScaleOverLife = [1, .8f, 0],
            ColorOverLife = [Color.White, Color.Parse(color), Color.Parse(color) with { A = 0 }],
        });

    /// <summary>Sparks that fly one way for as long as the effect lasts.</summary>
    /// <param name="width">Of the line that they start from.</param>
    private ParticleData Spray(
        string name, string color, float rate, Vector2 direction, Vector2 speed, float width = 0) => new(name)
    {
        Sprite = Spark,
        Rate = rate,
        Loops = true,
        Life = new(.5f, 1.1f),
        Area = new(width, 0),
        IsBox = true,
        Direction = direction,
        Speed = speed,
        Gravity = new(0, -380),
        Scale = new(.25f, .7f),
        ScaleOverLife = [1, .8f, 0],
        ColorOverLife = [Color.White, Color.Parse(color), Color.Parse(color) with { A = 0 }],
        Spin = new(-180, 180),
    };

    /// <summary>Scraps of red paper that the firecrackers leave.</summary>
    private ParticleData Scraps(float start, int count) => new("scraps")
    {
        Sprite = Confetti(1, "#ffffff").Sprite,
        AddsLight = false,
        Bursts = [new(start, count)],
        Duration = start + .1f,
        Life = new(.5f, .9f),
        Area = new(1300, 600),
        IsBox = true,
        Direction = new(200, 340),
        Speed = new(60, 320),
        Scale = new(.7f, 1.5f),
        ColorOverLife = [Color.Parse("#e83020"), Color.Parse("#e83020"), Color.Parse("#e83020") with { A = 0 }],
        Rotation = new(0, 360),
        Spin = new(-400, 400),
    };

    /// <summary>
    /// Parts may be null, so helpers that can return nothing need no check by the caller. The whole
    /// effect is made untouchable, since it lies over things that the player may want to press.
    /// </summary>
    private void Compose(string name, params ReadOnlySpan<GameObject?> parts) =>
        Template(Effects + name, Node(name).With(parts).Untouchable());
}
