using System.Numerics;
using VELKRovav;

/// <summary>
/// The room at the left edge of a portrait machine, in units of the scene's root. What stands there clears the reels.
/// Where they reach too high for that, it becomes as narrow as the margin beside them.
/// </summary>
/// <param name="Left">The edge of the screen.</param>
/// <param name="Floor">Nothing stands lower.</param>
/// <param name="Scale">At which an entry and the task bar fit.</param>
internal readonly record struct EdgeRoom(float Left, float Floor, float Scale)
{
    /// <summary>What the task bar takes.</summary>
    private const float Width = 102;
    private const float Height = 300;

    public static EdgeRoom Find()
    {
        var corner = DynamicAdaptation.RootRect.Size / 2;
        if (Scenes.FindComponent<ReelController>() is not { } reels)
        {
            return new EdgeRoom(-corner.X, -corner.Y, 1);
        }
        // Reels that grow in a feature are cut off by a mask until then.
        var (left, top) = (float.MinValue, float.MaxValue);
        for (var part = reels.GameObject; part is not null; part = part.Parent)
        {
            if (part == reels.GameObject || part.Get<RectMask>() is not null)
            {
                var upperLeft = part.ToWorld(part.Size * (Vector2.UnitY - part.Pivot));
                (left, top) = (Math.Max(left, upperLeft.X), Math.Min(top, upperLeft.Y));
            }
        }
        // A longer window only adds scenery: where jackpots stand above the reels, they stay there.
        float ceiling = Math.Min(corner.Y, DynamicAdaptation.BASE_HEIGHT / 2) - DynamicAdaptation.TopBar_Height;
        return top + Height <= ceiling
            ? new EdgeRoom(-corner.X, top, 1)
            : new EdgeRoom(-corner.X, -corner.Y, Math.Min(1, (left + corner.X) / Width));
    }

    /// <param name="y">The usual place.</param>
    /// <param name="foot">The lower edge, measured from that place.</param>
    public float Lift(float y, float foot) => Math.Max(y, Floor - foot);
}
