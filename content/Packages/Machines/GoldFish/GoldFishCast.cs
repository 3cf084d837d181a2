/*
 * Turns the fish into moving figures made of limbs, and into still pictures for the reels.
 * Portraits is the table behind both: Build makes a plain and a gold figure from each row, and
 * Symbols draws the same limbs from Framed without motion. Build also makes the large goldfish and
 * the wave that crosses the screen. The scripts move limbs by name, so a limb and its tracks must
 * be renamed together.
 */
using Rovav.Content.Animation;
using Rovav.Content.Kit;

namespace Rovav.Content.Packages.Machines.GoldFish;

/// <summary>The fish that swim in their tiles, the goldfish beside the reels, and the wave between two games.</summary>
internal sealed class GoldFishCast() : Package("GoldFish")
{
    /// <summary>
    /// GoldFish uses this key to set the figure beside the reels and on its popups.
    /// </summary>
    public const string Queen = Keys + "queen";

    private const string Keys = "rovav__goldfish__animation__";

    /// <summary>
    /// Has no anim line of its own: Build puts one in front with the act's name, so these tracks
    /// serve ten figures. The closing quotes stand two columns further left, which leaves the
    /// tracks indented below that line. At .58 the body shrinks to a tenth of its width and is wide
    /// again at .66, which looks like a quick turn.
    /// </summary>
    private const string Frolic = """
          body.scale     0:1 .08:.92 .2:1.16~out .5:1.12 .58:.1,1.12 .66:1.14 .9:1.1 1:1
          body.move      0:0,0 .2:-6,-8 .36:5,4 .58:0,-10 .8:-4,3 1:0,0
          body.rotate    0:0 .2:12 .36:-9 .52:6 .8:-7 1:0
          tail.rotate    wave -15 15 7
          fins.scale     wave 1 1,1.1 5
          flipper.rotate wave -26 22 7
          mouth.scale    wave 1 1.15,1.5 4
          eye.scale      .3:1 .33:1,.1 .37:1
        """;

    /// <summary>
    /// The panels play swim and the popups play cheer. The waves make a whole number of swings in
    /// each loop, so the end meets the start without a jump.
    /// </summary>
    private const string Swimming = """
        anim swim 6 loop
          body.move      wave 0,-7 0,7 2
          body.rotate    wave -4 5 2 .25
          tail.scale     wave 1 .74,1.04 6
          tail.rotate    wave -6 6 3
          fins.scale     wave 1 1,1.07 4
          flipper.rotate wave -22 18 7
          mouth.scale    wave 1 1.05,1.35 3
          eye.scale      .6:1 .615:1,.1 .63:1
        anim cheer 1.8 loop
          body.move      wave 0,8 0,-16 2
          body.rotate    wave -8 12 2 .25
          tail.rotate    wave -16 16 4
          flipper.rotate wave -34 26 5
          mouth.scale    wave 1 1.2,1.7 2
          crown.move     wave 0,0 -3,-10 2 .1
        """;

    // The wave hides the screen from .55 to .66 of the time, and the game changes at .625.
    private const string Surge = """
        anim zhuanchang 4
          sea.scale      0:2 1:2
          sea.move       0:2100,0 .2:2000,0 .54:90,0~linear .67:-90,0~linear 1:-2200,0~linear
          body.move      0:1000,40 .3:420,-50~linear .62:0,10~linear 1:-1300,-40~linear
          body.rotate    wave -7 9 4
          tail.rotate    wave -16 16 10
          flipper.rotate wave -30 24 10
          shoal0.move    0:950,-190 1:-1500,-130~linear
          shoal1.move    0:1150,210 1:-1300,150~linear
          shoal2.move    0:1700,-120 1:-1100,-230~linear
          shoal3.move    0:2000,130 1:-1000,240~linear
          shoal0.rotate  wave -9 9 7
          shoal1.rotate  wave 9 -9 6
          shoal2.rotate  wave -9 9 8
          shoal3.rotate  wave 9 -9 7
        """;

