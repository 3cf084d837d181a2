namespace Rovav.Content.Packages.Machines.GoldFish;

/// <summary>Reef Party's music and sounds, with the table of their names.</summary>
internal sealed class GoldFishSounds() : MachineSounds("GoldFish", """
    base           bg_bgm
    free           fg_bgm
    dive           enter_theme
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    win-small      smallwin_0_1 smallwin_0_1_v2
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    bubbles        pearl_fly
    prize-arrive   pearl_arrive
    upgrade        meter_full
    bells-won      free_spin_hit
    feature-won    free_spin_start
    reward         retrigger
    feature-over   free_spin_end
    surge          transition
    """)
{
    protected override bool HasSoundTable => true;
}
