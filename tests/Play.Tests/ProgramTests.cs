/*
 * Starts the desktop program as a process of its own and checks its exit code and what it writes.
 * Each test prepares a temporary folder or arguments with which no game can begin, then goes
 * through Run or RunIn, which fail on an unexpected exit code and return the errors followed by
 * the output. The folder is deleted after each test.
 */
using System.Diagnostics;

namespace Rovav.Play.Tests;

/// <summary>The desktop program where it can't play: it needs no display for that.</summary>
public sealed class ProgramTests : IDisposable
{
    private readonly string _folder = Directory.CreateTempSubdirectory("rovav-program-").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    /// <summary>
    /// Only the call for help ends with 0. A size that is too large for an int, a size of zero and
    /// a word in place of a number all get the same answer, "expected numbers".
    /// </summary>
    [Theory]
    [InlineData(0, "--data <FOLDER>", "--help")]
    [InlineData(1, "--size 99999999999x5: expected numbers", "--size", "99999999999x5")]
    [InlineData(1, "--size 0x5: expected numbers", "--size", "0x5")]
    [InlineData(1, "--seconds soon: expected numbers", "--seconds", "soon")]
    [InlineData(1, "--data : expected a text", "--data", "")]
    [InlineData(1, "--data", "--data")]
    [InlineData(1, "'--sound'", "--sound", "off")]
    [InlineData(1, "give all three or none", "--server", "localhost:9200")]
    public async Task Arguments_that_make_no_sense_are_named(int code, string answer, params string[] arguments) =>
        Assert.Contains(answer, await Run(code, arguments));

    /// <summary>
    /// The first name is taken by a file, the second would need that file to be a folder, and the
    /// third has 300 characters, more than common file systems allow in a name.
    /// </summary>
    [Theory]
    [InlineData("file", "can't write to")]
    [InlineData("file/below", "can't write to")]
    [InlineData("long", "is too long")]
    public async Task A_folder_that_keeps_nothing_ends_the_game_with_one_sentence(string name, string problem)
    {
        File.WriteAllText(Path.Combine(_folder, "file"), "");
        string data = Path.Combine(_folder, name == "long" ? new string('x', 300) : name);
        // With a picture to take nobody is there to close a message box.
        string answer = await Run(1, "--data", data, "--shot", Path.Combine(_folder, "shot.png"));
        // Single fails unless the whole answer is one line, so a stack trace would be noticed.
        Assert.Contains(data, Assert.Single(answer.Trim().Split('\n')));
        Assert.Contains(problem, answer);
        Assert.Contains("--data FOLDER", answer);
    }

    [Theory]
    [InlineData("read me.txt")]
    [InlineData("content/packages/lobby.package")]
    [InlineData("content/packages/index.json")]
    public async Task A_program_that_was_copied_without_its_whole_folder_says_so(string emptyFile)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.Combine(_folder, emptyFile))!);
        File.WriteAllText(Path.Combine(_folder, emptyFile), "");
        // In a published program the library that reads the arguments is a part of it.
        string library = Path.Combine(AppContext.BaseDirectory, "System.CommandLine.dll");
        // With a .deps.json the dotnet host would look for the libraries listed there and could
        // stop before the program runs. Without it the host takes what lies in the folder.
        foreach (string file in Directory.EnumerateFiles(AppContext.BaseDirectory, "Rovav.*").Append(library)
            .Where(file => !file.EndsWith(".deps.json", StringComparison.Ordinal)))
        {
            File.Copy(file, Path.Combine(_folder, Path.GetFileName(file)));
        }
        Assert.StartsWith("Some of the game's files are missing",
            await RunIn(_folder, 1, "--data", _folder, "--shot", Path.Combine(_folder, "shot.png")));
    }

    [Fact]
    public async Task A_second_start_calls_the_open_game_to_the_front_and_ends()
    {
        // The test plays the part of the open game: it holds the lock file without sharing it, as
        // long as the second start runs.
        using var open = File.Open(
            Path.Combine(_folder, "game.lock"), FileMode.Create, FileAccess.ReadWrite, FileShare.None);
        string call = Path.Combine(_folder, "game.call");
        var second = Run(0, "--data", _folder);
        // The second start leaves a call file and waits. Looking at IsCompleted too ends the wait
        // early if the process has given up.
        Assert.True(SpinWait.SpinUntil(() => File.Exists(call) || second.IsCompleted, TimeSpan.FromMinutes(1)));
        Assert.False(second.IsCompleted);
        // Deleting the file answers the call, and only then may the second start end, with code 0
        // and no output.
        File.Delete(call);
        Assert.Empty(await second);
    }

    private static Task<string> Run(int code, params string[] arguments) =>
        RunIn(AppContext.BaseDirectory, code, arguments);

    private static async Task<string> RunIn(string folder, int code, params string[] arguments)
    {
        string program = Path.Combine(folder, "Rovav.Desktop.dll");
        using var process = Process.Start(new ProcessStartInfo("dotnet", ["exec", program, .. arguments])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
        })!;
        // Both streams are read at the same time. If one were left until the other had ended, a
        // full pipe could block the program and the test with it.
        var output = process.StandardOutput.ReadToEndAsync();
        string errors = await process.StandardError.ReadToEndAsync();
        await process.WaitForExitAsync();
        Assert.True(process.ExitCode == code, $"It ended with {process.ExitCode}: {errors}");
        return errors + await output;
    }
}
