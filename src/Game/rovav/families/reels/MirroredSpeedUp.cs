using System.Collections;
using System.Numerics;

namespace VELKRovav;

/// <summary>Two frames, one the mirror image of the other, on both sides of a column that turns faster.</summary>
public static class MirroredSpeedUp
{
    private const string Animation = "speedup";
    private const float Seconds = 2;

    /// <summary>The frames take the column's <see cref="RotationUnit.x2SpeedFrameScale"/>.</summary>
    /// <param name="gap">From the column's edge to the middle of a frame.</param>
    public static IEnumerator Play(RotationUnit column, float gap = 60)
    {
        Show(column, -1, gap);
        Show(column, 1, gap);
        yield return Wait.Seconds(Seconds);
    }

    /// <param name="side">-1 for the left one, 1 for the right one.</param>
    private static void Show(RotationUnit column, int side, float gap)
    {
        var config = ThemeConfigPool.GetCurrentConfig()!;
        var image = RovavPrefabs.NewImage(column.GameObject.Parent?.Parent);
        var frame = image.GameObject;
        image.Carry(Animation);
        frame.Scale = column.x2SpeedFrameScale * new Vector2(-side, 1);
        frame.Position = column.GameObject.Position
            + new Vector2(side * (config.rotation.Item_width / 2 + gap), -config.UI.view_ports.Height);
        SymbolAnimationBuilder.BuildFrameAnimation(image, Animation)?.Play(Seconds, 0, 1);
        frame.Destroy(Seconds);
    }
}
