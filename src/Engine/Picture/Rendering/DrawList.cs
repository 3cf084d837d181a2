using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

/// <summary>
/// What is to be drawn, in order: one walk over the objects gathers it, a second step draws it. So a canvas with an
/// order of its own leaves its place among its siblings, yet keeps the matrix, opacity and masks of its ancestors.
/// The lists are kept from frame to frame.
/// </summary>
internal sealed class DrawList
{
    private const int NoClip = -1;

    /// <summary>Through a darker one nobody sees how often the rest moves.</summary>
    private const float DarkShade = .5f;

    private readonly List<Layer> _layers = [];
    private readonly List<Layer> _spareLayers = [];
    private readonly List<ClipArea> _clips = [];
    private readonly List<Sprite> _missing = [];
    private SKRect _screen;

    /// <summary>One graphic, placed.</summary>
    /// <param name="Matrix">From the rectangle (0, 0, width, height), y down, to pixels.</param>
    private readonly record struct Item(Graphic Graphic, Matrix3x2 Matrix, Vector2 Size, float Opacity, int Clip);

    /// <summary>A mask around graphics, inside another one.</summary>
    /// <param name="Shape">Whose picture clips; null for the rectangle.</param>
    /// <param name="Bounds">In pixels, those around it included.</param>
    private readonly record struct ClipArea(int Outer, Matrix3x2 Matrix, Vector2 Size, Graphic? Shape, SKRect Bounds);

    /// <summary>Of an item, in the order of drawing.</summary>
    private readonly record struct Place(int Layer, int Item);

    private sealed class Layer
    {
        public readonly List<Item> Items = [];
        public int Order;
        public int Index;
        public bool StillsBackdrop;
        public bool HidesBackdrop;
        public Canvas? Canvas;
    }

    /// <summary>What an object hands down to its children.</summary>
    private readonly record struct Surroundings(Matrix3x2 Matrix, Vector2 Size, Vector2 Pivot, float Opacity,
        int Clip, Layer Layer);

    /// <summary>In no order.</summary>
    public List<Shade> Shades { get; } = [];

    /// <summary>The pixels that the graphics cover, as far as they know their size.</summary>
    public SKRect Bounds { get; private set; }

    public void Clear(SKRect screen)
    {
        _screen = screen;
        Bounds = SKRect.Empty;
        _clips.Clear();
        Shades.Clear();
        foreach (var layer in _layers)
        {
            layer.Items.Clear();
            _spareLayers.Add(layer);
        }
        _layers.Clear();
    }

    /// <param name="matrix">From the root's units, y down, to pixels.</param>
    public void Add(GameObject root, Matrix3x2 matrix, Vector2 canvasSize) =>
        AddPlaced(root, new Surroundings(matrix, canvasSize, default, 1, NoClip, OpenLayer(0)), isRoot: true);

    /// <summary>Adds an object as if its pivot were in the origin and its parent weren't there.</summary>
    public void AddUnplaced(GameObject target, Matrix3x2 matrix, Vector2 size) =>
        AddContent(target, new Surroundings(matrix, size, target.Pivot, 1, NoClip, OpenLayer(0)));

    private Layer OpenLayer(int order)
    {
        Layer layer;
        if (_spareLayers.Count > 0)
        {
            layer = _spareLayers[^1];
            _spareLayers.RemoveAt(_spareLayers.Count - 1);
        }
        else
        {
            layer = new Layer();
        }
        layer.Order = order;
        layer.Index = _layers.Count;
        layer.StillsBackdrop = layer.HidesBackdrop = false;
        layer.Canvas = null;
        _layers.Add(layer);
        return layer;
    }

    private void AddPlaced(GameObject target, in Surroundings outer, bool isRoot = false)
    {
        var anchorMin = target.AnchorMin;
        var span = target.AnchorMax - anchorMin;
        var size = target.SizeDelta + span * outer.Size;
        var position = target.AnchoredPosition;
        if (!isRoot)
        {
            position += (anchorMin + span * target.Pivot - outer.Pivot) * outer.Size;
        }
        var scale = target.Scale;
        if (scale.X == 0 || scale.Y == 0)
        {
            return;
        }
        var matrix = Matrix3x2.CreateScale(scale);
        if (target.Rotation != 0)
        {
            matrix *= Matrix3x2.CreateRotation(-target.Rotation * MathF.PI / 180);
        }
        matrix.Translation = position with { Y = -position.Y };
        AddContent(target, outer with { Matrix = matrix * outer.Matrix, Size = size, Pivot = target.Pivot });
    }

