/*
 * Binds the machine to its own parts: callers ask the overrides here for a session, the
 * configuration, a few settings or a class. The session and the configuration are built anew at
 * each call, while the overrides that return a Type name only a class and leave its creation to
 * the caller. A part that is not overridden here stays as RovavClassesV2 gives it.
 */
namespace VELKRovav.zirorivuza;

/// <summary>
/// Panda Path: lines of lotus flowers win free spins, and a pair of scales offers coins in place of many of them.
/// </summary>
public class ZirorIvuzaRovavClasses : RovavClassesV2
{
    /// <summary>How many line bets make the total bet.</summary>
    public const int LineCount = 30;

    public override ThemeSession GetCurrentSession() => new ZirorIvuzaThemeSessionV2();

    public override ThemeConfigData GetThemeConfigData() => new ZirorIvuzaThemeConfigData();

    /// <summary>
    /// The bet passed in plays no part. With 30 lines, a total bet of 3000 means 100 on each line,
    /// and ZirorIvuzaTriggerFree divides by the same constant.
    /// </summary>
    public override int GetMultiplier(long totalBet) => LineCount;

    public override bool IsBigWinPlayerV2() => true;

    public override Type GetThemeHelper() => typeof(ZirorIvuzaHelper);

    public override Type GetSpinResult() => typeof(ZirorIvuzaSpinResult);

    public override Type GetBottomBarUIController() => typeof(ZirorIvuzaBottomPlatBarUIController);

    public override Type GetNormalUIController() => typeof(ZirorIvuzaNormalUIController);

    public override Type GetFreeUIController() => typeof(ZirorIvuzaFreeUIController);

    public override Type GetClassicRotationUnit() => typeof(ZirorIvuzaClassicUnit);

    public override Type GetRotationUnitHelper() => typeof(ZirorIvuzaRotaionUnitHelper);

    public override Type GetAnimationChain() => typeof(ZirorIvuzaAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(ZirorIvuzaLineAnimationPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(ZirorIvuzaFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(ZirorIvuzaTriggerFreeSpinManager);

    public override Type GetRetriggerFreeSpin() => typeof(ZirorIvuzaRetriggerFreeSpin);

    public override Type GetFreespinInProcessPlayer() => typeof(ZirorIvuzaFreeInProcessPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(ZirorIvuzaFreeStatement);
}
