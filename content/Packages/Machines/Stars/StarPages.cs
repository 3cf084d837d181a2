/*
 * Builds the help pages of a star machine from its symbols and from the JSON in facts, so the
 * amounts in the text follow the data. A page is a title with a drawing, which runs later, when it
 * is given a canvas and an area. Jackpot amounts are worded by Describe, and DrawRows lays out
 * lists of text as bars. Symbols are picked by position, so the order of both arrays matters.
 */
using System.Text.Json.Nodes;
using Rovav.Content.Kit;
using static System.FormattableString;

namespace Rovav.Content.Packages.Machines.Stars;

/// <summary>The pages of the pay table that explain the features of a machine with stars.</summary>
/// <param name="symbols">Of the main reels, by id.</param>
/// <param name="classics">The sevens and the bars of the mini games.</param>
internal sealed class StarPages(
    MachineFacts facts, MachineTheme theme, MachineSymbol[] symbols, MachineSymbol[] classics)
{
    /// <summary>
    /// Index of the star of the first mini game. With Games at 5 the stars are symbols[4] to
    /// symbols[8], so the array needs at least nine entries, with the stars in the order of their
    /// reels.
    /// </summary>
    private const int FirstStar = 4;
    private const int Games = 5;

    public PayTablePage[] All => [JackpotSymbols, Stars, MiniPays, MiniJackpots, FreeGames];

    private PayTablePage JackpotSymbols => new("JACKPOTS", (canvas, area) =>
    {
        PayTablePages.DrawSymbols(
            canvas,
            area with { Right = 250 },
            theme,
            [symbols[1].Beside(symbols[2]) with { Text = "Both count, anywhere on the reels." }]);
        // Range gives 5 to 9 and Reverse turns it, so the jackpot for nine comes first. The fixed
        // pays follow in the reverse of their order in the data: keys written lowest first come
        // out highest first.
        DrawRows(canvas, area with { Left = 260 },
        [
            .. Enumerable.Range(5, 5).Reverse().Select(count => $"{count} win {Describe($"rapid_fire_{count}")}"),
            .. facts.Data["rapidPays"]!.AsObject().Reverse().Select(pay => $"{pay.Key} win {pay.Value} x bet"),
        ]);
    })
    { Note = "A jackpot grows with every paid spin at the same bet, until it is won." };

    private PayTablePage Stars => new("STARS", (canvas, area) =>
    {
        // The stars take the top 170 units and the text starts at 176, so the two stay apart.
        foreach (var (game, cell) in (area with { Bottom = area.Top + 170 }).Split(Games).Index())
        {
            SymbolArt.Draw(canvas, symbols[FirstStar + game], theme, cell.Shrink(8));
        }
        Prose.Draw(
            canvas,
            "Each reel has a star and a mini game of its own. Three stars or more win one spin each, in the mini game "
            + "of their reel. The star tells what that game's wild multiplies by. Stars also come in free spins.",
            area with { Top = area.Top + 176, Left = 40, Right = area.Right - 40 },
            30);
    });

    private PayTablePage MiniPays
    {
        get
        {
            var pays = facts.Data["miniPays"]!;
            // The keys in the data start at 2: classics[0] reads "2" and classics[4] reads "6".
            // The cards are made when the property is read, before the page is drawn.
            MachineSymbol[] cards =
            [
                .. classics.Select((symbol, index) => Paying(symbol, "Three", pays["three"]![$"{index + 2}"])),
                Paying(classics[0].Beside(classics[1]), "Mixed", pays["anySevens"]),
                Paying(classics[2].Beside(classics[4]), "Mixed", pays["anyBars"]),
            ];
            return new("MINI GAMES", (canvas, area) => PayTablePages.DrawSymbols(canvas, area, theme, cards))
            {
                Note = "In total bets. Each wild on the line multiplies the win; one that completes nothing wins its "
                    + "multiplier.",
            };

            static MachineSymbol Paying(MachineSymbol symbol, string line, JsonNode? bets) =>
                symbol with { Text = $"{line} win {bets}" };
        }
    }

    private PayTablePage MiniJackpots => new("MINI JACKPOTS", (canvas, area) =>
    {
        DrawRows(canvas, area with { Left = 120 },
            [.. Enumerable.Range(1, Games).Select(game => $"Three wilds win {Describe($"game_{game}")}")]);
        // DrawRows splits the same height into as many rows, so each star stands level with its
        // text. Jackpot names count from 1 and symbols from 0: game_1 belongs to symbols[4].
        foreach (var (game, cell) in (area with { Left = 20, Right = 110 }).Split(1, Games).Index())
        {
            SymbolArt.Draw(canvas, symbols[FirstStar + game], theme, cell);
        }
    })
    { Note = "Each mini game has a jackpot of its own, which stands over its reel." };

    private PayTablePage FreeGames => new("FREE SPINS", (canvas, area) =>
    {
        MachineSymbol[] rows =
        [
            symbols[0] with { Text =
                $"{facts.FreeSpins} They can be won again. In free spins every wild is a jackpot symbol too." },
            symbols[3] with
            {
                Text = "Each free game lights a mark. The tenth is a super game with stacks of extra wilds, which "
                    + "are no jackpot symbols. It is played at your average bet, up to the average of the bets that lit "
                    + "the marks.",
            },
        ];
        foreach (var (symbol, row) in rows.Zip(area.Split(1, rows.Length)))
        {
            PayTablePages.DrawSymbols(canvas, row, theme, [symbol]);
        }
    });

    private static void DrawRows(SKCanvas canvas, SKRect area, string[] rows)
    {
        using var ground = Paints.Fill(SKColors.Black.Fade(.38f));
        foreach (var (text, row) in rows.Zip(area.Split(1, rows.Length)))
        {
            canvas.DrawRoundRect(row.Shrink(3), 10, 10, ground);
            Prose.Draw(canvas, text, row.Shrink(5), 25);
        }
    }

    /// <summary>
    /// Words a jackpot from its entry in the data; First throws if no entry has the name. A min of
    /// 12500 gives "a jackpot of at least 12,500 x bet" when openFrom is absent, and otherwise
    /// "12,500 x bet, growing from bet" and the bet at which it opens. Invariant keeps the comma
    /// whatever the culture.
    /// </summary>
    private string Describe(string tier)
    {
        var jackpot = facts.Data["jackpots"]!.AsArray().First(each => (string?)each!["name"] == tier)!;
        string amount = Invariant($"{(int)jackpot["min"]!:N0} x bet");
        return jackpot["openFrom"] is null
            ? $"a jackpot of at least {amount}" : $"{amount}, growing from bet {facts.OpensAt(tier)}";
    }
}
