/*
 * Builds the nodes around the reels: the flame jackpots, the tree of baubles, the workshop
 * backdrop, the star bar and the mini games. Build in the other part of the class calls each
 * builder once and puts the results under "TopObject", so both the order there and the order of
 * children here matter. Positions of nodes grow upwards, while the drawing callbacks work in
 * picture coordinates that grow downwards. The star bar and the mini games are indexed by game,
 * from 0 to the last of GameNames, and that index also picks the colour, the star and the reel.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RozovavarEzedivo.RozovavarEzedivoLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

// What stands around the reels in every game. The game finds most of these parts by their place among their siblings.
internal sealed partial class RozovavarEzedivo
{
    /// <summary>
    /// The size of the visible plate without its margin. FairyLights takes it too, so the lights of
    /// a win keep fitting around the plate.
    /// </summary>
    private const float PlateWidth = 248;
    private const float PlateHeight = 62;
    private const float PanelDistance = 460;
    private const float WorkshopMargin = 70;

    private static readonly MachineLayout MiniCells = new() { Columns = 3, CellWidth = 116, CellHeight = 80, Gap = 4 };

    /// <summary>
    /// The rows for nine down to five flames. Each plate lies where the game puts the lights of a win in its row.
    /// </summary>
    private GameObject FlameJackpots()
    {
        (float X, float Y, Material Color)[] rows =
            [(68, 0, Material.Ruby), (46, 8, Material.Amber), (68, 0, Material.Violet), (37, 13, Material.Sapphire),
                (30, 9, Material.Emerald)];
        // The offset of a row is subtracted from the node and added again to its children, so it
        // moves the node's origin but not the plate. The first row's node lies at (-558, 132) and
        // its plate at (-490, 132); the last row's node lies at (-520, -189) and its plate at
        // (-490, -180). Change an offset to move the lights, and the -490 or the 78 to move the
        // plates.
        var bar = Node("superfire").With(
        [
            .. rows.Select((row, index) => Node($"flames_{9 - index}").At(-490 - row.X, 132 - index * 78 - row.Y).With(
                Prop($"jackpot_{9 - index}", PlateWidth + 32, PlateHeight + 32, (canvas, box) =>
                {
                    // The picture is 32 larger than the plate both ways, so shrinking by 16 on
                    // each side gives back the plate and leaves a margin for its edge.
                    Theme.Cabinet.DrawPlate(canvas, box.Shrink(16), row.Color);
                    Motif.Icon("fire").Draw(canvas, Shapes.Box(62, 47, 40, 48));
                    Theme.PlainWords.DrawByInk(canvas, $"{9 - index}", Shapes.Box(37, 50, 24, 34));
                }).At(row.X, row.Y),
                Label("amount", "", 168, 40, TextStyle.Gold.At(32)).At(row.X + 29, row.Y - 3))),
        ]);
        // Rank gets the amounts from the greatest jackpot to the smallest; the rows already run
        // from nine flames down to five.
        JackpotBars.Rank([.. bar.Children.Select(row => row.Part("amount"))]);
        return bar;
    }

    /// <summary>A tree whose ten baubles light up from the bottom on the way to the super game.</summary>
    private GameObject Marks()
    {
        (float X, float Y)[] places =
            [(-48, -62), (-16, -66), (16, -66), (48, -62), (-32, -26), (0, -29), (32, -26), (-17, 8), (17, 8), (0, 42)];
        Material[] colors = [Material.Ruby, Material.Gold, Material.Rose];
        // The sockets are painted into the tree, and the baubles are separate nodes that lie over
        // them.
        var tree = Prop("marks", 190, 280, (canvas, box) =>
        {
            Vapour.DrawCloud(canvas, Shapes.Box(box.MidX, 222, 184, 88), SKColors.White, SKColor.Parse("#88a8e0"));
            Winter.DrawFir(canvas, Shapes.Box(box.MidX, 128, 166, 226), Material.Emerald);
            Winter.DrawTopStar(canvas, new SKPoint(box.MidX, 40), 22);
            using var socket = Paints.Fill(SKColor.Parse("#b0021808"));
            // Y is subtracted because the places are given in node coordinates, which grow
            // upwards. The top place (0, 42) is painted at height 140 - 42 = 98, exactly under the
            // bauble node at the same place.
            Array.ForEach(places, place => canvas.DrawCircle(box.MidX + place.X, box.MidY - place.Y, 12, socket));
            Plaque.DrawDark(canvas, Shapes.Box(box.MidX, 252, 150, 32), Cuts.Pill, Material.Gold, 3, Material.Ruby);
            Theme.PlainWords.Draw(canvas, "SUPER FREE SPINS", Shapes.Box(box.MidX, 252, 128, 15));
        });
        // The places run from the bottom row of four up to the single one at the top, so place_0
        // is the lowest on the left. Ten baubles share three picture names; that works because the
        // drawing depends on nothing but the same remainder as the name.
        return Node("super_bonus").At(440, 156).With(tree, Node("baubles").With(
        [
            .. places.Select((place, index) => Node($"place_{index}").At(place.X, place.Y).With(
                Prop($"bauble_{index % colors.Length}", 48, 48, (canvas, box) =>
                {
                    Rays.DrawGlow(canvas, box.Center(), 24, SKColor.Parse("#fff0a0"));
                    Winter.DrawBauble(canvas, box.Center(), 13, colors[index % colors.Length]);
                }))),
        ]));
    }

    /// <summary>It shrinks with the reels in a narrow window, so it is higher than the screen.</summary>
    private GameObject Workshop() =>
        Node("minigamemask").Hidden().With(Prop(
            "workshop", Cells.Screen.Width, Cells.Screen.Height + 2 * WorkshopMargin, (canvas, _) =>
        {
            // Moves the origin down by the upper margin, so the scene lies in the middle of the
            // taller picture with 70 units to spare above and below.
            canvas.Translate(0, WorkshopMargin);
            Winter.DrawWorkshop(canvas, SKRect.Create(Cells.Screen));
        }));

    private GameObject StarBar()
    {
        // Shared by the counters of both rows. "drop" starts at 44, passes its goal to -4 at .7 of
        // the time and settles at 0; "rise" goes back to 44 and belongs to the value 1 of the
        // integer "popup".
        var counter = Animator(new AnimatorData(Keys + "animators__counter")
        {
            States =
            [
                new AnimatorState("drop", .3f, new AnimatorMove("", AnimatedProperty.Y, (0, 44), (.7f, -4), (1, 0))),
                new AnimatorState(
                    "rise",
                    .3f,
                    new AnimatorMove("", AnimatedProperty.Y, (0, 0), (1, 44))) { Integer = "popup", Value = 1 },
            ],
        });
        // Belongs to the value 1 of the integer "play". It ends at scale 1, the size it began
        // with, so the star does not jump afterwards.
        var swell = Animator(new AnimatorData(Keys + "animators__swell")
        {
            States =
            [
                new AnimatorState(
                    "swell",
                    .6f,
                    new AnimatorMove("", AnimatedProperty.Scale, (0, 1), (.25f, 1.4f), (.6f, .94f),
                        (1, 1))) { Integer = "play", Value = 1 },
            ],
        });
        // Built first because Rank needs the finished labels, but added last below, after the
        // plates they are written on.
        var amounts = Row("TextParent", -2, game =>
        {
            var plate = StarPlate(game);
            return Label("amount", "", plate.Width - 14, plate.Height - 14, TextStyle.Gold.At(plate.Height * .52f))
                .At(plate.X, plate.Y);
        });
        // The row runs from the smallest jackpot to the greatest, so it is reversed into the order
        // that Rank also gets from the flames.
        JackpotBars.Rank([.. amounts.Children.Reverse()]);
        return Node("classic").At(0, 196).With(
            Node("light").With(Weather("star_glitter", Glitter(660, 60, 4)).At(0, 50)),
            Row(
                "award",
                -44,
                game => Count(game, "SPINS", Label("Text", "0", 30, 34, TextStyle.Title.At(28)).At(32, 0))),
            Row("playing", -44, game => Count(
                game, "OF", Label("played", "0", 30, 34, TextStyle.Title.At(28)).At(-32, 0),
                Label("all", "0", 30, 34, TextStyle.Title.At(28)).At(32, 0))),
            Row("classicimg", 51, game => Picture("star",
                Sprite(Texture($"bar_star_{game}"), 112, 112, Classics.Star(game, Multipliers[game])))
                .Has<Animator>(animator => animator.Data = swell)),
            Row("plates", 0, game =>
            {
                // The same spot gives the amount its place, so plate and label stay aligned when
                // StarPlate changes.
                var plate = StarPlate(game);
                return Prop($"star_plate_{game}", plate.Width + 22, plate.Height + 22, (canvas, box) =>
                    Theme.Cabinet.DrawPlate(canvas, box.Shrink(11), Classics.Colors[game])).At(plate.X, plate.Y);
            }),
            amounts);

        // Puts one part on each reel and adds the part's own position instead of replacing it. The
        // plate of game 3 has x -5 and so ends up 5 left of its reel's middle.
        static GameObject Row(string name, float y, Func<int, GameObject> make) =>
            Node(name).With([.. Enumerable.Range(0, GameNames.Length).Select(game =>
            {
                var part = make(game);
                return part.At(Cells.ColumnX(game) + part.AnchoredPosition.X, y + part.AnchoredPosition.Y);
            })]);

        GameObject Count(int game, string word, params GameObject[] numbers) =>
            Node("counter").Hidden().Has<Animator>(animator => animator.Data = counter).With(
                Prop($"count_{game}_{word}", 120, 42, (canvas, box) =>
                {
                    Plaque.DrawGlossy(
                        canvas, box.Shrink(3), Cuts.Pill, Winter.Snow, 3, Classics.Colors[game].Darker(.15f));
                    // With a single number at 32 the word moves 14 to the left to make room. With
                    // two numbers, at -32 and 32, it stays in the middle between them.
                    Theme.PlainWords.Draw(
                        canvas, word, Shapes.Box(box.MidX + (numbers.Length > 1 ? 0 : -14), box.MidY, 54, 16));
                }).With(numbers));
    }

    /// <summary>Measured from its star's reel. The last jackpot is the greatest and has the longest amount.</summary>
    private static Spot StarPlate(int game) => game switch
    {
        4 => new(6, 1, 154, 48),
        3 => new(-5, 0, 120, 44),
        _ => new(0, 0, 120, 44),
    };

    /// <summary>Five toy machines in a row; the pointers beside the line stay where they are.</summary>
    private GameObject MiniGames() => Node("minigame").Hidden().With(Node("bench").At(0, -46).With(
    [
        .. GameNames.Select((name, game) =>
            Node("game_" + name).At(game * PanelDistance, 0).Scaled(game == 0 ? 1 : .8f).With(
            Prop($"toy_{game}", 460, 380, (canvas, box) => DrawToy(canvas, box, game)),
            Node("View", MiniCells.Width, MiniCells.Height).Has<RectMask>().With(
                [.. Enumerable.Range(0, MiniCells.Columns)
                    .Select(column => Node($"column_{column}").At(MiniCells.ColumnX(column), -MiniCells.CellHeight))]),
            Node("line", MiniCells.Width, 2).Has<Image>(image => image.Color = Color.Parse("#a0e02030")))),
        Pointer("payLine_1", "left", "M0 0L100 50L0 100Z").At(-190, 0),
        Pointer("payLine_2", "right", "M100 0L0 50L100 100Z").At(190, 0),
    ]));

    /// <summary>
    /// Makes the arrow of one side in the colour of every game. All the pictures are created at
    /// once under names that end in side and game, such as left0, although the node starts with
    /// just the first.
    /// </summary>
    private GameObject Pointer(string name, string side, string outline)
    {
        Sprite[] pictures =
        [
            .. Classics.Colors.Select((color, game) =>
                Sprite($"{Keys}dynamicloadassets__{side}{game}", 48, 52, canvas =>
                {
                    // The arrow fills 26 by 28 of a 48 by 52 picture; the space around it holds
                    // the rim and the outline.
                    using var arrow = Shapes.Stretch(outline, SKRect.Create(11, 11, 26, 28));
                    Solid.Draw(
                        canvas,
                        arrow,
                        new SolidStyle(color) { Rim = Material.Gold, RimWidth = 3, Bevel = 4, OutlineWidth = 2 });
                })),
        ];
        return Picture(name, pictures[0]);
    }

    /// <summary>A mini game is wrapped like a present.</summary>
    private void DrawToy(SKCanvas canvas, SKRect box, int game)
    {
        var body = Shapes.Box(box.MidX, box.MidY + 4, 430, 344);
        var window = Shapes.Box(box.MidX, box.MidY, MiniCells.Width, MiniCells.Height);
        // A copy of the cabinet with pale reels, so the theme that the main reels use stays
        // unchanged.
        var drums = Theme.Cabinet with { Reels = ("#88a0c8", "#ffffff") };
        using var edge = Shapes.Border(window.Shrink(-7), 10, 8);
        Plaque.Draw(canvas, body, Cuts.Round(24), Material.Gold, 6, () =>
        {
            Plaque.FillWithRays(canvas, body, Classics.Colors[game]);
            Ornament.Repeat(canvas, "snowflake-2", body, 44, SKColors.White.Fade(.3f));
        });
        foreach (var reel in window.Split(MiniCells.Columns))
        {
            drums.DrawReel(canvas, reel);
        }
        // Drawn after the reels so that the gold frame covers their outer edges. The snow, star
        // and holly follow because they overlap the present's border.
        Emboss.Draw(canvas, edge, Material.Gold, 4);
        Winter.DrawSnowCap(canvas, new SKRect(body.Left - 4, body.Top - 10, body.Right + 4, body.Top + 26));
        Classics.Star(game, Multipliers[game]).Draw(canvas, Shapes.Box(body.Left + 34, body.Top + 26, 88, 88));
        Winter.DrawHolly(canvas, new SKPoint(body.Right - 26, body.Top + 24), 34);
        Theme.PlainWords.Draw(canvas, "THREE WILDS WIN THE JACKPOT", Shapes.Box(box.MidX, window.Bottom + 28, 360, 19));
    }
}
