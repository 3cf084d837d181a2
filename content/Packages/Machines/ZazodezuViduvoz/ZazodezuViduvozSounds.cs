/*
 * Supplies MachineSounds with the machine's key and a table in which the first word of a line is
 * paired with the names after it, as lift-off is with two. Usual is expanded ahead of the
 * machine's own lines.
 */
namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

internal sealed class ZazodezuViduvozSounds() : MachineSounds("ZazodezuViduvoz", $"""
    {Usual}
    shower         bgm_respin
    enter-game     enter_theme
    rush           x2speed_spining
    feature-won    free_spin_hit
    lift-off       free_spin_start six_bonus
    bells-won      respin_start
    reward         retrigger
    feature-over   free_spin_end
    click-strong   free_spin_click
    coins          free_spin_collect
    prize-drop     bonus_land
    comet-flies    bonus_fly
    prize-arrive   bonus_fly_end
    prize-collect  bonus_collect
    grow           respin_reset
    scanner        respin_spin
    jackpot        jackpot_won
    """)
{
    protected override bool HasSoundTable => true;
}
