/*
 * Draws the world with Renderer.Capture and compares colours at places counted in units from the
 * middle. Add puts a coloured box under a root canvas, and OpenPopup builds a shade with a white
 * board on it. The first tests look at single pictures: place, order, opacity, masks, sprites and
 * materials. The later ones look at how shades, panels and scenes blend when they come and go.
 * There each ColorAt is itself a drawn frame from which a blend can start, so adding, moving or
 * leaving out a check can change the outcome.
 */
using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine.Tests.Picture;

public sealed class DrawingTests : EngineTest
{
    private static readonly Color Red = new(1, 0, 0);
    private static readonly Color Green = new(0, 1, 0);

    private readonly GameObject _root;

    public DrawingTests()
    {
        _root = new GameObject("root");
        _root.Add<Canvas>();
    }

    private GameObject Add(Color color, float x, float y, float width, float height, GameObject? parent = null)
    {
        // Without a parent the box hangs under the root, so its place counts from the middle of
        // the screen.
        var box = Box(color.ToString(), parent ?? _root, x, y, width, height);
        box.Get<Image>()!.Color = color;
        return box;
    }

    private static SKColor ColorAt(float x, float y)
    {
        using var screen = Renderer.Capture();
        return screen.ColorAt(x, y);
    }

    [Theory]
    [InlineData(1280, 720, 1280, 720)]
    [InlineData(640, 360, 1280, 720)]
    [InlineData(720, 1280, 720, 1280)]
    [InlineData(2000, 1000, 1440, 720)]
    public void Units_count_from_the_middle_upwards_in_both_shapes(int width, int height, int unitsWide, int unitsHigh)
    {
        // The shorter side always has 720 units. A window of 2000 by 1000 is therefore 720 * 2 =
        // 1440 units wide, and an upright one is 720 wide and 1280 high.
        Screen.Resize(width, height);
        Assert.Equal(new Vector2(unitsWide, unitsHigh), _root.Size);
        Add(Red, 100, 200, 60, 60);
        // Y grows upwards: the box is found at 200, and -200 stays empty.
        Assert.Equal((SKColors.Red, SKColors.Black), (ColorAt(100, 200), ColorAt(100, -200)));

        var corner = Add(Green, 0, 0, 40, 40);
        // Anchors and pivot at one put the box's upper right corner into that of the screen, so a
        // place ten units inside is covered in each shape.
        corner.AnchorMin = corner.AnchorMax = corner.Pivot = Vector2.One;
        Assert.Equal(SKColors.Lime, ColorAt(unitsWide / 2 - 10, unitsHigh / 2 - 10));
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(.83f, 1)]
    [InlineData(-1.37f, .5f)]
    public void A_frame_is_drawn_without_seams_and_with_all_that_reaches_into_it(float scale, float alpha)
    {
        // The broken position and the scales let edges fall between pixels, where seams would
        // show.
        var frame = Add(Color.White with { A = alpha }, .4f, .3f, 400, 400);
        frame.Scale = new Vector2(scale);
        frame.Get<Image>()!.Sprite = Pictures.Draw("frame", 400, 400, canvas =>
        {
            // Half of the stroke falls outside the picture, which leaves a frame 40 wide. The
            // short line reaches 70 deep into the empty middle.
            using var paint = new SKPaint { Color = SKColors.Red, IsStroke = true, StrokeWidth = 80 };
            canvas.DrawRect(0, 0, 400, 400, paint);
            canvas.DrawLine(300, 0, 300, 70, paint);
        });

        using var screen = Renderer.Capture();

        // This is 300, 60 in the picture: below the frame, but on the short line. It is lost if
        // only the frame's four sides are drawn.
        var red = screen.ColorAt(100 * scale, 140 * scale);
        Assert.InRange(red.Red, 255 * alpha - 2, 255 * alpha + 2);
        Assert.Equal(SKColors.Black, screen.ColorAt(0, 0));
        int reach = (int)Math.Abs(190 * scale);
        // Runs along the right side of the frame. A gap between two pieces would be darker there,
        // and at half opacity an overlap would be brighter, so each place must equal the others.
        Assert.All(Enumerable.Range(-reach, 2 * reach), y => Assert.Equal(red, screen.ColorAt(180 * scale, y)));
    }

