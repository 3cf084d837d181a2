namespace Rovav.Content.Packages.Machines.RararIduv;

/// <summary>Candy Woods' music and sounds; the game's code has the table of their names.</summary>
internal sealed class RararIduvSounds() : MachineSounds("RararIduv", """
    base           bg_bgm
    free           fg_bgm
    respin         respin_bgm
    floating       lollipop_bgm
    enter-game     end_theme
    reel-stop      col_stop_1
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3
    rush           x2speed_spining
    win-small      smallwin_0_1_v2
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    click-strong   btn_click
    panel-open     popup_open
    panel-close    popup_close collect_coins_and_feature_start
    coins          popup_add_coins
    bells-won      free_spin_hit
    feature-won    bonus_hit_respin lollipop_game_hit+2
    feature-over   free_spin_end respin_end
    prize-drop     bonus_drop
    prize-collect  free_bonus_collect respin_bonus_collect
    prize-arrive   free_bonus_collect_feedback respin_bonus_collect_feedback bubble_collect_feedback+2
    sweep          free_bonus_collect_pre_ani
    upgrade        respin_reset
    reward         times_choose_sounds
    bubbles-burst  bubble_collect
    candy-popped   pick_lollipop
    row-opens      respin_row_unlock
    canes-grow     respin_show_rotation_view
    icing-runs     free_transitions
    doors-shut     respin_transitions
    """);
