using Rovav.Server.Machines;

namespace Rovav.Play.Tests;

/// <summary>
/// Every machine that players can reach, and every script, each played strictly in a process of its own.
/// </summary>
public sealed class TourTests
{
    /// <summary>
    /// A play keeps its game's thread busy, and the compiler's and the server's for a part of the time.
    /// </summary>
    private static readonly SemaphoreSlim Room = new(Math.Max(1, Environment.ProcessorCount * 3 / 4));

    [Fact]
    public Task Every_machine_passes_its_tours() => PlayAll(
        new MachineCatalogue().Names.Select(machine => (machine, (string[])["--interrupt", $"tour {machine}"])));

    [Fact]
    public Task Whatever_is_pressed_every_machine_comes_to_rest_and_all_agree_about_the_coins() => PlayAll(
        new MachineCatalogue().Names.Select(machine =>
            (machine, (string[])["--seed", "7", "set coins 9000000000", $"enter {machine}", "mash 25"])));

    [Fact]
    public Task Every_script_passes() => PlayAll(
        Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "Scripts"), "*.play", SearchOption.AllDirectories)
            .Select(file =>
                (Path.GetFileName(file), (string[])["--seed", "1", .. Script.ReadOptions(file), $"play \"{file}\""])));

    /// <summary>The cases of a theory would run one after the other, so all plays are one test.</summary>
    private static async Task PlayAll(IEnumerable<(string Name, string[] Arguments)> plays)
    {
        string?[] reports = await Task.WhenAll(plays.Select(async play =>
        {
            await Room.WaitAsync();
            try
            {
                var process = await PlayProcess.Run(["--strict", .. play.Arguments]);
                return process.HasPassed ? null : $"== {play.Name}\n{process.Output}";
            }
            finally
            {
                Room.Release();
            }
        }));
        Assert.NotEmpty(reports);
        Assert.True(reports.All(report => report is null), string.Join('\n', reports.OfType<string>()));
    }
}
