/*
 * Makes the moving figures, particles and sounds for the slot machine. Build registers them under
 * the names that the acts and particles are played by. Sizes and targets come from SlotArt.Field
 * and the height of the pay line from SlotPanels, so the effects follow the painted table. In the
 * acts' text a key is a time, as a fraction of the act, with the value at that time.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;
using Rovav.Content.Packages.TimingBonus;
using static System.FormattableString;
using ParticleData = Rovav.Engine.ParticleData;

namespace Rovav.Content.Packages.BonusSlot;

/// <summary>The lightning, lights and sounds that the game's code plays on Spark Trio.</summary>
internal sealed class SlotEffects() : BonusPackage("FravoRovav", "fravolots__")
{
    /// <summary>
    /// The arc and the strikes share this brightness, which jumps between bright and dim and ends
    /// at 0, so nothing is left on the screen.
    /// </summary>
    private const string Flicker = "0:0 .08:1 .2:.3 .28:1 .42:.2 .5:1 .7:1 1:0";
    /// <summary>
    /// The strike's bolt is drawn at this length, and Strike divides by it to get the stretch.
    /// </summary>
    private const float BoltLength = 640;

    /// <summary>A line for each size of particles; the game numbers the sizes from 1.</summary>
    private static readonly int[] SampleLines = [0, 1, 4, 5, 12, 13];

    protected override void Build()
    {
        // The two lights, lan and jin, differ in colour alone and fit the jackpot's field.
        Light("lan", "1.2 loop", "wave 1 .35", SlotArt.Field(0).Size, SlotArt.Spark);
        Light("jin", "1.2 loop", "wave 1 .35", SlotArt.Field(0).Size, SKColor.Parse("#ffc830"));
        Light("zhongxiankuang", "1.96", "0:0 .1:1 .25:.3 .4:1 .55:.3 .7:1 1:0", new SKSize(200, 136),
            SKColor.Parse("#ff9020"));
        // The ends lie 414 from the middle, where the cabinet has its balls: 900 / 2 - 36. The
        // scale flips the bolt upside down within a thousandth of the act, so it seems to jump to
        // another shape.
        Character(FigureKey("arc"), $"""
            anim dianji 1
              arc.alpha {Flicker}
              arc.scale 0:1 .2:1 .201:1,-1 .42:1,-1 .421:1
            """, Bolt("arc", new SKPoint(-414, 10), new SKPoint(414, 10)));
        // One bolt serves all lines. It starts at its pivot and runs to the right, so turning and
        // stretching it keep the start in place.
        Character(
            FigureKey("strike"),
            string.Join('\n', Enumerable.Range(0, SlotArt.Lines).Select(Strike)),
            Bolt("bolt", default, new SKPoint(BoltLength, 0)).On(null, 0, 0));
        foreach (var (index, line) in SampleLines.Index())
        {
            var size = SlotArt.Field(line).Size;
            Particles($"zhadian_{index + 1}", Halo(280, "#a0e8ff"), Burst("#60d0ff"));
            Particles($"loop_{index + 1}", Blink(size), Glitter(size.Width, size.Height));
        }
        BuildOfferBoard();
        SettlementEffects();
        Clips(("bgm", "dynamo"), ("open", "panel-open"), ("spin", "run"), ("hit", "bells-won"), ("strike", "thunder"), ("jackpot", "jackpot-grand"));
    }

    /// <summary>The bolt is stretched and turned from the middle of the reels to a line's field.</summary>
    private static string Strike(int line)
    {
        SKPoint from = new(161, -SlotPanels.PayLine), way = SlotArt.Field(line).Center() + new SKPoint(-480, 0) - from;
        float degrees = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
        // A comma separates x from y in the acts, so the numbers must have a decimal point in any
        // culture.
        return Invariant($"""
            anim shandian_{line + 1} 1
              bolt.move   0:{from.X},{from.Y} 1:{from.X},{from.Y}
              bolt.rotate 0:{degrees} 1:{degrees}
              bolt.scale  0:0,1 .2:{way.Length / BoltLength},1~linear
              bolt.alpha  {Flicker}
            """);
    }

    private static Limb Bolt(string name, SKPoint from, SKPoint to) => new(
        name, new SKRect(from.X - 20, -170, to.X + 20, 170), canvas =>
            Neon.DrawLightning(canvas, from, to, SlotArt.Spark, 11, 7));

    private static void DrawOutline(SKCanvas canvas, SKRect box, SKColor color)
    {
        using var line = Shapes.RoundRectangle(box, 10);
        Neon.Draw(canvas, line, color, 4);
    }

    /// <summary>A glowing outline whose brightness changes.</summary>
    private void Light(string act, string timing, string brightness, SKSize size, SKColor color)
    {
        // The limb's bounds reach 12 beyond the outline to leave room for its glow.
        var box = Shapes.Box(0, 0, size.Width, size.Height);
        Character(FigureKey(act), $"anim {act} {timing}\n  light.alpha {brightness}",
            new Limb("light", box.Shrink(-12), canvas => DrawOutline(canvas, box, color)));
    }

    private ParticleData Blink(SKSize size) => new("outline")
    {
        Sprite = Art($"outline_{size.Width}x{size.Height}", size.Width + 30, size.Height + 30, (canvas, box) =>
            DrawOutline(canvas, box.Shrink(15), SKColor.Parse("#ffe040"))),
        Bursts = [new(0, 1)],
        Duration = .4f,
        Loops = true,
        Life = new(.6f, .6f),
    };

    private void BuildOfferBoard()
    {
        // The board opens as a thin line, a twentieth of its height, and unfolds upwards and
        // downwards after .45 of the act. The light hangs on the board and stays dark until the
        // loop.
        var board = Shapes.Box(0, 0, 780, 500);
        Character(
            FigureKey("offer"),
            """
            anim laohuji_tanchuang_appear .83
              board.scale 0:0,.05 .45:1,.05~out 1:1~back
              light.alpha 0:0 1:0
            anim laohuji_tanchuang_loop 1.4 loop
              light.alpha wave 1 .3
            anim laohuji_tanchuang_dianji .4
              board.scale 0:1 .3:1.03 1:1
            """,
            new Limb("board", board, canvas =>
                Plaque.DrawDark(canvas, board, Cuts.Chamfered(30), Material.Gold, 12, Material.Sapphire)),
            new Limb("light", board, canvas => DrawOutline(canvas, board.Shrink(28), SlotArt.Spark)).On("board"));
    }
}
