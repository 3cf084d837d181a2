/*
 * Tells the framework which types make up this machine: controllers, animation players, popups and
 * the spin result. Most answers are only types, which leaves creating them to the caller, while
 * the jackpot info and the session are built right here. A new machine-specific class takes effect
 * once its getter here returns it.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.puppygrand;

/// <summary>Ribbon Pup: a ring of thirty stripes that spins raise, and a board of ten fires that pays them.</summary>
public class PuppyGrandRovavClasses : RovavClasses
{
    public override bool IsPortrait() => true;

    public override Type GetThemeController() => typeof(PuppyGrandThemeController);

    public override Type GetSpinResult() => typeof(PuppyGrandSpinResult);

    public override Type GetAnimationChain() => typeof(PuppyGrandAnimationChain);

    public override Type GetNormalUILogicController() => typeof(PuppyGrandNormalUILogicController);

    public override Type GetFreeUILogicController() => typeof(PuppyGrandFreeUILogicController);

    public override Type GetPlayBarUIController() => typeof(PuppyGrandPlayBarUIController);

    public override Type GetPlayingScene() => typeof(PuppyGrandPlayingScene);

    public override Type GetTriggerFreeSpin() => typeof(PuppyGrandTriggerFreeSpin);

    public override Type GetFreeSpinWinView() => typeof(PuppyGrandFreeSpinWinView);

    public override Type GetClassicRotationUnit() => typeof(PuppyGrandClassicRotationUnit);

    /// <summary>
    /// This helper is shared with the hold-and-spin machines, so a change to it reaches beyond this
    /// machine.
    /// </summary>
    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override Type GetJackpotUIController() => typeof(PuppyGrandJackpotUIController);

    public override Type GetSmallWinAnimationPlayerV2() => typeof(PuppyGrandSmallWinPlayer);

    public override Type GetBigWinAnimationPlayerV2() => typeof(PuppyGrandBigWinPlayer);

    public override IJackpotInfo BuildJackpotInfo(JsonNode? jackpotData) => new PuppyGrandJackpotInfo(jackpotData);

    /// <summary>
    /// Each call makes a new session, so whoever needs its state must keep the instance rather than
    /// ask again.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new ThemeSessionV2();

    public override int GetMultiplier(long totalBet) => 25;
}
