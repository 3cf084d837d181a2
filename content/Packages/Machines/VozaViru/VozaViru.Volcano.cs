/*
 * Stages the eruption around one node that stands on the crater. BuildAsh registers a figure with
 * two acts: erupt, in which billows, lightning and a jet of lava rise, and blast, a short flash.
 * Volcano then hangs that figure, hidden, beside three particle effects that wait to be played:
 * far rocks, lava, and near rocks with cinders. Billows is the plan of the cloud, and both the
 * parts and their motion are generated from it, so a new entry needs no other change. The Draw
 * methods paint the sprites with fixed seeds.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VozaViru;

// The eruption between two games.
internal sealed partial class VozaViru
{
    /// <summary>
    /// Where the billows of ash rise to from the crater, the farthest first. Together they are a pine with a broad top.
    /// </summary>
    private static readonly (float X, float Y, float Size)[] Billows =
    [
        (-6, 206, 1.2f), (-178, 200, 1.15f), (170, 204, 1.15f), (-300, 156, 1.15f), (298, 160, 1.15f),
        (-196, 118, 1.05f), (200, 112, 1.05f), (-88, 156, 1.05f), (92, 150, 1.05f), (4, 122, .95f), (-26, 80, .7f),
        (24, 42, .52f),
    ];

    /// <summary>Ash and fire over the crater, and the rocks that fly far away and fall close by.</summary>
    private GameObject Volcano()
    {
        // This registers the ash figure that the actor below asks for by name.
        BuildAsh();
        // The node sits on the crater, so the offsets in the script and in Billows count from
        // there.
        return Node("volcano").At(0, CraterY).With(
            Actor("ash", Figures + "ash", "").Hidden(),
            Waiting(Weather("huoqiu_hou", Rocks("far", 11, new(.12f, .26f), new(55, 125), new(380, 640)))),
            Waiting(Weather("eruption", Lava())),
            Waiting(Weather("huoqiu_qian", Rocks("near", 6, new(.5f, 1), new(68, 112), new(300, 560)), Cinders())));
    }

    private void BuildAsh()
    {
        // Three clouds with different seeds are enough for the twelve billows, which take them in
        // turn.
        var ash = Enumerable.Range(1, 3).Select(seed => Sprite(Texture($"ash_{seed}"), 300, 220, canvas =>
            DrawAsh(canvas, SKRect.Create(300, 220), seed))).ToArray();
        var bolt = Sprite(Texture("ash_bolt"), 200, 220, canvas => Neon.DrawLightning(
            canvas, new SKPoint(30, 20), new SKPoint(160, 200), SKColor.Parse("#b070ff"), 4, 3.4f));
        var jet = Sprite(Texture("jet"), 420, 300, DrawJet);

        // Drawn at half their size, as nothing in them is sharp. Both end softly, however large the window is.
        var light = Sprite(Texture("light"), 620, 620, canvas =>
            Rays.DrawGlow(canvas, new SKPoint(310, 310), 310, SKColor.Parse("#70ff6820")));
        // The circle just touches the edges of the picture, and its last colour has no opacity, so
        // it stays soft even when the script doubles its size.
        var blast = Sprite(Texture("blast"), 1000, 1000, canvas =>
        {
            using var fire = Paints.RadialGradient(new SKPoint(500, 500), 500, SKColor.Parse("#ffe8a0"),
                SKColor.Parse("#e0ffa040"), SKColor.Parse("#a0ff7020"), SKColor.Parse("#60e04808"),
                SKColor.Parse("#30a02000"), SKColor.Parse("#00a02000"));
            canvas.DrawCircle(500, 500, 500, fire);
        });

        // The parts keep the order of Billows, so far ones lie behind near ones. The number in
        // each name has to match the one in the motion lines below.
        string parts = string.Concat(Billows.Select((_, index) => $"part ash{index} ash_{index % 3 + 1}\n"));
        string rising = string.Concat(Billows.Select((billow, index) =>
        {
            var (x, y, size) = billow;
            // Near billows start first, and those with a longer way take longer. The first entry
            // runs from .024 to about .25, or one second of the four; the last runs from .002 to
            // about .14.
            float from = .002f * (Billows.Length - index), to = from + .1f + .0006f * (Math.Abs(x) + y);
            // Billows counts upwards and the script downwards, hence -y. Having arrived, a billow
            // drifts on until the end, 10% further out, 14 higher and 12% larger, so the cloud
            // does not freeze.
            return $"""
                ash{index}.move   {from}:0,10 {to}:{x},{-y}~out 1:{x * 1.1f},{-y - 14}~linear
                ash{index}.scale  {from}:.1 {to}:{size}~out 1:{size * 1.12f}~linear
                ash{index}.alpha  {from}:0 {from + .02f}:1

                """;
        }));
        // The billows are listed between the light and the bolts. Both bolts use one sprite, the
        // second mirrored by a scale of -1. The blast is an act of its own, because it lasts .7
        // seconds instead of 4.
        Figure(Figures + "ash", Acts($"""
            part light light add
            {parts}
            part bolt  bolt add @-150,-150
            part flash bolt add @170,-160
            part jet   jet add @0,-128
            part blast blast add
            anim erupt 4
            {rising}
              bolt.alpha  .2:0 .21:1 .23:.2 .24:.9 .27:0 .56:0 .57:1 .6:0
              flash.scale 0:-1,1
              flash.alpha .36:0 .37:1 .39:.3 .4:1 .43:0 .74:0 .75:1 .78:0
              jet.alpha   0:0 .03:1
              jet.scale   wave .9,.92 1.05,1.1 9
              light.scale 0:2
              light.alpha 0:0 .03:1 .1:.6 .16:.85 .25:.55 .33:.9 .42:.6 .5:.85 .6:.55 .7:.8 1:.6
            anim blast .7
              blast.scale 0:2
              blast.alpha 0:.9 .15:.8 1:0
            """,
            [("ash_1", ash[0]), ("ash_2", ash[1]), ("ash_3", ash[2]), ("bolt", bolt), ("jet", jet), ("light", light),
                ("blast", blast)],
            "erupt:erupt", "blast:blast"));
    }

    /// <summary>A billow that the fire lights from below.</summary>
    private static void DrawAsh(SKCanvas canvas, SKRect box, int seed)
    {
        using var fire = Paints.VerticalGradient(
            box.Top + box.Height * .35f, box.Bottom, SKColors.Transparent, SKColor.Parse("#48f05010"),
            SKColor.Parse("#d0ff7018"));
        // The fire colours only what the cloud has already covered. The layer around both confines
        // this to the billow, whatever the canvas held before.
        fire.BlendMode = SKBlendMode.SrcATop;
        canvas.SaveLayer();
        Vapour.DrawCloud(canvas, box.Shrink(6), SKColor.Parse("#6c5860"), SKColor.Parse("#140c14"), seed);
        canvas.DrawRect(box, fire);
        canvas.Restore();
    }

    /// <summary>Streams of lava that fan out from the crater, with flames among them.</summary>
    private static void DrawJet(SKCanvas canvas)
    {
        // The fixed seed makes the jet repeatable as long as the random numbers are taken in the
        // same order.
        var random = new Random(7);
        var crater = new SKPoint(210, 296);
        // Fades out the last 42 or so above the crater, so the jet has no hard lower edge. Like
        // any mask of this mode it has to be painted last.
        using var foot = Paints.VerticalGradient(256, 298, SKColors.White, SKColors.Transparent);
        foot.BlendMode = SKBlendMode.DstIn;
        Vapour.DrawFlames(canvas, new SKRect(110, 40, 310, 300), Material.Amber);
        for (int stream = 0; stream < 70; stream++)
        {
            // Reach is at most 170 to either side of 210, which keeps the streams inside the 420
            // of the picture.
            float lean = random.NextSingle() * 2 - 1, reach = lean * (40 + 130 * random.NextSingle());
            // Streams that lean rise less: up to 280 upright, but 154 at a full lean of 1. With a
            // lean of .5 and middling random values, reach is 52.5 and rise 177.5.
            float rise = (1 - lean * lean * .45f) * (120 + 160 * random.NextSingle());
            // The end lies .1 to .25 below the full rise, so the streams bend over at the top.
            float drop = rise * (.1f + .15f * random.NextSingle());
            // The invariant format matters, as SVG wants a decimal point and some cultures would
            // write a comma.
            using var way = Shapes.FromSvg(FormattableString.Invariant($"""
                M{crater.X + lean * 22} {crater.Y}
                Q{crater.X + reach * .45f} {crater.Y - rise * 1.25f} {crater.X + reach} {crater.Y - rise + drop}
                """));
            // The gradient is centred on the crater and scaled by the stream's own rise, so short
            // and long streams alike cool from pale yellow to red.
            using var heat = Paints.RadialGradient(crater, rise * 1.1f, SKColor.Parse("#fff0a0"),
                SKColor.Parse("#ffb020"), SKColor.Parse("#ff5808"), SKColor.Parse("#00c02000"));
            (heat.IsStroke, heat.StrokeWidth) = (true, 1.4f + 2.6f * random.NextSingle());
            canvas.DrawPath(way, heat);
        }
        canvas.DrawRect(SKRect.Create(420, 300), foot);
    }

    private static void DrawDrop(SKCanvas canvas)
    {
        // Pointed at the top and round below, with the white heat at the round end. The margin of
        // 2 leaves room for the blur. Lava and cinders share this sprite.
        using var drop = Shapes.Stretch("M50 0Q92 66 82 82Q72 100 50 100Q28 100 18 82Q8 66 50 0Z",
            SKRect.Create(16, 40).Shrink(2));
        using var heat = Paints.Soften(
            Paints.VerticalGradient(0, 40, SKColor.Parse("#ff6010"), SKColor.Parse("#ffc040"), SKColors.White), 1);
        canvas.DrawPath(drop, heat);
    }

    /// <summary>
    /// The 50 drops at the start give the first push, and 130 a second for 1.8 seconds add some
    /// 234. At full speed a drop sent straight up climbs about 270 before it turns.
    /// </summary>
    private ParticleData Lava() => new("lava")
    {
        Sprite = Sprite(Texture("lava_drop"), 16, 40, DrawDrop),
        Rate = 130,
        Bursts = [new(0, 50)],
        Duration = 1.8f,
        Life = new(.7f, 1.5f),
        Area = new(60, 8),
        Direction = new(62, 118),
        Speed = new(240, 700),
        Gravity = new(0, -900),
        Scale = new(.25f, .8f),
        ColorOverLife = [Color.White, Color.White, Color.Parse("#ff9050"), Color.Parse("#c03010") with { A = 0 }],
        Rotation = new(-20, 20),
    };

    /// <summary>Glowing flakes that rain on the forum.</summary>
    private ParticleData Cinders() => new("cinders")
    {
        Sprite = Sprite(Texture("lava_drop"), 16, 40, DrawDrop),
        Rate = 46,
        Duration = 1.6f,
        Life = new(1.1f, 1.7f),
        Area = new(900, 120),
        IsBox = true,
        Direction = new(262, 278),
        Speed = new(260, 460),
        Gravity = new(0, -260),
        Scale = new(.2f, .55f),
        ColorOverLife = [Color.White with { A = 0 }, Color.White, Color.Parse("#ff9050"),
            Color.Parse("#c03010") with { A = 0 }],
        Rotation = new(-8, 8),
    };

    /// <summary>
    /// One boulder serves both distances, and the caller sets size, fan and speed. It grows from .3
    /// to 1.4 as if it came nearer. Six white keys before the clear one keep it solid until late in
    /// its life. It does not add light, since dark stone would all but disappear.
    /// </summary>
    private ParticleData Rocks(string name, float rate, Vector2 scale, Vector2 direction, Vector2 speed) => new(name)
    {
        Sprite = Sprite(Texture("boulder"), 144, 144, canvas => DrawRock(canvas, SKRect.Create(144, 144))),
        AddsLight = false,
        Rate = rate,
        Duration = 1.5f,
        Life = new(1.6f, 2),
        Direction = direction,
        Speed = speed,
        Gravity = new(0, -950),
        Scale = scale,
        ScaleOverLife = [.3f, 1, 1.4f],
        ColorOverLife = [.. Enumerable.Repeat(Color.White, 6), Color.White with { A = 0 }],
        Rotation = new(0, 360),
        Spin = new(-160, 160),
    };
}
