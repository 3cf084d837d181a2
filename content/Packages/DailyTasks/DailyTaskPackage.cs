using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.DailyTasks;

/// <summary>The parts that the screens of the daily tasks, Star Errands, share.</summary>
internal abstract class DailyTaskPackage() : ScreenPackage("DailyTask", "dailytask__")
{
    protected const string Textures = "dailytask__texture__";

    /// <summary>Above a machine's bars, and below the collection and the bonus wheel that rewards open.</summary>
    protected const int PageOrder = 3000;

    protected const int PopupOrder = 3100;

    protected static readonly Coffer FreeChest = new(Material.Sapphire, Material.Silver);
    protected static readonly Coffer PaidChest = new(DailyTaskStyle.Berry, Material.Gold);

    /// <summary>A template under the key that the game asks for, by its root's name.</summary>
    protected void Publish(GameObject root) => Template("dailytask__prefab__" + root.Name, root);

    /// <summary>A picture that the game asks for by its name.</summary>
    protected Sprite Texture(string name, float width, float height, Action<SKCanvas, SKRect> draw) =>
        Sprite(Textures + name, width + 12, height + 12, canvas => draw(canvas, SKRect.Create(6, 5, width, height)));

    protected GameObject Logo(float width) =>
        Drawn("title", $"logo_{width}", width, MathF.Round(width * .32f), DailyTaskStyle.DrawLogo);

    protected GameObject Star(float size) =>
        Drawn("star", $"star_{size}", size, size, (canvas, box) => DailyTaskStyle.DrawStar(canvas, box));

    protected GameObject Tick(string name, float size) =>
        Drawn(name, $"tick_{size}", size, size * .86f, DailyTaskStyle.DrawTick);

    protected GameObject Padlock(string name, float size) =>
        Drawn(name, $"padlock_{size}", size, size, PrizeArt.DrawPadlock);

    protected GameObject Slip(float width, float height) =>
        Drawn("slip", $"slip_{width}x{height}", width, height, DailyTaskStyle.DrawSlip);

    protected GameObject Reward(int kind, float size) =>
        Drawn("prize", $"prize_{kind}_{size}", size, size, PrizeArt.Kinds[kind].Draw);

    protected GameObject Chest(string name, Coffer chest, float width, bool isOpen = false) => Drawn(
        name, $"chest_{chest.Enamel.Name}_{width}_{isOpen}", width, MathF.Round(width * (isOpen ? .98f : .8f)),
            isOpen ? chest.DrawOpen : chest.Draw);

    protected GameObject Light(string name, float size) => Drawn(name, $"light_{size}", size, size, (canvas, box) =>
    {
        Rays.Draw(canvas, box.Center(), size / 2, 14, SKColor.Parse("#c0ffe8a0"), softness: 2);
        Rays.DrawGlow(canvas, box.Center(), size * .32f, SKColor.Parse("#fff4c8"));
    });

    protected GameObject Sign(string words, float width, Material color, float height = 62) =>
        Drawn("sign", $"sign_{words}_{width}", width, height,
            (canvas, box) => DailyTaskStyle.DrawSign(canvas, box, words, color));

    protected GameObject StarBoard(string name, float width, float height, Material cloth) =>
        Drawn(name, $"board_{cloth.Name}_{width}x{height}", width, height, (canvas, box) =>
            DailyTaskStyle.DrawBoard(canvas, box, cloth));

    protected GameObject Mascot(string act, float scale = 1) =>
        Actor("courier", FigureKey("courier"), act).Scaled(scale);

    /// <summary>A groove "process_bar" with the fill "process", whose width the game sets.</summary>
    protected GameObject Groove(float width, float height, Material color)
    {
        const float rim = 6;
        var track = Sliced("track", $"groove_{height}", height + 2 * rim, (canvas, box) =>
            Plaque.DrawDark(canvas, box, Cuts.Pill, Material.Gold, 3, DailyTaskStyle.Midnight.Darker(.2f)))
            .Stretch(-rim - 2);
        var fill = Sliced("process", $"fill_{color.Name}_{height}", height, (canvas, box) =>
        {
            using var gloss = Paints.VerticalGradient(
                box.Top, box.Bottom, color.ColorAt(.92f), color.ColorAt(.66f), color.ColorAt(.5f), color.ColorAt(.6f));
            canvas.DrawRoundRect(box, height / 2, height / 2, gloss);
        }).From(-1, 0);
        fill.Pivot = new Vector2(0, .5f);
        return Node("process_bar", width, height).With(track, fill);
    }

    /// <summary>A clear patch that takes presses for the pictures on it.</summary>
    protected static GameObject Patch(string name, float width, float height) =>
        Node(name, width, height).Has<Image>(touches => touches.Color = Color.Clear).Has<Engine.Button>();

    /// <summary>
    /// A board "bg_frame_1" in a part "ani_main" that springs open, and closes when the game sets "popup" to 100.
    /// </summary>
    protected GameObject Springing(GameObject board) =>
        Node("ani_main").With(board).Has<Animator>(
            animator => animator.Data = Animator(new AnimatorData("dailytask__animators__popup")
            {
                States =
                [
                    new AnimatorState(
                        "open", .45f,
                        new AnimatorMove("bg_frame_1", AnimatedProperty.Scale, (0, 0), (.65f, 1.07f), (1, 1))),
                    new AnimatorState(
                        "close", .6f,
                        new AnimatorMove("bg_frame_1", AnimatedProperty.Scale, (0, 1), (.3f, 1.07f), (.8f, 0), (1, 0)))
                    {
                        Integer = "popup",
                        Value = 100,
                    },
                ],
            }));

    /// <summary>The root of a popup. It is larger than any screen, since the game scales it.</summary>
    protected static GameObject Veil(string name, float darkness) =>
        Overlay(name, darkness, PopupOrder).From(0, 0).Sized(2800, 2800);

    /// <summary>A pill whose middle stretches.</summary>
    private GameObject Sliced(string name, string art, float height, Action<SKCanvas, SKRect> draw)
    {
        float end = height / 2 + 2;
        var pill = Picture(name, Sprite(
            Textures + art, height + 24, height + 4, canvas =>
                draw(canvas, SKRect.Create(2, 2, height + 20, height)), new Vector4(end, 0, end, 0)));
        pill.Get<Image>()!.Kind = ImageKind.Sliced;
        return pill.Untouchable();
    }
}
