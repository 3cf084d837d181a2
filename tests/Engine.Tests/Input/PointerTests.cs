/*
 * Checks which object a press, a move or a release reaches, and what its handlers and its Clicked
 * event hear of it. Press, MoveTo and Release go through Report, which turns units from the middle
 * of the screen into pixels and runs one frame for each event. Tests that need several events in
 * one frame call Pointer themselves, with pixels; 640, 360 is then the middle. CountingButton
 * counts its clicks, and Listener writes down the handler calls as words.
 */
using System.Numerics;

namespace Rovav.Engine.Tests.Input;

public sealed class PointerTests : EngineTest
{
    [Fact]
    public void A_click_reaches_the_object_drawn_on_top()
    {
        var below = AddButton(Box("Below", null, 0, 0, 200, 100));
        var above = AddButton(Box("Above", null, 50, 0, 200, 100));

        // Below reaches from -100 to 100 and Above from 0 to 100 on either side of 50, so from -50
        // to 150. Both lie under 0, where Above is on top; at -90 there is only Below.
        Click(0, 0);
        Click(-90, 0);
        Assert.Equal((1, 1), (below.Clicks, above.Clicks));

        below.GameObject.SetAsLastSibling();
        Click(0, 0);
        Assert.Equal((2, 1), (below.Clicks, above.Clicks));
    }

    [Fact]
    public void A_canvas_with_its_own_order_lies_above_and_needs_a_touch_layer()
    {
        var lifted = AddButton(Box("Lifted", null, 0, 0, 100, 100));
        var holder = new GameObject("Holder");
        // Moved into the holder before Plain is made, so Plain is the later sibling and would lie
        // on top without the canvas.
        lifted.GameObject.SetParent(holder);
        var plain = AddButton(Box("Plain", holder, 0, 0, 100, 100));
        var canvas = lifted.GameObject.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, 5);

        // The canvas lifts the first button above Plain, but without a touch layer it takes no
        // touches, and the click falls through to Plain.
        Click(0, 0);
        Assert.Equal((0, 1), (lifted.Clicks, plain.Clicks));

