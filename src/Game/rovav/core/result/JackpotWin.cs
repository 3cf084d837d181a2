using System.Globalization;
using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>One jackpot won. What can't be read is logged and leaves the rest as it is.</summary>
public class JackpotWin
{
    public JackpotWin(JsonNode jackpotData) => Init(jackpotData);

    /// <param name="jackpotData">A pair of type and coins.</param>
    /// <param name="New">Chooses this form.</param>
    public JackpotWin(JsonNode jackpotData, bool New) => Initnew(jackpotData);

    /// <param name="type">Also the key of the coins.</param>
    /// <param name="jackpotData">Holds the coins.</param>
    public JackpotWin(string type, JsonNode jackpotData) => InitV2(type, jackpotData);

    public JackpotWin(JackpotType jackpotType, long coins) => (this.jackpotType, this.coins) = (jackpotType, coins);

    public JackpotType jackpotType { get; set; }

    public long coins { get; set; }

    public HitLine? jackPotHitLine { get; set; }

    /// <summary>The symbols that won it, by the server's keys.</summary>
    public Dictionary<int, Position>? jackPotHitItemsPos { get; set; }

    public override string ToString() => $"JackpotType: {jackpotType}  coins: {coins}";

    public virtual void InitV2(string type, JsonNode jackpotData) => Try(() =>
    {
        jackpotType = ParseType(type);
        coins = long.Parse(JsonUtil.GetString(jackpotData, type, "0"), CultureInfo.InvariantCulture);
    });

    public virtual void Initnew(JsonNode jackpotData)
    {
        Try(() => jackpotType = ParseType(jackpotData[0]!.ToString()));
        string text = jackpotData[1]?.ToString() ?? "";
        int dot = text.LastIndexOf('.');
        coins = long.TryParse(dot < 0 ? text : text[..dot], CultureInfo.InvariantCulture, out long number) ? number : 0;
    }

    public virtual void Init(JsonNode jackpotData) => Try(() =>
    {
        jackpotType = ParseType(JsonUtil.GetString(jackpotData, "jackpot_type", ""));
        coins = JsonUtil.GetLong(jackpotData, "jackpot_coins");
        if (JsonUtil.GetJsonData(jackpotData, "hit_line") is { } line)
        {
            jackPotHitLine = new HitLine((int)line[0]!, (int)line[1]!, (int)line[2]!, 0, 1);
        }
        if (JsonUtil.GetJsonData(jackpotData, "hit_items") is { } items)
        {
            jackPotHitItemsPos = [];
            foreach (var item in items.AsArray())
            {
                jackPotHitItemsPos.Add((int)item![2]!, new Position((int)item[0]!, (int)item[1]!));
            }
        }
    });

    private static JackpotType ParseType(string name) => Enum.Parse<JackpotType>(name.ToUpperInvariant());

    private static void Try(Action read)
    {
        try
        {
            read();
        }
        catch (Exception error)
        {
            LumexDebug.LogException(error);
        }
    }

    // The game doesn't use what follows; the names are given.

    private string LowerCaseType => jackpotType.ToString().ToLowerInvariant();

    public string GetVipTitleAnimationName() => LowerCaseType + "VipTitle";

    public string GetVipBarAnimationName() => LowerCaseType + "VipFrame";

    public string GetVipFontName() => LowerCaseType + "_zi";
}
