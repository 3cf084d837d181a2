/*
 * Shows the flame jackpot: Init picks the jackpot and the picture by the count of flames and lets
 * the amount count up. ClosePopup stops whatever still runs, then leaves the reset and the closing
 * to the base class.
 */
namespace VELKRovav.rozovavarezedivo;

/// <summary>The jackpot of five flames or more, which counts up.</summary>
public class RozovavarEzedivoPop : RozovavarEzedivoJackpotPopup
{
    private const float CountSeconds = 2.9f;
    /// <summary>
    /// Just before the count ends at 2.9 seconds.
    /// </summary>
    private const float EndSoundAfter = 2.87f;
    private const int LongAmount = 15;

    private AddWinCoins? addWin;

    public static RozovavarEzedivosJackpotType GetJackpotType(int count) => RozovavarEzedivoJackpotInfo.Super(count);

    /// <param name="count">Of the flames.</param>
    public void Init(long coins, int count)
    {
        ShadedPopup.Open(GameObject);
        collect_btn = GameObject.Part("button_5").Get<Button>();
        RovavSoundPlayer.Instance?.Play("firejackpotpoploop", GameObject);
        jackpotType = GetJackpotType(count);

        var bonuscount = GameObject.Part("button_3").Get<Image>()!;
        // The picture's name ends in the count, so 7 flames need a sprite ending in __7.
        bonuscount.Sprite = RovavResourcesLoader.GetSprite("rovav__rozovavarezedivo__dynamicloadassets__" + count);
        bonuscount.SetNativeSize();

        var label_win = GameObject.Part("text_4").Get<Text>()!;
        ShadedPopup.Fit(label_win, coins, LongAmount);
        addWin = label_win.Add<AddWinCoins>();
        addWin.AddCoins(coins, CountSeconds, 0);
        CallLater(PlayEndSound, EndSoundAfter);
    }

    public override void ClosePopup(bool IsClick)
    {
        // A click before 2.87 seconds would otherwise leave the end sound waiting, to play again
        // after the one below.
        CancelCalls(nameof(PlayEndSound));
        addWin?.StopAddCoins();
        RovavSoundPlayer.Instance?.Play("freespinbutton", GameObject);
        RovavSoundPlayer.Instance?.Play("firejackpotpopend", bg);
        base.ClosePopup(IsClick);
    }

    private void PlayEndSound() => RovavSoundPlayer.Instance?.Play("firejackpotpopend", GameObject);
}
