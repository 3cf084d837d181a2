namespace Rovav.Content.Packages.Machines.ZozaviDeva;

/// <summary>Pepper Plaza's music and sounds; the game's code has the table of their names.</summary>
internal sealed class ZozaviDevaSounds() : MachineSounds("ZozaviDeva", """
    base           normal_bgm
    free           fg_bgm
    respin         respin_bgm
    enter-game     theme_enter
    click-strong   normal_click
    trumpet-call   popup_open
    panel-close    popup_close
    gallop         popup_choose
    coins          popup_add_coins
    reel-stop      col_stop
    scatter-one    scatter_drop
    chilli-drop    bonus_drop
    rush           x2speed_spining
    win-small      smallwin_0_1_v2
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    bells-won      free_spin_hit
    feature-won    free_spin_start respin_hit
    feature-over   free_spin_end respin_end
    sweep          respin_transition
    prize-collect  respin_bonus_collect
    prize-arrive   respin_feedback
    """);
