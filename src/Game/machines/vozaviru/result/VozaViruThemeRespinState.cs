/*
 * Adds the open rows to the saved respin state, through the WriteOwn and ReadOwn hooks.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.vozaviru;

public class VozaViruThemeRespinState : ThemeRespinState
{
    /// <summary>
    /// The fewest rows a series has; an arrow shows at least one more.
    /// </summary>
    public const int FirstRows = 3;

    public VozaViruThemeRespinState()
    {
    }

    public VozaViruThemeRespinState(string themeName, JsonNode spinResultList, int respin_left)
        : base(themeName, spinResultList, respin_left)
    {
    }

    /// <summary>The open rows. Whatever is stored or sent, they are from three to six.</summary>
    public int _Respin_Row
    {
        get;
        set => field = Math.Clamp(value, FirstRows, VozaViruThemeConfigData.MostRows);
    } = FirstRows;

    public static new VozaViruThemeRespinState? UnSerializer(string themeName) =>
        Read<VozaViruThemeRespinState>(themeName);

    protected override void WriteOwn(JsonObject json) => json[nameof(_Respin_Row)] = _Respin_Row;

    /// <summary>
    /// Reading goes through the clamping setter, so a stored 0 becomes 3 and a stored 9 becomes 6.
    /// </summary>
    protected override void ReadOwn(JsonNode? json) => _Respin_Row = JsonUtil.GetInt(json, nameof(_Respin_Row));
}
