/*
 * Tells the common game code which classes and settings make up this machine. Most members return
 * a Type rather than an object; only the jackpot info and the config data are built here, anew
 * with each call. The class stores nothing itself, so its members don't depend on the order in
 * which they are asked.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zerorizide;

/// <summary>Hex Fizz: a witch's bubbles rise over the reels, turn symbols wild and burst.</summary>
public class ZerorIzideRovavClasses : RovavClassesV2
{
    /// <summary>How many line bets make the total bet.</summary>
    private const int LineBets = 50;

    public override bool IsPortrait() => true;

    public override IJackpotInfo BuildJackpotInfo(JsonNode? jsonData) => new ZerorIzideJackPotInfo(jsonData);

    public override ThemeConfigData GetThemeConfigData() => new ZerorIzideThemeConfigData();

    /// <summary>
    /// The same for each bet, whatever the argument: a total bet of 5000 is 50 line bets of 100.
    /// </summary>
    public override int GetMultiplier(long totalbets) => LineBets;

    public override bool IsBigWinPlayerV2() => true;

    public override Type GetThemeEnterClass() => typeof(ZerorIzideThemeEnter);

    public override Type GetThemeHelper() => typeof(ZerorIzideHelper);

    public override Type GetThemeController() => typeof(ZerorIzideThemeController);

    /// <summary>
    /// ZerorIzideThemeController casts each spin's result to this type without testing it, so an
    /// unrelated type here would make that cast throw.
    /// </summary>
    public override Type GetSpinResult() => typeof(ZerorIzideSpinResult);

    public override Type GetPlayBarUIController() => typeof(ZerorIzidePlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(ZerorIzideBottomBarUIController);

    public override Type GetNormalUIController() => typeof(ZerorIzideNormalUiController);

    public override Type GetFreeUIController() => typeof(ZerorIzideFreeUIController);

    public override Type GetJackpotUIController() => typeof(ZerorIzideJackPotUIController);

    public override Type GetClassicRotationUnit() => typeof(ZerorIzideClassicRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override Type GetAnimationChain() => typeof(ZerorIzideAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(ZerorIzideLineAnimationPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(ZerorIzideFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(ZerorIzideFreeStartPopup);

    /// <summary>
    /// The popup of the first trigger serves again; the theme controller also opens it for an
    /// unfinished pick board.
    /// </summary>
    public override Type GetRetriggerFreeSpin() => typeof(ZerorIzideFreeStartPopup);

    public override Type GetFreeStatementFreeSpin() => typeof(ZerorIzideFreeSpinEnd);
}
