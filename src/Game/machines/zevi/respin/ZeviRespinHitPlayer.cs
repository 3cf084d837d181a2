/*
 * Plays the win animation of each bonus symbol in the result once, with a single sound for them
 * all.
 */
namespace VELKRovav.zevi;

/// <summary>Each kind of bonus symbol celebrates the series in its own way.</summary>
public class ZeviRespinHitPlayer : LinkRespinHitPlayer
{
    protected override float Seconds => 1;

    protected override void PlayBonus()
    {
        foreach (var feature in (spinResult as ZeviSpinResult)?.bonus_feature ?? [])
        {
            // A feature without a known kind, or a symbol without a figure, is passed over; the
            // sound plays regardless.
            if (ZeviBonusKind.Of(feature) is { } kind)
            {
                ZeviHelper.FindSymbol(feature)?.GetInChildren<Figure>().FirstOrDefault()?.SetAnimation(
                    0, kind.Win, false);
            }
        }
        RovavSoundPlayer.Instance?.Play("respin_hit", PlayBarUIControllerV2.Instance?.GameObject);
    }
}
