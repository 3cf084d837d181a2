/*
 * Builds command-line options whose values are checked while the arguments are parsed, and turns
 * the server ones into a ServerChoice. Text and Create make the options that take a value; a
 * reader passed to Create refuses bad text with a FormatException, which becomes a parse error.
 * AddServer has to run on a command before it parses, so that ReadServer can look up the same
 * option objects in the result.
 */
using System.CommandLine;
using System.Globalization;
using WindowSize = System.Drawing.Size;

namespace Rovav.Desktop;

/// <summary>Options of the desktop program and of the play tool. Of one that is written twice the last counts.</summary>
public static class CommonOptions
{
    private const int LongestSide = 16_384;

    private static readonly Option<string?> Server = Text("--server", "HOST:PORT",
        "Play on another game server than this computer's own; needs --http and --cipher-key");
    private static readonly Option<string?> Http =
        Text("--http", "URL", "Where that server hands out pictures and sounds");
    private static readonly Option<string?> CipherKey = Text("--cipher-key", "TEXT", "Opens that server's replies");
    private static readonly Option<string?> MachineFileKey =
        Text("--machine-file-key", "TEXT", "Opens that server's enciphered machine files");

    /// <summary>
    /// The x must be a small letter. Fractions are cut off after the range check, so 1280.9x720
    /// gives 1280 by 720.
    /// </summary>
    public static Option<WindowSize?> Size { get; } = Create<WindowSize?>(
        "--size", "1280x720", "The window's size at the start", text => text.Split('x') is [var width, var height]
            ? new WindowSize((int)ReadNumber(width, LongestSide), (int)ReadNumber(height, LongestSide))
            : throw new FormatException("expected WIDTHxHEIGHT"));

    /// <summary>
    /// Takes no value, so a word after it is not read as its own.
    /// </summary>
    public static Option<bool> Flag(string name, string description) =>
        new(name) { Description = description, Arity = ArgumentArity.Zero };

    /// <summary>Any text but an empty one, which is a slip in a script.</summary>
    public static Option<string?> Text(string name, string valueName, string description) =>
        Create<string?>(name, valueName, description,
            text => text.Length > 0 ? text : throw new FormatException("expected a text"));

    /// <param name="read">May throw a <see cref="FormatException"/> that says what it has expected.</param>
    public static Option<T> Create<T>(string name, string valueName, string description, Func<string, T> read) =>
        new(name)
        {
            HelpName = valueName,
            Description = description,
            Arity = ArgumentArity.OneOrMore,
            CustomParser = argument =>
            {
                // The arity lets the option be repeated and asks for at least one value, so a last
                // one exists.
                string text = argument.Tokens[^1].Value;
                try
                {
                    return read(text);
                }
                catch (FormatException error)
                {
                    // For example, "--size 0x720: expected numbers from 1 to 16384".
                    argument.AddError($"{name} {text}: {error.Message}");
                    return default;
                }
            },
        };

    /// <summary>
    /// Both limits are allowed. NaN fails the comparisons and is refused, and the decimal sign is a
    /// point whatever the system's language.
    /// </summary>
    public static double ReadNumber(string text, int most) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double number) && number >= 1 && number <= most
            ? number
            : throw new FormatException($"expected numbers from 1 to {most}");

    public static void AddServer(Command command) =>
        Array.ForEach([Server, Http, CipherKey, MachineFileKey], command.Add);

    /// <summary>
    /// Doesn't check whether the values fit together; the caller looks at the choice's Problem
    /// before using it.
    /// </summary>
    public static ServerChoice ReadServer(ParseResult arguments) =>
        new(arguments.GetValue(Server), arguments.GetValue(Http), arguments.GetValue(CipherKey))
        {
            MachineFileKey = arguments.GetValue(MachineFileKey) ?? "",
        };
}
