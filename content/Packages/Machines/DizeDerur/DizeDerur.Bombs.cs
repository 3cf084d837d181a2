/*
 * Builds the pictures and clips of the bombs for each block of cells that they can fill, and the
 * holes with prizes beneath them. BuildBombs runs through the sizes: BuildBomb gives one picture
 * to two scripts, for the burning bomb and for its end, and BuildRewards draws the holes. They
 * share SizeOf, so picture, fuse, blast and hole fit one another. BuildDetonator adds the knob and
 * the sign for crates that wait. In the scripts, keys are shares of the clip's length and y grows
 * downwards.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DizeDerur.DizeDerurLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DizeDerur;

// Bombs of every size, and what they hide.
internal sealed partial class DizeDerur
{
    private const string Respin = Prefix + "base__respin__";

    /// <summary>By the cells of a bomb: the jackpots that its strip can show.</summary>
    private static readonly Dictionary<int, string[]> Tiers = new()
    {
        [4] = ["mini", "minor"],
        [6] = ["mini", "minor"],
        [8] = ["mini", "minor"],
        [9] = ["mini", "minor"],
        [10] = ["mini", "minor", "major"],
        [12] = ["minor", "major"],
        [15] = ["major", "grand"],
    };

    private void BuildBombs()
    {
        for (int rows = 1; rows <= Layout.Rows; rows++)
        {
            // A single row has just the bomb of one cell; from two rows on, a block can have any
            // number of columns. Three rows and five columns would give 1 + 2 * 5 = 11 sizes.
            for (int columns = 1; columns <= (rows == 1 ? 1 : Layout.Columns); columns++)
            {
                BuildBomb(rows, columns);
                BuildRewards(rows, columns);
            }
        }
        BuildDetonator();

        // The client scales it for each bomb's size, and the holes are 300 or more of its units wide.
        Prefab(Label("gold_text", "0", 300, 150, TextStyle.Gold.At(130)).Untouchable());
    }

    /// <summary>
    /// Columns have a gap between them and rows have none: three columns are three cells and two
    /// gaps wide.
    /// </summary>
    private static SKSize SizeOf(int rows, int columns) =>
        new(columns * Layout.CellWidth + (columns - 1) * Layout.Gap, rows * Layout.CellHeight);

    private void BuildBomb(int rows, int columns)
    {
        string name = $"zhadan_{rows}x{columns}_";
        var size = SizeOf(rows, columns);
        var picture = Sprite(Texture($"bomb_{rows}x{columns}"), size.Width, size.Height, canvas =>
            Explosives.Draw(canvas, SKRect.Create(size), rows, columns, Stencil));
        // Each string pairs a clip's name with the anim that it plays. All burning scripts hold
        // land and flash, but just the bomb of one cell gives them names. The board's picture is
        // added on the same condition as its parts in BoomClip, so change the two together.
        Figure($"{Prefix}animation__bomb_{rows}x{columns}",
        [
            .. Acts(BurningClips(rows, columns), [("bomb", picture)], [
                $"{name}chuxian:appear", $"{name}loop:burn", $"{name}xiaoshi:vanish",
                .. rows * columns == 1 ? [$"{name}appear:land", $"{name}win:flash"] : (string[])[],
            ]),
            .. Acts(
                BoomClip(rows, columns),
                [("bomb", picture), .. BlastPictures, .. columns > 1 ? [("board", Plank)] : ((string, Sprite)[])[]],
                $"{name}boom:boom"),
        ]);
    }

    /// <summary>The tips of the fuses, from the bomb's middle.</summary>
    private static (float X, float Y) FuseOf(int rows, int columns) =>
        rows * columns == 1 ? (34, -58) : (8, 6 - SizeOf(rows, columns).Height / 2);

    /// <summary>
    /// The shine is the bomb's own picture, added as light over the body. Its scale keys repeat the
    /// body's, so that the light keeps the bomb's size; change them in pairs.
    /// </summary>
    private static string BurningClips(int rows, int columns)
    {
        var (x, y) = FuseOf(rows, columns);
        return $"""
            part body  bomb
            part shine bomb add
            part spark glow add @{x},{y}
            part star  sparkle add @{x},{y}
            anim appear .5
              body.scale  0:.3 .4:1.14~out .7:.96 1:1
              body.alpha  0:0 .15:1
              shine.scale 0:.3 .4:1.14~out .7:.96 1:1
              shine.alpha 0:0 .3:.7 1:0
              star.scale  .3:0 .6:1.4 1:.7
              star.tint   0:#ffe0a0 .5:#ff9030 1:#ffe0a0
            anim land .5                       // in place of the symbol, so never out of sight
              body.scale  0:1.3 .24:.9,1.06~in .46:1.1,.93~out .7:.97,1.02 1:1
              shine.scale 0:1.3 .24:.9,1.06~in .46:1.1,.93~out .7:.97,1.02 1:1
              shine.alpha 0:0 .24:.7 .8:0
              star.scale  0:.7 .5:1.5~out 1:.7
              star.tint   0:#ffe0a0 .5:#ff9030 1:#ffe0a0
            anim burn .9 loop                  // many burn at once, so there is little in it
              body.scale  0:1 .5:1.025 1:1
              star.scale  0:.7 .2:1.2 .4:.8 .6:1.3 .8:.7 1:.7
              star.rotate 0:0 1:180~linear
              star.tint   0:#ffe0a0 .5:#ff9030 1:#ffe0a0
            anim flash 1
              body.scale  0:1 .12:1.14~out .25:1 .5:1 .62:1.14~out .75:1 1:1
              body.rotate 0:0 .1:-6 .2:6 .3:0 .6:-6 .7:6 .8:0 1:0
              shine.scale 0:1 .12:1.14~out .25:1 .5:1 .62:1.14~out .75:1 1:1
              shine.alpha 0:0 .12:.7 .3:0 .5:0 .62:.7 .8:0
              spark.scale 0:.2 .12:.5 .4:.2 .62:.5 1:.2
              star.scale  0:.8 .12:1.8 .4:.8 .62:1.8 1:.8
              star.tint   0:#ffe0a0 .5:#ff9030 1:#ffe0a0
              spark.tint  0:#ff8020 1:#ff8020
            anim vanish .5
              body.scale  0:1 .3:1.08~out 1:.5~in
              body.alpha  0:1 .5:1 1:0
              shine.scale 0:1 .3:1.08~out 1:.5~in
              shine.alpha 0:0 .6:.9 1:0
            """;
    }

    /// <summary>A bomb of several columns lies in a crate, whose boards fly off when it explodes.</summary>
    private static string BoomClip(int rows, int columns)
    {
        var size = SizeOf(rows, columns);
        var (x, y) = FuseOf(rows, columns);
        // One cell gets 7 balls, a crate of two by three gets 12, and from ten cells on it is 16.
        // The blast starts at .26, before the body goes at .31, so there is no empty moment
        // between them.
        var blast = new Blast(size, 6 + Math.Min(rows * columns, 10), .26f);
        // The boards pop up from .29 to .3, just before the body vanishes, so the crate seems to
        // break into them. For a block of one column both texts are empty.
        var (boards, flight) = columns == 1 ? ("", "") : ($"""
            part board1 board @{-size.Width / 4},0
            part board2 board @{size.Width / 4},0
            part board3 board
            """, """
              board1.scale  0:0 .29:0 .3:1 .8:1 .9:0
              board2.scale  0:0 .29:0 .3:1 .8:1 .9:0
              board3.scale  0:0 .29:0 .3:1 .8:1 .9:0
              board1.move   .3:0,0 .55:-110,-120~out .9:-190,260~in
              board2.move   .3:0,0 .55:120,-100~out .9:200,260~in
              board3.move   .3:0,0 .55:20,-190~out .9:30,240~in
              board1.rotate .3:0 .9:-320~linear
              board2.rotate .3:0 .9:280~linear
              board3.rotate .3:0 .9:200~linear
            """);
        // The blast's parts must stand before the anim line and its tracks after it, where they
        // belong to boom.
        return $"""
            part body  bomb
            part shine bomb add
            part star  sparkle add @{x},{y}
            {blast.Parts}
            {boards}
            anim boom 1.2
              body.scale  0:1 .08:.94 .2:1.08 .3:1.16~out .31:0 1:0
              body.rotate 0:0 .06:-3 .12:3 .18:-3 .24:3 .3:0
              shine.scale 0:1 .08:.94 .2:1.08 .3:1.16~out .31:0 1:0
              shine.alpha 0:0 .3:.9
              star.scale  0:1 .3:2.4 .31:0 1:0
              star.tint   0:#ffe0a0 1:#ffe0a0
            {blast.Tracks}
            {flight}
            """;
    }

    /// <summary>
    /// The names are those that Blast.Parts asks for. Bombs of all sizes and the large explosion
    /// use the same texture names, so these drawings must not depend on a bomb's size.
    /// </summary>
    private (string Name, Sprite Picture)[] BlastPictures =>
    [
        ("fire", Sprite(Texture("blast"), Blast.BallSize, Blast.BallSize, canvas =>
            Vapour.DrawBlast(canvas, SKRect.Create(Blast.BallSize, Blast.BallSize), Material.Fire, 90))),
        ("spark", Sprite(Texture("spark"), 150, 24, canvas => Blast.DrawSpark(canvas, SKRect.Create(150, 24)))),
    ];

    private Sprite Plank =>
        Sprite(Texture("plank"), 110, 30, canvas => Piece.Draw(canvas, SKRect.Create(4, 4, 102, 22), Material.Wood, 4));

    private void BuildRewards(int rows, int columns)
    {
        var size = SizeOf(rows, columns);
        var box = SKRect.Create(size);
        string key = $"{Respin}{rows}x{columns}_";
        Sprite(key + "coin", size.Width, size.Height,
            canvas => Explosives.DrawHole(canvas, box, Material.Amber.Darker(.1f)));
        // Blocks of one column get no jackpots and skip the lookup. A wider block must have its
        // number of cells in Tiers, or the lookup throws; two by three and three by two share the
        // key 6.
        foreach (string tier in columns == 1 ? [] : Tiers[rows * columns])
        {
            var color = JackpotPlate.ColorOf(tier);
            Sprite(key + tier, size.Width, size.Height, canvas =>
            {
                Explosives.DrawHole(canvas, box, color);
                Theme.LoudWords(color.Darker(.2f))
                    .DrawByInk(canvas, tier.ToUpperInvariant(),
                        Shapes.Box(box.MidX, box.MidY, box.Width * .7f, Math.Min(box.Height * .42f, box.Width * .26f)));
            });
        }
    }

    /// <summary>The red knob on a crate that waits for the player.</summary>
    private void BuildDetonator()
    {
        // This node is clear and only takes the press; the knob that the player sees is the figure
        // below.
        Prefab(Node("press_btn", 100, 100).Has<Image>(area => area.Color = Color.Clear)
            .Has<Engine.Button>(button => button.ShrinksWhenPressed = false));
        var knob = Sprite(Texture("knob"), 170, 170, canvas =>
        {
            var center = new SKPoint(85, 85);
            Medallion.Draw(canvas, center, 78, Material.Brass, Material.Iron);
            Piece.DrawBall(canvas, center, 58, Material.Ruby);
            Theme.PlainWords.Draw(canvas, "PRESS", Shapes.Box(85, 82, 92, 26));
        });
        // One pulsing clip serves all crates under a name for each size, such as
        // pressplay_2x3_loop2.
        Figure(Prefix + "animation__press", Acts(
            """
            part ring glow add
            part knob knob
            anim wait 1 loop
              ring.scale 0:.7 1:1.6~out
              ring.alpha 0:1 1:0
              knob.scale 0:1 .3:1.12~out .5:.94 .7:1.04 1:1
            """,
            [("knob", knob)],
            [.. AllCrates().Select(crate => $"pressplay_{crate.Rows}x{crate.Columns}_loop2:wait")]));
        // The extra height lifts the sign above the sprite's middle: that middle lies at 30 +
        // CounterRise + 10 from the top and the sign's at 40, so the sign sits CounterRise higher,
        // level with the boards of the counters.
        Sprite(Respin + "respin_start_panel", 350, 60 + 2 * (CounterRise + 10), canvas =>
        {
            var box = SKRect.Create(10, 10, 330, 60);
            Theme.Cabinet.DrawSign(canvas, box);
            Theme.PlainWords.Draw(canvas, "PRESS THE CRATE!", SKRect.Inflate(box, -30, -17));
        });
    }

    /// <summary>
    /// The second argument of Range is a count: with three rows, Range(2, 2) gives 2 and 3.
    /// </summary>
    private static IEnumerable<(int Rows, int Columns)> AllCrates() =>
        from rows in Enumerable.Range(2, Layout.Rows - 1)
        from columns in Enumerable.Range(2, Layout.Columns - 1)
        select (rows, columns);
}
