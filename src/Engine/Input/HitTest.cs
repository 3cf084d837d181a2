using System.Numerics;

namespace Rovav.Engine;

/// <summary>
/// Finds the touchable graphic that is drawn on top at a place. Masks cut off what they hide, groups may let touches
/// through, and what lies on a canvas with its own order counts only with a <see cref="TouchLayer"/>.
/// </summary>
internal sealed class HitTest
{
    private GameObject? _top;
    private Layer _topLayer = new(int.MinValue, 0, true);
    private int _layerCount;
    private Vector2 _place;

    /// <param name="Number">Layers of the same order are drawn as they come.</param>
    private readonly record struct Layer(int Order, int Number, bool CatchesTouches)
    {
        public bool IsBelow(Layer other) => Order != other.Order ? Order < other.Order : Number < other.Number;
    }

    /// <param name="position">In root canvas units.</param>
    public static GameObject? Find(Vector2 position)
    {
        var test = new HitTest { _place = position };
        foreach (var root in Scenes.AllRoots)
        {
            test.Visit(root, position, new Layer(0, ++test._layerCount, true), isCutOff: false);
        }
        return test._top;
    }

    private void Visit(GameObject at, Vector2 pointInParent, Layer layer, bool isCutOff)
    {
        if (!at.IsVisible || !Matrix3x2.Invert(at.LocalMatrix, out var inverse))
        {
            return;
        }
        bool isMask = false;
        bool isTouchable = false;
        bool isLetThrough = false;
        for (int index = 0; index < at.Components.Count; index++)
        {
            var component = at.Components[index];
            if (!component.IsActiveAndEnabled)
            {
                continue;
            }
            switch (component)
            {
                case CanvasGroup { CatchesTouches: false }:
                    return;
                case Canvas canvas when canvas.OwnOrder || at.Parent is null:
                    bool catches = at.Parent is null || at.Get<TouchLayer>() is not null;
                    layer = new Layer(canvas.SortingOrder, ++_layerCount, catches);
                    break;
                case Mask or RectMask:
                    isMask = true;
                    break;
                case ITouchFilter filter when !filter.CatchesTouch(_place):
                    isLetThrough = true;
                    break;
                case Graphic { IsTouchable: true } and not Particles:
                    isTouchable = true;
                    break;
            }
        }
        var point = Vector2.Transform(pointInParent, inverse);
        var corner = point + at.Size * at.Pivot;
        bool isInside = corner.X >= 0 && corner.Y >= 0 && corner.X <= at.Size.X && corner.Y <= at.Size.Y;
        if (isTouchable && !isLetThrough && isInside && !isCutOff && layer.CatchesTouches && !layer.IsBelow(_topLayer))
        {
            (_top, _topLayer) = (at, layer);
        }
        isCutOff |= isMask && !isInside;
        for (int index = 0; index < at.Children.Count; index++)
        {
            Visit(at.Children[index], point, layer, isCutOff);
        }
    }
}
