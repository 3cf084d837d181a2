/*
 * Builds the sound table as text, starting with the shared lines of Usual and going on with the
 * machine's own. Each line begins with one sound, followed by the game's names for it, so several
 * names can share a sound, as click and free_spin_click do.
 */
namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>Ember Steps' music and sounds, by the names that the game asks for.</summary>
internal sealed class ZarudArevov2Sounds() : MachineSounds("ZarudArevov2", $"""
    {Usual}
    respin         respin_bgm
    ember-roll     respin
    click-strong   click free_spin_click
    rush           x2speed_spining
    bells-won      free_spin_hit
    feature-won    free_spin_start
    reward         retrigger respin_collect_pop+1
    feature-over   free_spin_end respin_end+1
    coins          free_spin_collect
    ember-land     bonus_land
    prize-collect  bonus_collect
    call           respin_start
    grow           respin_reset
    slab           respin_break
    upgrade        respin_showGrid
    wall           respin_transformation
    jackpot        jackpot_won
    """)
{
    protected override bool HasSoundTable => true;
}
