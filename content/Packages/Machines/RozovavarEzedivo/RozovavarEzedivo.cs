/*
 * Puts the whole machine together: symbols and their acts, the two game panels, the bars and
 * popups, the reel strips, the jackpot scenes and the pay table. Build is the entry point and
 * calls the builders in the other parts of the class, while BuildSymbols turns ReelSet into
 * pictures and names the acts that show them. A symbol's position in ReelSet is its id, and the
 * strips, pay table slices and act lists depend on that order. The moving figures come from
 * RozovavarEzedivoCast and are found here by their key.
 */
using Rovav.Content.Kit;
using Rovav.Content.Packages.Machines.Stars;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.RozovavarEzedivo.RozovavarEzedivoLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

/// <summary>
/// Tinsel Stars. The jackpots hang left of the reels; on the right Santa waves, below a tree with ten baubles.
/// </summary>
internal sealed partial class RozovavarEzedivo() : MachinePackageV2("RozovavarEzedivo", Base)
{
    private const string Keys = "rovav__rozovavarezedivo__";
    private const string Figures = Keys + "animation__";
    /// <summary>
    /// Bounds of the groups in ReelSet: 0 to 3 are the specials, 4 to 8 the stars in the order of
    /// GameNames, 9 to 12 the portraits and from 13 on the letters. Inserting a symbol means moving
    /// the bounds after it.
    /// </summary>
    private const int FirstStar = 4;
    private const int FirstHigh = 9;
    private const int FirstRank = 13;

    /// <summary>What the game calls each mini game.</summary>
    private static readonly string[] GameNames = ["1x", "2x", "3x", "5x", "235x"];

    private Sprite Flake => Sprite(
        Texture("flake"),
        20,
        20,
        canvas => Ornament.Paint(canvas, "snowflake-2", SKRect.Create(20, 20), SKColors.White));

    protected override void Build()
    {
        BuildSymbols();
        var superGame = Sprite(
            Texture("super_background"),
            Cells.Screen.Width,
            Cells.Screen.Height,
            canvas => DrawSuperGame(new Scenery(canvas, Cells.Screen)));
        // The two panels share one look for the cells; the free one also carries the super game's
        // background, which starts hidden.
        var playBar =
            PlayBar(Game("normal_panel", Base), Game("free_panel", Free, Picture("superbg", superGame).Hidden()));
        playBar.Name = "PlayBar1280";
        // Flames, tree, workshop, mini games and star bar are siblings in this order, and the game
        // finds most parts by such places, so add new ones with care. The workshop comes before
        // the mini games that play in front of it.
        playBar.Part("Base_Plane").With(
            Node("TopObject").With(FlameJackpots(), Marks(), Workshop(), MiniGames(), StarBar()).Untouchable());
        Scene(playBar, [], [.. Popups(), .. Effects()]);
        // Both sets of reels have to be present in the facts; a missing entry stops the build
        // here.
        Json(
            Keys + "rotation",
            new { normal = Strips(Facts.Data["reels"]!), free = Strips(Facts.Data["boards"]!["super"]!["reels"]!) });
        JackpotMoments(
            new JackpotMatter("wrapped-gift", "#ff9060", JackpotFlow.Falling)
            {
                Guests = (Folk.Bust(Folk.Santa()), Folk.Bust(Folk.Reindeer())),
            },
            isPortrait: false,
            StarJackpots.Names("FLAMES", Multipliers));

        var pages = new StarPages(Facts, Theme, ReelSet, [.. Classics.Plain]);
        // The slices cover ReelSet by its group bounds; the stars between 4 and 8 have no slice of
        // their own here.
        PayTable(
            isPortrait: false,
            Keys + "paytable__di",
            Keys + "paytable__{0:00}",
            drop: -15,
            [
                Page("SPECIALS", ReelSet[3], ReelSet[2], ReelSet[1], ReelSet[0]),
                Page("SANTA AND FRIENDS", ReelSet[FirstHigh..FirstRank]),
                Page("LETTERS", ReelSet[FirstRank..]),
                .. pages.All,
                LinesPage("LINES", Cells),
            ]);
    }

    /// <summary>What passes by on each reel: the server's symbols in a mixed order, a window at a time.</summary>
    private static int[][][] Strips(System.Text.Json.Nodes.JsonNode reels) =>
    [
        .. reels.AsArray().Select((reel, column) =>
        {
            // Each stack is written as an id and a count separated by a colon or a slash. "4:2
            // 0:1" becomes 4, 4, 0; anything after a second separator is ignored.
            int[] ids =
            [
                .. ((string)reel!).Split(' ').Select(stack => stack.Split(':', '/'))
                    .SelectMany(stack => Enumerable.Repeat(int.Parse(stack[0], null), int.Parse(stack[1], null))),
            ];
            // Seeded with the column, so a reel gets the same mix at every build and the reels
            // differ from each other.
            new Random(column).Shuffle(ids);
            // Keeps whole windows with at most one scatter, id 0. With four rows, ten ids would
            // give two windows and the last two ids would be dropped.
            return ids.Chunk(Cells.Rows).Where(
                window => window.Length == Cells.Rows && window.Count(id => id == 0) < 2).ToArray();
        }),
    ];

