/*
 * Drives buttons, toggles, sliders, input fields and scroll views through the static Pointer,
 * Keyboard and Screen, and checks what they show and report. Places are given in units from the
 * middle of the screen; Touch turns them into pixels, reports them and lets one frame pass, so
 * that a check reads the state after that frame. Click is a press and a release in two such
 * frames. Key presses and typing are checked without a frame in between, unless a test runs one
 * itself.
 */
using System.Numerics;

namespace Rovav.Engine.Tests.Input;

public sealed class ControlTests : EngineTest
{
    [Fact]
    public void A_button_shows_its_state_pictures_over_its_own()
    {
        var button = Box("Button", null, 0, 0, 100, 100).Add<Button>();
        var image = button.Get<Image>()!;
        (button.HighlightedSprite, button.PressedSprite, button.DisabledSprite) =
            (Sprite.Reference("over"), Sprite.Reference("pressed"), Sprite.Reference("disabled"));

        // The steps go through the states in order: over, pressed, neither, disabled. The move to
        // 200 leaves the button, which reaches only to 50, so no picture lies over its own any
        // more.
        Touch(Pointer.Move, 0, 0);
        Assert.Equal("over", image.OverrideSprite?.Name);
        Touch(Pointer.Press, 0, 0);
        Assert.Equal("pressed", image.OverrideSprite?.Name);
        Touch(Pointer.Release, 0, 0);
        Touch(Pointer.Move, 200, 0);
        Assert.Null(image.OverrideSprite);
        button.IsInteractable = false;
        Assert.Equal("disabled", image.OverrideSprite?.Name);
    }

    [Fact]
    public void A_button_without_pictures_shrinks_and_returns_to_its_size()
    {
        var button = Box("Button", null, 0, 0, 100, 100).Add<Button>();
        // A scale other than 1 shows that the button shrinks from its own size. After ten frames
        // 1.3 has to lie between 1.1 and 1.25, and the release has to bring back 1.3, not 1.
        button.GameObject.Scale = new Vector2(1.3f, 1.3f);

        Touch(Pointer.Press, 0, 0);
        Run(10);
        Assert.InRange(button.GameObject.Scale.X, 1.1f, 1.25f);
        Touch(Pointer.Release, 0, 0);
        Run(10);
        Assert.Equal(new Vector2(1.3f, 1.3f), button.GameObject.Scale);

        // A scale that the game sets meanwhile stays.
        Touch(Pointer.Press, 0, 0);
        Run(10);
        // Set while the button is held and shrunk. The release must not put back the 1.3 from
        // before the press over it.
        button.GameObject.Scale = new Vector2(2, 2);
        Touch(Pointer.Release, 0, 0);
        Run(10);
        Assert.Equal(new Vector2(2, 2), button.GameObject.Scale);
    }

    [Fact]
    public void Escape_closes_what_has_appeared_last_and_can_be_reached()
    {
        var closed = new List<string>();
        var unused = 0;
        // Counts the keys that reach the general event. An Escape that closes something does not
        // arrive here, so of the four presses only the one under the cover counts.
        void Count(Key key) => unused++;
        Keyboard.Pressed += Count;
        var first = Closing("first", -200);
        var second = Closing("second", 200);
        // Made after second, but it does not lead back, so the last Escape passes it over and
        // closes second.
        Box("Other", null, 0, 0, 80, 80).Add<Button>().Clicked += () => closed.Add("other");
        (first.GameObject.Active, first.GameObject.Active) = (false, true);

        // Switching first off and on has made it the latest to appear, although second was created
        // after it.
        Keyboard.Press(Key.Escape);
        // Drawn on top and reaching from -500 to 500, it covers both buttons, so this Escape
        // closes neither and goes to Count.
        var cover = Box("Cover", null, 0, 0, 1000, 1000);
        Keyboard.Press(Key.Escape);
        cover.Active = false;
        // With the cover gone, first is again the latest, so it closes a second time; second could
        // not respond anyway.
        second.IsInteractable = false;
        Keyboard.Press(Key.Escape);
        first.GameObject.Active = false;
        second.IsInteractable = true;
        Keyboard.Press(Key.Escape);
        Keyboard.Pressed -= Count;
        Assert.Equal(["first", "first", "second"], closed);
        Assert.Equal(1, unused);

        Button Closing(string name, float x)
        {
            var button = Box(name, null, x, 0, 80, 80).Add<Button>();
            button.LeadsBack = true;
            button.Clicked += () => closed.Add(name);
            return button;
        }
    }

