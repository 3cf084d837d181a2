/*
 * Shows or hides the lock that is named after a tier, and marks a change with a sound.
 */
namespace VELKRovav.zevovudadur;

/// <summary>Puts a lock on each jackpot that the bet can't win.</summary>
public class ZevovuDadurJackpotUIController : JackpotMeterBar
{
    protected override void ShowLock(JackpotTier tier, Text label, bool isLocked) =>
        GameObject.Find(tier.Name + "_lock")?.Active = isLocked;

    protected override void OnLockChanged(JackpotTier tier, bool isLocked)
    {
        ZevovuDadurAssets.PlaySound(isLocked ? "jackpot_lock" : "jackpot_unlock", GameObject);
        // Only unlocking has an effect; a tier without an effect object just gets the sound.
        if (!isLocked)
        {
            GameObject.Find(tier.Name + "_effect")?.AddEffect(tier.Name + "_jiesuo");
        }
    }
}
