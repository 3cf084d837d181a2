using System.Globalization;

namespace VELKRovav.zividazarezez;

/// <summary>Keeps the pick of chillies on the device, so that it goes on where the player has left it.</summary>
public static class StoredPicks
{
    private const string PendingKey = "ZividazArezez_hit_Choose_free";
    private const string AwardsKey = "ZividazArezez_Choose_free_info";
    private const string ResultsKey = "ZividazArezez_free_choolse_result";
    private const string ButtonsKey = "ZividazArezez_free_choolse_button_index";

    /// <summary>True from the reply that wins a free game until its last pick.</summary>
    public static bool IsPending => Settings.GetInt(PendingKey) == 1;

    /// <summary>What the server has decided for the last pick game.</summary>
    public static IReadOnlyList<int> Awards
    {
        get => Read(AwardsKey);
        set => Write(AwardsKey, value);
    }

    /// <summary>Picks of a game that was never finished here must not count for the new one.</summary>
    public static void Begin()
    {
        ClearChooseFreeResult();
        Settings.SetInt(PendingKey, 1);
    }

    public static void SetChooseFreeResult(int result, int index)
    {
        Write(ResultsKey, [.. Read(ResultsKey), result]);
        Write(ButtonsKey, [.. Read(ButtonsKey), index]);
    }

    public static void ClearChooseFreeResult()
    {
        Write(ResultsKey, []);
        Write(ButtonsKey, []);
        Settings.SetInt(PendingKey, 0);
    }

    /// <summary>The chillies picked so far, in order. Picks that don't fit the awards are dropped.</summary>
    public static IReadOnlyList<int> Restore(IReadOnlyList<int> awards)
    {
        int[] buttons = Read(ButtonsKey);
        if (buttons.Length < awards.Count
            && Read(ResultsKey).SequenceEqual(awards.Take(buttons.Length))
            && buttons.Intersect(Enumerable.Range(0, ChilliAwards.Pool.Count)).Count() == buttons.Length)
        {
            return buttons;
        }
        Begin();
        return [];
    }

    /// <summary>A damaged text counts as an empty one.</summary>
    private static int[] Read(string key)
    {
        string[] pieces = Settings.GetString(key)?.Split(',', StringSplitOptions.RemoveEmptyEntries) ?? [];
        return pieces.All(piece => int.TryParse(piece, CultureInfo.InvariantCulture, out _))
            ? Array.ConvertAll(pieces, piece => int.Parse(piece, CultureInfo.InvariantCulture))
            : [];
    }

    private static void Write(string key, IEnumerable<int> values) => Settings.SetString(
        key, string.Concat(values.Select(value => "," + value.ToString(CultureInfo.InvariantCulture))));
}
