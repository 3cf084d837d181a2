/*
 * Fills textures through a second OpenGL context, whose textures the window's context can use as
 * well. Create has to run where the window's context is current, and leaves that one current
 * again. Enter makes the hidden context current on the calling thread and finds out what it can
 * do; MakeTexture relies on both, and Leave frees the context from the thread. Pixels are copied
 * in parts, each under the Driver lock.
 */
using Rovav.Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Rovav.Desktop;

/// <summary>An OpenGL context beside the window's, on a window that nobody sees. Both know each other's textures.</summary>
public sealed unsafe class SharedContext : PictureSender
{
    private const uint Rgba = 0x1908;
    private const uint UnsignedByte = 0x1401;
    private const uint MajorVersion = 0x821B;
    private const uint MinorVersion = 0x821C;

    /// <summary>
    /// The driver may make the window wait while it copies pixels, so that happens in parts of this size.
    /// </summary>
    private const int MostPixelsAtOnce = 128 * 1024;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly delegate* unmanaged<int, uint*, void> _makeNames;
    private readonly delegate* unmanaged<uint, uint, void> _bind;
    private readonly delegate* unmanaged<uint, int, uint, int, int, void> _allocate;
    private readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void> _copy;
    private readonly delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void> _define;
    private readonly delegate* unmanaged<void> _finish;
    private readonly delegate* unmanaged<uint, int*, void> _getNumber;
    private readonly delegate* unmanaged<void> _releaseCompiler;
    /// <summary>
    /// Set by Enter and read by MakeTexture, so Enter has to come first.
    /// </summary>
    private bool _canAllocate;

    private SharedContext(SDL_Window* window, SDL_GLContextState* context)
    {
        _window = window;
        _context = context;
        // The addresses are looked up while the window's context is current, as some platforms
        // give none without a context. Having an address doesn't prove that the driver supports
        // the function, so _allocate is only called after the version check in Enter.
        _makeNames = (delegate* unmanaged<int, uint*, void>)SDL_GL_GetProcAddress("glGenTextures");
        _bind = (delegate* unmanaged<uint, uint, void>)SDL_GL_GetProcAddress("glBindTexture");
        _allocate = (delegate* unmanaged<uint, int, uint, int, int, void>)SDL_GL_GetProcAddress("glTexStorage2D");
        _copy = (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void>)
            SDL_GL_GetProcAddress("glTexSubImage2D");
        _define = (delegate* unmanaged<uint, int, int, int, int, int, uint, uint, nint, void>)
            SDL_GL_GetProcAddress("glTexImage2D");
        _getNumber = (delegate* unmanaged<uint, int*, void>)SDL_GL_GetProcAddress("glGetIntegerv");
        _finish = (delegate* unmanaged<void>)SDL_GL_GetProcAddress("glFinish");
        _releaseCompiler = (delegate* unmanaged<void>)SDL_GL_GetProcAddress("glReleaseShaderCompiler");
        // Comes last, so that the work it sets going finds the window, the context and the
        // function pointers in place.
        Start();
    }

    /// <summary>Shares with the context that is current. Null where that isn't possible.</summary>
    public static SharedContext? Create()
    {
        var shown = SDL_GL_GetCurrentWindow();
        var context = SDL_GL_GetCurrentContext();
        // Has to be set before the context is created, and takes effect for the context that is
        // current at that moment.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_SHARE_WITH_CURRENT_CONTEXT, 1);
        var hidden = SDL_CreateWindow("", 1, 1, SDL_WindowFlags.SDL_WINDOW_OPENGL | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        var own = hidden == null ? null : SDL_GL_CreateContext(hidden);
        // Creating a context also makes it current. This gives the window its own back, even after
        // a failure, and leaves the new one free for another thread, since a context can be
        // current on only one at a time.
        SDL_GL_MakeCurrent(shown, context);
        if (own == null)
        {
            SDL_DestroyWindow(hidden);
            return null;
        }
        return new SharedContext(hidden, own);
    }

    public override void Dispose()
    {
        // The base class has to be done with the context before it is destroyed, and the context
        // goes before the window it was made for.
        base.Dispose();
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
    }

    protected override void ReleaseCompiler()
    {
        // OpenGL has it since 4.1.
        if (_releaseCompiler != null)
        {
            _releaseCompiler();
        }
    }

    protected override bool Enter()
    {
        if (!SDL_GL_MakeCurrent(_window, _context))
        {
            return false;
        }
        int major = 0, minor = 0;
        _getNumber(MajorVersion, &major);
        _getNumber(MinorVersion, &minor);
        // Tuples compare the major number first: (4, 1) and (3, 3) are too old for glTexStorage2D,
        // (4, 2) and (4, 6) are not. A context too old to know these two queries leaves both at 0
        // and so takes the other way.
        _canAllocate = (major, minor).CompareTo((4, 2)) >= 0;
        return true;
    }

    protected override void Leave() => SDL_GL_MakeCurrent(null, null);

    protected override uint MakeTexture(IReadOnlyList<SKPixmap> levels)
    {
        uint name;
        _makeNames(1, &name);
        _bind(Texture2D, name);
        if (_canAllocate)
        {
            // Reserves all levels at once from the size of the first, so the list mustn't be
            // empty, and each level must be half the one before, rounded down but at least 1.
            _allocate(Texture2D, levels.Count, Rgba8, levels[0].Width, levels[0].Height);
        }
        for (int level = 0; level < levels.Count; level++)
        {
            var pixels = levels[level];
            if (!_canAllocate)
            {
                // The null pointer at the end reserves memory for this level without copying
                // anything; the pixels follow in parts below.
                _define(Texture2D, level, (int)Rgba8, pixels.Width, pixels.Height, 0, Rgba, UnsignedByte, 0);
            }
            // A level 2048 wide and 1000 high goes in parts of 131072 / 2048 = 64 rows: 15 full
            // ones and a last one of 40. For a width above 131072 the division gives 0, and
            // without Max the loop would never advance.
            int rows = Math.Max(1, MostPixelsAtOnce / pixels.Width);
            for (int y = 0; y < pixels.Height; y += rows)
            {
                CopyRows(level, pixels, y, Math.Min(rows, pixels.Height - y));
            }
        }
        // Waits until the driver has carried out the copies, so that the name is only handed on
        // once the pixels are in place.
        _finish();
        return name;
    }

    private void CopyRows(int level, SKPixmap pixels, int first, int count)
    {
        // Taken for each part anew, so that another thread waiting for the lock can get in between
        // two parts. The pixels have to be RGBA with 8 bits each and rows without gaps, as no
        // other row length is set.
        lock (Driver)
        {
            _copy(Texture2D, level, 0, first, pixels.Width, count, Rgba, UnsignedByte, pixels.GetPixels(0, first));
        }
    }
}
