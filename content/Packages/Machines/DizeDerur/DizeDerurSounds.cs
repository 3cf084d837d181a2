namespace Rovav.Content.Packages.Machines.DizeDerur;

internal sealed class DizeDerurSounds() : MachineSounds("DizeDerur", """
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
    feature-over   free_spin_end jackpot_collect+2
    click-strong   free_spin_click click bonus_click+2
    coins          free_spin_collect
    prize-drop     bonus_land
    fuses          respin_hit
    blast          boom
    hammering      combine
    strip          1x1_rotate
    prize-collect  1x1_rotate_end
    explosion-long change_scene
    cave-in        change_scene2
    """)
{
    protected override bool HasSoundTable => true;
}
