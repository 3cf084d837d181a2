/*
 * Builds the animated figures of the main reels and the sky from short clip scripts and pictures.
 * BuildSymbolFigures takes the sprites made from ReelSet and picks them by index, so both must
 * keep the same order. BuildSkyFigures draws its own pictures and uses them for the backgrounds,
 * the greeting and the climb. In the scripts a part names the picture it shows, and Acts is given
 * a picture under each such name, then told which clip each act plays. Shard and Stone make the
 * pieces for the crumbling ranks.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VazevurEzoviri.VazevurEzoviriLook;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

// What moves on the main reels and in the sky.
internal sealed partial class VazevurEzoviri
{
    /// <summary>
    /// Start of the figure names. WealthGod.Large spells out the same prefix in full, so a change
    /// here has to be made there too.
    /// </summary>
    private const string Figures = "rovav__vazevurezoviri__animation__";

    // After a cascade all fifteen symbols may win at once, so each of them only glows a little.
    private const string WinClips = """
        part body  symbol
        part shine symbol add
        anim swing 2.9
          body.scale   0:1 .1:1.1~out .3:1 .5:1.08 .7:1 .85:1.05 1:1
          body.rotate  0:0 .1:-4 .2:3 .3:-2 .4:0
          shine.scale  0:1 .1:1.1~out .3:1 .5:1.08 .7:1
          shine.rotate 0:0 .1:-4 .2:3 .3:-2 .4:0
          shine.alpha  0:0 .1:.4 .3:0 .5:.25 .7:0
        """;

    /// <summary>
    /// Key times are shares of the clip's length, so .25 falls at .15 of this .6 clip. The stone
    /// shards fade in by .2 while the coloured symbol fades out by .25, and they lie still until
    /// .42, so the rank seems to turn to stone before it breaks. Positive y is down: the two upper
    /// shards hop first, and then all four fall.
    /// </summary>
    private const string CrumbleClips = """
        part body  symbol
        part one   shard0
        part two   shard1
        part three shard2
        part four  shard3
        anim crumble .6
          body.alpha   0:1 .25:0
          one.alpha    0:0 .2:1 .7:1 1:0
          two.alpha    0:0 .2:1 .7:1 1:0
          three.alpha  0:0 .2:1 .7:1 1:0
          four.alpha   0:0 .2:1 .7:1 1:0
          one.move     .42:0,0 .55:-10,-8~out 1:-30,44~in
          two.move     .42:0,0 .55:10,-10~out 1:32,40~in
          three.move   .42:0,0 1:18,52~in
          four.move    .42:0,0 1:-16,56~in
          one.rotate   .42:0 1:-50
          two.rotate   .42:0 1:44
          three.rotate .42:0 1:24
          four.rotate  .42:0 1:-28
        """;

    /// <summary>
    /// In rise, parts two and three start halfway up. Each jumps back to the bottom just after its
    /// alpha reaches 0, and ends where it began, so neither the jump nor the loop shows. Part two
    /// climbs 160 in each half and so keeps its speed. In fireworks the bursts take turns: one is
    /// gone at .32, two lasts from .33 to .65, and three from .66 to .98.
    /// </summary>
    private const string SkyClips = """
        part one   thing @-300,-150
        part two   thing @304,-250
        part three thing @-92,-260
        anim rise 16 loop
          one.move    0:0,120 1:14,-260~linear
          one.alpha   0:0 .1:1 .85:1 1:0
          two.move    0:0,-40 .5:-12,-200~linear .501:0,120~hold 1:0,-40~linear
          two.alpha   .4:1 .5:0 .6:1
          three.move  0:0,-90 .25:6,-170~linear .251:0,150~hold 1:0,-90~linear
          three.alpha .15:1 .25:0 .35:1
        anim fireworks 4.5 loop
          one.scale   0:.1 .3:1~out
          one.alpha   0:1 .15:1 .32:0
          two.scale   .33:.1 .63:1~out
          two.alpha   .32:0 .33:1 .48:1 .65:0
          two.tint    0:#80e0ff
          three.scale .66:.1 .96:.8~out
          three.alpha .65:0 .66:1 .8:1 .98:0
          three.tint  0:#ff80c0
        """;

    /// <summary>
    /// The god grows out of a point 80 to the right and 190 below his place, overshoots a little,
    /// and leaves by swelling to 1.3 while he fades.
    /// </summary>
    private const string GreetingClips = """
        part rays rays add @84,-190
        part god  god      @84,-190
        anim greet .66
          rays.scale 0:0 .5:1.8~out
          rays.tint  0:#ffc040
          god.scale  0:.1 .45:1~back .85:1 1:1.3
          god.move   0:80,190 .45:0,0~out
          god.alpha  .85:1 1:0
        """;

    private static readonly SKColor Ember = SKColor.Parse("#ffb030");

    private Sprite Firework => Sprite(Texture("firework"), 180, 180, canvas =>
    {
        var middle = new SKPoint(90, 90);
        using var trail = Paints.RadialGradient(middle, 84, Ember.Fade(0), Ember, SKColors.White);
        (trail.Style, trail.StrokeWidth) = (SKPaintStyle.Stroke, 2.5f);
        for (int spark = 0; spark < 28; spark++)
        {
            // Even sparks reach 80 and odd ones 56, which makes two rings of 14. The number of
            // sparks must stay even, or two long trails would stand side by side where the circle
            // closes. The longer ones leave 10 to the edge of the picture for their glow.
            var tip = middle.Around(spark % 2 == 0 ? 80 : 56, spark * MathF.Tau / 28);
            canvas.DrawLine(middle, tip, trail);
            Rays.DrawGlow(canvas, tip, 8, SKColors.LightYellow);
        }
    });

    /// <summary>
    /// Keeps the typeface and style of the theme's ranks and changes just the material. It fills
    /// the same RankBox as the coloured rank, so the stone lies exactly over it when the two
    /// cross-fade.
    /// </summary>
    private static MachineSymbol Stone(string rank) => new((canvas, theme, _) =>
        new Lettering(theme.Ranks.Typeface, theme.Ranks.Style with { Face = Material.Granite, Rim = Material.Granite })
            .DrawByInk(canvas, rank, RankBox));

    /// <summary>
    /// Expects the pictures in the order of ReelSet: 0 is the scatter, 1 the wild, 2 the gold wild,
    /// 3 to 6 the picture symbols and 7 to 12 the ranks.
    /// </summary>
    private void BuildSymbolFigures(Sprite[] pictures)
    {
        foreach (var (index, name) in ((string[])["gu", "zhuzi", "shanzi", "taozi"]).Index())
        {
            // One figure for each picture symbol, from "gu" with picture 3 to "taozi" with picture
            // 6.
            Figure(Figures + name, Dance(name, 3 + index));
        }
        Figure(Figures + "wild",
            new("wild_win", "worded/dance", pictures[1]), new("gold_wild_win", "worded/dance", pictures[2]),
            new("gold_wild_sui", "held/burst", pictures[2]));
        Figure(Figures + "scatter", [.. Prize(pictures[0], "bonus_appear", "bonus_loop", "bonus_win")]);
        Figure(Figures + "jiasu", LightFrames("zhongxian", "jiasu", Layout, Ember));
        // The ranks share one figure with two acts each. The win is named by rank and the
        // crumbling by symbol index, so "A" gives low_a_win and low_7_sui, and "10" gives
        // low_10_win and low_11_sui.
        Figure(Figures + "low", [.. RankNames.SelectMany((rank, index) => (Act[])
        [
            Dance($"low_{rank.ToLowerInvariant()}_win", 7 + index),
            .. Acts(
                CrumbleClips,
                [
                    ("symbol", pictures[7 + index]),
                    .. Enumerable.Range(0, 4).Select(part => ($"shard{part}", Shard(rank, part))),
                ],
                $"low_{7 + index}_sui:crumble"),
        ])]);

        // Acts returns one act for each name it is given. Just one name is passed here, hence the
        // first element.
        Act Dance(string name, int id) => Acts(WinClips, [("symbol", pictures[id])], name + ":swing")[0];
    }

    /// <summary>A quarter of a rank in stone, with jagged edges.</summary>
    private Sprite Shard(string rank, int part) => Symbol(
        Texture($"shard_{rank}_{part}"), Layout.CellWidth, Layout.CellHeight, new((canvas, theme, cell) =>
        {
            // The pieces run clockwise from the upper left, as the moves in CrumbleClips expect.
            // They meet at 90,88, the middle of RankBox, and neighbours share the same jagged
            // points, so together they show the rank without gaps. The outer corners at -20 and
            // 200 lie beyond RankBox, which spans -5 to 185, so no letter is cut at its rim.
            string[] quarters =
            [
                "M90 88L78 62L98 36L86 -20H-20V70L36 92L62 76Z",
                "M90 88L78 62L98 36L86 -20H200V104L148 82L120 100Z",
                "M90 88L102 118L82 144L96 200H200V104L148 82L120 100Z",
                "M90 88L102 118L82 144L96 200H-20V70L36 92L62 76Z",
            ];
            using var piece = Shapes.FromSvg(quarters[part]);
            // The whole rank is drawn and clipped, not a part of it, so the shards line up without
            // any offsets.
            Layers.Clipped(canvas, piece, () => Stone(rank).Draw(canvas, theme, cell));
        }));

    private void BuildSkyFigures()
    {
        var kite = Sprite(Texture("kite"), 64, 64, Motif.Icon("kite"));
        var skyLantern = Sprite(Texture("sky_lantern"), 64, 72, canvas =>
            Garland.DrawLantern(canvas, Shapes.Box(32, 32, 24, 32), Material.Amber, Material.Bronze));
        // The three acts fill the same slot "thing". Kites and sky lanterns share the clip rise,
        // and the fireworks have their own.
        Figure(Figures + "bg",
        [
            .. Acts(SkyClips, [("thing", kite)], "baitian:rise"),
            .. Acts(SkyClips, [("thing", skyLantern)], "huanghun:rise"),
            .. Acts(SkyClips, [("thing", Firework)], "heiye:fireworks"),
        ]);

        var god = Sprite(Texture("god"), 420, 420, WealthGod.Whole);
        Figure(Figures + "superbonus", Acts(GreetingClips, [("god", god)], "sg_superbonus_caishen:greet"));
        // The climb takes its clips and most of its picture sizes from Ascent, and shares the god
        // and the firework with the other sky figures. The string is hung from -10 to 730 on a
        // picture 720 wide, so its ends stay out of sight.
        Figure(Figures + "zhuanchang", Acts(
            Ascent.Clips,
            [
                ("night", Sprite(Texture("night"), Ascent.NightSize.Width, Ascent.NightSize.Height, Ascent.DrawNight)),
                ("step", Sprite(Texture("step"), Ascent.StepSize.Width, Ascent.StepSize.Height, Ascent.DrawStep)),
                ("lamps", Sprite(Texture("lamps"), Ascent.LampsSize.Width, Ascent.LampsSize.Height, Ascent.DrawLamps)),
                ("temple", Sprite(Texture("temple"), 460, 360, canvas =>
                    TempleHill.DrawPagoda(canvas, new SKPoint(230, 356), 400, 2))),
                ("god", god),
                ("fire", Firework),
                ("words", Words(Texture("large_title"), Theme.Title, 660, 150, .1f)),
                ("string", Sprite(Texture("string"), 720, 240, canvas =>
                    Festival.DrawString(canvas, new(-10, 50), new(730, 50), 60, 76))),
            ],
            "zhuanchang:climb"));
    }
}
