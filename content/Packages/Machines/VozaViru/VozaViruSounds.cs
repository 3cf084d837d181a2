namespace Rovav.Content.Packages.Machines.VozaViru;

/// <summary>Cinder Forum's music and sounds; the game's code has the table of their names.</summary>
internal sealed class VozaViruSounds() : MachineSounds("VozaViru", """
    base           bg_bgm
    free           fg_bgm
    respin         respin_bgm
    forum          enter_theme
    click-strong   btn_click
    panel-open     popup_open
    reel-stop      spin_stop
    scatter-one    scatter1
    scatter-two    scatter2
    scatter-three  scatter3
    win-small      music_pomi_last_win_1
    win-middle     music_pomi_last_win_2
    win-large      music_pomi_last_win_3
    coins          coins
    prize-arrive   coins_end respin_reset+2
    bells-won      free_spin_hit
    feature-over   freespin_end respin_end
    tremor         trigger_respin
    eruption       change_scene respin_action_shake
    cinder         bonus_land respin_bonus_land
    hit            respin_bonus_land2
    upgrade        respin_add_row_bonus
    rumble         respin_add_row
    fire           respin_double_action
    whoosh         respin_fire_fly
    explosion      respin_action_trigger
    grow           respin_daoju_to_bonus
    prize-collect  bonus_collect
    """);
