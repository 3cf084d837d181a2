/*
 * Maps the machine's cues to sounds: a row starts with the cue and goes on with one or more sound
 * names. The common rows from Usual come first and this machine's own follow. The text is an
 * argument to the base constructor, so it can't use instance members.
 */
namespace Rovav.Content.Packages.Machines.DizeDerur;

internal sealed class DizeDerurSounds() : MachineSounds("DizeDerur", $"""
    {Usual}
    series         respin_bgm
    enter-game     enter_theme
    rush           x2speed_spining
    prize-arrive   smallwin_0_5_v2_added_end smallwin_5_10_v2_added_end+2
    feature-won    free_spin_hit
    bells-won      free_spin_start
    feature-over   free_spin_end jackpot_collect+2
    click-strong   free_spin_click click bonus_click+2
    coins          free_spin_collect
    prize-drop     bonus_land
    fuses          respin_hit
    blast          boom
    hammering      combine
    strip          1x1_rotate
    prize-collect  1x1_rotate_end
    explosion-long change_scene
    cave-in        change_scene2
    """)
{
    protected override bool HasSoundTable => true;
}