    /// <param name="place">The object's own matrix and size, and what its ancestors hand down.</param>
    private void AddContent(GameObject target, Surroundings place)
    {
        var corner = Matrix3x2.CreateTranslation(-place.Size.X * place.Pivot.X, -place.Size.Y * (1 - place.Pivot.Y))
            * place.Matrix;
        Mask? mask = null;
        RectMask? rectMask = null;
        PanelHost? host = null;
        Graphic? first = null;
        var components = target.Components;
        for (int index = 0; index < components.Count; index++)
        {
            var component = components[index];
            if (!component.Enabled)
            {
                continue;
            }
            switch (component)
            {
                case Graphic graphic:
                    first ??= graphic;
                    break;
                case CanvasGroup group:
                    place = place with { Opacity = place.Opacity * Math.Clamp(group.Alpha, 0, 1) };
                    break;
                case Canvas canvas when canvas.OwnOrder || target.Parent is null:
                    place = place with { Layer = OpenLayer(canvas.SortingOrder) };
                    place.Layer.StillsBackdrop = canvas.StillsBackdrop;
                    place.Layer.HidesBackdrop = canvas.HidesBackdrop;
                    place.Layer.Canvas = canvas;
                    break;
                case Mask found:
                    mask = found;
                    break;
                case RectMask found:
                    rectMask = found;
                    break;
                case PanelHost found:
                    host = found;
                    host.BeginFrame();
                    break;
            }
        }
        if (place.Opacity <= 0)
        {
            return;
        }
        if (first is not null && mask is not { ShowsPicture: false })
        {
            for (int index = 0; index < components.Count; index++)
            {
                if (components[index] is Graphic { Enabled: true } graphic)
                {
                    AddGraphic(graphic, corner, place);
                }
            }
        }
        if (target.Children.Count == 0)
        {
            return;
        }
        if (mask is not null || rectMask is not null)
        {
            var shape = mask is null || first is Image { ShownSprite: null } ? null : first;
            var bounds = Intersect(Map(corner, SKRect.Create(place.Size.X, place.Size.Y)), BoundsOf(place.Clip));
            _clips.Add(new ClipArea(place.Clip, corner, place.Size, shape, bounds));
            place = place with { Clip = _clips.Count - 1 };
        }
        var children = target.Children;
        for (int index = 0; index < children.Count; index++)
        {
            if (children[index].Active && host?.HoldsBack(children[index]) != true)
            {
                AddPlaced(children[index], place);
            }
        }
    }

    private void AddGraphic(Graphic graphic, in Matrix3x2 matrix, in Surroundings place)
    {
        float opacity = place.Opacity * Math.Clamp(graphic.RenderAlpha, 0, 1);
        // A shade that has been made clear at once still fades.
        if (opacity <= 0 && graphic is not Shade { Darkness: > 0 })
        {
            return;
        }
        if (graphic.GetBounds(place.Size) is { } bounds)
        {
            bounds = Intersect(Map(matrix, bounds), BoundsOf(place.Clip));
            if (bounds.IsEmpty)
            {
                return;
            }
            var all = Bounds;
            all.Union(bounds);
            Bounds = Bounds.IsEmpty ? bounds : all;
            if (graphic is Shade shade)
            {
                shade.WantedDarkness = opacity * Math.Clamp(shade.Color.A, 0, 1);
                shade.IsWide = bounds.Width > _screen.Width / 2;
                Shades.Add(shade);
            }
        }
        place.Layer.Items.Add(new Item(graphic, matrix, place.Size, opacity, place.Clip));
    }

    /// <param name="step">The most that any may grow darker or lighter.</param>
    public void SoftenShades(float step)
    {
        foreach (var shade in Shades)
        {
            shade.Darkness = Math.Clamp(shade.WantedDarkness, shade.Darkness - step, shade.Darkness + step);
        }
    }

    /// <param name="fading">What is gone, but still fades.</param>
    /// <param name="backdrop">Keeps what lies behind a popup; without one, all is drawn.</param>
    public void Draw(SKCanvas canvas, Dissolve? fading = null, Backdrop? backdrop = null)
    {
        Sort();
        var seen = FindFirstSeen();
        DecodeMissing(seen.Layer);
        var (first, front) = backdrop is null ? (seen, null) : FindFirstMoving(seen);
        if (first != seen)
        {
            if (backdrop!.Renew(canvas, front) is { } behind)
            {
                Draw(behind, seen, first);
            }
            var cover = fading?.IsShown == true ? default : FindShade(first);
            backdrop.Show(canvas, cover);
            first = cover.Alpha == 0 ? first : first with { Item = first.Item + 1 };
        }
        else
        {
            backdrop?.Forget();
        }
        var end = new Place(_layers.Count, 0);
        if (fading is not null)
        {
            var over = fading.Next is { } next && Find(next) is { } place ? place : end;
            Draw(canvas, first, over);
            fading.Draw(canvas);
            first = (over.Layer, over.Item).CompareTo((first.Layer, first.Item)) > 0 ? over : first;
        }
        Draw(canvas, first, end);
    }