    [Theory]
    [InlineData(1, 255, 0)]
    [InlineData(.5f, 128, 127)]
    public void A_large_opaque_picture_hides_what_is_behind_it_unless_it_fades(float alpha, int red, int green)
    {
        // The green box may be left out only behind the opaque picture. At half opacity it has to
        // come through with 127.
        Add(Green, 0, 0, 400, 400);
        Add(Color.White with { A = alpha }, 0, 0, 300, 300).Get<Image>()!.Sprite = Pictures.Plain("red", Red, 300, 300);

        var color = ColorAt(0, 0);
        Assert.InRange(color.Red, red - 2, red + 2);
        Assert.InRange(color.Green, green - 2, green + 2);
    }

    [Fact]
    public void Turning_goes_counter_clockwise_around_the_pivot()
    {
        var bar = Add(Red, 0, 0, 200, 20);
        // The pivot is the middle of the left end, so the bar reaches 200 to the right, and after
        // the turn 200 upwards.
        bar.Pivot = new Vector2(0, .5f);
        bar.Rotation = 90;
        Assert.Equal((SKColors.Red, SKColors.Black), (ColorAt(0, 150), ColorAt(150, 0)));
        // The scale works along the bar before the turn: it is now 100 long, and 150 lies beyond
        // its end.
        bar.Scale = new Vector2(.5f, 1);
        Assert.Equal(SKColors.Black, ColorAt(0, 150));
    }

    [Fact]
    public void Later_siblings_are_on_top_but_a_canvas_may_set_its_own_order()
    {
        var first = Add(Red, 0, 0, 50, 50);
        var second = Add(Green, 0, 0, 50, 50);
        Assert.Equal(SKColors.Lime, ColorAt(0, 0));
        second.SetAsFirstSibling();
        Assert.Equal(SKColors.Red, ColorAt(0, 0));

        // Lifted, it still moves with its parent.
        var own = second.Add<Canvas>();
        (own.OwnOrder, own.SortingOrder) = (true, 1);
        _root.Get<Canvas>()!.OwnOrder = false;
        Assert.Equal(SKColors.Lime, ColorAt(0, 0));
        // Below zero it lies under the root's own pictures. It is still drawn, as the last check
        // shows once the red box is away.
        own.SortingOrder = -1;
        Assert.Equal(SKColors.Red, ColorAt(0, 0));
        first.Active = false;
        Assert.Equal(SKColors.Lime, ColorAt(0, 0));
    }

    [Fact]
    public void Three_opacities_multiply()
    {
        var group = new GameObject("group", _root);
        group.Add<CanvasGroup>().Alpha = .5f;
        var image = Add(Color.White with { A = .5f }, 0, 0, 50, 50, group).Get<Image>()!;
        image.RenderAlpha = .5f;
        // .5 * .5 * .5 of 255 is about 32. The cross-fade then raises the last of the three to 1,
        // which leaves a quarter, about 64.
        Assert.InRange(ColorAt(0, 0).Red, 31, 33);

        image.CrossFade(1, .5f);
        RunSeconds(.6f);
        Assert.InRange(ColorAt(0, 0).Red, 63, 65);
    }

    [Fact]
    public void Colours_are_kept_as_given_and_clamped_when_drawn()
    {
        var image = Add(new Color(3, -1, 0), 0, 0, 50, 50).Get<Image>()!;
        // The property gives back 3, as it was set; only the drawing limits it to the range of 0
        // to 1.
        Assert.Equal(3, image.Color.R);
        Assert.Equal(SKColors.Red, ColorAt(0, 0));
    }

    [Fact]
    public void The_override_sprite_shows_while_it_is_set()
    {
        var image = Add(Color.White, 0, 0, 50, 50).Get<Image>()!;
        image.Sprite = Pictures.Plain("red", Red);
        image.OverrideSprite = Pictures.Plain("green", Green);
        Assert.Equal(SKColors.Lime, ColorAt(0, 0));
        image.OverrideSprite = null;
        Assert.Equal(SKColors.Red, ColorAt(0, 0));
    }

