using System.Text.Json.Nodes;
using VELKRovav;

/// <summary>
/// A machine's answers: which class plays each part of its screen, and a few numbers. The rest of the game reaches a
/// machine only through these. Machines override what differs.
/// </summary>
public class RovavClasses
{
    private static readonly Dictionary<Type, RovavClasses> _keyValuePairs = [];

    /// <summary>
    /// The machine called N is VELKRovav.n.NRovavClasses; null when this build doesn't have it or it isn't ready.
    /// </summary>
    public static RovavClasses? BuildRovavClass(string playingName)
    {
        string typeName = GetTypeName(playingName);
        if (MachineTypes.Find(typeName) is not { } type)
        {
            LumexDebug.LogWarning("RovavClasses Not Found: " + typeName);
            return null;
        }
        var classes = GetInstance(type);
        return classes.IsReady() ? classes : null;
    }

    /// <summary>Finds a machine by its name in any letter case, whether it is ready or not.</summary>
    internal static RovavClasses? FindInAnyCase(string themeName) =>
        MachineTypes.Find(GetTypeName(themeName), ignoresCase: true) is { } type ? GetInstance(type) : null;

    public static string GetTypeName(string name) => $"VELKRovav.{name.ToLowerInvariant()}.{name}RovavClasses";

    private static RovavClasses GetInstance(Type type)
    {
        if (!_keyValuePairs.TryGetValue(type, out var classes))
        {
            _keyValuePairs[type] = classes = (RovavClasses)CreateInstance(type);
        }
        return classes;
    }

    /// <summary>The answers of the open machine.</summary>
    public static RovavClasses? GetDefault() =>
        ThemeConfigPool.GetCurrentConfig() is { } config ? BuildRovavClass(config.PlayingName) : null;

    public static object CreateInstance(Type type, params object?[] parameters) =>
        Activator.CreateInstance(type, parameters) ?? throw new ArgumentException($"{type} can't be created.");

    // Both frameworks ask for these.

    /// <summary>False hides the machine.</summary>
    public virtual bool IsReady() => true;

    /// <summary>The newer way to present spins and music.</summary>
    public virtual bool IsNewMode() => false;

    /// <summary>The window is turned before the machine's package is there, so that can't tell it.</summary>
    public virtual bool IsPortrait() => false;

    /// <summary>A package that is loaded with the machine's own, such as its family's; none for most.</summary>
    public virtual string? GetFamilyPackage() => null;

    /// <summary>
    /// The machine brings a scene of its own, which the next two set up; the others are built on the common one.
    /// </summary>
    public virtual bool HasOwnScene() => false;

    public virtual Type GetThemeEnterClass() => typeof(ThemeEnterClass);

    public virtual Type GetThemeHelper() => typeof(ThemeHelper);

    public virtual ThemeConfigData GetThemeConfigData() => new();

    public virtual ThemeSession GetCurrentSession() => new();

    public virtual Type GetThemeController() => typeof(ThemeController);

    public virtual Type GetPlayBarUIController() => typeof(PlayBarUIController);

    public virtual Type GetBottomBarUIController() => typeof(BottomBarUIController);

    public virtual Type GetJackpotUIController() => typeof(JackPotUIController);

    /// <summary>Constructed with a reply's data, or with a grid.</summary>
    public virtual Type GetSpinResult() => typeof(SpinResult);

    public virtual Type GetSpinResultList() => typeof(SpinResultList);

    public virtual Type GetJackpotWin() => typeof(JackpotWin);

    /// <summary>None for a machine without growing jackpots.</summary>
    public virtual IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => null;

    /// <summary>The jackpots are built anew from every result that has some.</summary>
    public virtual bool IsNeedClearJackpotInfo() => false;

    public virtual IResultBuilder GetCurThemeResultBuilder() => new SpinResultBuilder();

    /// <summary>How many line bets make the total bet.</summary>
    public virtual int GetMultiplier(long totalBet) => 30;

    public virtual IRovavLines GetRovavLines(JsonNode? linesData) => new RovavLines(linesData);

    /// <summary>Wins count by neighbouring symbols, not by lines.</summary>
    public virtual bool IsAllLine() => false;

    /// <summary>Lines pay from the right too.</summary>
    public virtual bool HasReverseHitLines() => false;

    /// <summary>Results and lines count their rows from the bottom, and columns are drawn that way.</summary>
    public virtual bool IsBottomUp() => false;

    /// <summary>Turns a result's row into that of the cell that shows it, and back. Cells count from the top.</summary>
    public virtual int GetCellRow(int row) => IsBottomUp() ? ThemeConfigPool.GetCurrentConfig()!.Rows - 1 - row : row;

    public virtual Type GetClassicRotationController() => typeof(ClassicRotationController);

    public virtual Type GetClassicRotationUnit() => typeof(ClassicRotationUnit);

    public virtual Type GetGridRotationController() => typeof(GridRotationController);

    public virtual Type GetGridRotationUnit() => typeof(GridRotationUnit);

