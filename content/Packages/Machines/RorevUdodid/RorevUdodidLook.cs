/*
 * Defines how the machine looks: three themes, the reel symbols and the face for its icon. Free
 * and Super are copies of Base that replace the cabinet and the background, so a change to the
 * letters or the ranks of Base reaches them too. Both paint their background through Vault, which
 * expects its lights as "#rrggbb", because it puts an alpha in front: "#ffe080" becomes
 * "#50ffe080". The symbols take the theme when they are drawn, which lets one ReelSet serve all
 * the themes.
 */
using Rovav.Content.Animation;
using Rovav.Content.Art;
using Rovav.Content.Kit;
using Rovav.Content.Packages.Icon;
using static Rovav.Content.Packages.Machines.MachineSymbol;

namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>Piggy Rush: the pink door of a vault, in the square of a town where everybody saves.</summary>
internal static class RorevUdodidLook
{
    /// <summary>
    /// Static fields are set in the order in which they stand. Base uses this door, and Free, Super
    /// and Face use Base, so none of them may move above what it needs, or it would find null
    /// there.
    /// </summary>
    public static readonly VaultDoor PinkDoor =
        new(Material.Rose.Darker(-.04f), Material.Sapphire) { Reels = ("#071642", "#16449c") };

    /// <summary>
    /// The background is a function that runs when a scenery is given to it. Its steps paint over
    /// each other, from the sky at the back to the vignette in front.
    /// </summary>
    public static readonly MachineTheme Base = new()
    {
        Title = "PIGGY RUSH",
        Letters = new Lettering(
            Fonts.TitanOne,
            new SolidStyle(Material.PolishedGold) { Rim = Material.Rose, RimWidth = 8, OutlineWidth = 5, Depth = 9 })
        {
            Spacing = .12f,
        },
        WordFont = Fonts.TitanOne,
        Ranks = new RankStyle(Fonts.TitanOne, Material.Pearl)
        {
            Faces = new Dictionary<string, Material>
            {
                ["A"] = Material.Amber,
                ["K"] = Material.Violet,
                ["Q"] = Material.Emerald,
                ["J"] = Material.Aqua,
            },
            Style = new(Material.Pearl) { RimWidth = 4, Bevel = 12, Gloss = .3f, Depth = 5 },
        },
        Cabinet = PinkDoor,
        Background = scenery => scenery
            .Sky("#1c9cec", "#58c8f8", "#b4ecfc", "#ffe4ec", "#ffc4dc")
            .Shafts(.88f, -.1f, "#50fff8d0", angle: 115)
            .Cloud(.13f, .34f, .16f, "#ffffff", "#ffc8e4").Cloud(.88f, .24f, .14f, "#ffffff", "#ffc8e4")
            .Cloud(.5f, .14f, .2f, "#ffffff", "#ffc8e4")
            .Blurred(2, far => far.Skyline(.76f, .36f, 5, "#b8a0e8", "#f8b8dc", "#fff8d8"))
            .Haze(.74f, .1f, "#90ffffff")
            .Hills(.74f, .03f, 3, "#8ce05c", "#1c8c40")
            .Thing(Treasure.Bank(Material.Rose, 4), .875f, .8f, .24f, "#18ffe0f0")
            .Thing("deciduous-tree", .095f, .79f, .26f).Thing("deciduous-tree", .95f, .82f, .24f)
            .Paint((canvas, screen) => Heaps(canvas, screen, .1f))
            .Vignette("#40401060"),
    };

    /// <summary>Inside the vault.</summary>
    public static readonly MachineTheme Free = Base with
    {
        Cabinet = PinkDoor with { Field = Material.Rose.Darker(.1f), Reels = ("#2c0420", "#84124c") },
        Background = scenery => Vault(scenery.Sky("#041c28", "#0a4c5c", "#083040"), Material.Aqua, "#ffe080"),
    };

    /// <summary>The innermost vault, which only the map leads to.</summary>
    public static readonly MachineTheme Super = Base with
    {
        Cabinet = new VaultDoor(Material.Violet, Material.Violet) { Reels = ("#10021e", "#40106c") },
        Background = scenery => Vault(scenery.Sky("#2c1000", "#7c4408", "#301400"), Material.Gold, "#ffb0f0"),
    };

