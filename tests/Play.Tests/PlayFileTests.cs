namespace Rovav.Play.Tests;

[Collection(nameof(PlayFileTests))]
public sealed class PlayFileTests
{
    [Fact]
    public Task Every_script_passes() => SeparatePlays.PlayAll(
        Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Scripts"), "*.play", SearchOption.AllDirectories)
            .Select(file =>
                (Path.GetFileName(file), (string[])["--seed", "1", .. Script.ReadOptions(file), $"play \"{file}\""])));
}
