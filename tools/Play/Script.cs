/*
 * Runs one line of text at a time as a command against the game. Run splits the line, finds the
 * command, checks its number of words and starts the session if needed; the command's delegate
 * then calls back into the methods here or goes to other classes. A step that fails throws
 * StepFailed, and Play, which feeds a file's lines back into Run, adds the place. State lasts
 * between lines: _sets gathers what tours repeat, and promise must come before "expect NAME
 * promised" or "coins promised", which compare with _promise.
 */
using System.Globalization;
using System.Numerics;
using System.Text.RegularExpressions;
using Rovav.Engine;
using SkiaSharp;
using VELKPopup;

namespace Rovav.Play;

/// <summary>The commands, one a line. Words in double quotes may hold spaces.</summary>
public sealed partial class Script(Session session)
{
    /// <summary>
    /// It begins with #, so Run skips as a comment what ReadOptions reads.
    /// </summary>
    private const string OptionsLine = "# options:";
    private const string Promised = "promised";
    /// <summary>
    /// In simulated seconds, like the next one. The help texts in Commands spell out 60 and 600, so
    /// change them together.
    /// </summary>
    private const double DefaultWait = 60;
    private const double DefaultRest = 600;

    private readonly Session _session = session;
    private readonly Machine _machine = new(session);

    /// <summary>Each tour begins with a new player, who gets what was set so far.</summary>
    private readonly List<string> _sets = [];

    /// <summary>
    /// The line as it was written. Set needs its quotes, which the words have lost, and keeps it
    /// whole in _sets.
    /// </summary>
    private string _line = "";

    /// <summary>What the screen has told, and the player's coins as the top bar showed them then.</summary>
    private (long Coins, long Purse) _promise;

    public void Run(string line)
    {
        string[] words = [.. Words().Matches(line).Select(word => word.Value.Trim('"'))];
        // Such lines end here, before the game is started. A # further on in a line is an ordinary
        // word.
        if (words.Length == 0 || words[0].StartsWith('#'))
        {
            return;
        }
        var command = Commands.FirstOrDefault(command => command.Name == words[0])
            ?? throw new StepFailed("no such command; --help lists them");
        if (!command.Takes(words.Length - 1))
        {
            throw new StepFailed($"expected {command.Usage}");
        }
        // This comes after the checks, so a mistyped line starts nothing. Start returns at once
        // when the game is already there.
        if (command.NeedsGame)
        {
            _session.Start();
        }
        _line = line;
        command.Run(this, words[1..]);
    }

    /// <summary>The options that a script's file asks for, in lines such as "# options: --side-games bingo".</summary>
    public static IEnumerable<string> ReadOptions(string file) => File.ReadLines(file)
        .Where(line => line.StartsWith(OptionsLine, StringComparison.Ordinal))
        .SelectMany(line => line[OptionsLine.Length..].Split(' ', StringSplitOptions.RemoveEmptyEntries));

    /// <summary>
    /// Takes the image over and disposes of it, so the caller can't use it afterwards.
    /// </summary>
    public static void Save(SKImage image, string file)
    {
        using (image)
        {
            using var data = image.Encode(SKEncodedImageFormat.Png, 100);
            // A bare name such as a.png has an empty folder part, which CreateDirectory refuses;
            // its full path has a real one.
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            using var stream = File.Create(file);
            data.SaveTo(stream);
        }
    }

    private void Type(string text)
    {
        Keyboard.Type(text);
        _session.Frame();
    }

    private void PressKey(string name) => _session.PressKey(Enum.TryParse<Key>(name, ignoreCase: true, out var key)
        ? key
        : throw new StepFailed($"there is no such key, only {string.Join(", ", Enum.GetNames<Key>())}"));

    private void Set(string[] words)
    {
        if (words is ["setting", var stored, var value])
        {
            Setter.Store(stored, value, isText: _line.TrimEnd().EndsWith('"'));
        }
        else
        {
            new Setter(_session).Set(words[0], string.Join(' ', words[1..]));
        }
        _sets.Add(_line);
    }

    private void Play(string file)
    {
        foreach (var (index, line) in File.ReadLines(file).Index())
        {
            try
            {
                Run(line);
            }
            catch (StepFailed failure)
            {
                throw new StepFailed($"line {index + 1}, {line.Trim()}: {failure.Message}");
            }
        }
    }

    /// <summary>
    /// RunUntil looks before its first frame, and All holds for an empty list, so a name that isn't
    /// there passes at once.
    /// </summary>
    private void WaitUntilGone(string name, double seconds)
    {
        // What has shrunk to nothing can't be seen either.
        if (!_session.RunUntil(
            () => ObjectFinder.All(name).All(found => found.WorldMatrix.GetDeterminant() == 0), seconds))
        {
            throw new StepFailed($"still there after {seconds} seconds");
        }
    }

    private void Wait(string name, double seconds)
    {
        if (!_session.RunUntil(
            () => string.Equals(Scenes.CurrentName, name, StringComparison.OrdinalIgnoreCase)
                || ObjectFinder.All(name).Any(),
            seconds))
        {
            throw new StepFailed($"not there after {seconds} seconds; the scene is \"{Scenes.CurrentName}\"");
        }
    }

