namespace Rovav.Server.Machines.Games.PuppyGrand;

/// <summary>
/// A whole bonus feature: ten columns under ten neighbouring stripes, and the respins that light them.
/// </summary>
/// <param name="FirstStripe">The stripe of the leftmost column.</param>
/// <param name="Respins">The stripes that each respin hits.</param>
public sealed record FireBoard(int FirstStripe, IReadOnlyList<int[]> Respins)
{
    private const int Columns = 10;
    private const int Tries = 3;

    public IEnumerable<int> Hits => Respins.SelectMany(respin => respin);

    public bool IsFull => Hits.Count() == Columns;

    /// <summary>A board on which at least one column hits.</summary>
    public static FireBoard Draw(double landing, Random random)
    {
        var first = random.Next(Ring.Length);
        var free = Enumerable.Range(first, Columns).Select(stripe => stripe % Ring.Length).ToList();
        var respins = new List<int[]>();
        for (var left = Tries; left > 0 && free.Count > 0;)
        {
            int[] hits = [.. free.Where(_ => random.NextDouble() < landing)];
            free.RemoveAll(hits.Contains);
            respins.Add(hits);
            left = hits.Length > 0 ? Tries : left - 1;
        }

        return free.Count < Columns ? new(first, respins) : Draw(landing, random);
    }
}
