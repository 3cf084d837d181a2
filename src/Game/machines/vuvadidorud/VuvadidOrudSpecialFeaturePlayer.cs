/*
 * Opens the doors with an animation of .7 seconds, within a playing time fixed at 1.5. It is ready
 * when the result has at least one door, takes the images from the classic reels and, on Stop, has
 * them destroyed so that the symbols behind are left.
 */
namespace VELKRovav.vuvadidorud;

/// <summary>The doors open all at once.</summary>
public class VuvadidOrudSpecialFeaturePlayer : SpecialFeaturePlayer
{
    private static VuvadidOrudClassicRotationController? Reels => VuvadidOrudClassicRotationController.GetInstance();

    public override bool IsReady() => spinResult is VuvadidOrudSpinResult { door_positions.Count: > 0 };

    public override float GetMinimumPlayingTime() => 1.5f;

    public override float GetMaximumPlayingTime() => GetMinimumPlayingTime();

    public override float GetAnimationTime() => .7f;

    public override string GetSoundName() => "opendoor";

    public override List<ItemImage> GetAnimationImages() => Reels?.GetItemImageDoor() ?? [];

    public override void PlayAnimation()
    {
        foreach (var door in GetAnimationImages())
        {
            // A door for which no animation can be built is passed over here, yet Stop still
            // removes it.
            if (SymbolAnimationBuilder.BuildSpineAnimation(door) is { } animation)
            {
                // An open door must not close again.
                animation.SetRecover(false);
                animation.Play(GetAnimationTime(), 0, 1);
                symbolPlayerList.Add(animation);
            }
        }
    }

    public override void Stop()
    {
        // The base stops first, while the door images still exist.
        base.Stop();
        Reels?.DestroyItemImageDoor();
    }
}
