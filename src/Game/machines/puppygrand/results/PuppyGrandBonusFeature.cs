using System.Text.Json.Nodes;

namespace VELKRovav.puppygrand;

/// <summary>The whole bonus feature of one spin, if it has one.</summary>
public sealed class PuppyGrandBonusFeature
{
    private const int Stripes = PuppyGrandConfig.Stripes;

    /// <param name="json">The stripes that each respin hits.</param>
    public PuppyGrandBonusFeature(JsonNode? json = null, int leftIndex = 0)
    {
        if (json is not JsonArray { Count: > 0 } respins)
        {
            return;
        }
        this.leftIndex = leftIndex;
        hitColumnList =
            [.. respins.Select(hits =>
                hits!.AsArray().Select(stripe => ((int)stripe! - leftIndex + Stripes) % Stripes).ToList())];
        bonusList = [.. hitColumnList.SelectMany(hits => hits).Order()
            .Select(column => (leftIndex + column) % Stripes)];
    }

    public bool IsHit => hitColumnList.Count > 0;

    /// <summary>The stripe of the board's first column.</summary>
    public int leftIndex { get; }

    /// <summary>The columns that each respin hits.</summary>
    public List<List<int>> hitColumnList { get; } = [];

    /// <summary>All stripes that are hit, from the board's left to its right.</summary>
    public List<int> bonusList { get; } = [];
}
