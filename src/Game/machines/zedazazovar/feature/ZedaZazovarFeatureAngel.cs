using System.Collections;

namespace VELKRovav.zedazazovar;

/// <summary>After her first win the angel holds the middle reel, and spins one more time, again and again.</summary>
public sealed class ZedaZazovarFeatureAngel : ZedaZazovarFeatureBase
{
    private const int MiddleGroup = 1;

    private GameObject? one_more_time;

    /// <summary>Marks the reel that stands still.</summary>
    private GameObject? _held;

    private Routine? _start;

    public bool OneMoreTime { get; private set; }

    public override string GetBGM() => "angel_bgm";

    public override string GetStartAnimationName() => "tianshi_start";

    public override string[] GetAnimationArray() => ["tianshi_loop_slow", "tianshi_loop_mid", "tianshi_loop_speed"];

    public override void Init()
    {
        base.Init();
        one_more_time = FindHidden("one_more_time");
        _held = FindHidden("held");
    }

    /// <summary>
    /// A press while a win is shown asks for the next try, which also starts by itself: whoever comes second is late.
    /// </summary>
    public override void StartSpin()
    {
        if (_start is not { IsDone: false })
        {
            _start = StartRoutine(OnStartSpin());
        }
    }

    public override void OnStopedRotation(SpinResult? spinResult)
    {
        base.OnStopedRotation(spinResult);
        if (spinResult?.TotalWins > 0)
        {
            OneMoreTime = true;
            ThemeSession.Instance.FixedRotationGroups = [MiddleGroup];
            _held?.Active = true;
        }
    }

    public override void EndFeature()
    {
        base.EndFeature();
        ThemeSession.Instance.FixedRotationGroups = [];
    }

    private IEnumerator OnStartSpin()
    {
        if (OneMoreTime && !isEND && one_more_time is { } banner)
        {
            BottomBarUIController.Instance?.RefreshButton(SpinBtnState.STOP_DISABLE);
            if (shadow is not null)
            {
                Painter.FadeTo(shadow, 1, 0);
            }
            ZedaZazovarAssets.PopIn(banner, TitleSeconds);
            yield return Wait.Seconds(1.2f);
            banner.ScaleTo(0, TitleSeconds);
            HideShadow();
            yield return Wait.Seconds(TitleSeconds);
        }
        base.StartSpin();
    }
}
