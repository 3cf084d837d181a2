using System.Numerics;
using SkiaSharp;

namespace Rovav.Engine;

internal sealed partial class DrawList
{
    private const float PanelSeconds = .25f;

    /// <summary>Of what is worth keeping.</summary>
    private const float LeastOpacity = .1f;

    private readonly List<VanishedPanel> _vanished = [];

    /// <summary>A panel that is gone, as it was seen last.</summary>
    private sealed class VanishedPanel : Graphic
    {
        public readonly Dissolve Picture = new();

        protected internal override void Draw(SKCanvas canvas, SKSize size, float opacity) => Picture.Draw(canvas);
    }

    /// <summary>
    /// What has gone together with its shade fades as well. A panel that shrinks, flies or fades away by itself has
    /// nothing left to show by then.
    /// </summary>
    /// <param name="next">The shade that takes over, if another panel follows at once.</param>
    private void KeepPanel(Shade shade, Shade? next)
    {
        // A scene that is gone has taken its pictures along, and one that still fades shows the panel itself.
        if (_scene != _formerScene || Renderer.IsDissolving || Find(_formerLayers, shade) is not var (former, index))
        {
            return;
        }
        // The parts lie over the shade, as its children or else its siblings. What lay under it is no part of the panel.
        var above = _formerLayers.SkipWhile(layer => layer != former)
            .SelectMany(static layer => layer.Items)
            .Skip(index + 1);
        var parts = ListParts(above, shade.GameObject);
        if (parts.Items.Count == 0 && shade.GameObject.Parent is { IsVisible: false } owner)
        {
            parts = ListParts(above, owner);
        }
        if (parts.Items.Count == 0)
        {
            return;
        }
        var panel = new VanishedPanel();
        var list = new DrawList { _clips = _formerClips };
        list._layers.Add(parts);
        panel.Picture.Begin(PanelSeconds, canvas => list.Draw(canvas, default, new Place(1, 0)));
        _vanished.Add(panel);

        // Its place is the one over the shade.
        former.Items[index] = former.Items[index] with { Graphic = next ?? shade };
        former.Items.Insert(index + 1, new Item(
            panel, Matrix3x2.Identity, new Vector2(_screen.Width, _screen.Height), 1, NoClip));
    }

    /// <summary>Lists what is gone. What is still there may have moved elsewhere, also out of the screen.</summary>
    private static Layer ListParts(IEnumerable<Item> shown, GameObject owner)
    {
        var parts = new Layer();
        parts.Items.AddRange(shown.Where(
            item => item is { Opacity: > LeastOpacity, Graphic: not (Shade or VanishedPanel) }
                && !item.Graphic.GameObject.IsVisible
                && IsBelow(owner, item.Graphic.GameObject)));
        return parts;
    }

    /// <summary>Also tells it of objects that have been destroyed.</summary>
    private static bool IsBelow(GameObject owner, GameObject? at)
    {
        while (at is not null && !ReferenceEquals(at, owner))
        {
            at = at.Parent;
        }
        return at is not null;
    }

    /// <summary>To be called before the GPU goes, which has their pictures.</summary>
    public void ForgetPanels() => _vanished.ForEach(static panel => panel.Picture.Dispose());

    private void PutBackPanels()
    {
        foreach (var panel in _vanished)
        {
            if (panel.Picture.IsOver)
            {
                panel.Picture.Dispose();
            }
            else
            {
                PutBack(panel);
            }
        }
        _vanished.RemoveAll(static panel => panel.Picture.IsOver);
    }
}
