/*
 * Registers the machine's particle effects, the clouds of balloons that hide a change of screen,
 * and the light and coin that pass over the board. Build makes two transitions from one script
 * with different colours, then composes the effects from Scraps, Burst and Glitter. The coin and
 * the four sweeps are pictures instead of particles, and Briefly gives each an animator that fades
 * it out. Distances come from the cell size of ZevovuDadurBoard, so that showers and sweeps fit
 * its field.
 */
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.ZevovuDadur.ZevovuDadurLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>The particles of all features, and the balloons that rise between two games.</summary>
internal sealed class ZevovuDadurEffects() : MachinePackageV1("ZevovuDadur", Base)
{
    private const string Effects = "rovav__zevovudadur__particle__prefabs__";
    /// <summary>
    /// Colours are passed as text with a leading #, which Scraps cuts off to form the name of its
    /// particles.
    /// </summary>
    private const string Gold = "#ffd040";
    /// <summary>
    /// The field is 460 by 330, without the border that the board draws around it.
    /// </summary>
    private const float BoardWidth = 5 * ZevovuDadurBoard.CellWidth;
    private const float BoardHeight = 5 * ZevovuDadurBoard.CellHeight;

    /// <summary>The game changes the screen after 2.16 seconds, when the three clouds cover it.</summary>
    private const string Rising = """
        part top    cloud @0,-640
        part middle cloud
        part bottom cloud @0,640
        part clown  clown
        anim rise 4.773
          top.move     0:0,1900 .38:0,60~out .52:0,-60~linear .86:0,-1900~in
          middle.move  0:0,1900 .38:0,60~out .52:0,-60~linear .86:0,-1900~in
          bottom.move  0:0,1900 .38:0,60~out .52:0,-60~linear .86:0,-1900~in
          clown.move   .1:0,1200 .42:0,20~out .54:0,-30~linear .86:0,-1500~in
          clown.rotate wave -7 7 3
        """;

    protected override void Build()
    {
        BuildTransition("maxituan_qiqiu_zhuancheng2", Props.Colors);
        BuildTransition("maxituan_qiqiu_zhuancheng1", [Props.Yellow, Material.Violet, Material.Gold, Material.Pearl]);

        Effect(Effects + "luodi_zhadian", Scraps(Gold, 8, 200), Scraps("#40b0ff", 8, 200));
        Effect(Effects + "luod_zhadian2", Scraps("#40e070", 10, 260), Burst(Gold, 10));
        Effect(Effects + "tishikuang_lizi", Glitter(80, 56, 2));
        Effect(Effects + "binggo_texiao", Scraps(Gold, 30, 800), Scraps("#ff5070", 30, 800),
            Scraps("#40c8ff", 30, 800));
        // With a width and a height the scraps start all over the field instead of at one point.
        // They wait .55 seconds, while the glitter is given no delay here.
        Effect(Effects + "qingchang", Scraps("#e0202f", 90, 260, BoardWidth, BoardHeight, at: .55f),
            Scraps(Gold, 50, 260, BoardWidth, BoardHeight, at: .55f), Glitter(BoardWidth, BoardHeight, 40));
        Effect(Effects + "winner_tanchuang_qianyao", Burst(Gold, 30));
        Effect(Effects + "shouji_kuang_texiao", Burst(Gold, 18));
        Effect(Effects + "lunpan_anniu", Glitter(280, 80, 10));
        Effect(Effects + "maxituan_lunpanhuoxing", Glitter(420, 130, 24));
        Effect(Effects + "jindutiao", Glitter(640, 40, 60), Burst(Gold));
        Effect(Effects + "jindutiao_unLock", Glitter(640, 40, 40));
        Effect(Effects + "jindutiao_xiaochou_qianjin", Burst("#60ff90", 18));
        foreach (string tier in (string[])["major", "mega", "grand"])
        {
            // Burst gets its colour with a leading #, so the material's Name has to be the digits
            // alone.
            Effect($"{Effects}{tier}_jiesuo", Burst("#" + JackpotPlate.ColorOf(tier).Name, 16), Glitter(210, 50, 16));
        }

        // The game moves this one from a balloon to the counter within 0.3 seconds, where it lands behind the digits.
        Template(Effects + "bonus_feidan", Node("shot").Layer(41)
            .With(Briefly(Picture("coin", CoinPicture(46)), "shot", .36f)).Untouchable());

        // The angle is atan(330 / 460), about 35.7 degrees, and the diagonal is about 566 long.
        float slope = float.RadiansToDegrees(MathF.Atan2(BoardHeight, BoardWidth));
        float diagonal = MathF.Sqrt(BoardWidth * BoardWidth + BoardHeight * BoardHeight);
        // The angle turns the line along which the light runs. The two diagonals, at -35.7 and
        // 215.7 degrees, have the same vertical direction and opposite horizontal ones, so they
        // start from different sides.
        Sweep("saoguang_heng", 0, BoardWidth);
        Sweep("saoguang_shu", -90, BoardHeight);
        Sweep("youxie", -slope, diagonal);
        Sweep("zuoxie", 180 + slope, diagonal);
    }

