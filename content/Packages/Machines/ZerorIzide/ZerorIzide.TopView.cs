/*
 * Builds the nodes for the bonus rounds: the pick board with its great ball, three popups, and
 * small pieces such as the bubble button, the comet and the award plates. BuildTopView gathers
 * them in one array, and the other Build methods make one tree of nodes each. DrawGreatBall paints
 * the ball behind the picks and calls DrawVisions for the whirl inside it.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Celebrations;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZerorIzide.ZerorIzideLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZerorIzide;

// The popups, the pick board, and what the game copies onto them.
internal sealed partial class ZerorIzide
{
    /// <summary>
    /// The ball's picture is 1000 high, so with its middle at -320 its top edge is at 180, and the
    /// ball, which begins 76 lower, at 104. The counters, 88 high around 150, end at 106, just
    /// above it. A change to one of the two values calls for a look at the other.
    /// </summary>
    private const float BallY = -320;
    private const float CounterY = 150;

    private GameObject[] BuildTopView() =>
    [
        BuildBoard(),
        BuildIntro(),
        BuildEnd(),
        BuildJackpotEnd(),
        Node("jackpotimg").With([.. JackpotPlate.FourTiers.Select(tier =>
            Picture(tier, Sign(Texture("won_" + tier), Base, 300, 76, (canvas, box) =>
                Base.LoudWords(JackpotPlate.ColorOf(tier)).DrawByInk(canvas, tier.ToUpperInvariant(), box))))]),
        Node("jackpot_shouji").With(
            Turning(Prop("comet", 130, 130, (canvas, box) =>
            {
                Rays.Draw(canvas, box.Center(), 62, 12, SKColor.Parse("#ffe080"));
                Rays.DrawGlow(canvas, box.Center(), 60, SKColor.Parse("#ff90e0"));
                Rays.DrawSparkle(canvas, box.Center(), 44);
            }), 1),
            Weather("trail", Glitter(30, 30, 40))),
        Picture("bubbleBt",
            Sprite(Texture("pick_bubble"), 100, 100, canvas => Fizz.Draw(canvas, new SKPoint(50, 50), 47, .42f)))
            .Has<Engine.Button>(),
        Weather("shouji", Burst("#ffa0e8", 16)),
        Weather("guang", Burst("#ffe080", 14)),
        BuildAward("AddPick", "PICK", Material.Sapphire),
        BuildAward("AddFree", "FREE SPIN", Material.Emerald),
    ];

    /// <summary>It fills the screen. Whatever moves in it is created by the game.</summary>
    private GameObject BuildBoard() =>
        Node("free_spin_start1280").Stretch().Has<Image>(cover => cover.Color = Color.Clear).With(
            Node("background"),
            Prop("shelf", 760, 90, (canvas, box) => Branches.DrawTwisted(
                canvas, new SKPoint(-10, box.MidY), new SKPoint(box.Right + 10, box.MidY), 50, 3, Base.Cabinet.Trim))
                .At(0, 166),
            Node("nvwu").At(0, 350),
            Prop("bg", 720, 1000, DrawGreatBall).At(0, BallY),
            Node("crystal_ball").At(-25, 0),
            Counter("free_games", Free, new Spot(-176, CounterY, 320, 88), "FREE SPINS", "freecount"),
            Counter("picks", Free, new Spot(176, CounterY, 320, 88), "PICKS", "left", "count"),
            Node("free_games_times").At(0, 1500).With(
                Celebration.PrizeBeams(.9f),
                CabinetBoard("board", 520, 260),
                Label("bigfreecount", "", 400, 140, TextStyle.Gold.At(140)).At(0, 40),
                Picture("word", Words(Texture("free_spins"), "FREE SPINS", 460, 96)).At(0, -74)));

    /// <summary>
    /// The ball is the reel symbol itself at 1.7 times its size, so a change to that symbol shows
    /// here too.
    /// </summary>
    private GameObject BuildIntro() => Popup("freespin_panel", 520, 440,
    [
        Heading("1_1", "PICK A FIZZ", 400, 90).At(0, 244),
        Picture("ball", ReelSymbols[0]).Scaled(1.7f).At(0, 96),
        Line("pop", "POP THE BUBBLES IN THE CRYSTAL BALL", 480, 24).At(0, -18),
        Line("win", "FOR FREE SPINS AND FURTHER PICKS", 480, 24).At(0, -64),
        CabinetButton("button_3", "START").At(0, -150),
    ]);

    private GameObject BuildEnd() => WithBeams(Popup("free_spin_end", 540, 400,
    [
        Heading("1_1", "WHAT A BREW!", 420, 90).At(0, 226),
        Line("won", "YOUR BUBBLES HAVE WON", 460, 28).At(0, 132),
        .. Amount("plate", "text_3", 48),
        InFreeSpins("text_5").At(0, -56),
        CabinetButton("button_6", "COLLECT").At(0, -146),
    ]));

    /// <summary>
    /// The picture 2_1 begins with a sprite of 8 by 8 on which nothing is drawn, so the space
    /// between heading and amount looks blank until it gets another one.
    /// </summary>
    private GameObject BuildJackpotEnd() => WithFireworks(Popup("jackpot_end", 540, 400,
    [
        Heading("1_1", "JACKPOT!", 360, 90).At(0, 226),
        Picture("2_1", Sprite(Texture("empty"), 8, 8, _ => { })).At(0, 116),
        .. Amount("plate", "text_4", 6),
        CabinetButton("button_6", "COLLECT").At(0, -134),
    ]));

    /// <summary>
    /// Fixes the inner names ani_main and board for the three popups, which then differ in size and
    /// parts.
    /// </summary>
    private GameObject Popup(string name, float width, float height, params ReadOnlySpan<GameObject?> parts) =>
        FeaturePopup(name, "ani_main", "board", width, height, parts);

    /// <summary>The game hides one of the two words.</summary>
    private GameObject BuildAward(string name, string word, Material color)
    {
        // Both plates lie in the same place, so their words would overlap if both were shown. The
        // number sits 20 above the middle, and the word is painted at 92 of 120, below it.
        return Node(name).With(
            Plate("one", word), Plate("many", word + "S"),
            Label("count", "", 120, 76, TextStyle.Gold.At(76)).At(0, 20)).Untouchable();

        // Name and part together keep the textures apart, as in AddPickone and AddPickmany.
        GameObject Plate(string part, string text) => Picture(part, Sprite(Texture(name + part), 150, 120, canvas =>
        {
            Rays.DrawGlow(canvas, new SKPoint(75, 60), 60, color.ColorAt(.7f));
            Base.LoudWords(color).DrawByInk(canvas, text, Shapes.Box(75, 92, 140, 34));
        }));
    }

    /// <summary>
    /// Seen from so near that all bubbles rise inside of it: they come from the whole width of the screen.
    /// </summary>
    private static void DrawGreatBall(SKCanvas canvas, SKRect box)
    {
        // Far larger than the picture of 720 by 1000: the middle lies at 1056, below the lower
        // edge, so just a cap is seen. Its edge is 76 from the top in the middle and about 144 at
        // the sides, a flat arch.
        const float radius = 980;
        var middle = new SKPoint(box.MidX, 76 + radius);
        using var ball = Shapes.Circle(middle, radius);
        // Centred on the picture and not on the ball, whose own middle is out of view. The corners
        // are about 616 away, so the radius of 640 spreads nearly the whole gradient over what is
        // seen.
        using var mist = Paints.RadialGradient(
            new SKPoint(box.MidX, box.MidY), 640,
            SKColor.Parse("#b080ff"), SKColor.Parse("#5838c8"), SKColor.Parse("#281878"), SKColor.Parse("#100838"));
        using var rim = Paints.Soften(Paints.Stroke(SKColor.Parse("#c0f0ff"), 9), 2);
        using var glow = Paints.Soften(Paints.Stroke(SKColor.Parse("#8080ff"), 50), 22);
        using var light = Paints.Soften(Paints.Stroke(SKColors.White.Fade(.5f), 20), 7);
        // The glow goes first, so that the ball covers its inner half and it shines outwards. The
        // rim follows the visions, which would otherwise lie over it.
        canvas.DrawPath(ball, glow);
        canvas.DrawPath(ball, mist);
        Layers.Clipped(canvas, ball, () => DrawVisions(canvas, new SKPoint(box.MidX, box.MidY + 40), 480));
        canvas.DrawPath(ball, rim);
        // The shine runs on a circle 44 inside the rim. Angles are in degrees with -90 at the top,
        // so -107 to -99 is a short arc to the left of it, from about 86 to 214 across the
        // picture.
        var shine = SKRect.Create(middle.X - radius + 44, middle.Y - radius + 44, 2 * radius - 88, 2 * radius - 88);
        canvas.DrawArc(shine, -107, 8, false, light);
    }

    /// <summary>A slow whirl of mist and stars.</summary>
    private static void DrawVisions(SKCanvas canvas, SKPoint middle, float radius)
    {
        var random = new Random(5);
        for (int arm = 0; arm < 3; arm++)
        {
            // An arm runs from .12 to about .95 of the radius while it turns by some 4.3 radians.
            // Its blobs grow from 16 to 45 and fade from about .18 to .02, so the whirl dissolves
            // towards its edge.
            for (int step = 0; step < 46; step++)
            {
                float way = step / 46f;
                var place = middle.Around(radius * (.12f + way * .85f), arm * MathF.Tau / 3 + way * 4.4f);
                using var mist = Paints.Soft(SKColor.Parse(arm == 1 ? "#ff80e0" : "#80b0ff")
                    .Fade(.16f * (1.1f - way)), 16);
                canvas.DrawCircle(place, 16 + 30 * way, mist);
            }
        }
        for (int star = 0; star < 46; star++)
        {
            // The square root spreads the stars evenly over the area; a plain random distance
            // would crowd them in the middle.
            var place = middle.Around(radius * MathF.Sqrt(random.NextSingle()), random.NextSingle() * MathF.Tau);
            // The cube makes small stars common: a draw of .5 gives 3 + 13 * .125, about 4.6,
            // while the sizes go up to nearly 16.
            Rays.DrawSparkle(canvas, place, 3 + 13 * MathF.Pow(random.NextSingle(), 3));
        }
    }
}