    /// <summary>Keeps only a shade and, of what lay over it, what is gone as well.</summary>
    /// <returns>The first thing over them that is still there.</returns>
    public Graphic? KeepGone(Shade shade)
    {
        bool isOver = false;
        Graphic? next = null;
        foreach (var layer in _layers)
        {
            layer.Items.RemoveAll(item =>
            {
                if (ReferenceEquals(item.Graphic, shade))
                {
                    isOver = true;
                    return false;
                }
                bool isThere = item.Graphic.GameObject.IsVisible;
                next ??= isOver && isThere ? item.Graphic : null;
                return isThere || !isOver;
            });
        }
        return next;
    }

    /// <summary>The topmost canvas that hides all behind it.</summary>
    public Canvas? FindCover()
    {
        Sort();
        int index = _layers.FindLastIndex(static layer => layer.HidesBackdrop);
        return index < 0 ? null : _layers[index].Canvas;
    }

    private void Sort() => _layers.Sort(static (left, right) =>
        left.Order != right.Order ? left.Order.CompareTo(right.Order) : left.Index.CompareTo(right.Index));

    /// <param name="canvas">May have been destroyed since. None is always there.</param>
    public bool Holds(Canvas? canvas)
    {
        foreach (var layer in _layers)
        {
            if (ReferenceEquals(layer.Canvas, canvas))
            {
                return true;
            }
        }
        return canvas is null;
    }

    private Place? Find(Graphic graphic)
    {
        for (int layer = 0; layer < _layers.Count; layer++)
        {
            int index = _layers[layer].Items.FindIndex(item => ReferenceEquals(item.Graphic, graphic));
            if (index >= 0)
            {
                return new Place(layer, index);
            }
        }
        return null;
    }

    /// <summary>What lies behind an opaque picture as large as the screen needn't be drawn.</summary>
    private Place FindFirstSeen()
    {
        var start = new Place(Math.Max(0, _layers.FindLastIndex(static layer => layer.HidesBackdrop)), 0);
        return FindLastCover(start, static (image, opacity) => image.GetOpacity(opacity) >= 1
            && image is { Kind: ImageKind.Simple, KeepAspect: false }
            && image.ShownSprite is null or { Coverage.IsOpaque: true }) ?? start;
    }

    /// <summary>Behind the topmost canvas that says so, or dark shade, the rest moves in fewer frames.</summary>
    /// <returns>Also which canvas or shade that is.</returns>
    private (Place First, Component? Front) FindFirstMoving(Place seen)
    {
        int stilling = _layers.FindLastIndex(static layer => layer.StillsBackdrop);
        var shade = FindLastCover(
            seen, static (image, opacity) => image.ShownSprite is null && image.GetOpacity(opacity) >= DarkShade);
        if (stilling > seen.Layer && !(shade?.Layer > stilling))
        {
            return (new Place(stilling, 0), _layers[stilling].Canvas);
        }
        return shade is { } place && place != seen
            ? (place, _layers[place.Layer].Items[place.Item].Graphic)
            : (seen, null);
    }

    /// <summary>The last picture that covers the whole screen and is like the one that is looked for.</summary>
    private Place? FindLastCover(Place from, Func<Image, float, bool> isWanted)
    {
        for (int layer = _layers.Count - 1; layer >= from.Layer; layer--)
        {
            var items = _layers[layer].Items;
            for (int index = items.Count - 1; index >= (layer == from.Layer ? from.Item : 0); index--)
            {
                if (AsCover(items[index]) is { } image && isWanted(image, items[index].Opacity))
                {
                    return new Place(layer, index);
                }
            }
        }
        return null;
    }

    /// <returns>The colour of a shade that is drawn first there; clear if there is none.</returns>
    private SKColor FindShade(Place place)
    {
        var items = _layers[place.Layer].Items;
        return place.Item < items.Count && AsCover(items[place.Item]) is { ShownSprite: null } shade
            ? (shade.Color with { A = shade.GetOpacity(items[place.Item].Opacity) }).ToSkia()
            : SKColor.Empty;
    }

    /// <returns>The item's picture if it covers the whole screen and is drawn plainly.</returns>
    private Image? AsCover(in Item item) =>
        item is { Clip: NoClip, Graphic: Image { Material: null, Coloring: null } image } && FillsScreen(item) ? image : null;

    private bool FillsScreen(in Item item)
    {
        const float tolerance = .01f;
        var area = Map(item.Matrix, SKRect.Create(item.Size.X, item.Size.Y));
        area.Inflate(tolerance, tolerance);
        return item.Matrix is { M12: 0, M21: 0 } && area.Contains(_screen);
    }

