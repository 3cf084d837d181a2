using Rovav.Engine;

namespace VELKRovav;

/// <summary>Animated frames around winning symbols. Each is made once and then shown or hidden.</summary>
internal sealed class HitFrames
{
    /// <summary>Above lifted symbols, below the panels.</summary>
    private const int Order = 11;

    private readonly Dictionary<ItemImage, CanvasGroup> hit_line_map = [];
    private readonly GameObject _holder;
    private readonly string _animation;

    /// <param name="animation">Frames or a figure of the machine.</param>
    public HitFrames(GameObject parent, string animation)
    {
        _animation = animation;
        _holder = new GameObject("HitLineFrame", parent);
        _holder.SetAsLastSibling();
        UGUIOrder.AddUGUIOrder(_holder).SetOrder(Order);
    }

    public void CreateHitLineFrameAnimation(ItemImage symbol)
    {
        if (!hit_line_map.TryGetValue(symbol, out var frame))
        {
            hit_line_map[symbol] = frame = Create(symbol);
        }
        frame.Alpha = 1;
    }

    /// <summary>They are only hidden: a later line may need them again.</summary>
    public void DestroyHitLineFrame()
    {
        foreach (var frame in hit_line_map.Values)
        {
            frame.Alpha = 0;
        }
    }

    public void Destroy() => _holder.Destroy();

    private CanvasGroup Create(ItemImage symbol)
    {
        var image = RovavPrefabs.NewImage(_holder);
        image.Carry(_animation);
        image.GameObject.WorldPosition = symbol.Image.GameObject.WorldPosition;
        SymbolAnimationBuilder.BuildSymbolAnimation(image, _animation, true)?.Play(1, 0, int.MaxValue);
        return image.GameObject.GetOrAdd<CanvasGroup>();
    }
}
