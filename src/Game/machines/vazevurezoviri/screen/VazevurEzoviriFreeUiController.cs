/*
 * Runs the screen of the free game. Init starts the music, the looping background and the counter
 * of spins left; OnStart then turns to the average bet if the record says that this game is a
 * super one. Each rotation lowers the counter, and OnDestroy removes the background figure.
 */
using System.Globalization;

namespace VELKRovav.vazevurezoviri;

/// <summary>The free game at dusk. A super one is played at the average bet.</summary>
public class VazevurEzoviriFreeUiController : FreeUIController
{
    private Figure? skeleton;

    private static VazevurEzoviriSpinRecord Record => VazevurEzoviriHelper.Instance!.spinRecord;

    public override void Init()
    {
        base.Init();
        RovavMusicPlayer.Instance?.PlayFreeBGM();
        skeleton = SpineAnimation.CreateSpineItem("huanghun", GameObject.Part("background"), loop: true);
        ShowLeft(Session.FreeSpinLeft());
    }

    protected override void OnStart()
    {
        base.OnStart();
        if (Record.IsSuperFreeSpin())
        {
            // With issuper set, the stacks show their values for the record's SuperBet, not for
            // the session's TotalBets.
            Record.EnterSuperGame();
            VazevurEzoviriPlayBarUiController.Instance?.ResetLanternAward(issuper: true);
            JackPotUIController.instance?.RefreshJackpotBarOnBetChange();
        }
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        skeleton.OrNull()?.GameObject.Destroy();
    }

    /// <summary>
    /// Leaves out the spin that is just starting: with 10 left it shows 9.
    /// </summary>
    public override void OnRotationStart() => ShowLeft(Session.FreeSpinLeft() - 1);

    public override void OnSpinResult(SpinResult? result) => Record.ClearAfterSuperGame();

    public override void OnTotalBetChanged(int index) =>
        VazevurEzoviriPlayBarUiController.Instance?.ResetLanternAward(issuper: false);

    private void ShowLeft(int spins) =>
        GameObject.Part("spincount").Get<Text>()!.Value = spins.ToString(CultureInfo.InvariantCulture);
}
