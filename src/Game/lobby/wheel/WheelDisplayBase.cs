using System.Collections;
using System.Numerics;
using VELKAss;
using VELKFunction.Shop;
using VELKModel;
using VELKPopup.Purchase;
using VELKRovav;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>What a wheel shows around its turning: the values, its coming and going, and the prize.</summary>
public abstract class WheelDisplayBase : Component
{
    protected const string Folder = "wheeldaily/";

    private const string Parts = "wheeldaily__prefabs__";

    private PurchaseErrorPop? _purchaseErrorPop;

    /// <summary>The title goes on changing.</summary>
    protected bool BShowTitleAni { get; set; } = true;

    protected Button spin { get; private set; } = null!;

    protected GameObject? spinWord { get; private set; }

    protected Text[] texts { get; private set; } = [];

    /// <summary>Fitted to the screen.</summary>
    protected Vector2 wheelScale { get; private set; }

    protected static VELKRovav.ResourcesLoader? Art => ResourcesLoaderPool.DailyBonusLoader;

    /// <summary>What a VIP tier multiplies the prizes with.</summary>
    public static float VipMultiplier =>
        1 + UserData.wheelData.GetDailyBonusVipBenefits(UserData.vipData.GetVipLevel()) / 100f;

    protected virtual string SpinBtnAniPath => "animation/spin_click/spinbtn_material";

    protected abstract string ResultPath { get; }

    public virtual void InitDailyBonus()
    {
        BaseMusicPlayer.Instance?.PlayWheelBGM();
        GameObject.Scale = wheelScale = DynamicAdaptation.GetScaleUniform(GameObject, false);
        spin = GameObject.Part("spin_btn").Get<Button>()!;
        spinWord = GameObject.Find("spin_wd");
        texts = [.. Enumerable.Range(1, 16).Select(number => GameObject.Find($"coin_{number}")?.Get<Text>())
            .OfType<Text>()];
        LivePrices.Show(GameObject, InitWheelCoins);
    }

    public abstract void InitWheelCoins();

    /// <summary>The panel's coming; the wheel can be spun at its end.</summary>
    public virtual IEnumerator WheelShowPlay()
    {
        spin.IsInteractable = false;
        ShowPart("wheel_end_ptc", false);
        ShowPart("wheel_end_ptc 1", false);
        // The wheel grows from nothing, but only from the next frame on.
        GameObject.Scale = Vector2.Zero;
        yield return null;
    }

    /// <summary>The wheel stands on its prize.</summary>
    public void Spin_AnimationEnd()
    {
        ShowPart("wheel_end_ptc", true);
        ShowPart("wheel_end_ptc 1", true);
        PlayPart("fireworks");
        StartRoutine(CreateDailyBonusResult());
    }

    public void EndAnimationWhenClickCollection() => StartRoutine(Settlement_WaitForDestroy());

    public virtual void SuccessBuy()
    {
    }

    /// <summary>Tells that there is no spin; the panel closes with it.</summary>
    public void SpinError()
    {
        _purchaseErrorPop = _purchaseErrorPop.OrNull() ?? PurchaseErrorPop.OpenDisplay(false);
        _purchaseErrorPop?.SetWrittingText("Sorry, you can't spin now.\n Please buy a wheel first.");
        _purchaseErrorPop?.SetOkButtonClickEvnet(() => DailyBonusCtrlBase.Instance?.Close());
        _purchaseErrorPop?.Open(true, 5000);
    }

    public static string Write(double value) => TextFormat.Format(value);

    protected void ShowValues(long[] values, float multiplier)
    {
        foreach (var (text, value) in texts.Zip(values))
        {
            text.Value = Write(Math.Round(value * multiplier));
        }
    }

    protected virtual IEnumerator Settlement_WaitForDestroy()
    {
        Painter.FadeOut(GameObject, .4f);
        BShowTitleAni = false;
        ShowPart("wheel_end_ptc", false);
        ShowPart("wheel_title", false);
        ShowPart("wheel_title1", false);
        DailyBonusCtrlBase.Instance?.Close();
        yield break;
    }

    /// <summary>Two titles take turns, the second with a light that runs over it.</summary>
    protected IEnumerator WheelTitleAni()
    {
        var light = GameObject.Find("titlelight");
        var start = light?.Position ?? default;
        while (BShowTitleAni)
        {
            ShowPart("wheel_title", true);
            ShowPart("wheel_title1", false);
            yield return Wait.Seconds(2);
            ShowPart("wheel_title", false);
            ShowPart("wheel_title1", true);
            if (light != null)
            {
                light.Position = start;
                light.MoveXTo(start.X + 900, 1);
            }
            yield return Wait.Seconds(1);
        }
    }

    /// <summary>A light that runs over the spin button now and then.</summary>
    protected void CreateSpinBtnAni() => Art?.GetGameObject(Folder + SpinBtnAniPath)?.Instantiate(spin.GameObject);

    protected void ShowPart(string name, bool isShown)
    {
        if (GameObject.Find(Parts + name) is { } part)
        {
            part.Active = isShown;
        }
    }

    /// <summary>Starts an effect of the panel anew.</summary>
    protected void PlayPart(string name)
    {
        ShowPart(name, false);
        ShowPart(name, true);
    }

    private IEnumerator CreateDailyBonusResult()
    {
        yield return Wait.Seconds(2);
        Art?.GetGameObject(Folder + ResultPath)?.Instantiate(GameObject.Parent);
    }
}
