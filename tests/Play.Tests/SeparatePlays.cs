using System.Diagnostics;

namespace Rovav.Play.Tests;

/// <summary>Plays in processes of their own, several at a time, while the other tests play in this one.</summary>
public sealed class SeparatePlays
{
    private const double SecondsBetweenMessages = 20;

    private static readonly Lock Gate = new();

    /// <summary>Those that take long come first, from whichever test.</summary>
    private static readonly PriorityQueue<TaskCompletionSource, int> Waiting = new();

    private static readonly List<string> Playing = [];
    private static readonly Stopwatch SinceMessage = Stopwatch.StartNew();

    /// <summary>More than there are processors: a play that was killed waits for the process that goes on with it.</summary>
    private static int _room = Environment.ProcessorCount + 2;

    private static int _played;

    /// <summary>Fails with the output of each play that fails.</summary>
    /// <param name="plays">What they are, the arguments of the play tool, and how long they take beside others.</param>
    public async Task PlayAll(IEnumerable<(string Name, string[] Arguments, int Length)> plays)
    {
        string?[] reports = await Task.WhenAll(plays.Select(async play =>
        {
            await Enter(play.Length);
            Begin(play.Name);
            try
            {
                var process = await PlayProcess.Run(["--strict", .. play.Arguments]);
                return process.HasPassed ? null : $"== {play.Name}\n{process.Output}";
            }
            finally
            {
                End(play.Name);
            }
        }));
        Assert.True(reports.Length > 0 || PlayedMachines.IsOne, "There was nothing to play.");
        Assert.True(reports.All(report => report is null), string.Join('\n', reports.OfType<string>()));
    }

    private static Task Enter(int length)
    {
        lock (Gate)
        {
            if (_room > 0)
            {
                _room--;
                return Task.CompletedTask;
            }
            var turn = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
            Waiting.Enqueue(turn, -length);
            return turn.Task;
        }
    }

    private static void Begin(string name)
    {
        lock (Gate)
        {
            Playing.Add(name);
        }
    }

    private static void End(string name)
    {
        lock (Gate)
        {
            Playing.Remove(name);
            _played++;
            if (Waiting.TryDequeue(out var next, out _))
            {
                next.SetResult();
            }
            else
            {
                _room++;
            }
            if (SinceMessage.Elapsed.TotalSeconds > SecondsBetweenMessages)
            {
                SinceMessage.Restart();
                // A diagnostic message of xUnit would come as a warning, and in a terminal only after the last test.
                Console.WriteLine(
                    $"{_played} plays have passed or failed, {Waiting.Count} wait; now: {string.Join(", ", Playing)}");
            }
        }
    }
}
