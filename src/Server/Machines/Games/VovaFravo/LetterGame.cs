namespace Rovav.Server.Machines.Games.VovaFravo;

/// <summary>
/// Five respins of one row each, whose numbers climb a ladder of prizes. The whole word reaches its top.
/// </summary>
public sealed class LetterGame(VovaFravoData data)
{
    public const string Word = "GRAND";

    private const int Respins = 5;
    private const string Letter = "letter";

    private readonly WeightedTable<string> _cells = new(data.LetterCells);

    /// <summary>The rows of the respins and the highest rung that they reach, which is at least the first.</summary>
    /// <param name="spellsWord">Puts the word into the middle respin, which chance would hardly ever do.</param>
    public (string[][] Rows, Rung Prize) Play(Random random, bool spellsWord = false)
    {
        while (true)
        {
            string[][] rows = [.. Enumerable.Range(0, Respins).Select(respin =>
                DrawRow(random, isWord: spellsWord && respin == Respins / 2))];
            var level = rows.Sum(LevelsOf);
            if (data.Ladder.LastOrDefault(rung => rung.Level <= level) is { } prize)
            {
                return (rows, prize);
            }
        }
    }

    public static bool Spells(string[] row) => string.Concat(row) == Word;

    private string[] DrawRow(Random random, bool isWord) =>
        [.. Word.Select(
            letter => (isWord ? Letter : _cells.Draw(random)) is var cell and not Letter ? cell : $"{letter}")];

    private int LevelsOf(string[] row) =>
        Spells(row) ? data.Ladder[^1].Level : row.Sum(cell => int.TryParse(cell, out var levels) ? levels : 0);
}
