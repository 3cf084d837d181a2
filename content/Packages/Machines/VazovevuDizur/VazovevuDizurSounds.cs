/*
 * Gives MachineSounds a text table of cue names and clips, in which the rows of Usual come first
 * and Rising fills in the clips of one cue.
 */
namespace Rovav.Content.Packages.Machines.VazovevuDizur;

/// <summary>
/// The text is put together before the base constructor runs, so Usual and Rising have to be static
/// members. The fifteen clips of prize-collect are spread over two rows, eight and seven.
/// </summary>
internal sealed class VazovevuDizurSounds() : MachineSounds("VazovevuDizur", $"""
    {Usual}
    series         respin_bgm
    enter-game     enter_theme
    rush           x2speed_spining
    prize-arrive   smallwin_0_5_v2_added_end smallwin_5_10_v2_added_end+2
    feature-won    free_spin_hit
    bells-won      free_spin_start
    feature-over   free_spin_end
    click-strong   free_spin_click
    coins          free_spin_collect
    sweep          wild_move
    prize-drop     {Rising("bonus_land", 5)}
    snap           lock
    chain          draw_chain
    heartbeats     heart_jump free_heart+2
    heartbeat      heart_reward jackpot_heart+4
    velvet         respin_change free_switch_scene+3
    fly            gold_fly
    panel-open     respin_start_rotate
    upgrade        respin_reset bonus_land_in+1
    miss           bonus_land_out
    finale         respin_end
    grow           respin_full_bonus_light
    full-board     full_1 full_2+1 full_3+2
    prize-collect  red_1 red_2+1 red_3+1 red_4+2 red_5+3 red_6+3 red_7+4 red_8+5
    prize-collect  red_9+5 red_10+6 red_11+7 red_12+7 red_13+8 red_14+9 red_15+9
    """)
{
    protected override bool HasSoundTable => true;
}
