/*
 * Holds the table of commands that a script's line can name, and prints it as help. An entry joins
 * a usage line, a help text and a delegate. Script.Run picks the entry by name, asks it whether it
 * takes that many words, starts the game unless NeedsGame is false, and calls the delegate with
 * the script and the words after the name. The delegates turn words into numbers where needed and
 * hand over to the script's methods, its Session and Machine, or classes such as Masher, ChaosPlay
 * and Tours.
 */
using System.Numerics;
using Rovav.Engine;

namespace Rovav.Play;

public sealed partial class Script
{
    /// <summary>
    /// Script.Set takes only the setting form apart itself, when exactly two words follow it; the
    /// others reach Setter.Set as their first word and the rest joined by spaces. The quotes matter
    /// for a setting: after KEY, 5 is passed on with isText false and "5" with isText true, because
    /// Set looks for a quote at the end of the raw line.
    /// </summary>
    private const string AboutSet = """
        coins N, or level N: on the server and in the client, also before the first sign-in
        outcome NAME: of the next spin, such as freespin, respin, jackpot, bigwin
        clock TIME: of client and server: +90 (seconds), +15m, -4h, +1d, or 2026-03-01T08:00 (UTC)
        days N: so many days pass while the game is open; a clock that leaps brings only the next one
        setting KEY VALUE: a stored one; a whole number, a fraction, or a text (in quotes if it is a number)
        NAME VALUE: a side game's state, or the club's and the shop's
        """;

