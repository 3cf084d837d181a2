/*
 * Builds the popups that lie over the board, gathered under one node that Build adds to the
 * board's template. Popups wraps the bodies in full-size backdrops of their own and hides them, so
 * a popup shows once its backdrop is unhidden. Bodies are laid out around their center with y
 * pointing up, and later children lie in front of earlier ones. Labels made with no text keep a
 * named place for values that aren't known while the content is built.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Bingo;

// These popups are hidden parts of the board.
internal sealed partial class BingoBoard
{
    /// <summary>
    /// MiddleMask has no body and merely darkens. BoardPanel is a button over its whole area, so it
    /// must not shrink when pressed, or its dark cover would pull away from the screen's edges.
    /// NextCard is untouchable, which leaves the press to that button.
    /// </summary>
    private GameObject Popups() => Node("AllPanel").Stretch().With(
        Backdrop("MiddleMask").Hidden(),
        Backdrop("NoBallLeftPanel").With(OutOfBalls()).Hidden(),
        Backdrop("BingoVelkPanel").With(Levels()).Hidden(),
        Backdrop("WinPanel").With(Win()).Hidden(),
        Backdrop("BoardPanel").Has<Engine.Button>(button => button.ShrinksWhenPressed = false)
            .With(NextCard()).Hidden(),
        Backdrop("OpenBoxPanel").With(OpenChest()).Hidden());

    /// <summary>
    /// The table's edges lie 330 and 230 from its center, so the sign at 222 straddles the top edge
    /// and the close button sits 18 in from the corner both ways.
    /// </summary>
    private GameObject OutOfBalls() => Table("bj", 660, 460).At(0, -20).With(
        Sign("OUT OF BALLS", 480).At(0, 222),
        Picture("balls", Balls(170)).At(0, 78),
        Label("hint", "Spin any machine to earn more.\nHigher bets fill the meter faster.", 540, 76).At(0, -54),
        Key("BackGameBt", "GO SPIN", Material.Emerald, 280).At(0, -148),
        CloseButton("CloseBt").At(312, 212));

    private GameObject NextCard() => Node("bj").With(
        Picture("light", Light(620)),
        Table("table", 560, 250).At(0, -20),
        Picture("word", Art("word", 420, 124, BallArt.DrawWord)).At(0, 112),
        Label("caption", "NEXT UP", 300, 34, BingoStyle.Cream.At(28)).At(0, 22),
        Label("Text", "", 470, 96, TextStyle.Gold.At(84)).At(0, -48)).Untouchable();

    /// <summary>
    /// The amount shares the plate's position and has to come after it, or the plate would cover
    /// it.
    /// </summary>
    private GameObject Win() => Node("bj").With(
        Picture("light", Light(760)),
        Picture("chest", Chest(290, isOpen: true)).At(0, 40),
        Picture("coins", Coins(200)).At(0, 108),
        Sign("LEVEL COMPLETE", 620).At(0, 246),
        Plate("plate", 620, 110, 34).At(0, -150),
        Label("moneytext", "", 380, 60, TextStyle.Gold.At(52)).At(0, -150),
        EffectNode("glitter", Particles + "win", Glitter(760, 520, 30), CoinFountain(36))).Untouchable();

    /// <summary>
    /// The three rewards share one spot and none is hidden here, so they overlap until the ones
    /// that don't apply are hidden. Untouchable is set on the parts and not on the root, because
    /// the collect key must still take presses.
    /// </summary>
    private GameObject OpenChest() => Node("bj").With(
        Picture("light", Light(680)).At(0, 30).Untouchable(),
        Picture("chest", Chest(260, isOpen: true)).At(0, 10),
        Sign("LUCKY CHEST", 480).At(0, 266),
        Plate("plate", 440, 84, 28).At(0, -146),
        Reward("coinImg", Coins(190), "coinText", "COINS"),
        Reward("extracoinImg", Rosette(170), "extraText", "MORE LEVEL PRIZE")
            .With(Label("sign", "+%", 110, 80, BingoStyle.Cream.At(66)).At(0, 96)),
        Reward("ballleftImg", Balls(190), "count", "BINGO BALLS"),
        Key("collectbt", "COLLECT", Material.Emerald, 280).At(0, -252));

    /// <summary>
    /// The offsets put the amount and its caption on OpenChest's plate, which spans -104 to -188;
    /// move them together.
    /// </summary>
    private static GameObject Reward(string name, Sprite picture, string label, string caption) => Node(name).With(
        Picture("picture", picture).At(0, 96),
        Label(label, "", 400, 52, TextStyle.Gold.At(48)).At(0, -136),
        Label("caption", caption, 400, 20, BingoStyle.Cream.At(18)).At(0, -170)).Untouchable();

    /// <summary>The levels climb from the lowest row.</summary>
    private GameObject Levels() => Table("bj", 860, 620).At(0, -26).With(
        Sign("LEVEL PRIZES", 480).At(0, 308),
        Label("caption", "THESE FIVE LEVELS PAY", 300, 22, BingoStyle.Cream.At(19)).At(0, 244),
        Label("AllCoin", "", 420, 56, TextStyle.Gold.At(52)).At(0, 206),
        Plate("clock", 170, 40).At(306, 222).With(Label("timeleft", "", 150, 26, BingoStyle.Cream.At(21))),
        Node("LevelParent").With([.. Enumerable.Range(0, 5).Select(LevelRow)]),
        Picture("Ballleft", Ball(1, 76, "")).At(-356, 0).With(
            Label("Text", "", 40, 34, BingoStyle.Ink.At(30)),
            Label("caption", "BALLS", 70, 18, BingoStyle.Cream.At(16)).At(0, -36)));

    /// <summary>
    /// Row 0 is the lowest, at -238, and row 4 ends up at -238 + 4 * 88 = 114; rows 76 high leave
    /// gaps of 12. The tick and the PLAY key share one spot, so a row is meant to show one of them
    /// at a time.
    /// </summary>
    private GameObject LevelRow(int index) => Plate($"row_{index}", 700, 76, 20).At(44, -238 + index * 88).With(
        Label("caption", "LEVEL", 80, 26, BingoStyle.Cream.At(24)).At(-296, 0),
        Picture("ball", Ball(index, 60, "")).At(-220, 0).With(Label("level", "", 32, 28, BingoStyle.Ink.At(26))),
        Picture("coin", CoinPicture(44)).At(-140, 0),
        Label("Money", "", 260, 44, TextStyle.Gold.At(38), TextAlignment.Left).At(22, 0),
        Picture("duihao", Art("tick", 64, 52, (canvas, box) =>
            Piece.Draw(canvas, "M0 55L16 38L38 62L84 0L100 16L39 100Z", box, Material.Emerald, 6))).At(250, 0),
        Key("bingoBt", "PLAY", Material.Emerald, 160, 56).LeadingBack().At(250, 0).With(
            Picture("suo", Icon("rovav__bingogame__image__suo", "locked", 56)).At(-66, 4).Untouchable()));
}