    [Fact]
    public void Masks_clip_what_lies_below_them_also_on_lifted_canvases()
    {
        var window = new GameObject("window", _root) { Size = new Vector2(100, 100) };
        window.Add<RectMask>();
        var wide = Add(Red, 0, 0, 400, 50, window);
        // The window ends at 50, so of the wide box 45 is seen and 55 is not. Its own canvas must
        // not free it from the mask.
        Assert.Equal((SKColors.Red, SKColors.Black), (ColorAt(45, 0), ColorAt(55, 0)));
        wide.Add<Canvas>().OwnOrder = true;
        Assert.Equal((SKColors.Red, SKColors.Black), (ColorAt(45, 0), ColorAt(55, 0)));

        // A picture's mask takes its shape; here a ring's hole.
        var ring = new GameObject("ring", _root) { Position = new Vector2(300, 0), Size = new Vector2(100, 100) };
        ring.Add<Image>().Sprite = Pictures.Draw("ring", 100, 100, canvas =>
        {
            // The stroke lies around a radius of 40, so the ring covers 30 to 50 from its middle.
            using var paint = new SKPaint { Color = SKColors.Blue, IsStroke = true, StrokeWidth = 20 };
            canvas.DrawCircle(50, 50, 40, paint);
        });
        var mask = ring.Add<Mask>();
        // Covers only the upper half of the ring. The four places are the hole, the ring under
        // green, the ring without green, and a place outside.
        Add(Green, 0, 25, 400, 50, ring);
        Assert.Equal(
            (SKColors.Black, SKColors.Lime, SKColors.Blue, SKColors.Black),
            (ColorAt(300, 5), ColorAt(300, 40), ColorAt(300, -40), ColorAt(360, 25)));
        // The picture goes but its shape still clips: green stays on the ring, and the blue lower
        // half is empty.
        mask.ShowsPicture = false;
        Assert.Equal((SKColors.Lime, SKColors.Black), (ColorAt(300, 40), ColorAt(300, -40)));
    }

    [Fact]
    public void Pictures_stretch_keep_their_corners_repeat_or_fill()
    {
        // Red with a green frame of ten units.
        var sprite = new Sprite("frame", Pictures.Draw("frame", 40, 40, canvas =>
        {
            canvas.Clear(SKColors.Lime);
            using var paint = new SKPaint { Color = SKColors.Red };
            canvas.DrawRect(10, 10, 20, 20, paint);
        }).Image!) { Border = new Vector4(10, 10, 10, 10) };
        var image = Add(Color.White, 0, 0, 400, 40).Get<Image>()!;
        image.Sprite = sprite;
        // Stretched ten times in width, the green edge of 10 becomes 100 wide and reaches from
        // -200 to -100.
        Assert.Equal(SKColors.Lime, ColorAt(-150, 0));
        // Now the edge keeps its 10 units: -195 is still green, and -150 is already in the red
        // middle.
        image.Kind = ImageKind.Sliced;
        Assert.Equal((SKColors.Red, SKColors.Lime), (ColorAt(-150, 0), ColorAt(-195, 0)));
        // The whole picture repeats each 40 units. 20 units from the left is the middle of the
        // first one, and 40 is where two green edges meet.
        image.Kind = ImageKind.Tiled;
        Assert.Equal((SKColors.Red, SKColors.Lime), (ColorAt(-180, 0), ColorAt(-160, 0)));

        (image.Kind, image.Sprite, image.FillAmount) = (ImageKind.Filled, null, .25f);
        // A quarter of 400 is 100, so the filled part ends at -100. Reversed, it begins at 100 and
        // reaches to the right edge.
        Assert.Equal((SKColors.White, SKColors.Black), (ColorAt(-110, 0), ColorAt(-90, 0)));
        image.FillReversed = true;
        Assert.Equal((SKColors.White, SKColors.Black), (ColorAt(110, 0), ColorAt(90, 0)));
        (image.FillDirection, image.FillReversed) = (FillDirection.Radial, false);
        // A quarter of the circle fills the upper right, so the place left of the middle stays
        // empty.
        Assert.Equal((SKColors.White, SKColors.Black), (ColorAt(10, 15), ColorAt(-10, 15)));
    }

