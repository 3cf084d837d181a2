/*
 * Maps the machine's sounds to the game's names in a text table that MachineSounds receives with
 * the machine's name. Each line starts with one sound, and the names that it answers to follow,
 * separated by spaces. One sound may serve several: click-strong stands for click and
 * free_spin_click, and reel-stop for all five col_stop names. The game's names must stay exactly
 * as they are.
 */
namespace Rovav.Content.Packages.Machines.ZividazArezez;

/// <summary>Chilli Dial's music and sounds, by the names that the game asks for.</summary>
internal sealed class ZividazArezezSounds() : MachineSounds("ZividazArezez", """
    base           bg_bgm
    free           fg_bgm
    grill          choose_free_bg
    enter-game     enter_theme
    click-strong   click free_spin_click
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    twang          smallwin_0_5_v2_added_end
    last-chord     smallwin_5_10_v2_added_end
    howl           free_spin_hit
    bells-won      free_spin_start
    reward         retrigger
    feature-over   free_spin_end
    showdown       super_free_statement
    coins          free_spin_collect
    blaze          switch_scene
    sizzle         chilli_click
    dial           super_free_pointer_rotation
    kettle         super_free_trigger
    dinner-bell    jackpot_hit
    jackpot        jackpot_popup_1
    tally          jackpot_add_coins
    latch          jackpot_lock
    upgrade        jackpot_unlock
    """)
{
    protected override bool HasSoundTable => true;
}
