/*
 * Plays each .play file at any depth below Scripts in a process of its own, with seed 1 ahead of
 * the script's own options.
 */
namespace Rovav.Play.Tests;

[Collection(nameof(PlayFileTests))]
public sealed class PlayFileTests(SeparatePlays plays) : IClassFixture<SeparatePlays>
{
    [Fact]
    public Task Every_script_passes() => plays.PlayAll(
        Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Scripts"), "*.play", SearchOption.AllDirectories)
            .Select(file => (Path.GetFileName(file),
                (string[])["--seed", "1", .. Script.ReadOptions(file), $"play \"{file}\""], 4)));
}
