/*
 * Lists which sound names belong to each moment of one machine, as a text table handed to the
 * constructor of MachineSounds; the class itself adds only one constant answer. A row starts with
 * a moment and goes on with one or more names, some of them ending in +1, +2 or +3. The first word
 * need not be unique, since feature-won heads two rows.
 */
namespace Rovav.Content.Packages.Machines.VadavIdeza;

/// <summary>Brimming Gold's music and sounds, by the names that the game asks for.</summary>
internal sealed class VadavIdezaSounds() : MachineSounds("VadavIdeza", """
    base           bg_bgm
    free           fg_bgm
    picking        jackpot_bgm
    enter-game     entergame
    click-strong   popup_click click_random
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    small-gong     scatter_land
    prize-drop     wild_land
    rush           x2speed_spining
    fly            fly
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    prize-arrive   win_small_end
    reward         win_middle_end choose_your_bet
    bells-won      free_spin_hit select_complete
    feature-won    free_spin_start retrigger
    feature-over   free_spin_end
    hit            fg_select_boom jackpot_upgrade+2
    pick           click_select click_coins
    rolling        freespin_random
    flood          changescene
    grow           agate_full
    bursting       agate_boom
    coins          agate_coin_fly
    upgrade        jp_upgrade
    feature-won    mini_jackpot minor_jackpot+1 goldmini_jackpot+2 goldminor_jackpot+3
    jackpot        major_jackpot grand_jackpot goldmajor_jackpot expensive_jackpot
    """)
{
    /// <summary>
    /// Fixed at true, not worked out from the rows above.
    /// </summary>
    protected override bool HasSoundTable => true;
}
