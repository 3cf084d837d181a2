namespace Rovav.Content.Packages.Collection;

internal sealed class CollectionSounds : CollectionPackage
{
    /// <summary>Each card of a pack rings higher than the one before, by these semitones.</summary>
    private static readonly int[] Steps = [0, 2, 4, 7, 9];

    protected override void Build()
    {
        Clips(
            ("bgm", "study"), ("machine_bgm", "clockwork"), ("drop", "prize-drop"), ("tear", "tear"),
            ("album_full", "jackpot"),
            ("page", "page"), ("fill", "grow"), ("open", "panel-open"), ("wheel", "wheel-turn"),
            ("wheel_win", "feature-won"),
            ("reward", "reward"), ("reels", "wind-up"), ("win_1", "win-small"), ("win_2", "win-middle"),
            ("win_3", "win-large"));
        foreach (var (card, semitones) in Steps.Index())
        {
            Sound($"collection__sounds__card_{card}", "card", MathF.Pow(2, semitones / 12f));
        }
    }
}
