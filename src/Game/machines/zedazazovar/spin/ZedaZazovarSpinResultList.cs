using System.Text.Json.Nodes;

namespace VELKRovav.zedazazovar;

/// <summary>A series, with the games of the performers that it holds.</summary>
public class ZedaZazovarSpinResultList : SpinResultList
{
    public ZedaZazovarSpinResultList(JsonNode data)
        : base(data)
    {
        FeatureResults = [.. (JsonUtil.GetJsonData(data, "figure_list") as JsonArray ?? []).OfType<JsonObject>()
            .Select(ParseFigure)];
    }

    /// <summary>The spins of each performer's game, in the order in which the performers are collected.</summary>
    public List<List<SpinResult>> FeatureResults { get; }

    public override void CreateSpinResultsInstance(JsonNode data, JsonNode array, Type type)
    {
        foreach (var spin in array.AsArray())
        {
            ReplyRebuilder.Rebuild(spin);
        }
        base.CreateSpinResultsInstance(data, array, type);
    }

    /// <param name="respinCount">The number of the respin; 0 is the spin that started the series.</param>
    public override SpinResult? GetRespinResult(int respinCount) => resultList[respinCount];

    /// <param name="figure">One spin, or a list of them.</param>
    private static List<SpinResult> ParseFigure(JsonObject figure)
    {
        JsonObject[] spins = figure["spin_list"] is JsonArray list ? [.. list.OfType<JsonObject>()] : [figure];
        if (spins.Length > 0 && spins[^1]["total_wins"] is null)
        {
            spins[^1]["total_wins"] = figure["total_wins"]?.DeepClone();
        }
        return [.. spins.Select(spin =>
        {
            ReplyRebuilder.Rebuild(spin);
            return new ZedaZazovarSpinResult(spin, isFeatureData: true);
        })];
    }
}
