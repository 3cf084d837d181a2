namespace Rovav.Content.Packages.Machines.ZorerAvarAdaru;

/// <summary>Bamboo Bowl's music and sounds, by the names that the game asks for.</summary>
internal sealed class ZorerAvarAdaruSounds() : MachineSounds("ZorerAvarAdaru", """
    base          bg_bgm
    free          fg_bgm
    respins       respin_bgm
    picking       jackpot_bgm
    enter-game    entergame
    click-strong  popup_click
    reel-stop     col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    prize-drop    red_land_1 red_land_2+1 red_land_3+2 red_land_4+3 red_land_5+4
    prize-drop    free_gold_land_1+2 free_gold_land_2+3 free_gold_land_3+4 free_gold_land_4+5 free_gold_land_5+6
    prize-drop    gold_land_1+2 gold_land_2+3 gold_land_3+4 gold_land_4+5 gold_land_5+6
    green-coin    green_land_1 green_land_2+1 green_land_3+2 green_land_4+3 green_land_5+4
    pick          collect_red_1 collect_red_2+1 collect_red_3+2 collect_red_4+3 collect_red_5+4 collect_red_6+5 collect_red_7+6
    pick          collect_red_8+6 collect_red_9+6 collect_red_10+6 collect_red_11+6 collect_red_12+6 collect_red_13+6 collect_red_14+6
    pick          collect_red_15+6
    twang         red_fly_1 red_fly_2+1 red_fly_3+2 red_fly_4+3 red_fly_5+4 red_fly_6+5 red_fly_7+6 red_fly_8+6 red_fly_9+6
    twang         red_fly_10+6 red_fly_11+6 red_fly_12+6 red_fly_13+6 red_fly_14+6 red_fly_15+6
    twang         yellow_fly_1+2 yellow_fly_2+3 yellow_fly_3+4 yellow_fly_4+5 yellow_fly_5+6 yellow_fly_6+6 yellow_fly_7+6
    twang         yellow_fly_8+6 yellow_fly_9+6 yellow_fly_10+6 yellow_fly_11+6 yellow_fly_12+6 yellow_fly_13+6 yellow_fly_14+6
    twang         yellow_fly_15+6
    twang         green_fly_1+4 green_fly_2+5 green_fly_3+6 green_fly_4+6 green_fly_5+6 green_fly_6+6 green_fly_7+6 green_fly_8+6
    twang         green_fly_9+6 green_fly_10+6 green_fly_11+6 green_fly_12+6 green_fly_13+6 green_fly_14+6 green_fly_15+6
    prize-collect free_gold_fly_1 free_gold_fly_2+1 free_gold_fly_3+2 free_gold_fly_4+3 free_gold_fly_5+4 free_gold_fly_6+5
    prize-collect free_gold_fly_7+6 free_gold_fly_8+6 free_gold_fly_9+6 free_gold_fly_10+6 free_gold_fly_11+6 free_gold_fly_12+6
    prize-collect free_gold_fly_13+6 free_gold_fly_14+6 free_gold_fly_15+6
    ingot         wild_collect
    win-small     smallwin_0_1
    win-middle    smallwin_0_5_v2
    win-large     smallwin_5_10_v2
    prize-arrive  win_small_end
    reward        win_middle_end select_3_jackpot
    panel-open    select_popup
    hit           select_click
    upgrade       respin_change+2
    bells-won     free_spin_hit
    feature-won   retrigger free_spin_start
    feature-over  free_spin_end bigwin
    rustle        changescene
    grow          agate_full
    bursting      agate_boom
    coins         agate_winning
    feature-won   mini_jackpot minor_jackpot+1
    jackpot       major_jackpot grand_jackpot
    """)
{
    protected override bool HasSoundTable => true;
}
