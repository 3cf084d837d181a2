/*
 * Plays the scatters that win free spins, with the giant ones added to those the base class finds.
 * PlayAnimation doesn't call its base, so it sets the music volume, the bottom text and the hit
 * sound itself.
 */
using static VELKRovav.rarariduv.RararIduvSymbols;

namespace VELKRovav.rarariduv;

public class RararIduvFreeSpinHitPlayer : FreeSpinHitPlayer
{
    public override string GetSoundName() => "";

    public override List<ItemImage> GetAnimationImagesAnyPostions() =>
        [.. base.GetAnimationImagesAnyPostions(), .. Reels?.FindItemImageList(GiantScatterId) ?? []];

    public override void PlayAnimation()
    {
        RovavMusicPlayer.Instance?.SetVolumn(Session.IsFreeSpin() ? .2f : 0);
        SetBottonText();
        var scatters = GetAnimationImagesAnyPostions();
        // The drawing order is set on the same list that is then animated, giant scatters
        // included.
        scatters.ForEach(RararIduvHelper.SetItemImageOrder);
        SymbolAnimationBuilder.PlayAll(scatters, symbolPlayerList, loops: GetLoopPlayTimes());
        RovavSoundPlayer.Instance?.Play("free_spin_hit", PlayBarUIController.Instance?.GameObject);
    }
}
