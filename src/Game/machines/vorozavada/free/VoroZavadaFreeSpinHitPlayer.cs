using VELKCom;

namespace VELKRovav.vorozavada;

/// <summary>The scatters play for the time of one line, however often the machine loops them.</summary>
public class VoroZavadaFreeSpinHitPlayer : FreeSpinHitPlayer
{
    public override float GetMinimumPlayingTime() => Constants.HIT_LINE_PLAYING_TIME;
}
