using Rovav.Content.Packages.Celebrations;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines;

// Popups that announce and end a machine's features, built like its cabinet.
public abstract partial class MachinePackage
{
    /// <summary>
    /// A board over a shade. The game fades the whole, fits the body to the screen and closes it by the animator.
    /// </summary>
    /// <param name="body">Name of the part that is fitted.</param>
    /// <param name="board">Name of the board behind everything.</param>
    /// <param name="width">Of the field inside the frame; at most 560 in portrait.</param>
    /// <param name="parts">On the board, measured from its middle.</param>
    protected GameObject FeaturePopup(
        string name, string body, string board, float width, float height, params ReadOnlySpan<GameObject?> parts)
    {
        var content = Node(body).With(Node("content")
            .Has<Animator>(animator => animator.Data = PopupAnimator())
            .With(CabinetBoard(board, width, height))
            .With(parts));

        // The game's common popups look for this one.
        return Shade(name).With(body == "bg" ? content : Node("bg").With(content));
    }

    /// <summary>A field of this size in the cabinet's frame.</summary>
    protected GameObject CabinetBoard(string name, float width, float height)
    {
        var field = SKRect.Create(Theme.Cabinet.Reach.Width, Theme.Cabinet.Reach.Height, width, height);
        return Picture(name, Sprite(
            Texture($"board_{width}x{height}"), field.Right + field.Left, field.Bottom + field.Top, canvas =>
                Theme.Cabinet.DrawBoard(canvas, field)));
    }

    /// <summary>
    /// A heading on the cabinet's sign, for a board's upper edge; light runs over it while the popup waits.
    /// </summary>
    protected GameObject Heading(string name, string text, float width = 480, float height = 100) =>
        Node(name, width + 2 * SignMargin.Width, height + 2 * SignMargin.Height).Has<Image>(image =>
        {
            image.Sprite = Sign(Texture($"heading_{text}_{width}x{height}"), Theme, width, height, (canvas, box) =>
                Theme.Letters.DrawByInk(canvas, text, box));
            image.Material = new(MaterialEffect.Flash) { ["_Speed"] = 1.2f, ["_Width"] = .25f, ["_Pause"] = 1.5f };
            image.IsTouchable = false;
        });

    /// <summary>Explains in a picture, since the game treats it as one.</summary>
    protected GameObject Line(string name, string text, float width, float size = 26) =>
        Picture(name, Sprite(Texture("line_" + text), width, size * 2, canvas =>
            Theme.PlainWords.Draw(canvas, text, SKRect.Create(6, size * .4f, width - 12, size))));

    /// <summary>"IN 10 FREE SPINS", as a whole in the middle.</summary>
    /// <param name="count">The name of the number, which has room for two digits.</param>
    protected GameObject InFreeSpins(string count, string spins = "FREE SPINS", float size = 28)
    {
        float room = size * 2.9f, before = Theme.PlainWords.WidthOf("IN", size);
        float after = Theme.PlainWords.WidthOf(spins, size), left = -(before + room + after) / 2;
        return Node("note").With(
            Line("in", "IN", MathF.Ceiling(before) + 14, size).At(left + before / 2, 0),
            Label(count, "10", room, size * 2, TextStyle.Gold.At(size * 1.65f)).At(left + before + room / 2, 0),
            Line("spins", spins, MathF.Ceiling(after) + 14, size).At(-left - after / 2, 0));
    }

    /// <summary>A button of the cabinet's stuff, green unless told otherwise.</summary>
    protected GameObject CabinetButton(
        string name, string text, Material? color = null, float width = 250, float height = 76)
    {
        var box = SKRect.Create(PlateMargin, PlateMargin, width, height);
        color ??= Material.Emerald;
        string key = Texture($"button_{text}_{color.Name}_{width}x{height}");
        return Picture(name, Sprite(key, box.Right + PlateMargin, box.Bottom + PlateMargin, canvas =>
        {
            Theme.Cabinet.DrawButton(canvas, box, color);
            Theme.PlainWords.Draw(canvas, text, SKRect.Inflate(box, -width * .15f, -height * .3f));
        })).Has<Engine.Button>();
    }

    /// <summary>The plate that an amount stands on, and the amount.</summary>
    protected GameObject[] Amount(string plate, string label, float y, float width = 500)
    {
        var box = SKRect.Create(PlateMargin, PlateMargin, width, 104);
        var picture = Sprite(Texture($"amount_{width}"), box.Right + PlateMargin, box.Bottom + PlateMargin, canvas =>
            Theme.Cabinet.DrawPlate(canvas, box, Material.Ebony));
        return [Picture(plate, picture).At(0, y), Label(label, "0", width - 60, 76, TextStyle.Gold.At(68)).At(0, y)];
    }

    /// <summary>Tells for a moment that a free game goes on for longer. The game itself lets it pop up.</summary>
    /// <param name="count">The name of the number.</param>
    protected GameObject MoreFreeSpins(string name = "free_spin_extra", string count = "times") =>
        Shade(name).With(Node("bg").With(Node("content").With(
            Celebration.PrizeBeams(.9f),
            CabinetBoard("board", 540, 250),
            Label(count, "10", 400, 130, TextStyle.Gold.At(130)).At(0, 40),
            Picture("word", Words(Texture("more_free_spins"), "MORE FREE SPINS", 510, 84)).At(0, -70))));

    /// <summary>Beams turn behind the board: the end of a feature.</summary>
    protected static GameObject WithBeams(GameObject popup) => PutBehind(popup, Celebration.PrizeBeams(.9f));

    /// <summary>Fireworks and fountains of coins behind the board as well: a jackpot.</summary>
    protected static GameObject WithFireworks(GameObject popup) => WithBeams(PutBehind(
        popup,
        Emitter("jackpot_fireworks gold").At(-430, 150),
        Emitter("jackpot_fireworks aqua").At(430, 150),
        Emitter("jackpot_fireworks glitter").At(0, 110),
        Node("coins").At(0, -420).With(Emitter("jackpot_coins left"), Emitter("jackpot_coins side"))));

    private static GameObject PutBehind(GameObject popup, params ReadOnlySpan<GameObject> parts)
    {
        var content = popup.Part("content").With(parts);
        foreach (var part in parts)
        {
            part.SetAsFirstSibling();
        }
        return popup;
    }

    /// <param name="key">One of the common jackpot popup's.</param>
    private static GameObject Emitter(string key) => Node(key.Split(' ')[^1]).Has<Particles>(particles =>
    {
        particles.Data = ParticleData.Reference("rovav__themebase__prefabs__" + key);
        particles.IsTouchable = false;
    });
}
