using System.Text.Json.Nodes;

namespace VELKRovav.rarariduv;

public class RararIduvSpinResultList : SpinResultList
{
    public RararIduvSpinResultList(JsonNode data)
        : base(data) =>
        RespinBonus =
        [
            .. GetBonusFeatures(resultList.Count - 1)
                .OrderBy(bonus => bonus.position.Row).ThenBy(bonus => bonus.position.Column),
        ];

    /// <summary>All bonus symbols of the series, in the order in which they are collected.</summary>
    public IReadOnlyList<BonusFeature> RespinBonus { get; }

    /// <summary>The total that is collected holds the win of the spin that starts the series as well.</summary>
    public override long SeriesWins => TotalWins - resultList[0].TotalWins;

    /// <summary>Those that have landed up to a result, and in it.</summary>
    public List<BonusFeature> GetBonusFeatures(int resultIndex) =>
        [.. resultList.Take(resultIndex + 1).Cast<RararIduvSpinResult>().SelectMany(result => result.bonus_feature)];

    /// <summary>The series of a stored record; none when the record is damaged or has no respin left to show.</summary>
    public static RararIduvSpinResultList? Restore(RespinState state)
    {
        try
        {
            var list = new RararIduvSpinResultList(state.GetSpinResultList()!);
            bool isSound = list.resultList.TrueForAll(result => result is RararIduvSpinResult { unlockRow: > 0 })
                && list.resultList[state._ResultIndex].RespinLeft is > 0 and var left
                && left == list.resultList.Count - 1 - state._ResultIndex;
            return isSound ? list : null;
        }
        catch (Exception error)
        {
            LumexDebug.LogWarning("The stored series can't be read: " + error.Message);
            return null;
        }
    }
}
