/*
 * Names the classes, data and fixed values with which the shared code runs this machine. Most
 * methods return a Type for a role and create nothing, while the jackpot info, result builder and
 * theme configuration are new objects at each call. Several classes reach each other by casting a
 * shared instance to the type named here, so replacing a type can break code that looks unrelated.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vodurudidariz;

/// <summary>
/// Turnip Fair: four bonus reels that lead to a big wheel, and super games with whole reels of wilds.
/// </summary>
public class VodurudIdarizRovavClasses : RovavClassesV2
{
    public override Type GetAnimationChain() => typeof(VodurudIdarizAnimationChain);

    public override Type GetThemeController() => typeof(VodurudIdarizThemeController);

    /// <summary>
    /// The animation chain uses this controller's Instance without a null check when it turns to
    /// the free game.
    /// </summary>
    public override Type GetPlayBarUIController() => typeof(VodurudIdarizPlayBarUIController);

    /// <summary>
    /// The chain looks for this type to find out whether a spin has the reel feature. With any
    /// other result type the bonus reels are left out without an error.
    /// </summary>
    public override Type GetSpinResult() => typeof(VodurudIdarizSpinResult);

    public override Type GetClassicRotationController() => typeof(VodurudIdarizRotationControllerV2);

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => new VodurudIdarizJackpotInfo(jackpotData);

    public override Type GetClassicRotationUnit() => typeof(VodurudIdarizClassicRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    /// <summary>
    /// The animation chain asks for this type when it shows the start panel, after the transition.
    /// </summary>
    public override Type GetTriggerFreeSpin() => typeof(VodurudIdarizFreeStartPanel);

    public override Type GetJackpotUIController() => typeof(VodurudIdarizJackpotUIController);

    public override Type GetFreeSpinHitPlayer() => typeof(VodurudIdarizFreeSpinHitPlayer);

    public override Type GetLineAnimationPlayer() => typeof(VodurudIdarizLineAnimationPlayer);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(VodurudIdarizSmallWinPlayer);

    public override Type GetBigWinAnimationPlayerV2() => typeof(VodurudIdarizBigWinPlayer);

    public override Type GetFreeStatementFreeSpin() => typeof(VodurudIdarizFreeSpinStatement);

    public override Type GetRetriggerFreeSpin() => typeof(VodurudIdarizExtraFreeSpinManager);

    /// <summary>
    /// The bet plays no part: the answer is 50 for any total.
    /// </summary>
    public override int GetMultiplier(long totalBet) => 50;

    public override IResultBuilder GetCurThemeResultBuilder() => new VodurudIdarizSpinResultBuilder();

    public override Type GetThemeEnterClass() => typeof(VodurudIdarizThemeEnterClass);

    /// <summary>
    /// The theme controller and the chain take this helper's Instance as given. Another type here
    /// would make it null, and they would fail at its first use.
    /// </summary>
    public override Type GetThemeHelper() => typeof(VodurudIdarizThemeHelper);

    public override ThemeConfigData GetThemeConfigData() => new VodurudIdarizThemeConfigData();

    public override Type GetNormalUIController() => typeof(VodurudIdarizNormalUIController);

    public override Type GetFreeUIController() => typeof(VodurudIdarizFreeUIController);
}
