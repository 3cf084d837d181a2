namespace Rovav.Content.Packages.Machines.RudedazOvezovure;

/// <summary>The music and sounds of Midnight Jars; the game's code has the table of their names.</summary>
internal sealed class RudedazOvezovureSounds() : MachineSounds("RudedazOvezovure", """
    base          basegame
    free          freegame
    enter-game    entergame
    win-small     win1
    win-middle    win2
    win-large     win3
    reel-stop     reelstop
    scatter-two   scatterdrop
    bells-won     freehit
    feature-won   freepopstart
    feature-over  freepopover
    awakening     respinpopstart
    panel-close   respinpopover
    fly           fly
    spark         addwild wildbei+3
    prize-drop    bonusdrop
    prize-collect BonusHitToEnd
    prize-arrive  bonuscollect
    pouring       collectshuiappear
    whoosh        catjump
    door          catclosedoor
    rising        upreel
    sinking       downreel
    """);
