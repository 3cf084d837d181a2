/*
 * Plays the scatters that win free spins, adding the giant ones to the images that the base class
 * finds. If the hit falls within a free game, a banner with the result's count also pops up.
 */
using System.Globalization;
using System.Numerics;

namespace VELKRovav.zovarededuruzeruri;

/// <summary>A giant scatter plays with the others. More free spins have no panel, so they are announced meanwhile.</summary>
public class ZovarededUruzeruriFreeSpinHitPlayer : FreeSpinHitPlayer
{
    private const float LookSeconds = .3f;
    private const float PopSeconds = .3f;
    private const int NewsOrder = 80;

    public override void PlayAnimation()
    {
        base.PlayAnimation();
        if (Session.IsFreeSpin())
        {
            CallLater(AnnounceMore, LookSeconds);
        }
    }

    public override List<ItemImage> GetAnimationImagesAnyPostions() =>
        [.. base.GetAnimationImagesAnyPostions(),
            .. Reels?.FindItemImageList(ZovarededUruzeruriSymbols.SCATTER_ID_2) ?? []];

    private void AnnounceMore()
    {
        if (ZovarededUruzeruriHelper.Create("more_free", PlayBarUIController.Instance?.TopView) is not { } news)
        {
            return;
        }
        UGUIOrder.AddUGUIOrder(news).SetOrder(NewsOrder);
        news.Part("times").Get<Text>()!.Value = spinResult!.FreeSpinCount.ToString(CultureInfo.InvariantCulture);
        var body = news.Part("bg");
        // Measured before the body shrinks to zero, as this is the scale the pop has to grow back
        // to.
        var size = DynamicAdaptation.GetScaleUniform(body, fixWidth: false);
        body.Scale = Vector2.Zero;
        body.ScaleTo(size, PopSeconds, Ease.OutBack);
        RovavSoundPlayer.Instance?.PlayFreespinStart();
        // The banner came LookSeconds late, so that is taken off: in a playing time of 3 s it
        // lives for 2.7 s and ends with the animation.
        news.Destroy(GetMaximumPlayingTime() - LookSeconds);
    }
}
