/*
 * Dresses the collect popup for the jackpot tier won and remembers that tier, so that pressing the
 * button resets the right meter.
 */
namespace VELKRovav.vovafravo;

/// <summary>A jackpot from the wheel or the letter game. Its meter starts again.</summary>
public class VovaFravoJackpotJPCollect : VovaFravoPrizePopup
{
    private JackpotType _tier;

    public void Init(long coins, JackpotType jackpotType)
    {
        bg.Part<Image>("1").Sprite =
            RovavResourcesLoader.GetSprite(
                "rovav__vovafravo__base__popup__wheel__" + jackpotType.ToString().ToLowerInvariant());
        _tier = jackpotType;
        // Relies on the order of JackpotType: from MAJOR up the count takes 3 seconds, below it
        // 1.4.
        bool isLarge = jackpotType >= JackpotType.MAJOR;
        PlayAni(coins, isLarge ? "jackpot_game_grand_major_popup" : SmallSound, isLarge ? 3 : SmallSeconds);
    }

    protected override void OnCollected() => JackPotUIController.instance?.ResetJackpot(_tier);
}
