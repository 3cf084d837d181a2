using Rovav.Content.Kit;
using static System.FormattableString;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

/// <summary>What comes between two games: night falls, and the stairs rise step by step under their lanterns.</summary>
internal static class Ascent
{
    public static readonly SKSize StepSize = new(720, 236);
    public static readonly SKSize LampsSize = new(720, 2 * Glow);
    public static readonly SKSize NightSize = new(372, 816);

    private const int Steps = 9;

    /// <summary>How large the nearest step is, and the next one as a share of it.</summary>
    private const float Nearest = 1.34f, Next = .85f;

    /// <summary>Where the nearest step ends, below the middle of the highest window.</summary>
    private const float Foot = 812;

    /// <summary>In a step's picture: the top of its tread and of its riser.</summary>
    private const float Tread = 96, Riser = 134;

    /// <summary>Where a step's picture has its lanterns, and how far they shine.</summary>
    private const float LampY = 52, LampX = 266, Glow = 94;

    // The screen is covered after a fifth of the time, and the game changes at nine tenths of it.
    private const string Festivities = """
          night.scale  0:2
          night.alpha  0:0 .18:1~linear .91:1 1:0~linear
          temple.scale 0:1
          temple.alpha .04:0 .18:1 .91:1 .96:0
          rays.scale   .24:0 .38:2.3~out .82:2.5 .9:0
          rays.rotate  0:0 1:70~linear
          rays.tint    0:#ffb040
          god.scale    .24:0 .36:1.12~out .42:1 .82:1 .9:0~in
          god.rotate   .42:0 .52:-5 .62:5 .72:-5 .82:0
          words.scale  .32:0 .44:1~back .82:1 .9:0~in
          string.move  .12:0,-420 .3:0,0~back .86:0,0 .96:0,-420~in
          one.scale    .35:0 .6:1.6~out
          one.alpha    .5:1 .62:0
          two.scale    .48:0 .73:1.6~out
          two.alpha    .63:1 .75:0
          two.tint     0:#80e0ff
          three.scale  .6:0 .85:1.8~out
          three.alpha  .75:1 .87:0
          three.tint   0:#ff80c0

        """;

    /// <summary>The clip "climb". The steps come and go from the temple down to the player.</summary>
    public static string Clips
    {
        get
        {
            string parts = "", tracks = "";
            float foot = Foot, size = Nearest;
            for (int step = 0; step < Steps; step++, size *= Next)
            {
                float middle = foot - StepSize.Height / 2 * size, wait = Steps - 1 - step;
                foot -= (StepSize.Height - Tread) * size;
                parts = Invariant($"""
                    part step{step} step @0,{middle:0.#}
                    part lamps{step} lamps add @0,{middle + (LampY - StepSize.Height / 2) * size:0.#}

                    """) + parts;
                string rise = Invariant(
                    $"{wait * .012f:0.000}:0,{foot * -.3f + 1000:0} {wait * .012f + .14f:0.000}:0,0~out ")
                    + Invariant($".91:0,0 {.95f + wait * .005f:0.000}:0,{foot * -.3f + 1000:0}~in");
                tracks += Invariant($"""
                      step{step}.scale  0:{size:0.###}
                      step{step}.move   {rise}
                      lamps{step}.scale 0:{size:0.###}
                      lamps{step}.alpha {.26f + step * .035f:0.000}:0 {.3f + step * .035f:0.000}:1 .86:1 .91:0

                    """);
            }
            return $"""
                part night  night
                part one    fire add @-224,-400
                part two    fire add @232,-340
                part three  fire add @-60,-540
                part temple temple @0,-312
                {parts}
                part rays   rays add @0,-20
                part god    god @0,20
                part words  words @0,300
                part string string @0,-530
                anim climb 3
                {Festivities}{tracks}
                """;
        }
    }

    /// <summary>It is soft, so it is drawn at half its size.</summary>
    public static void DrawNight(SKCanvas canvas)
    {
        new Scenery(canvas, NightSize)
            .Sky("#04041c", "#101a5c", "#3c2c8c", "#8c3c88", "#241858", "#0a0828", "#04041c").Stars(110, 6, .4f)
            .Glow(.5f, .4f, .8f, "#a0ff9850")
            .Clouds(.08f, .46f, "#808078d0", seed: 4)
            .Mountains(.52f, .34f, 3, "#3c3488", "#181450")
            .Hills(.55f, .08f, 2, "#1c2460", "#060618")
            .Bokeh(34, 5, "#ffb040", "#ff7050");
    }

    /// <summary>A stone step under a runner, with a lantern at both ends.</summary>
    public static void DrawStep(SKCanvas canvas)
    {
        const float half = 300, carpet = 118, depth = .9f;
        float middle = StepSize.Width / 2;
        Layers.Tinted(canvas, SKColor.Parse("#48241060"), () =>
        {
            DrawTread(half, Material.Sandstone.Darker(-.1f));
            DrawTread(carpet + 10, Material.Gold);
            DrawTread(carpet, Festival.Vermilion.Darker(-.08f));
            var riser = new SKRect(middle - half, Riser, middle + half, StepSize.Height);
            Piece.Draw(canvas, riser, Material.Sandstone.Darker(.12f), 4, 2);
            foreach (int side in (int[])[-1, 1])
            {
                var panel = Shapes.Box(middle + side * 214, riser.MidY, 138, riser.Height - 30);
                Plaque.DrawDark(canvas, panel, Cuts.Stepped(7), Material.Gold, 4, Festival.Teal);
                Festival.DrawCash(canvas, panel.Center(), 24);
            }
            Piece.Draw(canvas, Shapes.Box(middle, riser.MidY, 2 * carpet + 20, riser.Height + 4), Material.Gold, 3, 1);
            Piece.Draw(canvas, Shapes.Box(middle, riser.MidY, 2 * carpet, riser.Height + 4),
                Festival.Vermilion.Darker(.12f), 3, 1);
        });
        foreach (int side in (int[])[-1, 1])
        {
            float x = middle + side * LampX;
            Piece.Draw(canvas, Shapes.Box(x, Tread + 10, 50, 20), Material.Gold, 4, 5);
            Festival.DrawLantern(canvas, Shapes.Box(x, LampY, 88, 88), Festival.Vermilion);
        }

        void DrawTread(float reach, Material material)
        {
            using var shape = Shapes.Polygon(
                new(middle - reach * depth, Tread), new(middle + reach * depth, Tread),
                new(middle + reach, Riser + 3), new(middle - reach, Riser + 3));
            Piece.Draw(canvas, shape, material, 3);
        }
    }

    /// <summary>The light of a step's lanterns.</summary>
    public static void DrawLamps(SKCanvas canvas)
    {
        foreach (int side in (int[])[-1, 1])
        {
            var lantern = new SKPoint(LampsSize.Width / 2 + side * LampX, Glow);
            Rays.DrawGlow(canvas, lantern, Glow, SKColor.Parse("#ff8a30"));
        }
    }
}
