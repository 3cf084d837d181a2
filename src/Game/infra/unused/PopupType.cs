namespace VELKPopup;

/// <summary>Kinds of layered popups. The numbers are their lowest canvas orders.</summary>
public enum PopupType
{
    THEME_POPUP_Middle = 30,
    THEME_POPUP_TOP = 200,
    SYMTEM_QUEST = 1000,
    SYMTEM_DAILY_LOGIN = 2000,
    SYMTEM_SHOP = 3000,
    SYMTEM_PROMOTION = 4000,
}
