/*
 * Lets the bonus symbols on the reels play for a fixed time when a result has started a series.
 * The shortest and longest playing times both come from Seconds, so an override moves them
 * together. PlayAnimation lowers the music before the symbols start.
 */
using VELKCom;

namespace VELKRovav;

/// <summary>The bonus symbols that start a series play, lifted above the reels.</summary>
public class LinkRespinHitPlayer : RespinHitPlayerV2
{
    protected virtual float Seconds => 3;

    public override bool IsReady() => Session.IsHitRespin();

    public override float GetMinimumPlayingTime() => Seconds;

    public override float GetMaximumPlayingTime() => Seconds;

    public override string GetSoundName() => "";

    public override List<ItemImage> GetAllBonus() =>
        ThemeControllerV2.Instance?.rotationController?.FindItemImageList(Constants.ITEM_BONUS_ID) ?? [];

    public override void PlayAnimation()
    {
        RovavMusicPlayer.Instance?.SetVolumn(Session.IsFreeSpin() ? .2f : 0);
        OpenMachine.BottomBar?.CloseChooseAutoPanel();
        PlayBonus();
    }

    protected virtual void PlayBonus() => LinkSymbols.Celebrate(GetAllBonus(), "respin_hit");
}
