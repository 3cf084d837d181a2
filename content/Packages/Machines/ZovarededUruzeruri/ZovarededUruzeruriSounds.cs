namespace Rovav.Content.Packages.Machines.ZovarededUruzeruri;

internal sealed class ZovarededUruzeruriSounds() : MachineSounds("ZovarededUruzeruri", """
    base           bg_bgm
    free           fg_bgm
    hold           respin_bgm
    enter-game     enter_theme
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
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
    protected override bool HasSoundTable => true;
}
