/*
 * Runs a play from the command line: commands given as arguments, or else lines from standard
 * input, go one by one to a single Script on a single Session. The first failing line ends the run
 * with exit code 1, and later lines aren't run.
 */
using System.CommandLine.Help;
using System.Runtime.InteropServices;
using Rovav.Play;

var syntax = PlayOptions.Syntax.Parse(args);
// Help and syntax errors carry an action of the library, which prints and sets the exit code; the
// session is never created.
if (syntax.Action is not null)
{
    int code = syntax.Invoke();
    if (syntax.Action is HelpAction)
    {
        Console.WriteLine(Script.Help);
    }
    return code;
}

PlayOptions options;
string[] commands;
try
{
    (options, commands) = PlayOptions.Parse(args);
}
catch (StepFailed failure)
{
    Console.Error.WriteLine(failure.Message);
    return 1;
}

using var session = new Session(options);
using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, _ => session.ClearData());
using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, _ => session.ClearData());
var script = new Script(session);
IEnumerable<string> lines = commands.Length > 0 ? commands : ReadLines();
foreach (string line in lines)
{
    try
    {
        script.Run(line);
    }
    catch (StepFailed failure)
    {
        Console.Error.WriteLine($"{line}: {failure.Message}");
        return 1;
    }
    catch (Exception error) when (!options.IsVerbose)
    {
        Console.Error.WriteLine($"{line}: {error.Message}");
        return 1;
    }
}
if (options.IsStrict && session.Complaints > 0)
{
    Console.Error.WriteLine($"{session.Complaints} errors or missing resources");
    return 1;
}
return 0;

// Lazy, so each line is played before the next is read.
static IEnumerable<string> ReadLines()
{
    while (Console.ReadLine() is { } line)
    {
        yield return line;
    }
}
