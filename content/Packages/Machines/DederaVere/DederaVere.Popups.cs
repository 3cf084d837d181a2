/*
 * Builds the panels that announce free spins, respins and jackpots. BuildPopupFigures makes the
 * moving boards, the respin banner and the pictures of the jackpot tiers; Popups makes the panels'
 * nodes, with their labels, buttons and an empty "parent" node for a board. Build calls
 * BuildPopupFigures first and later drains Popups into the scene. Both draw on ImpHead, PopupBoard
 * and SignOf, so the still jackpot panel matches the moving boards.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DederaVere.DederaVereLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DederaVere;

// The boards of the panels are figures, over which the imp looks between two fires.
internal sealed partial class DederaVere
{
    /// <summary>
    /// Key times are shares of a clip's length, so .5 in appear is halfway through its .3. Here y
    /// counts downwards, but in the nodes it counts upwards: the imp at 0,-370 is the same place as
    /// At(0, 370) in "jackpot_pop". The fires end appear near the scale at which their wave in loop
    /// begins, which keeps the change of clip from jumping.
    /// </summary>
    private const string BoardClips = """
        part left  blue  @-200,-310
        part right pink  @200,-310
        part imp   imp   @0,-370
        part board board
        part sign  sign  @0,-240

        anim appear .3
          board.scale 0:.2 1:1~back
          sign.scale  .3:0 1:1~back
          imp.scale   .5:0 1:1~out
          left.scale  .5:0 1:1.4
          right.scale .5:0 1:1.4

        anim loop 1.8 loop
          imp.rotate  wave -6 6 2
          imp.move    wave 0,0 0,10 4
          left.scale  wave 1.4,1.3 1.45,1.7 4
          right.scale wave 1.4,1.3 1.45,1.7 4 .5
        """;

    /// <summary>
    /// The banner takes itself away: both parts are back at scale 0 when the clip ends, so it needs
    /// neither a loop nor a closing clip. The line waits until .14, when the sign has come down to
    /// size.
    /// </summary>
    private const string BannerClips = """
        part sign sign @0,-30
        part line line @0,76

        anim show 1.5
          sign.scale 0:2.4 .14:.94~in .22:1 .86:1.04 1:0~in
          sign.alpha 0:0 .1:1
          line.scale .14:0 .28:1~back .86:1 1:0~in
        """;

    private void BuildPopupFigures()
    {
        Figure(Figures + "popup__popup",
            [.. Board("win_fg_start", "SHOWTIME!"), .. Board("win_fg_end", "WHAT A SHOW!"),
                .. Board("win_respin_end", "HOLD & ROCK")]);
        var line = Sprite(Texture("three_respins"), 380, 100, canvas =>
        {
            Theme.Cabinet.DrawPlate(canvas, Shapes.Box(190, 50, 340, 64), Material.Violet);
            Theme.PlainWords.Draw(canvas, "3 RESPINS", Shapes.Box(190, 50, 280, 36));
        });
        Figure(Figures + "respin__respin_start_popup",
            Acts(BannerClips, [("sign", SignOf("HOLD & ROCK", 540, 130)), ("line", line)], "respin_start_popup:show"));

        // The sizes belong to two empty images in "jackpot_pop": 492 by 136 is its inner "bg", and
        // 440 by 140 is "Image__frame". Change a size here and there together, or the picture is
        // stretched.
        foreach (string tier in Tiers)
        {
            var color = JackpotPlate.ColorOf(tier);
            Sprite("rovav__dederavere__dynamicloadassets__di_" + tier, 492, 136,
                canvas => Theme.Cabinet.DrawPlate(canvas, Shapes.Box(246, 68, 460, 104), color));
            Sprite("rovav__dederavere__dynamicloadassets__" + tier, 440, 140,
                canvas => Theme.LoudWords(color)
                    .DrawByInk(canvas, tier.ToUpperInvariant(), Shapes.Box(220, 64, 390, 92)));
        }

        // One set of clips serves each board, and only the heading and the names of the two acts
        // differ. PopupBoard is built here just for the sprite of its image; the node itself does
        // not go into the figure.
        Act[] Board(string name, string heading) => Acts(BoardClips,
        [
            ("board", PopupBoard().Get<Image>()!.Sprite!), ("sign", SignOf(heading, 400, 84)), ("imp", ImpHead),
            ("blue", Fire(Material.Sapphire)), ("pink", Fire(Material.Rose)),
        ], name + "_appear:appear", name + "_loop:loop");
    }

    private Sprite ImpHead => Sprite(Texture("imp_head"), 270, 256, Imp.Portrait);

    private GameObject PopupBoard() => CabinetBoard("board", 520, 420);

    /// <summary>
    /// The texture is named after the letters of the text and the width, so "HOLD &amp; ROCK" gives
    /// sign_HOLDROCK_540 for the banner and sign_HOLDROCK_400 for the board. Two texts that differ
    /// only in spaces, digits or signs would share a name at the same width.
    /// </summary>
    private Sprite SignOf(string text, float width, float height) => Sign(
        Texture($"sign_{new string([.. text.Where(char.IsLetter)])}_{width}"), Theme, width, height,
        (canvas, box) => Theme.Letters.DrawByInk(canvas, text, box));

    /// <summary>The game shows the hidden parts once the board under "parent" has sprung up.</summary>
    private IEnumerable<GameObject> Popups()
    {
        // Words and pictures hang on the label they belong to, so that hiding or showing the label
        // takes them along. Their places count from the label: with it at -176, the line at 186
        // stands at 10 and the pick at 366 stands at 190.
        yield return Panel("free_spin_start",
            Label("value_text", "10", 400, 150, TextStyle.Gold.At(146)).At(0, 106).Hidden().With(
                Picture("word", Words(Texture("free_spins"), "FREE SPINS", 400, 96)).At(0, -104)),
            Label("add_bouns_value", "0", 70, 50, TextStyle.Gold.At(44)).At(-176, -70).Hidden().With(
                Line("added", "RED PICKS ADDED", 300).At(186, 0),
                Picture("pick", Symbol(Texture("wheel_pick"), 56, 50, RedPick)).At(366, 2)),
            CabinetButton("start_button", "START").At(0, -150).Hidden());
        yield return Panel("free_spin_end",
            Sum(y: 36, drop: 0),
            Label("time_value", "10", 70, 50, TextStyle.Gold.At(42)).At(-74, -62).Hidden().With(
                Line("in", "IN", 50).At(-60, 0), Line("spins", "FREE SPINS", 210).At(140, 0)),
            Collect().Hidden());
        yield return Panel("respin_spin_end", Sum(y: 4, drop: 10), Collect().Hidden());
        yield return MoreFreeSpins();
        // Unlike the panels above, this one has a still board of its own and hides nothing.
        yield return WithFireworks(Shade("jackpot_pop").With(Node("bg").With(
            Node("content").With(
                Picture("imp", ImpHead).At(0, 370), PopupBoard(),
                Picture("sign", SignOf("JACKPOT", 400, 84)).At(0, 240)),
            Node("Image__frame", 440, 140).Has<Image>().At(0, 130),
            Node("bg", 492, 136).Has<Image>().At(0, -35),
            Label("value_text", "0", 416, 84, TextStyle.Gold.At(72)).At(0, -35),
            Label("multiple_text", "", 200, 84, TextStyle.Title.At(76)).At(0, 46),
            Collect())));

        static GameObject Panel(string name, params GameObject[] parts) =>
            Shade(name).With(Node("bg").With(Node("parent")).With(parts));

        GameObject Collect() => CabinetButton("collect", "COLLECT").At(0, -150);

        // The game lowers the amount by its drop.
        GameObject Sum(float y, float drop)
        {
            // Amount returns several nodes, and the second is the one that takes the drop, so this
            // relies on their order.
            var parts = Amount("plate", "value_text", 0, 460);
            parts[1].At(0, drop);
            return Node("value_bg").At(0, y).Hidden()
                .With(parts).With(Picture("won", Words(Texture("won"), "YOU HAVE WON", 440, 84)).At(0, 104));
        }
    }
}
