/*
 * Ties the machine's sounds to the names under which they are played, as a text table passed to
 * the base class. The shared rows in Usual come first and the machine's own follow.
 */
namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

/// <summary>
/// In each row the first word is the sound and the others are the names that use it, so "whistle"
/// serves two.
/// </summary>
internal sealed class ZovarededUruzeruriSounds() : MachineSounds("ZovarededUruzeruri", $"""
    {Usual}
    hold           respin_bgm
    enter-game     enter_theme
    rush           x2speed_spining
    bell-once      smallwin_0_5_v2_added_end
    bell-twice     smallwin_5_10_v2_added_end
    feature-won    free_spin_hit
    whistle        free_spin_start respin_start_popup
    click-strong   free_spin_click collect_grand_click
    coins          free_spin_collect
    feature-over   free_spin_end
    prize-drop     bonus_land
    grow           reset_bonus_count
    pick           respin_count_reduce
    panel-open     respin_spin_click
    full-steam     respin_speedup
    express        free_switch_scene
    thunderclap    respin_switch_scene
    arrival        respin_end_popup
    charge         statement_before_all_bonus_animation
    strike         collect_normal_bonus
    great-strike   collect_jackpot_bonus
    jackpot        grand_collect_popup
    couple         wild_merge
    """)
{
    /// <summary>
    /// Goes together with the table above.
    /// </summary>
    protected override bool HasSoundTable => true;
}
