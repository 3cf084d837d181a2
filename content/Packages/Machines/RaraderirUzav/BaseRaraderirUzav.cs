/*
 * Builds the lightning pictures, animations and effects that are shared under one common prefix.
 * Crackle makes a looping figure that shows its arcs in turn, and Flicker a sequence of frames,
 * both from the same small number of pictures, where the index of a picture is also the seed of
 * its lightning. BuildEffects draws one star and one bolt and reuses them through Flare at
 * different sizes and lifetimes.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static System.FormattableString;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RaraderirUzav;

/// <summary>The lightning that the family's machines share.</summary>
internal sealed class BaseRaraderirUzav() : Package("BaseRaraderirUzav")
{
    private const string Prefix = "rovav__baseraraderiruzav__";
    private const string Effects = Prefix + "effects__prefab__";

    /// <summary>The client stretches a bolt by 0.244 % for each unit of its way.</summary>
    private const float BoltLength = 410;

    /// <summary>How many different pictures make an arc flicker.</summary>
    private const int Arcs = 4;

    /// <summary>
    /// Two sparkles run from the middle to the left and right ends. Their scale is 0 at the start
    /// and at the end, which hides the jump back when the loop begins again.
    /// </summary>
    private const string RunningSparks = """
        part left  sparkle add @0,34
        part right sparkle add @0,34
        anim run 2 loop
          left.move   0:-140,0 1:-500,0~linear
          left.scale  0:0 .15:.6 .5:.4 .85:.6 1:0
          right.move  0:140,0 1:500,0~linear
          right.scale 0:0 .15:.6 .5:.4 .85:.6 1:0
        """;

    protected override void Build()
    {
        Crackle("raraderir_uzav_1x1", 172, 138);
        Crackle("raraderir_uzav_3x3", 544, 438);
        Figure(Prefix + "animation__jp_frame_line", new Act("jp_frame_line", "sparks/run") { Text = RunningSparks });
        // Seeds run from 0 to 3 here, so adding 9 gives the violet bolt a shape different from the
        // blue one in each picture.
        Flicker("flow", 1, 1000, 130, (canvas, seed) =>
        {
            using var line = Shapes.FromSvg("M40 65H960");
            Thunder.DrawAlong(canvas, line, Thunder.Violet, seed + 9, 4, 22);
            Thunder.DrawAlong(canvas, line, Thunder.Blue, seed, 7, 12);
        });

        // The client puts this picture 60 units left of a column, and its mirror image on the right.
        Flicker("speedup", 6, 200, 520, (canvas, seed) =>
        {
            using var line = Shapes.FromSvg("M160 20V500");
            Thunder.DrawAlong(canvas, line, Thunder.Violet, seed + 9, 3, 14);
            Thunder.DrawAlong(canvas, line, Thunder.Blue, seed, 6, 7);
        });
        BuildEffects();
        Template(Effects + "switch_respin_fab", Node("switch_respin_fab").With(Node("scale_group").With(
            Picture("storm", Sprite(Prefix + "texture__storm", 900, 620, DrawStorm)),
            Picture("big_symbol", null).At(0, 60),
            Picture("hold_spin_feature_icon", null).At(0, -150))).Untouchable());
    }

    /// <summary>
    /// The soft dark oval goes down first, so that the glow and the star stand out against whatever
    /// is behind the storm.
    /// </summary>
    private static void DrawStorm(SKCanvas canvas)
    {
        using var dark = Paints.Soft(SKColor.Parse("#e8080420"), 36);
        canvas.DrawOval(450, 310, 370, 235, dark);
        Rays.DrawGlow(canvas, new SKPoint(450, 250), 250, Thunder.Violet);
        Thunder.DrawStar(canvas, new SKPoint(450, 270), 90, 240, 9, Thunder.Blue, 4);
    }

    /// <summary>One picture that flares up and fades.</summary>
    internal static ParticleData Flare(string name, Sprite picture, float seconds, params IReadOnlyList<float> sizes) =>
        new(name)
        {
            Sprite = picture,
            Bursts = [new(0, 1)],
            Duration = .1f,
            Life = new(seconds, seconds),
            ScaleOverLife = sizes,
            ColorOverLife = [Color.White, Color.White with { A = .5f }, Color.White, Color.White,
                Color.White with { A = 0 }],
        };

    private void BuildEffects()
    {
        var star = Sprite(Prefix + "texture__star", 300, 300, canvas =>
        {
            Rays.DrawGlow(canvas, new SKPoint(150, 150), 90, Thunder.Blue);
            Thunder.DrawStar(canvas, new SKPoint(150, 150), 8, 115, 7, Thunder.Blue, 3);
        });
        // The extra 80 of height leaves 40 at each end of the bolt, just enough for the glow of
        // radius 40 at its start.
        var bolt = Sprite(Prefix + "texture__bolt", 420, BoltLength + 80, canvas =>
        {
            var (from, to) = (new SKPoint(210, 40), new SKPoint(210, 40 + BoltLength));
            Rays.DrawGlow(canvas, from, 40, SKColors.White);
            Neon.DrawLightning(canvas, from, to, Thunder.Violet, 12, 4);
            Neon.DrawLightning(canvas, from, to, Thunder.Blue, 4, 8);
        });
        const string strike = Effects + "settlement_lightning_effect_fab";
        // Half the length downwards puts the start of the bolt, not its middle, at the origin of
        // the node.
        Template(strike,
            Node("lightning").With(EffectNode("bolt", strike, Flare("bolt", bolt, .55f, 1)).At(0, -BoltLength / 2)));

        // The settlement waits for this burst, so it sets the pace of the counting.
        Effect(Effects + "settlement_burst_effect_fab", Flare("star", star, .35f, .3f, .8f, .9f));
        // The first number after the picture is the life in seconds and the others are sizes over
        // that life: this star lasts .6 seconds and grows from .3 over .9 to 1.
        Effect(Effects + "reset_spin_count_effect_fab", Flare("star", star, .6f, .3f, .9f, 1), Burst("#60c8ff", 16));
        Effect(Effects + "fash_jackpotchange", Flare("star", star, .8f, .5f, 1.6f), Glitter(900, 60, 30));
        // The middle effect takes the plain name and the side bolts take names with a suffix, so
        // that the three do not share one key.
        const string thunder = Effects + "switch_respin_effect_fab";
        Template(thunder, Node("thunder").With(
            EffectNode("left", thunder + "_left", Flare("bolt", bolt, 1.1f, 1.2f)).At(-210, 190).Turned(55),
            EffectNode("right", thunder + "_right", Flare("bolt", bolt, .9f, 1.2f)).At(210, 190).Turned(-55),
            EffectNode("middle", thunder, Flare("star", star, 1, 1, 2.4f, 2.8f), Burst("#60c8ff", 60)).At(0, 60)));
    }

    /// <summary>A frame around a box in which the arcs take turns, for two seconds.</summary>
    private void Crackle(string name, float width, float height)
    {
        // Has to be a multiple of Arcs. Step 24 then shows arc 0 again, just as step 0 does, and
        // the loop closes without a jump. Over two seconds each step lasts a twelfth of a second.
        const int steps = 24;
        // Room for sparks that leap outside the box: one of 172 by 138 gets a picture of 220 by
        // 186.
        const float margin = 24;
        int[] arcs = [.. Enumerable.Range(0, Arcs)];
        // Each arc has a track that is 1 where the step modulo Arcs equals its number and 0
        // elsewhere, so one arc is visible at a time: step 5 shows arc 1. Holding the values
        // prevents cross-fading, and the invariant format keeps the decimal point whatever the
        // culture.
        var act = new Act(name, "frame/crackle")
        {
            Text = string.Join('\n',
            [
                .. arcs.Select(arc => $"part arc{arc} arc{arc}"),
                "anim crackle 2 loop",
                .. arcs.Select(arc => $"  arc{arc}.alpha " + string.Join(' ', Enumerable.Range(0, steps + 1)
                    .Select(step => Invariant($"{step / (float)steps}:{(step % Arcs == arc ? 1 : 0)}~hold")))),
            ]),
        };
        foreach (int arc in arcs)
        {
            // The key has to match the picture name in the part line of the text above.
            act.Pictures[$"arc{arc}"] = Sprite(
                $"{Prefix}animation__{name}__{arc}", width + 2 * margin, height + 2 * margin, canvas =>
                    Thunder.DrawAround(canvas, SKRect.Create(margin, margin, width, height), arc));
        }
        Figure($"{Prefix}animation__{name}", act);
    }

    /// <summary>A sequence that goes through the same few arcs several times.</summary>
    private void Flicker(string name, int rounds, float width, float height, Action<SKCanvas, int> draw)
    {
        // Only the names are repeated, not the pictures: six rounds give 24 frames out of four
        // drawings, and one round gives four.
        string[] keys = [.. Enumerable.Range(0, Arcs).Select(arc =>
            Sprite($"{Prefix}animation__{name}__{arc}", width, height, canvas => draw(canvas, arc)).Name)];
        NameFrames(name, [.. Enumerable.Repeat(keys, rounds).SelectMany(round => round)]);
    }
}
