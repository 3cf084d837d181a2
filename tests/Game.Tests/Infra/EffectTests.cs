/*
 * Exercises visual effects (wheel, scrolled pages, curves, lightning, fades, guide mask, blinking,
 * inline pictures, gradient) by building small scenes in code and reading back what they did. A
 * test adds a component to a bare object, starts it, moves the game's time on with Run or
 * RunSeconds, and compares rotation, points, colours or captured pixels. Time passes through those
 * calls, so a check placed before one sees what the component does at once, and a check after it
 * sees what frames add. CreatePages builds the scene that the two paging tests share.
 */
using System.Numerics;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using SkiaSharp;
using VELKCom;
using VELKModel;

namespace Rovav.Game.Tests.Infra;

public class EffectTests : GameTest
{
    [Fact]
    public void A_wheel_stops_at_its_item()
    {
        var wheel = new GameObject().Add<SpinWheel>();
        int ends = 0;
        // Twelve items lie 30 degrees apart, so ten turns and item 5 give -(10 * 360 + 5 * 30) =
        // -3750. The 6 is the time in seconds: nothing has ended at 5.9, and one callback has come
        // by 6.2.
        wheel.RotateUp(10, 6, 12, 5, callback: () => ends++);
        RunSeconds(5.9f);
        Assert.Equal(0, ends);
        RunSeconds(.3f);
        Assert.Equal((1, -3750f), (ends, wheel.GameObject.Rotation));
        // The wheel still stands at -3750 here. Apart from the time the call asks for the same
        // spin, yet it ends at -3330, so the angle at the start counts in the result.
        wheel.RotateUp(10, 1, 12, 5);
        RunSeconds(1.2f);
        Assert.Equal(-3330, wheel.GameObject.Rotation, .01f);
    }

    [Fact]
    public void Pages_turn_by_seconds()
    {
        var (pages, _) = CreatePages(needRoll: true);
        // The spread runs the lambda five times in order, each reading the page before time moves
        // on. The reads fall at 0, 3.05, 6.1, 9.15 and 12.2 seconds, just after each turn, and the
        // last shows the wrap from page 3 to page 0.
        int[] seen = [.. Enumerable.Range(0, 5).Select(_ =>
        {
            int page = pages.currentIndex;
            RunSeconds(3.05f);
            return page;
        })];
        Assert.Equal([0, 1, 2, 3, 0], seen);
    }

    [Fact]
    public void A_drag_ends_at_the_nearest_page()
    {
        var (pages, view) = CreatePages(needRoll: false);
        pages.OnBeginDrag(new PointerEvent());
        // With four pages the stops are 0, 1/3, 2/3 and 1, so .3 is nearest to page 1. The index
        // changes as the drag ends, while the view may take up to a second to slide there.
        view.NormalizedPosition = new Vector2(.3f, 0);
        pages.OnEndDrag(new PointerEvent());
        Assert.Equal(1, pages.currentIndex);
        RunSeconds(1);
        Assert.Equal(1 / 3f, view.NormalizedPosition.X, .01f);
        // An index past the last page is refused: the current page stays and an error is reported.
        pages.MovePage(5);
        Assert.Equal(1, pages.currentIndex);
        ExpectError("index is out of range");
    }

    [Fact]
    public void A_smooth_path_ends_at_its_last_point()
    {
        Vector2[] path = [new(0, 0), new(100, 50), new(200, 0)];
        // Three points with 10 samples each give 30. The last sample is the end of the path, and
        // index 14, the fifteenth of 30, is half way, where the middle point lies.
        var points = Bezier.CreatPath(path, 10);
        Assert.Equal(30, points.Length);
        Assert.Equal(path[2], points[^1]);
        Assert.Equal(path[1], points[14]);

        // The ring closes by repeating its first point at the end. The last sample is therefore
        // the joint, and the step from it to sample 0 is the way out of the joint.
        Vector2[] ring = [new(0, 0), new(100, 0), new(100, 100), new(0, 100), new(0, 0)];
        var round = Bezier.CreatPath(ring, 8);
        Assert.Equal(0, Vector2.Distance(ring[^1], round[^1]), .01f);
        // Smooth across the joint: the way goes on in the same direction.
        Assert.True(Vector2.Dot(round[^1] - round[^2], round[0] - round[^1]) > 0);
    }

