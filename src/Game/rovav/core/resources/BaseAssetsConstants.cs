/*
 * Holds package names as compile-time constants; the values, not the member names, are the keys
 * that ThemeResourcesVersionManager lists in its table.
 */
namespace VELKRovav;

/// <summary>The packages of the shared features.</summary>
public static class BaseAssetsConstants
{
    public const string hall = "hall";
    public const string publicbase = "publicbase";
    public const string symbol = "symbol";
    public const string award = "award";
    public const string dailytask = "dailytask";
    public const string mailbox = "mailbox";
    public const string wheeldaily = "wheeldaily";
    public const string mothcard = "mothcard";
    public const string piggybank = "piggybank";
    public const string buy = "buy";
    public const string vipsystem = "vipsystem";
    public const string zevurovoda = "quest";
    public const string dailyloginbonus = "dailyloginbonus";
    public const string timingbonus = "timingbonus";
    public const string bingogame = "bingogame";
    public const string collection = "collection";
    public const string fravowheel = "fravowheel";
    /// <summary>
    /// The value has to match the version table letter for letter. With any other spelling
    /// GetThemeResourcesVersion would fall back to its oldest version instead of "v1.00.72".
    /// </summary>
    public const string fravoslots = "fravolots";
    public const string dailytaskspin = "dailytaskspin";
}
