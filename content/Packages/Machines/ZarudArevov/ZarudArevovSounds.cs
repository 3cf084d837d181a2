/*
 * Matches sounds to the machine's clips: each line opens with a sound, and the names after it use
 * that sound, as retrigger and allx2 share reward. The shared lines of Usual come first.
 */
namespace Rovav.Content.Packages.Machines.ZarudArevov;

/// <summary>
/// The closing quotes set the margin cut from every line.
/// </summary>
internal sealed class ZarudArevovSounds() : MachineSounds("ZarudArevov", $"""
    {Usual}
    storm          respin_bgm
    enter-game     enter_theme
    rush           x2speed_spining
    feature-won    free_spin_hit
    bells-won      free_spin_start
    reward         retrigger allx2
    feature-over   free_spin_end respin_end
    click-strong   free_spin_click
    coins          free_spin_collect
    stone-door     pyramid_open
    prize-drop     bonus_land
    upgrade        bonus_landx2
    storm-breaks   respin_start
    pick           select
    miss           seclect_cancel
    grow           respin_reset
    last-cell      respin_grand_x2
    procession     respin_finished
    bolt           lightning_1 lightning_2+1 lightning_3+2
    double-bolt    lightningx2
    jackpot        hit_jackpot
    """)
{
    protected override bool HasSoundTable => true;
}
