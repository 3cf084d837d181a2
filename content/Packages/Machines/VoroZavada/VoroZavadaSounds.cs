/*
 * Maps the machine's sounds in a text table, which the constructor passes to its base class. Each
 * row starts with one sound and then lists the names that use it, so one sound can serve several
 * moments.
 */
namespace Rovav.Content.Packages.Machines.VoroZavada;

/// <summary>
/// The rows of Usual come first, then the machine's own. Keep new rows indented at least as far as
/// the closing quotes, or the raw string won't compile.
/// </summary>
internal sealed class VoroZavadaSounds() : MachineSounds("VoroZavada", $"""
    {Usual}
    chase          respin_bgm
    fair           minigame_bgm
    enter-game     enter_theme
    reel-stop      minigame_col_stop+2
    win-large      minigame_win
    coins          freespin_endbutton minigameend
    prize-arrive   add_coins_end_small add_coins_end_middle+2 map_bonusflytomudidi+4
    feature-won    free_spin_hit
    bells-won      free_spin_start respin_start_panel minigame_start_panel
    reward         retrigger
    feature-over   free_spin_end minigame_end_panel
    gates          startbutton opendoor+3
    breath         dragonfire
    prize-drop     bonus_land respin_bonusluodi+2
    kindle         lightning_frame
    turning        respin_spin minigame_rotoation+2
    grow           respin_reset
    prize-collect  bonus_collect
    fly            collect_flybonus collect_flybonus_jackpot+4 map_bonusfly+2
    jackpot        respin_collect_panel
    upgrade        collectbarunlocked map_enter_next_grid+2
    latch          collectbarlocked
    procession     map_collectfilled
    panel-open     map_open
    panel-close    map_close
    """)
{
    protected override bool HasSoundTable => true;
}
