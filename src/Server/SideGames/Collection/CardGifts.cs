using Rovav.Server.Commands;

namespace Rovav.Server.SideGames.Collection;

/// <summary>
/// The packs that the shop's packages and the check-in bring. Their entries in the configuration name them, with at
/// least so many cards of so many stars. They are promised only to who can get them.
/// </summary>
public static class CardGifts
{
    private static readonly (string Entry, string Promise, Func<int, int, CardPack> Make)[] Packs =
        [("top_cards", "min_top_cards", CardPack.Top), ("cards", "min_star_cards", CardPack.Ordinary)];

    public static void Promise(Call call, JsonNode entries)
    {
        if (!CardGrants.IsOpen(call))
        {
            return;
        }

        foreach (var entry in entries.AsArray())
        {
            foreach (var pack in Packs.Where(pack => entry![pack.Entry] is not null))
            {
                entry![pack.Promise] = entry[pack.Entry]!.DeepClone();
            }
        }
    }

    /// <summary>Gives the pack of an entry, as "cards" of a reply.</summary>
    public static void Deliver(Call call, JsonNode entry, string source, JsonObject data)
    {
        var pack = Packs.FirstOrDefault(pack => entry[pack.Entry] is not null);
        if (pack.Make is not null && CardGrants.IsOpen(call))
        {
            var (count, stars) = ((int)entry[pack.Entry]![0]!, (int)entry[pack.Entry]![1]!);
            data["cards"] = CardGrants.Grant(call, pack.Make(count, stars), source);
        }
    }
}
