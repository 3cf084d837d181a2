namespace Rovav.Content.Packages.Machines.VodurudIdariz;

/// <summary>Turnip Fair's music and sounds; the game's code has the table of their names.</summary>
internal sealed class VodurudIdarizSounds() : MachineSounds("VodurudIdariz", """
    base           bg_bgm
    free           fg_bgm
    hoedown        respin_bgm
    cockcrow       enter_theme
    reel-stop      reel_stop
    scatter-one    scatter_land
    cowbell        bonus_land
    rush           speedup
    win-small      smallwin_0_1_v2
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    bells-won      free_spin_hit
    reward         free_spin_end
    tractor        free_transition
    grow           wild_add
    click-strong   btn_click
    panel-open     respin_popup_open popup_open_2
    feature-over   popup_open_1
    panel-close    popup_close
    feature-won    respin_hit
    barn-doors     respin_transition
    upgrade        respin_light_hit_reel
    heave          respin_girl_rotation_wheel
    ratchet        respin_reel_rotation
    fly            respin_arrow
    prize-collect  respin_collect
    prize-arrive   respin_feedback
    scamper        girl_run
    roll-in        wheel_appear
    clatter        wheel_rotation
    jackpot        wheel_hit
    """);
