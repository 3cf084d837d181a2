using System.Runtime.CompilerServices;
using System.Runtime.ExceptionServices;
using System.Runtime.InteropServices;
using Rovav.Engine;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Rovav.Desktop;

/// <summary>The window: its events, its size and the surface that the game draws on.</summary>
internal sealed unsafe class GameWindow : IDisposable
{
    private const uint Rgba8 = 0x8058;
    private const string GraphicsRemedy = "please install the graphics card's latest driver.";

    /// <summary>SDL's mark on the event.</summary>
    private const int ExposedWhileHeld = 1;

    /// <summary>1 if the player had maximised the window.</summary>
    private const string MaximisedKey = "window_maximised";

    /// <summary>
    /// A click into a window behind others first gives it the focus, and is then told within so many nanoseconds.
    /// </summary>
    private const ulong WakingTime = 100_000_000;

    /// <summary>Seconds without a key or a move of the mouse after which the display may go to sleep.</summary>
    private const double SleepTimeout = 300;

    private readonly SDL_Window* _window;
    private readonly SDL_GLContextState* _context;
    private readonly GRGlInterface _interface;
    private readonly GRContext _gpu;
    private readonly SharedContext? _sender;
    private readonly WindowPlaces _places;
    private GRBackendRenderTarget? _target;
    private SKSurface? _surface;
    private readonly GCHandle _self;
    private ExceptionDispatchInfo? _fault;
    private ulong _focusTime;
    private bool _isLeft;
    private bool _hasLostDisplay;
    private bool _isPolling;
    private bool _isTyping;
    private double _lastInput;
    private bool _maySleep;

    /// <summary>The shape that the game wants, whatever the player makes of the window.</summary>
    private bool _isPortrait;

    /// <summary>Where the game is in the window, in pixels; black lies around it.</summary>
    private SKRectI _view;

    /// <exception cref="StartException">There is no display, or it has no OpenGL 3.3.</exception>
    public GameWindow(string title, int width, int height)
    {
        SDL_SetAppMetadata(title, null, null);
        // Otherwise the click that brings the window to the front does nothing else.
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1"u8);
        if (SystemLibraries.NeedsEgl)
        {
            SDL_SetHint(SDL_HINT_VIDEO_FORCE_EGL, "1"u8);
        }
        Check(SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO), "no display", "please start it from a desktop.");
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        _window = SDL_CreateWindow(title, width, height, SDL_WindowFlags.SDL_WINDOW_OPENGL
            | SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY
            | SDL_WindowFlags.SDL_WINDOW_HIDDEN);
        Check(_window != null, "no OpenGL 3.3");
        _isPortrait = height > width;
        _places = new WindowPlaces(_window, _isPortrait);
        ShowIcon();
        _places.Open();
        _context = SDL_GL_CreateContext(_window);
        Check(_context != null, "no OpenGL 3.3");
        SDL_GL_SetSwapInterval(1);

