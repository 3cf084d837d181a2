using System.Numerics;
using Rovav.Engine;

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

    private static Template? canvas;
    private static GameObject? systemParent;

    /// <summary>Shows the popup of a template; none when the scene has no top view or something fails.</summary>
    /// <param name="bOpen">False when the caller fills the popup first and calls <see cref="Open"/> itself.</param>
    public static T? OpenAndDisplay<T>(string path, bool bOpen = true, bool bPopPlay = true, int canvasOrder = DefaultOrder)
        where T : BasePop
    {
        var topView = Scenes.Find("TopView");
        if (topView is null)
        {
            return null;
        }
        GameObject? popup = null;
        try
        {
            canvas ??= PopupResources.Load("prefabs/base/fab_system_pop");
            if (systemParent == null)
            {
                systemParent = canvas.Instantiate(topView);
            }
            systemParent!.Active = true;
            popup = PopupResources.Load(path).Instantiate(systemParent);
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
        PopupResources.PlaySound(GetOpenSound());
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
        action?.Invoke(this);
        PopupResources.PlaySound(GetCloseSound());
        RemoveLayer(now: false);
    }

    /// <summary>Key of the sound when the popup opens; without one the sound that plays is stopped.</summary>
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

    protected void OnClick(string button, Action<Button> action, GameObject? below = null)
    {
        var found = Find<Button>(button, below);
        found.Clicked += () => action(found);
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
    protected void ShowShade(bool isShown)
    {
        if (GameObject.Parent?.Get<Graphic>() is { } shade)
        {
            (shade.RenderAlpha, shade.IsTouchable) = (isShown ? 1 : 0, isShown);
        }
    }

    protected void RemoveLayer(bool now)
    {
        var layer = GameObject.Parent;
        Forget(layer);
        if (now)
        {
            layer?.DestroyNow();
        }
        else
        {
            layer?.Destroy();
        }
    }

    protected override void OnDestroy() => Forget(GameObject.Parent);

    /// <summary>A popup opened in the frame in which another closes gets a layer of its own.</summary>
    private static void Forget(GameObject? layer)
    {
        if (ReferenceEquals(systemParent, layer))
        {
            (canvas, systemParent) = (null, null);
        }
    }

    /// <summary>The speed counts along the diagonal of all three axes, and the third scales along.</summary>
    private static float PopInSeconds(Vector2 target) =>
        new Vector3(target, Math.Max(target.X, target.Y)).Length() / PopInSpeed;
}
