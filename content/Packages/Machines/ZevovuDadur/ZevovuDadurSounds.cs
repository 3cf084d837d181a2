/*
 * Maps the sound names that the game asks for to this package's own sounds, as one text table
 * handed to the base class. In each row the first word names the sound and the words after it are
 * game names, some with a plus sign and a number at the end. A first word may come back in a
 * second row, as ta-da does, but each game name stands just once. The game names are keys, so odd
 * spellings such as x2speed_spining must stay as they are.
 */
namespace Rovav.Content.Packages.Machines.ZevovuDadur;

/// <summary>Bigtop Tally's music and sounds, by the names that the game asks for.</summary>
internal sealed class ZevovuDadurSounds() : MachineSounds("ZevovuDadur", """
    base           bg_bgm
    free           fg_bgm
    gala           super_free_bgm
    enter-game     entergame
    click-strong   click free_spin_click
    panel-open     bingo_collect_panel_start wheel_popup
    panel-close    popup_close bingo_collect_close
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    snare-roll     x2speed_spining
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    sting          smallwin_0_5_v2_added_end
    ta-da          smallwin_5_10_v2_added_end wheel_stop super_free_bar_last_point
    squeak         bonus_drop random_bonus_appear+2
    slide-up       bonus_fly_to_bingo_panel bonus_split+3
    honk           jocker_bicycling
    nearly         lack_of_a_bonus_bingo
    bells-won      free_spin_hit bingo_hit_line
    ta-da          bingo_hint_popup+2
    prize-collect  normal_bonus_fly_to_collect jackpot_bonus_fly_to_collect+4
    pops           clear_bonus
    grow           bingo_wheel_item_trigger wild_to_multi super_free_bar_normal_point
    whoosh         wheel_rotation
    long-roll      wheel_rotation_2
    upgrade        jackpot_unlock super_free_bar_unlock+2
    latch          jackpot_lock super_free_bar_lock
    jackpot        jackpot_popup
    feature-won    free_spin_start super_free_spin_start+2
    feature-over   free_spin_end super_free_spin_end+2
    coins          free_spin_collect
    sweep          free_switch_scene super_switch_scene+2
    """)
{
    // A constant, so the answer given to the base class doesn't depend on which rows the table
    // holds.
    protected override bool HasSoundTable => true;
}
