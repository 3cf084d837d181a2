using System.Numerics;
using Rovav.Engine;

namespace Rovav.Play;

/// <summary>
/// The frames of a weak computer, each of them longer than a quick click, and how its player's presses fall into them.
/// </summary>
internal sealed class SlowFrames(int seed)
{
    /// <summary>The desktop program lets no frame be longer.</summary>
    private const double Longest = .25;
    private const double Shortest = .06;

    private const int ClicksForADouble = 4;

    private readonly Random _random = new(seed);

    /// <returns>Seconds of the next frame.</returns>
    public double Next() => Shortest + _random.NextDouble() * (Longest - Shortest);

    /// <summary>A whole click that the next frame hears of.</summary>
    /// <param name="isSingle">Else it is a double one now and then.</param>
    public void Click(Vector2 pixel, bool isSingle)
    {
        for (int clicks = !isSingle && _random.Next(ClicksForADouble) == 0 ? 2 : 1; clicks > 0; clicks--)
        {
            Pointer.Press(pixel.X, pixel.Y);
            Pointer.Release(pixel.X, pixel.Y);
        }
    }
}
