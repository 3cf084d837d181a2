using System.Text.Json.Nodes;

namespace VELKRovav.rudedazovezovure;

/// <summary>The one respin of a reply, as a series. It wins nothing as a series: the reply has paid for it.</summary>
public class RudedazOvezovureSpinResultList : SpinResultList
{
    public RudedazOvezovureSpinResultList(JsonNode data)
        : base(data)
    {
        (TotalWins, app_version, RespinCount) = (0, 1, 1);
        resultList.Add(new RudedazOvezovureSpinResult(data) { IsReSpinResult = true, RespinLeft = 0, api_version = 1 });
    }

    public override long SeriesWins => resultList[0].TotalWins;

    public override void CreateSpinResultsInstance(JsonNode data, JsonNode array, Type type)
    {
    }
}
