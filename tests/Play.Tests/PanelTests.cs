/*
 * Draws single frames into an offscreen window and judges what is on show by the colour of its
 * middle pixel. Each test builds full-canvas objects, so that one pixel tells which of them is on
 * top or how far a fade has come. The loop and the screen are shared by the whole process, so the
 * constructor resets and resizes them before the surface is made, and Dispose resets the loop
 * again.
 */
using System.Numerics;
using Rovav.Benchmarks;
using Rovav.Engine;
using SkiaSharp;

namespace Rovav.Play.Tests;

/// <summary>Panels in a window, which shows a picture only when the GPU has it.</summary>
public sealed class PanelTests : IDisposable
{
    private readonly Offscreen _window;

    public PanelTests()
    {
        Loop.Reset();
        Screen.Resize(1280, 720);
        _window = new Offscreen(Screen.Width, Screen.Height);
    }

    public void Dispose()
    {
        _window.Dispose();
        Loop.Reset();
    }

    [Fact]
    public void A_panel_that_opens_inside_a_game_leaves_the_game_in_sight_until_its_pictures_are_there()
    {
        var game = new GameObject("game") { Size = Screen.CanvasSize };
        game.Add<Image>().Color = Color.White;
        var panel = new GameObject("panel") { Active = false, Size = Screen.CanvasSize };
        panel.Add<Image>().Sprite = Pack(SKColors.Red);
        var template = Template.Capture(panel);
        // The panel is inactive while its template is captured, so the game's white must still be
        // on show here.
        Assert.Equal(SKColors.White, Draw());

        PanelHost.Open(template, game).Active = true;

        // Without OpenGL there is nothing to wait for.
        Assert.Equal(Renderer.Gpu is null ? SKColors.Red : SKColors.White, Draw());
        // Every try draws one more frame, so the loop keeps moving while the picture is on its
        // way.
        Assert.True(SpinWait.SpinUntil(() => Draw() == SKColors.Red, TimeSpan.FromMinutes(1)));
    }

    [Fact]
    public void The_pictures_of_a_former_scene_are_seen_until_they_have_faded()
    {
        var scene = new GameObject("scene") { Size = Screen.CanvasSize };
        scene.Add<Image>().Sprite = Pack(SKColors.Red);
        Assert.Equal(SKColors.Red, Draw());
        Renderer.Dissolve(.4f);
        scene.DestroyNow();
        new GameObject("next scene") { Size = Screen.CanvasSize }.Add<Image>().Color = Color.Black;
        // These 12 frames and the one in the assertion make 13/60, about .22 of the .4 seconds. A
        // linear fade from red to black would then leave about 117 of 255, well inside the range.
        for (int frame = 0; frame < 12; frame++)
        {
            Draw();
        }
        Assert.InRange(Draw().Red, 80, 150);
    }

    /// <summary>A picture as the game gets it: it can leave memory, and so comes when it is asked for.</summary>
    private static Sprite Pack(SKColor color)
    {
        using var bitmap = new SKBitmap(1280, 720);
        bitmap.Erase(color);
        using var file = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        var packed = PackedSprite.Write(Screen.CanvasSize, Vector4.Zero, file.AsSpan());
        return (Sprite)PackedAsset.Read("wall", AssetKind.Sprite, packed);
    }

    /// <summary>The next frame's colour in the middle of the window.</summary>
    private SKColor Draw()
    {
        // The order matters: the frame moves the game on, Prepare comes before Draw, and the pixel
        // is read last.
        Loop.Frame(1 / 60.0);
        Renderer.Prepare();
        Renderer.Draw(_window.Surface.Canvas);
        using var pixel = new SKBitmap(new SKImageInfo(1, 1, SKColorType.Rgba8888));
        Assert.True(_window.Surface.ReadPixels(
            pixel.Info, pixel.GetPixels(), pixel.RowBytes, Screen.Width / 2, Screen.Height / 2));
        return pixel.GetPixel(0, 0);
    }
}
