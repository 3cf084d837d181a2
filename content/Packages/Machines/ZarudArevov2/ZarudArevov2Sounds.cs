namespace Rovav.Content.Packages.Machines.ZarudArevov2;

/// <summary>Ember Steps' music and sounds, by the names that the game asks for.</summary>
internal sealed class ZarudArevov2Sounds() : MachineSounds("ZarudArevov2", """
    base           bg_bgm
    free           fg_bgm
    respin         respin_bgm
    ember-roll     respin
    click-strong   click free_spin_click
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    bells-won      free_spin_hit
    feature-won    free_spin_start
    reward         retrigger respin_collect_pop+1
    feature-over   free_spin_end respin_end+1
    coins          free_spin_collect
    ember-land     bonus_land
    prize-collect  bonus_collect
    call           respin_start
    grow           respin_reset
    slab           respin_break
    upgrade        respin_showGrid
    wall           respin_transformation
    jackpot        jackpot_won
    """)
{
    protected override bool HasSoundTable => true;
}
