using System.Numerics;

namespace VELKFunction.FlyCoins;

/// <summary>One flying coin: it grows on its way, shrinks again and vanishes at the end.</summary>
public sealed class CoinsMoveCtrl : Component
{
    /// <param name="pat">World places that the way leads through.</param>
    public void Move(Vector2[] pat, float time)
    {
        var scale = GameObject.Scale;
        var parent = GameObject.Parent;
        Vector2[] way = [.. pat.Select(place => parent?.ToLocal(place) ?? place)];
        GameObject.MoveAlong(way, time).OnDone(DestroyThis);
        GameObject.ScaleTo(scale * 2, time * 5 / 9);
        GameObject.ScaleTo(scale, time * 4 / 9).SetDelay(time * 5 / 9);
    }

    public void DestroyThis() => GameObject.Destroy(.1f);
}
