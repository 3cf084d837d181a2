/*
 * Assembles the board as a single template: the hall at the back, then the stage with its three
 * columns, the title, the close button and the popups. Build calls one method per region, and each
 * returns a finished node tree with its changing texts left blank or at zero. Tube and Rule also
 * register the figures that their nodes play, so calling them does more than lay out nodes. The
 * card's drawn grid and its cell nodes are made separately and agree through Cell and a shared
 * offset of 14.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Bingo;

/// <summary>
/// The board: levels and ranking at the left, the card in the middle, the globe and its button at the right.
/// </summary>
internal sealed partial class BingoBoard : BingoPackage
{
    /// <summary>
    /// The step of both the drawn tiles and the cell nodes, so changing it moves the two together.
    /// The card's own size is fixed at 532 by 622 and has to leave room for 5 * 96 = 480 plus the
    /// letter heads.
    /// </summary>
    private const float Cell = 96;
    /// <summary>
    /// How far the side columns stand from the middle. The right one is pulled in by 12, to 444.
    /// </summary>
    private const float Column = 456;

    protected override void Build()
    {
        var hall = new SKSize(1720, 720);
        var board = Node("binggopanel").Stretch()
            .Has<Image>(wall => wall.Color = Color.Parse("#180a02"))
            .Has<Canvas>(canvas => canvas.HidesBackdrop = true).Has<TouchLayer>();
        // Order matters here, since later children lie in front. CloneParent gets a layer one
        // above PopupOrder, so what is put under it shows over an open popup too.
        Template(Prefabs + "binggopanel", board.With(
            Picture("hall", Sprite("rovav__bingogame__image__hall", hall.Width, hall.Height, canvas =>
                HallArt.DrawHall(canvas, SKRect.Create(hall)))),
            Node("stage").With(Left(), Card(), Right(), Node("loop_ps_parent").At(0, -40)),
            Title(),
            CloseButton("CloseBt", 68).From(1, 1).At(-42, -42),
            Popups(),
            Node("CloneParent").Layer(PopupOrder + 1)));
    }

    /// <summary>
    /// The award is laid out at 560 by 90 and scaled by .45, so it takes up about 252 by 40 on the
    /// plate. The rosette for an extra prize starts hidden.
    /// </summary>
    private GameObject Title() => Plate("Title", 540, 76, 24).At(0, 314).With(
        Picture("coin", CoinPicture(52)).At(-228, 0),
        Label("caption", "LEVEL PRIZE", 200, 18, BingoStyle.Cream.At(15)).At(-70, 22),
        Label("Award", "0", 560, 90, TextStyle.Gold.At(86)).At(-70, -9).Scaled(.45f),
        Label("season", "SEASON", 130, 18, BingoStyle.Cream.At(15)).At(194, 22),
        Label("Time", "", 130, 30, BingoStyle.Cream.At(22)).At(194, -8),
        Picture("extraCoinBj", Rosette(62)).At(92, -2).Turned(8).Hidden().With(
            Label("plus", "EXTRA", 40, 12, BingoStyle.Cream.At(11)).At(0, 11),
            Label("extracoin", "", 44, 22, BingoStyle.Cream.At(20)).At(0, -4)))
        .Untouchable();

    /// <summary>
    /// Positions run along the rows from the top left: 0 lies at (-192, 192), 7 is column 2 of row
    /// 1 at (0, 96), and 24 lies at (192, -192). Middle is lowered by 14 to match the grid in
    /// DrawCard.
    /// </summary>
    private GameObject Card() => Picture("card", Art("card", 532, 622, DrawCard)).At(0, -42).With(
        Node("Middle").At(0, -14).With([.. Enumerable.Range(0, 25).Select(position =>
            Node($"cell_{position}", Cell, Cell).At((position % 5 - 2) * Cell, (2 - position / 5) * Cell).With(
                Node("content").With(Label("num_text", "", 70, 56, BingoStyle.Ink).At(0, 1))))]),
        Label("boardText", "", 400, 30, BingoStyle.Cream.At(24)).At(0, -274)).Untouchable();

    private static void DrawCard(SKCanvas canvas, SKRect box)
    {
        BingoStyle.DrawPanel(canvas, box, 18);
        // Canvas y points down, so + 14 here is the same shift as Middle's -14 in Card. Change
        // both or the numbers leave their tiles.
        var grid = Shapes.Box(box.MidX, box.MidY + 14, 5 * Cell, 5 * Cell);
        foreach (var (position, cell) in grid.Split(5, 5).Index())
        {
            var tile = cell.Shrink(3);
            // With five tiles to a row, the parity of the position changes along rows and columns
            // alike, which gives a checkerboard: 0 is even, its neighbors 1 and 5 are odd.
            using var paper = Paints.VerticalGradient(
                tile.Top, tile.Bottom, SKColor.Parse("#fffaea"),
                SKColor.Parse(position % 2 == 0 ? "#f6dfae" : "#fbeccb"));
            using var line = Paints.Stroke(BingoStyle.Columns[position % 5].ColorAt(.5f).Fade(.45f), 2);
            Piece.Draw(canvas, tile, Material.Cream, 4, 12);
            canvas.DrawRoundRect(tile.Shrink(3), 10, 10, paper);
            canvas.DrawRoundRect(tile.Shrink(6), 8, 8, line);
        }
        // The letter heads fill a strip 64 high on top of the grid, split in five so that each
        // head stands over its column.
        foreach (var (column, head) in grid.Above(64).Split(5).Index())
        {
            Kit.Button.Draw(canvas, head.Shrink(4), 16, BingoStyle.Columns[column], Material.Gold);
            // The range cuts out a one-letter string, so Word needs a letter for each of the five
            // columns.
            HouseStyle.WhiteText.Draw(canvas, BingoStyle.Word[column..(column + 1)], head.Shrink(15));
        }
    }

    /// <summary>
    /// The logo, the level plates and the ranking share one column. The parts that need presses are
    /// the two keys, while the logo, plates and bars are untouchable.
    /// </summary>
    private GameObject Left() => Node("Left").At(-Column, 0).With(
        Picture("logo", Art("logo", 330, 176, HallArt.DrawLogo)).At(0, 250).Untouchable(),
        Table("levels", 330, 160, 13).At(0, 66).With(
            Node("LevelImg").At(0, 24).With([.. Enumerable.Range(0, 5).Select(LevelPlate)]),
            Key("Icon", "LEVEL PRIZES", Material.Amber, 220, 44).At(0, -42)),
        Table("ranking_panel", 330, 326, 13).At(0, -189).With(
            [
                Picture("heading",
                    Art("legends", 200, 34, (canvas, box) => BingoStyle.Heading.Draw(canvas, "LEGENDS", box.Shrink(4))))
                    .At(0, 124),
                .. Enumerable.Range(0, 3).Select(RankBar),
                Label("my_rank_text", "", 270, 26, BingoStyle.Cream.At(22)).At(0, -73),
                Key("rank_btn", "RANKING", Material.Amber, 220, 44).At(0, -116),
            ]));

    /// <summary>
    /// Index 0 to 4 gives nodes named 1 to 5, at -112 to 112 in steps of 56. The button isn't there
    /// to be pressed, as the node is untouchable: disabling it swaps the bright ball for the dimmed
    /// one.
    /// </summary>
    private GameObject LevelPlate(int index)
    {
        return Picture($"{index + 1}", Draw(isDone: false)).At((index - 2) * 56, 0)
            .Has<Engine.Button>(button => button.DisabledSprite = Draw(isDone: true))
            .With(
                Label("level", "", 30, 28, BingoStyle.Ink.At(24)),
                Picture("present", Art("present", 76, 76, (canvas, box) =>
                {
                    // The ring runs from radius 29 to 37, within the 38 that the box of 76 allows.
                    // The beads follow radius 33, the middle of that band.
                    using var ring = Shapes.Ring(box.Center(), 37, 29);
                    Piece.Draw(canvas, ring, Material.Gold, 4);
                    using var line = Shapes.Circle(box.Center(), 33);
                    Tubes.DrawBeads(canvas, line, 2.5f, 17, Material.Pearl);
                })))
            .Untouchable();

        // The state is part of the art's name, so the bright and the dimmed ball of a level are
        // two sprites.
        Sprite Draw(bool isDone) => Art($"level_{index}_{isDone}", 62, 62, (canvas, box) =>
            Dimmed.Draw(canvas, isDone, () => BallArt.Draw(canvas, box.Center(), 31, BingoStyle.Columns[index])));
    }

    /// <summary>
    /// Places count from 0 and are shown from 1. The bars lie at 76, 24 and -28, which leaves gaps
    /// of 6 between bars 46 high.
    /// </summary>
    private GameObject RankBar(int place) => Plate($"ranking_bar_{place}", 286, 46).At(0, 76 - place * 52).With(
        Label("place", $"{place + 1}", 24, 30, TextStyle.Gold.At(26)).At(-122, 0),
        Node("avatar_icon", 40, 40).Has<Image>().At(-86, 0),
        Label("name_text", "", 120, 26, BingoStyle.Cream.At(21), TextAlignment.Left).At(0, 0),
        Picture("star", Star).Scaled(.55f).At(76, 1),
        Label("value_text", "", 44, 26, TextStyle.Gold.At(22)).At(112, 0)).Untouchable();

    private GameObject Right()
    {
        // The height of the globe's center, shared by the tumbling balls and power_ball_position.
        // The burst in BingoEffects repeats the number 146, so the two have to change together.
        const float globe = 146;
        // The stand lies at globe - 50 and the glass at -50 inside Tube, so back and front of the
        // globe meet at the same height with the balls between them. AutoSPin has the size of Spin
        // and is its last child, so it covers the whole key once unhidden.
        return Node("Right").At(Column - 12, 0).With(
            Globe("stand", HallArt.DrawGlobeBack).At(0, globe - 50),
            Tube().At(0, globe),
            Node("power_ball_position").At(0, globe),
            Rule().At(112, globe - 184),
            Table("show_area", 330, 100, 11).At(0, -196).With(
                Node("content").At(-52, 0), Key("shop_btn", "SHOP", Material.Rose, 96, 56).At(98, 0)),
            Key("Spin", "", Material.Emerald, 320, 96).At(0, -302).With(
                Label("draw", "DRAW", 240, 50, BingoStyle.Cream.At(46)).At(0, 12),
                Label("hint", "HOLD FOR AUTO", 240, 20, BingoStyle.Cream.At(17)).At(0, -25),
                Key("AutoSPin", "STOP AUTO", Material.Ruby, 320, 96).Hidden()));
    }

    /// <summary>
    /// Draws on the full sprite with no margin added, unlike Art. Stand and glass share GlobeSize,
    /// which is what lets equal offsets line them up.
    /// </summary>
    private GameObject Globe(string name, Action<SKCanvas> draw) =>
        Picture(name,
            Sprite("rovav__bingogame__image__" + name, HallArt.GlobeSize.Width, HallArt.GlobeSize.Height, draw))
            .Untouchable();

    /// <summary>The drawn ball lies behind its siblings while it is in the glass, and before them afterwards.</summary>
    private GameObject Tube()
    {
        const string key = "rovav__bingogame__animation__tumble";
        // The numbers fit the columns' ranges of 15: ball 0 reads 10 in column 0, and ball 7 reads
        // 2 * 15 + 10 + 1 = 41 in column 2. That holds for up to 30 balls, as ball / 5 must not
        // pass 5.
        Figure(key, new Act("qiu_loop", "tumble/loop")
        {
            Text = BingoClips.Tumble(),
            Pictures = Enumerable.Range(0, BingoClips.TumblingBalls)
                .ToDictionary(ball => $"ball{ball}", ball => Ball(ball % 5, 48, $"{ball % 5 * 15 + 10 + ball / 5}")),
        });
        // The key and the act's name must match the figure registered above. Small is the drawn
        // ball, hidden until there is one to show.
        return Moving("qiuloop", key, "qiu_loop").With(
            Node("Small", BallSize, BallSize).Has<Image>()
                .With(Label("number", "", 46, 40, BingoStyle.Ink.At(36))).Hidden(),
            Globe("glass", HallArt.DrawGlobeFront).At(0, -50),
            Plate("Spincount", 88, 76).At(-112, -184).With(
                Label("caption", "CALLS", 70, 18, BingoStyle.Cream.At(16)).At(0, 21),
                Label("Text", "0", 70, 40, TextStyle.Gold.At(36)).At(0, -9)),
            Plate("counter", 280, 50, 20).At(0, -262).With(Label("BallLeft", "", 250, 36, BingoStyle.Cream.At(29))))
            .Untouchable();
    }

    private GameObject Rule()
    {
        const string key = "rovav__bingogame__animation__rule";
        // One step serves both the clip and the drawn cells, so that the dots land on the cells.
        // Five cells make 65, which leaves 6.5 on each side of the box of 78.
        const float step = 13;
        var dot = Art("dot", 11, 11, (canvas, box) => Piece.DrawBall(canvas, box.Center(), 5.5f, Material.Ruby));
        Figure(key, new Act("rule", "lines/loop", dot) { Text = BingoClips.Lines(step) });
        return Picture("Rule", Art("rule", 78, 78, (canvas, box) =>
        {
            using var paper = Paints.Fill(SKColor.Parse("#fff2d4"));
            Plaque.DrawDark(canvas, box, Cuts.Round(10), Material.Gold, 4, BingoStyle.Cocoa);
            foreach (var cell in Shapes.Square(box.Center(), 2.5f * step).Split(5, 5))
            {
                canvas.DrawRoundRect(cell.Shrink(.8f), 2, 2, paper);
            }
        })).With(Moving("rule", key, "rule")).Untouchable();
    }
}
