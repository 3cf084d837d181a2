namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>Ribbon Pup's music and sounds, by the names that the game asks for.</summary>
internal sealed class PuppyGrandSounds() : MachineSounds("PuppyGrand", """
    base           bg_bgm
    free           fg_bgm
    chase          bgm_bonus_feature
    here-boy       entergame
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    yap            bonus_land
    ribbons-run    stripe_reel_increase
    barking        bonus_feature_start
    sweep          respin_start
    ignite         dollar_land
    upgrade        respin_count_reset
    blaze          fire_shoot_blow
    prize-collect  fire_shoot_collect
    bells-won      free_spin_hit
    feature-won    free_spin_start retrigger+2
    feature-over   free_spin_end bonus_feature_end+2
    """)
{
    protected override bool HasSoundTable => true;
}
