using System.Collections;

namespace VELKRovav.zozavideva;

/// <summary>
/// Lets the player pick a horse before a feature begins, also when he left the machine before he had picked.
/// </summary>
public class ZozaviDevaThemeController : LinkThemeController
{
    private const float WildsLast = 5;
    private const float SecondWildsAfter = .5f;

    /// <summary>A feature has been won and nothing of it played.</summary>
    private static bool IsPickDue => Session.FreeSpinCount() > 0 && Session.FreeSpinCount() == Session.FreeSpinLeft();

    private static ZozaviDevaAward Award => ZozaviDevaAward.Current;

    public override void Init()
    {
        base.Init();
        StartRoutine(ChoosePopup());
    }

    public override ThemeState InitThemeState()
    {
        if (Award.IsSeries)
        {
            Session._IsFreeSpin = false;
        }
        var state = base.InitThemeState();
        if (state.themeScene == GameType.Free && IsPickDue)
        {
            state.themeScene = GameType.Normal;
        }
        return state;
    }

    public override void LoadThemeConfig()
    {
        if (_themeState!.themeScene == GameType.Respin && ThemeConfigData.Instance is { } data)
        {
            var respin = data.GetJsonData(data.GetRespinConfig());
            ThemeConfigPool.Instance.LoadThemeConfigByJson(respin, respin);
        }
    }

    private IEnumerator ChoosePopup()
    {
        if (_themeState!.themeScene == GameType.Normal && IsPickDue)
        {
            BottomBarUIControllerV2.Instance?.CloseSpin();
            yield return PickFeature(null);
        }
    }

    /// <summary>Shows the horses and then what has been won.</summary>
    /// <param name="spinResult">What the reels go on showing.</param>
    public IEnumerator PickFeature(SpinResult? spinResult)
    {
        var helper = LinkHelper.Instance!;
        yield return helper.ShowPopup("free_spin_choose", typeof(ZozaviDevaChoosePopup));
        yield return helper.FreeTransitions();
        ChangeScene(new ThemeState
        {
            themeScene = Award.IsFreeGame ? GameType.Free : GameType.Respin,
            spinResult = spinResult,
        });
    }

    /// <summary>
    /// Unlike other machines, a respin may start before there are any: it asks for the series that was picked.
    /// </summary>
    public override bool IsReadySpin()
    {
        if (rotationController?.Status != SpinState.STATUS_IDLE || AnimationChain.GetInstance()?.WithoutAni() == false)
        {
            return false;
        }
        return _themeState!.themeScene switch
        {
            GameType.Free => Session.FreeSpinLeft() > 0 && !Session.HasReSpinLeft(),
            GameType.Respin => Session.HasReSpinLeft() || Award.IsSeries,
            _ => Session.CheckUserCoinsEnough() && !Session.HasReSpinLeft() && Session.FreeSpinLeft() == 0,
        };
    }

    public override void OnSpinResult(SpinResult? result) => StartRoutine(On_SpinResult(result));

    /// <summary>In the first free spin the reels turn on while wilds fly into them.</summary>
    private IEnumerator On_SpinResult(SpinResult? result)
    {
        bool isFirstFree = Session.IsFreeSpin() && !Session.IsInRespin()
            && Session.FreeSpinCount() == Session.FreeSpinLeft() + 1;
        if (result is not null && isFirstFree)
        {
            ShowWilds();
            yield return Wait.Seconds(SecondWildsAfter);
            ShowWilds();
            yield return Wait.Seconds(WildsLast - SecondWildsAfter);
        }
        base.OnSpinResult(result);
    }

    private void ShowWilds() => LinkHelper.Instance?.ShowEffect("jia_wild", playbarController?.view, WildsLast);
}
