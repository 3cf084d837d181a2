/*
 * Maps the sound names that the game asks for to the machine's own sounds, in a text table handed
 * to the base class. A row starts with the own sound, and the game's names that play it follow, so
 * reel stops or clicks that share a sound stand in one row. The numbered series are not typed out:
 * Rising and Stairs write them into their rows.
 */
namespace Rovav.Content.Packages.Machines.VovaFravo;

/// <summary>Mint Parade's music and sounds, by the names that the game asks for.</summary>
internal sealed class VovaFravoSounds() : MachineSounds("VovaFravo", $"""
    base           bg_bgm
    free           fg_bgm
    wheel-march    wheel_bgm
    tower          jackpot_game_bgm
    enter-game     entergame
    click-strong   normal_click free_spin_click wheel_click_spin
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    drum-roll      jackpot_speedup
    stamp-coin     jackpot_drop
    win-small      smallwin_0_1_v2
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    upgrade        jackpot_lock collect_bar_full
    latch          jackpot_unlock

    chime          collect_scatter_fly
    reward         collect_bar_open_box map_box_open
    panel-open     map_open small_wheel_reset
    panel-close    map_close
    grow           map_point_light
    whistle-call   wheel_switch_scene
    ratchet        wheel_rotation
    hit            wheel_stop

    bells-won      free_spin_hit
    counting       freespin_scatter_grid_rotation
    prize-drop     freespin_gold_grid_stop jackpot_game_normal_item_drop
    salute         freespin_silver_grid_stop
    fly            vovafly jackpot_game_number_combine
    prize-arrive   vovaflyend jackpot_game_show_number
    feature-won    free_spin_start jackpot_game_enter_scene
    feature-over   free_spin_end jackpot_game_minor_mini_popup
    coins          freespin_start_add_money jackpot_game_switch_scene
    sweep          vova_switch_scene

    jackpot        jackpot_game_grand_major_popup jackpot_game_light_grand
    salute         {Rising("jackpot_game_grand_drop", 5)}
    stair          {Stairs}
    """)
{
    /// <summary>One respin climbs at most five times five levels.</summary>
    private const int MostSteps = 25;

    // Gives the names for steps 0 to 24, parted by spaces like the rest of the table. The number
    // after the plus starts again after eight steps: step 7 ends in "_7+7", step 8 in "_8+0". It
    // must be static, since the base constructor's arguments cannot read instance members.
    private static string Stairs =>
        string.Join(' ', Enumerable.Range(0, MostSteps).Select(step => $"jackpot_game_stait_{step}+{step % 8}"));

    protected override bool HasSoundTable => true;
}
