/*
 * Plugs the machine's win, layouts and pick panel into the shared wild jackpot player.
 */
namespace VELKRovav.vadavideza;

public class VadavIdezaSpecialJackpotPlayer : WildJackpotPlayer
{
    protected override JackpotWin? Won => ((VadavIdezaSpinResult)spinResult!).jackpot_Win;

    protected override string PickLayout => VadavIdezaAssets.Path_Wild_Jackpot;

    protected override string WindowLayout => VadavIdezaAssets.Path_Jackpot_Win;

    /// <summary>
    /// A single wild in any column is enough, whether or not a jackpot was won, so the win may be
    /// null here.
    /// </summary>
    public override bool IsReady() =>
        spinResult!.ItemList.Exists(column => column.Exists(item => VadavIdezaSymbols.IsWild(item.symbol.ItemID)));

    protected override WildJackpotPanel AddPanel(GameObject parent) => parent.Add<WildJackpotUIController>();

    protected override void OnDimmed()
    {
        RovavSoundPlayer.Instance?.Play("agate_coin_fly");
        PlaySystemThemeSiderBar.Current?.Hide();
    }
}
