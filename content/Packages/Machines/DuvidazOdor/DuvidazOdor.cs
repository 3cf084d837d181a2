/*
 * Puts the whole machine together. Build is the entry and calls the steps in turn: symbols and
 * figures first, then the two games with their screens and configurations, the jackpots, the
 * scenery, and last the panels, the strip and the pay table. The parts refer to each other by the
 * string keys made from Prefix, and to symbols by their position in ReelSet followed by Patterns.
 * Both games share the grid, the title's place and the figures, and differ in theme and acts.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Packages.Machines.DuvidazOdor.DuvidazOdorLook;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>Lion Parade. The lion dances in the street on the left of the gate, to the drum on its right.</summary>
internal sealed partial class DuvidazOdor() : MachinePackageV1("DuvidazOdor", Base)
{
    private const string Prefix = "rovav__duvidazodor__";
    private const string Figures = Prefix + "animation__";
    private const string LionKey = Figures + "lion";
    private const string RedLionKey = Figures + "red_lion";
    private const string DrummerKey = Figures + "drummer";
    /// <summary>
    /// The gate's board, the plates on it and the title above it are all measured from this height,
    /// so they move together.
    /// </summary>
    private const float JackpotsHeight = 62;

    /// <summary>
    /// Sits 50 above the board of the jackpots. BuildCounter measures from here to cover the title
    /// exactly.
    /// </summary>
    private static readonly Spot TitleSpot = new(0, Cells.Height / 2 + JackpotsHeight + 50, 330, 52);

    /// <summary>What the cells of a series show in place of the plain symbols.</summary>
    private static readonly string[] Patterns = ["knot", "lotus", "circling-fish", "asian-lantern"];

    /// <summary>
    /// From the highest down. Plates pairs this order with a list of widths, so both lists need the
    /// same length; Zip would silently drop the rest.
    /// </summary>
    private static readonly string[] Tiers = ["grand", "major", "maxi", "minor", "mini"];

    protected override void Build()
    {
        BuildSymbols();
        // Both lions get the same acts, so an act such as "leap" can be asked of either.
        Character(LionKey, Lion.DanceActs, Lion.Golden.Limbs);
        Character(RedLionKey, Lion.DanceActs, Lion.Red.Limbs);
        Character(DrummerKey, Drummer.Acts, Drummer.Limbs);
        Character(Figures + "lion_show", LionShow.Acts, LionShow.LimbsIn(Theme));
        MachineGame[] games = [Game("normal", Base, "dance", "drum"), Game("free", Free, "leap", "roll")];
        Screens(games);
        // All ids there are: the 12 of ReelSet, 0 to 11, then the 4 patterns, 12 to 15.
        var ids = Enumerable.Range(0, ReelSet.Length + Patterns.Length);
        foreach (var game in games)
        {
            // The facts list what a column can show, but the configuration wants the opposite, so
            // the listed ids are taken away from all ids. If a column lists 0 to 11, the patterns
            // 12 to 15 are excluded. The free game has its own list, which is why the name is
            // checked.
            Configuration(game, new()
            {
                HasCells = true,
                JackpotsY = 0,
                Excluded = column =>
                    [.. ids.Except(Facts.SymbolsOn(game.Name == "free" ? "freeReels" : "reels", column))],
            });
        }
        Prefab(Jackpots(Theme, [.. Plates()]));
        JackpotMoments(
            new JackpotMatter("firecracker", "#ffc840") { Guests = (Lion.Golden.Face, Lion.Red.Face) },
            isPortrait: false, Tiers);
        BuildScenery();
        BuildEffects();
        BuildPanels();
        BuildWheel();
        BuildPayTable();
    }

    /// <summary>The jackpots hang on a board under the roof, the highest in the middle.</summary>
    private static IEnumerable<JackpotPlate> Plates()
    {
        // The widths add up to 780. Whatever the reels have beyond that is shared out as the gap,
        // half of it on each side of a plate, so a new width shifts all the plates after it.
        float[] widths = [176, 156, 156, 146, 146];
        float left = -Cells.Width / 2, gap = (Cells.Width - widths.Sum()) / widths.Length;
        // Goes from left to right in the order of Tiers, so the grand, the widest, comes first at
        // the left edge. Each plate is centred on the board and 10 lower than it, which leaves 5
        // above and below.
        foreach (var (tier, width) in Tiers.Zip(widths))
        {
            yield return new JackpotPlate(tier,
                new Spot(left + (width + gap) / 2, (Cells.Height + JackpotsHeight) / 2, width, JackpotsHeight - 10));
            left += width + gap;
        }
    }

    /// <summary>
    /// Makes a copy of the theme whose gate has a board for the jackpots; the shared themes stay
    /// without one. The cast fails for a theme whose cabinet is not a StreetGate.
    /// </summary>
    private static MachineGame Game(string name, MachineTheme look, string act, string beat) => new(
        name,
        look with { Cabinet = (StreetGate)look.Cabinet with { Board = JackpotsHeight } },
        Cells,
        Actor("lion", LionKey, act).Scaled(.72f).At(-534, -70),
        Actor("drummer", DrummerKey, beat).Scaled(.86f).At(534, -86))
    {
        Title = TitleSpot,
    };

    /// <summary>The respins' own place: a bridge over the river, by moonlight.</summary>
    private void BuildScenery()
    {
        var size = Cells.Screen;
        Sprite(Prefix + "base__respin_bg", size.Width, size.Height,
            canvas => Street.PaintRiver(new Scenery(canvas, size)));

        // Nothing of the bridge reaches the upper and the lower sixth of the screen.
        Sprite(Prefix + "base__bridge", 1600, 480,
            canvas => Street.DrawBridge(canvas, SKRect.Create(0, -120, 1600, 720)));
    }

    private void BuildSymbols()
    {
        // Not an interpolated string: the braces stay in the key and are filled with the id in two
        // digits, so symbol 7 ends in 07.
        const string key = Prefix + "symbol__{0:00}";
        var pictures = Symbols(key, Cells, ReelSet);
        // Numbering goes on after the last real symbol, so the first pattern gets id 12. The
        // colour's first two digits are its alpha, a quarter, to keep the patterns faint.
        var calm = Symbols(key, Cells, firstId: ReelSet.Length,
            symbols: Patterns.Select(pattern => new MachineSymbol((canvas, _, cell) =>
                Ornament.Paint(canvas, pattern, Shapes.Square(SymbolArt.Middle, 54), SKColor.Parse("#40b0f0ff")))));
        // The rows follow the ids. The first three have acts or a lift of their own, and the rest,
        // patterns included, are plain pictures.
        SymbolTable(
        [
            new(pictures[0], "held/win", "held/appear") { IsLifted = true },
            new(pictures[1]) { WinAct = "lion_wild" },
            new(pictures[2]) { WinAct = "duvidazodor_item_shuangyu_loop" },
            .. pictures[3..].Concat(calm).Select(picture => new ReelSymbol(picture)),
        ]);
        BuildLabels();
        Character(Figures + "twin_fish", Koi.Acts, Koi.Limbs);
        Character(Figures + "lion_wild", WildAct, WildLimbs);
    }

    /// <summary>What stands on the fish: coins in three looks, or the name of a jackpot.</summary>
    private void BuildLabels()
    {
        // These fonts hold digits, the point and the letters K, M, B and T only, so an amount must
        // be shortened that way, without commas or a currency sign.
        var plain = NumberFont(Prefix + "font__bonus", Theme.LoudWords(Material.Ebony), 30, "0123456789.KMBT");
        var rich = NumberFont(Prefix + "font__rich", Theme.LoudWords(Glaze.Vermilion), 36, "0123456789.KMBT");
        foreach (var (name, font, size) in (ReadOnlySpan<(string, FontAsset, float)>)
            [("bonus_text_1", plain, 27), ("bonus_text_2", rich, 34), ("bonus_text_3", rich, 31)])
        {
            // Long amounts shrink to fit the box of 94 by 50 and don't break into lines. The text
            // takes no touches, so it can't block what lies under it.
            Prefab(Node(name, 94, 50).Has<Text>(text =>
                (text.Font, text.FontSize, text.BestFit, text.Wrap, text.IsTouchable) = (font, size, true,
                    false, false)));
        }
        Array.ForEach(Tiers, tier => JackpotBadge(Prefix + "base__respin__" + tier, tier));
        for (int times = 1; times <= 3; times++)
        {
            string count = $"{times}x";
            Sprite(Prefix + $"base__respin__jackpot_double_x{times}", 76, 46, canvas =>
                Theme.LoudWords(Glaze.Vermilion).DrawByInk(canvas, count, SKRect.Create(76, 46).Shrink(7)));
        }
    }

    /// <summary>
    /// Moves the limbs from WildLimbs by name, and its own name is the WinAct of the wild. The
    /// head's scale starts and ends at 1, so it returns to its size at rest.
    /// </summary>
    private const string WildAct = """
        anim lion_wild 2.9
          head.rotate   wave -13 13 4
          head.scale    0:1 .08:1.14~out .92:1.14 1:1
          jaw.move      wave 0,0 0,8 7
          lids.scale    .2:1 .24:1,2.9 .28:1 .6:1 .64:1,2.9 .68:1
          ear_l.rotate  wave 6 -18 9
          ear_r.rotate  wave -6 18 9
          balls.rotate  wave -9 9 6
          word.scale    wave 1 1.12 3
        """;
}
