/*
 * Turns the drawn pictures into animated figures and supplies the effects that go with them. The
 * string constants are small animation scripts: they name parts, bind them to sprites and move
 * them over time. BuildFigures joins a script with its sprites and registers the result under the
 * shared Figures prefix, and Effects uses that same prefix to get the meteor back as an object.
 * Rock, Fire and DrawRock provide artwork for several of these, and the eruption uses DrawRock and
 * Waiting as well.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VozaViru;

// What burns: the figures of the reels, and what the volcano throws.
internal sealed partial class VozaViru
{
    private const string Figures = "rovav__vozaviru__animation__";

    /// <summary>
    /// Key times are shares of the length given after the name: vanish lasts .4 seconds, so its key
    /// at .3 falls at .12 seconds. The shine is the same picture added as light on top of the body,
    /// so each move, scale or turn of the body has to be repeated for it, or the two come apart.
    /// </summary>
    private const string EmberClips = """
        part body  symbol
        part shine symbol add
        anim burn 1.4 loop
          shine.alpha 0:0 .15:.3 .3:.08 .5:.36 .65:.1 .8:.26 1:0
        anim quake .6
          body.move   wave -3,1 3,-1 6
          shine.move  wave -3,1 3,-1 6
          shine.alpha wave .1 .7 2
        anim cold 1 loop
          body.tint   0:#706068
        anim vanish .4
          body.scale  0:1 .3:1.25~out 1:0~in
          body.rotate 0:0 1:120~in
          shine.scale 0:1 .3:1.25~out 1:0~in
          shine.rotate 0:0 1:120~in
          shine.alpha 0:0 .4:1
        """;

    // A line is shown for two seconds.
    private const string WinClips = """
        part fire  fire   @0,-10
        part body  symbol
        part shine symbol add
        anim win 1.9
          fire.alpha  0:0 .1:1 .85:1 1:0
          fire.scale  wave 1,.95 1.08,1.15 5
          body.scale  0:1 .08:.88 .22:1.16~out .4:1 .5:.92 .64:1.14~out .9:1
          shine.scale 0:1 .08:.88 .22:1.16~out .4:1 .5:.92 .64:1.14~out .9:1
          shine.alpha .1:0 .22:.2 .4:0 .52:0 .64:.2 .85:0
        """;

    /// <summary>
    /// The mountain shakes until .2, squats, and stretches by .3, and the jet starts from the
    /// squat. The rocks leave one after the other, at .25 and .35, and have no opacity before that,
    /// as they would otherwise lie on the picture. Offsets grow downwards, so -46 is up.
    /// </summary>
    private const string EruptionClips = """
        part body  symbol
        part shine symbol add
        part jet   fire   add @0,-50
        part left  rock   @0,-30
        part right rock   @0,-30
        anim erupt 1.9
          body.move   0:0,0 .04:-3,0 .08:3,0 .12:-3,0 .16:3,0 .2:0,0
          body.scale  .1:1 .2:1.08,.9 .3:1.06,1.14~out .8:1.06 1:1
          shine.scale .1:1 .2:1.08,.9 .3:1.06,1.14~out .8:1.06 1:1
          shine.alpha .2:0 .3:.25 .7:0
          jet.scale   .2:.1 .34:.6,.8~out .5:.5,.65 .65:.6,.8 .9:.2
          jet.alpha   .2:0 .26:.7 .75:.7 .9:0
          left.move   .25:0,0 .45:-30,-46~out .75:-58,20~in
          left.scale  0:.4
          left.alpha  .24:0 .26:1 .65:1 .75:0
          right.move  .35:0,0 .55:32,-54~out .85:60,14~in
          right.scale 0:.34
          right.alpha .34:0 .36:1 .75:1 .85:0
        """;

    /// <summary>
    /// The mark lands from 1.8 times its size within .3 seconds and is opaque halfway there. The
    /// loop then moves only the shine, so the corners stay in place while they pulse.
    /// </summary>
    private const string MarkClips = """
        part mark  symbol
        part shine symbol add
        anim appear .3
          mark.scale  0:1.8 1:1~out
          mark.alpha  0:0 .5:1
        anim loop .6 loop
          shine.alpha wave 0 1
        """;

    // The game doubles the amount .35 seconds after this begins.
    private const string MeteorClips = """
        part tail  fire add
        part rock  rock
        part glow  glow add
        part blaze fire add @0,-16
        anim fall 1
          tail.move   0:90,-600 .35:8,-56~linear
          tail.scale  0:.6,1.3
          tail.rotate 0:9
          tail.alpha  .33:1 .36:0
          rock.move   0:82,-544 .35:0,0~linear
          rock.alpha  .34:1 .36:0
          glow.tint   0:#ffd060
          glow.alpha  .33:0 .36:1 .7:0
          blaze.scale .33:.5 .5:1.3~out
          blaze.alpha .33:0 .37:1 .9:0
        """;

    /// <summary>
    /// DrawRock measures in 144ths of its room, so this is the boulder of the eruption at half the
    /// size.
    /// </summary>
    private Sprite Rock => Sprite(Texture("rock"), 72, 72, canvas => DrawRock(canvas, SKRect.Create(72, 72)));

    private Sprite Fire =>
        Sprite(Texture("fire"), 140, 150, canvas =>
    {
        // A mask that takes the bottom edge off the flames. It is clear at 100 from (70, 50),
        // which is just where the picture ends, at 150.
        using var foot = Paints.RadialGradient(
            new SKPoint(70, 50), 100, SKColors.White, SKColors.White, SKColors.White, SKColors.White,
            SKColors.Transparent);
        // This mode keeps the flames only where the mask is opaque, so the mask has to be painted
        // after them.
        foot.BlendMode = SKBlendMode.DstIn;
        Vapour.DrawFlames(canvas, SKRect.Create(140, 150), Material.Amber);
        canvas.DrawPaint(foot);
    });

    /// <summary>
    /// The order of the pictures is fixed: 0 scatter, 1 volcano, 2 fireball, 3 to 11 the ordinary
    /// symbols, 12 and 13 the two props. The array therefore needs at least 14 entries.
    /// </summary>
    private void BuildFigures(Sprite[] pictures)
    {
        // The order has to match the pictures from 3 on: zhanche takes 3 and 10 takes 11.
        string[] ordinary = ["zhanche", "toukui", "guanzi", "putao", "a", "k", "q", "j", "10"];
        // In each pair the act's own name stands before the colon and the animation of the script
        // after it, so all nine symbols share one script.
        Figure(Figures + "dipeilv", [.. ordinary.SelectMany((name, index) =>
            Acts(WinClips, [("symbol", pictures[3 + index]), ("fire", Fire)], $"pangbei_{name}:win"))]);
        Figure(Figures + "huoshan",
        [
            new Act("huoshan_appear", "held/appear", pictures[1]),
            .. Acts(EruptionClips, [("symbol", pictures[1]), ("fire", Fire), ("rock", Rock)], "huoshan_win:erupt"),
        ]);
        Figure(Figures + "scatter",
            new Act("scatter_appear", "held/appear", pictures[0]),
            new Act("scatter_win", "held/win", pictures[0]),
            new Act("scatter_win2", "held/swell", pictures[0]));
        // Appearing and collecting use ready-made clips, and only the three states of the ember
        // come from EmberClips.
        Figure(Figures + "bonus",
        [
            new Act("pangbei_huoqiu1_appear", "held/appear", pictures[2]),
            new Act("pangbei_huoqiu1_fanbei", "held/collect", pictures[2]),
            .. Acts(EmberClips, [("symbol", pictures[2])], "pangbei_huoqiu1_loop:burn",
                "pangbei_huoqiu1_zhendong:quake", "pangbei_huoqiu1_end:cold"),
        ]);
        Figure(Figures + "daoju", [.. PropActs("huo", pictures[12]), .. PropActs("jiantou", pictures[13])]);
        Figure(Figures + "hitbonus", Acts(MarkClips, [("symbol", Sprite(Texture("mark"), 150, 150, DrawMark))],
            "zhongxiankuang_appear:appear", "zhongxiankuang:loop"));
        // One act for each number of rows from 4 to 6.
        Figure(Figures + "veiw", [.. Enumerable.Range(4, 3).Select(NewRow)]);
        Figure(Figures + "meteor", Acts(MeteorClips, [("fire", Fire), ("rock", Rock)], "fall:fall"));

        // Both are larger than what they surround, to leave room for the frame: 14 more for a
        // cell, 8 more for a reel, which spans the full height of the layout.
        var cell = new SKSize(Layout.CellWidth + 14, Layout.CellHeight + 14);
        var reel = new SKSize(Layout.CellWidth + 8, Layout.Height + 8);
        Frames("win", Figures + "speedup__win__{0}", 15, cell.Width, cell.Height, (canvas, share) =>
            FeatureArt.DrawHitFrame(canvas, cell, Material.Ruby.Darker(.08f), share));
        Frames("speedup", Figures + "speedup__speedup__{0}", 16, reel.Width, reel.Height, (canvas, share) =>
        {
            // The flames stop 4 above the bottom, half of the 8 added to the reel. They are faded
            // to .6 and lie under the rush.
            Layers.Faded(canvas, .6f, () =>
                Vapour.DrawFlames(canvas, SKRect.Create(0, reel.Height - 150, reel.Width, 146), Material.Amber, share));
            FeatureArt.DrawRush(canvas, reel, BasaltArch.Lava, share);
        });

        // Three acts come from Prize; the vanishing one is taken from EmberClips, where it stands
        // beside the states of the fireball.
        static Act[] PropActs(string name, Sprite picture) =>
        [
            .. Prize(picture, name + "_appear", name + "_loop", name + "_win"),
            .. Acts(EmberClips, [("symbol", picture)], name + "_xiaoshi:vanish"),
        ];
    }

    /// <summary>Flames run along the row that has just opened.</summary>
    private Act NewRow(int rows)
    {
        // Rows counts the open rows, so the new one has the index rows - 1. The sign turns because
        // the scripts count downwards.
        float y = -Grid.RowY(rows - 1);
        var columns = Enumerable.Range(0, Grid.Columns).ToArray();
        // The script is put together because it needs one fire for each column. The fires light up
        // one after another, .04 of the 2 seconds apart, so the fifth starts at .32 seconds.
        string clips = $"part edge edge add @0,{y}\n"
            + string.Concat(columns.Select(column => $"part fire{column} fire add @{Grid.ColumnX(column)},{y - 12}\n"))
            + "anim open 2\nedge.alpha 0:0 .08:1 .3:.5 .5:1 .75:.7 1:0\n"
            + string.Concat(columns.Select(column => $"""
                fire{column}.alpha {column * .04f}:0 {column * .04f + .08f}:1 .6:.8 .9:0
                fire{column}.scale wave 1,.9 1.05,1.15 6 {column * .3f}

                """));
        var size = new SKSize(Grid.Width + 12, Grid.CellHeight + 12);
        var edge = Sprite(Texture("row_edge"), size.Width, size.Height, canvas =>
            FeatureArt.DrawGlowingEdge(canvas, size, BasaltArch.Lava));
        // One name goes in, so the single act is taken out.
        return Acts(clips, [("edge", edge), ("fire", Fire)], $"pangbei_lunpan_5x{rows}_appear:open")[0];
    }

    /// <summary>Black stone, still molten inside, in a coat of heat.</summary>
    private static void DrawRock(SKCanvas canvas, SKRect room)
    {
        float unit = room.Width / 144;
        var box = Shapes.Box(room.MidX, room.MidY, 96 * unit, 78 * unit);
        // The heat loses its opacity towards a radius of 70 units, just inside the 72 from the
        // middle to the edge, so no square border shows.
        using var heat = Paints.RadialGradient(room.Center(), 70 * unit, BasaltArch.Lava, BasaltArch.Lava,
            BasaltArch.Lava, BasaltArch.Lava.Fade(.75f), BasaltArch.Lava.Fade(.25f), BasaltArch.Lava.Fade(0));
        using var lump = Shapes.Stretch(
            "M8 30L26 12L44 16L60 0L82 8L88 28L100 46L90 72L72 80L62 100L38 90L22 96L10 74L0 56Z", box);
        // The cracks use the same box as the lump, so their ends meet its corners.
        using var cracks = Shapes.Stretch("M26 12L38 36L30 52L46 66L38 90M38 36L64 30L88 28M46 66L74 60", box);
        using var glow = Paints.Soften(Paints.Stroke(BasaltArch.Lava, 9 * unit), 3 * unit);
        using var core = Paints.Stroke(SKColor.Parse("#ffc040"), 3 * unit);
        canvas.DrawCircle(room.Center(), 70 * unit, heat);
        Piece.Draw(canvas, lump, Material.Basalt.Darker(.24f), 14 * unit);
        // Without the clip the blurred glow would spill over the edge of the stone.
        Layers.Clipped(canvas, lump, () =>
        {
            canvas.DrawPath(cracks, glow);
            canvas.DrawPath(cracks, core);
        });
    }

    /// <summary>Four corners that take aim at a cell.</summary>
    private static void DrawMark(SKCanvas canvas)
    {
        // Four open angles in a box of 100. Shrunk by 16 on each side the box is 118 wide, so an
        // arm is about 33 long, and the margin holds the thickness of the tube.
        using var corners = Shapes.Stretch(
            "M0 28V0H28M72 0H100V28M100 72V100H72M28 100H0V72", SKRect.Create(150, 150).Shrink(16));
        Tubes.Draw(canvas, corners, 8, Material.Aqua);
    }

    /// <summary>What the game copies onto the cells.</summary>
    private IEnumerable<GameObject> Effects()
    {
        yield return Weather("daoju_zhadian", Burst("#ffe080", 30));
        yield return Weather("bonus_appear_zhadian", Burst("#ff8020", 24));
        yield return Weather("bonus_collect", Burst("#ffc040", 22), CoinFountain(5));
        yield return Picture("daoju_fly", Rock);
        var meteor = Actor("bonus_fireland", Figures + "meteor", "fall");
        // The fall is a single event, so the figure must not begin as a loop.
        meteor.Get<Figure>()!.StartsLooping = false;
        yield return meteor;
    }

    /// <summary>
    /// About 1.2 puffs a second, each living 4 to 5 seconds, keep five or six in the air. They
    /// cover instead of adding light, since dark smoke would hardly show otherwise, and they fade
    /// at both ends of their life so that none pops in or out.
    /// </summary>
    private ParticleData Plume() => new("smoke")
    {
        Sprite = Sprite(Texture("puff"), 90, 60, canvas =>
            Vapour.DrawCloud(canvas, SKRect.Create(90, 60), SKColor.Parse("#a88878"), SKColor.Parse("#382024"))),
        AddsLight = false,
        Rate = 1.2f,
        Loops = true,
        Life = new(4, 5),
        Area = new(50, 4),
        Direction = new(65, 100),
        Speed = new(22, 32),
        ScaleOverLife = [.6f, 1.5f],
        ColorOverLife = [Color.White with { A = 0 }, Color.White with { A = .9f }, Color.White with { A = .6f },
            Color.White with { A = 0 }],
    };

    /// <summary>It does nothing until the game plays it.</summary>
    private static GameObject Waiting(GameObject effect)
    {
        // An effect can hold several emitters, as the near rocks and the cinders do, and hidden
        // ones count too, so each has to be switched off.
        foreach (var emitter in effect.GetInChildren<Particles>(includeHidden: true))
        {
            emitter.PlaysAtStart = false;
        }
        return effect;
    }
}
