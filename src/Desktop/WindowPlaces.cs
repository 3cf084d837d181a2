using SDL;
using static SDL.SDL3;

namespace Rovav.Desktop;

/// <summary>
/// Gives the window the game's shape. Each shape keeps the size and the place that the player last gave it.
/// </summary>
/// <param name="isPortrait">The shape that the window is opened for.</param>
internal sealed unsafe class WindowPlaces(SDL_Window* window, bool isPortrait)
{
    private const SDL_WindowFlags SizedBySystem = SDL_WindowFlags.SDL_WINDOW_MAXIMIZED
        | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED;

    private SDL_Rect? _otherPlace;
    private bool _isPortrait = isPortrait;

    /// <summary>
    /// Where the system counts a window's size in pixels, a display with a scale of 200 % would show it half as large
    /// as others do, so it is enlarged. On a small display it is reduced until its foot is above the task bar.
    /// </summary>
    public void FitDisplay()
    {
        SDL_Rect place;
        SDL_GetWindowSize(window, &place.w, &place.h);
        float scale = Math.Max(1, SDL_GetWindowDisplayScale(window) / SDL_GetWindowPixelDensity(window));
        if (FindRoom() is not { } room)
        {
            return;
        }
        scale = Math.Min(scale, Math.Min(room.w / (float)place.w, room.h / (float)place.h));
        if (scale != 1)
        {
            int width = (int)(place.w * scale);
            int height = (int)(place.h * scale);
            SDL_SetWindowSize(window, width, height);
            SDL_SetWindowPosition(window, room.x + (room.w - width) / 2, room.y + (room.h - height) / 2);
        }
    }

    /// <summary>A maximised window stays as it is; call this again when it is restored.</summary>
    public void Turn(bool portrait)
    {
        if (portrait == _isPortrait || (SDL_GetWindowFlags(window) & SizedBySystem) != 0)
        {
            return;
        }
        SDL_Rect place;
        SDL_GetWindowPosition(window, &place.x, &place.y);
        SDL_GetWindowSize(window, &place.w, &place.h);
        var next = _otherPlace ?? (portrait == place.h > place.w ? place : Swap(place));
        (_otherPlace, _isPortrait) = (place, portrait);
        SDL_SetWindowSize(window, next.w, next.h);
        SDL_SetWindowPosition(window, next.x, next.y);
        SDL_SyncWindow(window);
    }

    /// <summary>The sides swapped around the same middle, as far as the display allows.</summary>
    private SDL_Rect Swap(SDL_Rect place)
    {
        var room = FindRoom() ?? place;
        float fit = Math.Min(1, Math.Min(room.w / (float)place.h, room.h / (float)place.w));
        int width = Math.Min(room.w, (int)(place.h * fit));
        int height = Math.Min(room.h, (int)(place.w * fit));
        return new SDL_Rect
        {
            x = Math.Clamp(place.x + (place.w - width) / 2, room.x, room.x + room.w - width),
            y = Math.Clamp(place.y + (place.h - height) / 2, room.y, room.y + room.h - height),
            w = width,
            h = height,
        };
    }

    /// <summary>Where the window's inside may lie, so that its title bar stays in reach.</summary>
    private SDL_Rect? FindRoom()
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetDisplayForWindow(window), &room))
        {
            return null;
        }
        int top = 0, left = 0, bottom = 0, right = 0;
        SDL_GetWindowBordersSize(window, &top, &left, &bottom, &right);
        return new SDL_Rect
        {
            x = room.x + left,
            y = room.y + top,
            w = room.w - left - right,
            h = room.h - top - bottom,
        };
    }
}
