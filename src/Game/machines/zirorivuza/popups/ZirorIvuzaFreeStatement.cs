/*
 * Shows the free game's total win and number of spins, and waits for the player's press. OnClick
 * leads through ClosePopup to CloseAnimation, which ends the free game once the shade has faded,
 * and then closes the popup.
 */
using System.Collections;
using System.Globalization;

namespace VELKRovav.zirorivuza;

/// <summary>What the free game has won. Then the base game comes back.</summary>
public class ZirorIvuzaFreeStatement : FreeEndPopup
{
    public override void Init()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
        ZirorIvuzaPopup.Open(GameObject);
        mBtnConllect = Require(GameObject, "button_5").Get<Button>();
        coins = Session.TotalWins;
        SetLabelText("text_3", coins.ToString("N0", CultureInfo.InvariantCulture));
        SetLabelText("text_4", Session.FreeSpinCount().ToString(CultureInfo.InvariantCulture));
    }

    public override void OnClick()
    {
        // After a collect, OnChooseFreeSpin in ZirorIvuzaTriggerFree has already added the reward
        // to the user's coins, so CheckCoins is left out.
        if (ZirorIvuzaHelper.Instance?.collectType != CollectType.Collect)
        {
            CheckCoins();
        }
        IsClosing = true;
        ClosePopup(true);
    }

    public override void ClosePopup(bool IsClick)
    {
        ZirorIvuzaPopup.Close(GameObject);
        ZirorIvuzaHelper.Instance?.PassDoors();
        StartRoutine(CloseAnimation());
    }

    private IEnumerator CloseAnimation()
    {
        yield return Wait.Seconds(ZirorIvuzaPopup.FadeSeconds);
        ThemeControllerV2.Instance?.EndFreeGame();
        Close();
    }

    protected override void OnDestroy()
    {
        // Keeps a collect from carrying over into the next free game.
        ZirorIvuzaHelper.Instance?.collectType = CollectType.None;
        base.OnDestroy();
    }
}