    /// <summary>
    /// Delegates such as that of bet index the words without a check of their own, so usage and
    /// delegate must agree on the number of words: Run refuses a line whose count the command
    /// doesn't take. A word that may be left out needs a default, as from NumberAt, or a null, as
    /// from ElementAtOrDefault in tour. Casts cut fractions off, so "bet 2.9" asks for 2. A command
    /// with an empty help text can be run but isn't listed. Help keeps the order of this table.
    /// </summary>
    private static readonly Command[] Commands =
    [
        new("wait NAME [SECONDS]", "until a scene or an object of that name is there (simulated seconds, default 60)",
            (script, words) => script.Wait(words[0], NumberAt(words, 1, DefaultWait))),
        new("enter MACHINE", "find its icon in the lobby, press it, wait until the machine can be played",
            (script, words) => script._machine.Enter(words[0])),
        new("rest [SECONDS]", """
            until the open machine has shown everything and the next spin could start (default 600);
            answers popups, picks and wheels that wait for the player
            """,
            (script, words) => script._machine.Rest(NumberAt(words, 0, DefaultRest))),
        new("leave", "press Home and wait for the lobby", (script, _) => script._machine.Leave()),
        new("bet COINS", "press + or - until the bet is the lowest one of at least so much",
            (script, words) => script._machine.ChooseBet((long)Number(words[0]))),
        new("click NAME", "press and release as the player would: it fails if something covers the object",
            (script, words) => script.Press(words[0], .05)),
        new("hold NAME SECONDS", "press, hold, release", (script, words) => script.Press(words[0], Number(words[1]))),
        new("drag NAME X Y", "press, move by canvas units, release",
            (script, words) => script.Drag(words[0], new Vector2((float)Number(words[1]), (float)Number(words[2])))),
        new("type TEXT...", "into the field last clicked", (script, words) => script.Type(string.Join(' ', words))),
        new("key NAME", "press a key, such as Escape or Enter", (script, words) => script.PressKey(words[0])),
        new("run SECONDS", "let the game go on", (script, words) => script._session.Run(Number(words[0]))),
        new("open KEY", "go to a scene, or put a template on top of the present one, to try it by itself",
            (script, words) => script.Open(words[0])),
        new("expect NAME TEXT...", "the text shown by an object, or the animation that a figure plays",
            (script, words) => script.Expect(words[0], string.Join(' ', words[1..]))),
        new("promise NAME...", """
            remember the coins that objects show, together: "expect NAME promised" wants to see as many,
            and "coins promised" that the player has got them since
            """,
            (script, words) => script.Promise(words)),
        new("gone NAME [SECONDS]", "until no object of that name can be seen (default 60)",
            (script, words) => script.WaitUntilGone(words[0], NumberAt(words, 1, DefaultWait))),
        new("coins [promised]", "fails unless the screen, the client's model and the server agree on the player's coins",
            (script, words) => script.CheckCoins(arePaid: words is [Promised])),
        new("tree [NAME]", "the scene's objects, with place, size, what they show; with a name, hidden ones too",
            (_, words) => Console.WriteLine(words is [var name]
                ? ObjectTree.Describe(Found(ObjectFinder.All(name, includeHidden: true), name), includeHidden: true)
                : ObjectTree.Describe(Scenes.AllRoots.ToArray(), includeHidden: false))),
        new("buttons", "all that a press would reach now",
            (_, _) => Console.WriteLine(string.Join('\n', Player.FindAllPressable()))),
        new("sounds [NAME...]", "the clips played since the last time; with a name, it fails unless that one was",
            (script, words) => script.TellSounds(string.Join(' ', words))),
        new("shot FILE [NAME]", "a picture of the screen or of one object", (_, words) =>
            Save(words is [_, var name] ? Renderer.Capture(ObjectFinder.Get(name)) : Renderer.Capture(), words[0])),
        new("show KEY FILE", "a picture of one template, sprite or animation by its key",
            (_, words) => Gallery.Show(words[0], words[1])) { NeedsGame = false },
        new("set NAME VALUE...", AboutSet, (script, words) => script.Set(words)),
        new("mash SPINS", "press the open machine's buttons at random and lose some replies, for so many spins",
            (script, words) => new Masher(script._session, script._machine).Play((int)Number(words[0]))),
        new("chaos MACHINE PRESSES", """
            from the lobby, press whatever can be pressed, lose replies and connections, end the game as a kill would,
            and come back; needs --side-games all
            """,
            (script, words) => new ChaosPlay(script._session, words[0]).Play((int)Number(words[1]))),
        new("play FILE", "the commands of a file", (script, words) => script.Play(words[0])),
        new("tour MACHINE [OUTCOME [SHEET]]", """
            play one outcome of the machine, or "each", from the lobby to rest, and check it;
            SHEET gets its pictures
            """,
            (script, words) => new Tours(script._session, words[0], script._sets)
                .Play(words.ElementAtOrDefault(1), words.ElementAtOrDefault(2))) { NeedsGame = false },

        // What a play tells the process that goes on with it.
        new($"{ChaosPlay.ResumeCommand} MACHINE PRESSES", "",
            (script, words) => new ChaosPlay(script._session, words[0]).Resume((int)Number(words[1]))),
        new($"{Tours.ResumeCommand} MACHINE OUTCOME", "",
            (script, words) => new Tours(script._session, words[0], []).Resume(words[1])) { NeedsGame = false },
        new($"{Tours.VisitCommand} MACHINE OUTCOME", "",
            (script, words) => new Tours(script._session, words[0], []).Visit(words[1])) { NeedsGame = false },
    ];

    /// <summary>A line for each command.</summary>
    public static string Help
    {
        get
        {
            // The column where the help texts begin. The longest usage listed, that of tour, has
            // 30 characters and an indent of two, which leaves two spaces. PadRight never cuts, so
            // a usage of 32 characters or more would touch its help text.
            const int width = 34;
            // In a help text of several lines, each line break is replaced by a break and 34
            // spaces: the break itself is one of the 35 characters that PadRight fills. So the
            // later lines stand right under the first.
            return "Commands:\n" + string.Join('\n', Commands.Where(command => command.Help.Length > 0).Select(command =>
                $"  {command.Usage}".PadRight(width) + command.Help.Replace("\n", "\n".PadRight(width + 1))));
        }
    }
}
