/*
 * Builds the particle effects of the machine under keys that start with Effects. BuildEffects
 * paints the sprites, describes emitters as ParticleData, wraps them in nodes with Emitters and
 * joins those with Compose, which adds the script that removes the effect. What goes straight to
 * Effect or Template gets no such script here. DrawLamps stands apart and paints one moment of a
 * running light.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.RirEviv;

// Banknotes, diamonds and smoke.
internal sealed partial class RirEviv
{
    private const string Effects = Prefix + "particle__prefab__";
    private const string Scripts = "VELKRovav.rireviv.";

    /// <summary>
    /// Four equal whites hold the picture whole until the last step, and only then does it fade.
    /// The last colour is white without alpha, so the fade doesn't darken it.
    /// </summary>
    private static readonly Color[] FadingLate =
        [Color.White, Color.White, Color.White, Color.White, Color.White with { A = 0 }];

    /// <summary>Lamps along a line, of which every fourth is bright; the bright ones move on with the share.</summary>
    private static void DrawLamps(SKCanvas canvas, SKPath line, float spacing, float radius, float share)
    {
        using var dim = Paints.Fill(SKColor.Parse("#b06000"));
        using var bright = Paints.Fill(SKColors.White);
        foreach (var (index, (place, _)) in Shapes.Along(line, spacing).Index())
        {
            // In each run of four lamps, two neighbours are lit. At share 0 these are 0, 1, 4 and
            // 5; at .25 they are 0, 3, 4 and 7, so each pair moves one lamp towards the start.
            // Share 1 gives the same picture as 0, so the run repeats without a jump.
            bool isLit = (index + (int)(share * 4)) % 4 < 2;
            if (isLit)
            {
                Rays.DrawGlow(canvas, place, radius * 2.6f, SKColor.Parse("#ffe060"));
            }
            canvas.DrawCircle(place, radius, isLit ? bright : dim);
        }
    }

    /// <summary>Pictures that are thrown to all sides at once.</summary>
    private static ParticleData Thrown(string name, Sprite picture, int count, float speed) => new(name)
    {
        Sprite = picture,
        AddsLight = false,
        Bursts = [new(0, count)],
        Duration = .1f,
        Life = new(.8f, 1.4f),
        Speed = new(speed / 3, speed),
        Gravity = new(0, -speed),
        Scale = new(.5f, 1),
        Spin = new(-240, 240),
        ColorOverLife = FadingLate,
    };

    /// <summary>
    /// Directions lie within 15 degrees of 270, straight down. Rate times seconds gives the count:
    /// 36 * 3.4 is about 122 notes.
    /// </summary>
    private ParticleData Downpour(float seconds, float rate) => new("downpour")
    {
        Sprite = Note,
        AddsLight = false,
        Rate = rate,
        Duration = seconds,
        Life = new(1.3f, 1.6f),
        Area = new(1400, 40),
        IsBox = true,
        Direction = new(255, 285),
        Speed = new(420, 640),
        Scale = new(.7f, 1.3f),
        Rotation = new(0, 360),
        Spin = new(-200, 200),
        ColorOverLife = FadingLate,
    };

    private void BuildEffects()
    {
        var diamond = Sprite(Texture("small_diamond"), 60, 56, RirEvivLook.Diamond);
        var coin = Sprite(Texture("coin"), 170, 170, canvas =>
        {
            // The glow lifts it off the wallets, which have much gold on them.
            Rays.DrawGlow(canvas, new SKPoint(85, 85), 85, SKColors.White);
            Money.DrawCoin(canvas, new SKPoint(85, 84), 42);
        });
        var cloud = Sprite(Texture("smoke"), 130, 96, canvas =>
            Vapour.DrawCloud(canvas, SKRect.Create(130, 96).Shrink(10), SKColors.White, SKColor.Parse("#b080e0")));
        // Three puffs of four clouds, the last at .8 seconds, keep the smoke going for at most
        // 1.7.
        var smoke = new ParticleData("smoke")
        {
            Sprite = cloud,
            AddsLight = false,
            Bursts = [new(0, 4), new(.4f, 4), new(.8f, 4)],
            Life = new(.6f, .9f),
            Area = new(70, 40),
            Speed = new(10, 50),
            ScaleOverLife = [.4f, 1, 1.1f],
            ColorOverLife = FadingLate,
        };

        // The rain emits for 3.4 seconds and its notes live for up to 1.6, which fills the 5
        // seconds that Compose allows; a longer one would be cut off.
        Compose("us_dollar_transfers", Emitters("rain", Downpour(3.4f, 36)).At(0, 420));
        Compose("respin_transition_greenbg", Emitters("shower", Downpour(1, 60)).At(0, 420));
        Compose("ravidududi", Emitters("cheer", Thrown("notes", Note, 18, 800), Burst("#ffe070")));
        Compose("question_mark_disappeared", Emitters("puff", smoke).Script(Scripts + "Upward", ("speed", 14f)));
        Compose("diamond_detonation_point",
            Emitters("opened", Thrown("diamonds", diamond, 14, 520), Burst("#a0e8ff", 24)));
        Compose("respin_collect_boom", Emitters("boom", Burst("#ffe070", 14)));
        Compose("respin_spin_sweep_away",
            Emitters("stopped", Burst("#ffe070", 60), Thrown("diamonds", diamond, 12, 800)),
            Emitters("encore", Thrown("notes", Note, 14, 900)).At(0, 250)
                .Script(Scripts + "Delay", ("delayTime", .6f)));
        Template(Effects + "trailing_di", Node("trailing_di").With(
            Emitters("trail", Glitter(60, 60, 140)), Picture("coin", coin)
                .Script(Scripts + "EffectRotate", ("SpeedZ", 540f))).Untouchable());
        Effect(Effects + "diamond_border", Glitter(1160, 400, 20));
        Effect(Effects + "respin_frame", Glitter(1280, 440, 26), Embers("#ffd860", 1280, 300, 14));
    }

    /// <summary>
    /// The name also ends the effect's key, so it must differ from the names of other emitters and
    /// composed effects.
    /// </summary>
    private GameObject Emitters(string name, params ReadOnlySpan<ParticleData> emitters) =>
        EffectNode(name, Effects + name, emitters);

    /// <summary>An effect that plays once and clears itself away.</summary>
    private void Compose(string name, params ReadOnlySpan<GameObject?> parts) =>
        Template(Effects + name, Node(name).With(parts)
            .Script(Scripts + "DelayedDestroyController", ("destroyDelay", 5f)));
}