    [Theory]
    [InlineData(MaterialEffect.Grey, 76, 76, 76)]
    [InlineData(MaterialEffect.Tint, 128, 0, 0)]
    [InlineData(MaterialEffect.Additive, 255, 0, 255)]
    [InlineData(MaterialEffect.CircleHole, 0, 0, 255)]
    public void Materials_change_how_a_picture_is_drawn(MaterialEffect effect, byte red, byte green, byte blue)
    {
        Add(new Color(0, 0, 1), 0, 0, 100, 100);
        var image = Add(Color.White, 0, 0, 100, 100).Get<Image>()!;
        image.Sprite = Pictures.Plain("red", Red);
        // The middle is read over a blue box. Grey turns full red into about .3 * 255 = 76, Tint
        // halves it to 128, Additive keeps the blue behind it, and the hole lets only the blue
        // through.
        image.Material = new Material(effect) { Tint = effect == MaterialEffect.Tint ? Color.Gray : Color.White };
        var drawn = ColorAt(0, 0);
        Assert.InRange(drawn.Red, red - 4, red + 4);
        Assert.InRange(drawn.Green, green - 4, green + 4);
        Assert.InRange(drawn.Blue, blue - 4, blue + 4);
    }

    [Fact]
    public void One_object_is_captured_with_all_that_reaches_over_its_edges()
    {
        var box = Add(Red, 500, 300, 100, 50);
        Add(Green, 100, 0, 40, 40, box);
        using var picture = Renderer.Capture(box, scale: 2);
        // The box reaches from -50 to 50 and its child from 80 to 120, together 170 by 50 units,
        // which is 340 by 100 at scale 2. Pixel 330 is then at 115, on the child.
        Assert.Equal((340, 100), (picture.Width, picture.Height));
        using var pixels = picture.PeekPixels();
        Assert.Equal((SKColors.Red, SKColors.Lime), (pixels.GetPixelColor(10, 50), pixels.GetPixelColor(330, 50)));
    }

    [Fact]
    public void An_error_while_drawing_ends_that_graphic_only()
    {
        new GameObject("bad", _root).Add<Failing>();
        // Drawn after the failing graphic, so it also shows that nothing of that one's state stays
        // behind on the canvas.
        Add(Red, 0, 0, 50, 50);
        Assert.Equal(SKColors.Red, ColorAt(0, 0));
        Assert.Single(Errors);
        Errors.Clear();
    }

    [Theory]
    [InlineData(1, 1280, 0, 0)]
    [InlineData(.99f, 1280, 0, 1)]
    [InlineData(1, 1270, 0, 1)]
    [InlineData(1, 1280, 1, 1)]
    public void Only_what_an_opaque_cover_over_the_whole_screen_hides_is_left_out(
        float alpha, float width, float degrees, int drawn)
    {
        // Its error tells whether it was drawn: ColorAt draws once, so the count is 0 or 1. A
        // cover that is slightly transparent, ten units too narrow or turned by one degree does
        // not hide it completely.
        new GameObject("behind", _root).Add<Failing>();
        Add(Green with { A = alpha }, 0, 0, width, 720).Rotation = degrees;
        Add(Red, 100, 0, 50, 50);
        Assert.Equal(SKColors.Red, ColorAt(100, 0));
        Assert.Equal(drawn, Errors.Count);
        Errors.Clear();
    }

    private sealed class Failing : Graphic
    {
        protected override void Draw(SKCanvas canvas, SKSize size, float opacity)
        {
            // Leaves an open save and an empty clip behind when it throws. Unless the renderer
            // undoes both, nothing after it can be seen.
            canvas.Save();
            canvas.ClipRect(SKRect.Empty);
            throw new InvalidOperationException("draw");
        }
    }

