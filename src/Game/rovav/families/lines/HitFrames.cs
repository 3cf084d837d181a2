using System.Numerics;

namespace VELKRovav;

/// <summary>
/// Frames around winning symbols, in a layer of their own. Each is made once and then shown or hidden.
/// </summary>
public sealed class HitFrames
{
    private readonly Dictionary<ItemImage, CanvasGroup?> hit_line_map = [];
    private readonly Func<GameObject, GameObject?> _create;

    /// <param name="create">Makes one frame in the layer that it is given.</param>
    public HitFrames(GameObject parent, Func<GameObject, GameObject?> create)
    {
        _create = create;
        Layer = new GameObject("HitLineFrame", parent);
    }

    public GameObject Layer { get; }

    /// <param name="animation">Frames or a figure of the machine.</param>
    /// <param name="seconds">Of one loop.</param>
    public static HitFrames OfAnimation(GameObject parent, string animation, float seconds = 1, float scale = 1) =>
        new(parent, layer =>
        {
            var image = RovavPrefabs.NewImage(layer);
            image.Carry(animation);
            image.GameObject.Scale = new Vector2(scale);
            SymbolAnimationBuilder.BuildSymbolAnimation(image, animation, true)?.Play(seconds, 0, int.MaxValue);
            return image.GameObject;
        });

    /// <param name="effect">Key of a template with particles.</param>
    public static HitFrames OfParticles(GameObject parent, string effect) =>
        new(parent, layer => ParticleManager.AddParticle(effect, layer)?.GameObject);

    public void CreateHitLineFrameAnimation(ItemImage symbol)
    {
        if (!hit_line_map.TryGetValue(symbol, out var frame))
        {
            hit_line_map[symbol] = frame = _create(Layer)?.GetOrAdd<CanvasGroup>();
        }
        if (frame != null)
        {
            frame.GameObject.WorldPosition = symbol.Image.GameObject.WorldPosition;
            frame.Alpha = 1;
            frame.Get<ParticleEffect>()?.Play();
        }
    }

    /// <summary>They are only hidden: a later line may need them again.</summary>
    public void DestroyHitLineFrame()
    {
        foreach (var frame in hit_line_map.Values)
        {
            frame.OrNull()?.Alpha = 0;
        }
    }

    public void Destroy() => Layer.Destroy();
}
