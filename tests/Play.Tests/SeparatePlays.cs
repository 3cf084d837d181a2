namespace Rovav.Play.Tests;

/// <summary>Plays in processes of their own, several at a time, while the other tests play in this one.</summary>
internal static class SeparatePlays
{
    /// <summary>One processor is left to this process.</summary>
    private static readonly SemaphoreSlim Room = new(Math.Max(1, Environment.ProcessorCount - 1));

    /// <summary>Fails with the output of each play that fails. Those that take long had better come first.</summary>
    public static async Task PlayAll(IEnumerable<(string Name, string[] Arguments)> plays)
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
        Assert.True(reports.Length > 0 || PlayedMachines.IsOne, "There was nothing to play.");
        Assert.True(reports.All(report => report is null), string.Join('\n', reports.OfType<string>()));
    }
}