    [Fact]
    public void Toggles_of_a_group_switch_each_other_off()
    {
        var tabs = new GameObject("Tabs");
        var toggles = new List<Toggle>();
        for (int index = 0; index < 3; index++)
        {
            var toggle = Box($"Tab{index}", tabs, index * 100, 0, 80, 80).Add<Toggle>();
            // The mark is a child of its toggle, and its object is active just while the toggle is
            // on, which the last check reads.
            toggle.Mark = Box("Mark", toggle.GameObject, 0, 0, 20, 20).Get<Image>();
            toggle.Group = "tabs";
            toggles.Add(toggle);
        }
        toggles[0].IsOn = true;

        Click(200, 0);
        // The second click falls on a toggle that is already on. In a group it stays on, so one
        // tab remains chosen.
        Click(200, 0);

        Assert.Equal([false, false, true], toggles.Select(toggle => toggle.IsOn));
        Assert.Equal([false, false, true], toggles.Select(toggle => toggle.Mark!.GameObject.Active));
    }

    [Fact]
    public void A_slider_follows_the_pointer_within_its_limits()
    {
        var slider = Box("Slider", null, 0, 0, 200, 20).Add<Slider>();
        slider.Fill = Box("Fill", slider.GameObject, 0, 0, 0, 0).Stretch();
        slider.Handle = Box("Handle", slider.GameObject, 0, 0, 20, 30);
        (slider.Min, slider.Max) = (10, 20);

        // The slider reaches from -100 to 100, so 50 lies at 150 of 200, or .75. That gives 10 +
        // .75 * 10 = 17.5 and a fill 150 wide.
        Touch(Pointer.Press, 50, 0);
        Assert.Equal(17.5f, slider.Value, .01f);
        Assert.Equal(150, slider.Fill.Size.X, .1f);
        Assert.Equal((new Vector2(50, 0), new Vector2(20, 30)), (slider.Handle.Position, slider.Handle.Size));
        // Far beyond the right end the value stops at Max; it does not go on to 40.
        Touch(Pointer.Move, 500, 0);
        Assert.Equal(20, slider.Value);
    }

    [Fact]
    public void Typed_text_goes_to_the_field_last_pressed()
    {
        var field = Box("Field", null, 0, 0, 200, 40).Add<InputField>();
        field.Display = new GameObject("Text", field.GameObject).Add<Text>();
        field.MaxLength = 5;
        string submitted = "";
        field.Submitted += text => submitted = text;

        // No field has been pressed yet, so this text goes nowhere.
        Keyboard.Type("lost");
        Click(0, 0);
        Keyboard.Type("abcd");
        // The caret goes before the d, and Back takes the c, which leaves "abd". X and Y go in at
        // the caret and fill the five places, so the Z is dropped: "abXYd".
        Keyboard.Press(Key.Left);
        Keyboard.Press(Key.Back);
        Keyboard.Type("XYZ");
        Assert.Equal("abXYd", field.Value);
        // While the field is being edited its display has one child; after Enter and a frame it
        // has none.
        Assert.Single(field.Display.GameObject.Children);
        Keyboard.Press(Key.Enter);
        // Enter has ended the editing, so neither the field nor the submitted text takes this up.
        Keyboard.Type("lost");

        Run();
        Assert.Equal("abXYd", submitted);
        Assert.Empty(field.Display.GameObject.Children);
        Assert.Equal("abXYd", field.Display.Value);
    }

