/*
 * Registers the quest's sounds as pairs of names, through the Clips method of its base.
 */
namespace Rovav.Content.Packages.Quest;

internal sealed class QuestSounds : QuestPackage
{
    protected override void Build() => Clips(
        ("bgm", "shanty"), ("open", "panel-open"), ("welcome", "ahoy"), ("task_done", "ship-bell"),
        ("complete", "feature-won"), ("box", "jackpot"), ("sail", "cast-off"));
}
