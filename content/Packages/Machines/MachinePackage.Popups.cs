using Rovav.Content.Packages.Celebrations;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines;

/// <summary>Popups that announce and end a machine's features, in the machine's own style.</summary>
public abstract partial class MachinePackage
{
    /// <summary>
    /// Hidden until the game copies it. The game fades the whole, fits the body to the screen and closes it by the animator.
    /// </summary>
    /// <param name="body">Name of the part that is fitted.</param>
    /// <param name="board">Name of the board behind everything.</param>
    /// <param name="parts">On the board, measured from its middle.</param>
    protected GameObject FeaturePopup(
        string name, string body, string board, float width, float height, params ReadOnlySpan<GameObject?> parts)
    {
        var content = Node(body).With(
            Node("content").Has<Animator>(animator => animator.Data = PopupAnimator()).With(Board(board, width, height)).With(parts));
        // The game's common popups look for this one.
        return Shade(name).With(body == "bg" ? content : Node("bg").With(content)).Hidden();
    }

    /// <summary>A heading in the machine's own letters, as a picture; light runs over it while the popup waits.</summary>
    protected GameObject Heading(string name, string text, float width = 560, float height = 120)
    {
        var picture = Words($"rovav__{Name}__texture__heading_{text.ToLowerInvariant().Replace(' ', '_')}", text, width, height, .12f);
        var heading = Picture(name, picture);
        heading.Get<Image>()!.Material = new Material(MaterialEffect.Flash) { ["_Speed"] = 1.2f, ["_Width"] = .25f, ["_Pause"] = 1.5f };
        return heading;
    }

    /// <summary>Explains in a picture, since the game treats it as one.</summary>
    protected GameObject Line(string name, string text, float width, float size = 30) =>
        Picture(name, Sprite($"rovav__{Name}__texture__line_{text.ToLowerInvariant().Replace(' ', '_')}", width, size * 1.5f, canvas =>
            House.HouseStyle.WhiteText.Draw(canvas, text, SKRect.Create(6, size * .2f, width - 12, size))));

    /// <summary>Tells for a moment that a free game goes on for longer. The game itself lets it pop up.</summary>
    protected GameObject MoreFreeSpins() => Shade("free_spin_extra").With(Node("bg").With(Node("content").With(
        Celebration.PrizeBeams(.9f),
        Board("board", 700, 330),
        Label("times", "10", 400, 130, TextStyle.Gold.At(130)).At(0, 54),
        Heading("word", "MORE FREE SPINS", 600, 110).At(0, -68)))).Hidden();

    private GameObject Board(string name, float width, float height) => Picture(name, Sprite(
        $"rovav__{Name}__texture__board_{width}x{height}", width, height, canvas => Kit.Panel.Draw(
            canvas,
            SKRect.Create(8, 6, width - 16, height - 18),
            theme.Frame with { Width = 28 },
            theme.ReelColors.Middle,
            theme.ReelColors.Edge)));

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
        var content = popup.Find("content")!.With(parts);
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

    /// <summary>The display that an amount stands on, and the amount.</summary>
    protected GameObject[] Amount(string display, string label, float y) =>
    [
        Display(display, 520, 104, theme.Controls).At(0, y),
        Label(label, "0", 460, 72, TextStyle.Gold.At(64)).At(0, y),
    ];
}
