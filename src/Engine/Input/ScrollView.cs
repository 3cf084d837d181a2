using System.Numerics;

namespace Rovav.Engine;

/// <summary>Moves its content by drag and wheel, with momentum, and springs back at the ends.</summary>
public class ScrollView : Component
{
    public event Action<Vector2>? Scrolled;

    public GameObject? Content { get; set; }

    public bool IsHorizontal { get; set; } = true;

    public bool IsVertical { get; set; } = true;

    public bool HasMomentum { get; set; } = true;

    /// <summary>0 at the left and the bottom, 1 at the right and the top.</summary>
    [Transient]
    public Vector2 NormalizedPosition { get; set; }

    protected void TellScroll() => Scrolled?.Invoke(NormalizedPosition);
}
