/*
 * Starts the win animation of the bonus symbols, with their loop queued behind it, and turns auto
 * spin off. PlayAnimation returns at once; how long the step lasts is told by the two time
 * properties.
 */
using VELKCom;

namespace VELKRovav.vodurudidariz;

/// <summary>The bonus symbols that have won the bonus reels play; auto spins pause.</summary>
public class VodurudIdarizReelFeatureHitPlayer : BaseFeaturePlayer
{
    public override float MIN_PLAYING_TIME => 2;

    /// <summary>
    /// Equal to the minimum, which leaves two seconds as the only length.
    /// </summary>
    public override float MAX_PLAYING_TIME => MIN_PLAYING_TIME;

    public override AnimationState GetAnimationState() => AnimationState.RespinHit;

    public override string GetSoundName() => "";

    public override void PlayAnimation()
    {
        var (bar, playBar) = (BottomBarUIControllerV2.Instance, PlayBarUIControllerV2.Instance);
        RovavMusicPlayer.Instance?.SetMusicVolumn();
        bar?.SetAutoSpin(false);
        bar?.CloseChooseAutoPanel();
        // Without reels the list is empty, and the sound still plays.
        foreach (var bonus in OpenMachine.Reels?.FindItemImageList(Constants.ITEM_BONUS_ID) ?? [])
        {
            playBar?.SetItemImageOrder(bonus);
            var figure = bonus.GetFigure();
            figure?.SetAnimation(0, "vodurudidariz_bonus_win", false);
            figure?.AddAnimation(0, VodurudIdarizClassicRotationUnit.BonusLoop, true);
        }
        RovavSoundPlayer.Instance?.Play("respin_hit", playBar?.GameObject);
    }
}