    /// <summary>
    /// A new screen brings many pictures at once; all cores together decode them in a fraction of the time.
    /// </summary>
    private void DecodeMissing(int firstLayer)
    {
        // What a screen hides stays on the GPU, since it is seen again in the frame in which that screen closes.
        ListMissing(0, firstLayer);
        _missing.Clear();
        ListMissing(firstLayer, _layers.Count);
        _missing.RemoveAll(static sprite => sprite.IsDecoded);
        if (_missing.Count > 1)
        {
            Parallel.ForEach(_missing, static sprite => sprite.LoadAhead());
        }
        _missing.Clear();
    }

    private void ListMissing(int firstLayer, int endLayer)
    {
        for (int index = firstLayer; index < endLayer; index++)
        {
            foreach (var item in _layers[index].Items)
            {
                item.Graphic.ListMissing(_missing);
            }
        }
    }

    private void Draw(SKCanvas canvas, Place first, Place end)
    {
        var start = canvas.TotalMatrix;
        int clip = NoClip;
        canvas.Save();
        int saves = canvas.SaveCount;
        for (int layer = first.Layer; layer < _layers.Count && layer <= end.Layer; layer++)
        {
            var items = _layers[layer].Items;
            int endItem = layer == end.Layer ? end.Item : items.Count;
            for (int index = layer == first.Layer ? first.Item : 0; index < endItem; index++)
            {
                var item = items[index];
                if (item.Clip != clip)
                {
                    ChangeClip(canvas, start, clip, item.Clip);
                    clip = item.Clip;
                    saves = canvas.SaveCount;
                }
                canvas.SetMatrix(ToSkia(item.Matrix, start));
                try
                {
                    MaterialEffects.Draw(canvas, item.Graphic, new SKSize(item.Size.X, item.Size.Y), item.Opacity);
                }
                catch (Exception error)
                {
                    canvas.RestoreToCount(saves);
                    Log.Error(error, item.Graphic);
                }
            }
        }
        ChangeClip(canvas, start, clip, NoClip);
        canvas.Restore();
    }

    /// <summary>Leaves the masks that no longer hold and enters the new ones.</summary>
    private void ChangeClip(SKCanvas canvas, in SKMatrix start, int from, int to)
    {
        // A mask always stands behind the ones around it in the list.
        int shared = to;
        int left = from;
        while (shared != left)
        {
            if (left > shared)
            {
                Leave(canvas, start, _clips[left]);
                left = _clips[left].Outer;
            }
            else
            {
                shared = _clips[shared].Outer;
            }
        }
        EnterDownTo(canvas, start, shared, to);
    }

    private void EnterDownTo(SKCanvas canvas, in SKMatrix start, int from, int to)
    {
        if (from == to)
        {
            return;
        }
        var clip = _clips[to];
        EnterDownTo(canvas, start, from, clip.Outer);
        canvas.Save();
        canvas.SetMatrix(ToSkia(clip.Matrix, start));
        // Soft edges cost time for each pixel within, so only turned masks have them.
        bool isTurned = clip.Matrix.M12 != 0 || clip.Matrix.M21 != 0;
        canvas.ClipRect(SKRect.Create(clip.Size.X, clip.Size.Y), antialias: isTurned);
        if (clip.Shape is not null)
        {
            canvas.SaveLayer();
        }
    }

    private static void Leave(SKCanvas canvas, in SKMatrix start, in ClipArea clip)
    {
        if (clip.Shape is not null)
        {
            canvas.SetMatrix(ToSkia(clip.Matrix, start));
            canvas.SaveLayer(Paints.KeepInside);
            clip.Shape.DrawShape(canvas, new SKSize(clip.Size.X, clip.Size.Y));
            canvas.Restore();
            canvas.Restore();
        }
        canvas.Restore();
    }

    private SKRect BoundsOf(int clip) => clip == NoClip ? _screen : _clips[clip].Bounds;

    private static SKRect Intersect(in SKRect left, in SKRect right)
    {
        var both = new SKRect(
            Math.Max(left.Left, right.Left),
            Math.Max(left.Top, right.Top),
            Math.Min(left.Right, right.Right),
            Math.Min(left.Bottom, right.Bottom));
        return both.Left < both.Right && both.Top < both.Bottom ? both : SKRect.Empty;
    }

    private static SKRect Map(in Matrix3x2 matrix, in SKRect rect)
    {
        var middle = Vector2.Transform(new Vector2(rect.MidX, rect.MidY), matrix);
        float width = (Math.Abs(matrix.M11) * rect.Width + Math.Abs(matrix.M21) * rect.Height) / 2;
        float height = (Math.Abs(matrix.M12) * rect.Width + Math.Abs(matrix.M22) * rect.Height) / 2;
        return new SKRect(middle.X - width, middle.Y - height, middle.X + width, middle.Y + height);
    }

    private static SKMatrix ToSkia(in Matrix3x2 matrix, in SKMatrix start)
    {
        var own = new SKMatrix(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);
        return start.IsIdentity ? own : start.PreConcat(own);
    }
}
