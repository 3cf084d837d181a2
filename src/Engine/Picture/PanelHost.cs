using System.Diagnostics;

namespace Rovav.Engine;

/// <summary>
/// For the object that panels open in. One that covers the screen appears when its pictures and texts are on the GPU, a
/// few frames later, so that no frame has to wait for all of them.
/// </summary>
public sealed class PanelHost : Component
{
    private const int NeverDrawn = -2;

    /// <summary>Seconds. A panel then appears all the same, and that frame waits for what is still missing.</summary>
    private const double LongestWait = .3;

    /// <summary>Of one frame, for sending pictures and for the texts of a panel that waits.</summary>
    private const double LongestMilliseconds = 5;

    private readonly List<GameObject> _shown = [];
    private readonly List<Sprite> _missing = [];
    private GameObject? _hider;
    private bool _isPatient;
    private int _drawnIn = NeverDrawn;
    private int _waitedIn = NeverDrawn;
    private double _waitsSince;
    private long _start;
    private bool _lacksTexts;

    private bool HasTime => Textures.SpentMilliseconds + Stopwatch.GetElapsedTime(_start).TotalMilliseconds
        < LongestMilliseconds;

    /// <summary>What is smaller than the screen waits too, as in a layer that holds nothing but popups.</summary>
    public bool HoldsSmall { get; set; }

    /// <summary>Tells that a panel which has waited appears, and after how many seconds.</summary>
    public static event Action<GameObject, double>? Appeared;

    /// <summary>
    /// Makes an object from a template. What covers the screen appears with its pictures, wherever it opens: the parent
    /// becomes a host when it needs to.
    /// </summary>
    public static GameObject Open(Template template, GameObject? parent)
    {
        var panel = template.Instantiate(parent);
        if (parent is not null && CoversScreen(panel) && parent.Get<PanelHost>() is null)
        {
            // What the parent has shown so far stays in sight.
            var host = parent.Add<PanelHost>();
            host._shown.AddRange(parent.Children.Where(child => child != panel));
            host._drawnIn = Time.FrameCount;
        }
        return panel;
    }

    /// <summary>
    /// For a hidden object that will soon be shown: its pictures are fetched before others, or stay on the GPU for a
    /// while.
    /// </summary>
    public static void Hurry(GameObject panel)
    {
        var pictures = new List<Sprite>();
        VisitGraphics(panel, graphic => graphic.ListMissing(pictures));
        pictures.ForEach(static picture => picture.Hurry());
    }

    /// <summary>Called before its children are asked for.</summary>
    internal void BeginFrame()
    {
        // Nothing else must flash up: neither an empty scene nor what a screen that has just gone has hidden.
        _isPatient = Renderer.Target is not null && _drawnIn >= Time.FrameCount - 1 && _hider?.IsVisible != false;
        _drawnIn = Time.FrameCount;
        _hider = null;
        _shown.RemoveAll(static panel => !panel.IsVisible);
    }

    /// <summary>Whether a visible child isn't to be drawn yet.</summary>
    internal bool HoldsBack(GameObject child)
    {
        if (!HoldsSmall && !CoversScreen(child))
        {
            return false;
        }
        if (!_shown.Contains(child))
        {
            if (_isPatient && LacksPictures(child))
            {
                return true;
            }
            _shown.Add(child);
            if (_waitedIn == Time.FrameCount - 1)
            {
                Appeared?.Invoke(child, Time.RealNow - _waitsSince);
            }
        }
        if (child.Get<Canvas>()?.HidesBackdrop == true)
        {
            _hider = child;
        }
        return false;
    }

    private static bool CoversScreen(GameObject panel) =>
        panel.Size.X >= Screen.CanvasSize.X && panel.Size.Y >= Screen.CanvasSize.Y;

    private bool LacksPictures(GameObject panel)
    {
        if (_waitedIn < Time.FrameCount - 1)
        {
            _waitsSince = Time.RealNow;
        }
        (_start, _lacksTexts) = (Stopwatch.GetTimestamp(), false);
        VisitGraphics(panel, ListMissing);
        bool lacks = (_missing.Count > 0 || _lacksTexts) && Time.RealNow - _waitsSince < LongestWait;
        if (lacks)
        {
            _waitedIn = Time.FrameCount;
            _missing.ForEach(Textures.Hurry);
        }
        _missing.Clear();
        return lacks;
    }

    private void ListMissing(Graphic graphic)
    {
        graphic.ListMissing(_missing);
        if (graphic is Text text)
        {
            _lacksTexts |= !text.Prepare(HasTime);
        }
    }

    /// <summary>Also what is still too small or too faint to be seen.</summary>
    private static void VisitGraphics(GameObject target, Action<Graphic> visit)
    {
        foreach (var component in target.Components)
        {
            if (component is Graphic { Enabled: true } graphic)
            {
                visit(graphic);
            }
        }
        foreach (var child in target.Children)
        {
            if (child.Active)
            {
                VisitGraphics(child, visit);
            }
        }
    }
}
