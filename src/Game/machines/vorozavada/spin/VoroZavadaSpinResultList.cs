using System.Text.Json.Nodes;

namespace VELKRovav.vorozavada;

/// <summary>A series whose jackpots come as pairs of tier and coins.</summary>
public class VoroZavadaSpinResultList(JsonNode data) : HoldSpinResultList(data)
{
    public override List<JackpotWin> ParseJackpotList(JsonNode data) =>
        JsonUtil.ParseList(JsonUtil.GetJsonData(data, "jackpot_list"), (_, pair) => new JackpotWin(pair!, New: true))
            ?? [];
}
