/*
 * Builds and fills the console's window: a title strip on top, a scrolling list in the middle and
 * a toolbar at the bottom. Open makes a layer that outlives scene changes and adds this component
 * to it; OnCreate then builds the parts that Write, AddButton and AddToggle rely on. Lines are
 * kept in a queue, oldest first, so that a full list reuses its oldest object for the newest line.
 */
using System.Numerics;

namespace Common;

/// <summary>The console's list of lines, in a window that its title bar drags.</summary>
internal sealed class ConsoleWindow : Component
{
    /// <summary>Older lines are in the log's file.</summary>
    public const int MostLines = 200;

    private const string windowTitle = "Console";
    /// <summary>
    /// Lower than the 9500 of FrameRateLabel, which stays on top.
    /// </summary>
    private const int Order = 9400;
    private const float margin = 20;
    private const float TitleHeight = 28;
    private const int LetterSize = 20;

    /// <summary>A button's height, in shares of the screen's.</summary>
    private const float ButtonShare = .05f;

    private readonly Queue<GameObject> _lines = [];
    private GameObject _window = null!;
    private ScrollView _view = null!;
    private VerticalLayout _list = null!;
    private GameObject _toolbar = null!;

    public static ConsoleWindow Open()
    {
        var layer = new GameObject(windowTitle).Stretch();
        layer.KeepAcrossScenes();
        return layer.Add<ConsoleWindow>();
    }

    /// <summary>Adds a line at the end. A list that shows its end goes on showing it.</summary>
    public void Write(string message, Color color)
    {
        // Must be measured before the new line makes the list longer. A Y of 0 is the end, and a
        // list no taller than the view shows its end anyway.
        bool showsEnd = _view.NormalizedPosition.Y < .01f || _list.GameObject.Size.Y <= _view.GameObject.Size.Y;
        var line = _lines.Count < MostLines ? new GameObject("line", _list.GameObject) : _lines.Dequeue();
        _lines.Enqueue(line);
        // A reused object still has its old place among the siblings, at the top.
        line.SetAsLastSibling();
        // The width has to be set first, because the height of wrapped text depends on it; the
        // height follows once the text is known.
        line.Size = _view.GameObject.Size with { Y = 0 };
        var text = line.GetOrAdd<Text>();
        (text.Value, text.Color, text.FontSize, text.Wrap) = (message, color, LetterSize, true);
        (text.Alignment, text.IsTouchable) = (TextAlignment.TopLeft, false);
        line.Size = line.Size with { Y = text.PreferredSize.Y };
        _list.Arrange();
        if (showsEnd)
        {
            _view.NormalizedPosition = Vector2.Zero;
        }
    }

    public void Clear()
    {
        foreach (var line in _lines)
        {
            line.DestroyNow();
        }
        // Write would otherwise take destroyed objects from the queue when it is full.
        _lines.Clear();
    }

    public void AddButton(string name, Action click) => AddControl(name).Add<Button>().Clicked += click;

    public void AddToggle(string name, bool isOn, Action<bool> change)
    {
        var control = AddControl(name);
        var mark = new GameObject("mark", control) { AnchorMin = new Vector2(0, .5f), AnchorMax = new Vector2(0, .5f) };
        (mark.AnchoredPosition, mark.Size) = (new Vector2(24, 0), new Vector2(16));
        var toggle = control.Add<Toggle>();
        (toggle.Mark, toggle.IsOn) = (mark.Add<Image>(), isOn);
        // Subscribed after IsOn is set, so the starting value can't call the handler.
        toggle.Changed += change;
    }

    protected override void OnCreate()
    {
        var canvas = GameObject.Add<Canvas>();
        (canvas.OwnOrder, canvas.SortingOrder) = (true, Order);
        _window = new GameObject("window", GameObject).Stretch(margin);
        _window.Add<Image>().Color = new Color(0, 0, 0, .8f);
        float buttonHeight = Screen.CanvasSize.Y * ButtonShare;

        var title = AddStrip("title", isTop: true, TitleHeight);
        title.Add<Image>().Color = new Color(1, 1, 1, .15f);
        title.Add<DragHandle>().Target = _window;
        AddText(title, windowTitle);
        _toolbar = AddStrip("toolbar", isTop: false, buttonHeight);

        var view = new GameObject("view", _window).Stretch();
        // The size is relative to the stretched window. With a window 800 high and buttons of 50,
        // the view gets 800 - 28 - 50 - 20 = 702, which leaves a gap of 10 above and below.
        view.SizeDelta = new Vector2(-margin, -TitleHeight - buttonHeight - margin);
        // Centres the view between strips of unequal height: with 50 below and 28 above it moves
        // up by 11.
        view.AnchoredPosition = new Vector2(0, (buttonHeight - TitleHeight) / 2);
        view.Add<RectMask>();
        view.Add<Image>().Color = Color.Clear;
        var corner = new Vector2(0, 1);
        // Anchors and pivot in the top left corner let the list grow downwards as lines come.
        _list = new GameObject("lines", view) { AnchorMin = corner, AnchorMax = corner, Pivot = corner }
            .Add<VerticalLayout>();
        _list.FitsContent = true;
        _view = view.Add<ScrollView>();
        (_view.Content, _view.IsHorizontal, _view.IsElastic) = (_list.GameObject, false, false);
    }

    private GameObject AddStrip(string name, bool isTop, float height)
    {
        // Anchors and pivot share one edge of the window, so the strip's height extends inwards
        // from there.
        float edge = isTop ? 1 : 0;
        return new GameObject(name, _window)
        {
            AnchorMin = new Vector2(0, edge),
            AnchorMax = new Vector2(1, edge),
            Pivot = new Vector2(.5f, edge),
            SizeDelta = new Vector2(0, height),
        };
    }

    /// <summary>Controls share the toolbar's width.</summary>
    private GameObject AddControl(string name)
    {
        var control = new GameObject(name, _toolbar);
        control.Add<Image>().Color = new Color(1, 1, 1, .2f);
        AddText(control, name);
        // Each new control divides the whole width again: with three, the second spans 1/3 to 2/3.
        // The toolbar may therefore hold nothing but controls.
        var controls = _toolbar.Children;
        for (int index = 0; index < controls.Count; index++)
        {
            controls[index].Stretch(1);
            controls[index].AnchorMin = new Vector2((float)index / controls.Count, 0);
            controls[index].AnchorMax = new Vector2((index + 1f) / controls.Count, 1);
        }
        return control;
    }

    private static void AddText(GameObject parent, string value)
    {
        var text = new GameObject("text", parent).Stretch().Add<Text>();
        (text.Value, text.FontSize, text.IsTouchable) = (value, LetterSize, false);
    }

    private sealed class DragHandle : Component, IBeginDrag, IDrag
    {
        private Vector2 _offset;

        public GameObject Target { get; set; } = null!;

        /// <summary>
        /// Keeps the distance from pointer to window, so the window doesn't jump to the pointer.
        /// Grabbed at (350, 260) with the window at (300, 200), the offset is (-50, -60).
        /// </summary>
        public void OnBeginDrag(PointerEvent pointer) => _offset = Target.WorldPosition - pointer.Position;

        public void OnDrag(PointerEvent pointer) => Target.WorldPosition = pointer.Position + _offset;
    }
}
