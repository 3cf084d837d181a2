using System.Collections;
using System.Text.Json.Nodes;

namespace VELKRovav.vodurudidariz;

/// <summary>Counts towards the super games, and holds their wild reels still.</summary>
public class VodurudIdarizThemeController : ThemeControllerV2
{
    private static VodurudIdarizThemeHelper Helper => VodurudIdarizThemeHelper.Instance!;

    public override JsonNode? GetExtraData() => new JsonObject
    {
        ["free_triggers"] = Helper.spinRecord.GetFreeTriggersCount(),
        ["avg_bet"] = Helper.spinRecord.AverageOrPresentBet,
    };

    protected override void TakeOver(SpinResult result, JsonNode reply)
    {
        base.TakeOver(result, reply);
        Helper.spinRecord.Count(result, reply);
    }

    public override HashSet<int> GetFixedRotationGroups(SpinResult result) => GetFixedHashset();

    public static HashSet<int> GetFixedHashset() => Helper.IsSuperFree() ? [.. Helper.GetSuperFreeFixedCol()] : [];

    public override void OnSpinResult(SpinResult? result) => StartRoutine(PlayAddWildAni(result));

    /// <summary>The first spin of every free game turns for longer, while wilds rain onto the reels.</summary>
    private IEnumerator PlayAddWildAni(SpinResult? result)
    {
        if (result is not null && Session.IsFreeSpin() && Session.FreeSpinCount() == Session.FreeSpinLeft() + 1)
        {
            if (Helper.AddParticle("jia_wild", playbarController?.view, seconds: 3) is { } rain)
            {
                RovavSoundPlayer.Instance?.Play("wild_add", rain);
            }
            yield return Wait.Seconds(2);
        }
        base.OnSpinResult(result);
    }

    // The game doesn't use what follows; the names are given.

    public static new VodurudIdarizThemeController? Instance =>
        ThemeControllerV2.Instance as VodurudIdarizThemeController;
}
