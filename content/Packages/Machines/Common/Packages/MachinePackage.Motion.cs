using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines;

// Slow movements for the scenery. Each moves a few small pictures, so it costs next to nothing in a frame.
public abstract partial class MachinePackage
{
    /// <summary>Swings around the middle of its upper edge, which is then what <c>At</c> places.</summary>
    protected GameObject Swaying(GameObject thing, float degrees = 4, float seconds = 4)
    {
        thing.Pivot = new Vector2(.5f, 1);
        return ToAndFro(thing, AnimatedProperty.Rotation, -degrees, degrees, seconds);
    }

    protected GameObject Floating(GameObject thing, float height = 8, float seconds = 4) =>
        ToAndFro(thing, AnimatedProperty.Y, -height, height, seconds);

    /// <summary>Fades to an opacity and back, as lamps and embers do.</summary>
    protected GameObject Pulsing(GameObject thing, float faintest = .3f, float seconds = 2) =>
        ToAndFro(thing, AnimatedProperty.Alpha, 1, faintest, seconds);

    /// <param name="seconds">For one turn.</param>
    protected GameObject Turning(GameObject thing, float seconds = 30) => Looping(
        thing, $"turn_{seconds}", seconds,
        new AnimatorMove("", AnimatedProperty.Rotation, FigureEasing.Linear, (0, 0), (1, -360)));

    /// <summary>Particles as a part of a game's screen.</summary>
    protected GameObject Weather(string name, params ReadOnlySpan<ParticleData> emitters) =>
        EffectNode(name, $"rovav__{Name}__particles__{name}", emitters);

    /// <summary>Specks of light that rise over an area: embers, fireflies, plankton.</summary>
    protected ParticleData Embers(string color, float width, float height, float rate = 6) =>
        new("embers " + color[1..])
        {
            Sprite = Ui("speck", 24, 24, canvas => Rays.DrawGlow(canvas, new SKPoint(12, 12), 12, SKColors.White)),
            Rate = rate,
            Loops = true,
            Life = new(3, 6),
            Area = new(width, height),
            IsBox = true,
            Direction = new(65, 115),
            Speed = new(12, 44),
            Scale = new(.35f, 1),
            ColorOverLife = [Color.Parse(color) with { A = 0 }, Color.Parse(color), Color.Parse(color) with { A = 0 }],
        };

    /// <summary>A few pictures that cross an area from left to right and fade: clouds, birds, fish.</summary>
    protected static ParticleData Passing(Sprite picture, float width, float height, int count = 5) => new("passing")
    {
        Sprite = picture,
        AddsLight = false,
        Bursts = [new(0, count)],
        Duration = 30,
        Rate = count / 30f,
        Loops = true,
        MostAlive = count,
        Life = new(24, 36),
        Area = new(width, height),
        IsBox = true,
        Direction = new(0, 0),
        Speed = new(8, 22),
        Scale = new(.6f, 1),
        ColorOverLife = [Color.White with { A = 0 }, .. Enumerable.Repeat(Color.White, 8), Color.White with { A = 0 }],
    };

    /// <summary>Heavy rain that falls from a strip above the screen.</summary>
    protected ParticleData Rain() => new("rain")
    {
        Sprite = Sprite(Texture("raindrop"), 12, 44, canvas =>
        {
            using var streak = Paints.Stroke(SKColor.Parse("#a0d8f0ff"), 1.6f);
            canvas.DrawLine(10, 2, 2, 42, streak);
        }),
        AddsLight = false,
        Rate = 70,
        Loops = true,
        Life = new(.8f, .9f),
        Area = new(1600, 10),
        IsBox = true,
        Direction = new(258, 260),
        Speed = new(760, 900),
        ColorOverLife = [Color.White, Color.White],
    };

    private GameObject ToAndFro(GameObject thing, AnimatedProperty property, float from, float to, float seconds) =>
        Looping(
            thing, $"{property}_{from}_{to}_{seconds}", seconds,
            new AnimatorMove("", property, (0, from), (.5f, to), (1, from)));

    private GameObject Looping(GameObject thing, string name, float seconds, AnimatorMove move) =>
        thing.Has<Animator>(animator => animator.Data = Animator(
            new AnimatorData($"rovav__{Name}__animators__{name.ToLowerInvariant()}")
            {
                States = [new AnimatorState("loop", seconds, move) { Loops = true }],
            }));
}
