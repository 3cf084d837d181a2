namespace Rovav.Content.Packages.Quest;

internal sealed class QuestSounds : QuestPackage
{
    private static readonly (string Key, string Sound)[] Clips =
    [
        ("bgm", "shanty"), ("open", "panel-open"), ("welcome", "ahoy"), ("task_done", "ship-bell"),
        ("complete", "feature-won"), ("box", "jackpot"), ("sail", "cast-off"),
    ];

    protected override void Build()
    {
        foreach (var (key, sound) in Clips)
        {
            Sound("quest__sounds__" + key, sound);
        }
    }
}
