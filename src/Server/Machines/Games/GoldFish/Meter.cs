namespace Rovav.Server.Machines.Games.GoldFish;

/// <summary>The meter above one reel.</summary>
/// <param name="Count">The points collected or, while the reel is gold, its gold spins left.</param>
public readonly record struct Meter(int Count, bool IsGold)
{
    private static readonly Meter Full = new(3, true);

    /// <summary>The points that fill a reel's meter.</summary>
    public static int Length(int column, bool isShort) => !isShort ? 3 : column % 2 == 0 ? 2 : 1;

    /// <summary>The meters after a spin. A reel that turns gold renews those that are gold already.</summary>
    /// <param name="points">For each reel; those on a gold one count nothing.</param>
    public static Meter[] Advance(Meter[] meters, int[] points, bool isShort)
    {
        bool Fills(int column) =>
            !meters[column].IsGold && meters[column].Count + points[column] >= Length(column, isShort);

        if (!meters.Any(meter => meter.IsGold) && points.Sum() == 0)
        {
            return meters;
        }
        var isRenewed = Enumerable.Range(0, meters.Length).Any(Fills);
        return
        [
            .. meters.Select((meter, column) => meter switch
            {
                { IsGold: false } => Fills(column) ? Full : new(meter.Count + points[column], false),
                _ when isRenewed => Full,
                { Count: > 1 } => meter with { Count = meter.Count - 1 },
                _ => default,
            }),
        ];
    }

    /// <summary>The meter without the points that a short one can't hold.</summary>
    public Meter Shortened(int column) =>
        IsGold ? this : this with { Count = Math.Min(Count, Length(column, isShort: true) - 1) };
}
