/*
 * Plays script commands on a small scene built in code, to check the commands themselves instead
 * of a machine. OpenSample registers the scene and opens it, and Run hands each line to the
 * script. One test follows a press through to the picture it leaves. The other gives a line that
 * can't work and expects a StepFailed that names the reason.
 */
using System.Numerics;
using Rovav.Engine;

// There is one game in a process, so its tests run one after the other. Those with a collection of their own start other
// processes.
[assembly: CollectionBehavior(CollectionBehavior.CollectionPerAssembly)]

namespace Rovav.Play.Tests;

public sealed class ScriptTests : IDisposable
{
    /// <summary>The window is higher than what the game fills of it, which is all that a picture shows.</summary>
    private readonly Session _session = new(PlayOptions.Parse(["--size", "640x480"]).Options);
    private readonly Script _script;
    private readonly string _folder = Directory.CreateTempSubdirectory("shots-").FullName;

    public ScriptTests() => _script = new Script(_session);

    public void Dispose()
    {
        _session.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_sample_scene_is_played()
    {
        OpenSample();
        string picture = Path.Combine(_folder, "done.png");

        // Done appears 1 after the press, so a wait of up to 2 seconds is enough, and the picture
        // is taken only when it is there.
        Run("expect Label off", "click Button", "wait Done 2", "expect Label \"pressed once\"", $"shot {picture}");

        using var image = SkiaSharp.SKBitmap.Decode(picture);
        // The window is 640x480, but the picture holds only the 16:9 part that the game fills,
        // 640x360.
        Assert.Equal((640, 360), (image.Width, image.Height));
        // Done stands 180 above the middle of the canvas. At half a pixel to the unit that is 90
        // pixels above the picture's middle row, 180, and so row 90.
        Assert.Equal(SkiaSharp.SKColors.Lime, image.GetPixel(320, 90));
    }

    /// <summary>
    /// Each line fails for a different reason: the scene has the objects for the first ones, and
    /// the later ones name things that don't exist or leave out an argument.
    /// </summary>
    [Theory]
    [InlineData("click Covered", "covered by")]
    [InlineData("click Far", "outside the window")]
    [InlineData("click Done", "hidden")]
    [InlineData("click Nobody", "no Nobody")]
    [InlineData("expect Label on", "shows \"off\"")]
    [InlineData("wait Nobody 1", "not there after 1 seconds")]
    [InlineData("set coin 5", "there is no coin to set")]
    [InlineData("tour VederErud luck", "no outcome luck")]
    [InlineData("tour Nowhere", "no such machine")]
    [InlineData("open nowhere", "no such scene or template")]
    [InlineData("fly", "no such command")]
    [InlineData("hold Button", "expected hold NAME SECONDS")]
    public void A_step_that_fails_says_why(string line, string reason)
    {
        OpenSample();
        var failure = Assert.Throws<StepFailed>(() => Run(line));
        Assert.Contains(reason, failure.Message);
    }

    private void OpenSample()
    {
        Run("run 0.1");
        // The builder only runs when the scene is opened, so it must be registered under this name
        // first.
        Scenes.Register("sample", BuildSample);
        Run("open sample");
    }

    private void Run(params string[] lines)
    {
        foreach (string line in lines)
        {
            _script.Run(line);
        }
    }

    private static void BuildSample()
    {
        var canvas = new GameObject("Canvas").Stretch();
        var label = new GameObject("Label", canvas).Add<Text>();
        label.Value = "off";
        label.IsTouchable = false;
        var done = AddImage("Done", canvas, 0, 180, new Color(0, 1, 0));
        done.Active = false;
        // At 2000 from the middle it lies far beyond the window's edge, though it is active.
        AddImage("Far", canvas, 2000, 0, Color.White);
        AddImage("Covered", canvas, -300, 0, Color.White);
        // It has the same place as Covered and is added after it, so it lies on top and takes the
        // press.
        AddImage("Cover", canvas, -300, 0, Color.Gray);
        var button = AddImage("Button", canvas, 300, 0, Color.White).Add<Button>();
        button.Clicked += () =>
        {
            label.Value = "pressed once";
            // The delay gives the script something to wait for. Until then Done is inactive, which
            // is also why pressing it fails as hidden.
            button.CallLater("show", () => done.Active = true, 1);
        };
    }

    private static GameObject AddImage(string name, GameObject parent, float x, float y, Color color)
    {
        var target = new GameObject(name, parent) { Position = new Vector2(x, y) };
        target.Add<Image>().Color = color;
        return target;
    }
}
