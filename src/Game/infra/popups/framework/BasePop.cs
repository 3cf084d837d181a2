using System.Numerics;

namespace VELKPopup;

/// <summary>
/// A dialog in the popup layer, which all of them share: closing one removes the layer with all that is in it, and the
/// one opened last decides the layer's order.
/// </summary>
public abstract class BasePop : Component
{
    public const int DefaultOrder = 5000;

    private const float PortraitScale = .75f;

    /// <summary>Units of scale a second in the pop-in.</summary>
    private const float PopInSpeed = 4;

    private const float CloseSeconds = .18f;

    private static GameObject? systemParent;

    private bool _isClosing;

    /// <summary>The layer of all popups, made when there is none; none in a scene without a top view.</summary>
    public static GameObject? Layer
    {
        get
        {
            if (Scenes.Find("TopView") is not { } topView)
            {
                return null;
            }
            if (systemParent == null)
            {
                systemParent = PopupResources.Load("prefabs/base/fab_system_pop").Instantiate(topView);
                systemParent.Add<PopupKeys>();
                systemParent.Add<PanelHost>().HoldsSmall = true;
                SetShade(systemParent, false);
            }
            systemParent.Active = true;
            return systemParent;
        }
    }

    /// <summary>Shows the popup of a template; none when the scene has no top view or something fails.</summary>
    /// <param name="bOpen">False when the caller fills the popup first and calls <see cref="Open"/> itself.</param>
    public static T? OpenAndDisplay<T>(string path, bool bOpen = true, bool bPopPlay = true,
        int canvasOrder = DefaultOrder)
        where T : BasePop
    {
        GameObject? popup = null;
        try
        {
            if (Layer is not { } layer)
            {
                return null;
            }
            popup = PopupResources.Load(path).Instantiate(layer);
            var component = popup.Get<T>() ?? throw new InvalidOperationException($"{path} has no {typeof(T).Name}.");
            if (bOpen)
            {
                component.Open(bPopPlay, canvasOrder);
            }
            return component;
        }
        catch (Exception error)
        {
            LumexDebug.LogException(error);
            popup.OrNull()?.Destroy();
            return null;
        }
    }

    public virtual void Open(bool popPlay = true, int canvasOrder = DefaultOrder)
    {
        if (GetOpenSound() is { } sound)
        {
            PopupResources.PlaySound(sound);
        }
        else
        {
            BaseSoundPlayer.Instance?.PlayDailogOpen();
        }
        SetLayer(canvasOrder);
        if (popPlay)
        {
            var target = GetTargetScale();
            GameObject.Scale = Vector2.Zero;
            GameObject.ScaleTo(target, PopInSeconds(target), Ease.OutBack).OnDone(() => PopUpAppear("end"));
        }
    }

    /// <summary>Where the pop-in ends.</summary>
    protected virtual Vector2 GetTargetScale() => Vector2.One * (DynamicAdaptation.IsVertical() ? PortraitScale : 1);

    public virtual void Close(Action<BasePop>? action = null)
    {
        if (_isClosing)
        {
            return;
        }
        _isClosing = true;
        action?.Invoke(this);
        if (GetCloseSound() is { } sound)
        {
            PopupResources.PlaySound(sound);
        }
        else
        {
            BaseSoundPlayer.Instance?.PlayDailogClose();
        }
        RemoveLayer(now: false);
    }

    /// <summary>
    /// Key of the sound when the popup opens. None is the sound of all dialogs; an empty one silences what plays.
    /// </summary>
    protected virtual string? GetOpenSound() => null;

    protected virtual string? GetCloseSound() => null;

    /// <summary>The pop-in has ended.</summary>
    protected virtual void PopUpAppear(string state)
    {
    }

    /// <summary>A component of a named part of the popup, or of an object below it.</summary>
    protected T Find<T>(string name, GameObject? below = null)
        where T : class => TransformHelper.GetComponentWithName<T>(below ?? GameObject, name)
            ?? throw new InvalidOperationException($"{GameObject.Name} has no {typeof(T).Name} {name}.");

    /// <summary>Lets a named button click and act; a sound of the action takes the click's place.</summary>
    protected void OnClick(string button, Action<Button> action, GameObject? below = null)
    {
        var found = Find<Button>(button, below);
        found.Clicked += () =>
        {
            BaseSoundPlayer.Instance?.PlayButtonClick();
            action(found);
        };
    }

    protected void SetLayer(int canvasOrder)
    {
        var layer = GameObject.Parent;
        if (layer?.Get<Canvas>() is { } canvas)
        {
            (canvas.OwnOrder, canvas.SortingOrder) = (true, canvasOrder);
        }
        ShowShade(true);
    }

    /// <summary>The layer's dark ground, which keeps touches from the screen below.</summary>
    protected void ShowShade(bool isShown) => SetShade(GameObject.Parent, isShown);

    /// <param name="now">False lets the popups shrink and fade away first.</param>
    protected void RemoveLayer(bool now)
    {
        var layer = GameObject.Parent;
        Forget(layer);
        if (layer is null)
        {
            return;
        }
        if (now)
        {
            layer.DestroyNow();
            return;
        }
        var group = layer.GetOrAdd<CanvasGroup>();
        group.CatchesTouches = false;
        group.FadeTo(0, CloseSeconds);
        foreach (var popup in layer.Children)
        {
            popup.KillTweens();
            popup.ScaleTo(popup.Scale * .8f, CloseSeconds, Ease.InQuad);
        }
        layer.Destroy(CloseSeconds);
    }

    protected override void OnDestroy() => Forget(GameObject.Parent);

    private static void SetShade(GameObject? layer, bool isShown) => layer?.Get<Graphic>()?.Enabled = isShown;

    /// <summary>A popup opened while another closes gets a layer of its own.</summary>
    private static void Forget(GameObject? layer)
    {
        if (ReferenceEquals(systemParent, layer))
        {
            systemParent = null;
        }
    }

    /// <summary>The speed counts along the diagonal of all three axes, and the third scales along.</summary>
    private static float PopInSeconds(Vector2 target) =>
        new Vector3(target, Math.Max(target.X, target.Y)).Length() / PopInSpeed;

    // The game doesn't use what follows; the names are given.

    public static bool IsOpen => systemParent.OrNull()?.Children.Count > 0;
}