    /// <summary>Seen beside the popup's white board, which lies over the shade.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(5)]
    public void A_shade_comes_and_goes_softly_and_hands_its_darkness_on(int order)
    {
        Add(Green, 0, 0, 1280, 720);
        Assert.Equal(255, GreenBesideBoard());
        var popup = OpenPopup(order: order);
        // The first frame with the popup is still bright; the shade darkens from there, to 255 *
        // (1 - .6) = 102.
        Assert.Equal(255, GreenBesideBoard());
        Watch(.15f);
        Assert.InRange(GreenBesideBoard(), 150, 240);
        Watch(.2f);
        Assert.Equal(102, GreenBesideBoard());

        popup.DestroyNow();
        // Opened before anything is drawn without the former popup. The new shade takes over the
        // full darkness, so the screen neither brightens nor starts anew.
        popup = OpenPopup(order: order);
        Assert.Equal(102, GreenBesideBoard());
        Watch(.1f);
        Assert.Equal(102, GreenBesideBoard());

        popup.DestroyNow();
        // Nothing follows this time. The darkness still stands in the first frame and then fades
        // within .3 seconds.
        Assert.Equal(102, GreenBesideBoard());
        Watch(.1f);
        Assert.InRange(GreenBesideBoard(), 130, 200);
        Watch(.2f);
        Assert.Equal(255, GreenBesideBoard());
    }