    private void Press(string name, double seconds)
    {
        var (target, pixel) = ObjectFinder.GetPressable(name);
        if (target.GetInParents<Control>() is { Responds: false })
        {
            Console.WriteLine($"{name} doesn't respond now");
        }
        _session.Press(pixel, seconds, isSingle: true);
    }

    private void Drag(string name, Vector2 way)
    {
        const int steps = 12;
        var (_, pixel) = ObjectFinder.GetPressable(name);
        // Y grows upwards in the command but downwards in pixels. With 2 pixels to a unit, "drag
        // NAME 0 100" ends at a pixel y that is 200 smaller.
        var end = pixel + new Vector2(way.X, -way.Y) * Screen.PixelsPerUnit;
        Pointer.Press(pixel.X, pixel.Y);
        for (int step = 1; step <= steps; step++)
        {
            _session.Frame();
            var at = Vector2.Lerp(pixel, end, step / (float)steps);
            Pointer.Move(at.X, at.Y);
        }
        // The last move has reached the end; this frame lets the game see the pointer there before
        // the release.
        _session.Frame();
        Pointer.Release(end.X, end.Y);
        _session.Frame();
    }

    private void Open(string key)
    {
        if (Scenes.Exists(key))
        {
            Scenes.Load(key);
        }
        else if (Assets.TryGet<Template>(key) is not null || Assets.FindLabel(key) is not null)
        {
            var request = Assets.Load<Template>(key);
            _session.RunUntil(() => request.IsDone, DefaultWait);
            Show(request.Result ?? throw new StepFailed("that is no template, or its package can't be opened"));
        }
        else
        {
            throw new StepFailed("there is no such scene or template");
        }
        _session.Frame();
    }

    private static void Show(Template template)
    {
        var created = template.Instantiate(Scenes.Find("TopView"));
        if (created.Get<BasePop>() is { } popup && BasePop.Layer is { } layer)
        {
            created.SetParent(layer);
            popup.Open();
        }
    }

    private void Expect(string name, string text)
    {
        string? shown = ShownBy(ObjectFinder.Get(name));
        // True means failure. The word promised compares amounts instead of texts, with the sum of
        // the last promise, or 0 before there is one.
        if (text == Promised ? ReadCoins(name) != _promise.Coins : shown != text)
        {
            throw new StepFailed(shown is null ? $"{name} shows no text" : $"{name} shows \"{shown}\"");
        }
    }

    private static string? ShownBy(GameObject target) => ObjectTree.TextOf(target)
        ?? target.GetInChildren<Text>().Select(below => below.Value).FirstOrDefault()
        ?? target.Get<Figure>()?.GetTrack(0)?.Animation;

    /// <summary>
    /// Must run before the payout, since "coins promised" measures the gain from this purse.
    /// Objects that show 100 and 250 promise 350 together; a later promise replaces this one.
    /// </summary>
    private void Promise(string[] names) => _promise = (names.Sum(ReadCoins), ReadPurse());

    private static long ReadCoins(string name) => ShownBy(ObjectFinder.Get(name)) is { } shown && Coins.Read(shown) is { } coins
        ? coins
        : throw new StepFailed($"{name} shows no coins");

    private static long ReadPurse() => Coins.Read(Coins.Shown ?? "") ?? throw new StepFailed("the top bar shows no coins");

    private void CheckCoins(bool arePaid)
    {
        Coins.Check(_session);
        // The gain must match exactly: with 5,000 promised at a purse of 20,000, only 25,000
        // passes. A bet paid in between counts against it.
        if (arePaid && ReadPurse() - _promise.Purse is var paid && paid != _promise.Coins)
        {
            throw new StepFailed($"{_promise.Coins:N0} were promised, and {paid:N0} have come");
        }
    }

    private void TellSounds(string wanted)
    {
        // This empties the list, also when the wanted clip is missing, so the next call hears only
        // later clips.
        string[] played = _session.TakeSounds();
        if (wanted.Length == 0)
        {
            Console.WriteLine(string.Join('\n', played));
        }
        else if (!played.Contains(wanted))
        {
            throw new StepFailed($"not played; these were: {string.Join(", ", played)}");
        }
    }

    private static List<GameObject> Found(IEnumerable<GameObject> objects, string name) =>
        objects.ToList() is { Count: > 0 } found ? found : throw new StepFailed($"there is no {name}");

    private static double NumberAt(string[] words, int index, double standard) =>
        index < words.Length ? Number(words[index]) : standard;

    /// <summary>
    /// The invariant culture reads 1.5 alike on every computer and takes commas as group marks, so
    /// 1,000 is a thousand.
    /// </summary>
    internal static double Number(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double number)
            ? number
            : throw new StepFailed($"{text} is no number");

    /// <summary>
    /// Quoted text is one word, even if empty; else a word ends at a space or a quote. So expect
    /// Title "BIG WIN" gives three words, and a quote without a partner is dropped.
    /// </summary>
    [GeneratedRegex("\"[^\"]*\"|[^\\s\"]+")]
    private static partial Regex Words();
}
