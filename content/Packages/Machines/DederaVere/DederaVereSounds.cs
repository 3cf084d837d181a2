namespace Rovav.Content.Packages.Machines.DederaVere;

/// <summary>Imp Encore's music and sounds; the game's code has the table of their names.</summary>
internal sealed class DederaVereSounds() : MachineSounds("DederaVere", """
    base           basegame_bg
    free           freegame_bg
    respin         respin_bg
    plug-in        1_inlevel
    reel-stop      2_reelstop
    win-small      3_win1
    win-middle     3_win2
    win-large      3_win3
    stab           4_scatterappear
    rush           5_quickroll
    bells-won      6_trigger
    solo           7_playgitta
    feature-won    8_wheelopen 21_bonustrigger
    click-strong   9_clickwheelbutton 12_jppopupbutton 16_buttonclick
    drum-roll      10_wheelspinsound
    jackpot        11_jppopupopen
    panel-close    13_jppopupclose 17_popupclose
    hit            14_wheellchoose
    panel-open     15_popupopen
    feature-over   18_freespinover 30_respinover
    blaze          19_transitions
    chug           20_bonusappear
    reward         22_respinpopupopen
    fly            23_addarowcollect 26_doublesound+2
    upgrade        24_addarowcollectfk 27_doublesoundfk+2
    rumble         25_shenglunsound
    prize-collect  28_respincollect
    prize-arrive   29_respincollectfk
    """);
