/*
 * Presents the total win of a free game: Init reads it from the session and prepares the counting
 * label, Open swaps the music for the collect sound and pops the panel up, and the button ends it
 * through Collect.
 */
using VELKPopup.checkcoins;

namespace VELKRovav;

/// <summary>What a free game has won; the player collects it.</summary>
public abstract class StatementPanel : FreeSpinPanelManager
{
    private const float CountSeconds = 2;

    protected GameObject? bg { get; set; }

    protected long coins { get; set; }

    protected Button? mBtnConllect { get; set; }

    public override void Init()
    {
        base.Init();
        // Read before InitPopupupEffect, which hands the amount to the label that counts up to it.
        coins = Session.TotalWins;
        bg = Require(GameObject, "bg");
        mBtnConllect = OnPress(GameObject, "collect", Collect);
        InitPopupupEffect();
    }

    public virtual void InitPopupupEffect() =>
        AddPopupEffect(bg!).SetCoins((ulong)coins, "label_win", CountSeconds, false);

    public override void Open()
    {
        base.Open();
        RovavMusicPlayer.Instance?.Stop();
        RovavSoundPlayer.Instance?.PlayCollectFreeSpin();
        popupEffect!.Popup(null);
    }

    /// <summary>
    /// Both the button and GiveUp come through here, so an override also decides what happens when
    /// the panel fails to start.
    /// </summary>
    protected virtual void Collect() => OnClickButtonClick();

    public virtual void OnClickButtonClick()
    {
        RovavSoundPlayer.Instance?.PlayCollectDialogClose();
        Close();
    }

    public virtual void CheckCoins() => CheckCoinsPop.CheckTotalWinsOnSpin(coins);

    protected override void GiveUp() => Collect();
}
