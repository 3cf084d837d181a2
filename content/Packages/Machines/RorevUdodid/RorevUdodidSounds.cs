/*
 * Maps the machine's sounds to the names under which the game plays them. Each row starts with a
 * sound and goes on with one or more names, so a single sound can serve several events, and a
 * sound may head more than one row, as bells-won does. A number after the plus sign varies the
 * sound for that name and carries its own sign, as in +-2; the oink uses it to step from one
 * scatter to the next.
 */
namespace Rovav.Content.Packages.Machines.RorevUdodid;

/// <summary>Piggy Rush's music and sounds, by the names that the game asks for.</summary>
internal sealed class RorevUdodidSounds() : MachineSounds("RorevUdodid", """
    base           bg_bgm
    free           fg_bgm
    wheel          wheel_bgm
    enter-game     enter_theme
    click-strong   popup_click wheel_spin_click+2
    reel-stop      col_stop_1
    oink           scatter_1 scatter_2+1 scatter_3+2 scatter_4+3 scatter_5+4 pig_move+3
    prize-drop     pig_drop
    smash          pig_break
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    till           smallwin_0_5_v2_added_end smallwin_5_10_v2_added_end+2
    bells-won      free_spin_hit
    feature-won    free_spin_start wheel_start_popup
    feature-over   free_spin_end
    vault          switch_scene
    fly            coins_fly
    clink          coins_fly_to_dest
    upgrade        progress_bar_fill
    latch          progress_bar_lock
    grow           progress_bar_unlock
    panel-open     map_open
    panel-close    map_close
    safe           box_open
    whoosh         wheel_slider_in wheel_slider_out+-2
    ratchet        wheel_rotation
    hit            wheel_stop jackpot_drop+2
    bells-won      wheel_stop_grid_effect+2
    reward         wheel_end_popup
    drumroll       jackpot_speedup
    jackpot        hit_jackpot
    """)
{
    protected override bool HasSoundTable => true;
}
