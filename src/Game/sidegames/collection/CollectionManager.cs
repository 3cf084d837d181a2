using System.Collections;
using System.Text.Json.Nodes;

namespace VELKCollection;

/// <summary>The player's collection of cards.</summary>
public static class CollectionManager
{
    /// <summary>Takes cards in and shows them.</summary>
    /// <param name="cards">None is fine.</param>
    public static IEnumerator CollectCard(JsonNode? cards)
    {
        yield break;
    }
}
