/*
 * Builds the popups as trees of named nodes, which Build places in the scene after the templates
 * and effects. Announcing and Paying hand their own middle parts to Gate, which wraps them in the
 * shade, the animated body, the figure, the board and the heading. The start of the lantern bonus
 * calls Gate directly, since it shows a row of pictures where the others show a number.
 * Description stands apart as a bare panel with neither shade nor animator.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VazevurEzoviri.VazevurEzoviriLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

// The god of wealth looks over the top of each popup.
internal sealed partial class VazevurEzoviri
{
    private IEnumerable<GameObject> Popups()
    {
        yield return Announcing("free_spin_start", "Free Spins", "MORE GOLD WILDS ON THE REELS", "START");
        yield return Announcing(
            "super_free_spin_start_02", "Super Free Spins", "A GOLD REEL, AT YOUR AVERAGE BET", "START");
        yield return Announcing("free_spin_extra", "More Free Spins", "THE FESTIVAL GOES ON", "CONTINUE");
        yield return Paying("free_spin_end", "Free Spins", "button_5");
        yield return Paying("super_free_spin_end", "Super Free Spins", "button_5");
        yield return Paying("magic_lantern_feature_end", "Lantern Bonus", "button_4");
        // The three pictures are centred at 90, 240 and 390 of the 480 wide prop. With widths of
        // 104, 140 and 104 that leaves 28 between neighbours, so a wider lantern soon touches the
        // signs.
        yield return Gate("magic_lantern_feature_start", "Lantern Bonus",
            Prop("signs", 480, 150, (canvas, box) =>
            {
                DrawArrows(canvas, Shapes.Box(90, box.MidY, 104, 104));
                Lantern.Draw(canvas, Shapes.Box(box.MidX, box.MidY + 4, 140, 130));
                DrawQuestion(canvas, Shapes.Box(390, box.MidY, 104, 104));
            }).At(0, 64),
            Line("line", "8 RESPINS TO EMPTY THE STACKS", 480).At(0, -34),
            CabinetButton("button_3", "START").At(0, -116));
        yield return Description();
    }

    /// <summary>
    /// Positions count upwards from the middle of the board, so the button at -116 is near its
    /// lower edge. On the canvases y runs downwards instead.
    /// </summary>
    private GameObject Announcing(string name, string heading, string line, string button) => Gate(name, heading,
        Label("text_3", "8", 400, 140, TextStyle.Gold.At(140)).At(0, 62),
        Line("line", line, 480).At(0, -34),
        CabinetButton("button_5", button).At(0, -116));

    /// <summary>
    /// Amount yields several nodes, which are spread between the line and the button. WithBeams
    /// then takes the finished popup, not the single parts.
    /// </summary>
    private GameObject Paying(string name, string heading, string button) => WithBeams(Gate(name, heading,
    [
        Line("line", "YOU HAVE WON", 480, 32).At(0, 104),
        .. Amount("plate", "text_3", 8, 470),
        CabinetButton(button, "COLLECT").At(0, -116),
    ]));

    /// <summary>The game fades the shade "bg" itself, and closes "ani_main" by its animator.</summary>
    private GameObject Gate(string name, string heading, params GameObject[] parts) => Node(name).Stretch().With(
        Node("bg").Stretch().Has<Image>(shade => shade.Color = new Color(.04f, 0, .08f, 0)).With(
            Node("ani_main").At(0, -110).Has<Animator>(body => body.Data = PopupAnimator()).With(Node("content").With(
            [
                Actor("caishen", WealthGod.Large, "cheer").At(0, 400),
                CabinetBoard("board", 520, 360),
                Heading("heading", heading, 440, 80).At(0, 206),
                .. parts,
            ]))));

    /// <summary>It unfolds upwards from the lamps.</summary>
    private GameObject Description()
    {
        var panel = Prop("description", 500, 230, (canvas, box) =>
        {
            var plate = new SKRect(10, 10, box.Right - 10, 176);
            Theme.Cabinet.DrawPlate(canvas, plate, Festival.Vermilion);
            Theme.Letters.DrawByInk(canvas, "Super Free Spins", Shapes.Box(box.MidX, 48, 340, 42));
            Prose.Draw(
                canvas,
                "Each free game lights a lamp. The fifth has a reel of gold wilds and is played at your average bet.",
                new SKRect(30, 78, box.Right - 30, 164),
                24);
        });
        // The pivot lies on the lower edge, so a change of the panel's height or scale leaves that
        // edge in place and moves the top.
        panel.Pivot = new Vector2(.5f, 0);
        return panel;
    }
}
