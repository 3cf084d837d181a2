namespace Rovav.Engine;

internal sealed partial class DrawList
{
    /// <summary>In which a shade would grow black. Most stop at three quarters of that.</summary>
    private const double ShadeSeconds = .4;

    private readonly List<DrawnShade> _shades = [];
    private readonly List<DrawnShade> _formerShades = [];
    private readonly List<Graphic> _formerlyAbove = [];
    private double _softenedAt;

    /// <param name="Index">Among the layer's items.</param>
    /// <param name="Below">What the same layer draws just before it.</param>
    /// <param name="Darkness">What it was drawn with, whatever its colour is now.</param>
    /// <param name="Above">Where <see cref="_formerlyAbove"/> tells what lay over it in the last frame.</param>
    private readonly record struct DrawnShade(
        Item Item, Layer Layer, int Index, int Order, Graphic? Below, float Darkness = 0, Range Above = default)
    {
        public float WantedDarkness => Item.Opacity * Math.Clamp(Item.Graphic.Color.A, 0, 1);

        public DrawnShade WithDarkness(float darkness) => this with
        {
            Item = Item with { Opacity = darkness / Math.Clamp(((Shade)Item.Graphic).Tint.A, Shade.FaintestColor, 1) },
            Darkness = darkness,
        };
    }

    private void ForgetShades()
    {
        _formerShades.Clear();
        _formerlyAbove.Clear();
        foreach (var shade in _shades)
        {
            int start = _formerlyAbove.Count;
            if (Find(shade.Item.Graphic, shade.Order) is var (layer, index))
            {
                for (index++; index < layer.Items.Count; index++)
                {
                    _formerlyAbove.Add(layer.Items[index].Graphic);
                }
            }
            _formerShades.Add(shade with { Above = start.._formerlyAbove.Count });
        }
        _shades.Clear();
    }

    /// <param name="layer">Whose last item it is.</param>
    private void AddShade(Shade shade, Layer layer)
    {
        shade.RefreshTint();
        int index = layer.Items.Count - 1;
        _shades.Add(new DrawnShade(
            layer.Items[index], layer, index, layer.Order, index > 0 ? layer.Items[index - 1].Graphic : null));
    }

    /// <summary>
    /// Lets no shade grow darker or lighter at once. One that is gone stays until it has faded, or until another one
    /// takes over its darkness.
    /// </summary>
    private void SoftenShades()
    {
        double seconds = Time.RealNow - _softenedAt;
        float step = seconds is >= 0 and < ShadeSeconds ? (float)(seconds / ShadeSeconds) : 1;
        _softenedAt = Time.RealNow;
        for (int index = 0; index < _shades.Count; index++)
        {
            var shade = _shades[index];
            float former = TakeFormerDarkness(shade.Item.Graphic);
            shade = shade.WithDarkness(Math.Clamp(shade.WantedDarkness, former - step, former + step));
            shade.Layer.Items[shade.Index] = shade.Item;
            _shades[index] = shade;
        }
        foreach (var gone in _formerShades)
        {
            if (gone.Item.Clip == NoClip && gone.Darkness > step)
            {
                Keep(gone.WithDarkness(gone.Darkness - step));
            }
        }
    }

    /// <summary>
    /// That of the same shade in the last frame, or of one that has gone since, unless the new one is still too clear to
    /// take it over.
    /// </summary>
    private float TakeFormerDarkness(Graphic shade)
    {
        int former = IndexOf(_formerShades, shade);
        for (int index = 0; former < 0 && shade.Color.A >= Shade.FaintestColor && index < _formerShades.Count; index++)
        {
            if (IndexOf(_shades, _formerShades[index].Item.Graphic) < 0)
            {
                former = index;
            }
        }
        if (former < 0)
        {
            return 0;
        }
        float darkness = _formerShades[former].Darkness;
        _formerShades.RemoveAt(former);
        return darkness;
    }

    /// <summary>
    /// Draws a shade that is gone in its old place: over what lay below it, or else under what lay above it, such as the
    /// curtain behind which the scene has changed. If all of that is gone as well, it lies on top of its layer.
    /// </summary>
    private void Keep(in DrawnShade gone)
    {
        _shades.Add(gone);
        if (Find(gone.Below, gone.Order) is var (ground, below))
        {
            ground.Items.Insert(below + 1, gone.Item);
            return;
        }
        for (int index = gone.Above.Start.Value; index < gone.Above.End.Value; index++)
        {
            if (Find(_formerlyAbove[index], gone.Order) is var (cover, above))
            {
                cover.Items.Insert(above, gone.Item);
                return;
            }
        }
        Layer? top = null;
        foreach (var layer in _layers)
        {
            top = layer.Order <= gone.Order ? layer : top;
        }
        top?.Items.Add(gone.Item);
    }

    /// <summary>The place of a graphic among the layers of an order.</summary>
    private (Layer Layer, int Index)? Find(Graphic? graphic, int order)
    {
        foreach (var layer in _layers)
        {
            int index = layer.Order == order ? IndexOf(layer, graphic) : -1;
            if (index >= 0)
            {
                return (layer, index);
            }
        }
        return null;
    }

    private static int IndexOf(List<DrawnShade> shades, Graphic graphic)
    {
        for (int index = 0; index < shades.Count; index++)
        {
            if (ReferenceEquals(shades[index].Item.Graphic, graphic))
            {
                return index;
            }
        }
        return -1;
    }

    private static int IndexOf(Layer layer, Graphic? graphic)
    {
        for (int index = 0; index < layer.Items.Count; index++)
        {
            if (ReferenceEquals(layer.Items[index].Graphic, graphic))
            {
                return index;
            }
        }
        return -1;
    }
}
