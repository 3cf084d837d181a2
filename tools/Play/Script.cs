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
    public const string Help = """

        commands:
          wait NAME [SECONDS]     until a scene or an object of that name is there (simulated seconds, default 60)
          enter MACHINE           find its icon in the lobby, press it, wait until the machine can be played
          rest [SECONDS]          until the open machine has shown everything and the next spin could start
                                  (default 600); answers popups, picks and wheels that wait for the player
          leave                   press Home and wait for the lobby
          bet COINS               press + or - until the bet is the lowest one of at least so much
          click NAME              press and release as the player would: it fails if something covers the object
          hold NAME SECONDS       press, hold, release
          drag NAME X Y           press, move by canvas units, release
          type TEXT               into the field last clicked
          key NAME                press a key, such as Escape or Enter
          run SECONDS             let the game go on
          open KEY                go to a scene, or put a template on top of the present one, to try it by itself
          expect NAME TEXT        the text shown by an object, or the animation that a figure plays
          gone NAME [SECONDS]     until no object of that name can be seen (default 60)
          coins                   fails unless the screen, the client's model and the server agree on the player's coins
          tree [NAME]             the scene's objects, with place, size, what they show; with a name, hidden ones too
          buttons                 all that a press would reach now
          sounds [NAME]           the clips played since the last time; with a name, it fails unless that one was
          shot FILE [NAME]        a picture of the screen or of one object
          show KEY FILE           a picture of one template, sprite or animation by its key
          set coins N             also "level"; on the server and in the client, also before the first sign-in
          set outcome NAME        of the next spin, such as freespin, respin, jackpot, bigwin
          set clock TIME          of client and server: +90 (seconds), +15m, -4h, +1d, or 2026-03-01T08:00 (UTC)
          set days N              so many days pass while the game is open; a clock that leaps brings only the next one
          set setting KEY VALUE   a stored setting: a whole number, a fraction, or a text (in quotes if it is a number)
          set NAME VALUE          a side game's state, or the club's and the shop's
          mash SPINS              press the open machine's buttons at random and lose some replies, for so many spins
          chaos MACHINE PRESSES   from the lobby, press whatever can be pressed, lose replies and connections, end the game
                                  as a kill would, and come back; needs --side-games all
          play FILE               the commands of a file
          tour MACHINE [OUTCOME [SHEET]]
                                  play one outcome of the machine, or "each", from the lobby to rest, and check it
        """;

    private const string OptionsLine = "# options:";
    private const double DefaultWait = 60;
    private const double DefaultRest = 600;

    private readonly Machine _machine = new(session);

    /// <summary>Each tour begins with a new player, who gets what was set so far.</summary>
    private readonly List<string> _sets = [];

    public void Run(string line)
    {
        string[] words = [.. Words().Matches(line).Select(word => word.Value.Trim('"'))];
        if (words.Length == 0 || words[0].StartsWith('#'))
        {
            return;
        }
        if (words is ["show", var key, var picture])
        {
            Gallery.Show(key, picture);
            return;
        }
        if (TryTour(words))
        {
            return;
        }
        session.Start();
        switch (words)
        {
            case ["wait", var name]:
                Wait(name, DefaultWait);
                break;
            case ["wait", var name, var seconds]:
                Wait(name, Number(seconds));
                break;
            case ["enter", var machine]:
                _machine.Enter(machine);
                break;
            case ["rest"]:
                _machine.Rest(DefaultRest);
                break;
            case ["rest", var seconds]:
                _machine.Rest(Number(seconds));
                break;
            case ["leave"]:
                _machine.Leave();
                break;
            case ["bet", var coins]:
                _machine.ChooseBet((long)Number(coins));
                break;
            case ["gone", var name]:
                WaitUntilGone(name, DefaultWait);
                break;
            case ["gone", var name, var seconds]:
                WaitUntilGone(name, Number(seconds));
                break;
            case ["coins"]:
                Coins.Check(session);
                break;
            case ["click", var name]:
                Press(name, .05);
                break;
            case ["hold", var name, var seconds]:
                Press(name, Number(seconds));
                break;
            case ["drag", var name, var x, var y]:
                Drag(name, new Vector2((float)Number(x), (float)Number(y)));
                break;
            case ["type", .. var text]:
                Keyboard.Type(string.Join(' ', text));
                session.Frame();
                break;
            case ["key", var name] when Enum.TryParse<Key>(name, ignoreCase: true, out var pressed):
                session.PressKey(pressed);
                break;
            case ["run", var seconds]:
                session.Run(Number(seconds));
                break;
            case ["open", var opened]:
                Open(opened);
                break;
            case ["expect", var name, .. var text]:
                Expect(name, string.Join(' ', text));
                break;
            case ["tree"]:
                Console.WriteLine(ObjectTree.Describe(Scenes.AllRoots.ToArray(), includeHidden: false));
                break;
            case ["tree", var name]:
                Console.WriteLine(
                    ObjectTree.Describe(Found(ObjectFinder.All(name, includeHidden: true), name), includeHidden: true));
                break;
            case ["buttons"]:
                Console.WriteLine(string.Join('\n', Player.FindAllPressable()));
                break;
            case ["sounds", .. var clip]:
                TellSounds(string.Join(' ', clip));
                break;
            case ["shot", var file]:
                Save(Renderer.Capture(), file);
                break;
            case ["shot", var file, var name]:
                Save(Renderer.Capture(ObjectFinder.Get(name)), file);
                break;
            case ["set", "setting", var stored, var value]:
                Setter.Store(stored, value, isText: line.TrimEnd().EndsWith('"'));
                _sets.Add(line);
                break;
            case ["set", var name, .. var value] when value.Length > 0:
                new Setter(session).Set(name, string.Join(' ', value));
                _sets.Add(line);
                break;
            case ["mash", var spins]:
                new Masher(session, _machine).Play((int)Number(spins));
                break;
            case ["chaos", var machine, var presses]:
                new ChaosPlay(session, machine).Play((int)Number(presses));
                break;
            case [ChaosPlay.ResumeCommand, var machine, var presses]:
                new ChaosPlay(session, machine).Resume((int)Number(presses));
                break;
            case ["play", var file]:
                Play(file);
                break;
            default:
                throw new StepFailed("no such command; --help lists them");
        }
    }

    /// <summary>The options that a script's file asks for, in lines such as "# options: --side-games bingo".</summary>
    public static IEnumerable<string> ReadOptions(string file) => File.ReadLines(file)
        .Where(line => line.StartsWith(OptionsLine, StringComparison.Ordinal))
        .SelectMany(line => line[OptionsLine.Length..].Split(' ', StringSplitOptions.RemoveEmptyEntries));

    public static void Save(SKImage image, string file)
    {
        using (image)
        {
            using var data = image.Encode(SKEncodedImageFormat.Png, 100);
            Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
            using var stream = File.Create(file);
            data.SaveTo(stream);
        }
    }

    private bool TryTour(string[] words)
    {
        switch (words)
        {
            case ["tour", var machine, .. var rest] when rest.Length <= 2:
                new Tours(session, machine, _sets).Play(rest.ElementAtOrDefault(0), rest.ElementAtOrDefault(1));
                return true;
            case [Tours.ResumeCommand, var machine, var outcome]:
                new Tours(session, machine, []).Resume(outcome);
                return true;
            case [Tours.VisitCommand, var machine, var outcome]:
                new Tours(session, machine, []).Visit(outcome);
                return true;
            default:
                return false;
        }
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

    private void WaitUntilGone(string name, double seconds)
    {
        // What has shrunk to nothing can't be seen either.
        if (!session.RunUntil(
            () => ObjectFinder.All(name).All(found => found.WorldMatrix.GetDeterminant() == 0), seconds))
        {
            throw new StepFailed($"still there after {seconds} seconds");
        }
    }

    private void Wait(string name, double seconds)
    {
        if (!session.RunUntil(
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
        session.Press(pixel, seconds);
    }

    private void Drag(string name, Vector2 way)
    {
        const int steps = 12;
        var (_, pixel) = ObjectFinder.GetPressable(name);
        var end = pixel + new Vector2(way.X, -way.Y) * Screen.PixelsPerUnit;
        Pointer.Press(pixel.X, pixel.Y);
        for (int step = 1; step <= steps; step++)
        {
            session.Frame();
            var at = Vector2.Lerp(pixel, end, step / (float)steps);
            Pointer.Move(at.X, at.Y);
        }
        session.Frame();
        Pointer.Release(end.X, end.Y);
        session.Frame();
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
            session.RunUntil(() => request.IsDone, DefaultWait);
            Show(request.Result ?? throw new StepFailed("that is no template, or its package can't be opened"));
        }
        else
        {
            throw new StepFailed("there is no such scene or template");
        }
        session.Frame();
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

    private static void Expect(string name, string text)
    {
        var target = ObjectFinder.Get(name);
        string? shown = ObjectTree.TextOf(target)
            ?? target.GetInChildren<Text>().Select(below => below.Value).FirstOrDefault()
            ?? target.Get<Figure>()?.GetTrack(0)?.Animation;
        if (shown != text)
        {
            throw new StepFailed(shown is null ? $"{name} shows no text" : $"{name} shows \"{shown}\"");
        }
    }

    private void TellSounds(string wanted)
    {
        string[] played = session.TakeSounds();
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

    internal static double Number(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double number)
            ? number
            : throw new StepFailed($"{text} is no number");

    [GeneratedRegex("\"[^\"]*\"|[^\\s\"]+")]
    private static partial Regex Words();
}
