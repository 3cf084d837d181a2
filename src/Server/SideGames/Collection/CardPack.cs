namespace Rovav.Server.SideGames.Collection;

/// <summary>Cards that are still to be drawn.</summary>
/// <param name="Type">The protocol's "collection_type".</param>
public sealed record CardPack(int Type, int Size)
{
    public const int Loose = 0;
    public const int Wrapped = 1;
    public const int WithSpins = 2;

    /// <summary>The client's popup has no more places.</summary>
    public const int Largest = 5;

    /// <summary>The spins of the top machine that a top pack holds.</summary>
    public const int Spins = 3;

    /// <summary>How many lots a card has in a draw, by its stars.</summary>
    private static readonly int[] Lots = [0, 24, 14, 8, 3, 1];

    public static CardPack OneCard { get; } = new(Loose, 1);

    public static CardPack Gold { get; } = new(Wrapped, 2) { SureKind = CardKind.Gold };

    /// <summary>How many of its cards have at least <see cref="SureStars"/>.</summary>
    public int Sure { get; init; }

    public int SureStars { get; init; }

    /// <summary>The kind of its last card, where that isn't left to chance.</summary>
    public CardKind? SureKind { get; init; }

    /// <summary>A pack with at least so many cards of at least so many stars.</summary>
    public static CardPack Ordinary(int sure = 0, int stars = 1) =>
        new(Wrapped, Math.Clamp(sure + 2, 3, Largest)) { Sure = sure, SureStars = Math.Min(stars, Lots.Length - 1) };

    /// <summary>The same with a top card and spins of the top machine.</summary>
    public static CardPack Top(int sure = 0, int stars = 1) =>
        Ordinary(sure, stars) with { Type = WithSpins, SureKind = CardKind.Top };

    public List<AlbumCard> Draw(Random random) => [.. Enumerable.Range(0, Size).Select(place =>
    {
        var isOfKind = SureKind is not null && place == Size - 1 && Sure < Size;
        AlbumCard[] lots = [.. Album.AllCards
            .Where(card => isOfKind ? card.Kind == SureKind : card.Kind != CardKind.Top
                && (place >= Sure || card.Stars >= SureStars))
            .SelectMany(card => Enumerable.Repeat(card, Lots[card.Stars]))];
        return lots[random.Next(lots.Length)];
    })];
}
