namespace VELKRovav.vovafravo;

/// <summary>The respins of the letter game. They win nothing themselves: its prize is a win of its own afterwards.</summary>
public sealed class VovaFravoLetterGame(List<SpinResult> respins, long prize)
    : SpinResultList(respins, respins.Count, app_version: 1)
{
    public override long WinsWhenLeft => prize;
}
