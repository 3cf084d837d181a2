/*
 * Stores the settings of particle emitters as package entries of their own and builds the nodes
 * that play them. Effect makes a whole template, while EffectNode returns the same nodes for a
 * place inside another one. The remaining methods only fill in a ParticleData, so what they return
 * must go through one of those two to be stored. Its name ends up in the entry's key, which is why
 * Confetti adds its colour: two colours can then stand in one effect. Directions are degrees with
 * 90 pointing up, and a negative y in Gravity pulls down.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packing;

/// <summary>Effects made of particles.</summary>
public abstract partial class Package
{
    /// <summary>A template with its emitters, the later ones on top.</summary>
    protected void Effect(string key, params ReadOnlySpan<ParticleData> emitters) =>
        Template(key, EffectNode(key.Split('/')[^1].Split("__")[^1], key, emitters));

    /// <summary>The same as a part of another template.</summary>
    /// <param name="key">For the emitters' data.</param>
    protected GameObject EffectNode(string name, string key, params ReadOnlySpan<ParticleData> emitters)
    {
        // The root plays nothing itself and only holds a child for each emitter. Effect names it
        // by the end of its key: "Lobby/win__big" gives "big".
        var root = Node(name);
        foreach (var emitter in emitters)
        {
            // An emitter "burst" under the key "Lobby/win" is stored as "Lobby/win burst". Adding
            // the same key and kind twice throws, so emitters passed for one key need different
            // names.
            string emitterKey = $"{key} {emitter.Name}";
            // Written out now, so that the entry's function, which any thread may call later, only
            // hands over finished bytes.
            byte[] json = System.Text.Encoding.UTF8.GetBytes(emitter.Write().ToJsonString(JsonFormat));
            _entries.Add(emitterKey, AssetKind.Particles, () => json);
            root.With(Node(emitter.Name).Has<Particles>(particles =>
            {
                // The node carries just the key, so this must be the very string under which the
                // entry was added.
                particles.Data = ParticleData.Reference(emitterKey);
                particles.IsTouchable = false;
            }));
        }
        return root;
    }

    /// <summary>Glints that flare up here and there in an area and are gone.</summary>
    protected ParticleData Glitter(float width, float height, float rate = 14) => new("glitter")
    {
        Sprite = FindEffect("sparkle"),
        Rate = rate,
        Loops = true,
        Life = new(.5f, 1.1f),
        Area = new(width, height),
        IsBox = true,
        Scale = new(.2f, .8f),
        ScaleOverLife = [0, 1, 0],
        ColorOverLife = [Color.White, Color.White],
        Spin = new(-60, 60),
    };

    /// <summary>Sparks that fly apart once and fall.</summary>
    protected ParticleData Burst(string color, int count = 40) => new("burst")
    {
        Sprite = FindEffect("sparkle"),
        Bursts = [new(0, count)],
        Duration = .1f,
        Life = new(.6f, 1.3f),
        Speed = new(180, 620),
        Gravity = new(0, -520),
        Drag = 1.2f,
        Scale = new(.25f, .7f),
        ScaleOverLife = [1, .8f, 0],
        ColorOverLife = [Color.White, Color.Parse(color), Color.Parse(color) with { A = 0 }],
        Spin = new(-180, 180),
    };

    /// <summary>Coins thrown up that tumble down again.</summary>
    protected ParticleData CoinFountain(int count = 30) => new("coins")
    {
        Sprite = CoinPicture(46),
        AddsLight = false,
        Bursts = [new(0, count / 2), new(.15f, count / 2)],
        Duration = .2f,
        Life = new(1.2f, 1.9f),
        Direction = new(55, 125),
        Speed = new(520, 980),
        Gravity = new(0, -1500),
        Scale = new(.6f, 1.1f),
        ColorOverLife = [Color.White, Color.White, Color.White, Color.White with { A = 0 }],
        Spin = new(-360, 360),
    };

    /// <summary>Strips of coloured paper that sail down over a width.</summary>
    protected ParticleData Confetti(float width, string color, float rate = 16) => new("confetti " + color[1..])
    {
        Sprite = Ui("paper", 18, 12, canvas =>
        {
            // White, since ColorOverLife brings the colour and one picture can serve them all. The
            // strip of 16 by 10 leaves one unit free on each side.
            using var white = Paints.Fill(SKColors.White);
            canvas.DrawRoundRect(1, 1, 16, 10, 2, 2, white);
        }),
        AddsLight = false,
        Rate = rate,
        Loops = true,
        Life = new(2.2f, 3.6f),
        Area = new(width, 10),
        IsBox = true,
        Direction = new(260, 280),
        Speed = new(120, 260),
        Gravity = new(0, -60),
        Scale = new(.6f, 1.2f),
        ColorOverLife = [Color.Parse(color), Color.Parse(color), Color.Parse(color) with { A = 0 }],
        Rotation = new(0, 360),
        Spin = new(-260, 260),
    };

    /// <summary>Light things such as petals that sail down over an area.</summary>
    protected static ParticleData Drifting(Sprite picture, float width, float height, float rate = 4) => new("drifting")
    {
        Sprite = picture,
        AddsLight = false,
        Rate = rate,
        Loops = true,
        Life = new(5, 8),
        Area = new(width, height),
        IsBox = true,
        Direction = new(240, 290),
        Speed = new(40, 90),
        Gravity = new(-6, -4),
        Scale = new(.5f, 1.1f),
        ScaleOverLife = [0, 1, 1, 1, .6f],
        ColorOverLife = [Color.White, Color.White, Color.White with { A = 0 }],
        Rotation = new(0, 360),
        Spin = new(-70, 70),
    };
}
