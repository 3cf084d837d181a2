using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Celebrations;

/// <summary>What the celebrations of all machines share: light, coins in several depths, fireworks.</summary>
internal abstract class Celebration() : Package("ThemeBase")
{
    /// <summary>A figure that several templates show.</summary>
    protected const string PrizeBeamsName = "prize_beams";

    protected const string Animations = "rovav__themebase__animation__";
    protected const string Prefabs = "rovav__themebase__prefabs__";
    protected const string Particles = Prefabs + "particle__prefab__bigwinv2__";

    /// <summary>Beams for the whole screen. Soft as they are, they are drawn small and shown large.</summary>
    /// <param name="light">As #rrggbb.</param>
    protected Sprite Beams(string light) => Ui("celebration_beams_" + light[1..], 512, 512, canvas =>
    {
        var center = new SKPoint(256, 256);
        var color = SKColor.Parse(light);
        Rays.Draw(canvas, center, 256, 20, color.Fade(.8f), softness: 3);
        Rays.DrawGlow(canvas, center, 190, color.Fade(.8f));
        Rays.DrawGlow(canvas, center, 110, SKColors.White.Fade(.6f));
    });

    /// <summary>Beams that turn behind a prize for ever, before <see cref="WideRays"/>.</summary>
    /// <param name="light">Their colour, as #rrggbb.</param>
    protected Act TurnBeams(string name, string light) => new(name, "beams/turn")
    {
        Pictures = { ["beams"] = Beams(light) },
        Text = """
            part near beams add
            anim turn 14 loop
            near.scale  0:1 .125:1.15 .25:1 .375:1.15 .5:1 .625:1.15 .75:1 .875:1.15 1:1
            near.rotate 0:0 1:-360~linear
            near.alpha  0:.7 1:.7
            """,
    };

    /// <summary>Light over the whole screen.</summary>
    protected static GameObject WideRays(string color = "#ffa850c8") =>
        Node("rays", 1400, 1400).Has<LightRays>(rays => (rays.Color, rays.IsTouchable) = (Color.Parse(color), false));

    /// <summary>Both as a part of a template.</summary>
    protected internal static GameObject PrizeBeams(float scale) => Node("beams").Scaled(scale).Has<Figure>(figure =>
    {
        figure.Data = FigureData.Reference(Animations + PrizeBeamsName);
        (figure.StartingAnimation, figure.StartsLooping, figure.IsTouchable) = (PrizeBeamsName, true, false);
    }).With(WideRays());

    /// <summary>A spark with a tail, for what explodes.</summary>
    protected Sprite Spark => Ui("celebration_spark", 40, 14, canvas =>
    {
        using var tail = new SKPaint
        {
            Shader = SKShader.CreateLinearGradient(
                new SKPoint(0, 7), new SKPoint(38, 7), [SKColors.White.Fade(0), SKColors.White],
                SKShaderTileMode.Clamp),
        };
        canvas.DrawOval(20, 7, 19, 2.4f, tail);
        Rays.DrawGlow(canvas, new SKPoint(32, 7), 7, SKColors.White);
    });

    /// <summary>A glowing grain of a firework.</summary>
    private Sprite Ember => Ui("celebration_ember", 32, 32, canvas =>
    {
        var center = new SKPoint(16, 16);
        Rays.DrawGlow(canvas, center, 16, SKColors.White.Fade(.8f));
        Rays.DrawGlow(canvas, center, 7, SKColors.White);
    });

    /// <summary>A coin seen from the side: 1 is its full face.</summary>
    protected Sprite Coin(float turn, float size) => Ui($"celebration_coin_{turn}_{size}", size, size, canvas =>
    {
        var center = new SKPoint(size / 2, size / 2);
        canvas.Scale(turn, 1, center.X, center.Y);
        CoinArt.Draw(canvas, center, size * .44f);
    });

    /// <summary>Coins that shoot up from a line and fall again.</summary>
    /// <param name="depth">0 far and small, 1 near and large.</param>
    /// <param name="turn">Of the coins, see <see cref="Coin"/>.</param>
    /// <param name="lean">Degrees by which they fly to the left.</param>
    protected ParticleData CoinStream(
        string name, float width, float depth, float turn, float rate, float lean = 0) => new(name)
    {
        Sprite = Coin(turn, 84),
        AddsLight = false,
        Rate = rate,
        Loops = true,
        MostAlive = 80,
        Life = new(1.5f, 2.3f),
        Area = new(width, 20),
        IsBox = true,
        Direction = new(70 + lean, 110 + lean),
        Speed = new(560 + 300 * depth, 900 + 420 * depth),
        Gravity = new(0, -900 - 500 * depth),
        Scale = new(.28f + .5f * depth, .45f + .75f * depth),
        ScaleOverLife = [.6f, 1, 1, 1],
        ColorOverLife = depth < .4f
            ? [Shade(.55f), Shade(.7f), Shade(.55f), Shade(.4f) with { A = 0 }]
            : [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
        Rotation = new(0, 360),
        Spin = new(-300, 300),
    };

    private static Color Shade(float light) => new(light, light * .92f, light * .85f, 1);

    /// <summary>A round burst of sparks in one colour.</summary>
    /// <param name="delay">Seconds until it goes off, and again from burst to burst.</param>
    protected ParticleData Firework(string name, string color, float delay, float period, bool loops = true) =>
        new(name)
        {
            Sprite = Ember,
            Bursts = [new(delay, 46)],
            Duration = period,
            Loops = loops,
            Life = new(.9f, 1.5f),
            Direction = new(0, 360),
            Speed = new(180, 430),
            Gravity = new(0, -170),
            Drag = 1.1f,
            Scale = new(.6f, 1.1f),
            ScaleOverLife = [.6f, 1.1f, .5f],
            ColorOverLife = [Color.White, Color.Parse(color), Color.Parse(color) with { A = 0 }],
        };

    /// <summary>Coins that fly apart and are gone in a second.</summary>
    protected ParticleData LastCoins() => new("coins")
    {
        Sprite = Coin(.9f, 84),
        AddsLight = false,
        Bursts = [new(0, 34)],
        Duration = .1f,
        Life = new(.5f, 1),
        Speed = new(400, 1100),
        Gravity = new(0, -900),
        Drag = .8f,
        Scale = new(.35f, .9f),
        ColorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
        Spin = new(-360, 360),
    };

    /// <summary>A low wall of coins with light on it.</summary>
    protected Sprite CoinWall(float width, float height) =>
        Ui($"celebration_wall_{width}x{height}", width, height, canvas =>
        {
            (float Y, float Radius, int Count)[] rows = [(.27f, .24f, 9), (.43f, .27f, 8), (.59f, .3f, 7)];
            foreach (var (y, share, count) in rows)
            {
                float radius = height * share;
                for (int i = 0; i < count; i++)
                {
                    float place = (i - (count - 1) / 2f) / ((count - 1) / 2f);
                    float sink = place * place * height * .1f;
                    CoinArt.Draw(canvas,
                        new SKPoint(width / 2 + place * (width / 2 - radius * 1.3f), y * height + sink), radius);
                }
            }
        });

    /// <summary>A framed board for an amount.</summary>
    protected Sprite AmountBoard(WinTier tier, float width, float height) =>
        Ui($"celebration_board_{tier.Name}_{width}x{height}", width, height, canvas => Panel.Draw(
            canvas, SKRect.Create(8, 6, width - 16, height - 18), tier.Frame, tier.Ground.Top, tier.Ground.Bottom));
}
