/// <summary>The names of analytics events.</summary>
public static class EventParam
{
    /// <summary>
    /// The value, not the constant's name, is what gets logged, so a changed value counts as a
    /// different event.
    /// </summary>
    public const string REGISTER = "register_succeed";
    public const string SHOP_OPEN = "shop_open";
    public const string SALE_OPEN = "sale_open";
    public const string VIP_OPEN = "vip_open";
    public const string PIG_OPEN = "pig_open";
    public const string SETTING_OPEN = "setting_open";
    public const string VIPROOM_ENTER = "viproom_enter";
    /// <summary>
    /// Verb first, unlike theme_enter below: the value can't be worked out from the constant's
    /// name.
    /// </summary>
    public const string LOBBY_ENTER = "enter_lobby";
    public const string THEME_ENTER = "theme_enter";
    public const string INBOX_CLICK = "inbox_click";
    public const string AD_CLICK = "ad_click";
    public const string PROMOTION_CLICK = "promotion_click";
    public const string FACEBOOK_CLICK = "facebook_click";
    public const string TIMINGBONUS_COLLECT = "timingbonus_collect";
    public const string TIMINGBONUS_WHELL = "timingbonus_whell";
    public const string WHELL_CLICK = "whell_click";
    public const string PRODUCK_CLICK = "produck_click";
    public const string PURCHASE_SUCCEED = "purchase_succeed";

    /// <summary>Followed by the number of spins.</summary>
    public const string SPIN = "spin_";
    /// <summary>
    /// A whole name of its own; LogSpinEvent builds spin_500, spin_1500 and the like by adding a
    /// count to SPIN.
    /// </summary>
    public const string SPIN_FIRST = "spin_first";

    /// <summary>Followed by the level.</summary>
    public const string USER_LEV = "user_lev_";
}
