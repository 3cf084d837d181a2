using System.Text.Json.Nodes;

namespace VELKRovav.vadavideza;

/// <summary>A choice that is still open is made in the base game.</summary>
public class VadavIdezaThemeSession : ThemeSessionV2
{
    public override void InitThemeSession(JsonNode? obj)
    {
        base.InitThemeSession(obj);
        _IsFreeSpin = FreeSpinLeft() > 0;
    }
}