    [Fact]
    public void A_curve_follows_its_handles()
    {
        // The two middle arguments are offsets from their own ends, so the second handle stands at
        // (100, 90). At half time the weights are 1/8, 3/8, 3/8 and 1/8: x = 37.5 + 12.5 = 50 and
        // y = 2 * 33.75 = 67.5. Read as a plain point, the second handle would give x = 12.5.
        var curve = new Bezier(Vector2.Zero, new Vector2(0, 90), new Vector2(0, 90), new Vector2(100, 0));
        Assert.Equal(new Vector2(50, 67.5f), curve.GetPointAtTime(.5f));
        Assert.Equal(new Vector2(100, 0), curve.GetPointAtTime(1));
    }

    [Fact]
    public void A_lightning_is_split_until_it_is_fine()
    {
        var start = new GameObject { Position = new Vector2(-100, 0) };
        var end = new GameObject { Position = new Vector2(100, 0) };
        var line = new GameObject().Add<Line>();
        var lightning = line.GameObject.Add<UVChainLightning>();
        (lightning.start, lightning.target) = (start, end);
        Run();
        // Four rounds of halving make 16 pieces and so 17 points, with both ends kept exactly.
        Assert.Equal(17, line.Points.Count);
        Assert.Equal((start.Position, end.Position), (line.Points[0], line.Points[^1]));
        // So small a displacement leaves nothing to split, and only the two ends remain. The count
        // of 2 also shows that the line is built anew and not added to.
        lightning.displacement = .5f;
        Run();
        Assert.Equal(2, line.Points.Count);
    }

    [Fact]
    public void Values_run_in_physics_steps()
    {
        var image = new GameObject().Add<Image>();
        var show = image.GameObject.Add<WinShow>();
        show.Init(image.GameObject, 0, 1, .1, WinShowType.FadeTo);
        RunSeconds(.05f);
        // Half of the .1 seconds has passed. The range is wide because the value moves in steps
        // and needn't be at .5 exactly.
        Assert.InRange(image.Color.A, .2f, .8f);
        RunSeconds(.1f);
        Assert.Equal(1, image.Color.A);
        // No frame runs before the next check, so a time as short as .001 must reach its end value
        // within Init.
        show.Init(image.GameObject, 0, 2, .001, WinShowType.ScaleTo);
        Assert.Equal(new Vector2(2), image.GameObject.Scale);
    }

    [Fact]
    public void The_guide_lets_only_the_target_be_touched()
    {
        var root = new GameObject("RootCanvas").Stretch();
        root.Add<Canvas>();
        var button = new GameObject("button", root) { Position = new Vector2(200, 100) };
        button.Add<Image>();
        // The guide is created after the button and covers the whole root, so it lies in front and
        // takes the touch until a target is set.
        var guide = new GameObject("guide", root).Stretch().Add<GuideMask>();
        guide.GameObject.Add<EventPenetrate>();
        Assert.Same(guide.GameObject, Pointer.ObjectAt(button.Position));
        guide.SetTarget(button);
        Assert.Same(button, Pointer.ObjectAt(button.Position));
        Assert.Same(guide.GameObject, Pointer.ObjectAt(Vector2.Zero));
    }

    [Fact]
    public void The_guides_light_follows_what_the_window_moves()
    {
        var root = new GameObject("RootCanvas").Stretch();
        root.Add<Canvas>();
        root.Add<Image>();
        // Both anchors are at the upper right corner, so each change of the window's size moves
        // the button and the light has to move with it.
        var button = new GameObject("button", root) { AnchorMin = Vector2.One, AnchorMax = Vector2.One };
        button.AnchoredPosition = new Vector2(-150, -200);
        var guide = new GameObject("guide", root).Stretch().Add<GuideMask>();
        guide.SetTarget(button);
        RunSeconds(.7f);
        foreach (var (width, height) in ((int, int)[])[(1600, 720), (1280, 720), (960, 540), (720, 1280), (1600, 720)])
        {
            Screen.Resize(width, height);
            // Checked straight after the resize, before any frame is asked for: the light may not
            // lag behind the button.
            Assert.Equal((true, false), (IsLit(button.WorldPosition), IsLit(Vector2.Zero)));
            RunSeconds(.2f);
        }

        static bool IsLit(Vector2 place)
        {
            using var drawn = Renderer.Capture();
            using var pixels = drawn.PeekPixels();
            // Places count from the centre with y upwards, pixels from the upper left corner with
            // y downwards. On a canvas of 1600 by 720 units, (650, 160) becomes (650 + 800, -160 +
            // 360) = (1450, 200), which is then scaled to pixels.
            var pixel = (place * new Vector2(1, -1) + Screen.CanvasSize / 2) * Screen.PixelsPerUnit;
            return pixels.GetPixelColor((int)pixel.X, (int)pixel.Y) == SKColors.White;
        }
    }

