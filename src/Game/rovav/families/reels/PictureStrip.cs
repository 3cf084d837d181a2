using System.Numerics;

namespace VELKRovav;

/// <summary>
/// A tall strip of pictures that runs down through a window until one of them, which the server has chosen, stands in
/// the middle. The machine moves it, since each has its own time and curve.
/// </summary>
public static class PictureStrip
{
    /// <param name="window">Its middle is where the strip comes to rest.</param>
    /// <param name="count">The pictures, counted from the bottom.</param>
    /// <param name="stop">The picture to stop on.</param>
    /// <param name="height">From the middle of one picture to that of the next.</param>
    /// <param name="lowest">Where the lowest picture stands at first, above the middle of the window.</param>
    /// <param name="create">Makes a picture under the object that it is given.</param>
    /// <returns>The picture to stop on. It carries all others: move it to the height 0.</returns>
    public static GameObject Build(
        GameObject window, int count, int stop, float height, float lowest, Func<int, GameObject, GameObject> create)
    {
        var chosen = create(stop, window);
        chosen.Position = new Vector2(0, lowest + stop * height);
        for (int index = 0; index < count; index++)
        {
            if (index != stop)
            {
                create(index, chosen).Position = new Vector2(0, (index - stop) * height);
            }
        }
        return chosen;
    }
}
