using System.Text.Json;
using System.Text.Json.Nodes;
using Rovav.Content.Art;

namespace Rovav.Content.Packages.Machines;

/// <summary>What the server's data say about a machine, so that its pay table can't tell anything else.</summary>
public sealed class MachineFacts(string machine)
{
    /// <summary>How machines without lines pay.</summary>
    public const string WaysRule =
        "Matching symbols pay anywhere on neighbouring reels, from the leftmost one on. Each way through them pays once.";

    private const int CommonLineBets = 50;

    /// <summary>The whole file, for what only one machine has.</summary>
    public JsonNode Data { get; } = JsonNode.Parse(
        File.ReadAllText(ProjectFolder.MachineData(machine)),
        documentOptions: new JsonDocumentOptions { CommentHandling = JsonCommentHandling.Skip })!;

    /// <summary>How many of the unit that pays are given in make the total bet.</summary>
    public int LineBets => (int?)Data["lineBets"] ?? CommonLineBets;

    /// <summary>What the pays are given in. Where ways win, no line has a bet.</summary>
    public string PayNote => (string?)Data["paying"] == "Ways"
        ? $"Wins for each way, in units. {LineBets} units make the total bet."
        : $"Wins in line bets. {LineBets} line bets make the total bet.";

    /// <summary>For each line the row on every reel, 0 at the top.</summary>
    public int[][] Lines =>
    [
        .. (Data["lines"] ?? JsonNode.Parse(File.ReadAllText(ProjectFolder.CommonLines))).Deserialize<int[][]>()!
            .Take((int?)Data["lineCount"] ?? int.MaxValue),
    ];

    /// <summary>Such as "3, 4 or 5 win 10, 15 or 20 free spins."</summary>
    public string FreeSpins
    {
        get
        {
            var spins = Data["freeSpins"]!.AsObject();
            return $"{Either(spins.Select(pair => pair.Key))} win "
                + $"{Either(spins.Select(pair => $"{pair.Value}"))} free spins.";
        }
    }

    /// <summary>Such as "3 reels win 8 free spins, 4 reels 12, 5 reels 20.", in two lines of their own.</summary>
    public string FreeSpinsByReels
    {
        get
        {
            var spins = Data["freeSpins"]!.AsObject();
            return $"\n{spins.First().Key} reels win {spins.First().Value} free spins,\n"
                + string.Join(", ", spins.Skip(1).Select(pair => $"{pair.Key} reels {pair.Value}")) + ".\n";
        }
    }

    /// <summary>
    /// The amounts for each number of a symbol, the most first: line bets, or total bets for the scatter.
    /// </summary>
    public IReadOnlyList<(int Count, string Amount)> PaysOf(int symbol)
    {
        if (Data["pays"]?[$"{symbol}"] is JsonArray pays)
        {
            return [.. pays.Select((pay, index) => (index + 1, Grouped(pay))).Where(pay => pay.Item2 != "0").Reverse()];
        }
        return symbol == ((int?)Data["scatter"] ?? 0) && Data["scatterPays"] is JsonObject scattered
            ? [.. scattered.Select(pay => (int.Parse(pay.Key, null), $"{pay.Value} x bet")).OrderDescending()]
            : [];
    }

    /// <summary>
    /// What the jackpots pay in total bets, such as "MINI 10, GRAND 1,000 to 1,480". Each stays on one line.
    /// </summary>
    public string Jackpots => string.Join(", ", Data["jackpots"]!.AsArray().Select(tier =>
        Start(tier) + (tier!["max"] is { } most ? $" to {Grouped(most)}" : "")));

    private bool HasLocks => Data["jackpots"]!.AsArray().Any(tier => tier!["openFrom"] is not null);

    /// <summary>The lowest bet that can win a jackpot, such as "100,000".</summary>
    public string OpensAt(string tier) =>
        Grouped(Data["jackpots"]!.AsArray().First(each => (string?)each!["name"] == tier)!["openFrom"]);

    /// <summary>How a series of fifteen cells wins its four jackpots, and from which bets on.</summary>
    /// <param name="bonuses">What the machine calls its bonus symbols.</param>
    public string SeriesJackpots(string bonuses) => HasLocks
        ? $"Held {bonuses} can carry MINI, MINOR or, from a bet of {OpensAt("major")}, MAJOR. From a bet of "
            + $"{OpensAt("grand")}, fifteen {bonuses} win GRAND as well."
        : $"Held {bonuses} can carry MINI, MINOR or MAJOR, and fifteen {bonuses} win GRAND as well. All four can be "
            + "won at every bet.";

    /// <summary>Such as "In total bets, they start at: GRAND 1,000, MAJOR 100."</summary>
    public string JackpotStarts =>
        $"In total bets, they start at: {string.Join(", ", Data["jackpots"]!.AsArray().Select(Start))}.";

    /// <summary>A number of coins in the file, such as "100,000".</summary>
    public string Coins(string member) => Grouped(Data[member]);

    /// <summary>The symbols on one reel.</summary>
    /// <param name="reels">The member that lists the reels, such as "freeReels".</param>
    public IEnumerable<int> SymbolsOn(string reels, int column) =>
        ((string)Data[reels]![column]!).Split(' ').Select(stack => int.Parse(stack.Split(':')[0], null));

    private static string Start(JsonNode? tier) =>
        $"{(string)tier!["name"]!}".ToUpperInvariant() + $"\u00a0{Grouped(tier["min"])}";

    /// <summary>With a comma between thousands, as everywhere in the game.</summary>
    private static string Grouped(JsonNode? number) => FormattableString.Invariant($"{(long)number!:N0}");

    private static string Either(IEnumerable<string> choices)
    {
        string[] all = [.. choices.Distinct()];
        return all.Length == 1 ? all[0] : $"{string.Join(", ", all[..^1])} or {all[^1]}";
    }
}
