namespace Rovav.Content.Packages.Machines.VuvadidOrud;

/// <summary>Shogun Gate's music and sounds; the game's code has the table of their names.</summary>
internal sealed class VuvadidOrudSounds() : MachineSounds("VuvadidOrud", """
    base           basegame1.0
    free           freegame1.0
    respin         respin1.0
    enter-game     entergame
    click-strong   buttonclick
    panel-open     pop_open
    panel-close    pop_close
    reel-stop      reelstop
    scatter-one    scatter_drop
    prize-drop     bonus_drop
    rush           fastroll
    gate-open      opendoor
    win-small      win1
    win-middle     win2
    win-large      win3
    bells-won      scatter_hit
    sweep          scatter_interlude+2 respin_interlude
    feature-over   freespinover respinover
    feature-won    bonus_hit
    prize-collect  respin_collect
    prize-arrive   respin_feedback
    """);
