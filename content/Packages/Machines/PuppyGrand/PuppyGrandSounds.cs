/*
 * Gives MachineSounds its table as text: the lines of Usual first, then the machine's own. Each of
 * these starts with a sound and goes on with the name or names that ask for it, so feature-won
 * answers two.
 */
namespace Rovav.Content.Packages.Machines.PuppyGrand;

/// <summary>Ribbon Pup's music and sounds, by the names that the game asks for.</summary>
internal sealed class PuppyGrandSounds() : MachineSounds("PuppyGrand", $"""
    {Usual}
    chase          bgm_bonus_feature
    here-boy       entergame
    rush           x2speed_spining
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
