namespace Rovav.Content.Packages.TimingBonus;

/// <summary>The timed bonuses aren't open yet, but the way back to the lobby loads their package.</summary>
internal sealed class TimingBonusSounds() : Package("TimingBonus")
{
    protected override void Build() => Json("TimingBonus__sounds", Array.Empty<string>());
}
