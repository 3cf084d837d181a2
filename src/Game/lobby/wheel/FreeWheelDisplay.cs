/*
 * Brings the free wheel onto the screen in timed steps and takes it off again. WheelShowPlay grows
 * the panel, plays the VIP tiers' animations and starts MultiplyValues, which swaps the plain
 * prizes for multiplied ones. The two share _isMultiplied through InitWheelCoins, which the base
 * class also hands to LivePrices.
 */
using System.Collections;
using System.Numerics;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Lobby.DailyBonus;

/// <summary>The free wheel opens with its plain values, which the player's VIP tier then multiplies.</summary>
public sealed class FreeWheelDisplay : WheelDisplayBase
{
    private GameObject? bgAni;
    private bool _isMultiplied;

    protected override string ResultPath => "prefabs/dailybonus_result";

    /// <summary>
    /// With a benefit of 50 the multiplier is 1 + 50 / 100 = 1.5, so a prize of 1000 first reads
    /// 1000 and after MultiplyValues 1500.
    /// </summary>
    public override void InitWheelCoins() =>
        ShowValues(UserData.wheelData.GetConfig(), _isMultiplied ? VipMultiplier : 1);

    public override IEnumerator WheelShowPlay()
    {
        yield return base.WheelShowPlay();
        SetSpinWord(false);
        StartRoutine(WheelTitleAni());
        GameObject.Scale = Vector2.Zero;
        Painter.FadeIn(GameObject, 1, .4f, true);
        GameObject.ScaleTo(wheelScale, 1 / 3f);
        GameObject.MoveYTo(0, .4f);
        var tiers = FreeDailyBonusCtrl.Instance?.DailyVipBonusCtrl;
        tiers?.VipShowAni0();
        bgAni = Art?.GetGameObject(Folder + "prefabs/bg_ptc")?.Instantiate(GameObject);
        bgAni?.SetAsFirstSibling();
        PlayPart("fireworks");
        yield return Wait.Seconds(.85f);

        tiers?.VipShowAni1();
        yield return Wait.Seconds(.2f);

        StartRoutine(MultiplyValues());
        PlayPart("spin_click");
        // As long as the fade-out in MultiplyValues, which runs alongside, so the spin word comes
        // as the new values do.
        yield return Wait.Seconds(.5f);

        SetSpinWord(true);
        if (spinWord is not null)
        {
            Painter.FadeInSelf(spinWord, 1, 1.6f);
        }
        yield return Wait.Seconds(.3f);

        spin.IsInteractable = true;
        CreateSpinBtnAni();
        if (tiers is not null)
        {
            yield return tiers.VipShowAni2();
        }
    }

    protected override IEnumerator Settlement_WaitForDestroy()
    {
        yield return Wait.Seconds(1.5f);
        if (bgAni != null)
        {
            bgAni!.Active = false;
        }
        yield return base.Settlement_WaitForDestroy();
    }

    private IEnumerator MultiplyValues()
    {
        foreach (var text in texts)
        {
            text.CrossFade(0, .5f);
        }
        yield return Wait.Seconds(.5f);
        // Set before InitWheelCoins, which would otherwise write the plain values again; later
        // calls keep the multiplied ones.
        _isMultiplied = true;
        InitWheelCoins();
        foreach (var text in texts)
        {
            text.CrossFade(1, .8f);
        }
    }

    private void SetSpinWord(bool isShown)
    {
        if (spinWord?.Get<Image>() is { } word)
        {
            word.Enabled = isShown;
        }
    }
}
