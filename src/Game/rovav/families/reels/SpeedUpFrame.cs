using System.Numerics;
using Rovav.Engine;

namespace VELKRovav;

/// <summary>An animation of the machine that lies over a column while it turns faster.</summary>
public static class SpeedUpFrame
{
    private const float Seconds = 2;
    private const float LoopSeconds = .5f;

    /// <param name="layer">Holds the frame; its middle must be that of the reels.</param>
    public static void Show(ClassicRotationUnit column, string animation, GameObject? layer)
    {
        var image = RovavPrefabs.NewImage(layer);
        image.Carry(animation);

        // A column's container stands one window above the middle.
        float window = ThemeConfigPool.GetCurrentConfig()!.UI.view_ports.Height;
        image.GameObject.Position = column.GameObject.Position - new Vector2(0, window);
        SymbolAnimationBuilder.BuildSymbolAnimation(image, animation, true)?.Play(LoopSeconds, 0, int.MaxValue);
        image.GameObject.Destroy(Seconds);
    }
}
