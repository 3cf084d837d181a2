namespace Rovav.Content.Packages.Machines.ZerorIzide;

/// <summary>The music and sounds of Hex Fizz; the game's code has the table of their names.</summary>
internal sealed class ZerorIzideSounds() : MachineSounds("ZerorIzide", """
    base          normal_bg
    free          free_bg
    picking       freeselect_bg
    enter-game    enter_theme
    win-small     win1
    win-middle    win2
    win-large     win3
    reel-stop     reelstop
    blow          addbubble
    scatter-one   scatter_1
    scatter-two   scatter_2
    scatter-three scatter_3 scatter_4+1 scatter_5+2
    prize-drop    scatterdrop
    reward        freespinstart
    bells-won     freespinhit
    panel-open    freespinpopopen
    panel-close   freespinpopclose freeoverpopclose
    magic         freespinhitchangescene
    pop           bubbleclick
    fly           bubbleawardfly jackpoyfly+2
    prize-arrive  bubbleawarddrop
    sweep         freespinmove
    vanish        enterfreespin
    feature-over  freespinover
    burst         bubblediffusion
    prize-drop    bubblefallbonus
    feature-won   jackfallbonus
    upgrade       jackpotflydrop
    grow          jackpothit
    jackpot       jackpotpopopen
    """);
