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
    /// as others do, so it is enlarged.
    /// </summary>
    public void Open()
    {
        int width, height;
        SDL_GetWindowSize(window, &width, &height);
        float scale = Math.Max(1, SDL_GetWindowDisplayScale(window) / SDL_GetWindowPixelDensity(window));
        FitDisplay(width * scale, height * scale);
        SDL_ShowWindow(window);
        SDL_SyncWindow(window);
        // Some systems tell the height of the title bar only now.
        FitDisplay(width * scale, height * scale);
    }

    /// <summary>A maximised window stays as it is; call this again when it is restored.</summary>
    public void Turn(bool portrait)
    {
        if (portrait == _isPortrait || (SDL_GetWindowFlags(window) & SizedBySystem) != 0)
        {
            return;
        }
        var place = ReadPlace();
        var next = _otherPlace is { } known ? Fit(known)
            : portrait == place.h > place.w ? place
            : Fit(Swap(place));
        (_otherPlace, _isPortrait) = (place, portrait);
        Place(next);
    }

    /// <summary>
    /// A display has gone. Some systems leave the window where it was, others move it to one that is too small for it.
    /// </summary>
    public void StayInSight()
    {
        if ((SDL_GetWindowFlags(window) & SizedBySystem) == 0)
        {
            Place(Fit(ReadPlace()));
        }
    }

    private void Place(SDL_Rect place)
    {
        SDL_SetWindowSize(window, place.w, place.h);
        SDL_SetWindowPosition(window, place.x, place.y);
        SDL_SyncWindow(window);
    }

    private SDL_Rect ReadPlace()
    {
        SDL_Rect place;
        SDL_GetWindowPosition(window, &place.x, &place.y);
        SDL_GetWindowSize(window, &place.w, &place.h);
        return place;
    }

    /// <summary>On a small display the window is reduced until its foot is above the task bar.</summary>
    private void FitDisplay(float width, float height)
    {
        if (FindRoom(SDL_GetDisplayForWindow(window)) is { } room)
        {
            float fit = Math.Min(1, Math.Min(room.w / width, room.h / height));
            (width, height) = (width * fit, height * fit);
            SDL_SetWindowSize(window, (int)width, (int)height);
            SDL_SetWindowPosition(
                window, room.x + (int)(room.w - width) / 2, room.y + (int)(room.h - height) / 2);
        }
    }

    /// <summary>The sides swapped around the same middle.</summary>
    private static SDL_Rect Swap(SDL_Rect place) => new()
    {
        x = place.x + (place.w - place.h) / 2,
        y = place.y + (place.h - place.w) / 2,
        w = place.h,
        h = place.w,
    };

    /// <summary>
    /// As near to the place as the displays allow. The one that it was on may have gone, or have become smaller.
    /// </summary>
    private SDL_Rect Fit(SDL_Rect place)
    {
        var room = FindRoom(SDL_GetDisplayForRect(&place)) ?? place;
        float fit = Math.Min(1, Math.Min(room.w / (float)place.w, room.h / (float)place.h));
        int width = Math.Min(room.w, (int)(place.w * fit));
        int height = Math.Min(room.h, (int)(place.h * fit));
        return new SDL_Rect
        {
            x = Math.Clamp(place.x + (place.w - width) / 2, room.x, room.x + room.w - width),
            y = Math.Clamp(place.y + (place.h - height) / 2, room.y, room.y + room.h - height),
            w = width,
            h = height,
        };
    }

    /// <summary>Where the window's inside may lie, so that its title bar stays in reach.</summary>
    private SDL_Rect? FindRoom(SDL_DisplayID display)
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(display, &room))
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
