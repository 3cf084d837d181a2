using System.Numerics;

namespace VELKCollection;

/// <summary>Keeps a popup's cards together however many they are, and lets them fill an upright window.</summary>
internal static class CardPopupLayout
{
    private static readonly Vector2 Spacing = new(240, 324);

    /// <summary>The landing places from left to right.</summary>
    private static readonly int[] Row = [1, 3, 0, 4, 2];

    /// <summary>
    /// An upright window shows the popup at little more than half its size, which these parts make up for.
    /// </summary>
    private static readonly (string Part, Vector2 Position, float Scale)[] Upright =
    [
        ("stage", new(0, -40), 1.7f), ("heading", new(0, 620), 1.45f), ("btn_close", new(530, 890), 1.7f),
    ];

    /// <param name="places">The numbers of the landing places that get a card.</param>
    public static void Arrange(GameObject popup, int[] places)
    {
        int inRow = Screen.IsPortrait && places.Length > 3 ? (places.Length + 1) / 2 : places.Length;
        int[][] rows = [.. Row.Intersect(places).Chunk(inRow)];
        foreach (var (line, row) in rows.Index())
        {
            foreach (var (column, place) in row.Index())
            {
                popup.Part($"point_{place}").Position =
                    Spacing * new Vector2(column - (row.Length - 1) / 2f, (rows.Length - 1) / 2f - line);
            }
        }
        foreach (var (name, position, scale) in Screen.IsPortrait ? Upright : [])
        {
            var part = popup.Part(name);
            (part.Position, part.Scale) = (position, new Vector2(scale));
        }
    }
}
