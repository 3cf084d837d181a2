/*
 * Plays the sequence for a won jackpot: a wall of fire, the jackpot moment, then a popup that
 * counts the amount up until the player collects. OpenJackpotPanel runs it as one coroutine and
 * waits on a flag that the button's handler sets. Only then does the amount go to the total win
 * label, and the flames kept in fire_wall fade out.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.rorevudodid;

/// <summary>A wall of fire and a popup for the jackpot that the jackpot reel has stopped on.</summary>
public class RorevUdodidJackpotWinPlayer : SpecialFeaturePlayer
{
    private const int LongestAmount = 15;
    private const float FadeSeconds = .3f;

    private GameObject? fire_wall;

    public override bool IsReady() => spinResult is RorevUdodidSpinResult { isHitJackpot: true };

    /// <summary>
    /// The cast relies on IsReady having accepted the result.
    /// </summary>
    public override IEnumerator PlayAnimationCoroutines() => OpenJackpotPanel((RorevUdodidSpinResult)spinResult!);

    private IEnumerator OpenJackpotPanel(RorevUdodidSpinResult result)
    {
        yield return Wait.Seconds(1);
        // A type without a JackpotType still shows and adds its amount; only its picture and the
        // meter's reset are left out.
        bool isKnown = Enum.TryParse(result.jackpot_type, ignoreCase: true, out JackpotType tier);
        yield return PlayFireWall();
        yield return JackpotMoment.Show(result.jackpot_type, result.jackpot_wins);

        var panel = Props.OpenPanel("jackpot_collect_panel");
        var bg = Props.FitBody(panel);
        if (isKnown)
        {
            Props.Show(panel.Find("jackpot_type"), $"popup_jackpot__{result.jackpot_type}_jackpot");
        }
        SpineAnimation.CreateSpineItem("tanchuang2", bg, loop: true, removeMask: true);
        StartRoutine(Props.PopupAnimation(bg));
        var addCoins = CountUp(bg.Part("coins_text"), result.jackpot_wins);
        bool isCollect = false;
        Props.OnPress(panel, "collect", button =>
        {
            Props.Play("popup_click", button);
            addCoins.StopAddCoins();
            if (isKnown)
            {
                JackPotUIController.instance?.ResetJackpot(tier);
            }
            isCollect = true;
        });
        yield return Wait.Until(() => isCollect);
        yield return Wait.Seconds(.5f);
        SpinTotalWinLabel.Instance?.AddCoins(result.jackpot_wins, .5f, 0);
        PutOutFireWall();
        Props.ClosePanel(panel);
    }

    private IEnumerator PlayFireWall()
    {
        fire_wall = Props.CreateCover("fire_wall", "hit_jackpot");
        yield return Wait.Seconds(.5f);
        fire_wall.Get<Canvas>()?.HidesBackdrop = true;
    }

    /// <summary>The machine shows again through the dying flames.</summary>
    private void PutOutFireWall()
    {
        if (fire_wall.OrNull() is { } fire)
        {
            fire.Get<Canvas>()?.HidesBackdrop = false;
            fire.GetOrAdd<CanvasGroup>().FadeTo(0, FadeSeconds);
            fire.Destroy(FadeSeconds);
        }
    }

    private static AddWinCoins CountUp(GameObject label, long coins)
    {
        // Up to 15 characters keep full size and each one beyond takes off a tenth, down to half:
        // 1,234,567,890,123 has 17, so its scale is .8.
        int excess = coins.ToString("N0", CultureInfo.InvariantCulture).Length - LongestAmount;
        LabelScale.SetForAmount(label.Get<Text>()!, Math.Clamp(1 - .1f * excess, .5f, 1));
        var counter = label.Add<AddWinCoins>();
        counter.AddCoins(coins, 2, 0);
        return counter;
    }
}
