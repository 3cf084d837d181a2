namespace VELKRovav.zedazazovar;

/// <summary>
/// In a series nobody but its controller starts spins; in a performer's game they follow one another.
/// </summary>
public class ZedaZazovarNormalUILogicController : NormalUILogicController
{
    /// <summary>The spins of a performer's game cost nothing.</summary>
    public override bool IsInOwnGame => ZedaZazovarFeatureBase.Instance is not null;

    private static bool IsInSeries => ZedaZazovarRespinController.Instance is not null;

    public override void StartSpin()
    {
        if (IsInOwnGame || !IsInSeries)
        {
            base.StartSpin();
        }
    }

    public override void OnResultAnimationFinished(SpinResult? result)
    {
        base.OnResultAnimationFinished(result);
        if (ZedaZazovarFeatureBase.Instance is { } feature && ZedaZazovarThemeController.Instance is { } controller)
        {
            if (!controller.IsFeatureEnd())
            {
                StartNextSpin(() => IsInOwnGame);
                return;
            }
            feature.EndFeature();
            controller.EndOneFeature();
        }
    }

    /// <summary>The series' own controller goes on by itself.</summary>
    public override void SwitchReSpin(SpinResult? spinResult)
    {
    }

    public override bool IsNeedIncreaseUserCoins() => !IsInOwnGame && !IsInSeries && base.IsNeedIncreaseUserCoins();

    /// <summary>The total goes on through a series and all that it holds.</summary>
    public override void ClearTotalWinLabel()
    {
        if (!IsInOwnGame && !IsInSeries)
        {
            base.ClearTotalWinLabel();
        }
    }

    public override void AddCoinsToUserUI()
    {
        if (!IsInOwnGame)
        {
            base.AddCoinsToUserUI();
        }
    }

    public override void RateUsOnSpinEnd(SpinResult? result)
    {
        if (!IsInSeries)
        {
            base.RateUsOnSpinEnd(result);
        }
    }

    /// <summary>A performer says when his own reels start.</summary>
    protected override void StartReels()
    {
        AnimationChain.GetInstance()?.Stop();
        PlayBar?.SetLineText(null);
        if (ZedaZazovarFeatureBase.Instance is { } feature)
        {
            feature.StartSpin();
        }
        else
        {
            ThemeController.Instance?.StartSpin();
        }
    }
}