        // With the "egl" names the library takes the display for another kind and crashes.
        _interface = GRGlInterface.Create(
            name => name.StartsWith("egl", StringComparison.Ordinal) ? 0 : SDL_GL_GetProcAddress(name));
        _gpu = GRContext.CreateGl(_interface)
            ?? throw new StartException($"The display's OpenGL can't be used: {GraphicsRemedy}");
        Renderer.Gpu = _gpu;
        Renderer.Sender = _sender = SharedContext.Create();
        Renderer.Device = ReadDevice();
        FollowSize();
        Screen.OrientationWanted += Turn;
        _self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&Watch, GCHandle.ToIntPtr(_self));
    }

    /// <summary>Told whether the player has come back to the window or left it.</summary>
    public event Action<bool>? FocusChanged;

    /// <summary>
    /// The next frame is due while the system holds the thread, as Windows does as long as the title bar is held.
    /// </summary>
    public event Action? Held;

    public bool IsClosing { get; private set; }

    /// <summary>False as long as the window is minimised, on another desktop or, where the system tells, covered.</summary>
    private bool IsInSight => (SDL_GetWindowFlags(_window) & (SDL_WindowFlags.SDL_WINDOW_MINIMIZED
        | SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_OCCLUDED)) == 0;

    public void HandleEvents()
    {
        while (Poll(out var happened))
        {
            Handle(happened);
        }
        bool wantsText = InputField.Focused is not null;
        if (wantsText != _isTyping)
        {
            _isTyping = wantsText;
            _ = wantsText ? SDL_StartTextInput(_window) : SDL_StopTextInput(_window);
        }
        FollowSleep();
    }

    /// <summary>Draws a frame, unless nobody would see it. Pictures are fetched all the same: popups wait for theirs.</summary>
    public void Draw()
    {
        Renderer.Prepare();
        if (IsInSight)
        {
            DrawGame();
        }
        Renderer.Flush();
    }

    public void Show()
    {
        if (IsInSight)
        {
            SDL_GL_SwapWindow(_window);
        }
    }

    /// <summary>Maximises the window if the player had left it so.</summary>
    public void RestoreState()
    {
        if (Settings.GetInt(MaximisedKey) == 1)
        {
            SDL_MaximizeWindow(_window);
        }
    }

    public void KeepState()
    {
        var state = SDL_GetWindowFlags(_window);
        if ((state & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) == 0)
        {
            Settings.SetInt(MaximisedKey, (state & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) == 0 ? 0 : 1);
        }
    }

    public void BringToFront()
    {
        if ((SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0)
        {
            SDL_RestoreWindow(_window);
        }
        SDL_RaiseWindow(_window);
    }

    /// <param name="save">What remains to be done when the user's session ends, and the program with it.</param>
    public void ExpectSessionEnd(Action save) => SessionEnd.Expect(_window, save);

    private void DrawGame()
    {
        var canvas = _surface!.Canvas;
        canvas.Clear(SKColors.Black);
        canvas.Save();
        canvas.Translate(_view.Left, _view.Top);
        canvas.ClipRect(SKRect.Create(_view.Width, _view.Height));
        Renderer.Draw(canvas);
        canvas.Restore();
    }

    /// <summary>Saves the present picture, read back from the window.</summary>
    /// <exception cref="StartException">It is of one colour only.</exception>
    public void Save(string file)
    {
        DrawGame();
        using var image = _surface!.Snapshot();
        using var pixels = SKBitmap.FromImage(image);
        if (pixels.Pixels.Distinct().Take(2).Count() < 2)
        {
            throw new StartException("The window is blank.");
        }
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var stream = File.Create(file);
        data.SaveTo(stream);
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Watch, GCHandle.ToIntPtr(_self));
        _self.Free();
        Screen.OrientationWanted -= Turn;
        Renderer.Sender = null;
        _sender?.Dispose();
        Renderer.Gpu = null;
        _surface?.Dispose();
        _target?.Dispose();
        _gpu.Dispose();
        _interface.Dispose();
        SDL_GL_DestroyContext(_context);
        SDL_DestroyWindow(_window);
        SDL_Quit();
    }

    private bool Poll(out SDL_Event happened)
    {
        _isPolling = true;
        bool isThere;
        fixed (SDL_Event* place = &happened)
        {
            isThere = SDL_PollEvent(place);
        }
        _isPolling = false;
        _fault?.Throw();
        return isThere;
    }

    /// <summary>Called by SDL as soon as something happens, before it is polled.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    private static SDLBool Watch(nint self, SDL_Event* happened)
    {
        var window = (GameWindow)GCHandle.FromIntPtr(self).Target!;
        if (window._isPolling && window._fault is null && happened->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED
            && happened->window.data1 == ExposedWhileHeld)
        {
            try
            {
                window.FollowSize();
                window.Held?.Invoke();
            }
            catch (Exception fault)
            {
                // SDL's own code lies between here and whoever can handle it.
                window._fault = ExceptionDispatchInfo.Capture(fault);
            }
        }
        return true;
    }

    private void Handle(in SDL_Event happened)
    {
        // The events of keyboard, mouse and touch are numbered in a row.
        bool isInput =
            happened.Type is >= SDL_EventType.SDL_EVENT_KEY_DOWN and < SDL_EventType.SDL_EVENT_CLIPBOARD_UPDATE;
        if (isInput)
        {
            _lastInput = Time.RealNow;
        }
        // Not before the player is back: a display that sleeps counts as gone, too.
        if (_hasLostDisplay && (isInput || happened.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED))
        {
            _hasLostDisplay = false;
            _places.StayInSight();
            FollowSize();
        }
        float density = SDL_GetWindowPixelDensity(_window);
        switch (happened.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
            case SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED:
                IsClosing = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
                FollowSize();
                break;
            case SDL_EventType.SDL_EVENT_DISPLAY_REMOVED:
                _hasLostDisplay = true;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
            case SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                // The game may have turned while the window couldn't.
                SDL_SyncWindow(_window);
                Turn(_isPortrait);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                _focusTime = happened.common.timestamp;
                _isLeft = happened.Type == SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST;
                FocusChanged?.Invoke(!_isLeft);
                break;
            // Touches arrive as mouse events too.
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Pointer.Press(X(happened.button.x), Y(happened.button.y), IsWaking(happened));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.Button == SDLButton.SDL_BUTTON_LEFT:
                Pointer.Release(X(happened.button.x), Y(happened.button.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_MOTION:
                Pointer.Move(X(happened.motion.x), Y(happened.motion.y));
                break;
            case SDL_EventType.SDL_EVENT_MOUSE_WHEEL:
                Pointer.Scroll(
                    X(happened.wheel.mouse_x),
                    Y(happened.wheel.mouse_y),
                    new System.Numerics.Vector2(happened.wheel.x, happened.wheel.y));
                break;
            case SDL_EventType.SDL_EVENT_TEXT_INPUT:
                Keyboard.Type(happened.text.GetText() ?? "");
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when IsPaste(happened.key):
                Keyboard.Type((SDL_GetClipboardText() ?? "").Trim());
                break;
            // Held down, Escape must not close one panel after another.
            case SDL_EventType.SDL_EVENT_KEY_DOWN when KeyOf(happened.key.key) is { } key
                && !(key == Key.Escape && happened.key.repeat):
                Keyboard.Press(key);
                break;
        }

        float X(float x) => x * density - _view.Left;
        float Y(float y) => y * density - _view.Top;
    }

    /// <summary>Whether the click has brought the window to the front. The focus may come before it or after.</summary>
    private bool IsWaking(in SDL_Event click) => _isLeft || click.common.timestamp - _focusTime < WakingTime;

    private static bool IsPaste(in SDL_KeyboardEvent pressed) => pressed.key switch
    {
        SDL_Keycode.SDLK_V => (pressed.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0,
        SDL_Keycode.SDLK_INSERT => (pressed.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0,
        _ => false,
    };

    private static Key? KeyOf(SDL_Keycode key) => key switch
    {
        SDL_Keycode.SDLK_BACKSPACE => Key.Back,
        SDL_Keycode.SDLK_RETURN or SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_ESCAPE or SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_SPACE => Key.Space,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        _ => null,
    };

    private void ShowIcon()
    {
        using var file = typeof(GameWindow).Assembly.GetManifestResourceStream("Rovav.ico");
        using var picture = SKBitmap.Decode(file).Copy(SKColorType.Rgba8888);
        var surface = SDL_CreateSurfaceFrom(picture.Width, picture.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ABGR8888,
            picture.GetPixels(), picture.RowBytes);
        SDL_SetWindowIcon(_window, surface);
        SDL_DestroySurface(surface);
    }

    private static GraphicsDevice ReadDevice()
    {
        const uint vendor = 0x1F00;
        const uint name = 0x1F01;
        const uint version = 0x1F02;
        var read = (delegate* unmanaged<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        return new GraphicsDevice(Read(name), Read(vendor), Read(version));

        string Read(uint what) => Marshal.PtrToStringUTF8(read(what)) ?? "";
    }

    /// <summary>Keeps the display awake while somebody plays, and no longer.</summary>
    private void FollowSleep()
    {
        bool maySleep = Time.RealNow - _lastInput > SleepTimeout;
        if (maySleep != _maySleep)
        {
            _maySleep = maySleep;
            _ = maySleep ? SDL_EnableScreenSaver() : SDL_DisableScreenSaver();
        }
    }

    private void FollowSize()
    {
        int width, height;
        SDL_GetWindowSizeInPixels(_window, &width, &height);
        if (width <= 0 || height <= 0)
        {
            return;
        }
        _surface?.Dispose();
        _target?.Dispose();
        _gpu.ResetContext();
        _target = new GRBackendRenderTarget(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        _surface = SKSurface.Create(_gpu, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888)
            ?? throw new StartException($"The window can't be drawn on: {GraphicsRemedy}");
        Screen.Dpi = 96 * SDL_GetWindowDisplayScale(_window);
        _view = Screen.FindView(width, height, _isPortrait);
        Screen.Resize(_view.Width, _view.Height);
    }

    private void Turn(bool portrait)
    {
        _isPortrait = portrait;
        _places.Turn(portrait);
        FollowSize();
    }

    private static void Check(bool success, string problem, string remedy = GraphicsRemedy)
    {
        if (!success)
        {
            throw new StartException(SystemLibraries.Problem
                ?? $"The game can't open its window, as there is {problem} ({SDL_GetError()}): {remedy}");
        }
    }
}
