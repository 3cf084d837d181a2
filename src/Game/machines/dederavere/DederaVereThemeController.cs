using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.dederavere;

/// <summary>Holds all three kinds of bonus symbols, and keeps the count towards the super game.</summary>
public class DederaVereThemeController : LinkThemeController
{
    private static DederaVereHelper Helper => DederaVereHelper.Instance!;

    /// <summary>A stored series that can't be read is dropped, so its key alone doesn't make a recovery.</summary>
    public override ThemeState InitThemeState()
    {
        var state = base.InitThemeState();
        Helper.isrecover = state.themeScene == GameType.Respin;
        return state;
    }

    public override ThemeRespinState? GetThemeRespin() =>
        DederaVereThemeRespinState.UnSerializer(ThemeManager.current_theme?.Name ?? "");

    public override List<int> GetFixedUnitId(SpinResult result) => Session.IsInRespin() || Session.IsHitRespin()
        ? GetFixedUnitId([.. DederaVereSymbols.Bonuses.SelectMany(result.FindItemPositions)])
        : [];

    public override JsonNode? GetExtraData() => new JsonObject
    {
        ["free_triggers"] = Helper.spinRecord.GetFreeTriggersCount(),
        ["avg_bet"] = Helper.spinRecord.AverageOrPresentBet,
    };

    /// <summary>A spin is counted here and not where it is read, since a stored series is read again.</summary>
    public override void UpdateSpinResultData(SpinResult? result)
    {
        if (result is DederavereSpinResult spin && !Session.IsInRespin())
        {
            Helper.spinRecord.Count(spin);
            Helper.spinRecord.TakeOver(spin.CollectedTriggers);
            spin.ShowSuperScatters();
        }
        base.UpdateSpinResultData(result);
    }

    protected override ThemeRespinState CreateRespinState(string themeName, JsonNode data) =>
        new DederaVereThemeRespinState(themeName, data, FullRespins);
}
