/*
 * Names the classes and rules that make up this machine. Most overrides return a Type instead of
 * an object, so creating the instance is left to the caller, and whatever isn't overridden here
 * comes from RaviduDudiRovavClasses.
 */
namespace VELKRovav.rireviv;

/// <summary>Plump Wallet: ways on four rows, and wallets that win as many respins as there are of them.</summary>
public class RirEvivRovavClasses : RaviduDudiRovavClasses
{
    /// <summary>
    /// Makes a new session on each call, so a caller that needs the same state again has to keep
    /// the one it got.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override bool IsAllLine() => true;

    /// <summary>
    /// The same 75 for every bet; totalBet is ignored.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 75;

    public override bool IsTransplantTheme() => true;

    /// <summary>
    /// This controller delays results that bring a feature.
    /// </summary>
    public override Type GetThemeController() => typeof(RirEvivController);

    public override Type GetPlayingScene() => typeof(RirEvivPlayingScene);

    public override Type GetSpinResult() => typeof(RirEvivSpinResult);

    public override Type GetSpinResultList() => typeof(RirEvivSpinResultList);

    public override Type GetPlayBarUIController() => typeof(RirEvivPlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(RirEvivBottomBarUIController);

    public override Type GetClassicRotationUnit() => typeof(RirEvivClassicRotationUnit);

    public override Type GetGridRotationUnit() => typeof(RirEvivGridRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RirEvivRotationUnitHelper);

    public override Type GetRespinHitPlayer() => typeof(RirEvivRespinHitPlayer);

    public override Type GetRespinChangePlayer() => typeof(RirEvivRespinChangePlayer);

    public override Type GetRespinSettlementPlayer() => typeof(RirEvivRespinSettlementPlayer);

    /// <summary>
    /// The signature allows null, but this machine always supplies a player.
    /// </summary>
    public override Type? GetExtraRespinPlayer() => typeof(RirEvivExtraRespinPlayer);

    public override Type GetLineAnimationPlayer() => typeof(RirEvivLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayer() => typeof(RirEvivSmallWinPlayer);

    public override Type GetBigWinAnimationPlayer() => typeof(RirEvivBigWinPlayer);

    public override Type GetMegaWinAnimationPlayer() => typeof(RirEvivMegaWinPlayer);

    public override Type GetHugeWinAnimationPlayer() => typeof(RirEvivHugeWinPlayer);
}
