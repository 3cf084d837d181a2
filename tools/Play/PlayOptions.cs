/*
 * Defines the command line of the tool and turns it into an immutable record. The static option
 * fields describe the syntax, CreateSyntax gathers them into Syntax, and Parse reads the arguments
 * through it, returning the record together with the commands to play. What can't be read becomes
 * a StepFailed with one message, which Program prints before any session exists. The setters are
 * private, so other classes read the options but can't alter them.
 */
using System.CommandLine;
using System.CommandLine.Parsing;
using System.Globalization;
using Rovav.Desktop;
using Rovav.Server.SideGames;
using WindowSize = System.Drawing.Size;

namespace Rovav.Play;

public sealed record PlayOptions
{
    /// <summary>
    /// NumberStyles.None admits digits alone: "12" is read as 12, while "-1", "+1" and " 1" are
    /// refused, as is a number too large for an int.
    /// </summary>
    private static readonly Option<int?> SeedOption = CommonOptions.Create<int?>("--seed", "N",
        "Makes the whole play repeatable; 1 for a tour",
        text => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number)
            ? number
            : throw new FormatException("expected a whole number"));
    private static readonly Option<string?> Data =
        CommonOptions.Text("--data", "FOLDER", "Keeps the player's files there; else each run begins anew");
    /// <summary>
    /// The nullable type keeps "not given" apart from a set that was named, so that Parse can fall
    /// back to the record's own default.
    /// </summary>
    private static readonly Option<SideGameSet?> SideGameNames = CommonOptions.Create<SideGameSet?>(
        "--side-games", "NAME,NAME", "Switches these side games on, or \"all\"; else none is", ReadSideGames);
    private static readonly Option<bool> Gift =
        CommonOptions.Flag("--gift", "The day's gift, the wheel and offers wait in the lobby");
    private static readonly Option<bool> Guide =
        CommonOptions.Flag("--guide", "A new player meets the guide in the lobby");
    private static readonly Option<bool> Interrupt =
        CommonOptions.Flag("--interrupt", "A tour also leaves the machine, or is killed, and returns");
    private static readonly Option<bool> AutoRuns =
        CommonOptions.Flag("--auto-runs", "The outcome of a tour also comes in runs of auto spins");
    private static readonly Option<bool> OtherBet =
        CommonOptions.Flag("--other-bet", "With --interrupt: first plays at another bet on returning");
    private static readonly Option<bool> OtherAccount =
        CommonOptions.Flag("--other-account", "With --interrupt: another account plays there meanwhile");
    private static readonly Option<bool> Lost =
        CommonOptions.Flag("--lost", "A tour also loses an answer, or is killed before it comes");
    private static readonly Option<bool> HighestBet =
        CommonOptions.Flag("--highest-bet", "A tour plays at the highest bet of level 400");
    private static readonly Option<bool> LevelUp =
        CommonOptions.Flag("--level-up", "Before the outcome of a tour, a new level takes the played bet away");
    private static readonly Option<bool> Popups =
        CommonOptions.Flag("--popups", "Opens popups over a busy machine, at moments of the seed");
    private static readonly Option<bool> Slow =
        CommonOptions.Flag("--slow", "A weak computer: frames of 60 to 250 ms, each click within one, some of them double");
    private static readonly Option<bool> Strict = CommonOptions.Flag("--strict", "Fails on errors and missing resources");
    private static readonly Option<bool> Verbose = CommonOptions.Flag("--verbose", "Prints the game's log");

    /// <summary>
    /// Zero commands are allowed, because Program then takes its lines from standard input. A
    /// command with spaces has to be quoted, or each of its words would count as a command.
    /// </summary>
    private static readonly Argument<string[]> CommandLines = new("COMMAND")
    {
        Description = "Each is one argument, with its words in quotes; without any they are read as lines",
        Arity = ArgumentArity.ZeroOrMore,
    };

    /// <summary>What can be written behind the tool's name.</summary>
    public static RootCommand Syntax { get; } = CreateSyntax();

    /// <summary>
    /// Stands when the size option yields null; Parse takes it from a fresh record, so the default
    /// is written here alone.
    /// </summary>
    public WindowSize Size { get; private init; } = new(1280, 720);

    /// <summary>
    /// Null when not given; Masher and Player then seed their random numbers with 1, so their
    /// choices repeat even without the option.
    /// </summary>
    public int? Seed { get; private init; }

    /// <summary>
    /// Parse always replaces this with what ReadServer returns; Local remains only on a record made
    /// with a plain new.
    /// </summary>
    public ServerChoice Server { get; private init; } = ServerChoice.Local;

    public string? DataFolder { get; private init; }

    /// <summary>The day's gift waits in the lobby. Without it the lobby is free at once.</summary>
    public bool HasGift { get; private init; }

    public bool HasGuide { get; private init; }

    public SideGameSet SideGames { get; private init; } = SideGameSet.None;

    public bool Interrupts { get; private init; }

    /// <summary>An interrupted tour returns with another bet, plays the outcome there and goes back to the first.</summary>
    public bool ChangesBet { get; private init; }

    /// <summary>Before an interrupted tour returns, another account plays the outcome on the same device.</summary>
    public bool ChangesAccount { get; private init; }

    public bool LosesAnswers { get; private init; }

    public bool HasAutoRuns { get; private init; }

    /// <summary>A tour plays where the numbers are longest.</summary>
    public bool HasHighestBet { get; private init; }

    /// <summary>The outcome of a tour comes at a bet that the player's new level no longer offers.</summary>
    public bool HasLevelUp { get; private init; }

    public bool HasPopups { get; private init; }

    /// <summary>Plays as a weak computer does: few frames, of which each may hold a whole click or two.</summary>
    public bool IsSlow { get; private init; }

    /// <summary>
    /// Doesn't stop a play midway: Program looks at the session's complaints after the last command
    /// and then returns 1 if there are any.
    /// </summary>
    public bool IsStrict { get; private init; }

    /// <summary>
    /// Also changes how Program fails: an unexpected exception is then left uncaught, with its
    /// stack trace, instead of being cut down to its message.
    /// </summary>
    public bool IsVerbose { get; private init; }

    /// <summary>The options as they were written, for another process.</summary>
    public IReadOnlyList<string> Arguments { get; private init; } = [];

    /// <exception cref="StepFailed">They make no sense.</exception>
    public static (PlayOptions Options, string[] Commands) Parse(string[] args)
    {
        var arguments = Syntax.Parse(args);
        // Only the first error is reported. This check comes before any value is read, since
        // reading a value that failed to parse would throw an exception other than StepFailed.
        if (arguments.Errors is [var error, ..])
        {
            throw new StepFailed(error.Message);
        }
        // The server's problem is checked apart from the syntax errors, because ReadServer hands
        // it back as a value.
        var server = CommonOptions.ReadServer(arguments);
        if (server.Problem is { } problem)
        {
            throw new StepFailed(problem);
        }
        // Supplies the defaults for options whose value is null when they are absent.
        var standard = new PlayOptions();
        // Arguments leaves out the commands and the options filled in by default. Each option
        // gives its name and at most its last token, so "--strict --seed 7 spin" becomes
        // "--strict", "--seed", "7": a bare flag has no token to add.
        var options = new PlayOptions
        {
            Size = arguments.GetValue(CommonOptions.Size) ?? standard.Size,
            Seed = arguments.GetValue(SeedOption),
            Server = server,
            DataFolder = arguments.GetValue(Data),
            HasGift = arguments.GetValue(Gift),
            HasGuide = arguments.GetValue(Guide),
            SideGames = arguments.GetValue(SideGameNames) ?? standard.SideGames,
            Interrupts = arguments.GetValue(Interrupt),
            ChangesBet = arguments.GetValue(OtherBet),
            ChangesAccount = arguments.GetValue(OtherAccount),
            LosesAnswers = arguments.GetValue(Lost),
            HasAutoRuns = arguments.GetValue(AutoRuns),
            HasHighestBet = arguments.GetValue(HighestBet),
            HasLevelUp = arguments.GetValue(LevelUp),
            HasPopups = arguments.GetValue(Popups),
            IsSlow = arguments.GetValue(Slow),
            IsStrict = arguments.GetValue(Strict),
            IsVerbose = arguments.GetValue(Verbose),
            Arguments =
            [
                .. arguments.CommandResult.Children.OfType<OptionResult>().Where(option => !option.Implicit)
                    .SelectMany(option => (string[])[option.Option.Name, .. option.Tokens.Select(token => token.Value).TakeLast(1)]),
            ],
        };
        return (options, arguments.GetValue(CommandLines) ?? []);
    }

    /// <summary>
    /// Runs during static initialization, which follows the order of the text. An option field must
    /// therefore stand above Syntax, or it would still be null here; it must also be listed here to
    /// be recognized.
    /// </summary>
    private static RootCommand CreateSyntax()
    {
        var command = new RootCommand("Plays the real game from a script, without a display.")
        {
            CommandLines, CommonOptions.Size, SeedOption, Data, Gift, Guide, SideGameNames, Interrupt, AutoRuns, OtherBet,
            OtherAccount, Lost, HighestBet, LevelUp, Popups, Slow, Strict, Verbose,
        };
        CommonOptions.AddServer(command);
        return command;
    }

    /// <summary>
    /// "all" counts only in lower case and alone. Otherwise the text is split at commas without
    /// trimming, so "a, b" asks for "a" and " b".
    /// </summary>
    private static SideGameSet ReadSideGames(string names)
    {
        try
        {
            return names == "all" ? SideGameSet.All : SideGameSet.Only(names.Split(','));
        }
        catch (ArgumentException error)
        {
            // Gives a bad name the same exception type that the seed's reader throws for a bad
            // number.
            throw new FormatException(error.Message);
        }
    }
}
