/*
 * Adds two numbers, for rows and boost, to the stored state of a series. WriteOwn and ReadOwn are
 * a pair that the base's storage relies on for them.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.dederavere;

public class DederaVereThemeRespinState : ThemeRespinState
{
    public DederaVereThemeRespinState()
    {
    }

    public DederaVereThemeRespinState(string themeName, JsonNode spinResultList, int respin_left)
        : base(themeName, spinResultList, respin_left)
    {
    }

    /// <summary>Only a part of the stored form: rows and boost are counted on the grid.</summary>
    public int _Respin_Row { get; set; }

    public int _Respin_Boost { get; set; }

    public static new DederaVereThemeRespinState? UnSerializer(string themeName) =>
        Read<DederaVereThemeRespinState>(themeName);

    /// <summary>
    /// The keys are the properties' names, so renaming a property means that values stored under
    /// the old name are no longer read.
    /// </summary>
    protected override void WriteOwn(JsonObject json) =>
        (json[nameof(_Respin_Row)], json[nameof(_Respin_Boost)]) = (_Respin_Row, _Respin_Boost);

    protected override void ReadOwn(JsonNode? json) => (_Respin_Row, _Respin_Boost) =
        (JsonUtil.GetInt(json, nameof(_Respin_Row)), JsonUtil.GetInt(json, nameof(_Respin_Boost)));
}
