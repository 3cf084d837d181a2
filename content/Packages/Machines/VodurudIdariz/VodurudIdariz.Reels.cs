/*
 * Builds the moving figures of the main reels and the effects that the game copies. BuildSymbols
 * draws the symbol pictures once and then shares them among figures by their index in ReelSet,
 * while animals and the wild are put together from limbs in front of a stall. The clip texts above
 * it name their parts and sprites, and Acts binds those names to the sprites it is given. Of the
 * two transitions, the barn doors are an act of the bonus figure and the hay wagon is an object
 * with its own Animator, handed out by Effects.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VodurudIdariz.VodurudIdarizLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VodurudIdariz;

// What moves on the main reels, and the two transitions.
internal sealed partial class VodurudIdariz
{
    // The doors are shut after a second, when the game changes what is behind them.
    private const string DoorClips = """
        part left  door  @-400,0
        part right door  @400,0
        part wheel wheel
        anim shut 3
          left.move    0:-810,0 .24:0,0~in .27:-14,0~out .3:0,0~in .5:0,0 .78:-810,0~in
          right.move   0:810,0 .24:0,0~in .27:14,0~out .3:0,0~in .5:0,0 .78:810,0~in
          wheel.scale  .18:0 .32:1~back .48:1 .58:0~in
          wheel.rotate .18:0 .58:360~linear
        """;

    // Added light would be lost on the pale reels of the day, so these frames are painted.
    private const string HitClips = """
        part frame frame
        part star1 sparkle add @-72,-58
        part star2 sparkle add @72,58
        anim hit 1 loop
          frame.scale wave 1 1.04
          star1.scale 0:0 .25:.8 .5:0
          star2.scale .5:0 .75:.8 1:0
        """;

    /// <summary>
    /// The two sparks run in opposite directions along the sides, between -190 and 190, so the
    /// light seems to circle the reel.
    /// </summary>
    private const string RushClips = """
        part frame frame
        part left  sparkle add @-76,0
        part right sparkle add @76,0
        anim rush .4 loop
          frame.alpha wave 1 .6
          left.move   0:0,-190 1:0,190~linear
          right.move  0:0,190 1:0,-190~linear
        """;

    /// <summary>
    /// The light never goes out fully: it swings between .1 and .5, added to the segment under it.
    /// </summary>
    private const string WedgeClips = """
        part wedge wedge add
        anim hit .5 loop
          wedge.alpha wave .1 .5
        """;

    private void BuildSymbols()
    {
        // The numbers used below are places in ReelSet: 0 is the scatter, 2 the bonus and 8 to 12
        // the crops. Reordering that set changes which picture each figure gets.
        var pictures = Symbols("rovav__vodurudidariz__symbol__vodurudidariz_{0:00}", Layout, ReelSet);
        Figure(Figures + "scatter",
            [.. Prize(pictures[0], "vodurudidariz_scatter_appear", "vodurudidariz_scatter_loop",
                "vodurudidariz_scatter_win")]);
        // The door sprite serves both leaves. Each is 800 wide and they meet in the middle,
        // covering 1600 from .9 to 1.5 seconds.
        Figure(Figures + "bonus",
        [
            new("vodurudidariz_bonus_appear", "held/appear", pictures[2]),
            new("vodurudidariz_bonus_loop", "held/loop", pictures[2]),
            new("vodurudidariz_bonus_win", "held/swell", pictures[2]),
            .. Acts(
                DoorClips,
                [("door", Sprite(Texture("door"), 800, 720, DrawDoor)),
                    ("wheel", Sprite(Texture("door_wheel"), 340, 340, FairWheel))],
                "vodurudidariz_zhuancheng:shut"),
        ]);
        // Names and pictures are paired by position, so huluobu is picture 8 and caihua picture
        // 12.
        Figure(Figures + "normal_item",
            [.. ((string[])["huluobu", "fanqie", "yumi", "luobu", "caihua"]).Select((name, index) =>
                new Act(name, "picture/sway", pictures[8 + index]))]);
        // The same painted frame is made twice, once as high as a cell and once as high as the
        // whole reel.
        Figure(Figures + "speedup",
        [
            .. Acts(HitClips, [("frame", PaintedFrame("hit", Layout.CellHeight))], "zhongxiankuang:hit"),
            .. Acts(RushClips, [("frame", PaintedFrame("rush", Layout.Height))], "jiasuzhuan:rush"),
            .. Acts(WedgeClips, [("wedge", Sprite(Texture("wedge"), 90, 190, DrawWedge))], "lubpanzhongxian:hit"),
        ]);

        // Centred on zero, because the limbs are drawn around the origin as well.
        var cell = Shapes.Box(0, 0, Layout.CellWidth, Layout.CellHeight);
        (string Key, string Act)[] names =
            [("cow", "niu"), ("pig", "zhu"), ("dog", "gou"), ("sheep", "yang"), ("chicken", "ji")];
        // Zip pairs by position and stops at the shorter list, so an animal added without a name
        // here would be left out silently. The key names the figure, the other word its act.
        foreach (var (animal, (key, act)) in Animals.Zip(names))
        {
            Character(Figures + key, animal.Act(act), InStall(Stall(animal.Ground), animal.Limbs));
        }
        // The word is laid out in the full cell, but its limb covers only the part from 10 below
        // the middle, where the word is drawn over the turnip.
        Character(Figures + "wild", Crops.TurnipActs,
        [
            .. InStall(WildStall, Crops.Turnip),
            new Limb("word", cell with { Top = 10 }, canvas => SymbolArt.Draw(canvas, WildWord, Theme, cell)),
        ]);

        // The ground comes first, so it lies behind. The limbs are drawn at the size of SymbolArt
        // and scaled to the height of a cell.
        Limb[] InStall(MachineSymbol stall, Limb[] limbs) =>
        [
            new Limb("ground", cell, canvas => SymbolArt.Draw(canvas, stall, Theme, cell)),
            .. limbs.Select(limb => limb.Placed(Layout.CellHeight / SymbolArt.Size, 0, 0)),
        ];
    }

    /// <summary>A red band with lamps, as wide as a reel.</summary>
    private Sprite PaintedFrame(string name, float height) =>
        Sprite(Texture(name + "_frame"), Layout.CellWidth + 21, height + 21, canvas =>
        {
            // The sprite is 21 larger than the frame in both directions, which leaves 10.5 on each
            // side for the part of the band that lies outside.
            var box = SKRect.Create(10.5f, 10.5f, Layout.CellWidth, height);
            using var band = Shapes.Border(box.Shrink(-2), 16, 9);
            // The band begins 2 outside the box and is 9 wide, so its middle is 2.5 inside, and
            // that is where the lamps run.
            using var line = Shapes.RoundRectangle(box.Shrink(2.5f), 12);
            Solid.Draw(canvas, band, new SolidStyle(Material.Lacquer) { Bevel = 3, OutlineWidth = 1.5f });
            Tubes.DrawBeads(canvas, line, 4, 19, Toon.Straw.Darker(-.2f));
        });

    private static void DrawDoor(SKCanvas canvas)
    {
        var door = SKRect.Create(800, 720);
        RedBarn.DrawBoards(canvas, door, 66, RedBarn.Paint);
        RedBarn.DrawBrace(canvas, door, 52);
    }

    /// <summary>
    /// The tractor with its wagon. The game starts it left of the screen; it slows down while the hay hides everything,
    /// two and a half seconds later.
    /// </summary>
    private GameObject HayWagon()
    {
        // Six bales of 310 make a load 1860 wide, from -2150 to -290 around the middle, which
        // leaves the drawbar to bridge the way to the tractor at 0.
        const int columns = 6, rows = 4;
        const float width = 310, height = 156, middle = -1220;
        // Each bale has a margin of 4 in its sprite but is placed at its bare size, so neighbours
        // touch.
        var bale = Sprite(Texture("bale"), width + 8, height + 8, canvas =>
            RedBarn.DrawBale(canvas, SKRect.Create(4, 4, width, height)));
        var wheel = Sprite(Texture("wagon_wheel"), 160, 160,
            Limb.Still(new SKRect(-70, -70, 70, 70), Tractor.Wheel("wheel", 0, 0, 70)));
        // The brown shade lies behind all the bales. Without it the scenery could show through
        // between them while it is being changed.
        var rig = Node("rig").With(
            Block("drawbar", 200, 16, "#303038").At(-240, 20),
            Block("shade", columns * width - 16, rows * height, "#6a4008").At(middle, 10 + rows * height / 2));
        // The remainder gives the column and the whole division the row, counted from the bottom.
        // Bale 7 is in column 1 and row 1, at -1220 - 1.5 * 310 = -1685 and 10 + 1.5 * 156 = 244.
        for (int index = 0; index < columns * rows; index++)
        {
            rig.With(Picture("bale", bale).At(
                middle + (index % columns - (columns - 1) / 2f) * width, 10 + (index / columns + .5f) * height));
        }
        // The sides are added after the bales, so their planks cover the foot of the lowest row.
        // They use the same columns and so have the same seams.
        for (int column = 0; column < columns; column++)
        {
            rig.With(Prop("wagon_side", width, 96, (canvas, box) =>
            {
                Walls.DrawPlanks(canvas, box, 32, RedBarn.Paint);
                RedBarn.DrawBrace(canvas, box, 10);
            }).At(middle + (column - (columns - 1) / 2f) * width, 24));
        }
        rig.With(
            Picture("banner", Sign(Texture("wagon_banner"), Theme, 720, 170, Theme.DrawTitle)).At(middle, 290),
            Turning(Picture("wheel", wheel), .8f).At(middle - 520, -30),
            Turning(Picture("wheel", wheel), .8f).At(middle + 520, -30),
            Node("animation_parent").At(0, 70));
        // Shares of 6 seconds: the rig covers 2150 in the first 2.3 seconds, then only 190 until
        // 3.1, which is when the hay hides the change. It then speeds up again and has all but
        // stopped by 4.6.
        var drive = new AnimatorMove("rig", AnimatedProperty.X, FigureEasing.Linear, (0, 0), (.39f, 2150), (.52f, 2340),
            (.76f, 4050), (1, 4060));
        // The Animator moves the rig inside the wagon and not the wagon itself, so the place the
        // game gives the wagon is kept.
        return Node("wagon").With(rig).Has<Animator>(animator => animator.Data = Animator(
            new("rovav__vodurudidariz__animators__wagon") { States = [new AnimatorState("drive", 6, drive)] }));
    }

    /// <summary>
    /// A plain rectangle in one colour. FeaturePanel uses it too, for the covers that darken a
    /// reel.
    /// </summary>
    private static GameObject Block(string name, float width, float height, string color) =>
        Node(name, width, height).Has<Image>(image => image.Color = Color.Parse(color));

    /// <summary>What the game copies into the scenery, onto the reels and into the feature.</summary>
    private IEnumerable<GameObject> Effects()
    {
        // As this is an iterator, the sprites are made only when the result is enumerated, and
        // again at each new enumeration.
        var cloud = Sprite(Texture("cloud"), 240, 110, canvas =>
            Vapour.DrawCloud(canvas, SKRect.Create(240, 110).Shrink(12), SKColors.White, SKColor.Parse("#c8e0f8")));
        var turnip = Symbol(Texture("falling_wild"), 100, 82, ReelSet[1]);
        var dust = Sprite(Texture("dust"), 70, 70, canvas =>
            Rays.DrawGlow(canvas, new SKPoint(35, 35), 35, SKColor.Parse("#f0dcb0")));
        var stalk =
            Sprite(Texture("stalk"), 44, 12, canvas => Piece.Draw(canvas, new SKRect(3, 4, 41, 8), Toon.Straw, 1, 2));

        yield return Named("tuolaji_zhuanchang", HayWagon());
        yield return Effect("yun", Passing(cloud, 1500, 120, 3));
        // The rate times the seconds gives the number: about 44 turnips here and 84 stalks in the
        // next one, which is also almost twice as wide.
        yield return Effect("jia_wild", Shower(turnip, 780, rate: 26, seconds: 1.7f));
        yield return Effect("bonus_zhuanchang", Shower(stalk, 1500, rate: 60, seconds: 1.4f));
        // All sparks leave at once, at speeds from .3 of the last number up to the whole. Here 16
        // start at 48 to 160, and the two below are larger and faster.
        yield return Effect("yumi_dianliang", Pop("#ffe060", 16, 160));
        yield return Effect("fangzi_1", Pop("#ffb040", 36, 300));
        yield return Effect("fangzi_2", Pop("#ff7050", 70, 460));
        yield return Effect("beijing_deng", Embers("#ffd070", 1400, 560, 8));
        yield return Effect("chetui_yan", Trail(dust));
        yield return Effect("xiaonvhai_chetui", Trail(stalk));
        yield return Effect("lunpan2_loop", Glitter(320, 320, 10));
        yield return Effect("lunpan2_dianji", Burst("#ffe060", 50));
        yield return Named("guangqiu", Prop("coin_ball", 130, 130, (canvas, box) =>
        {
            Rays.DrawGlow(canvas, box.Center(), 64, SKColor.Parse("#ffc030"));
            Motif.Icon("coin").Draw(canvas, box.Shrink(36));
            Rays.DrawSparkle(canvas, new SKPoint(50, 50), 30);
        }));
        foreach (var (index, color) in ReelColors.Index())
        {
            // The colour's text is "#aarrggbb", and cutting three characters removes the sign and
            // the alpha. "#ff58b420" becomes "#58b420".
            string light = "#" + color.ColorAt(.8f).ToString()[3..];
            yield return Effect($"star_{index}", Pop(light, 70, 900));
            yield return Effect($"bar_{index}", Glitter(170, 380, 30));
        }

        GameObject Effect(string name, ParticleData emitter) => Named(name, Weather(name, emitter));

        static GameObject Named(string name, GameObject effect)
        {
            // Replaces the name given when the object was built, such as "wagon" or "coin_ball".
            // The wagon's clip still works, because it names only the child it moves. The prefix
            // is spelled as it must stay.
            effect.Name = "rovav__vodurudidarizsceneassets__particle__prefad__" + name;
            return effect.Untouchable();
        }
    }

    /// <summary>Sparks that fly apart and are gone within a second.</summary>
    private ParticleData Pop(string color, int count, float speed) => new("pop")
    {
        Sprite = Burst(color).Sprite,
        Bursts = [new(0, count)],
        Duration = .1f,
        Life = new(.6f, .95f),
        Speed = new(speed * .3f, speed),
        Drag = 1.2f,
        Scale = new(.4f, .9f),
        ScaleOverLife = [1, .8f, 0],
        ColorOverLife = [Color.White, Color.Parse(color), Color.Parse(color)],
    };

    /// <summary>Pictures that pop up over an area and tumble down.</summary>
    private static ParticleData Shower(Sprite picture, float width, float rate, float seconds) => new("shower")
    {
        Sprite = picture,
        AddsLight = false,
        Rate = rate,
        Duration = seconds,
        Life = new(.8f, 1.2f),
        Area = new(width, width * .45f),
        IsBox = true,
        Direction = new(70, 110),
        Speed = new(120, 260),
        Gravity = new(0, -900),
        Scale = new(.8f, 1.2f),
        ScaleOverLife = [0, 1, 1, 1, 1, .6f],
        ColorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
        Spin = new(-90, 90),
    };

    /// <summary>What the girl kicks up as she runs off.</summary>
    private static ParticleData Trail(Sprite picture) => new("trail")
    {
        Sprite = picture,
        AddsLight = false,
        Rate = 26,
        Duration = .8f,
        Life = new(.5f, .9f),
        Area = new(160, 20),
        Direction = new(20, 100),
        Speed = new(60, 200),
        ScaleOverLife = [.6f, 1.4f],
        Spin = new(-200, 200),
    };
}
