namespace VELKCollection;

/// <summary>Finds spare copies whose stars reach a level with as little left over as possible.</summary>
public sealed class StarSearch
{
    /// <summary>No card of up to five stars is worth more, so one of so many targets can always be met.</summary>
    private const int Targets = 25;

    private readonly IReadOnlyList<Cardinfo> _candidates;
    private readonly List<Cardinfo> temp = [];

    /// <summary>
    /// The sums that the candidates from an index on can't make. Without it the search takes exponential time.
    /// </summary>
    private readonly HashSet<(int Missing, int Index)> _failed = [];

    private StarSearch(IReadOnlyList<Cardinfo> candidates) => _candidates = candidates;

    /// <summary>Of several sets with the same sum, the one with the earliest candidates wins.</summary>
    /// <param name="candidates">Each card once for every spare copy, in a row.</param>
    public static List<Cardinfo>? FindReslution(IReadOnlyList<Cardinfo> candidates, int level)
    {
        var search = new StarSearch(candidates);
        return Enumerable.Range(level, Targets).Any(target => search.FindCard(target, 0)) ? search.temp : null;
    }

    private bool FindCard(int missing, int cur_index)
    {
        if (missing <= 0 || !_failed.Add((missing, cur_index)))
        {
            return missing == 0;
        }
        for (int index = cur_index; index < _candidates.Count; index++)
        {
            if (index > cur_index && _candidates[index] == _candidates[index - 1])
            {
                continue;
            }
            temp.Add(_candidates[index]);
            if (FindCard(missing - _candidates[index].StarValue, index + 1))
            {
                return true;
            }
            temp.RemoveAt(temp.Count - 1);
        }
        return false;
    }
}
