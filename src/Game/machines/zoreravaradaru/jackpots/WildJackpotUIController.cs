/*
 * Opens the jackpot pick in a fixed order: the values are synchronised before the coins appear,
 * and the music changes only after their animation has ended.
 */
using System.Collections;

namespace VELKRovav.zoreravaradaru;

public class WildJackpotUIController : WildJackpotPanel
{
    protected override float HighlightSeconds => 2;

    protected override string GetPickSound(bool isLast) => isLast ? "select_3_jackpot" : "select_click";

    protected override IEnumerator Open(GameObject dark)
    {
        SyncJackpotValue();
        yield return CoinsAppearAni(dark);
        RovavMusicPlayer.Instance?.PlaySpecialBGM("jackpot_bgm");
        (UILogicController.Instance as NormalUILogicController)?.BackgroundMusicUnPause();
    }
}
