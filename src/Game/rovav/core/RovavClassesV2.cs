/*
 * Names the concrete classes that make up a machine on the newer framework, by overriding the
 * factory methods of RovavClasses. Callers ask for a Type and create or attach it themselves, as
 * ThemeControllerV2 does with the play bar. What isn't overridden here, such as the spin result
 * classes, comes from the base.
 */
namespace VELKRovav;

/// <summary>The base of machines on the newer framework.</summary>
public class RovavClassesV2 : RovavClasses
{
    /// <summary>
    /// Builds a new session at each call, so the caller must keep the one it gets.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override Type GetAnimationChain() => typeof(AnimationChainV2);

    /// <summary>
    /// ThemeControllerV2 extends SpinController and not ThemeController, so code that casts to
    /// ThemeController doesn't find it.
    /// </summary>
    public override Type GetThemeController() => typeof(ThemeControllerV2);

    public override Type GetPlayBarUIController() => typeof(PlayBarUIControllerV2);

    public override Type GetBottomBarUIController() => typeof(BottomBarUIControllerV2);

    public override Type GetGridRotationController() => typeof(GridRotationControllerV2);

    public override Type GetClassicRotationController() => typeof(ClassicRotationControllerV2);

    public override Type GetTriggerFreeSpin() => typeof(TriggerFreeSpinCountV2);

    public override Type GetFreeSpinHitPlayer() => typeof(FreeSpinHitPlayerV2);

    public override Type GetLineAnimationPlayer() => typeof(LineAnimationPlayerV2);

    public override Type GetRespinChangePlayer() => typeof(RespinChangePlayerV2);

    public override Type GetRespinSettlementPlayer() => typeof(RespinSettlementPlayerV2);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(SmallWinAnimationPlayerV22);

    public override Type GetBigWinAnimationPlayerV2() => typeof(BigWinAnimationPlayerV22);

    public override Type GetFreeStatementFreeSpin() => typeof(FreeStatementV2);

    public override Type GetRetriggerFreeSpin() => typeof(ExtraFreeSpinManagerV2);

    /// <summary>The machine's scene places its cells, and names them as its results count.</summary>
    public override int GetCellRow(int row) => row;

    public override bool IsTransplantTheme() => true;

    public override bool IsNewMode() => true;

    public override bool HasOwnScene() => true;

    public override Type GetThemeEnterClass() => typeof(ThemeEnterClassV2);
}
