using VELKRovav;

namespace VELKPopup;

/// <summary>A popup with a level within its type, and a drawing order that follows from both.</summary>
public class BasePopup : Component, IPopup
{
    protected bool _IsVisible;

    public PopupType _PopupType { get; private set; }

    public int _Level { get; private set; }

    public int order { get; private set; }

    public virtual void Open()
    {
    }

    public virtual void Close()
    {
    }

    public virtual void InitPopup(PopupType popup, int level, int order)
    {
        (_PopupType, _Level, this.order) = (popup, level, order);
        UGUIOrder.AddUGUIOrder(GameObject).SetOrder(order);
    }
}
