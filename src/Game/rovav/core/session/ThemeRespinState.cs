using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The stored series of a machine on the newer framework.</summary>
public class ThemeRespinState : StoredRespin
{
    public ThemeRespinState()
    {
    }

    public ThemeRespinState(string themeName, JsonNode spinResultList, int respin_left)
    {
        _ThemeName = themeName;
        _SpinResultList = spinResultList.ToJsonString();
        _RespinLeft = respin_left;
        Serializer();
    }

    public static ThemeRespinState? UnSerializer(string themeName) => Read<ThemeRespinState>(themeName);

    // The game doesn't use what follows; the names are given.

    public static string GetThemeSaveKey(string themeName) => GetKey(themeName);
}
