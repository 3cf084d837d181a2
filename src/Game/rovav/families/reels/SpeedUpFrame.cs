using System.Numerics;

namespace VELKRovav;

/// <summary>An animation or particles of the machine that lie over a column while it turns faster.</summary>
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

    /// <param name="effect">Key of a template with particles.</param>
    /// <param name="lift">How far its middle lies above that of the reels.</param>
    public static void ShowParticles(ClassicRotationUnit column, string effect, float lift = 0, float seconds = Seconds)
    {
        float window = ThemeConfigPool.GetCurrentConfig()!.UI.view_ports.Height;
        var place = column.GameObject.Position + new Vector2(0, lift - window);
        if (column.GameObject.Parent?.Parent is { } plane
            && ParticleManager.AddParticle(effect, plane, place, isLocal: true) is { } light)
        {
            light.Play();
            light.GameObject.Destroy(seconds);
        }
    }
}
