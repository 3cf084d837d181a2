using Rovav.Content.Widgets;
using Rovav.Engine;
using SkiaSharp;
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
        var ground = Sprite($"rovav__{Name}__texture__board_{width}x{height}", width, height, canvas => Kit.Panel.Draw(
            canvas,
            SKRect.Create(8, 6, width - 16, height - 18),
            theme.Frame with { Width = 28 },
            theme.ReelColors.Middle,
            theme.ReelColors.Edge));
        var content = Node(body).With(
            Node("content").Has<Animator>(animator => animator.Data = PopupAnimator()).With(Picture(board, ground)).With(parts));
        // The game's common popups look for this one.
        return Shade(name).With(body == "bg" ? content : Node("bg").With(content)).Hidden();
    }

    /// <summary>A heading in the machine's own letters, as a picture.</summary>
    protected GameObject Heading(string name, string text, float width = 560, float height = 120) =>
        Picture(name, Words($"rovav__{Name}__texture__heading_{text.ToLowerInvariant().Replace(' ', '_')}", text, width, height, .12f));

    /// <summary>Explains in a picture, since the game treats it as one.</summary>
    protected GameObject Line(string name, string text, float width, float size = 30) =>
        Picture(name, Sprite($"rovav__{Name}__texture__line_{text.ToLowerInvariant().Replace(' ', '_')}", width, size * 1.5f, canvas =>
            House.HouseStyle.WhiteText.Draw(canvas, text, SKRect.Create(6, size * .2f, width - 12, size))));

    /// <summary>The display that an amount stands on, and the amount.</summary>
    protected GameObject[] Amount(string display, string label, float y) =>
    [
        Display(display, 520, 104, theme.Controls).At(0, y),
        Label(label, "0", 460, 72, TextStyle.Gold.At(64)).At(0, y),
    ];
}
