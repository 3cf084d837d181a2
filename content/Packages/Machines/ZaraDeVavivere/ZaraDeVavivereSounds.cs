namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

/// <summary>Classic Stars' music and sounds.</summary>
internal sealed class ZaraDeVavivereSounds() : MachineSounds("ZaraDeVavivere", """
    base           bg_bgm
    free           fg_bgm
    lounge         kong
    enter-game     enter_theme
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    bells-won      free_spin_hit
    feature-won    free_spin_start mini_game_start_click+1
    upgrade        retrigger
    feature-over   free_spin_end
    prize-drop     star_land
    fly            star_fly
    latch          jackpot_unlock
    alarm          3_rapid 4_rapid+1 5_rapid+2 6_rapid+3 7_rapid+4 8_rapid+5 9_rapid+7
    jackpot        rapidfire_panel
    reward         mini_game_end_panel
    sweep          change_panel_1 change_panel_2+1 change_panel_3+2 change_panel_4+4
    ratchet        mini_game_reel_spin
    clunk          star_bonus_reel_stop_1 star_bonus_reel_stop_2+1 star_bonus_reel_stop_3+2
    clunk          star_bonus_reel_stop_4+3 star_bonus_reel_stop_5+4
    payout-small   mini_game_win_small
    payout-middle  mini_game_win_mid
    payout-large   mini_game_win_normal
    """)
{
    protected override bool HasSoundTable => true;
}
