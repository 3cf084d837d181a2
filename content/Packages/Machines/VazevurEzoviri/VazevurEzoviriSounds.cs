namespace Rovav.Content.Packages.Machines.VazevurEzoviri;

/// <summary>The music and sounds of Lantern Stairs; the game's code has the table of their names.</summary>
internal sealed class VazevurEzoviriSounds() : MachineSounds("VazevurEzoviri", """
    base           basegame
    free           freegame
    respin         respin
    festival       entergame
    click-strong   click_btn
    reel-stop      reelstop
    scatter-two    scatterdrop
    rush           fastroll
    win-small      win1
    win-middle     win2
    win-large      win3
    bells-won      scatter
    feature-won    respinhit
    panel-open     freesatr
    upgrade        respinopen
    feature-over   freeover respinover
    crackers       changescene
    rocket         bianpao
    explosion      denglongbaozha
    knock          randomdenglong
    pick           denglongxuanzhong
    whoosh         texiao_top_middle
    fly            texiao_middle_bottom
    prize-arrive   coin_middle_bottom
    gong           wildhit
    crumble        shihua
    """);
