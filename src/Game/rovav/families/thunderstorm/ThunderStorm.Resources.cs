namespace VELKRovav;

// The keys and the animations of the family's package.
public partial class ThunderStorm
{
    public const string Path_double_frame = Package + "base__doubleframe";
    public const string Path_x2 = Package + "animation__x2__01";
    public const string Path_select_title = Package + "prefabs__select_title";
    public const string Path_frame_cell = "rovav/basethunderstorm/prefabs/frame_cell";
    public const string Path_ptc_line = Package + "particle__collect_line";
    public const string Path_respin_end = Package + "prefabs__respin_end";
    public const string Path_jackpot = Package + "prefabs__jackpot";
    public const string Path_respin_won = Package + "prefabs__respin_won";
    public const string Path_respin_bg = Package + "base__respin__respin_bg";
    public const string Path_respin_iceframe = Package + "prefabs__respin_iceframe";
    public const string Path_respin_start = Package + "prefabs__respinstart";
    public const string Path_black_frame = Package + "base__respin__black_frame";
    public const string Path_lightning_frame = Package + "animation__lightingframe__frame_00";

    /// <summary>The respins left follow it.</summary>
    public const string Path_respin_count = Package + "base__respin__";

    /// <summary>The cells still to mark follow it.</summary>
    public const string Path_selectcount = Package + "base__respin__select_";

    private const string Package = "rovav__basethunderstorm__";

    /// <summary>The only one that lies in the machine's own package.</summary>
    public static string Path_Bonus_text =>
        ThemeNameHelper.GetResoureName().Replace("/", "__") + "__prefabs__bonus_text";

    /// <summary>The seconds that one run of an animation takes, by its name.</summary>
    protected Dictionary<string, float> AnimationDic { get; } = [];

    /// <returns>None for a name that the family doesn't know.</returns>
    public ISymbolAnimation? CreateAnimation(Image? image, string name, float delay = 0, int loops = 1)
    {
        if (!AnimationDic.TryGetValue(name, out float seconds))
        {
            return null;
        }
        var animation = SymbolAnimationBuilder.BuildSymbolAnimation(image, name);
        animation?.Play(seconds, delay, loops);
        return animation;
    }

    protected virtual void InitAnimationDic()
    {
        AnimationDic["doubleframe"] = 1;
        AnimationDic["x2"] = 2;
        AnimationDic["reset"] = .8f;
        AnimationDic["lightingframe"] = 1.25f;
    }
}