    /// <summary>
    /// The wild and the high symbols: each one's figure, its act and its twin's, the fish and its water.
    /// </summary>
    private static readonly (string Figure, string Act, string GoldAct, Fish Fish, Material Water)[] Portraits =
    [
        ("jinyu", "jingyu_win", "jjj_jingyu_win", Fish.Goldfish, Material.Violet),
        ("hongyu", "hongyu", "jjjhongyu", Fish.Red, Material.Aqua),
        ("zy", "zy", "jjjzy", Fish.Purple, Material.Emerald),
        ("lany", "lanyu", "jjjlanyu", Fish.Blue, Material.Rose),
        ("ly", "ly", "jjjly", Fish.Green, Material.Sapphire),
    ];

    protected override bool HasAnimationTable => false;

    /// <summary>The wild, and then the four high symbols.</summary>
    public static MachineSymbol[] Symbols(bool isGold) =>
    [
        .. Portraits.Select(portrait => new MachineSymbol((canvas, _, cell) => Puppet.DrawStill(
            canvas, cell, GoldFishLook.Cells.CellHeight, Framed(portrait.Fish, portrait.Water, isGold)))),
    ];

    protected override void Build()
    {
        foreach (var (figure, act, goldAct, fish, water) in Portraits)
        {
            // The plain and the gold figure move alike and differ in the name of the act and in
            // their limbs.
            Character(Keys + figure, $"anim {act} 2.9\n{Frolic}", Framed(fish, water, isGold: false));
            Character(Keys + figure + "_gold", $"anim {goldAct} 2.9\n{Frolic}", Framed(fish, water, isGold: true));
        }
        Character(Queen, Swimming, [.. Fish.Goldfish.Limbs().Select(limb => limb.Placed(1.6f, 0, 0))]);

        // Surge shows the sea at twice its size, so these 1232 by 418 cover 2464 by 836.
        var (sea, room) = (Shapes.Box(0, 0, 1232, 418), Shapes.Box(0, 0, 190, 160));
        // Limbs are listed from back to front: water, shoal, goldfish. Skip(1) leaves out the
        // wild, since the goldfish itself leads the way. The other four become shoal0 to shoal3,
        // the names used in Surge, so another portrait would need tracks there.
        Character(
            Keys + "zc",
            Surge,
            [
                new Limb("sea", sea, canvas => DrawWave(canvas, sea)),
                .. Portraits.Skip(1).Select((portrait, index) =>
                    new Limb($"shoal{index}", room, canvas => portrait.Fish.Still.Draw(canvas, room))),
                .. Fish.Goldfish.Limbs().Select(limb => limb.Placed(2.4f, 0, 0)),
            ]);
    }

    /// <summary>
    /// Returns the limbs from back to front: tile, fish, word. Frolic has no tracks for the tile
    /// and the word, so they stand still while the fish moves.
    /// </summary>
    private static Limb[] Framed(Fish fish, Material water, bool isGold)
    {
        var theme = GoldFishLook.Base;
        // Leaves 4 free on each side of the cell: 158 by 132 for a cell of 166 by 140.
        var tile = Shapes.Box(0, 0, GoldFishLook.Cells.CellWidth - 8, GoldFishLook.Cells.CellHeight - 8);
        // The lower edge is at 43 + 18 = 61, inside the tile, which ends at 66. The fish moves up
        // by 5 when the word is there.
        var word = Shapes.Box(0, 43, 124, 36);

        // On a gold reel every cell has the word already.
        bool hasWord = fish.HasCrown && !isGold;
        Limb[] wild = [new("word", word, canvas => theme.LoudWords(Material.Ruby).DrawByInk(canvas, "WILD", word))];
        // A golden edge marks the crowned fish and every tile of a gold reel; other tiles have one
        // of nacre. On a gold reel amber also replaces the portrait's own water.
        return
        [
            new Limb("tile", tile, canvas => Plaque.Draw(
                canvas, tile, theme.Cabinet.Cut, isGold || fish.HasCrown ? Material.Gold : Reef.Nacre, 5, () =>
                {
                    Plaque.FillWithRays(canvas, tile, isGold ? Material.Amber : water);
                    Reef.DrawBubble(canvas, new SKPoint(-60, -40), 7);
                    Reef.DrawBubble(canvas, new SKPoint(-48, -52), 4);
                })),
            .. (isGold ? fish.Gilded : fish).Limbs().Select(limb => limb.Placed(.88f, -4, hasWord ? -5 : 0)),
            .. hasWord ? wild : [],
        ];
    }

