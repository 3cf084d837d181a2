using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace VELKRovav.zerorizide;

/// <summary>
/// An unfinished pick board. It is stored after every pick, so that the player can leave and come back to it.
/// </summary>
/// <param name="pickdata">What is still to be revealed, in this order.</param>
/// <param name="freecount">Free spins revealed.</param>
/// <param name="pickleft">Picks made.</param>
/// <param name="pickcount">Picks won.</param>
public sealed record ZerorIzideFreeSpinChooseData(IReadOnlyList<PickListData> pickdata, int freecount, int pickleft,
    int pickcount)
{
    private const string Key = "zerorizide_freebubbledata";
    private const string Nothing = "0";

    public static bool IsPending => Settings.GetString(Key, Nothing) != Nothing;

    public bool IsFinished => pickdata.Count == 0 || pickleft >= pickcount;

    /// <summary>The stored board; a damaged one is taken for a finished one.</summary>
    public static ZerorIzideFreeSpinChooseData Load()
    {
        try
        {
            var json = JsonNode.Parse(Settings.GetString(Key, Nothing)!) as JsonObject;
            return new(
                PickListData.ParseList(JsonUtil.GetJsonData(json, "pickdata")),
                JsonUtil.GetInt(json, "freecount"),
                JsonUtil.GetInt(json, "pickleft"),
                JsonUtil.GetInt(json, "pickcount"));
        }
        catch (Exception error) when (error is JsonException or FormatException or InvalidOperationException
            or ArgumentException)
        {
            LumexDebug.LogWarning("The stored pick board is damaged: " + error.Message);
            return new([], 0, 0, 0);
        }
    }

    /// <summary>Stores the board that a spin has won, if it has.</summary>
    public static void Begin(ZerorIzideSpinResult spin)
    {
        if (spin.PickCount > 0)
        {
            new ZerorIzideFreeSpinChooseData(spin.pick_result, 0, 0, spin.PickCount).Save();
        }
    }

    public static void Clear() => Settings.SetString(Key, Nothing);

    /// <summary>The choice with its next pick revealed.</summary>
    public ZerorIzideFreeSpinChooseData Pick(out PickListData pick)
    {
        pick = pickdata[0];
        return new(
            [.. pickdata.Skip(1)],
            freecount + (pick.IsPicks ? 0 : pick.count),
            pickleft + 1,
            pickcount + (pick.IsPicks ? pick.count : 0));
    }

    public void Save()
    {
        if (IsFinished)
        {
            Clear();
            return;
        }
        Settings.SetString(Key, new JsonObject
        {
            ["pickdata"] = new JsonArray(
                [.. pickdata.Select(
                    pick => new JsonArray(pick.picktype, pick.count.ToString(CultureInfo.InvariantCulture)))]),
            ["freecount"] = freecount,
            ["pickleft"] = pickleft,
            ["pickcount"] = pickcount,
        }.ToJsonString());
    }
}