    /// <summary>Every machine names its own rules for scatters.</summary>
    public virtual Type GetRotationUnitHelper() =>
        throw new NotImplementedException(
            $"{GetType()} names no rules for its scatters: override {nameof(GetRotationUnitHelper)}, with "
            + $"{nameof(RotationUnitHelper02)} if they count anywhere.");

    public virtual IRotationUnitHelper GetRotationUnitHelperInst() =>
        (IRotationUnitHelper)CreateInstance(GetRotationUnitHelper());

    public virtual Type GetAnimationChain() => typeof(AnimationChain);

    public virtual Type GetSpecialFeaturePlayer() => typeof(NullAnimationPlayer);

    public virtual Type GetThemeJackpotPlayer() => typeof(ThemeJackpotPlayer);

    public virtual Type GetLineAnimationPlayer() => typeof(LineAnimationPlayer);

    public virtual Type GetSmallWinAnimationPlayerV2() => typeof(SmallWinAnimationPlayerV2);

    public virtual Type GetBigWinAnimationPlayerV2() => typeof(BigWinAnimationPlayerV2);

    /// <summary>The two players above show wins; where this is false, the four below.</summary>
    public virtual bool IsBigWinPlayerV2() => true;

    public virtual Type GetSmallWinAnimationPlayer() => typeof(SmallWinAnimationPlayer);

    public virtual Type GetBigWinAnimationPlayer() => typeof(BigWinAnimationPlayer);

    public virtual Type GetMegaWinAnimationPlayer() => typeof(MegaWinAnimationPlayer);

    public virtual Type GetHugeWinAnimationPlayer() => typeof(HugeWinAnimationPlayer);

    public virtual Type GetRespinHitPlayer() => typeof(RespinHitPlayer);

    public virtual Type GetRespinChangePlayer() => typeof(RespinChangePlayer);

    public virtual Type GetRespinSettlementPlayer() => typeof(RespinSettlementPlayer);

    public virtual Type? GetExtraRespinPlayer() => null;

    public virtual Type GetFreeSpinHitPlayer() => typeof(FreeSpinHitPlayer);

    public virtual Type GetTriggerFreeSpin() => typeof(TriggerFreeSpinManager);

    public virtual Type GetRetriggerFreeSpin() => typeof(ExtraFreeSpinManager);

    public virtual Type GetFreeStatementFreeSpin() => typeof(StatementFreeSpin);

    // Only the older framework asks for these: a machine on RovavClassesV2 overrides them in vain.

    [OlderFramework]
    public virtual Type GetPlayingScene() => typeof(PlayingScene);

    [OlderFramework]
    public virtual Type GetNormalUILogicController() => typeof(NormalUILogicController);

    [OlderFramework]
    public virtual Type GetFreeUILogicController() => typeof(FreeUILogicController);

    /// <summary>
    /// The machine brings its own panels for the free game, with the classes that the newer framework asks for, too:
    /// <see cref="GetTriggerFreeSpin"/> and the next two. For the common panels the two below are asked.
    /// </summary>
    [OlderFramework]
    public virtual bool IsTransplantTheme() => false;

    [OlderFramework]
    public virtual Type GetTriggerFreeSpinCount() => typeof(TriggerFreeSpinCount);

    [OlderFramework]
    public virtual Type GetFreeSpinWinView() => typeof(FreeSpinWinView);

    [OlderFramework]
    public virtual Type GetFreeSpinBigWinSettlement() => typeof(FreeSpinBigWinSettlement);

    [OlderFramework]
    public virtual Type? GetBaseSeriesFeaturePlayer() => null;

    [OlderFramework]
    public virtual Type GetSpecialHitLineItemsPlayer() => typeof(NullAnimationPlayer);

    [OlderFramework]
    public virtual Type GetRespinEndV2() => typeof(RespinEndPlayerV2);

    [OlderFramework]
    public virtual Type GetJackpotPlayingController() => typeof(JackPotPlayingController);

    // Only the newer framework asks for these: the others override them in vain.

    [NewerFramework]
    public virtual Type GetNormalUIController() => typeof(NormalUIController);

    [NewerFramework]
    public virtual Type GetFreeUIController() => typeof(FreeUIController);

    [NewerFramework]
    public virtual Type GetRespinUIController() => typeof(RespinUIController);

    [NewerFramework]
    public virtual Type? GetRespinInProcessPlayer() => null;

    [NewerFramework]
    public virtual Type? GetRespinExitPlayer() => null;

    [NewerFramework]
    public virtual Type? GetFreespinInProcessPlayer() => null;

    [NewerFramework]
    public virtual Type? GetFreeExitPlayer() => null;

    // The game doesn't use what follows; the names are given.

    public virtual Type GetRotationUnit() => typeof(RotationUnit);

    public virtual Type GetRotationGroup() => typeof(RotationGroup);

    public virtual Type GetAllLineAnimationPlayer() => typeof(AllLineAnimationPlayer);

    public virtual Type GetFreeSpinPanelPlayer() => typeof(FreeSpinPanelPlayer);

    public virtual bool IsFastVova() => false;
}
