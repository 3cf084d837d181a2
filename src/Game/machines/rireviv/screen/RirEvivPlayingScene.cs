using System.Numerics;

namespace VELKRovav.rireviv;

/// <summary>A screen whose reels shrink to fit, but never grow.</summary>
public class RirEvivPlayingScene : PlayingScene
{
    protected override void OnCreate()
    {
        base.OnCreate();
        GameObject.Add<RirEviv>();
    }

    // The game doesn't use what follows; the names are given.

    public override Vector2 GetScale(GameObject playTF) =>
        base.GetScale(playTF) is { X: <= 1 } scale ? scale : Vector2.One;
}
