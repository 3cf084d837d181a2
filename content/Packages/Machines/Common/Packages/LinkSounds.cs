using System.Runtime.CompilerServices;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// The sounds of a machine of the newer framework that has a free game: music of its own, called "base" and "free", and
/// the common effects in its voice. With a series in the server's data there are those of hold and spin too, and the
/// music "respin". The package brings the client's table of them.
/// </summary>
/// <param name="table">What the machine has beside these.</param>
internal abstract class LinkSounds(string label, string table = "", [CallerFilePath] string file = "")
    : MachineSounds(label, $"""
        {Usual}
        enter-game     enter_theme
        click-strong   click_btn
        panel-open     popup_open
        panel-close    popup_close
        rush           x2speed_spining
        bells-won      free_spin_hit
        feature-over   free_spin_end
        sweep          free_spin_transition+2
        {(new MachineFacts(label).Data["series"] is null ? "" : Series)}
        {table}
        """, file)
{
    private const string Series = """
        respin         respin_bgm
        feature-won    respin_hit
        feature-over   respin_over
        sweep          respin_transition
        prize-drop     bonus_drop
        prize-collect  respin_bonus_collect
        prize-arrive   respin_bonus_collect_feedback
        """;

    protected override bool HasSoundTable => true;
}
