using System.Runtime.CompilerServices;
using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;
using Color = Rovav.Engine.Color;
using Image = Rovav.Engine.Image;
using ParticleData = Rovav.Engine.ParticleData;

namespace Rovav.Content.Widgets;

/// <summary>
/// A package of screens that are drawn for the occasion, with short ways to their pictures, lights and sounds.
/// </summary>
/// <param name="prefix">What the package's keys begin with.</param>
internal abstract class ScreenPackage(string label, string prefix, [CallerFilePath]
string file = "") : Package(label, file)
{
    /// <summary>Room around a drawing for its shadow.</summary>
    private const float Margin = 10;

    /// <summary>Counts the screens' emitters, since each needs a key of its own and their names repeat.</summary>
    private int _sparks;

    /// <summary>A drawing that fills a box, with room for its shadow around it.</summary>
    protected Engine.Sprite Art(string name, float width, float height, Action<SKCanvas, SKRect> draw) =>
        Sprite($"{prefix}texture__art_{name}", width + 2 * Margin, height + 2 * Margin, canvas =>
            draw(canvas, SKRect.Create(Margin, Margin, width, height)));

    /// <summary>A picture that lets touches through.</summary>
    protected GameObject Drawn(string name, string art, float width, float height, Action<SKCanvas, SKRect> draw) =>
        Picture(name, Art(art, width, height, draw)).Untouchable();

    protected GameObject Words(string name, string words, Lettering lettering, float width, float height) =>
        Drawn(name, $"words_{words}_{width}", width + 24, height + 30, (canvas, box) =>
            lettering.DrawByInk(canvas, words, box.Shrink(12)));

    /// <summary>A dark plate in a metal border, for amounts.</summary>
    protected GameObject Plate(string name, float width, float height, Material glass) =>
        Drawn(name, $"plate_{glass.Name}_{width}x{height}", width, height, (canvas, box) =>
            Plaque.DrawDark(canvas, box, Cuts.Round(14), Material.Gold, 4, glass));

    /// <summary>A glossy button with a word; it is grey while it doesn't respond.</summary>
    protected GameObject Key(string name, string word, Material color, float width, float height) =>
        DrawnButton(name, $"key_{word}", width, height, color, (canvas, box) =>
            HouseStyle.WhiteText.Draw(
                canvas, word, Shapes.Box(box.MidX, box.MidY - 1, box.Width * .72f, box.Height * .42f)));

    /// <summary>A screen's root, which darkens what lies behind it and keeps touches from it.</summary>
    protected static GameObject Backdrop(string name, float darkness) =>
        Node(name).Stretch().Has<Image>(shade => shade.Color = new Color(.02f, .01f, .06f, darkness));

    /// <summary>The greatest win of a screen: a word over a hill of coins with the amount on it, in its own light.</summary>
    /// <param name="label">The amount's name.</param>
    protected GameObject Triumph(string name, GameObject word, string label) => Node(name, 1280, 720).With(
        RewardRays(),
        Sparks("shower", RewardCoins),
        CoinReward(label, 580).Scaled(2).At(0, -20),
        word.At(0, 232),
        Sparks("glitter", Glitter(1100, 520, 24)));

    /// <summary>A popup's root on a layer of its own, behind which the rest is drawn less often.</summary>
    protected static GameObject Overlay(string name, float darkness, int order) =>
        Shade(name, darkness).StillingLayer(order);

    /// <summary>The root of a screen that fills the window, so that what lies behind it isn't drawn at all.</summary>
    protected static GameObject Cover(string name, int order)
    {
        var root = Backdrop(name, 1).Layer(order);
        root.Get<Engine.Canvas>()!.HidesBackdrop = true;
        return root;
    }

    protected string FigureKey(string name) => $"{prefix}animation__{name}";

    protected void Prefab(GameObject root) => Template($"{prefix}prefabs__{root.Name}", root);

    protected void Particles(string name, params ReadOnlySpan<ParticleData> emitters) =>
        Effect($"{prefix}particles__prefabs__{name}", emitters);

    /// <summary>Particles that are part of a screen.</summary>
    protected GameObject Sparks(string name, params ReadOnlySpan<ParticleData> emitters) =>
        EffectNode(name, $"{prefix}particles__{name}_{_sparks++}", emitters);

    /// <param name="table">Each key with the sound that it plays.</param>
    protected void Clips(params ReadOnlySpan<(string Key, string Sound)> table)
    {
        foreach (var (key, sound) in table)
        {
            Sound($"{prefix}sounds__{key}", sound);
        }
    }

    /// <summary>A soft light that swells and fades, once or over and over.</summary>
    protected ParticleData Halo(float size, string color, bool loops = false, float life = .7f) => new("halo")
    {
        Sprite = Art($"halo_{size}", size, size, (canvas, box) =>
        {
            Rays.Draw(canvas, box.Center(), size / 2, 12, SKColors.White.Fade(.7f), softness: 2);
            Rays.DrawGlow(canvas, box.Center(), size * .38f, SKColors.White);
        }),
        Bursts = [new(0, 1)],
        Duration = life * .6f,
        Loops = loops,
        Life = new(life, life),
        ScaleOverLife = [.6f, 1, 1.1f],
        ColorOverLife = [Color.Parse(color) with { A = 0 }, Color.Parse(color), Color.Parse(color) with { A = 0 }],
        Rotation = new(0, 360),
        Spin = new(30, 50),
    };
}
