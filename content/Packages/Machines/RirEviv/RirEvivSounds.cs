/*
 * Lists the machine's sounds as a text table: the shared rows of Usual come first, then a row for
 * each event with one or more sound names after it. The names are plain text that the compiler
 * doesn't check, so a mistyped one goes unnoticed in the build.
 */
namespace Rovav.Content.Packages.Machines.RirEviv;

internal sealed class RirEvivSounds() : MachineSounds("RirEviv", $"""
    {Usual}
    respin         respin_bgm
    enter-game     enter_theme
    prize-drop     bonus_land bonus_1 bonus_2+1 bonus_3+2 bonus_4+3 bonus_5+4
    note-counter   x2speed_spining
    win-middle     respin_spinappear_56810betminijackpot
    win-large      respin_spinappear_152025betminorjackpot
    feature-won    free_spin_hit
    bells-won      free_spin_start respin_start_panel
    reward         retrigger collect_mini_minor_jackpot_pop
    feature-over   free_spin_end respin_collect_panel
    click-strong   free_spin_click
    coins          free_spin_collect
    jackpot        respin_spinappear_50betmaximajorjackpot collect_major_maxi_jackpot_pop collect_grand_jackpot_pop+2
    panel-open     questionmarkappear
    whoosh         smoke
    countdown      countdowm321
    roll           wheelrotate
    sweep          sweepup
    pick           spin_additional
    fly            respin_fly
    till           collect_boombonus settlement+-3
    """)
{
    /// <summary>
    /// A constant answer, which doesn't depend on the rows above.
    /// </summary>
    protected override bool HasSoundTable => true;
}
