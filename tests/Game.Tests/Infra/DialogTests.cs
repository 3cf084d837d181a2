/*
 * Opens the dialogs of the built-in package one after another on four screen shapes and checks
 * that their buttons can be reached and that closing them leaves no objects or growing memory. The
 * constructor registers the popup types, loads the package and builds the canvas with its top
 * view. The dialogs are found by creating each candidate template once and looking for a popup on
 * it, so a new dialog is tested without being listed here.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKModel;
using VELKPopup;

namespace Rovav.Game.Tests.Infra;

/// <summary>The dialogs as players see them.</summary>
public class DialogTests : GameTest
{
    public DialogTests()
    {
        ComponentTypes.Register(typeof(BasePop).Assembly);
        Assets.Add(PackageFile.Read(Assets.BuiltInLabel, File.ReadAllBytes(BuiltContent.BuiltInPackage)));
        UserData.gameConf = new GameConf(new JsonObject());
        var root = new GameObject("RootCanvas").Stretch();
        root.Add<Canvas>();
        new GameObject("TopView", root).Stretch();
    }

    /// <summary>
    /// The expected errors are taken out before the base class runs, as it fails the test for any
    /// that remain.
    /// </summary>
    public override void Dispose()
    {
        // Events for the server, which isn't there.
        RemoveErrors("No TCP connection");
        base.Dispose();
    }

    [Fact]
    public void Each_opens_fits_and_leaves_nothing_behind()
    {
        string[] keys = [.. Assets.List(Assets.BuiltInLabel)
            .Where(entry => entry.Type == typeof(Template)
                && entry.Key.StartsWith("prefabs/", StringComparison.Ordinal))
            .Select(entry => entry.Key)
            .Where(IsDialog)];
        // Guards against a filter that finds nothing, with which the loops below would pass
        // without testing.
        Assert.InRange(keys.Length, 10, 100);
        // Counted after the search for dialogs, which creates and destroys objects of its own.
        int objects = Count();
        long memory = 0;
        foreach (var (width, height) in ((int, int)[])[(1280, 720), (1024, 768), (1600, 720), (720, 1280)])
        {
            // The width 1024 occurs once, so memory is measured at the start of the second round.
            // The last three rounds may then add at most 500,000 bytes.
            Screen.Resize(width, height);
            // The first round has loaded what is kept.
            memory = width == 1024 ? GC.GetTotalMemory(forceFullCollection: true) : memory;
            foreach (string key in keys)
            {
                var popup = BasePop.OpenAndDisplay<BasePop>(key)!;
                // The dialog gets time to finish opening, since a button may still be moving
                // before that.
                RunSeconds(.6f);
                Assert.All(popup.GameObject.GetInChildren<Button>(),
                    button => Assert.True(IsOnScreen(button), $"{key} {button}"));
                popup.Close();
                RunSeconds(.3f);
                Assert.True(popup.IsDestroyed, key);
            }
        }
        Assert.Equal(objects, Count());
        Assert.InRange(GC.GetTotalMemory(forceFullCollection: true), 0, memory + 500_000);
        Assert.DoesNotContain(Lines, line => line.Contains("missing", StringComparison.Ordinal));
    }

    private static bool IsDialog(string key)
    {
        var created = Assets.Get<Template>(key)!.Instantiate(null);
        bool isDialog = created.Get<BasePop>() is not null;
        // Destroyed at once, without waiting for a frame, so the trial copy isn't counted later.
        created.DestroyNow();
        return isDialog;
    }

    /// <summary>
    /// Positions are measured from the middle of the screen, so the larger distance of two opposite
    /// corners is held against half the canvas. On a canvas 1280 wide, a button 100 wide at x = 600
    /// reaches 650 and fails the limit of 640.
    /// </summary>
    private static bool IsOnScreen(Button button)
    {
        var target = button.GameObject;
        var corner = Vector2.Max(Vector2.Abs(target.ToWorld(-target.Size / 2)),
            Vector2.Abs(target.ToWorld(target.Size / 2)));
        return corner.X <= Screen.CanvasSize.X / 2 && corner.Y <= Screen.CanvasSize.Y / 2;
    }

    private static int Count() => Scenes.AllRoots.Sum(root => 1 + root.Descendants().Count());
}
