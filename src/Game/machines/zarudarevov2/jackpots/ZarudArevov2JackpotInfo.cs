using System.Text.Json.Nodes;

namespace VELKRovav.zarudarevov2;

/// <summary>
/// Four jackpots that grow on the player's screen: multiples of the bet, and an amount that grows with the time. The
/// server is told them with each spin and holds them to its own limits.
/// </summary>
public class ZarudArevov2JackpotInfo : IJackpotInfo
{
    private readonly Dictionary<string, long> jackpotValue = [];
    private readonly Dictionary<string, long> addedValue = [];

    /// <summary>Seconds of growth since a jackpot was won; all four share it.</summary>
    private double timePass;

    /// <summary>
    /// Each starts anywhere below its ceiling, or below the share of it that has grown since it was won.
    /// </summary>
    public ZarudArevov2JackpotInfo()
    {
        long multiple = BetMultipler();
        var growth = JsonUtil.GetJsonData(Session.Jackpotinfo, "jp_growth");
        foreach (var (key, rule) in Rules)
        {
            jackpotValue[key] = 0;
            float most = rule.MaxIncrease * multiple * JsonUtil.GetFloat(growth, key, 1);
            addedValue[key] = Chance.Next((int)Math.Min(most, int.MaxValue));
        }
    }

    /// <summary>The greatest first, as the server is told.</summary>
    public static IReadOnlyList<string> KeyList { get; } = ["grand", "major", "minor", "mini"];

    /// <summary>Growth and ceiling are those at the smallest bet.</summary>
    private static IReadOnlyDictionary<string, Rule> Rules { get; } = new Dictionary<string, Rule>
    {
        ["grand"] = new(1000, 10, 400_000),
        ["major"] = new(100, 16, 125_000),
        ["minor"] = new(10, 26, 17_500),
        ["mini"] = new(5, 12, 7_500),
    };

    private static ThemeSession Session => ThemeSession.Instance;

    public long GetMiniValue() => GetValue(JackpotType.MINI, Session.TotalBets);

    public long GetMinorValue() => GetValue(JackpotType.MINOR, Session.TotalBets);

    public long GetMajorValue() => GetValue(JackpotType.MAJOR, Session.TotalBets);

    public long GetGrandValue() => GetValue(JackpotType.GRAND, Session.TotalBets);

    /// <summary>Always for the present bet.</summary>
    public long GetValue(JackpotType jType, long totalBet) =>
        GetKey(jType) is { } key ? Session.JackpotsInPlay.Find(jType) ?? jackpotValue[key] : 0;

    /// <summary>The bar resets what was won; see <see cref="ResetJackpot"/>.</summary>
    public void Reset(JackpotType jType, long totalBet)
    {
    }

    public JsonNode GetInfo(long totalBets) =>
        new JsonObject(KeyList.Reverse().Select(key => KeyValuePair.Create(key, (JsonNode?)jackpotValue[key])));

    public void OnBetListChange(long bet)
    {
    }

    /// <summary>How many times the smallest bet is played; 0 while the player leaves.</summary>
    public long BetMultipler() => ThemeSession.IsExit || Session.TotalBetsList is not [> 0 and var smallest, ..]
        ? 0
        : Session.TotalBets / smallest;

    public void IncreaseValue(float deltaTime)
    {
        timePass += deltaTime;
        long multiple = BetMultipler();
        foreach (string key in KeyList)
        {
            var rule = Rules[key];
            long added = addedValue[key] + (long)MathF.Round(rule.Increase * deltaTime * multiple);
            addedValue[key] = added > rule.MaxIncrease * multiple ? 0 : added;
            ShowValue(key, rule);
        }
    }

    /// <summary>Another bet shows what would have grown at it in the same time.</summary>
    public void OnBetChange()
    {
        long multiple = BetMultipler();
        foreach (string key in KeyList)
        {
            var rule = Rules[key];
            addedValue[key] = (long)(timePass * (rule.Increase * multiple));
            ShowValue(key, rule);
        }
    }

    public void ResetJackpot(JackpotType type)
    {
        if (GetKey(type) is { } key)
        {
            if (Session.JackpotsInPlay.Collect(type))
            {
                (addedValue[key], timePass) = (0, 0);
                ShowValue(key, Rules[key]);
            }
        }
        else
        {
            LumexDebug.LogError("There is no jackpot of the type " + type);
        }
    }

    /// <summary>By name, the greatest first.</summary>
    public Dictionary<string, long> GetCurrentJackpotData() =>
        KeyList.ToDictionary(key => key, key => jackpotValue[key]);

    private static string? GetKey(JackpotType type) =>
        type is >= JackpotType.MINI and <= JackpotType.GRAND ? KeyList[JackpotType.GRAND - type] : null;

    private void ShowValue(string key, Rule rule) =>
        jackpotValue[key] = rule.BaseValue * Session.TotalBets + addedValue[key];

    /// <param name="BaseValue">In total bets.</param>
    /// <param name="Increase">Coins a second.</param>
    /// <param name="MaxIncrease">Beyond it the growth begins anew.</param>
    private sealed record Rule(int BaseValue, int Increase, long MaxIncrease);

    // The game doesn't use what follows; the names are given.

    public void Update(JsonNode? data)
    {
    }

    public bool IsOpen(JackpotType jType, long totalBet) => true;
}
