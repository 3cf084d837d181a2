namespace Rovav.Content.Packages.Machines.Zevi;

/// <summary>Bolt Summit's music and sounds; the game's code has the table of their names.</summary>
internal sealed class ZeviSounds() : MachineSounds("Zevi", """
    base           basegame
    free           freegame
    respin         respin
    summit         entergame
    click-strong   buttonclick
    panel-open     pop_open0 pop_open1+-2
    panel-close    pop_close0 pop_close1+-2
    reel-stop      reelstop
    scatter-two    scatterdrop
    orb-drop       bonusdrop
    prize-drop     onbonusdrop
    rush           fastroll
    win-small      win1
    win-middle     win2
    win-large      win3
    bells-won      scatterhit
    feature-won    bonushit
    storm          guochang
    upgrade        respin_yishigan
    strike         bonusactivity
    grow           bonusbigandsmall
    roll           numberroll
    reward         numberrollover
    jackpot        jackpotpop
    feature-over   respinover respinjieshu
    prize-collect  bonuscollect
    prize-arrive   bonuscollectcallback
    """);