        lifted.GameObject.Add<TouchLayer>();
        Click(0, 0);
        Assert.Equal((1, 1), (lifted.Clicks, plain.Clicks));
    }

    [Fact]
    public void Masks_groups_and_switches_keep_touches_away()
    {
        var window = Box("Window", null, 0, 0, 100, 100);
        window.Add<RectMask>();
        var wide = AddButton(Box("Wide", window, 0, 0, 400, 100));
        // The button reaches to 200, but the mask of its window ends at 50, so 150 misses it and
        // 40 meets it.
        Click(150, 0);
        Assert.Equal(0, wide.Clicks);
        Click(40, 0);
        Assert.Equal(1, wide.Clicks);

        // From here on each click meets one obstacle alone, because the former one is taken back
        // first: an image that is not touchable, a group that catches nothing, a group that does
        // not respond, and a scale of zero. The count has to stay at 1.
        wide.Get<Image>()!.IsTouchable = false;
        Click(0, 0);
        wide.Get<Image>()!.IsTouchable = true;
        var group = window.Add<CanvasGroup>();
        group.CatchesTouches = false;
        Click(0, 0);
        group.CatchesTouches = true;
        group.IsInteractable = false;
        Click(0, 0);
        group.IsInteractable = true;
        wide.GameObject.Scale = Vector2.Zero;
        Click(0, 0);
        Assert.Equal(1, wide.Clicks);
    }

    [Fact]
    public void The_release_goes_to_the_pressed_object_and_clicks_only_there()
    {
        var pressed = AddButton(Box("Pressed", null, -200, 0, 100, 100));
        var other = AddButton(Box("Other", null, 200, 0, 100, 100));
        var heard = pressed.GameObject.Add<Listener>();

        // Pressed hears the release although the pointer is over Other by then. A click needs both
        // on the same object, so neither button counts one.
        Press(-200, 0);
        MoveTo(200, 0);
        Release(200, 0);

        Assert.Equal("down up", heard.Story);
        Assert.Equal((0, 0), (pressed.Clicks, other.Clicks));
    }

    [Fact]
    public void Clicks_that_share_a_long_frame_each_meet_what_the_last_one_has_done()
    {
        var below = AddButton(Box("Below", null, 0, 0, 100, 100));
        var above = AddButton(Box("Above", null, 0, 0, 100, 100));
        // The first click removes the upper button. The second, in the same long frame, must find
        // that done and go to the one below.
        above.Clicked += above.GameObject.Destroy;
        for (int click = 0; click < 2; click++)
        {
            Pointer.Press(640, 360);
            Pointer.Release(640, 360);
        }
        Loop.Play(.1);
        Assert.Equal((1, 1), (above.Clicks, below.Clicks));
    }

    [Fact]
    public void A_program_that_clicks_too_fast_is_over_a_second_after_it_has_stopped()
    {
        var button = AddButton(Box("Button", null, 0, 0, 100, 100));
        // Far more clicks than the frames of 1.1 seconds can show. At most 30 may count, and none
        // may still arrive later, which the exact count after the next click shows.
        for (int click = 0; click < 1000; click++)
        {
            Pointer.Press(640, 360);
            Pointer.Release(640, 360);
        }
        RunSeconds(1.1f);
        int clicks = button.Clicks;
        Assert.InRange(clicks, 2, 30);
        Assert.False(Pointer.IsDown);

        // A fast mouse tells of each step on its way to the next click.
        for (int step = 0; step < 1000; step++)
        {
            Pointer.Move(step, 360);
        }
        Click(0, 0);
        Assert.Equal(clicks + 1, button.Clicks);
    }

    [Fact]
    public void Handlers_hear_a_button_that_does_not_respond()
    {
        var button = AddButton(Box("Button", null, 0, 0, 100, 100));
        var heard = button.GameObject.Add<Listener>();
        // This silences Clicked only; the handlers on the same object still hear the press, the
        // release and the click.
        button.IsInteractable = false;

        Click(0, 0);

        Assert.Equal("down up click", heard.Story);
        Assert.Equal(0, button.Clicks);
    }

    [Fact]
    public void A_press_that_brings_the_window_to_the_front_counts_except_where_it_could_be_an_accident()
    {
        var button = AddButton(Box("Button", null, 0, 0, 100, 100));
        Wake();
        Assert.Equal(1, button.Clicks);

        // With this set, the press that wakes the window does not count, while a plain click after
        // it does.
        button.NeedsWindowInFront = true;
        Wake();
        Assert.Equal(1, button.Clicks);
        Click(0, 0);
        Assert.Equal(2, button.Clicks);

        static void Wake()
        {
            // Report hands on two numbers only, so the waking flag is added in a lambda.
            Report((x, y) => Pointer.Press(x, y, isWaking: true), 0, 0);
            Release(0, 0);
        }
    }

    [Fact]
    public void A_drag_of_a_list_ends_the_press_of_a_button_in_it()
    {
        var list = Box("List", null, 0, 0, 400, 300);
        var scroll = list.Add<ScrollView>();
        scroll.Content = Box("Content", list, 0, 0, 400, 900);
        var button = AddButton(Box("Button", scroll.Content, 0, 0, 100, 100));
        var heard = button.GameObject.Add<Listener>();

        Press(0, 0);
        // Four units are still within a press. At 20 the list takes over, and the button hears its
        // release without a click.
        MoveTo(0, 4);
        Assert.True(button.IsPressed);
        MoveTo(0, 20);
        Assert.Equal("down up", heard.Story);
        MoveTo(0, 60);
        // The content follows from where the drag began, at 20, so it has moved 60 - 20 = 40.
        Assert.Equal(40, scroll.Content.Position.Y, .01f);
        Release(0, 60);

        Assert.Equal(0, button.Clicks);
    }

    [Fact]
    public void A_button_that_comes_back_under_a_resting_pointer_shows_the_next_press()
    {
        var button = AddButton(Box("Button", null, 0, 0, 100, 100));
        Press(0, 0);
        Release(0, 0);
        // The pointer does not move while the button goes and comes back, so the next press has to
        // find it without a new move.
        button.GameObject.Active = false;
        button.GameObject.Active = true;
        Press(0, 0);
        Assert.True(button.IsPressed);
        MoveTo(200, 0);
        Assert.False(button.IsPressed);
    }

    [Fact]
    public void Coming_and_going_is_told_to_the_ancestors_too()
    {
        var panel = Box("Panel", null, 0, 0, 400, 400).Add<Listener>();
        var left = Box("Left", panel.GameObject, -100, 0, 100, 100).Add<Listener>();
        Box("Right", panel.GameObject, 100, 0, 100, 100);

        // The way leads from Left to Right, both inside the panel, and then to 600, beyond the
        // panel's edge at 200. Left and panel both hear that the pointer comes and goes.
        MoveTo(-100, 0);
        MoveTo(100, 0);
        MoveTo(600, 0);

        Assert.Equal("enter exit", left.Story);
        Assert.Equal("enter exit", panel.Story);
    }

    [Fact]
    public void An_object_destroyed_while_pressed_is_forgotten()
    {
        var button = AddButton(Box("Button", null, 0, 0, 100, 100));
        Press(0, 0);
        button.GameObject.DestroyNow();
        // The pressed object no longer exists. The release must neither click it nor log an error,
        // which would fail the test in Dispose.
        Release(0, 0);
        Assert.Equal(0, button.Clicks);
    }

    [Fact]
    public void Places_follow_the_windows_size()
    {
        Screen.Resize(360, 640);
        var button = AddButton(Box("Button", null, 300, -600, 50, 50));
        // This screen is 720 by 1280 units at half a pixel each. The button at 300, -600 is
        // therefore at 180 + 150 = 330 and 320 + 300 = 620.
        Pointer.Press(330, 620);
        Pointer.Release(330, 620);
        // One frame each for the press and the release, which were reported without a frame
        // between them.
        Run(2);
        Assert.Equal(1, button.Clicks);
    }

    private static CountingButton AddButton(GameObject target) => target.Add<CountingButton>();

    private static void Click(float x, float y)
    {
        Press(x, y);
        Release(x, y);
    }

    private static void Press(float x, float y) => Report(Pointer.Press, x, y);

    private static void MoveTo(float x, float y) => Report(Pointer.Move, x, y);

    private static void Release(float x, float y) => Report(Pointer.Release, x, y);

    private static void Report(Action<float, float> report, float x, float y)
    {
        var pixels = Pointer.ToPixels(new Vector2(x, y));
        report(pixels.X, pixels.Y);
        Run();
    }

    private sealed class CountingButton : Button
    {
        public int Clicks { get; private set; }

        /// <summary>
        /// Listens to its own event from its creation on, so clicks count before a test adds
        /// anything.
        /// </summary>
        protected override void OnCreate() => Clicked += () => Clicks++;
    }

    private sealed class Listener
        : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
    {
        private readonly List<string> _heard = [];

        /// <summary>
        /// Each word stands once, where it was first heard. The story tells the order of events but
        /// not how often they came.
        /// </summary>
        public string Story => string.Join(' ', _heard.Distinct());

        public void OnPointerDown(PointerEvent pointer) => _heard.Add("down");

        public void OnPointerUp(PointerEvent pointer) => _heard.Add("up");

        public void OnPointerClick(PointerEvent pointer) => _heard.Add("click");

        public void OnPointerEnter(PointerEvent pointer) => Hover("enter");

        public void OnPointerExit(PointerEvent pointer) => Hover("exit");

        private void Hover(string what)
        {
            // Coming and going is noted only while nothing is held and before the first press, so
            // that stories of a press read "down up" without hovering in them.
            if (!Pointer.IsDown && !_heard.Contains("down"))
            {
                _heard.Add(what);
            }
        }
    }
}
