namespace Rovav.Content.Packages.Machines.VederErud;

/// <summary>High Roller's music and sounds; the game's code has the table of their names.</summary>
internal sealed class VederErudSounds() : MachineSounds("VederErud", """
    base           bg_bgm
    free           fg_bgm
    respin         respin_bgm
    enter-game     enter_theme
    click-strong   click_btn
    panel-open     popup_open
    panel-close    popup_close
    coins          popup_add_coins
    reel-stop      reel_stop
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3
    prize-drop     bonus_drop
    rush           x2speed_spining
    grow           wild_merge
    win-small      smallwin_0_1_v2
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    bells-won      free_spin_hit
    sweep          free_spin_transition+2 respin_transition
    feature-over   free_spin_over respin_over
    feature-won    respin_hit
    prize-collect  respin_bonus_collect
    prize-arrive   respin_bonus_collect_feedback
    """);
