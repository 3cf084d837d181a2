namespace Rovav.Content.Art;

/// <summary>Help for somebody who has misspelt the name of an icon, an emblem or the like.</summary>
public static class Names
{
    private const int Suggestions = 5;

    /// <summary>An error of one line that tells the wrong name and the nearest that exist.</summary>
    /// <param name="kind">What was looked for, such as "icon".</param>
    public static KeyNotFoundException Unknown(string kind, string name, IEnumerable<string> known) =>
        new($"There is no {kind} '{name}'; the nearest are {string.Join(", ", Nearest(name, known))}.");

    /// <summary>A shared word counts for more than similar spelling, since most wrong names are guesses.</summary>
    private static IEnumerable<string> Nearest(string name, IEnumerable<string> known)
    {
        string[] words = name.Split('-');
        return known
            .OrderBy(other => Distance(name, other) - 2 * other.Split('-').Intersect(words).Sum(word => word.Length))
            .Take(Suggestions);
    }

    /// <summary>The number of letters to add, remove or change.</summary>
    private static int Distance(string from, string to)
    {
        int[] row = [.. Enumerable.Range(0, to.Length + 1)];
        foreach (char letter in from)
        {
            int diagonal = row[0]++;
            for (int i = 1; i < row.Length; i++)
            {
                int changed = diagonal + (letter == to[i - 1] ? 0 : 1);
                (diagonal, row[i]) = (row[i], Math.Min(changed, Math.Min(row[i], row[i - 1]) + 1));
            }
        }
        return row[^1];
    }
}
