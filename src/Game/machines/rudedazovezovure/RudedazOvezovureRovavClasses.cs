/*
 * Answers the framework's questions about which classes and settings make up this machine. A few
 * members return plain flags or new session and theme data objects, while the others return a
 * Type, so the choice of a class is kept apart from its creation. To swap a part of the machine,
 * change its Type here; the replacement has to fit the role that the base class expects of it.
 */
namespace VELKRovav.rudedazovezovure;

/// <summary>
/// Midnight Jars: potions fill three jars, and a full one gives a respin with more rows or more wilds.
/// </summary>
public class RudedazOvezovureRovavClasses : RovavClassesV2
{
    /// <summary>How many line bets make the total bet, however many rows are open.</summary>
    private const int LineCount = 75;

    public override bool IsPortrait() => true;

    /// <summary>
    /// Each call builds a new session, so a caller that needs its state later has to keep the
    /// object it got.
    /// </summary>
    public override ThemeSession GetCurrentSession() => new RudedazOvezovureThemeSession();

    public override ThemeConfigData GetThemeConfigData() => new RudedazOvezovureThemeConfigData();

    /// <summary>
    /// The total bet doesn't matter: a line bet of 2 gives a total bet of 150 with three rows open
    /// or with six. The 75 matches the theme data's lines, which are 30 lower, 30 upper and 15
    /// crossing ones.
    /// </summary>
    public override int GetMultiplier(long totalBet) => LineCount;

    public override bool IsBottomUp() => true;

    public override bool IsBigWinPlayerV2() => true;

    public override Type GetThemeEnterClass() => typeof(RudedazOvezovureEnterThemeClass);

    public override Type GetThemeHelper() => typeof(RudedazOvezovureHelper);

    public override Type GetThemeController() => typeof(RudedazOvezovureThemeController);

    public override Type GetSpinResult() => typeof(RudedazOvezovureSpinResult);

    public override Type GetSpinResultList() => typeof(RudedazOvezovureSpinResultList);

    public override Type GetPlayBarUIController() => typeof(RudedazOvezovurePlayBarUIController);

    public override Type GetBottomBarUIController() => typeof(RudedazOvezovureBottomBarUIController);

    public override Type GetNormalUIController() => typeof(RudedazOvezovureNormalUIController);

    public override Type GetFreeUIController() => typeof(RudedazOvezovureFreeUIController);

    public override Type GetClassicRotationUnit() => typeof(RudedazOvezovureClassicRotationUnit);

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override Type GetAnimationChain() => typeof(RudedazOvezovureAnimationChain);

    public override Type GetLineAnimationPlayer() => typeof(RudedazOvezovureLineAnimationPlayer);

    /// <summary>
    /// Both this player and the big win player below count WinsWithoutBonus, so a change to the
    /// counted amount belongs in both.
    /// </summary>
    public override Type GetSmallWinAnimationPlayerV2() => typeof(RudedazOvezovureSmallWinPlayer);

    public override Type GetBigWinAnimationPlayerV2() => typeof(RudedazOvezovureBigWinPlayer);

    public override Type GetFreeSpinHitPlayer() => typeof(RudedazOvezovureFreeSpinHitPlayer);

    public override Type GetTriggerFreeSpin() => typeof(RudedazOvezovureFreeSpinStart);

    public override Type GetFreeStatementFreeSpin() => typeof(RudedazOvezovureFreeSpinStatement);
}
