using System.Runtime.CompilerServices;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>
/// What the parts of the machine's package share: the beginnings of their keys, and two kinds of particles.
/// </summary>
internal abstract class VadavIdezaPackage([CallerFilePath]
string file = "") : BowlPackage("VadavIdeza", VadavIdezaLook.Base, file)
{
    protected const string Figures = "rovav__vadavideza__animation__";
    protected const string Pictures = "rovav__vadavideza__base__";
    protected const string Effects = "rovav__vadavideza__particle__prefabs__";

    /// <summary>Coins with a hole that are thrown up and fall again.</summary>
    protected ParticleData CashFountain(int count, float speed = 800, bool loops = false) =>
        Fountain(Sprite(Texture("small_coin"), 64, 64, Riches.Coin), count, speed, loops);

    /// <summary>Small flames that rise from an area.</summary>
    /// <param name="seconds">How long they burn; for ever without.</param>
    protected ParticleData Flames(float width, float height, float rate, float? seconds = null) => new("flames")
    {
        Sprite = Sprite(Texture("flame"), 32, 32,
            canvas => Rays.DrawGlow(canvas, new SKPoint(16, 16), 16, SKColors.White)),
        Rate = rate,
        Loops = seconds is null,
        Duration = seconds ?? 1,
        Life = new(.3f, .7f),
        Area = new(width, height),
        IsBox = true,
        Direction = new(70, 110),
        Speed = new(40, 130),
        Scale = new(.6f, 1.4f),
        ColorOverLife = [Color.Parse("#fff0a0"), Color.Parse("#ffa020"), Color.Parse("#ff4000") with { A = 0 }],
    };

    /// <summary>A line of light around a box of this size.</summary>
    protected GameObject Halo(string name, float width, float height) =>
        Picture(name, Sprite(Texture($"halo_{width}x{height}"), width + 48, height + 48, canvas =>
        {
            using var outline = Shapes.RoundRectangle(SKRect.Create(24, 24, width, height), 12);
            Neon.Draw(canvas, outline, SKColor.Parse("#ffb830"), 5);
        })).Untouchable();
}