    /// <summary>
    /// The order gives the ids: the pig 0, the wild 1, the burglar 2, bars and notes 3 and 4, the
    /// ranks 5 to 8, the golden pig 9 and the jackpots 10 to 13. RorevUdodid relies on these
    /// numbers, and its jackpots also on the order from grand to mini.
    /// </summary>
    public static readonly MachineSymbol[] ReelSet = WithPays(
        "RorevUdodid",
        Pig(Piggy.Pink, "#ff70c0"),
        new((canvas, theme, cell) => Limb.Still(Piggy.Cell, WildDoor.Limbs(theme)).Draw(canvas, cell),
            "Stands for every symbol but the pig."),
        new((canvas, theme, cell) => Limb.Still(Piggy.Cell, Burglar.Limbs(theme.Cabinet)).Draw(canvas, cell)),
        Portrait(Treasure.Bars, Material.Violet),
        Portrait(Motif.Icon("money-with-wings").Zoomed(.98f), Material.Aqua),
        Card("A"),
        Card("K"),
        Card("Q"),
        Card("J"),
        Pig(Material.Gold, "#ffc040"),
        Jackpot("grand", "crown"),
        Jackpot("major", "gem-stone"),
        Jackpot("minor", "money-bag"),
        Jackpot("mini", new Motif((canvas, box) => Treasure.DrawHeap(canvas, box.Shrink(12), 3))));

    /// <summary>
    /// The banker is drawn a little larger than his own bust, and the pig and the shut safe are the
    /// pictures that go with him.
    /// </summary>
    public static readonly MachineFace Face =
        new("RorevUdodid", Base, Banker.Bust.Zoomed(1.15f), Piggy.Still(Piggy.Pink), Treasure.ShutSafe.Zoomed(1.3f));

    /// <summary>
    /// The pink and the golden pig share the pose and differ only in skin and glow. The theme is
    /// ignored, so they look the same in every game.
    /// </summary>
    private static MachineSymbol Pig(Material skin, string glow) => new((canvas, _, cell) =>
    {
        // The glow goes first, to lie behind the pig. Its radius is half the cell's height.
        Rays.DrawGlow(canvas, cell.Center(), cell.Height / 2, SKColor.Parse(glow));
        Piggy.Still(skin).Draw(canvas, cell);
    });

    /// <summary>The typeface is so fat that its ranks would outweigh the pictures at their usual size.</summary>
    private static MachineSymbol Card(string rank) => new((canvas, theme, _) =>
        theme.Ranks.LettersOf(rank).DrawByInk(canvas, rank, Shapes.Box(90, 88, 128, 108)));

    /// <summary>
    /// The tier's name is used twice, in capitals as the label and as it stands to look up the
    /// colour, so it has to be one that JackpotPlate knows.
    /// </summary>
    private static MachineSymbol Jackpot(string tier, Motif picture) =>
        Special(new SpecialSymbol(tier.ToUpperInvariant(), picture.Zoomed(.86f), JackpotPlate.ColorOf(tier)), "");

    /// <summary>Walls of deposit boxes behind drifts of coins.</summary>
    private static void Vault(Scenery dark, Material steel, string lights) => dark
        .Blurred(1.5f, wall => wall.Paint((canvas, screen) =>
        {
            // The wall is 18 doors wide and 10 high over the whole screen, whatever its size.
            foreach (var door in screen.Split(18, 10))
            {
                // Taking 3 off each side leaves a gap of 6 between neighbours, through which the
                // dark sky shows as a joint.
                Piece.Draw(canvas, door.Shrink(3), steel.Darker(.3f), 4, 7);
                Piece.DrawBall(canvas, door.Center(), 7, Material.Gold.Darker(.1f));
            }
        }))
        .Shafts(.5f, -.3f, "#50" + lights[1..], spread: 150)
        .Vignette("#b0000000")
        .Glow(.86f, .8f, .4f, "#a0ffc040").Glow(.13f, .8f, .4f, "#a0ffc040")
        .Thing(Treasure.Bars, .86f, .7f, .22f)
        .Paint((canvas, screen) => Heaps(canvas, screen, .26f))
        .Bokeh(36, 4, lights, "#ffd060");

    /// <summary>
    /// The height is a share of the screen's height. The places are reckoned from 0 and not from
    /// the screen's edges, so the screen has to start at 0, 0.
    /// </summary>
    private static void Heaps(SKCanvas canvas, SKRect screen, float height)
    {
        // The outer heaps come first, so the inner ones overlap them.
        foreach (float x in (float[])[.04f, .96f, .14f, .86f])
        {
            // Taking off half the height puts the foot of each heap at .88 of the screen, however
            // tall it is: .26 is centred at .75 and .1 at .83.
            var heap = Shapes.Box(screen.Width * x, screen.Height * (.88f - height / 2), screen.Height * height * 1.7f,
                screen.Height * height);
            // The vaults ask for .26 and get 8 rows; the town square asks for .1 and gets 4.
            Treasure.DrawHeap(canvas, heap, height > .2f ? 8 : 4);
        }
    }
}
