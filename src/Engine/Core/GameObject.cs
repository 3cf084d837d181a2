using System.Numerics;

namespace Rovav.Engine;

/// <summary>
/// A named node of the scene with a rectangle and components. Units are canvas units, y up; later siblings draw on
/// top. The place is given by anchors (shares of the parent's rectangle) and offsets from them.
/// </summary>
public sealed class GameObject : EngineObject
{
    private readonly List<GameObject> _children = [];
    private readonly List<Component> _components = [];
    private bool _active = true;
    private bool _isVeiled;

    /// <summary>Without a parent the object becomes a root of the current scene.</summary>
    public GameObject(string name = "GameObject", GameObject? parent = null)
    {
        Name = name;
        if (parent != null)
        {
            Parent = parent;
            parent._children.Add(this);
            IsVisible = parent.IsVisible;
        }
        else
        {
            IsVisible = true;
            Scenes.AddRoot(this);
        }
    }

    private GameObject() => Name = "";

    public string Name { get; set; }

    [Transient]
    public GameObject? Parent { get; private set; }

    [Transient]
    public IReadOnlyList<GameObject> Children => _children;

    [Transient]
    public IReadOnlyList<Component> Components => _components;

    /// <summary>Shown as far as it decides itself; <see cref="IsVisible"/> asks the ancestors too.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (_active != value)
            {
                _active = value;
                RefreshVisibility();
            }
        }
    }

    [Transient]
    public bool IsVisible { get; private set; }

    /// <summary>Its destruction has begun. Destruction calls that leave a successor ask this first.</summary>
    [Transient]
    public bool IsDying { get; internal set; }

    public Vector2 AnchorMin { get; set; } = new(.5f, .5f);

    public Vector2 AnchorMax { get; set; } = new(.5f, .5f);

    public Vector2 Pivot { get; set; } = new(.5f, .5f);

    /// <summary>From the anchors' point to the pivot.</summary>
    public Vector2 AnchoredPosition { get; set; }

    /// <summary>The size beyond what the anchors span.</summary>
    public Vector2 SizeDelta { get; set; } = new(100, 100);

    public Vector2 Scale { get; set; } = Vector2.One;

    /// <summary>Degrees, counter-clockwise.</summary>
    public float Rotation { get; set; }

    [Transient]
    public Vector2 Size
    {
        get => AnchorMin == AnchorMax ? SizeDelta : SizeDelta + (AnchorMax - AnchorMin) * ParentSize;
        set => SizeDelta = value - (AnchorMax - AnchorMin) * ParentSize;
    }

    /// <summary>From the parent's pivot to this object's pivot.</summary>
    [Transient]
    public Vector2 Position
    {
        get => AnchoredPosition + AnchorOffset;
        set => AnchoredPosition = value - AnchorOffset;
    }

    /// <summary>In units of the scene's root.</summary>
    [Transient]
    public Vector2 WorldPosition
    {
        get => Vector2.Transform(Vector2.Zero, WorldMatrix);
        set => Position = Parent == null ? value : Parent.ToLocal(value);
    }

    /// <summary>From this object's units, measured from its pivot, to those of the root.</summary>
    [Transient]
    public Matrix3x2 WorldMatrix => Parent == null ? LocalMatrix : LocalMatrix * Parent.WorldMatrix;

    [Transient]
    public Matrix3x2 LocalMatrix
    {
        get
        {
            var matrix = Matrix3x2.CreateScale(Scale);
            if (Rotation != 0)
            {
                matrix *= Matrix3x2.CreateRotation(Rotation * MathF.PI / 180);
            }
            matrix.Translation = Position;
            return matrix;
        }
    }

    private Vector2 ParentSize => Parent is { } parent ? parent.Size : Screen.CanvasSize;

    private Vector2 AnchorOffset
    {
        get
        {
            if (Parent is not { } parent)
            {
                return Vector2.Zero;
            }
            var anchor = AnchorMin + (AnchorMax - AnchorMin) * Pivot;
            return (anchor - parent.Pivot) * parent.Size;
        }
    }

    [Transient]
    public int SiblingIndex
    {
        get => Siblings.IndexOf(this);
        set
        {
            var siblings = Siblings;
            siblings.Remove(this);
            siblings.Insert(Math.Clamp(value, 0, siblings.Count), this);
        }
    }

    private List<GameObject> Siblings => Parent is { } parent ? parent._children : Scenes.RootsOf(this);

    public void SetAsFirstSibling() => SiblingIndex = 0;

    public void SetAsLastSibling() => SiblingIndex = int.MaxValue;

    /// <param name="keepWorldPlace">Stay where it is on the screen; else keep the place within the parent.</param>
    public void SetParent(GameObject? parent, bool keepWorldPlace = false)
    {
        var world = WorldMatrix;
        Siblings.Remove(this);
        Parent = parent.OrNull();
        if (Parent is { } newParent)
        {
            newParent._children.Add(this);
        }
        else
        {
            Scenes.AddRoot(this);
        }
        if (keepWorldPlace)
        {
            var parentMatrix = Parent?.WorldMatrix ?? Matrix3x2.Identity;
            Matrix3x2.Invert(parentMatrix, out var inverse);
            var local = world * inverse;
            Position = local.Translation;
            var right = new Vector2(local.M11, local.M12);
            float width = right.Length();
            Rotation = MathF.Atan2(right.Y, right.X) * 180 / MathF.PI;
            Scale = new Vector2(width, width == 0 ? 0 : local.GetDeterminant() / width);
        }
        RefreshVisibility();
    }

    /// <summary>A point in root units, seen from this object's pivot.</summary>
    public Vector2 ToLocal(Vector2 world) =>
        Matrix3x2.Invert(WorldMatrix, out var inverse) ? Vector2.Transform(world, inverse) : Vector2.Zero;

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, WorldMatrix);

    public bool Contains(Vector2 world)
    {
        if (!Matrix3x2.Invert(WorldMatrix, out var inverse))
        {
            return false;
        }
        var point = Vector2.Transform(world, inverse) + Size * Pivot;
        return point.X >= 0 && point.Y >= 0 && point.X <= Size.X && point.Y <= Size.Y;
    }

    /// <summary>Fills the parent, less a margin.</summary>
    public GameObject Stretch(float margin = 0)
    {
        (AnchorMin, AnchorMax) = (Vector2.Zero, Vector2.One);
        AnchoredPosition = Vector2.Zero;
        SizeDelta = new Vector2(-2 * margin, -2 * margin);
        return this;
    }

    public T Add<T>()
        where T : Component, new()
    {
        var component = new T();
        Attach(component);
        return component;
    }

    /// <summary>Adds a component of a class known only at run time.</summary>
    public Component Add(Type type)
    {
        var component = (Component)(Activator.CreateInstance(type, nonPublic: true)
            ?? throw new ArgumentException($"{type} can't be created."));
        Attach(component);
        return component;
    }

    internal void Attach(Component component)
    {
        component.GameObject = this;
        _components.Add(component);
        Lifecycle.Refresh(component);
    }

    /// <summary>Attaches without any call yet, while a template sets the properties.</summary>
    internal void AttachSilently(Component component)
    {
        component.GameObject = this;
        _components.Add(component);
    }

    internal void Detach(Component component) => _components.Remove(component);

    /// <summary>The first component of a class or interface.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var component in _components)
        {
            if (component is T match && !component.IsDestroyed)
            {
                return match;
            }
        }
        return null;
    }

    public Component? Get(Type type) => _components.Find(component => type.IsInstanceOfType(component));

    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    public T? GetInParents<T>()
        where T : class
    {
        for (var at = this; at is not null; at = at.Parent)
        {
            if (at.Get<T>() is { } match)
            {
                return match;
            }
        }
        return null;
    }

    /// <summary>The object's own components first, then those of its descendants in order, as they are now.</summary>
    public IEnumerable<T> GetInChildren<T>(bool includeHidden = false)
        where T : class
    {
        var found = new List<T>();
        Collect(found, includeHidden);
        return found;
    }

    /// <summary>
    /// A direct child by name, or a path of names separated by slashes. Hidden ones too; case counts.
    /// </summary>
    public GameObject? FindChild(string path) => FindChild(path.AsSpan());

    /// <summary>A direct child by name or path first, then the same below every descendant in order.</summary>
    public GameObject? Find(string path) => path.Length == 0 ? null : FindChild(path) ?? FindBelowChildren(path);

    /// <summary>The same as <see cref="Find"/> for what must be there. The error names what is missing.</summary>
    public GameObject Part(string path) => Find(path) ?? throw new KeyNotFoundException($"{this} has no part {path}.");

    /// <summary>A component of such a part.</summary>
    public T Part<T>(string path)
        where T : class =>
        Part(path).Get<T>() ?? throw new KeyNotFoundException($"{this}/{path} is no {typeof(T).Name}.");

    /// <summary>All objects below this one as they are now, in drawing order, hidden ones included.</summary>
    public List<GameObject> Descendants()
    {
        var found = new List<GameObject>();
        Collect(found);
        return found;
    }

    /// <summary>The first that <see cref="GetInChildren{T}"/> would give, of visible objects.</summary>
    internal T? FindInChildren<T>()
        where T : class
    {
        if (!IsVisible)
        {
            return null;
        }
        var found = Get<T>();
        for (int index = 0; found is null && index < _children.Count; index++)
        {
            found = _children[index].FindInChildren<T>();
        }
        return found;
    }

    private void Collect<T>(List<T> found, bool includeHidden)
        where T : class
    {
        if (!includeHidden && !IsVisible)
        {
            return;
        }
        foreach (var component in _components)
        {
            if (component is T match && !component.IsDestroyed)
            {
                found.Add(match);
            }
        }
        foreach (var child in _children)
        {
            child.Collect(found, includeHidden);
        }
    }

    private void Collect(List<GameObject> found)
    {
        foreach (var child in _children)
        {
            found.Add(child);
            child.Collect(found);
        }
    }

    private GameObject? FindChild(ReadOnlySpan<char> path)
    {
        int slash = path.IndexOf('/');
        var name = slash < 0 ? path : path[..slash];
        foreach (var child in _children)
        {
            if (name.SequenceEqual(child.Name))
            {
                return slash < 0 ? child : child.FindChild(path[(slash + 1)..]);
            }
        }
        return null;
    }

    private GameObject? FindBelowChildren(string path)
    {
        foreach (var child in _children)
        {
            if ((child.FindChild(path) ?? child.FindBelowChildren(path)) is { } match)
            {
                return match;
            }
        }
        return null;
    }

    /// <summary>
    /// A copy of the object, its components' settings and all below it. Routines and listeners aren't copied.
    /// </summary>
    public GameObject Clone(GameObject? parent = null) => Template.Capture(this).Instantiate(parent ?? Parent);

    /// <summary>Lets the object, a root, outlive scene changes.</summary>
    public void KeepAcrossScenes() => Scenes.Keep(this);

    /// <summary>Removes the object and all below it at the end of the frame.</summary>
    public void Destroy() => Lifecycle.DestroyLater(this);

    public void Destroy(float seconds) => DelayedCalls.Add(this, nameof(Destroy), Destroy, seconds, 0);

    public void DestroyNow() => Lifecycle.DestroyNow(this);

    public void DestroyChildrenNow()
    {
        foreach (var child in _children.ToArray())
        {
            child.DestroyNow();
        }
    }

    public override string ToString() => Parent is null ? Name : $"{Parent}/{Name}";

    /// <summary>An object of no scene, to read the defaults from.</summary>
    internal static GameObject CreateDetached() => new();

    /// <summary>An object that stays invisible, whatever its switch says, until <see cref="Unveil"/>.</summary>
    internal static GameObject CreateHidden(string name, GameObject? parent)
    {
        var created = new GameObject { Name = name, _isVeiled = true };
        if (parent != null)
        {
            created.Parent = parent;
            parent._children.Add(created);
        }
        else
        {
            Scenes.AddRoot(created);
        }
        return created;
    }

    internal void Unveil()
    {
        _isVeiled = false;
        RefreshVisibility();
    }

    internal void RefreshVisibility()
    {
        bool visible = _active && !_isVeiled && (Parent?.IsVisible ?? true) && !IsDestroyed;
        if (visible == IsVisible)
        {
            return;
        }
        IsVisible = visible;
        foreach (var component in _components.ToArray())
        {
            Lifecycle.Refresh(component);
        }
        foreach (var child in _children.ToArray())
        {
            child.RefreshVisibility();
        }
    }

    internal void MarkDestroyed()
    {
        Siblings.Remove(this);
        IsDestroyed = true;
        IsVisible = false;
    }
}
