using System.Globalization;
using VELKRovav;

namespace VELKPS;

/// <summary>An entry with a logo, a meter and a count. It sets itself up each time it becomes active.</summary>
public abstract class SideBarEntrance : Component, IPlaySystemEntrance
{
    private const float FillSeconds = .2f;

    /// <summary>The sprite's key.</summary>
    protected abstract string Logo { get; }

    /// <summary>What the meter shows, from 0 to 1.</summary>
    protected abstract float Progress { get; }

    public virtual void Init()
    {
        var logo = GameObject.Part<Image>("logo");
        logo.Sprite = logo.OverrideSprite = RovavResourcesLoader.GetSprite(Logo);
        logo.SetNativeSize();
        GameObject.Part("btn_play").Active = false;
        GameObject.Part("process").Active = true;
        ShowProgress();
        Get<Button>()!.OnClick(OnClick);
    }

    public abstract void OnClick();

    protected override void OnEnable() => Init();

    protected void ShowProgress()
    {
        GameObject.Part<Image>("process_image").FillAmount = Progress;
        GameObject.SetText("process_text", Progress.ToString("0%", CultureInfo.InvariantCulture));
    }

    /// <summary>Moves the meter; its label follows at the end.</summary>
    protected void FillMeter()
    {
        var meter = GameObject.Part<Image>("process_image");
        Tween.Value(meter, meter.FillAmount, Progress, FillSeconds, fill => meter.FillAmount = fill, Ease.OutQuad)
            .OnDone(ShowProgress);
    }
}
