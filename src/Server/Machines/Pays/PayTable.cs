namespace Rovav.Server.Machines;

/// <summary>What a run of each symbol pays, and which symbols are wild. Ids below 0 are blanks.</summary>
public sealed class PayTable
{
    private readonly int[]?[] _pays;
    private readonly bool[] _wilds;

    public PayTable(IReadOnlyDictionary<int, int[]> pays, int[] wilds)
    {
        var ids = Enumerable.Range(0, pays.Keys.Concat(wilds).Append(0).Max() + 1).ToArray();
        _pays = Array.ConvertAll(ids, pays.GetValueOrDefault);
        _wilds = Array.ConvertAll(ids, id => wilds.Contains(id));
        Wild = wilds.FirstOrDefault(-1);
        Ordinary = [.. pays.Keys.Except(wilds)];
        ShortestWin = pays.Values.Select(pay => Array.FindIndex(pay, reward => reward > 0) + 1).Where(length => length > 0)
            .DefaultIfEmpty(int.MaxValue).Min();
    }

    /// <summary>The symbol that a run of wilds alone pays as.</summary>
    public int Wild { get; }

    /// <summary>The symbols that pay and aren't wild.</summary>
    public int[] Ordinary { get; }

    /// <summary>The length below which no run pays.</summary>
    public int ShortestWin { get; }

    public bool IsWild(int symbol) => (uint)symbol < _wilds.Length && _wilds[symbol];

    /// <summary>In line bets.</summary>
    public int Pay(int symbol, int length) =>
        length > 0 && (uint)symbol < _pays.Length && _pays[symbol] is { } pay && length <= pay.Length
            ? pay[length - 1]
            : 0;
}
