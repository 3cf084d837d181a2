namespace Rovav.Server.Machines;

/// <summary>A machine's wishes, and the way to each of them.</summary>
internal sealed class WishList
{
    /// <summary>The number of draws after which a wish has failed.</summary>
    public const int MaxDraws = 1_000_000;

    private readonly OrderedDictionary<string, Wish> _wishes = [];

    /// <param name="listed">A later one takes the place of an earlier one of the same name.</param>
    public WishList(IEnumerable<Wish> listed)
    {
        foreach (var wish in listed)
        {
            _wishes[wish.Name] = wish;
        }

        All = [.. _wishes.Values.Select(WithNeedsOfItsLead)];
    }

    public IReadOnlyList<Wish> All { get; }

    public Wish? Find(string name) => All.FirstOrDefault(wish => wish.Name == name);

    /// <summary>
    /// What a spin has to bring on the way to a wish: the wish itself, one that leads to it, or nothing.
    /// </summary>
    public Wish? DueFor(Wish wish, bool isInFreeGame)
    {
        if (wish.Action is null && (wish.After is null || isInFreeGame))
        {
            return wish;
        }

        var lead = wish.After is null ? null : DueFor(Find(wish.After)!, isInFreeGame);
        return isInFreeGame && lead?.After is null ? null : lead;
    }

    /// <summary>Draws until the round's wish is met; null when it never is.</summary>
    public static Outcome? Draw(Round round, Func<Round, Outcome> draw)
    {
        var wish = round.Wish!;
        for (var draws = 0; draws < MaxDraws && round.SelectedBet >= wish.LeastBet; draws++)
        {
            var outcome = (wish.Build ?? draw)(round);
            if (wish.IsMet(outcome, round))
            {
                return outcome;
            }
        }

        return null;
    }

    private Wish WithNeedsOfItsLead(Wish wish)
    {
        if (wish.After is null)
        {
            return wish;
        }

        var lead = WithNeedsOfItsLead(_wishes.GetValueOrDefault(wish.After)
            ?? throw new ArgumentException($"The wish {wish.Name} comes after {wish.After}, which isn't one."));
        return wish with
        {
            LeastBet = Math.Max(wish.LeastBet, lead.LeastBet),
            LeastLevel = Math.Max(wish.LeastLevel, lead.LeastLevel),
            Settings = wish.Settings.UnionBy(lead.Settings, setting => setting.Key).ToDictionary(),
        };
    }
}
