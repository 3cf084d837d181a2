using System.Text.Json.Nodes;

namespace VELKRovav;

/// <summary>The stored series of a machine on the older framework.</summary>
public class RespinState : StoredRespin
{
    public RespinState()
    {
    }

    public RespinState(string themeName, JsonNode spinResultList, int respinLeft = 3, int resultIndex = 0)
    {
        _ThemeName = themeName;
        _SpinResultList = spinResultList.ToJsonString();
        UpdateRespinState(respinLeft, resultIndex);
    }

    public static string GetSaveKey(string name) => GetKey(name);

    public static RespinState? UnSerializer(string name) => Read<RespinState>(name);

    public void UpdateRespinState(int respinLeft, int resultIndex)
    {
        (_RespinLeft, _ResultIndex) = (respinLeft, resultIndex);
        Serializer();
    }

    // The game doesn't use what follows; the names are given.

    public void RefreshRespinIndex(int n) => UpdateRespinState(_RespinLeft, n);

    public void RefreshRespinLeft(int n) => UpdateRespinState(n, _ResultIndex);
}
