/*
 * Maps sounds to the names under which they are played. Each line begins with a sound, followed by
 * one or more names that share it: click-strong serves click, free_spin_click and popup_click. The
 * lines of Usual are put in first, and those below add to them. A misspelt name is just text here,
 * so the compiler won't notice it.
 */
namespace Rovav.Content.Packages.Machines.DuvidazOdor;

/// <summary>Lion Parade's music and sounds, by the names that the game asks for.</summary>
internal sealed class DuvidazOdorSounds() : MachineSounds("DuvidazOdor", $"""
    {Usual}
    river          respin_bgm
    enter-game     enter_theme
    click-strong   click free_spin_click popup_click
    splash-down    bonus_drop
    rush           x2speed_spining
    last-beat      smallwin_0_5_v2_added_end
    last-clash     smallwin_5_10_v2_added_end
    drum-call      free_spin_hit
    bells-won      free_spin_start
    reward         retrigger
    feature-over   free_spin_end respin_end
    coins          free_spin_collect
    firecrackers   switch_scene
    lion-dance     lion_animation_appear
    unroll         respin_start
    pick           respin_wheel_click
    upgrade        respin_bonus_double
    prize-collect  collect_bonus_coins
    grow           respin_wheel_move_up
    strip          respin_wheel_rotation
    clash          respin_wheel_stop
    jackpot        jackpot_collect_popup
    """)
{
    protected override bool HasSoundTable => true;
}
