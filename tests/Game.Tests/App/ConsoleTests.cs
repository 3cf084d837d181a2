/*
 * Drives the in-game console through its buttons and reads the lines it shows back from the scene.
 */
using Rovav.Engine;

namespace Rovav.Game.Tests.App;

public class ConsoleTests : GameTest
{
    [Fact]
    public void The_console_shows_each_line_in_its_colour_and_repeated_ones_once()
    {
        var console = new GameObject("console").Add<Common.Console>();
        Keyboard.Type("`");
        // Tells that the test has no font.
        Log.Info("begin");
        Run();
        // Drops the lines logged so far, which the counts below must not include.
        console.Clear();
        foreach (string text in (string[])["first", "first", "second", "first"])
        {
            Log.Info(text);
        }
        Log.Warning("warning");
        Log.Error("error");
        RemoveErrors("error");
        Run();
        // Only neighbours collapse: the first two become one, while the "first" after "second"
        // keeps its own line.
        string[] collapsed = ["first", "second", "first", "warning", "error"];
        Assert.Equal(collapsed, Shown().Select(line => line.Value));
        // One colour each for information, warning and error.
        Assert.Equal(3, Shown().Select(line => line.Color).Distinct().Count());

        Scenes.Find("Collapse")!.Get<Toggle>()!.Click();
        Run();
        // Uncollapsed, the repeated line is back: six instead of five.
        Assert.Equal(collapsed.Length + 1, Shown().Length);

        Scenes.Find("Clear")!.Get<Button>()!.Click();
        Log.Info("last");
        Run();
        Assert.Equal("last", Assert.Single(Shown()).Value);
        Scenes.Find("Close")!.Get<Button>()!.Click();
        Assert.False(console.visible);

        static Text[] Shown() => [.. Scenes.Find("lines")!.GetInChildren<Text>()];
    }
}
