/*
 * Builds the screen of a three-reel game: background, heading, pay table, and reels with their
 * frame and pay line. Rows drives the pay table three times over, for the drawn plates, the hidden
 * lights and the amount labels, so one entry keeps all three in the same place. An entry's index
 * also picks the prize in miniPrizes from which DrawRow takes its symbols, so the order of Rows
 * must match that list.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.VoroZavada.VoroZavadaLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>Temple Sevens, the game of three reels. It fills the screen, with its pay table above the reels.</summary>
internal sealed class LittleGame() : MachinePackageV1("VoroZavada", Free)
{
    /// <summary>The game's text for each of the server's prizes, and where its row stands.</summary>
    private static readonly (string Text, Spot Spot)[] Rows =
    [
        ("any3mxed", new(0, 396, 560, 88)),
        ("3red7", new(-172, 296, 332, 88)), ("3blue7", new(-172, 204, 332, 88)), ("any37", new(-172, 112, 332, 88)),
        ("3bar", new(172, 308, 332, 65)), ("2bar", new(172, 239, 332, 65)), ("1bar", new(172, 170, 332, 65)),
            ("any3bars", new(172, 101, 332, 65)),
    ];

    protected override void Build()
    {
        var game = new MachineGame("littlegame", Theme, Small);
        // The lit line is called for its registration under this name; the prefab below places the
        // unlit one.
        PayLine("vorozavada__pops__minigame__zhuanlun", isLit: true);
        Prefab(Node("littlegame").With(Node("BG").With(
            Picture("background", Engine.Sprite.Reference(Texture("superfreegame_background"))).Sized(
                Small.Screen.Width, Small.Screen.Height),
            Heading("heading", "Temple Sevens", 460, 88).At(0, 506),
            Node("rows").With([.. Rows.Select((row, index) =>
                Prop("row_" + row.Text, row.Spot.Width + 20, row.Spot.Height + 20, (canvas, box) =>
                DrawRow(canvas, box.Shrink(10), index)).At(row.Spot.X, row.Spot.Y))]),
            Node("paytable").With([.. Rows.Select(row => Light(row.Spot).Hidden())]),
            Node("amounts").With(
                [.. Rows.Select(row => Label(row.Text, "0", row.Spot.Width * .36f, 50,
                    TextStyle.Gold.At(row.Spot.Width / 10))
                .At(row.Spot.X + row.Spot.Width * .29f, row.Spot.Y))]),
            Node("Rotation").At(0, Small.Y).With(
                Picture("Itembg", ReelGround(Texture("littlegame_reels"), game)).With(
                    Node("graybg"),
                    Node("View_Mask", Small.Width, Small.Height).Has<RectMask>().With(Node("View"))),
                Picture("frame", ReelFrame(Texture("littlegame_frame"), game)),
                Picture("2xreel", PayLine(Texture("littlegame_line"), isLit: false))))).Untouchable());
    }

    /// <summary>Marks the middle row, which alone pays.</summary>
    private Sprite PayLine(string key, bool isLit) => Sprite(key, Small.Width + 80, Small.CellHeight + 24, canvas =>
    {
        // The sprite is 80 wider and 24 higher than the row, which leaves 40 at each side and 12
        // above and below for the glow and the arrows. The left arrow, for one, spans x 10 to 54.
        var row = SKRect.Create(40, 12, Small.Width, Small.CellHeight);
        using var edge = Paints.Stroke(Material.Gold.ColorAt(.7f).Fade(.6f), 2);
        canvas.DrawRect(row, edge);
        if (isLit)
        {
            using var tube = Shapes.RoundRectangle(row, 8);
            Neon.Draw(canvas, tube, SKColor.Parse("#ffb020"), 4);
        }
        Piece.Draw(canvas, "M0 0L100 50L0 100Z", Shapes.Box(row.Left - 8, row.MidY, 44, 50), Material.Gold, 7);
        Piece.Draw(canvas, "M100 0L0 50L100 100Z", Shapes.Box(row.Right + 8, row.MidY, 44, 50), Material.Gold, 7);
    });

    /// <summary>
    /// The name holds only the size, so rows of equal size give the same name: eight rows make
    /// three names.
    /// </summary>
    private GameObject Light(Spot spot) =>
        Prop($"row_light_{spot.Width}x{spot.Height}", spot.Width + 16, spot.Height + 16, (canvas, box) =>
        FeatureArt.DrawGlowingEdge(canvas, box.Size, SKColor.Parse("#ffe040"))).At(spot.X, spot.Y);

    private void DrawRow(SKCanvas canvas, SKRect box, int prize)
    {
        int[] symbols = [.. Facts.Data["miniPrizes"]![prize]!["symbols"]!.AsArray().Select(symbol => (int)symbol!)];
        Theme.Cabinet.DrawPlate(canvas, box, prize == 0 ? Material.Ruby : Material.Emerald);
        // The symbols keep to the left 60% of the plate, because the amount label covers about 61%
        // to 97% of it.
        foreach (var (place, cell) in (box.Shrink(10) with { Right = box.Left + box.Width * .6f }).Split(3).Index())
        {
            var picture = Shapes.Square(cell.Center(), Math.Min(cell.Width * .43f, cell.Height * .55f));
            // Symbol numbers count from 1, the set from 0. A list shorter than three starts again,
            // so a single symbol 5 is drawn as 5, 5, 5; an empty list would divide by zero.
            SymbolArt.Draw(canvas, SmallSet[symbols[place % symbols.Length] - 1], Theme, picture);
        }
    }
}
