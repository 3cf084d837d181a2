/*
 * Shows the amount won on a wheel and, on the collect button, sends the coins flying and removes
 * itself. BonusWheelController waits for that removal before it goes on.
 */
using System.Collections;
using VELKFunction.FlyCoins;
using VELKPS.timingbonus;
using VELKRovav;

namespace VELKPS.fravowheel;

/// <summary>Shows a wheel's win until the player collects it.</summary>
public sealed class CollectAwardPanel : Component
{
    /// <param name="wheel">Holds the win's <see cref="Prize"/>.</param>
    public void InitData(long coins, Component wheel, string sound)
    {
        GameObject.SetText("win_text", BonusFactors.Amount(coins));
        BonusAssets.Wheel.PlaySound(sound, GameObject);
        var collect_btn = GameObject.Part<Button>("collect_btn");
        // The button is locked for the first two seconds, and again on the press, so that the
        // prize flies once.
        collect_btn.IsInteractable = false;
        CallLater(nameof(collect_btn), () => collect_btn.IsInteractable = true, 2);
        collect_btn.OnClick(() =>
        {
            collect_btn.IsInteractable = false;
            Prize.Fly(wheel, collect_btn.GameObject);
            StartRoutine(Close());
        });
    }

    private IEnumerator Close()
    {
        yield return Wait.Seconds(1);
        GameObject.Part<Animator>("bg").SetInteger("popup", 1);
        Painter.FadeOutSelf(GameObject, .5f);
        // Destruction is timed to the end of the half-second fade.
        GameObject.Destroy(.5f);
    }
}
