using System.Globalization;

namespace VELKRovav;

/// <summary>
/// The respins of a hold-and-spin machine, which count down and start again with each new bonus symbol.
/// </summary>
public class LinkRespinUIController : RespinUIController
{
    private LinkScreen? _screen;
    private Text? cur_times_text;

    public int respin_times { get; protected set; } = LinkThemeController.FullRespins;

    protected virtual string CounterName => "left_count";

    /// <summary>A series that was left goes on where it stood.</summary>
    protected virtual int StoredTimes => (ThemeControllerV2.Instance as LinkThemeController)?.RespinState?._RespinLeft
        ?? LinkThemeController.FullRespins;

    public override void Init()
    {
        base.Init();
        InitRespinHint();
        LinkScreen.HideSideGames();
        _screen = new LinkScreen(GameObject);
        _screen.ShowEffects(LinkRovavClasses.CurrentStyle.Effects);
    }

    public virtual void InitRespinHint()
    {
        cur_times_text = GameObject.Find(CounterName)?.Get<Text>();
        SetTimes(GetFirstTimes());
    }

    /// <summary>Of a series that was left, the collecting may be all that remains.</summary>
    protected int GetFirstTimes() => Session.IsLastRespin() ? 0 : StoredTimes;

    protected override void OnEnable()
    {
        base.OnEnable();
        RovavMusicPlayer.Instance?.PlayRespinBGM();
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        _screen?.Clear();
    }

    public virtual void SetTimes(int times)
    {
        respin_times = times;
        if (cur_times_text is not null)
        {
            cur_times_text.Value = times.ToString(CultureInfo.InvariantCulture);
        }
    }

    public override void OnRotationStart()
    {
        base.OnRotationStart();
        SetTimes(respin_times - 1);
    }

    public override void OnRotationStoped(SpinResult? spinResult)
    {
        base.OnRotationStoped(spinResult);
        if (Session.IsLastRespin())
        {
            // A full grid ends a series early.
            SetTimes(0);
        }
        else if (spinResult is LinkSpinResult { bonus_feature.Count: > 0 })
        {
            SetTimes(LinkThemeController.FullRespins);
        }
    }
}
