using System.Runtime.CompilerServices;

namespace Rovav.Content.Packages.Machines.RaraderirUzav;

/// <summary>
/// The sounds that the family's client asks for. The machine's own .snd file gives the voice, the songs "base" and
/// "free", and the cues "charge", "strike" and "wild-call".
/// </summary>
/// <param name="own">More lines for the table.</param>
internal abstract class RaraderirUzavSounds(string label, string own = "", [CallerFilePath] string file = "")
    : MachineSounds(label, $"""
    {Usual}
    enter-game     enter_theme
    rush           x2speed_spining
    wild-call      wild
    feature-won    free_spin_hit
    bells-won      free_spin_start
    reward         retrigger
    feature-over   free_spin_end respin_end_pop
    click-strong   free_spin_click
    coins          free_spin_collect
    prize-drop     bonus_land
    zap            lightning_frame
    thunder        raraderir_uzav_start
    grow           respin_reset
    charge         respin_grand_x2
    jackpot        respin_start_statement
    strike         onebyone_0 onebyone_1+1 onebyone_2+2 onebyone_3+3 onebyone_4+4 onebyone_5+5
    upgrade        onebyone_jackpot
    whoosh         jackpot_move
    {own}
    """, file)
{
    protected override bool HasSoundTable => true;
}