    /// <summary>So many balloons that nothing shows through them, but for ragged ends above and below.</summary>
    private static void DrawCloud(SKCanvas canvas, SKRect box, Material[] colors)
    {
        // The fixed seed gives the same cloud at each build. Another random call in between would
        // change everything drawn after it.
        var random = new Random(3);
        using var ground = Paints.Fill(colors[0].ColorAt(.1f));
        // This ground is 920 - 2 * 130 = 660 high. The script sets the three clouds 640 apart, so
        // their grounds overlap by 20 and no slit opens between them.
        canvas.DrawRect(SKRect.Inflate(box, 0, -130), ground);
        // The index is taken before the shuffle. Thus the shuffle changes only which balloon
        // overlaps which, while the colour still depends on the place.
        var places = SKRect.Inflate(box, 50, -65).Split(7, 6).Index().ToArray();
        random.Shuffle(places);
        foreach (var (index, place) in places)
        {
            // Each balloon strays up to 20 from the middle of its place, and its tilt below is a
            // whole number from -16 to 16, since the upper bound of Next is excluded.
            var center = place.Center().Around(random.NextSingle() * 20, random.NextSingle() * MathF.Tau);
            Layers.Turned(canvas, center, random.Next(-16, 17), () =>
                Props.DrawBalloon(canvas, Shapes.Box(center.X, center.Y, 168, 206),
                    colors[(index + index / 7 * 2) % colors.Length]));
        }
    }

    /// <summary>Bits of paper or of a balloon that fly apart once.</summary>
    private Engine.ParticleData Scraps(
        string color, int count, float speed, float width = 0, float height = 0, float at = 0) =>
        new("scraps " + color[1..])
        {
            Sprite = Confetti(0, color).Sprite,
            AddsLight = false,
            Bursts = [new(at, count)],
            Duration = at + .1f,
            Life = new(.6f, 1.2f),
            Area = new(width, height),
            IsBox = true,
            Speed = new(speed / 3, speed),
            Gravity = new(0, -420),
            Drag = 1.4f,
            Scale = new(.5f, 1.1f),
            ColorOverLife = [Engine.Color.Parse(color), Engine.Color.Parse(color),
                Engine.Color.Parse(color) with { A = 0 }],
            Rotation = new(0, 360),
            Spin = new(-400, 400),
        };

    /// <summary>A light that runs along a line of the board.</summary>
    private void Sweep(string name, float degrees, float length)
    {
        var light = Prop("sweep", 150, 70, (canvas, box) =>
        {
            using var glow = Paints.Soft(SKColor.Parse("#d0fff0a0"), 9);
            canvas.DrawOval(box.Shrink(16), glow);
            Rays.DrawSparkle(canvas, box.Center(), 32);
        });
        // The light stops 40 short of both ends: on a row of 460 its middle runs from -190 to 190.
        // It moves along X of its parent, the turned line, so one move serves all four directions.
        var run = new Engine.AnimatorMove("", Engine.AnimatedProperty.X, (0, 40 - length / 2), (1, length / 2 - 40));
        Template(Effects + name, Node(name).With(Node("line").Turned(degrees).With(Briefly(light, name, .8f, run)))
            .Untouchable());
    }

    /// <summary>It fades at the end of its time, although the game leaves the effect there a little longer.</summary>
    private GameObject Briefly(GameObject thing, string name, float seconds, params Engine.AnimatorMove[] moves) =>
        thing.Has<Engine.Animator>(animator => animator.Data = Animator(new Engine.AnimatorData(
            "rovav__zevovudadur__animators__" + name)
        {
            States = [new Engine.AnimatorState("pass", seconds,
                [.. moves, new("", Engine.AnimatedProperty.Alpha, (.8f, 1), (1, 0))])],
        }));

    /// <summary>
    /// At 2.16 of 4.773 seconds the act is at .45, inside the slow drift from .38 to .52 in which
    /// the clouds are within 60 of their places. Whoever alters the length or those keys must keep
    /// that moment covered. The clown's picture is the same in both transitions, as neither name
    /// nor colours enter it.
    /// </summary>
    private void BuildTransition(string name, Material[] colors)
    {
        var box = SKRect.Create(720, 920);
        Figure("rovav__zevovudadur__animation__" + name, Acts(
            Rising,
            [
                ("cloud", Sprite(Texture(name), box.Width, box.Height, canvas => DrawCloud(canvas, box, colors))),
                ("clown", Sprite(Texture("rising_clown"), 400, 620,
                    new Motif((canvas, area) =>
                        Layers.Shadowed(canvas, 8, () => Clown.Riding.Draw(canvas, area.Shrink(16)))))),
            ],
            name + ":rise"));
    }
}
