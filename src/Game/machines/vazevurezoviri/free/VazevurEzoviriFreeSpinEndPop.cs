/*
 * Shows the coins won in the free spins, and ends the free game once the popup has left.
 */
using System.Collections;

namespace VELKRovav.vazevurezoviri;

public class VazevurEzoviriFreeSpinEndPop : FreeSpinEnd
{
    private VazevurEzoviriPopup _popup = null!;

    public override void Init()
    {
        base.Init();
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        _popup = new VazevurEzoviriPopup(GameObject, "freeclose");
        _popup.ShowCoins(coins);
        mBtnConllect = Require(GameObject, "button_5").Get<Button>();
    }

    /// <summary>
    /// The work needs waiting, so it runs as a routine and this returns at once.
    /// </summary>
    public override void ClosePopup(bool IsClick) => StartRoutine(ChangeThemeState());

    private IEnumerator ChangeThemeState()
    {
        // The free game ends only after the popup has gone.
        yield return _popup.Leave();
        ThemeControllerV2.Instance!.EndFreeGame();
        GameObject.Destroy(.3f);
    }
}
