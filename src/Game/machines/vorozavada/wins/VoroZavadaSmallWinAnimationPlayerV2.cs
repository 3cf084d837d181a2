/*
 * Gives the base player this machine's two end sounds and a ShortLead of 0.
 */
namespace VELKRovav.vorozavada;

public class VoroZavadaSmallWinAnimationPlayerV2 : EndSoundSmallWinPlayer
{
    protected override (string Short, string Long) EndSounds => ("add_coins_end_small", "add_coins_end_middle");

    protected override float ShortLead => 0;
}
