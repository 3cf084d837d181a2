using System.Numerics;
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play;

/// <summary>What can be seen of a machine at rest, apart from its symbols and the numbers on its bars.</summary>
internal static class Scenery
{
    /// <summary>Longer than the passing effects of a resting machine.</summary>
    private const int WatchSeconds = 6;

    /// <summary>How many objects of each path are seen at once, at most.</summary>
    public static Dictionary<string, int> Count(Session session)
    {
        var counts = new Dictionary<string, int>();
        for (int second = 0; second < WatchSeconds; second++)
        {
            session.Run(1);
            foreach (var (path, count) in Visible().CountBy(target => target.ToString()))
            {
                counts[path] = Math.Max(count, counts.GetValueOrDefault(path));
            }
        }
        return counts;
    }

    /// <summary>The objects that stay in sight while the game goes on for a while.</summary>
    public static List<GameObject> FindLasting(Session session)
    {
        var before = Visible().ToList();
        session.Run(WatchSeconds);
        return [.. before.Intersect(Visible())];
    }

    /// <summary>The objects of which there are more than were counted.</summary>
    public static List<GameObject> FindSurplus(IEnumerable<GameObject> objects, Dictionary<string, int> counted) =>
    [
        .. objects.GroupBy(target => target.ToString())
            .SelectMany(alike => alike.Skip(counted.GetValueOrDefault(alike.Key))),
    ];

    private static IEnumerable<GameObject> Visible() => Scenes.AllRoots.ToArray().SelectMany(Visible);

    private static IEnumerable<GameObject> Visible(GameObject at)
    {
        if (!at.IsVisible || at.Scale == Vector2.Zero || at.Get<CanvasGroup>() is { Alpha: 0 })
        {
            return [];
        }
        bool changesAnyway = at.Components.Any(component => component
            is ReelController or TopViewPort or BottomBarController or TopBarUIController);
        bool isShown = changesAnyway || at.Components.Any(component => component
            is Graphic { Enabled: true, Color.A: > 0, RenderAlpha: > 0 });
        var below = changesAnyway ? [] : at.Children.SelectMany(Visible);
        return isShown ? below.Prepend(at) : below;
    }
}
