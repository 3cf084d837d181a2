using System.Numerics;

namespace Rovav.Engine;

/// <summary>
/// A share of a way, shown by a fill and a handle; the player drags it unless it only shows progress.
/// </summary>
public class Slider : Control, IPointerDown, IDrag
{
    private float _min;
    private float _max = 1;
    private float _value;
    private GameObject? _fill;
    private GameObject? _handle;
    private bool _isVertical;

    public event Action<float>? Changed;

    public float Min
    {
        get => _min;
        set
        {
            _min = value;
            Show();
        }
    }

    public float Max
    {
        get => _max;
        set
        {
            _max = value;
            Show();
        }
    }

    /// <summary>From the bottom to the top instead of left to right.</summary>
    public bool IsVertical
    {
        get => _isVertical;
        set
        {
            _isVertical = value;
            Show();
        }
    }

    /// <summary>Only whole numbers.</summary>
    public bool IsWhole { get; set; }

    /// <summary>Stretched to the value's share; an image of the filled kind is filled instead.</summary>
    public GameObject? Fill
    {
        get => _fill;
        set
        {
            _fill = value;
            Show();
        }
    }

    public GameObject? Handle
    {
        get => _handle;
        set
        {
            _handle = value;
            Show();
        }
    }

    public float Value
    {
        get => _value;
        set
        {
            // While both limits are being changed the lower one may be above the other.
            value = Math.Clamp(IsWhole ? MathF.Round(value) : value, Math.Min(Min, Max), Math.Max(Min, Max));
            if (_value != value)
            {
                _value = value;
                Show();
                Guard.Tell(Changed, value, this);
            }
        }
    }

    /// <summary>0 to 1, whatever the limits.</summary>
    [Transient]
    public float Share
    {
        get => Max == Min ? 0 : Math.Clamp((Value - Min) / (Max - Min), 0, 1);
        set => Value = Min + value * (Max - Min);
    }

    public void OnPointerDown(PointerEvent pointer) => Follow(pointer);

    public void OnDrag(PointerEvent pointer) => Follow(pointer);

    private void Follow(PointerEvent pointer)
    {
        if (!Responds)
        {
            return;
        }
        // The handle moves along its parent, which may be narrower than the whole control.
        var track = _handle?.Parent ?? _fill?.Parent ?? GameObject;
        var place = (track.ToLocal(pointer.Position) + track.Size * track.Pivot) / track.Size;
        Share = Math.Clamp(IsVertical ? place.Y : place.X, 0, 1);
    }

    private void Show()
    {
        float share = Share;
        if (_fill.OrNull() is { } fill)
        {
            if (fill.Get<Image>() is { Kind: ImageKind.Filled } image)
            {
                image.FillAmount = share;
            }
            else
            {
                fill.AnchorMax = IsVertical ? fill.AnchorMax with { Y = share } : fill.AnchorMax with { X = share };
            }
        }
        if (_handle.OrNull() is { } handle)
        {
            var along = IsVertical ? Vector2.UnitY : Vector2.UnitX;
            handle.AnchorMin = handle.AnchorMin * (Vector2.One - along) + along * share;
            handle.AnchorMax = handle.AnchorMax * (Vector2.One - along) + along * share;
        }
    }
}
