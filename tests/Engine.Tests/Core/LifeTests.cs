/*
 * Checks the life of objects, components and scenes: the order of their calls, what a hidden or
 * destroyed object still does, and how errors are kept apart. Recorder components write each call
 * into one shared list, and the tests compare that list after running frames. Changes such as
 * Destroy and Scenes.Load take effect only within a frame, so Run has to come between them and
 * their result.
 */
using System.Collections;
using Rovav.Engine.Tests.Picture;

namespace Rovav.Engine.Tests.Core;

public sealed class LifeTests : EngineTest
{
    /// <summary>
    /// The field and Recorder.Story are the same list. It is made anew for each test, as xUnit
    /// creates the class once per test, and so no calls are left over from an earlier one.
    /// </summary>
    private readonly List<string> _story = Recorder.Story = [];

    [Fact]
    public void Calls_come_in_order_and_the_first_frame_waits_for_all()
    {
        new GameObject("a").Add<Recorder>();
        Assert.Equal(["a create", "a enable"], _story);
        new GameObject("b").Add<Recorder>();
        _story.Clear();

        Run();

        Assert.Equal(["a start", "b start", "a update", "b update", "a late", "b late"], _story);
    }

    [Fact]
    public void What_a_frame_adds_starts_before_that_frame_is_drawn()
    {
        new GameObject("old").Add<Recorder>().StartRoutine(AddInNextFrame());
        Run();
        // The routine adds "new" during the updates of the second frame. Its start has to come
        // before the late calls, which both objects then get in that frame.
        Assert.Equal(["new create", "new enable", "new start", "old late", "new late"], _story[^5..]);

        // Destroy takes effect after the late calls, so "scene" is born at the very end of the
        // frame: it still starts, but gets no late call any more.
        new GameObject("popup").Add<Leading>().GameObject.Destroy();
        Run();
        Assert.Equal(["scene create", "scene enable", "scene start"], _story[^3..]);

        static IEnumerator AddInNextFrame()
        {
            yield return null;
            new GameObject("new").Add<Recorder>();
        }
    }

    [Fact]
    public void A_hidden_object_creates_its_components_when_it_is_first_shown()
    {
        var parent = new GameObject("parent") { Active = false };
        var child = new GameObject("child", parent);
        child.Add<Recorder>();
        Run();
        Assert.Empty(_story);

        parent.Active = true;
        Assert.Equal(["child create", "child enable"], _story);
        parent.Active = false;
        parent.Active = true;
        // Creation happens once; hiding and showing again only disables and enables.
        Assert.Equal(["child disable", "child enable"], _story[2..]);
    }

    [Fact]
    public void A_listener_that_fails_silences_none_behind_it()
    {
        int told = 0;
        var button = Box("button", null, 0, 0, 10, 10).Add<Button>();
        Scenes.Register("next", () => { });
        Scenes.Loaded += _ => throw new InvalidOperationException("scene");
        Scenes.Loaded += _ => told++;
        button.Clicked += () => throw new InvalidOperationException("click");
        button.Clicked += () => told++;
        Tween.Value(null, 0, 1, 0, _ => { }).OnDone(() => throw new InvalidOperationException("end")).OnDone(() => told++);

        button.Click();
        Scenes.Load("next");
        Run();
        // Click, scene and tween each have one listener that throws and one behind it that counts.
        // So three are told and three errors are noted.
        Assert.Equal((3, 3), (told, Errors.Count));
        Errors.Clear();
    }

    /// <summary>As one that writes to a terminal which has been closed.</summary>
    [Fact]
    public void A_log_that_can_not_be_written_disturbs_nobody()
    {
        // Fail is a named function because -= needs an equal delegate to remove. Left in place, it
        // would throw for later messages too.
        Log.Written += Fail;
        Log.Error("news");
        Log.Written -= Fail;
        Assert.Equal(["news"], Errors);
        Errors.Clear();

        static void Fail(LogLevel level, string text, Exception? error) => throw new IOException("terminal");
    }

    [Fact]
    public void An_error_ends_its_call_only()
    {
        new GameObject("bad").Add<Failing>();
        new GameObject("good").Add<Recorder>();
        Run();
        Assert.Contains("good update", _story);
        // The component fails in its create, start and update calls, one error each, so a failed
        // call doesn't keep the later ones from coming. "good" was added behind it and still gets
        // its update.
        Assert.Equal(3, Errors.Count);
        Errors.Clear();
    }

    [Fact]
    public void The_destroyed_equal_null_for_those_who_hold_them()
    {
        var target = new GameObject("target");
        var component = target.Add<Recorder>();
        target.Destroy();
        // Destroy only marks the object; it is still there until the frame runs.
        Assert.False(target == null);
        Run();
        Assert.True(target == null && component == null);
        // Comparison with null is answered by the engine's own operator, while the reference
        // itself still exists. OrNull turns it into a true null, which operators such as ?. and ??
        // need.
        Assert.Null(component.OrNull());
        Assert.Equal("target", component!.GameObject.Name);
        Assert.Equal(["target disable", "target destroy"], _story[^2..]);

        var now = new GameObject("now");
        now.DestroyNow();
        Assert.True(now == null);
    }

    [Fact]
    public void A_scene_changes_in_the_next_frame_and_keeps_what_was_chosen()
    {
        Scenes.Register("Second", () => new GameObject("new"));
        var old = new GameObject("old");
        var kept = new GameObject("kept");
        kept.KeepAcrossScenes();
        var (oldImage, keptImage) = (old.Add<Image>(), kept.Add<Image>());
        oldImage.Sprite = keptImage.Sprite = Pictures.Plain("picture", Color.White);

        // The scene was registered as "Second", so its name is found whatever its case. Until the
        // frame runs, the old objects stay.
        Scenes.Load("SECOND");
        Assert.False(old == null);
        Run();

        Assert.True(old == null);
        Assert.False(kept == null);
        Assert.NotNull(Scenes.Find("new"));
        Assert.NotNull(Scenes.Find("kept"));
        // Whoever still holds the old component doesn't hold its picture, and with that a whole package.
        Assert.Null(oldImage.Sprite);
        Assert.NotNull(keptImage.Sprite);
    }

    [Fact]
    public void Finding_takes_direct_children_first_and_minds_case_and_hidden_ones()
    {
        var root = new GameObject("root");
        var deep = new GameObject("target", new GameObject("first", root));
        Assert.Same(deep, root.Find("target"));
        var direct = new GameObject("target", root) { Active = false };
        // The direct child was added later, lies behind "first" and is hidden, and yet it wins
        // over the deeper one. A path with a slash still reaches the deeper one.
        Assert.Same(direct, root.Find("target"));
        Assert.Same(deep, root.Find("first/target"));
        Assert.Null(root.Find("Target"));

        deep.Add<Recorder>();
        direct.Add<Recorder>();
        // Unlike Find, GetInChildren passes over the hidden object.
        Assert.Equal([deep], root.GetInChildren<Recorder>().Select(found => found.GameObject));
    }

    /// <summary>Another object follows it.</summary>
    private sealed class Leading : Component
    {
        protected override void OnDestroy() => new GameObject("scene").Add<Recorder>();
    }

    private sealed class Failing : Component
    {
        protected override void OnCreate() => throw new InvalidOperationException("create");

        protected override void OnStart() => throw new InvalidOperationException("start");

        protected override void OnUpdate() => throw new InvalidOperationException("update");
    }
}