    /// <summary>Half as large as in the game: a wall of water with a crest of foam on both sides.</summary>
    private static void DrawWave(SKCanvas canvas, SKRect box)
    {
        // The fixed seed gives the same wave at each drawing. Bubbles and foam draw from it in
        // turn, so another number of bubbles changes the foam too.
        var random = new Random(2);
        // 54 heights make 53 steps of about 7.9 and include both the top and the bottom edge.
        float[] heights = [.. Enumerable.Range(0, 54).Select(step => box.Top + step * box.Height / 53)];
        using var water = Paints.VerticalGradient(
            box.Top, box.Bottom, SKColor.Parse("#68f0ec"), SKColor.Parse("#18b0e8"), SKColor.Parse("#0c58c0"),
            SKColor.Parse("#083890"));
        // Goes down the right front and back up the left one. Without Reverse the outline would
        // cross itself.
        using var wall = Shapes.Polygon([.. Front(1, 0), .. Front(-1, 0).Reverse()]);
        canvas.DrawPath(wall, water);
        foreach (int side in (int[])[-1, 1])
        {
            // Swells follow the crest, the fainter the farther behind it.
            for (int swell = 1; swell < 7; swell++)
            {
                // The bands start 62 apart and get thinner towards the middle, from 27 for the
                // first to 12 for the sixth.
                using var hollow = Shapes.Polygon(
                    [.. Front(side, swell * 62), .. Front(side, swell * 62 + 30 - swell * 3).Reverse()]);
                // The strength falls from .365 to .09 and stays above zero for all six swells.
                using var light = Paints.Fill(SKColor.Parse("#c8ffff").Fade(.42f - swell * .055f));
                canvas.DrawPath(hollow, light);
            }
        }
        for (int i = 0; i < 46; i++)
        {
            // A centre lies at most 486 from the middle, so even a bubble of radius 22 ends at
            // 508, short of the front, which comes no nearer than 537.
            var center = new SKPoint((random.NextSingle() - .5f) * (box.Width - 260),
                box.Top + random.NextSingle() * box.Height);
            // The product of two random numbers below 1 is mostly small, so large bubbles are
            // rare.
            Reef.DrawBubble(canvas, center, 5 + 17 * random.NextSingle() * random.NextSingle());
        }
        // Each layer is lighter, smaller and further in than the one before, so the darker foam
        // still shows round the white.
        foreach (var (color, inset, size) in ((string, float, float)[])[("#58c8ec", -6, 25), ("#b8f0fc", 2, 22),
            ("#ffffff", 12, 17)])
        {
            using var foam = Paints.Fill(SKColor.Parse(color));
            foreach (var place in Front(1, inset).Concat(Front(-1, inset)))
            {
                canvas.DrawCircle(place, size * (.6f + .6f * random.NextSingle()), foam);
            }
        }

        // The sines shift the front by up to 16 + 7 = 23. A larger inset moves it towards the
        // middle and a negative one outwards; side mirrors it.
        IEnumerable<SKPoint> Front(int side, float inset) => heights.Select(y => new SKPoint(
            side * (box.Right - 56 - inset + 16 * MathF.Sin(y / 44) + 7 * MathF.Sin(y / 15)), y));
    }
}
