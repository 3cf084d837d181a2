namespace Rovav.Content.Packages.Machines.ZirorIvuza;

/// <summary>Panda Path's music and sounds; the game's code has the table of their names.</summary>
internal sealed class ZirorIvuzaSounds() : MachineSounds("ZirorIvuza", """
    base           bgm_normal
    free           bgm_free
    weighing       bgm_credit
    enter-game     enter_theme
    reel-stop      col_new_stop1 col_new_stop2 col_new_stop3 col_new_stop4 col_new_stop5
    scatter-one    scatter_new_1
    scatter-two    scatter_new_2
    scatter-three  scatter_new_3 scatter_new_4+1 scatter_new_5+2
    rush           speed_up
    petals         winsound
    bells-won      freespin_hit
    feature-won    win_freespin
    upgrade        retrigger
    feature-over   freespin_end
    scales-come    libra_start
    pick           libra_click
    coins          collectcoin
    """);
