/*
 * Puts together what the player sees of the machine outside its bonus board. Build draws the
 * symbols once and uses the pictures for the table of reel symbols, then makes the normal and the
 * free game from one recipe with different themes, then the jackpot bar and the pay table. The
 * numbers in the pay table's texts come partly from Facts.Data and partly from the sentences
 * themselves, so a change of the rules has to be checked against both.
 */
using System.Text.Json.Nodes;
using Rovav.Content.Kit;
using static Rovav.Content.Packages.Machines.MachineSymbol;
using static Rovav.Content.Packages.Machines.PuppyGrand.PuppyGrandLook;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>The machine's screen in both games, its symbols, its jackpots and its pay table.</summary>
internal sealed class PuppyGrand() : PuppyGrandPackage()
{
    protected override void Build()
    {
        // The index in this array is the symbol's id, and the id with two digits ends the key, as
        // in "symbol__03".
        var pictures = Symbols(Root + "symbol__{0:00}", Cells, ReelSet);
        // The first three entries are written out by id. The rest count from 0 again, so place < 3
        // means the ids 3, 4 and 5, which dance; later ones only sway.
        SymbolTable(
        [
            new(pictures[0], "held/win", "held/appear") { IsLifted = true },
            new(pictures[1], "portrait/dance"),
            new(pictures[2], "held/swell", "held/appear") { IsLifted = true },
            .. pictures[3..].Select((picture, place) =>
                new ReelSymbol(picture, place < 3 ? "portrait/dance" : "picture/sway")),
        ]);
        MachineGame[] games = [Game("normal", Base), Game("free", Free)];
        Screens(games);
        // Columns count from 0: only the first one excludes symbol 1.
        Array.ForEach(games, game =>
            Configuration(game, new ReelRules { Excluded = column => column == 0 ? [1] : [], Change = NameBar }));

        // The puppy sits on the ring's rail, to the left of the plates.
        JackpotPlate[] plates =
        [
            new("grand", new Spot(126, 46, 490, 92)),
            .. JackpotPlate.Row(new Spot(126, -62, 500, 78), 16, "major", "minor"),
        ];
        Prefab(Jackpots(Theme, plates).Sized(680, 280));
        // The tiers go from the lowest to the highest here, the same order in which Least reads
        // them from the data, while the plates above begin with the grand.
        JackpotMoments(
            new JackpotMatter("bone", "#ffd060") { Emblem = Pup.Face }, isPortrait: true, "minor", "major", "grand");
        BuildPayTable();
    }

    /// <summary>Named like this, the bar hangs beside the reels and stays when they make room for the board.</summary>
    private static void NameBar(JsonObject document)
    {
        // Removing a key that is absent does nothing, but "UI" must exist in the document or the
        // next line throws.
        document.Remove("game_prefabs");
        document["UI"]!["jackpot_bar"] = Root + "prefabs__jackpotbar";
    }

    /// <summary>
    /// Both games share the layout. The title's centre lies 44 above the top edge of the cells, and
    /// the game's name keeps the keys of the two particle effects apart.
    /// </summary>
    private MachineGame Game(string name, MachineTheme look) => new(name, look, Cells)
    {
        Title = new Spot(0, Cells.Height / 2 + 44, 280, 52),
        Behind = [Weather("pollen_" + name, Embers(look == Base ? "#ffffff" : "#d8ff70", 700, 240, 3)).At(0, 440)],
    };

    private void BuildPayTable()
    {
        // The raises are the property names of the object, not its values, so each name must be a
        // whole number.
        int[] raises = [.. Facts.Data["raises"]!.AsObject().Select(raise => int.Parse(raise.Key, null))];
        // Written with separators and independent of the computer's language: 1000 becomes
        // "1,000".
        string Least(int tier) => FormattableString.Invariant($"{(int)Facts.Data["jackpots"]![tier]!["min"]!:N0}");
        // Divides the box evenly among the names and centres a stripe 46 wide in each part.
        static MachineSymbol Ribbons(params string[] colors) => Plain(new Motif((canvas, box) =>
        {
            foreach (var (color, place) in colors.Zip(box.Split(colors.Length)))
            {
                PuppyGrandRing.DrawStripe(canvas, Shapes.Box(place.MidX, place.MidY, 46, box.Height), color);
            }
        }));
        // A symbol given another text by "with" is a copy, so ReelSet keeps its own and symbol 2
        // can explain two different rules on two pages.
        PayTable(
            Cells,
            Page("TOP SYMBOLS", ReelSet[3..7]),
            Page("SYMBOLS", ReelSet[7..]),
            Page("SPECIALS", ReelSet[1], ReelSet[0],
                Plain(Pup.Whole) with { Text = "The reels of the free spins have more wilds." }),
            Page(
                "THE RIBBONS",
                Ribbons("red", "yellow", "green") with
                {
                    Text = "Thirty ribbons pass over the kennel. Each is worth 1 to 100 bets, or a jackpot.",
                },
                ReelSet[2] with
                {
                    Text = $"{Facts.Data["raiseFrom"]} or more raise one ribbon "
                        + $"by {raises.Min()} to {raises.Max()} bets.",
                },
                Ribbons("black") with { Text =
                    "A raised ribbon is black. It stays raised at that bet until a fire bonus has been played." }),
            Page(
                "FIRE BONUS",
                ReelSet[2] with
                {
                    Text = $"{Facts.Data["boardFrom"]} or more also open ten columns with 3 respins. "
                        + "Each new fire brings all 3 back.",
                },
                Plain(new Motif(Yard.DrawFireball).Zoomed(1.25f)) with
                {
                    Text = "Then the ribbons spin, and each fire wins the one that stops above it.",
                },
                Ribbons("minor", "major") with
                {
                    Text = $"MINOR pays {Least(0)} bets, MAJOR\u00a0{Least(1)}. "
                        + $"Ten fires add the GRAND of {Least(2)} bets or more.",
                }),
            LinesPage("LINES", Cells));
    }
}
