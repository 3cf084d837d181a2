/*
 * Draws by running totals: weights 2, 1, 3 become 2, 3, 6, and a place from 0 to 5 takes the first
 * total above it, so place 2 gives the second entry.
 */
namespace Rovav.Server.Machines;

/// <summary>Draws entries as often as their weights say.</summary>
public sealed class WeightedTable<T>
{
    private readonly (T Value, int UpTo)[] _entries;

    public WeightedTable(IEnumerable<KeyValuePair<T, int>> weights)
    {
        var total = 0;
        _entries = [.. weights.Select(entry => (entry.Key, total += entry.Value))];
    }

    public T Draw(Random random)
    {
        var place = random.Next(_entries[^1].UpTo);
        var index = 0;
        while (_entries[index].UpTo <= place)
        {
            index++;
        }

        return _entries[index].Value;
    }
}
