/*
 * Runs the panel on which a jackpot is collected. ShowJackPotScene builds it and lets the popup
 * effect call CountUp once the board has settled. A click on collect starts ClosePanel, which cuts
 * the counting short, shows the full sum, resets the jackpot and closes.
 */
using System.Collections;

namespace VELKRovav.zividazarezez;

/// <summary>Counts a jackpot up until it is collected, and then lets it start anew.</summary>
public class ZividazArezezJackpotPlayingController : JackPotPlayingController
{
    private const float CountSeconds = 2.3f;
    private const float CloseSeconds = .5f;

    private ZividazArezezJackpotType superFireBanking_jackpotType;
    private AddWinCoins? addWinCoins;
    /// <summary>
    /// Set by the click on collect. CountUp checks it, since a click before the board has settled
    /// would otherwise be followed by a new count over the final sum.
    /// </summary>
    private bool _isCollected;

    public void ShowJackPotScene(ZividazArezezJackpotType type, ZividazArezezSpinResult spinResult)
    {
        (isShow, superFireBanking_jackpotType, jackpotCoins) = (true, type, spinResult.jackpot_wins);
        jackPot = ZividazArezezAssets.Create("jackpot_collect", PlayBarUIController.Instance?.TopView);
        addWinCoins = jackPot.Find("coins")?.Add<AddWinCoins>();
        ZividazArezezPopupEffect.ShowPopupAnimation(jackPot, CountUp);
        jackPot.ShowNumber("jackpot_count", spinResult.jackpot_count);
        var collect = jackPot.Part("collect").Get<Button>()!;
        // The button is switched off by its first click, so that ClosePanel runs, and the jackpot
        // is reset, only once.
        collect.Clicked += () =>
        {
            (collect.IsInteractable, _isCollected) = (false, true);
            RovavSoundPlayer.Instance?.Stop(addWinCoins?.GameObject);
            StartRoutine(ClosePanel());
        };
        RovavSoundPlayer.Instance?.Play("jackpot_popup_1", jackPot);
    }

    /// <summary>The machine doesn't have the common panel that the base would load.</summary>
    protected override void OnCreate()
    {
    }

    private void CountUp()
    {
        if (!_isCollected)
        {
            addWinCoins?.AddCoins(jackpotCoins, CountSeconds, 0);
            RovavSoundPlayer.Instance?.Play("jackpot_add_coins", addWinCoins?.GameObject);
        }
    }

    private IEnumerator ClosePanel()
    {
        ZividazArezezHelper.Instance?.DestoryJackpotAnimation();
        RovavSoundPlayer.Instance?.Play("click");
        RovavSoundPlayer.Instance?.Stop(jackPot);
        addWinCoins?.StopAddCoins();
        // The count may have been stopped halfway, so the whole win is written out.
        addWinCoins?.SetLabelCoins(jackpotCoins);
        ZividazArezezJackpotUIController.Current?.ResetJackpot(superFireBanking_jackpotType);
        yield return Wait.Seconds(CloseSeconds);
        Close();
    }
}
