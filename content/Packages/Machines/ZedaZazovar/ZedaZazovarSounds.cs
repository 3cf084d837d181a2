/*
 * Gives the base class a table in which each row starts with a role and goes on with the sounds
 * that play it. A role may have several, as reel-stop has three, and the names must match the
 * sounds exactly.
 */
namespace Rovav.Content.Packages.Machines.ZedaZazovar;

/// <summary>Costume Revue's music and sounds, by the names that the game asks for.</summary>
internal sealed class ZedaZazovarSounds() : MachineSounds("ZedaZazovar", """
    base           bg_bgm
    gala           respin_bgm
    angel          angel_bgm
    hostess        cc_bgm
    teacher        teacher_bgm
    conjuror       conjuror_bgm
    reel-stop      col_stop_1 col_stop_2 col_stop_3
    prize-drop     bonus_land feature_lands+1
    win-small      smallwin_0_1_v2
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
    feature-won    respin_start_pop
    click-strong   respin_button_click
    tick-down      respin_count_reduce
    upgrade        respin_reset
    prize-collect  respin_settle
    jackpot        jackpot_won
    ovation        respin_collect_pop
    """)
{
    protected override bool HasSoundTable => true;
}
