using System.Numerics;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>An animation of the machine that lies over a column while it turns faster.</summary>
public static class SpeedUpFrame
{
    private const float Seconds = 2;
    private const float LoopSeconds = .5f;

    /// <param name="layer">Holds the frame; its middle must be that of the reels.</param>
    public static void Show(ClassicRotationUnit column, string animation, GameObject? layer, float seconds = Seconds)
    {
        // A column's container stands one window above the middle.
        float window = ThemeConfigPool.GetCurrentConfig()!.UI.view_ports.Height;
        var holder = new GameObject("speed_up", layer)
        {
            Size = new Vector2(2 * column.GameObject.Size.X, window),
            Position = column.GameObject.Position - new Vector2(0, window),
        };

        // Streaks that fall through the frame must not show above and below the reels.
        holder.Add<RectMask>();
        var image = RovavPrefabs.NewImage(holder);
        image.Carry(animation);
        SymbolAnimationBuilder.BuildSymbolAnimation(image, animation, true)?.Play(LoopSeconds, 0, int.MaxValue);
        holder.Destroy(seconds);
    }
}
