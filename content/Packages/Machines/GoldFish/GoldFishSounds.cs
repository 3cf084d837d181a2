/*
 * Pairs sounds with the names the machine uses for them, one pair to a line. The machine's own
 * pairs follow the common ones from Usual, and the sound table is switched on.
 */
namespace Rovav.Content.Packages.Machines.GoldFish;

/// <summary>Reef Party's music and sounds, with the table of their names.</summary>
internal sealed class GoldFishSounds() : MachineSounds("GoldFish", $"""
    {Usual}
    dive           enter_theme
    rush           x2speed_spining
    win-small      smallwin_0_1_v2
    bubbles        pearl_fly
    prize-arrive   pearl_arrive
    upgrade        meter_full
    bells-won      free_spin_hit
    feature-won    free_spin_start
    reward         retrigger
    feature-over   free_spin_end
    surge          transition
    """)
{
    protected override bool HasSoundTable => true;
}
