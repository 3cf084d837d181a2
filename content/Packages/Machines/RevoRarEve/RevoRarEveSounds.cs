namespace Rovav.Content.Packages.Machines.RevoRarEve;

internal sealed class RevoRarEveSounds() : MachineSounds("RevoRarEve", """
    base           bg_bgm
    free           fg_bgm
    wheels         WheelBg
    enter-game     enter_theme
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    kindle         3_rapid 4_rapid+1
    blaze          5_rapid 6_rapid+1 7_rapid+2 8_rapid+3 9_rapid+4
    jackpot        jackpot_pop
    thaw           progressive_engaged
    freeze         progressive_disengaged
    feature-won    free_spin_hit
    clash          TriggerFreeStar
    upgrade        WheelChoose
    whoosh         WheelMoveIn
    pick           WheelClick
    turning        WheelRotation BonusWheelBg+1
    prize-arrive   WheelLand
    reward         WheelLandSpecial retrigger
    bells-won      free_spin_start
    feature-over   free_spin_end
    """)
{
    protected override bool HasSoundTable => true;
}
