using System.Text.Json.Nodes;

namespace VELKRovav.zoreravaradaru;

/// <summary>
/// Bamboo Bowl: ways on five reels, and coins that win a choice of respins or free spins. Its package brings the
/// layouts and the tables of symbols, animations and sounds.
/// </summary>
public class ZorerAvarAdaruRovavClasses : RovavClasses
{
    public override bool IsPortrait() => true;

    public override ThemeSession GetCurrentSession() => new ZorerAvarAdaruThemeSessionV2();

    /// <summary>
    /// The entry tells how far the major and the grand have grown. It is asked once for a visit, and not by the bar, of
    /// which each change of game makes a new one.
    /// </summary>
    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData)
    {
        var jackpots = new ZorerAvarAdaruJackpotInfo();
        jackpots.TakeOver(JsonUtil.GetJsonData(ThemeSession.Instance.EnterThemeData, "jackpot_growth"));
        return jackpots;
    }

    public override int GetMultiplier(long totalBet) => 88;

    public override bool IsAllLine() => true;

    public override bool IsBigWinPlayerV2() => true;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;

    public override Type GetPlayingScene() => typeof(ZorerAvarAdaruPlayingScene);

    public override Type GetThemeController() => typeof(ZorerAvarAdaruController);

    public override Type GetFreeUILogicController() => typeof(ZorerAvarAdaruFreeUIController);

    public override Type GetPlayBarUIController() => typeof(ZorerAvarAdaruPlayBarUIController);

    public override Type GetJackpotUIController() => typeof(ZorerAvarAdaruJackpotUIController);

    public override Type GetSpinResult() => typeof(ZorerAvarAdaruSpinResult);

    public override Type GetSpinResultList() => typeof(ZorerAvarAdaruSpinResultList);

    public override Type GetGridRotationController() => typeof(ZorerAvarAdaruGridRotationController);

    public override Type GetClassicRotationUnit() => typeof(ZorerAvarAdaruClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(ZorerAvarAdaruGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper01);

    public override Type GetAnimationChain() => typeof(ZorerAvarAdaruAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(ZorerAvarAdarLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(ZorerAvarAdaruSmallWinPlayer);

    public override Type GetBigWinAnimationPlayerV2() => typeof(ZorerAvarAdaruBigWinPlayer);

    public override Type GetSpecialFeaturePlayer() => typeof(ZorerAvarAdaruSpecialFeaturePlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(ZorerAvarAdaruFreeSpinHitPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(ZorerAvarAdaruFreeStatement);

    public override Type GetRespinHitPlayer() => typeof(ZorerAvarAdaruReSpinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(ZorerAvarAdaruRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(ZorerAvarAdaruRespinSettlementPlayer);
}
