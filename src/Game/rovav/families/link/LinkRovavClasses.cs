using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>
/// Which class plays which part of a hold-and-spin machine of the newer framework. A machine has to list nothing: a class in
/// its namespace that is derived directly from the common one takes that one's place.
/// </summary>
public abstract class LinkRovavClasses : RovavClassesV2
{
    private readonly Dictionary<Type, Type?> _own = [];

    /// <summary>Of the open machine.</summary>
    public static LinkRovavClasses Current => (LinkRovavClasses)GetDefault()!;

    public static LinkStyle CurrentStyle => Current.Style;

    public abstract LinkStyle Style { get; }

    public Type GetRespinStartPopup() => Find<LinkRespinStartPopup>();

    public Type GetRespinEndPopup() => Find<LinkRespinEndPopup>();

    public Type GetCollectJackpotPopup() => Find<LinkCollectJackpotPopup>();

    public override int GetMultiplier(long totalBet) => 50;

    public override Type GetRotationUnitHelper() => typeof(RotationUnitHelper02);

    public override IJackpotInfo? BuildJackpotInfo(JsonNode? jackpotData) => 
        (IJackpotInfo)Activator.CreateInstance(Find<LinkJackpotInfo>(), jackpotData)!;

    public override ThemeConfigData GetThemeConfigData() => (ThemeConfigData)CreateInstance(Find<LinkThemeConfigData>());

    public override Type GetThemeEnterClass() => Find<ThemeEnterClassV2>();

    public override Type GetThemeController() => Find<LinkThemeController>();

    public override Type GetThemeHelper() => Find<LinkHelper>();

    public override Type GetSpinResult() => Find<LinkSpinResult>();

    public override Type GetPlayBarUIController() => Find<PlayBarUIControllerV2>();

    public override Type GetNormalUIController() => Find<LinkNormalUIController>();

    public override Type GetFreeUIController() => Find<LinkFreeUIController>();

    public override Type GetRespinUIController() => Find<LinkRespinUIController>();

    public override Type GetJackpotUIController() => Find<JackpotMeterBar>();

    public override Type GetClassicRotationController() => Find<ClassicRotationControllerV2>();

    public override Type GetClassicRotationUnit() => Find<LinkClassicRotationUnit>();

    public override Type GetGridRotationUnit() => Find<LinkGridRotationUnit>();

    public override Type GetAnimationChain() => Find<AnimationChainV2>();

    public override Type GetSpecialFeaturePlayer() => FindOwn<SpecialFeaturePlayer>() ?? base.GetSpecialFeaturePlayer();

    public override Type GetLineAnimationPlayer() => Find<LinkLineAnimationPlayer>();

    /// <summary>Only some of the machines count small wins quickly.</summary>
    public override Type GetSmallWinAnimationPlayerV2() =>
        FindOwn<LinkSmallWinPlayer>() ?? base.GetSmallWinAnimationPlayerV2();

    public override Type GetTriggerFreeSpin() => Find<LinkTriggerFreeSpin>();

    public override Type GetFreeSpinHitPlayer() => Find<LinkFreeSpinHitPlayer>();

    public override Type GetFreeStatementFreeSpin() => Find<LinkFreeSpinEnd>();

    public override Type GetRespinHitPlayer() => Find<LinkRespinHitPlayer>();

    public override Type GetRespinChangePlayer() => Find<LinkRespinChangePlayer>();

    public override Type GetRespinSettlementPlayer() => Find<LinkRespinSettlementPlayer>();

    private Type Find<T>() => FindOwn<T>() ?? typeof(T);

    private Type? FindOwn<T>()
    {
        if (!_own.TryGetValue(typeof(T), out var own))
        {
            var machine = GetType();
            own = machine.Assembly.GetTypes()
                .SingleOrDefault(type => type.BaseType == typeof(T) && type.Namespace == machine.Namespace);
            _own[typeof(T)] = own;
        }
        return own;
    }
}