    [Fact]
    public void Colours_blink_back_and_forth()
    {
        var image = new GameObject().Add<Image>();
        // The 2 is the time in seconds for one way: red is near 1 after two seconds and back near
        // 0 after four.
        ParticleManager.Instance.PlayBlinkEffects(image, ParticleManager.alph_blend, "000000", "FF8000", 2);
        // Eight digits are read as red, green, blue and alpha, so the last 80 is the alpha of 128
        // / 255.
        Assert.Equal(new Color(1, 128 / 255f, 0, 128 / 255f), ParticleManager.HexToColor("FF800080"));
        RunSeconds(2);
        Assert.Equal(1, image.Material!.Tint.R, .05f);
        RunSeconds(2);
        Assert.Equal(0, image.Material!.Tint.R, .05f);
    }

    [Fact]
    public void Symbols_stand_between_the_words()
    {
        TestMachine.Open(tallSymbol: -1);
        var font = new FontAsset("") { Glyphs = new Dictionary<char, Sprite>() };
        var label = new GameObject { Size = new Vector2(400, 60) }.Add<ImageText>();
        (label.Font, label.FontSize, label.Value) = (font, 40, "Win <item:3> <item:5> <b>");
        Run(2);
        var pictures = label.GameObject.Children;
        Assert.Equal(["symbol_3", "symbol_5"], pictures.Select(picture => picture.Get<Image>()!.Sprite!.Name));
        Assert.Equal(new Vector2(50), pictures[0].Size);
        // The pictures are 50 wide at font size 40, and the space between the two tags takes the
        // other 4 units.
        Assert.Equal(new Vector2(54, 0), pictures[1].Position - pictures[0].Position);
        label.Enabled = false;
        Assert.All(pictures, picture => Assert.False(picture.IsVisible));
        label.Enabled = true;
        // An unknown item keeps its place as a picture without a sprite and reports an error. That
        // there is a single child shows that the two earlier pictures are gone.
        label.Value = "Win <item:none>";
        Run(2);
        Assert.Null(Assert.Single(label.GameObject.Children).Get<Image>()!.Sprite);
        ExpectError("none");
    }

    [Fact]
    public void Colours_run_up_a_picture()
    {
        var picture = new GameObject { Size = new Vector2(100, 400) };
        picture.Add<Image>();
        // The first colour belongs to the bottom: pixel row 0 is the top and comes out blue, row
        // 399 red.
        picture.Add<Gradient>().gradient = [new Color(1, 0, 0), new Color(0, 0, 1)];
        using var drawn = Renderer.Capture(picture);
        using var pixels = drawn.PeekPixels();
        Assert.Equal(SKColors.Blue, pixels.GetPixelColor(50, 0));
        Assert.Equal(SKColors.Red, pixels.GetPixelColor(50, 399));
    }

    private static (ScrollRectController Pages, ScrollView View) CreatePages(bool needRoll)
    {
        var view = new GameObject("view") { Size = new Vector2(400, 100) }.Add<ScrollView>();
        // The content is four views wide, which leaves 1600 - 400 = 1200 units to scroll. One page
        // is thus 400 / 1200 = 1/3 of the normalized way.
        var content = new GameObject("content", view.GameObject) { Size = new Vector2(1600, 100) };
        for (int index = 0; index < 4; index++)
        {
            new GameObject("page", content);
        }
        view.Content = content;
        view.NormalizedPosition = Vector2.Zero;
        var pages = view.GameObject.Add<ScrollRectController>();
        pages.InitScrollRect(content, needRoll);
        return (pages, view);
    }
}
