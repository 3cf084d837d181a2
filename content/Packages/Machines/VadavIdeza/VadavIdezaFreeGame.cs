/*
 * Builds what the player sees around the free game: the cards to choose from, the flood of gold,
 * two banner pictures and the closing statement. Build runs BuildChoice and BuildFlood first, then
 * the banners and the statement. The cards take their spins and rows from the machine's data, and
 * their small boards from VadavIdeza.Heights, so the two have to agree on the numbers of rows.
 * Card makes the common body of the four offers and of the mystery choice.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Bowl;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>
/// The choice of a free game, the flood of gold that leads into it and out again, its banner and its statement.
/// </summary>
internal sealed class VadavIdezaFreeGame() : VadavIdezaPackage()
{
    private const string FreePictures = Pictures + "free__";

    /// <summary>
    /// Keys are written as time:value. The wide act takes over the narrow one and replaces the
    /// flash's scale alone, stretching it to 3.6 by 1.4 because the mystery card is broad and low.
    /// </summary>
    private const string Chosen = """
        part rays  rays add
        part flash glow add
        anim narrow 1
          flash.scale 0:.4 .3:2~out
          flash.alpha 0:1 .6:0
          rays.scale  0:.3 1:1.5~out
          rays.alpha  0:1 .4:1 1:0
          rays.rotate 0:0 1:50~linear
        anim wide 1 like narrow
          flash.scale 0:.4 .3:3.6,1.4~out
        """;

    /// <summary>
    /// Taken from the end, so the first offer gets Emerald and the fourth Lacquer. A fifth offer
    /// would run past the array and fail.
    /// </summary>
    private static readonly Material[] Silks = [Material.Lacquer, Material.Violet, Material.Sapphire, Material.Emerald];

    protected override void Build()
    {
        BuildChoice();
        BuildFlood();

        // Both parts of the banner are put in the middle of the reels, so each leaves room for the other.
        Banner("additional", "MORE FREE SPINS", -42);
        Banner("awarded", "AWARDED", 42);
        var statement = WinPanel(
            "statement_free", Heading("heading", "YOU HAVE WON", 440), "label_win", InFreeSpins("free_count"));
        statement.Part("content").With(
            Actor("doll_left", Dolls.KeyOf(1), "doll_2_waits").At(-90, 318),
            Actor("doll_right", Dolls.KeyOf(2), "doll_3_waits").At(90, 318));
        Prefab(WithBeams(statement));
    }

    /// <summary>
    /// A y below zero puts the sign in the upper half, as the canvas counts downwards, and makes it
    /// wider for the longer text. With -42 and 42 the signs span 32 to 104 and 116 to 188, which
    /// leaves 12 between them.
    /// </summary>
    private void Banner(string name, string text, float y) => Sprite(FreePictures + name, 540, 220, canvas =>
    {
        var box = Shapes.Box(270, 110 + y, y < 0 ? 410 : 290, 72);
        Theme.Cabinet.DrawSign(canvas, box);
        Theme.Letters.DrawByInk(canvas, text, SKRect.Inflate(box, -44, -16));
    });

    private void BuildChoice()
    {
        // Reversed from the order of the data. The index in this array decides a card's place and
        // silk, and the mystery card reads offers[0], so the list must not be empty.
        var offers = Facts.Data["offers"]!.AsArray().Reverse()
            .Select(offer => (Spins: (int)offer!["spins"]!, Rows: RowsOf(offer["board"]))).ToArray();
        // Keyed by rows. Heights therefore needs an entry for the rows of every offer, and one for
        // 3 rows, which the mystery card uses; a missing one fails at the lookup.
        var grids = VadavIdeza.Heights.ToDictionary(height => height.Rows, height =>
            Sprite($"{FreePictures}{height.Rows}_5_count", 130, 190, canvas => DrawGrid(canvas, height.Rows)));
        // Keyed by spins, so two offers with the same number of spins would fail here.
        var counts = offers.ToDictionary(offer => offer.Spins, offer =>
            Sprite($"{FreePictures}{offer.Spins}_freegames", 150, 160, canvas =>
            {
                HouseStyle.GoldNumbers.Draw(canvas, $"{offer.Spins}", Shapes.Box(75, 56, 124, 84));
                Theme.PlainWords.Draw(canvas, "FREE SPINS", Shapes.Box(75, 130, 136, 22));
            }));

        // Two columns at x -168 and 168, and rows at y 250 and -60. The ways are the rows to the
        // fifth power, one factor for each reel: 4 rows give 1024.
        GameObject[] cards = [.. offers.Select((offer, index) =>
            Card($"{offer.Spins}", 316, 290, Silks[^(index + 1)],
                Picture("select_di", Backing(FreePictures + "itemdi")).At(74, 32),
                Picture("times_Image", counts[offer.Spins]).At(-72, 32),
                Picture("row", grids[offer.Rows]).At(74, 32),
                Label("lines_way", $"{Math.Pow(offer.Rows, 5)}", 140, 52, TextStyle.Gold.At(48),
                    Engine.TextAlignment.Right).At(-58, -98),
                Line("ways", "WAYS", 110, 28).At(72, -98))
            .At(index % 2 * 336 - 168, 250 - index / 2 * 310))];

        // The results are dropped on purpose, because these two pictures are needed by key and not
        // as parts of the card. The ways follow from the rows: 4 to 8 rows give 1024 to 32768, and
        // 3 to 6 give 243 to 7776.
        Range("random_di2", "4 TO 8 ROWS", 250, 60);
        Range("1024_ways", "1024 TO 32768 WAYS", 330, 50);
        // As wide as both columns with their gap: 316 + 20 + 316 = 652. The hidden parts have the
        // names used in the other cards, and hold the first offer's spins, the grid of 3 rows and
        // an empty label until they are filled.
        var mystery = Card("random", 652, 220, Material.Amber,
            Picture("select_di", Range("random_di", "3 TO 6 ROWS", 250, 60)).At(0, -6),
            Picture("title", Words(Texture("mystery"), "MYSTERY CHOICE", 440, 76)).At(0, 58),
            Picture("ways", Range("243_ways", "243 TO 7776 WAYS", 330, 50)).At(0, -62),
            Picture("times_Image", counts[offers[0].Spins]).At(-200, 0).Hidden(),
            Picture("row", grids[3]).At(0, -6).Hidden(),
            Label("lines_way", "", 220, 52, TextStyle.Gold.At(44)).At(196, 0).Hidden());
        // The marks hang on the title and are placed from it, so they move and vanish with it.
        foreach (float x in (float[])[-250, 250])
        {
            mystery.Part("title").With(
                Picture("mark", Sprite(Texture("question"), 100, 130, Motif.Word("?", HouseStyle.GoldNumbers)))
                    .At(x, -70).Untouchable());
        }

        var panel = Shade("trigger_free").With(Node("bg")
            .With(Heading("title", "CHOOSE YOUR GAME", 540, 90).At(0, 470),
                Heading("feature", "GOLD BRINGS MORE ROWS", 540, 90).At(0, 470))
            .With([.. cards, mystery.At(0, -336)]));
        Prefab(panel);

        Figure(Figures + "choose_bar", Acts(Chosen, [], "choose_bar_1:narrow", "choose_bar_5:wide"));
        Effect(Effects + "vadavideza_xuanze_gold", Burst("#ffd040", 60), CashFountain(12));
        Effect(Effects + "vadavideza_xuanze_dianji2", Flames(130, 150, 90, seconds: 2.8f));
    }

    /// <summary>
    /// Goes through two tables: the offer names a board, and the board holds the rows. The
    /// exclamation marks check nothing when this runs, so a missing name or board stops the build
    /// of the package here.
    /// </summary>
    private int RowsOf(System.Text.Json.Nodes.JsonNode? board) => (int)Facts.Data["boards"]![(string)board!]!["rows"]!;

    /// <summary>
    /// Width and height are those of the plaque; the sprite is 20 larger on each side, which gives
    /// the corner clouds room to stick out. The dark cover uses the same sprite, tinted black, so
    /// it has exactly the card's outline. It is added last to lie over the parts and the halo.
    /// </summary>
    private GameObject Card(string name, float width, float height, Material silk, params GameObject[] parts)
    {
        var box = SKRect.Create(20, 20, width, height);
        var ground = Sprite(Texture("card_" + name), width + 40, height + 40, canvas =>
        {
            Plaque.Draw(canvas, box, Cuts.Notched(18), Material.Gold, 7,
                () => new CloudScrolls(silk) { Reels = default }.DrawField(canvas, box));
            Riches.DrawCloud(canvas, new SKPoint(box.Left + 30, box.Top + 6), 78, Material.Gold);
            Riches.DrawCloud(canvas, new SKPoint(box.Right - 30, box.Bottom - 8), -78, Material.Gold);
        });
        var dark = Picture("dark", ground);
        dark.Get<Engine.Image>()!.Color = new Engine.Color(0, 0, 0, .68f);
        return Picture("free_choose_btn_" + name, ground).Has<Engine.Button>()
            .With(parts).With(Halo("bright", width, height).Hidden(), dark.Hidden()).Untouchable(exceptItself: true);
    }

    private Engine.Sprite Backing(string key) => Sprite(key, 136, 190, canvas =>
    {
        using var dark = Paints.Fill(SKColors.Black.Fade(.4f));
        canvas.DrawRoundRect(SKRect.Create(136, 190).Shrink(2), 10, 10, dark);
    });

    private Engine.Sprite Range(string name, string text, float width, float height) =>
        Sprite(FreePictures + name, width, height,
            canvas => Theme.PlainWords.Draw(canvas, text, SKRect.Create(width, height).Shrink(12)));

    /// <summary>The board in small, with the rows that it has more than the base game's in gold.</summary>
    private void DrawGrid(SKCanvas canvas, int rows)
    {
        // The grid grows from its centre at 18 for each row: 8 rows reach from 10 to 154 and still
        // clear the caption around 170.
        foreach (var (index, cell) in Shapes.Box(65, 82, 115, rows * 18).Split(5, rows).Index())
        {
            // Cells are counted row by row, five to a row. With 5 rows the first 10 cells, the top
            // two rows, are gold; with 3 rows none is.
            Piece.Draw(canvas, cell.Shrink(2), index / 5 < rows - 3 ? Material.Gold : Material.Cream, 2, 2);
        }
        Theme.PlainWords.Draw(canvas, $"{rows} ROWS", Shapes.Box(65, 170, 110, 18));
    }

    /// <summary>
    /// The heap is drawn wider than its sprite, from -30 to 1070 on 1040, so that its ends are cut
    /// off by the edges.
    /// </summary>
    private void BuildFlood() => GoldFlood(
        Sprite(Texture("flood"), 1040, 520,
            canvas => Riches.DrawHeap(canvas, new SKRect(-30, 0, 1070, 520), 84, 7, slope: .26f)),
        Sprite(Texture("large_bowl"), 460, 420, new Motif((canvas, box) => Layers.Shadowed(canvas, 5, () =>
        {
            Medallion.Draw(canvas, box.Center(), 196, Material.Gold, Material.Lacquer);
            Bowl.Brimming.Draw(canvas, box.Shrink(56));
        }))),
        Sprite(Texture("small_coin"), 64, 64, Riches.Coin),
        Sprite(Texture("falling_ingot"), 130, 96, Riches.Ingot));
}
