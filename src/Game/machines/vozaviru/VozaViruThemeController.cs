/*
 * Keeps the open rows of a series in its saved state: each respin result writes its row count
 * there, and GetThemeRespin reads the state back by theme name.
 */
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.vozaviru;

/// <summary>The open rows are stored with the series.</summary>
public class VozaViruThemeController : LinkThemeController
{
    public override ThemeRespinState? GetThemeRespin() =>
        VozaViruThemeRespinState.UnSerializer(ThemeManager.current_theme?.Name ?? "");

    public override void OnReSpinResult()
    {
        base.OnReSpinResult();
        if (RespinState is VozaViruThemeRespinState state && Session.SpinResult is VozaViruSpinResult result)
        {
            // The setter clamps, so the CurRow of 0 that a series' first result has is kept as 3.
            state._Respin_Row = result.CurRow;
            state.Serializer();
        }
    }

    protected override ThemeRespinState CreateRespinState(string themeName, JsonNode data) =>
        new VozaViruThemeRespinState(themeName, data, FullRespins);
}
