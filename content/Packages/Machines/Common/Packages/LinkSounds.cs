using System.Runtime.CompilerServices;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// The sounds of a hold-and-spin machine of the newer framework: music of its own, called "base", "free" and "respin",
/// and the common effects in its voice. The package brings the client's table of them.
/// </summary>
/// <param name="table">What the machine has beside these.</param>
internal abstract class LinkSounds(string label, string table = "", [CallerFilePath] string file = "")
    : MachineSounds(label, $"""
        {Usual}
        respin         respin_bgm
        enter-game     enter_theme
        click-strong   click_btn
        panel-open     popup_open
        panel-close    popup_close
        rush           x2speed_spining
        bells-won      free_spin_hit
        feature-won    respin_hit
        feature-over   free_spin_end respin_over
        sweep          free_spin_transition+2 respin_transition
        prize-drop     bonus_drop
        prize-collect  respin_bonus_collect
        prize-arrive   respin_bonus_collect_feedback
        {table}
        """, file)
{
    protected override bool HasSoundTable => true;
}
