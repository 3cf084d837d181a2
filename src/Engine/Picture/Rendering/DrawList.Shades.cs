using SkiaSharp;

namespace Rovav.Engine;

internal sealed partial class DrawList
{
    /// <summary>In which a shade would grow black. Most stop at three quarters of that.</summary>
    private const double ShadeSeconds = .4;

    /// <summary>Those that are shown, and those that are gone but haven't faded yet.</summary>
    private readonly List<Shade> _shades = [];
    private double _softenedAt;

    private void AddShade(Shade shade, float opacity)
    {
        shade.WantedDarkness = opacity * Math.Clamp(shade.Color.A, 0, 1);
        if (!_shades.Contains(shade))
        {
            _shades.Add(shade);
        }
    }

    /// <summary>
    /// Lets no shade grow darker or lighter at once. One that is gone hands its darkness on to a new one, or else stays
    /// until it has faded.
    /// </summary>
    private void SoftenShades()
    {
        double seconds = Time.RealNow - _softenedAt;
        float step = seconds is >= 0 and < ShadeSeconds ? (float)(seconds / ShadeSeconds) : 1;
        _softenedAt = Time.RealNow;
        _shades.RemoveAll(static shade => shade is { WantedDarkness: 0, Darkness: 0 });
        foreach (var shade in _shades)
        {
            if (shade.WantedDarkness == 0)
            {
                var next = HasShrunk(shade)
                    ? null
                    : _shades.Find(static other => other is { WantedDarkness: > 0, Darkness: 0 });
                if (step < 1)
                {
                    KeepPanel(shade, next);
                }
                if (next is null)
                {
                    PutBack(shade);
                }
                else
                {
                    (next.Darkness, shade.Darkness) = (shade.Darkness, 0);
                }
            }
            shade.Darkness = Math.Clamp(shade.WantedDarkness, shade.Darkness - step, shade.Darkness + step);
            shade.WantedDarkness = 0;
        }
        PutBackPanels();
    }

    /// <summary>One that has shrunk away with its panel has no darkness to hand on: the screen is light again.</summary>
    private bool HasShrunk(Shade shade)
    {
        if (Find(_formerLayers, shade) is not var (layer, index))
        {
            return false;
        }
        var item = layer.Items[index];
        return Map(item.Matrix, SKRect.Create(item.Size.X, item.Size.Y)).Width < _screen.Width / 2;
    }

    /// <summary>
    /// Draws a shade, or a panel, that is gone in its old place: over what lay just below it, or else under the next thing
    /// above it that is still there, such as the curtain behind which the scene has changed. Without either it lies on top
    /// of its order.
    /// </summary>
    private void PutBack(Graphic gone)
    {
        if (Find(_formerLayers, gone) is not var (former, index))
        {
            return;
        }
        var item = former.Items[index] with { Clip = NoClip };
        for (int neighbour = Math.Max(0, index - 1); neighbour < former.Items.Count; neighbour++)
        {
            if (Find(_layers, former.Items[neighbour].Graphic) is var (layer, place) && layer.Order == former.Order)
            {
                layer.Items.Insert(neighbour < index ? place + 1 : place, item);
                return;
            }
        }
        OpenLayer(former.Order).Items.Add(item);
    }

    private static (Layer Layer, int Index)? Find(List<Layer> layers, Graphic graphic)
    {
        foreach (var layer in layers)
        {
            int index = layer.Items.FindIndex(item => ReferenceEquals(item.Graphic, graphic));
            if (index >= 0)
            {
                return (layer, index);
            }
        }
        return null;
    }
}
