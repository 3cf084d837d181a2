/*
 * Describes the machine's sounds as a text table that the base class receives together with the
 * machine's name. The shared rows of Usual are inserted first, and the machine's own rows follow.
 * A row starts with one word and lists one or more names after it, some with a number after a plus
 * sign; the same word may open two rows, as "clunk" does.
 */
namespace Rovav.Content.Packages.Machines.ZaraDeVavivere;

/// <summary>Classic Stars' music and sounds.</summary>
internal sealed class ZaraDeVavivereSounds() : MachineSounds("ZaraDeVavivere", $"""
    {Usual}
    lounge         kong
    enter-game     enter_theme
    rush           x2speed_spining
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
