/*
 * Makes the state of a respin series from the result data, and reads it back under the current
 * theme's name. IsExitRespin is static, so it is shared beyond this controller.
 */
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKRovav.zevi;

public class ZeviThemeController : LinkThemeController
{
    /// <summary>A stored series has been taken up, and the respin screen hasn't been rebuilt from it yet.</summary>
    public static bool IsExitRespin { get; set; }

    public override ThemeRespinState? GetThemeRespin() =>
        ZeviThemeRespinState.UnSerializer(ThemeManager.current_theme?.Name ?? "");

    public override void UpdateRespinData(ThemeRespinState themeRespin, ThemeState themeState)
    {
        base.UpdateRespinData(themeRespin, themeState);
        // Set once the base has taken over the data.
        IsExitRespin = true;
    }

    protected override ThemeRespinState CreateRespinState(string themeName, JsonNode data)
    {
        var state = new ZeviThemeRespinState(themeName, data, FullRespins)
        {
            lightning_list = ZeviSpinResultList.GetLightning(data),
        };
        // Comes after the queue of lightning prizes is filled in, so the state is complete when it
        // is written.
        state.Serializer();
        return state;
    }
}
