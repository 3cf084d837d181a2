using System.Runtime.CompilerServices;

namespace Rovav.Content.Packages.Machines.RaraderirUzav;

/// <summary>
/// The sounds that the family's client asks for. The machine's own .snd file gives the voice, the songs "base" and
/// "free", and the cues "charge", "strike" and "wild-call".
/// </summary>
/// <param name="own">More lines for the table.</param>
internal abstract class RaraderirUzavSounds(string label, string own = "", [CallerFilePath] string file = "")
    : MachineSounds(label, own + """

    base           bg_bgm
    free           fg_bgm
    enter-game     enter_theme
    reel-stop      col_stop_1 col_stop_2 col_stop_3 col_stop_4 col_stop_5
    scatter-one    scatter_1
    scatter-two    scatter_2
    scatter-three  scatter_3 scatter_4+1 scatter_5+2
    rush           x2speed_spining
    win-small      smallwin_0_1
    win-middle     smallwin_0_5_v2
    win-large      smallwin_5_10_v2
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
    """, file)
{
    protected override bool HasSoundTable => true;
}
