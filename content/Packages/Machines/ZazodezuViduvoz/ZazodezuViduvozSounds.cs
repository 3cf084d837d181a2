namespace Rovav.Content.Packages.Machines.ZazodezuViduvoz;

internal sealed class ZazodezuViduvozSounds() : MachineSounds("ZazodezuViduvoz", """
    base           bg_bgm
    free           fg_bgm
    shower         bgm_respin
    enter-game     enter_theme
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    feature-won    free_spin_hit
    lift-off       free_spin_start six_bonus
    bells-won      respin_start
    reward         retrigger
    feature-over   free_spin_end
    click-strong   free_spin_click
    coins          free_spin_collect
    prize-drop     bonus_land
    comet-flies    bonus_fly
    prize-arrive   bonus_fly_end
    prize-collect  bonus_collect
    grow           respin_reset
    scanner        respin_spin
    jackpot        jackpot_won
    """)
{
    protected override bool HasSoundTable => true;
}
