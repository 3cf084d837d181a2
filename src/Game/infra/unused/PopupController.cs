/*
 * Creates a popup on a panel, gets its level and order from PopupOrderManager, and lists it by
 * type until Close. The map here covers only this controller's popups, whereas the manager's
 * levels are shared by all controllers.
 */
namespace VELKPopup;

/// <summary>Makes layered popups out of panels and keeps those that one screen has open.</summary>
public class PopupController : Component
{
    private readonly Dictionary<PopupType, List<IPopup>> PopupMap = [];

    /// <param name="_type">A <see cref="BasePopup"/> class to be put on the panel.</param>
    public IPopup CreatePopup(GameObject panel, PopupType popupType, Type _type)
    {
        if (!_type.IsAssignableTo(typeof(BasePopup)))
        {
            throw new ArgumentException($"{_type} is no {nameof(BasePopup)}.", nameof(_type));
        }
        var popup = (BasePopup)panel.Add(_type);
        int level = PopupOrderManager.RegisterPopup(popup, popupType);
        // Registering comes first because the order depends on the level: above an open level 0
        // the popup gets level 1, and so its type's number plus 20.
        popup.InitPopup(popupType, level, PopupOrderManager.GetPopupOrder(popupType, level));
        if (!PopupMap.TryGetValue(popupType, out var popups))
        {
            PopupMap[popupType] = popups = [];
        }
        popups.Add(popup);
        return popup;
    }

    public void Open(IPopup popup) => popup.Open();

    public void Close(IPopup popup)
    {
        var basePopup = popup as BasePopup
            ?? throw new ArgumentException($"{popup.GetType()} is no {nameof(BasePopup)}.", nameof(popup));
        if (PopupMap.TryGetValue(basePopup._PopupType, out var popups) && popups.Remove(popup) && popups.Count == 0)
        {
            PopupMap.Remove(basePopup._PopupType);
        }
        // The level is given up before the popup's own Close runs, so a popup created in there no
        // longer counts this one.
        PopupOrderManager.RemovePopup(basePopup);
        popup.Close();
    }
}
