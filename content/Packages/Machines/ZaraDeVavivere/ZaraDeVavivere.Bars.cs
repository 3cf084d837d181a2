/*
 * Builds the bars and reels around the main game: the jackpot tiers with their super game marks, a
 * star above each column, and the mini game panels that slide through the main window. JackpotBar
 * and StarBar assemble nodes by name and then hand their amount labels to JackpotBars.Rank, so the
 * nodes must exist first. The index of a multiplier serves as the number of its mini game, its
 * column and its colour. Drawing callbacks measure from the top left with y downwards, while At
 * places nodes from the middle with y upwards.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.ZaraDeVavivere.ZaraDeVavivereLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

// The jackpots, the stars and the mini games. The game places the first child of each template by the reels.
internal sealed partial class ZaraDeVavivere
{
    /// <summary>
    /// Measured between the middles of neighbouring panels. The first is 580 wide and ends at 290;
    /// the second, scaled to .8, is 464 wide and starts at 546 - 232 = 314, which leaves 24 between
    /// them.
    /// </summary>
    private const float PanelDistance = 546;

    /// <summary>The middle of a mini game's reels, which leaves room for the labels with its spins.</summary>
    private const float MiniY = -11;

    /// <summary>White, since the game gives each amount its colour.</summary>
    private static readonly TextStyle AmountStyle = TextStyle.Body with { Color = "#ffffff" };

    /// <summary>
    /// Rows run from nine symbols at the top, at y 246, down to five at -58. The hidden shade is
    /// 400 high and centred on 94, so it spans 294 to -106, just what the five tiers of height 96
    /// cover.
    /// </summary>
    private GameObject JackpotBar()
    {
        Material[] colors = [Material.Gold, Material.Amber, Material.Rose, Material.Violet, Material.Sapphire];
        var dark = Prop("jackpot_dark", 196, 400, (canvas, box) =>
        {
            using var shade = Paints.Soft(SKColors.Black.Fade(.6f), 4);
            canvas.DrawRoundRect(box.Shrink(8), 16, 16, shade);
        });
        var tiers = Node("jackpotbar_canvas").With(
            [.. colors.Select((color, row) => Tier(9 - row, color).At(0, 246 - row * 76)), Marks().At(0, -170)]);
        // Paths are looked up by name, so they must match the nodes made by Tier. The labels go in
        // from nine symbols down to five.
        JackpotBars.Rank([.. colors.Select((_, row) => tiers.Part($"jackpot_{9 - row}/label_jackpot"))]);
        return Node("jackpot_bar").With(Node("body").With(tiers, dark.At(0, 94).Hidden())).Untouchable();
    }

    /// <summary>
    /// The amount starts empty and is a label rather than part of the picture, because it changes.
    /// It sits below the painted word JACKPOT, which is centred 32 right of and 16 above the tier's
    /// middle.
    /// </summary>
    private GameObject Tier(int symbols, Material color) => Node($"jackpot_{symbols}").With(
        Prop($"tier_{symbols}", 204, 96, (canvas, box) =>
        {
            NeonTubes.DrawGlass(canvas, box.Shrink(12), color.ColorAt(.55f));
            Theme.LoudWords(color.Darker(.3f)).DrawByInk(canvas, $"{symbols}", Shapes.Box(38, 48, 30, 44));
            SymbolArt.Draw(canvas, ReelSet[1], Theme, Shapes.Box(74, 33, 30, 30));
            Theme.PlainWords.Draw(canvas, "JACKPOT", Shapes.Box(134, 32, 84, 14));
        }),
        Label("label_jackpot", "", 110, 34, AmountStyle.At(28)).At(18, -12),
        Lock("locked", $"rapid_fire_{symbols}").At(18, 18));

    /// <summary>A padlock with the bet that opens it.</summary>
    private GameObject Lock(string name, string tier)
    {
        // The threshold comes as text with commas, which this overload of Parse rejects, so they
        // are removed. Text that is still no whole number throws while the machine is being built.
        long bet = long.Parse(Facts.OpensAt(tier).Replace(",", ""), null);
        var plate = Prop("lock_plate", 128, 30, (canvas, box) =>
        {
            Plaque.DrawDark(canvas, box.Shrink(2), Cuts.Pill, Material.Silver, 2, Material.Ebony);
            Ornament.Draw(canvas, "padlock", Shapes.Box(20, 15, 18, 18), Material.Silver);
        });
        // The divisions are whole: 250,000 becomes BET 250K and 2,000,000 becomes BET 2M. The
        // plate is the same for any tier, so the bet has to be a label on top.
        return Node(name).With(
            plate,
            Label("label_unlock", bet < 1_000_000
                ? $"BET {bet / 1000}K" : $"BET {bet / 1_000_000}M", 90, 22, TextStyle.Body.At(17)).At(10, 0));
    }

    /// <summary>Ten dollar signs in two rows, which light up on the way to the super game.</summary>
    private GameObject Marks()
    {
        const int marks = 10;
        var plate = Prop("marks", 204, 152, (canvas, box) =>
        {
            NeonTubes.DrawGlass(canvas, box.Shrink(12), NeonSigns.Green);
            Theme.PlainWords.Draw(canvas, "SUPER FREE SPINS", Shapes.Box(box.MidX, 35, 152, 16));
            for (int mark = 0; mark < marks; mark++)
            {
                // The faint marks use the same places as the lit ones. Here y is subtracted
                // because the canvas counts downwards, whereas At counts upwards.
                var (x, y) = PlaceOf(mark);
                Layers.Faded(
                    canvas,
                    .22f,
                    () => SymbolArt.Draw(canvas, Dollar, Theme, Shapes.Box(box.MidX + x, box.MidY - y, 40, 40)));
            }
        });
        // One picture serves the ten lit marks; they are added after the plate, so they cover the
        // faint ones.
        var lit = Symbol(Texture("mark"), 44, 44, Dollar);
        return Node("superbonus").With(plate).With(
            [.. Enumerable.Range(0, marks)
                .Select(mark => Picture($"doller_{mark}", lit).At(PlaceOf(mark).X, PlaceOf(mark).Y))]);

        // Five marks to a row, counted from the middle: mark 0 is at (-62, 8), and mark 7 at (0,
        // -32), third in the second row.
        static (float X, float Y) PlaceOf(int mark) => ((mark % 5 - 2) * 31, 8 - mark / 5 * 40);
    }

    /// <summary>
    /// The label_bar comes before the plate so that it lies behind it and can slide out. Nodes are
    /// numbered from 0 but the locks from 1, so star_0 asks for the bet of game_1.
    /// </summary>
    private GameObject StarBar()
    {
        var stars = Node("body").With(
        [
            .. Multipliers.Select((words, game) => Node($"star_{game}").At(Cells.ColumnX(game), 0).With(
                Node("label_bar").With(
                    Count("awarded", game, "SPINS"), Count("playing", game, "OF"), Count("completed", game, "OF")),
                Prop($"star_plate_{game}", 156, 132, (canvas, box) =>
                {
                    Classics.Star(game, words).Draw(canvas, Shapes.Box(box.MidX, 42, 84, 84));
                    NeonTubes.DrawGlass(canvas, Shapes.Box(box.MidX, 94, 138, 44), Classics.Colors[game].ColorAt(.55f), 18);
                }),
                Label("label", "", 118, 32, TextStyle.Gold.At(26)).At(0, -28),
                Lock("lock", $"game_{game + 1}").At(0, -6).Scaled(.76f))),
        ]);
        // Goes from the last star to the first, in step with the jackpot bar, which passes its
        // nine first. Each child of the body needs a part called label, so nothing but stars may
        // be added there.
        JackpotBars.Rank([.. stars.Children.Reverse().Select(star => star.Part("label"))]);
        return Node("minigame_bar").With(stars).Untouchable();
    }

    /// <summary>One face of the label that slides out from behind a star's plate.</summary>
    private GameObject Count(string name, int game, string word)
    {
        // The word decides the layout. OF stands in the middle between two numbers, as in 1 OF 3;
        // SPINS is moved 16 to the left to make room for a single number on its right. The faces
        // of a star share one place and start hidden.
        bool hasTwo = word == "OF";
        return Node(name).At(0, -26).Hidden().With(
            Prop($"count_{game}_{word}", 132, 44, (canvas, box) =>
            {
                Plaque.DrawGlossy(
                    canvas, box.Shrink(3), Cuts.Pill, Material.Gold, 3, Classics.Colors[game].Darker(.15f));
                Theme.PlainWords.Draw(
                    canvas, word, Shapes.Box(box.MidX + (hasTwo ? 0 : -16), box.MidY, hasTwo ? 28 : 62, 16));
            }),
            Label("value_1", "0", 30, 34, TextStyle.Title.At(30)).At(hasTwo ? -36 : 36, 0),
            hasTwo ? Label("value_2", "0", 30, 34, TextStyle.Title.At(30)).At(36, 0) : null);
    }

    /// <summary>The panels slide through the window of the main reels, which their ground hides.</summary>
    private GameObject MiniGames() =>
        Node("minigame").With(Node("window", Cells.Width, Cells.Height).Has<RectMask>().With(
    [
        Prop("mini_ground", Cells.Width, Cells.Height, Theme.Cabinet.DrawField),
        .. Multipliers.Select((words, game) =>
            Node("minigame_" + words[..^1]).At(game * PanelDistance, 0).Scaled(game == 0 ? 1 : .8f).With(
            Prop($"mini_{game}", 580, 400, (canvas, box) => DrawMiniGame(canvas, box, game)).At(0, MiniY),
            Node("View", MiniCells.Width, MiniCells.Height).Has<RectMask>().At(0, MiniY),
            Prop("payline", 440, 24, DrawPayline).At(0, MiniY))),
    ])).Untouchable();

    /// <summary>
    /// Paints only the still parts. The window is centred in the box and has the size of the View
    /// node, which MiniGames puts at the same point, so the drums lie exactly behind it; change one
    /// and the other must follow.
    /// </summary>
    private void DrawMiniGame(SKCanvas canvas, SKRect box, int game)
    {
        var window = Shapes.Box(box.MidX, box.MidY, MiniCells.Width, MiniCells.Height);
        // A copy of the cabinet with other reel colours; the theme's own stays as it is.
        var drums = Theme.Cabinet with { Reels = ("#7a6a70", "#fffaf0") };
        using var edge = Shapes.Border(window.Shrink(-7), 10, 8);
        // Reaches 45 below the window but only 13 above, to hold the line of text at the bottom.
        var glass = new SKRect(box.Left + 26, window.Top - 13, box.Right - 26, window.Bottom + 45);
        NeonTubes.DrawGlass(canvas, glass, Classics.Colors[game].ColorAt(.55f), 24, 5);
        foreach (var reel in window.Split(MiniCells.Columns))
        {
            drums.DrawReel(canvas, SKRect.Inflate(reel, -1, 0));
        }
        Emboss.Draw(canvas, edge, Material.Gold, 4);
        foreach (var flank in window.Flanks(50, 6))
        {
            Classics.Star(game, Multipliers[game]).Draw(canvas, Shapes.Box(flank.MidX, flank.Top + 50, 56, 56));
            Classics.Star(game, Multipliers[game]).Draw(canvas, Shapes.Box(flank.MidX, flank.Bottom - 50, 56, 56));
        }
        Theme.PlainWords.Draw(canvas, "THREE WILDS WIN THE JACKPOT", Shapes.Box(box.MidX, window.Bottom + 25, 360, 13));
    }

    /// <summary>
    /// The line starts 10 inside each end and the arrowheads, 24 wide and pointing inwards, are
    /// drawn after it to hide its ends.
    /// </summary>
    private static void DrawPayline(SKCanvas canvas, SKRect box)
    {
        using var line = Paints.Stroke(NeonSigns.Red.Fade(.7f), 2);
        canvas.DrawLine(box.Left + 10, box.MidY, box.Right - 10, box.MidY, line);
        Piece.Draw(canvas, "M0 0L100 50L0 100Z", box with { Right = box.Left + 24 }, Material.Ruby, 4);
        Piece.Draw(canvas, "M100 0L0 50L100 100Z", box with { Left = box.Right - 24 }, Material.Ruby, 4);
    }
}
