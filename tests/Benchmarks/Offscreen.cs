/*
 * Opens a hidden OpenGL 3.3 core context through SDL's offscreen video driver and offers a Skia
 * surface on it, or one in plain memory when SDL, the window or the context can't be had. The
 * constructor hands the context to the static Renderer, and Dispose withdraws it there before
 * freeing it. Between the two, callers draw on Surface and call Finish before they read a clock.
 */
using Rovav.Desktop;
using Rovav.Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Rovav.Benchmarks;

/// <summary>What a window draws on, without a display: OpenGL, or memory where there is none.</summary>
internal sealed unsafe class Offscreen : IDisposable
{
    private readonly GRContext? _gpu;
    private readonly SharedContext? _sender;
    private SKSurface? _surface;
    private SKSizeI _size;

    public Offscreen(int width, int height)
    {
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "offscreen");
        if (SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
        {
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
            var window = SDL_CreateWindow("", width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL);
            if (window != null && SDL_GL_CreateContext(window) != null)
            {
                // Names that start with "egl" get 0, which means not found, so Skia relies on the
                // plain GL functions alone.
                var names = GRGlInterface.Create(
                    name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
                _gpu = GRContext.CreateGl(names);
            }
        }
        Renderer.Gpu = _gpu;
        Renderer.Sender = _sender = _gpu is null ? null : SharedContext.Create();
    }

    /// <summary>It turns with the game's screen.</summary>
    public SKSurface Surface
    {
        get
        {
            // A change from 1280 x 720 to 720 x 1280 disposes the old surface, so callers must ask
            // again for each frame and not keep it.
            if (_surface is null || _size != new SKSizeI(Screen.Width, Screen.Height))
            {
                _surface?.Dispose();
                _size = new SKSizeI(Screen.Width, Screen.Height);
                var info = new SKImageInfo(_size.Width, _size.Height);
                _surface = _gpu is null ? SKSurface.Create(info) : SKSurface.Create(_gpu, budgeted: false, info);
            }
            return _surface;
        }
    }

    /// <summary>
    /// Without OpenGL this is the same image and not a copy, so disposing one disposes both.
    /// </summary>
    public SKImage Upload(SKImage image) => _gpu is null ? image : image.ToTextureImage(_gpu, mipmapped: false);

    /// <summary>Waits until all is drawn.</summary>
    public void Finish()
    {
        Renderer.Flush();
        // Without the synchronous wait a measured time would cover only the handing over of
        // commands, not the GPU's work.
        _gpu?.Flush(submit: true, synchronous: true);
    }

    public void Dispose()
    {
        // The order matters: Renderer lets go first, the surface goes before the context it lives
        // in, and SDL, which made the GL context, goes last.
        Renderer.Sender = null;
        _sender?.Dispose();
        Renderer.Gpu = null;
        _surface?.Dispose();
        _gpu?.Dispose();
        SDL_Quit();
    }
}