    private void BuildSymbols()
    {
        var main = Symbols(Keys + "symbol__{0:00}", Cells, ReelSet);
        Figure(
            Figures + "sds",
            new Act("scatter_win", "held/swell", main[0]),
            new Act("scatter_ld", "held/appear", main[0]),
            new Act("sactter_xh", "held/loop", main[0]));
        // One figure serves the symbols 1 and 2; the act names ending in 2 show the second.
        Figure(
            Figures + "rapid",
            new Act("huo_appear", "held/appear", main[1]),
            new Act("huo_win", "held/swell", main[1]),
            new Act("huo_appear2", "held/appear", main[2]),
            new Act("huo_win2", "held/swell", main[2]));
        Figure(Figures + "lihe", new Act("lihe", "held/swell", main[3]));
        // Zip stops after the five names, so the pictures after the stars are left out. Each star
        // yields two acts, such as cla_1x_appear and cla_1x_win.
        Figure(Figures + "star",
        [
            .. GameNames.Zip(main[FirstStar..]).SelectMany(star =>
                (Act[])[new($"cla_{star.First}_appear", "held/appear", star.Second),
                    new($"cla_{star.First}_win", "held/win", star.Second)]),
        ]);
        Figure(
            Figures + "dipeilv",
            [.. ((string[])["a", "k", "q", "j", "10", "9"])
                .Zip(main[FirstRank..], (name, picture) => new Act(name, "picture/sway", picture))]);

        // The ids begin at 1 here. The last multiplier is left out because its game has no wild of
        // its own.
        var mini = Symbols(
            Keys + "symbol__small__{0:00}", MiniCells, [.. Multipliers[..^1].Select((words, game) =>
                Classics.Wild(game, words)), .. Classics.Plain], firstId: 1);
        // Has to follow the order of the small symbols above, first the wilds and then the plain
        // ones, because names and pictures are paired by position alone.
        string[] miniNames = [.. GameNames[..^1], "7_1", "7_2", "bar_3", "bar_2", "bar_1"];
        Figure(
            Figures + "xiaolaohuji_item",
            [.. miniNames.Zip(mini, (name, picture) => new Act(name, "held/loop", picture))]);

        // The game enlarges the frame of a winning symbol by 1.8.
        const string lights = """
            part frame  symbol
            part shine  symbol add
            anim cell 1 loop
              frame.scale 0:.556
              shine.scale 0:.556
              shine.alpha wave 0 .7 1
            anim plate .33 loop
              shine.alpha wave 0 1 1
            """;
        // Both kinds of lights use the same script. Its scale of .556 is 1 / 1.8, so after the
        // game's enlargement the frame is back at about its drawn size.
        Figure(Figures + "jiangchi_zhong",
        [
            // Around a cell they hang in the gap to the next one, where they leave the word at the symbol's foot free.
            .. Acts(lights, [("symbol", FairyLights("cell", Cells.CellWidth + 12, Cells.CellHeight + 12))],
                "zhongxian:cell"),
            .. Acts(
                lights, [("symbol", FairyLights("plate", PlateWidth + 22, PlateHeight + 22))], "yingqiankuang_1:plate"),
        ]);
    }

    private Sprite FairyLights(string name, float width, float height) =>
        Sprite(Texture("lights_" + name), width + 24, height + 24, canvas =>
    {
        // The picture is 24 larger than the given size and the cord 4 smaller, which leaves 14 on
        // each side for the glow and the lamps. Around a jackpot plate, 270 wide, the picture is
        // 294 wide and the cord 266.
        using var cord = Shapes.RoundRectangle(SKRect.Create(14, 14, width - 4, height - 4), 14);
        Neon.Draw(canvas, cord, SKColor.Parse("#ffd060"), 2);
        Garland.DrawLamps(canvas, cord, 4, 28, Material.Ruby, Material.Emerald, Material.Gold, Material.Aqua);
    });

    /// <summary>
    /// The snow comes after whatever the caller puts behind the reels, so it falls in front of the
    /// super background. Its name contains the panel's name and so differs between the two.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look, params GameObject[] behind) =>
        new(name, look, Cells, Actor("santa", RozovavarEzedivoCast.Santa, "greet").Scaled(.62f).At(440, -74))
        {
            Title = new(-490, 266, 236, 88),
            Behind = [.. behind, Weather(name + "_snow", Drifting(Flake, 1500, 560, 6)).At(0, 120)],
        };

    /// <summary>What the game copies over the screen for a moment.</summary>
    private IEnumerable<GameObject> Effects()
    {
        // At a rate of 30 and a life of .1 about three stars exist at once, which makes a short
        // trail behind whatever moves it. The two equal colours keep them from fading.
        var star = new ParticleData("star")
        {
            Sprite =
                Sprite(Texture("flying_star"), 90, 90, canvas => Winter.DrawTopStar(canvas, new SKPoint(45, 45), 28)),
            AddsLight = false,
            Rate = 30,
            Loops = true,
            Life = new(.1f, .1f),
            ColorOverLife = [Color.White, Color.White],
        };
        yield return Weather("fei_shouji", Glitter(90, 90, 40), star);
        yield return Weather("shengdanshu_shouji", Burst("#ffd060", 30));
        // The sleigh goes into the first child. The whole takes every touch while the game changes.
        yield return Node("zc").Stretch().Has<Image>(image => image.Color = Color.Clear).With(
            Node("way"), Weather("blizzard", Glitter(1400, 700, 60)));
    }
}
