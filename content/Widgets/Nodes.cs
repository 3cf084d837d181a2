using System.Numerics;
using Rovav.Engine;

namespace Rovav.Content.Widgets;

/// <summary>
/// Builds trees of objects for templates, in words that read from the outside in:
/// <c>Node("panel", 400, 200).With(Picture("icon", coin).At(-150, 0), Node("slot"))</c>.
/// Places are canvas units from the parent's middle, y up.
/// </summary>
public static class Nodes
{
    /// <summary>Hidden, so that components sleep while a template is built.</summary>
    private static readonly GameObject Workshop = new("workshop") { Active = false };

    public static GameObject Node(string name, float width = 0, float height = 0) =>
        new(name, Workshop) { SizeDelta = new Vector2(width, height) };

    /// <summary>A picture in its own size.</summary>
    public static GameObject Picture(string name, Sprite? sprite) =>
        Node(name, sprite?.Size.X ?? 100, sprite?.Size.Y ?? 100).Has<Image>(image => image.Sprite = sprite);

    /// <summary>Adds children, the later ones on top.</summary>
    public static GameObject With(this GameObject node, params ReadOnlySpan<GameObject?> children)
    {
        foreach (var child in children)
        {
            child?.SetParent(node);
        }
        return node;
    }

    /// <summary>Adds a component of the engine.</summary>
    public static GameObject Has<T>(this GameObject node, Action<T>? set = null)
        where T : Component, new()
    {
        var component = node.Add<T>();
        set?.Invoke(component);
        return node;
    }

    /// <summary>Adds a component of the game by its full class name.</summary>
    /// <param name="settings">
    /// Values of its properties by name; those that refer to objects or components must lie in the same template.
    /// </param>
    public static GameObject Script(
        this GameObject node, string className, params ReadOnlySpan<(string Property, object? Value)> settings)
    {
        var script = node.Add<NamedComponent>();
        script.TypeName = className;
        foreach (var (property, value) in settings)
        {
            script.Settings[property] = value;
        }
        return node;
    }

    /// <summary>Lets a label show symbols of the open machine between its words, as "&lt;item:3&gt;".</summary>
    public static GameObject WithSymbols(this GameObject label)
    {
        var (text, plain) = (label.Get<Text>()!, new Text());
        (string, object?)[] settings =
        [
            .. typeof(Text).GetProperties()
                .Where(property => property.GetSetMethod() is not null)
                .Select(property => (property.Name, Value: property.GetValue(text), Usual: property.GetValue(plain)))
                .Where(setting => !Equals(setting.Value, setting.Usual))
                .Select(setting => (setting.Name, setting.Value)),
        ];
        text.DestroyNow();
        return label.Script("ImageText", settings);
    }

    public static GameObject At(this GameObject node, float x, float y)
    {
        node.AnchoredPosition = new Vector2(x, y);
        return node;
    }

    /// <summary>
    /// Measures <see cref="At"/> from a side or corner of the parent: -1 left or bottom, 0 middle, 1 right or top.
    /// </summary>
    public static GameObject From(this GameObject node, float x, float y)
    {
        node.AnchorMin = node.AnchorMax = new Vector2((x + 1) / 2, (y + 1) / 2);
        return node;
    }

    /// <summary>Lets Escape press this button, since it does no more than close what it belongs to.</summary>
    public static GameObject LeadingBack(this GameObject button)
    {
        button.Get<Button>()!.LeadsBack = true;
        return button;
    }

    public static GameObject Named(this GameObject node, string name)
    {
        node.Name = name;
        return node;
    }

    public static GameObject Sized(this GameObject node, float width, float height)
    {
        node.SizeDelta = new Vector2(width, height);
        return node;
    }

    public static GameObject Scaled(this GameObject node, float scale)
    {
        node.Scale = new Vector2(scale, scale);
        return node;
    }

    public static GameObject Turned(this GameObject node, float degrees)
    {
        node.Rotation = degrees;
        return node;
    }

    public static GameObject Hidden(this GameObject node)
    {
        node.Active = false;
        return node;
    }

    /// <summary>Lets touches through to what lies below.</summary>
    /// <param name="exceptItself">Only what is on the node lets them through, to the node.</param>
    public static GameObject Untouchable(this GameObject node, bool exceptItself = false)
    {
        foreach (var graphic in node.GetInChildren<Graphic>(includeHidden: true))
        {
            graphic.IsTouchable = exceptItself && graphic.GameObject == node;
        }
        return node;
    }

    /// <summary>Draws the node and all below it on a layer of its own.</summary>
    public static GameObject Layer(this GameObject node, int order) =>
        node.Has<Canvas>(canvas => (canvas.OwnOrder, canvas.SortingOrder) = (true, order)).Has<TouchLayer>();

    /// <summary>The same for a popup's shade, behind which the rest is drawn less often.</summary>
    public static GameObject StillingLayer(this GameObject node, int order)
    {
        node.Layer(order).Get<Canvas>()!.StillsBackdrop = true;
        return node;
    }
}
