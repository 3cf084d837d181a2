/*
 * Writes the coins of a full stamp card into the popup that CollectPop animates and closes.
 * NormalPurchaseConfirm loads it unopened, calls SetCoins and then Open, so the amount stands
 * before it jumps in.
 */
using System.Globalization;

namespace VELKPopup.Purchase;

/// <summary>A full stamp card pays.</summary>
public sealed class LuckyStampPop : CollectPop
{
    public static LuckyStampPop? OpenDisplay(bool bOpen) =>
        OpenAndDisplay<LuckyStampPop>("prefabs/luckystamp/fab_lucky_stamp_pop", bOpen);

    public override void Open(bool popPlay = true, int canvasOrder = DefaultOrder)
    {
        BaseSoundPlayer.Instance?.PlayDailogOpen();
        base.Open(popPlay, canvasOrder);
    }

    public void SetCoins(long coins) =>
        Find<Text>("label_coins").Value = coins.ToString("N0", CultureInfo.InvariantCulture);
}