    [Fact]
    public void A_shade_whose_colour_is_cleared_fades_too_and_what_leaves_the_screen_meanwhile_is_gone()
    {
        Add(Green, 0, 0, 1280, 720);
        var popup = OpenDarkPopup();
        popup.Get<Shade>()!.Color = Color.Clear;
        // Moved off the screen while the shade fades. The board must not linger in the middle, so
        // no red is left there at once.
        popup.Children[0].Position = new Vector2(0, 2000);
        Assert.Equal((102, 0), (GreenBesideBoard(), ColorAt(0, 0).Red));
        Watch(.1f);
        Assert.InRange(GreenBesideBoard(), 120, 180);
        Watch(.3f);
        Assert.Equal(255, GreenBesideBoard());
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_panel_fades_with_its_shade_and_what_moves_behind_them_is_not_doubled(bool isHidden)
    {
        Add(Green, 0, 0, 1280, 720);
        var reel = Add(Red, 400, 0, 100, 100);
        var popup = OpenDarkPopup();
        // The board is white, and the reel beside it is seen through the shade: 255 * .4 = 102.
        Assert.Equal((SKColors.White, 102), (ColorAt(0, 0), ColorAt(400, 0).Red));

        // Moves in the same frame in which the popup goes. What fades may hold only the panel and
        // its shade; a kept picture of the whole screen would show the reel twice.
        reel.Position = new Vector2(400, 200);
        if (isHidden)
        {
            popup.Active = false;
        }
        else
        {
            popup.DestroyNow();
        }
        // No red is left at the reel's old place, and at the new one it is darkened as before.
        Assert.Equal((SKColors.White, 0, 102), (ColorAt(0, 0), ColorAt(400, 0).Red, ColorAt(400, 200).Red));
        Watch(.12f);
        Assert.InRange(ColorAt(0, 0).Red, 90, 170);
        Watch(.15f);
        Assert.Equal(SKColors.Lime, ColorAt(0, 0));
    }

    [Fact]
    public void Particles_fade_with_their_panel_and_do_not_come_back_with_it()
    {
        var popup = OpenDarkPopup();
        var particles = new GameObject("particles", popup) { Position = new Vector2(400, 0) }.Add<Particles>();
        particles.PlaysAtStart = false;
        particles.Data = new ParticleData("one")
        {
            Sprite = Pictures.Plain("white", Color.White, 40, 40),
            Bursts = [Vector2.UnitY],
            Duration = .1f,
            ColorOverLife = [Color.White],
        };
        particles.Play();
        Watch(.2f);
        Assert.Equal(SKColors.White, ColorAt(400, 0));

        popup.Active = false;
        // Hidden together with the panel, the particle is still fully there in the first frame and
        // then fades with it.
        Assert.Equal(SKColors.White, ColorAt(400, 0));
        Watch(.12f);
        Assert.InRange(ColorAt(400, 0).Red, 90, 170);

        // Brings back the panel but not the particles that were alive when it was hidden.
        popup.Active = true;
        Assert.False(particles.IsAlive);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void What_lies_over_shades_that_go_is_neither_darkened_nor_doubled(int count)
    {
        var popups = Enumerable.Range(0, count).Select(_ => OpenDarkPopup()).ToList();
        // Added after the popups, so it lies over their shades and is not darkened.
        var panel = Add(Red, 400, 0, 100, 100);
        Assert.Equal(SKColors.Red, ColorAt(400, 0));
        popups.ForEach(popup => popup.DestroyNow());
        // Now reaches from -10 to 90 and covers the upper part of the fading board. It has to lie
        // over the board at 0, leave it white at -40, and be gone from its old place.
        panel.Position = new Vector2(0, 40);
        Assert.Equal((SKColors.Black, SKColors.Red, SKColors.White), (ColorAt(400, 0), ColorAt(0, 0), ColorAt(0, -40)));
    }

    [Fact]
    public void A_panel_that_goes_as_the_window_turns_is_gone_at_once_and_so_is_its_shade()
    {
        // High enough to fill the screen in both shapes, so green has to be seen everywhere once
        // the popup is gone.
        Add(Green, 0, 0, 1280, 1280);
        OpenDarkPopup().DestroyNow();
        // What was drawn before has another shape now, so nothing of it may fade over the turned
        // screen.
        Screen.Resize(720, 1280);
        Assert.Equal((SKColors.Lime, SKColors.Lime), (ColorAt(0, 0), ColorAt(280, 280)));
    }

    [Fact]
    public void A_panel_that_goes_with_its_scene_does_not_come_back_without_its_pictures()
    {
        Scenes.Register("next", () => new GameObject("next"));
        var popup = OpenDarkPopup();
        // White with a red picture: if the panel were drawn again after its picture had gone, it
        // would show as a white box. The last check allows neither colour.
        Add(Color.White, 0, 200, 100, 100, popup).Get<Image>()!.Sprite =
            Pictures.Draw("board", 100, 100, canvas => canvas.Clear(SKColors.Red));
        Assert.Equal(SKColors.Red, ColorAt(0, 200));
        Scenes.Load("next");
        Run();
        Assert.Equal(SKColors.Black, ColorAt(0, 200));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_screen_that_goes_with_a_panel_on_it_or_just_after_is_gone_at_once(bool isAfter)
    {
        Add(Green, 0, 0, 1280, 720);
        var screen = Add(Red, 0, 0, 1280, 720);
        var shade = OpenDarkPopup();
        // The shade now belongs to the red screen, so destroying the screen takes both away.
        shade.SetParent(screen);
        Assert.Equal(0, GreenBesideBoard());
        if (isAfter)
        {
            shade.DestroyNow();
            // Called for the drawing alone: this frame is the first one without the shade, and its
            // fading is under way when the screen goes.
            GreenBesideBoard();
            Watch(.05f);
        }
        screen.DestroyNow();
        // The red screen is gone at once, while the shade's darkness goes on fading over the green
        // behind it.
        Assert.Equal(0, ColorAt(300, 0).Red);
        Assert.InRange(GreenBesideBoard(), 100, 150);
    }

    [Fact]
    public void A_shade_that_has_shrunk_away_with_its_panel_hands_no_darkness_on()
    {
        Add(Green, 0, 0, 1280, 720);
        var popup = OpenDarkPopup();
        // At a twentieth the shade is 64 units wide and ends at 32, far from the place at 300 that
        // is checked.
        popup.Scale = new Vector2(.05f);
        Assert.Equal(255, GreenBesideBoard());
        popup.DestroyNow();
        // Starts bright like a first popup, because the darkness had already left this place
        // before the former one went.
        OpenPopup();
        Assert.Equal(255, GreenBesideBoard());
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(.6f, 0)]
    [InlineData(.6f, .2f)]
    public void A_shade_that_darkens_slowly_keeps_its_pace_also_right_after_another_one(float former, float from)
    {
        Add(Green, 0, 0, 1280, 720);
        var popup = OpenDarkPopup(former);
        int green = GreenBesideBoard();
        popup.DestroyNow();
        // A darkness of .8 is 204 of 255 steps in 60 frames, less than 4 in each. A change of more
        // than 12 is therefore a jump.
        OpenPopup(from).Get<Shade>()!.FadeTo(.8f, 1);
        for (int frame = 0; frame < 60; frame++)
        {
            int now = GreenBesideBoard();
            Assert.InRange(now, green - 12, green + 12);
            green = now;
            // The first frames may still blend over from the former shade. After them the darkness
            // has to be on its own line: from 0 it is .4 at frame 30, which leaves 153 of the
            // green.
            if (frame > 20)
            {
                float darkness = from + ((.8f - from) * frame / 60);
                Assert.InRange(now, (255 * (1 - darkness)) - 5, (255 * (1 - darkness)) + 5);
            }
            Run();
        }
    }

    [Fact]
    public void A_shade_that_goes_behind_a_curtain_does_not_darken_the_curtain()
    {
        var scene = Add(Green, 0, 0, 1280, 720);
        var popup = OpenDarkPopup();
        // Added last, it covers the scene and the popup. When both go, their fading must stay
        // behind it, so red may not change in any frame.
        Add(Red, 0, 0, 1280, 720);
        Assert.Equal(SKColors.Red, ColorAt(300, 0));

        scene.DestroyNow();
        popup.DestroyNow();
        for (int frame = 0; frame < 5; frame++)
        {
            Assert.Equal(SKColors.Red, ColorAt(300, 0));
            Run();
        }
    }

    [Fact]
    public void A_scene_blends_into_the_next_one_also_when_that_changes_again_meanwhile()
    {
        var scene = Add(Green, 0, 0, 1280, 720);
        // Also draws the scene once; the blend starts from what was seen last.
        Assert.Equal(255, GreenBesideBoard());
        Renderer.Dissolve(.4f);
        scene.DestroyNow();
        scene = Add(Red, 0, 0, 1280, 720);
        // The red scene is already there, but the first frame still shows the old green one.
        Assert.InRange(GreenBesideBoard(), 250, 255);
        RunSeconds(.2f);
        int half = GreenBesideBoard();
        Assert.InRange(half, 110, 145);

        // Begun halfway through the first blend. It has to start from the mixture on the screen,
        // so the green goes on from its half without a jump.
        Renderer.Dissolve(.4f);
        scene.DestroyNow();
        Add(Color.Black, 0, 0, 1280, 720);
        Assert.InRange(GreenBesideBoard(), half - 5, half);
        RunSeconds(.5f);
        Assert.Equal(SKColors.Black, ColorAt(300, 0));
    }

    [Fact]
    public void A_screen_that_hides_all_others_blends_in_and_out_but_not_when_it_only_begins_to_hide_them()
    {
        Add(Green, 0, 0, 1280, 720);
        Watch(.1f);
        var screen = Add(Red, 0, 0, 1280, 720);
        var canvas = screen.Add<Canvas>();
        (canvas.OwnOrder, canvas.HidesBackdrop) = (true, true);
        // A new screen that hides the others starts from the picture before it and is complete
        // after about .3 seconds.
        Assert.InRange(GreenBesideBoard(), 250, 255);
        Watch(.12f);
        Assert.InRange(GreenBesideBoard(), 90, 170);
        Watch(.2f);
        Assert.Equal(SKColors.Red, ColorAt(300, 0));

        // The same screen stops hiding the others and begins again. It was visible all the time,
        // so both colours have to show at once.
        canvas.HidesBackdrop = false;
        screen.Get<Image>()!.Color = Color.White;
        Assert.Equal(SKColors.White, ColorAt(300, 0));
        canvas.HidesBackdrop = true;
        screen.Get<Image>()!.Color = Red;
        Assert.Equal(SKColors.Red, ColorAt(300, 0));

        screen.DestroyNow();
        // The red still stands in the first frame after it has gone; then the green comes back.
        Assert.InRange(GreenBesideBoard(), 0, 5);
        Watch(.3f);
        Assert.Equal(SKColors.Lime, ColorAt(300, 0));
    }

    [Fact]
    public void A_screen_that_opens_behind_a_curtain_does_not_blend_over_what_moves_on_it()
    {
        Add(Green, 0, 0, 1280, 720);
        var curtain = Add(Color.Black, 0, 0, 1280, 720).Add<Canvas>();
        (curtain.OwnOrder, curtain.SortingOrder) = (true, 2);
        var figure = Add(Red, 300, 0, 100, 100, curtain.GameObject);
        Assert.Equal(SKColors.Red, ColorAt(300, 0));

        // Opens below the curtain, whose order is higher, so nothing of it can be seen and no
        // blend is wanted.
        var canvas = Add(Color.White, 0, 0, 1280, 720).Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder, canvas.HidesBackdrop) = (true, 1, true);
        figure.Position = new Vector2(300, 200);
        Renderer.HasCurtain = true;
        // The figure's old place has to be black at once; a blend would still show it there in
        // red.
        var left = ColorAt(300, 0);
        // Set back before the checks, since a failing one would leave the test here. The second
        // check shows that no blend starts late.
        Renderer.HasCurtain = false;
        Assert.Equal(SKColors.Black, left);
        Assert.Equal(SKColors.Black, ColorAt(300, 0));
    }

    [Fact]
    public void A_scene_does_not_blend_into_the_next_one_when_the_window_has_turned_meanwhile()
    {
        var scene = Add(Green, 0, 0, 1280, 720);
        Assert.Equal(255, GreenBesideBoard());
        Renderer.Dissolve();
        scene.DestroyNow();
        // Comes between the start of the blend and its first frame. The old picture no longer fits
        // the screen, so no green may be left.
        Screen.Resize(720, 1280);
        Assert.Equal(0, GreenBesideBoard());
    }

    [Fact]
    public void A_scene_that_nobody_has_seen_does_not_blend_into_the_next_one()
    {
        var scene = Add(Green, 0, 0, 1280, 720);
        Assert.Equal(255, GreenBesideBoard());
        // These frames pass without being drawn, unlike those of Watch, so the last picture is out
        // of date when the blend is asked for.
        RunSeconds(.1f);
        Renderer.Dissolve();
        scene.DestroyNow();
        Assert.Equal(0, GreenBesideBoard());
    }

    private GameObject OpenPopup(float darkness = .6f, int order = 0)
    {
        // The board becomes child 0 of the object returned. The canvas takes its own order only
        // for an order above zero; otherwise the popup lies where its place among the siblings
        // puts it.
        var shade = new GameObject("popup", _root) { Size = new Vector2(1280, 720) };
        shade.Add<Shade>().Color = new Color(0, 0, 0, darkness);
        var canvas = shade.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (order > 0, order);
        Add(Color.White, 0, 0, 100, 100, shade);
        return shade;
    }

    private GameObject OpenDarkPopup(float darkness = .6f)
    {
        var popup = OpenPopup(darkness);
        // Longer than the shade needs to reach its full darkness, and drawn frame by frame.
        Watch(.5f);
        return popup;
    }

    /// <summary>Lets time pass as in a window, which draws each frame.</summary>
    private static void Watch(float seconds)
    {
        for (float passed = 0; passed < seconds; passed += 1 / 60f)
        {
            Run();
            // The number is thrown away; the call is there to draw the frame.
            GreenBesideBoard();
        }
    }

    /// <summary>
    /// 300 lies outside the board, which ends at 50, but inside the shade. Over a green background
    /// the value falls with the darkness: 255 without a shade, 102 at .6.
    /// </summary>
    private static int GreenBesideBoard() => ColorAt(300, 0).Green;
}
