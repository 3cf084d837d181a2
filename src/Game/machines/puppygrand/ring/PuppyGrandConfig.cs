using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav.puppygrand;

/// <summary>The values of the ring's stripes, and their raises at one total bet.</summary>
public sealed class PuppyGrandConfig
{
    public const int Stripes = 30;

    /// <summary>Total bets, or the name of a jackpot.</summary>
    private static readonly string[] array =
        "minor 100 6 25 3 10 4 7 5 15 2 6 1 50 3 8 12 minor 2 6 major 6 5 12 7 1 8 4 6 4".Split(' ');

    private readonly Dictionary<int, int> IncreasedValues = [];

    private PuppyGrandConfig(long totalbet) => TotalBets = totalbet;

    public long TotalBets { get; }

    private string Key => FormattableString.Invariant($"Brovanta_Rainbow_data:{TotalBets}");

    /// <summary>A damaged entry counts as none.</summary>
    public static PuppyGrandConfig Load(long totalbet)
    {
        var config = new PuppyGrandConfig(totalbet);
        if (JsonUtil.ReadStored(config.Key) is JsonObject stored)
        {
            config.TakeOver(stored);
        }
        return config;
    }

    /// <summary>Stores the raises of a bet as the server tells them.</summary>
    public static void Replace(long totalbet, JsonNode? raises)
    {
        var config = new PuppyGrandConfig(totalbet);
        config.TakeOver(raises as JsonObject ?? []);
        config.Save();
    }

    /// <summary>None for a stripe of coins.</summary>
    public static string? GetJackpot(int index) => char.IsDigit(array[index][0]) ? null : array[index];

    /// <summary>In total bets, without raises; 0 for a jackpot.</summary>
    public static int GetBaseValue(int index) =>
        GetJackpot(index) is null ? int.Parse(array[index], CultureInfo.InvariantCulture) : 0;

    public int GetIncrease(int index) => IncreasedValues.GetValueOrDefault(index);

    public JsonNode GetValue(int index) => (JsonNode?)GetJackpot(index) ?? GetBaseValue(index) + GetIncrease(index);

    public JsonArray GetValues() => [.. Enumerable.Range(0, Stripes).Select(GetValue)];

    public void Update(int index, int added) => IncreasedValues[index] = GetIncrease(index) + added;

    public void Reset() => IncreasedValues.Clear();

    /// <summary>Replaces all raises; what is no raise is passed over.</summary>
    public void TakeOver(JsonObject raises)
    {
        Reset();
        foreach (var (name, value) in raises)
        {
            if (int.TryParse(name, CultureInfo.InvariantCulture, out int index)
                && value is JsonValue number && number.TryGetValue(out int added) && added > 0)
            {
                Update(index, added);
            }
        }
    }

    /// <summary>Applies a spin's raise, drops all raises if the spin pays them, and stores the outcome.</summary>
    public void Book(PuppyGrandBonusIncrease increase, PuppyGrandBonusFeature feature)
    {
        increase.bonusList.ForEach(raise => Update(raise.stripeIndex, raise.betMultipler));
        if (feature.IsHit)
        {
            Reset();
        }
        Save();
    }

    public void Save()
    {
        string text = new JsonObject(IncreasedValues.Select(raise =>
            KeyValuePair.Create(raise.Key.ToString(CultureInfo.InvariantCulture), (JsonNode?)raise.Value)))
                .ToJsonString();
        if (text != Settings.GetString(Key, "{}"))
        {
            Settings.SetString(Key, text);
        }
    }
}
