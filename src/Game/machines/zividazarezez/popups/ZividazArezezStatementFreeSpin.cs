/*
 * Runs the panel that closes a free game: Init reads once whether the game is super, and that flag
 * sets the count's length there and the sound in Open, so Init has to come first.
 */
namespace VELKRovav.zividazarezez;

/// <summary>Counts up what a free game has won; a super game takes longer and has its own fanfare.</summary>
public class ZividazArezezStatementFreeSpin : StatementFreeSpin
{
    private AddWinCoins? addWinCoins;
    private bool isSuperFree;

    public override void Init()
    {
        base.Init();
        GameObject.ShowNumber("free_count", Session.FreeSpinCount());
        GameObject.SetOrder(ZividazArezezPopupEffect.PanelOrder);
        isSuperFree = ZividazArezezHelper.IsInSuperGame;
        addWinCoins = Require(GameObject, "coins").Add<AddWinCoins>();
        addWinCoins.AddCoins(coins, isSuperFree ? 2 : 1.4f, 0);
    }

    public override void InitPopupupEffect() => ZividazArezezPopupEffect.ShowPopupAnimation(GameObject);

    public override void Open()
    {
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.Play(isSuperFree ? "super_free_statement" : "free_spin_end");
    }

    public override void OnClickButtonClick()
    {
        RovavSoundPlayer.Instance?.Play("click", bg);
        // The count is stopped before the base class handles the click; without a counter the
        // click still goes through.
        addWinCoins?.StopAddCoins();
        base.OnClickButtonClick();
    }
}
