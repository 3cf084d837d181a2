namespace Rovav.Server.Machines;

/// <summary>Draws entries as often as their weights say.</summary>
public sealed class WeightedTable<T>
{
    private readonly (T Value, int UpTo)[] entries;

    public WeightedTable(IEnumerable<KeyValuePair<T, int>> weights)
    {
        var total = 0;
        entries = [.. weights.Select(entry => (entry.Key, total += entry.Value))];
    }

    public T Draw(Random random)
    {
        var place = random.Next(entries[^1].UpTo);
        var index = 0;
        while (entries[index].UpTo <= place)
        {
            index++;
        }

        return entries[index].Value;
    }
}
