namespace Rovav.Content.Packages.Machines.VazovevuDizur;

internal sealed class VazovevuDizurSounds() : MachineSounds("VazovevuDizur", """
    base           bg_bgm
    free           fg_bgm
    series         respin_bgm
    enter-game     enter_theme
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    prize-arrive   smallwin_0_5_v2_added_end smallwin_5_10_v2_added_end+2
    feature-won    free_spin_hit
    bells-won      free_spin_start
    feature-over   free_spin_end
    click-strong   free_spin_click
    coins          free_spin_collect
    sweep          wild_move
    prize-drop     bonus_land_1 bonus_land_2+1 bonus_land_3+2 bonus_land_4+3 bonus_land_5+4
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
    prize-collect  red_1 red_2+1 red_3+1 red_4+2 red_5+3 red_6+3 red_7+4 red_8+5 red_9+5 red_10+6 red_11+7 red_12+7 red_13+8 red_14+9 red_15+9
    """)
{
    protected override bool HasSoundTable => true;
}