    [Fact]
    public void A_list_glides_on_stops_at_its_end_and_springs_back()
    {
        var list = Box("List", null, 0, 0, 400, 300);
        var scroll = list.Add<ScrollView>();
        scroll.IsHorizontal = false;
        scroll.Content = Box("Content", list, 0, 0, 400, 900);
        // The content is 600 higher than the list, so it moves between -300 and 300. A normalized
        // height of 1 is its top, at -300, and 0 is its end, at 300.
        scroll.NormalizedPosition = new Vector2(0, 1);
        Assert.Equal(-300, scroll.Content.Position.Y, .01f);

        Touch(Pointer.Press, 0, -100);
        // Ten steps of 15 units, one in each frame, make a speed of 900 units a second at the
        // release.
        for (int step = 1; step <= 10; step++)
        {
            Touch(Pointer.Move, 0, -100 + step * 15);
        }
        Touch(Pointer.Release, 0, 50);
        float released = scroll.Content.Position.Y;
        RunSeconds(.5f);
        Assert.InRange(scroll.Content.Position.Y, released + 50, 300);

        // Fast enough to carry the content beyond 300, from where it has to come back to rest at
        // its end.
        scroll.Velocity = new Vector2(0, 5000);
        RunSeconds(.2f);
        Assert.True(scroll.Content.Position.Y > 300);
        RunSeconds(2);
        Assert.Equal(300, scroll.Content.Position.Y, .5f);
        Assert.Equal(0, scroll.NormalizedPosition.Y, .01f);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(6)]
    public void A_list_that_is_let_go_keeps_its_speed_whatever_a_frame_takes(int steps)
    {
        var list = Box("List", null, 0, 0, 400, 600);
        var scroll = list.Add<ScrollView>();
        scroll.Content = Box("Content", list, 0, 0, 400, 3000);
        Pointer.Press(640, 600);
        // The finger covers 15 pixels in each sixtieth of a second, 900 a second, whether it is
        // reported in each frame or in each sixth one. Both step sizes divide 18, so the last move
        // always ends at 330, where the release follows.
        for (int moved = 0; moved <= 18; moved += steps)
        {
            Pointer.Move(640, 600 - 15 * moved);
            Loop.Play(steps / 60.0);
        }
        Pointer.Release(640, 330);
        Loop.Play(1 / 60.0);
        Assert.InRange(scroll.Velocity.Y, 750, 950);
    }

    [Fact]
    public void A_list_drawn_beyond_its_end_follows_ever_less()
    {
        var list = Box("List", null, 0, 0, 400, 300);
        var scroll = list.Add<ScrollView>();
        scroll.Content = Box("Content", list, 0, 0, 400, 900);
        scroll.NormalizedPosition = new Vector2(0, 1);

        Touch(Pointer.Press, 0, 140);
        // This short move begins the drag. The two that follow are 100 units each, so their
        // effects can be compared.
        Touch(Pointer.Move, 0, 120);
        Touch(Pointer.Move, 0, 20);
        // The content starts at its limit of -300 and is drawn further down. The first 100 units
        // may move it by 20 to 80, the next 100 by at least 5 less.
        float first = -300 - scroll.Content.Position.Y;
        Touch(Pointer.Move, 0, -80);
        float second = -300 - scroll.Content.Position.Y - first;
        Assert.InRange(first, 20, 80);
        Assert.InRange(second, 10, first - 5);
    }

    [Fact]
    public void An_error_behind_a_key_or_a_new_size_is_logged_and_keeps_nobody_from_hearing_of_it()
    {
        var heard = new List<string>();
        void Fail() => throw new InvalidOperationException("listener");
        void FailKey(Key key) => Fail();
        void HearKey(Key key) => heard.Add($"{key}");
        void HearSize() => heard.Add($"{Screen.Width}");
        // The failing listeners are added first, so the others hear of the event only if an error
        // does not end the round.
        Keyboard.Pressed += FailKey;
        Keyboard.Pressed += HearKey;
        Screen.Changed += Fail;
        Screen.Changed += HearSize;

        Keyboard.Press(Key.Enter);
        Screen.Resize(800, 600);
        // Taken off before the Escape below, so that the third error comes from the button's
        // Clicked.
        Keyboard.Pressed -= FailKey;
        Keyboard.Pressed -= HearKey;
        Screen.Changed -= Fail;
        Screen.Changed -= HearSize;

        var way = Box("Back", null, 0, 0, 80, 80).Add<Button>();
        way.LeadsBack = true;
        way.Clicked += Fail;
        Keyboard.Press(Key.Escape);

        Assert.Equal(["Enter", "800"], heard);
        Assert.Equal(3, Errors.Count);
        // The three errors were expected; left in the list, they would fail the test in Dispose.
        Errors.Clear();
    }

    private static void Click(float x, float y)
    {
        Touch(Pointer.Press, x, y);
        Touch(Pointer.Release, x, y);
    }

    private static void Touch(Action<float, float> report, float x, float y)
    {
        var pixels = Pointer.ToPixels(new Vector2(x, y));
        report(pixels.X, pixels.Y);
        Run();
    }
}
