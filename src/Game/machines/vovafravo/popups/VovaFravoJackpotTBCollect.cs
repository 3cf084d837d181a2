namespace VELKRovav.vovafravo;

/// <summary>A prize of coins from a chest, a wheel or the letter game.</summary>
public class VovaFravoJackpotTBCollect : VovaFravoPrizePopup
{
    public void Init(long coins) => PlayAni(coins, SmallSound, SmallSeconds);
}
