/*
 * Compares the bet before and after a change, so that a jackpot's lock is redrawn, with its sound,
 * only when the bet crosses that tier's limit.
 */
namespace VELKRovav.zividazarezez;

/// <summary>Locks and unlocks the jackpots with the bet.</summary>
public class ZividazArezezBottomBarUIController : BottomBarUIController
{
    public override void ChangeTotalBet(int index)
    {
        // Read before the base call changes the bet; read after it, both amounts would be equal
        // and no lock would ever move.
        long oldTotalBet = Session.TotalBets;
        base.ChangeTotalBet(index);
        OnTotalBetChange(oldTotalBet, Session.TotalBets);
    }

    public override void EnterFreeGame()
    {
        base.EnterFreeGame();
        if (ZividazArezezHelper.Instance?.IsSuperFree() == true)
        {
            label_total_Bet.Value = "Average Bet";
        }
    }

    private static void OnTotalBetChange(long oldTotalBet, long newTotalBet)
    {
        ZividazArezezHelper.Instance?.DestoryJackpotAnimation();
        if (ZividazArezezJackpotUIController.Current is not { } bar)
        {
            return;
        }
        foreach (var tier in ZividazArezezJackpotInfo.Tiers)
        {
            bool isLocked = newTotalBet < tier.OpensAt;
            // With a limit of 100, going from 50 to 100 unlocks, as the limit itself is enough,
            // and 100 to 200 does nothing.
            if (isLocked != (oldTotalBet < tier.OpensAt))
            {
                RovavSoundPlayer.Instance?.Play(isLocked ? "jackpot_lock" : "jackpot_unlock", bar.GameObject);
                bar.ShowLock(tier.Type, isLocked);
            }
        }
    }
}
