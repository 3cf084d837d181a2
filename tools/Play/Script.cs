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
          rest [SECONDS]          until the open machine has shown everything and the next spin could start (default 600);
                                  presses the largest button of a popup that waits for the player
          click NAME              press and release as the player would: it fails if something covers the object
          hold NAME SECONDS       press, hold, release
          drag NAME X Y           press, move by canvas units, release
          type TEXT               into the field last clicked
          run SECONDS             let the game go on
          open KEY                go to a scene, or put a template on top of the present one, to try it by itself
          expect NAME TEXT        the text shown by an object
          tree [NAME]             the scene's objects, with place, size, what they show; with a name, hidden ones too
          sounds [NAME]           the clips played since the last time; with a name, it fails unless that one was
          shot FILE [NAME]        a picture of the screen or of one object
          show KEY FILE           a picture of one template, sprite or animation by its key
          set NAME VALUE          the player's "coins" or "level", the next "outcome" (such as freespin, respin,
                                  jackpot, bigwin), or a stored setting
        """;

    private const double DefaultWait = 60;
    private const double DefaultRest = 600;

    private readonly Machine _machine = new(session);

    public async Task Run(string line)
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
        await session.Start();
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
                Console.WriteLine(ObjectTree.Describe(Found(ObjectFinder.All(name, includeHidden: true), name), includeHidden: true));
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
            case ["set", var name, var value]:
                Set(name, value);
                break;
            default:
                throw new StepFailed("no such command; --help lists them");
        }
    }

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

    private void Wait(string name, double seconds)
    {
        if (!session.RunUntil(
            () => string.Equals(Scenes.CurrentName, name, StringComparison.OrdinalIgnoreCase) || ObjectFinder.All(name).Any(),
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
        else if (Assets.TryGet<Template>(key) is { } template)
        {
            Show(template);
        }
        else
        {
            throw new StepFailed("there is no such scene, and no template in the packages that are open now");
        }
        session.Frame();
    }

    private static void Show(Template template)
    {
        var created = template.Instantiate(null);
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
            ?? target.GetInChildren<Text>().Select(below => below.Value).FirstOrDefault();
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

    private void Set(string name, string value)
    {
        if (name is "coins" or "level" or "outcome")
        {
            var server = session.Server ?? throw new StepFailed($"{name} can be set on the local server only");
            switch (name)
            {
                case "coins":
                    server.SetCoins((long)Number(value));
                    break;
                case "level":
                    server.SetLevel((int)Number(value));
                    break;
                default:
                    server.SetNextOutcome(value);
                    break;
            }
        }
        else if (int.TryParse(value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int whole))
        {
            Settings.SetInt(name, whole);
        }
        else if (float.TryParse(value, CultureInfo.InvariantCulture, out float number))
        {
            Settings.SetFloat(name, number);
        }
        else
        {
            Settings.SetString(name, value);
        }
    }

    private static List<GameObject> Found(IEnumerable<GameObject> objects, string name) =>
        objects.ToList() is { Count: > 0 } found ? found : throw new StepFailed($"there is no {name}");

    private static double Number(string text) =>
        double.TryParse(text, CultureInfo.InvariantCulture, out double number)
            ? number
            : throw new StepFailed($"{text} is no number");

    [GeneratedRegex("\"[^\"]*\"|[^\\s\"]+")]
    private static partial Regex Words();
}
