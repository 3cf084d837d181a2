/*
 * Init reads the total once, writes it into the popup effect on "bg" and wires the "collect"
 * button if there is one. Open and the button both need popupEffect to be set by then.
 */
namespace VELKRovav;

/// <summary>An amount that the player collects in a respin series.</summary>
public class RespinStatementPanelManager : RespinPanelManager
{
    protected long total_coins { get; private set; }

    public override void Init()
    {
        total_coins = GetTotalCoins();
        var bg = Require(GameObject, "bg");
        RovavSoundPlayer.Instance?.Play("lightning_collect");
        AddPopupEffect(bg).SetCoins((ulong)total_coins, "label_win", haveDollar: true);
        if (bg.Find("collect")?.Get<Button>() is { } button)
        {
            button.Clicked += OnCollectButtonClick;
        }
    }

    public override void Open() => popupEffect!.Popup(null);

    /// <summary>
    /// Init calls this once and keeps the result, so an override decides the amount shown.
    /// </summary>
    public virtual long GetTotalCoins() => Session.TotalBets;

    public void OnCollectButtonClick() => popupEffect!.CollectOnClick();
}
