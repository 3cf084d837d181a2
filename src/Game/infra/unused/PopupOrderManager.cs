namespace VELKPopup;

/// <summary>Hands out levels, and the orders that go with them, to all layered popups.</summary>
public static class PopupOrderManager
{
    private const int OrdersPerLevel = 20;

    private static readonly Dictionary<PopupType, List<BasePopup>> PopupMap = [];

    /// <summary>One above the highest open level of the popup's type; levels aren't renumbered after a close.</summary>
    public static int RegisterPopup(BasePopup popup, PopupType popupType)
    {
        if (!PopupMap.TryGetValue(popupType, out var popups))
        {
            PopupMap[popupType] = popups = [];
        }
        popups.RemoveAll(other => other == null);
        int level = popups.Count == 0 ? 0 : popups.Max(other => other._Level) + 1;
        popups.Add(popup);
        return level;
    }

    public static int GetPopupOrder(PopupType popupType, int level) => (int)popupType + level * OrdersPerLevel;

    public static void RemovePopup(BasePopup popup)
    {
        if (PopupMap.TryGetValue(popup._PopupType, out var popups) && popups.Remove(popup) && popups.Count == 0)
        {
            PopupMap.Remove(popup._PopupType);
        }
    }
}
