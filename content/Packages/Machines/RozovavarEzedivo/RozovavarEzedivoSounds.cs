namespace Rovav.Content.Packages.Machines.RozovavarEzedivo;

/// <summary>Tinsel Stars' music and sounds; the game's code has the table of their names.</summary>
internal sealed class RozovavarEzedivoSounds() : MachineSounds("RozovavarEzedivo", """
    base           normalbg
    free           freebg
    enter-game     entertheme
    reel-stop      reelstop star_stop_1 star_stop_2+2 star_stop_3+4
    win-small      win1
    win-middle     win2
    win-large      win3
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    prize-drop     scatterdrop+2
    bells-won      freespinhit
    feature-won    freespinpopopen classicpopopen+1
    panel-open     freespinstart
    panel-close    freespinpopclose
    click-strong   freespinbutton
    feature-over   freespinover
    sleigh-ride    zhuanchang
    hit            superfiredrop
    jackpot        firejackpotpoploop
    reward         firejackpotpopend classicend
    prize-drop     classicdrop
    fly            xingfly
    prize-arrive   xingxingdrop
    chimes         classichit
    sweep          classicmove
    clockwork      star_spin
    coins          classicline
    """);
