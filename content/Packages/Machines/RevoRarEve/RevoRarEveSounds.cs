/*
 * Gives MachineSounds the sound list of this machine as text: the lines of Usual first, then one
 * line for each cue, with the cue's name in front and one or more sound names after it, parted by
 * spaces.
 */
namespace Rovav.Content.Packages.Machines.RevoRarEve;

internal sealed class RevoRarEveSounds() : MachineSounds("RevoRarEve", $"""
    {Usual}
    wheels         WheelBg
    enter-game     enter_theme
    rush           x2speed_spining
    kindle         3_rapid 4_rapid+1
    blaze          5_rapid 6_rapid+1 7_rapid+2 8_rapid+3 9_rapid+4
    jackpot        jackpot_pop
    thaw           progressive_engaged
    freeze         progressive_disengaged
    feature-won    free_spin_hit
    clash          TriggerFreeStar
    upgrade        WheelChoose
    whoosh         WheelMoveIn
    pick           WheelClick
    turning        WheelRotation BonusWheelBg+1
    prize-arrive   WheelLand
    reward         WheelLandSpecial retrigger
    bells-won      free_spin_start
    feature-over   free_spin_end
    """)
{
    protected override bool HasSoundTable => true;
}
