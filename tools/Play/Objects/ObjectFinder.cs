using System.Numerics;
using Rovav.Engine;

namespace Rovav.Play;

/// <summary>
/// Finds objects by name, or by the end of their path ("Bar/Button"), as far as the player could see them.
/// </summary>
public static class ObjectFinder
{
    private static readonly Vector2[] AimedAt = [new(.5f, .5f), new(.2f, .2f), new(.8f, .8f)];

    public static IEnumerable<GameObject> All(string name, bool includeHidden = false)
    {
        string[] path = name.Split('/');
        return Scenes.AllRoots.ToArray()
            .SelectMany(root => root.Descendants().Prepend(root))
            .Where(target => (includeHidden || target.IsVisible) && EndsWith(target, path));
    }

    public static GameObject Get(string name) => All(name).FirstOrDefault()
        ?? throw new StepFailed(All(name, includeHidden: true).Any() ? $"{name} is hidden" : $"there is no {name}");

    /// <summary>An object of that name whose middle a press would reach, with that place in pixels.</summary>
    public static (GameObject Target, Vector2 Pixel) GetPressable(string name)
    {
        string? problem = null;
        foreach (var target in All(name))
        {
            if (FindPressPoint(target) is { } pixel)
            {
                return (target, pixel);
            }
            problem ??= Describe(target, name);
        }
        Get(name);
        throw new StepFailed(problem!);
    }

    /// <summary>The middle of an object in pixels; null when a press there doesn't reach it.</summary>
    public static Vector2? FindPressPoint(GameObject target) => FindPressPoint(target, MiddleOf(target));

    /// <summary>
    /// As a player aims: at the middle, or beside it when something lies there. Null when out of reach.
    /// </summary>
    public static Vector2? Aim(GameObject target) => AimedAt
        .Select(share => FindPressPoint(target, target.ToWorld(target.Size * (share - target.Pivot))))
        .FirstOrDefault(pixel => pixel is not null);

    private static Vector2? FindPressPoint(GameObject target, Vector2 place)
    {
        var pixel = Pointer.ToPixels(place);
        return IsInWindow(pixel) && Pointer.ObjectAt(place) is { } hit && HearsPressOf(hit, target) ? pixel : null;
    }

    private static string Describe(GameObject target, string name)
    {
        var middle = MiddleOf(target);
        var pixel = Pointer.ToPixels(middle);
        return !IsInWindow(pixel) ? $"{name} lies outside the window, at {pixel.X:0}, {pixel.Y:0}"
            : Pointer.ObjectAt(middle) is { } hit ? $"{name} is covered by {hit}"
            : $"{name} doesn't catch touches";
    }

    private static Vector2 MiddleOf(GameObject target) =>
        target.ToWorld(target.Size * (new Vector2(.5f, .5f) - target.Pivot));

    private static bool IsInWindow(Vector2 pixel) =>
        pixel.X >= 0 && pixel.Y >= 0 && pixel.X < Screen.Width && pixel.Y < Screen.Height;

    /// <summary>A press on a part of the object counts, and one on the button that the object is a part of.</summary>
    private static bool HearsPressOf(GameObject hit, GameObject target) =>
        IsWithin(hit, target) || (IsWithin(target, hit) && target.GetInParents<IPointerClick>() is Component button
            && IsWithin(hit, button.GameObject));

    private static bool IsWithin(GameObject target, GameObject ancestor)
    {
        for (var at = target; at is not null; at = at.Parent)
        {
            if (ReferenceEquals(at, ancestor))
            {
                return true;
            }
        }
        return false;
    }

    private static bool EndsWith(GameObject target, string[] path)
    {
        var at = target;
        for (int index = path.Length - 1; index >= 0; index--)
        {
            if (at is null || at.Name != path[index])
            {
                return false;
            }
            at = at.Parent;
        }
        return true;
    }
}
