/*
 * Joins the machine's resource keys from two prefixes and wraps the calls that create objects,
 * play sounds and write amounts. Create and PlayOn answer null when there is nothing to show, so
 * callers have to check. Format raises a negative amount to 0 before its unsigned cast, so the -1
 * of a coin value that isn't known yet can't turn into a huge number.
 */
namespace VELKRovav.zoreravaradaru;

/// <summary>The keys of the machine's resources, and short ways to show them.</summary>
internal static class ZorerAvarAdaruAssets
{
    public const string Path_Frame_Agate = Prefabs + "frame_agate";
    public const string Path_Wild_Jackpot = Prefabs + "wild_jackpot";
    public const string Path_Jackpot_Win = Prefabs + "jackpot_win";
    public const string Path_Text_Green = Prefabs + "bonus_text_green";
    public const string Path_Text_Red = Prefabs + "bonus_text_red";
    public const string Path_Select = Prefabs + "select";
    public const string Path_Each_Win_Bottom = Prefabs + "each_wins_bottom";
    public const string Path_Respin_Center = Prefabs + "respin_center";
    public const string Path_Free_Center = Prefabs + "free_center";
    public const string Path_Respin_Hint = Prefabs + "respn_hint";
    public const string Path_Respin_Win = Prefabs + "respin";
    public const string Path_Respin_bg = Pictures + "bg_respin";
    public const string Path_Respin_play_frame = Pictures + "item_di_respin";
    public const string FullGrid = Pictures + "respin__3";

    /// <summary>
    /// Both prefixes end in the separator, so a key is just prefix and name; changing one moves
    /// every key built on it.
    /// </summary>
    private const string Prefabs = "rovav__zoreravaradaru__prefabs__";
    private const string Pictures = "rovav__zoreravaradaru__base__";

    /// <summary>
    /// A missing parent gives null before the template is even looked up.
    /// </summary>
    public static GameObject? Create(string template, GameObject? parent) =>
        parent is null ? null : RovavResourcesLoader.GetGameObject(template)?.Instantiate(parent);

    public static void PlaySound(string name, GameObject? source) => RovavSoundPlayer.Instance?.Play(name, source);

    /// <summary>Such as 2.5K.</summary>
    public static string Format(long coins) => Painter.FormatDigit((ulong)Math.Max(0, coins), false);

    /// <summary>A figure that plays once on a symbol, below its value.</summary>
    public static Figure? PlayOn(GameObject symbol, string animation, float seconds)
    {
        var figure = SpineAnimation.CreateSpineItem(animation, symbol, loop: false);
        // The object goes after this time, so the returned figure mustn't be kept for longer.
        figure?.GameObject.Destroy(seconds);
        return figure;
    }
}
