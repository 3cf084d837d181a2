namespace VELKRovav;

// The keys of what the family shows. A machine replaces those that it draws differently.
public partial class RaviduDudi
{
    private const string Family = "rovav__baseravidududi__";

    public string Path_multimanager => Key("prefabs__multimanager");

    public string Path_multi_image => Key("prefabs__multi_image");

    public string Path_multi_type => Key("prefabs__multitype");

    public string Path_scroll => Key("prefabs__scroll_ball");

    public string Path_bonusText => Key("prefabs__bonustext");

    public string Path_bonusText_Mysterious => Key("prefabs__bonustext_mysterious");

    public string Path_respin_remaining => Key("prefabs__respin_remaining");

    public string Path_respin_additional => Key("prefabs__spin_additional");

    public string Path_respin_start => Key("prefabs__respin_start");

    public string Path_spin_additional_frame => Key("base__respin__freerespincount_bg");

    /// <summary>A tier's name in lower case follows.</summary>
    public string Path_BonusJackpotImage => field ??= Key("base__bonusjackpot__");

    public string Path_BonusMysteryImage => field ??= Key("base__bonusjackpot__mystery_bonus");

    public virtual string Path_ptc_click => Family + "particle__click";

    public virtual string Path_ptc_collect_line => Family + "particle__collect_line";

    public virtual string Path_ptc_collect_win => Family + "particle__collect_win";

    public virtual string Path_frameSprite => Family + "animation__light_20__light_00";

    private string MachinePrefix => field ??= ThemeNameHelper.GetResoureName().Replace("/", "__") + "__";

    /// <summary>The key of one of the open machine's own resources.</summary>
    public string Key(string ending) => MachinePrefix + ending;
}
