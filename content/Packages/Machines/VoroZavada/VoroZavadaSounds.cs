namespace Rovav.Content.Packages.Machines.VoroZavada;

internal sealed class VoroZavadaSounds() : MachineSounds("VoroZavada", """
    base           bg_bgm
    free           fg_bgm
    chase          respin_bgm
    fair           minigame_bgm
    enter-game     enter_theme
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5 minigame_col_stop+2
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2 minigame_win
    coins          freespin_endbutton minigameend
    prize-arrive   add_coins_end_small add_coins_end_middle+2 map_bonusflytomudidi+4
    feature-won    free_spin_hit
    bells-won      free_spin_start respin_start_panel minigame_start_panel
    reward         retrigger
    feature-over   free_spin_end minigame_end_panel
    gates          startbutton opendoor+3
    breath         dragonfire
    prize-drop     bonus_land respin_bonusluodi+2
    kindle         lightning_frame
    turning        respin_spin minigame_rotoation+2
    grow           respin_reset
    prize-collect  bonus_collect
    fly            collect_flybonus collect_flybonus_jackpot+4 map_bonusfly+2
    jackpot        respin_collect_panel
    upgrade        collectbarunlocked map_enter_next_grid+2
    latch          collectbarlocked
    procession     map_collectfilled
    panel-open     map_open
    panel-close    map_close
    """)
{
    protected override bool HasSoundTable => true;
}
