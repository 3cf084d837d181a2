using System.Text.Json.Nodes;

namespace VELKRovav.puppygrand;

/// <summary>Sends the thirty values of the ring with each spin.</summary>
public class PuppyGrandThemeController : ThemeController
{
    public override JsonNode? GetExtraData() => PuppyGrandHelper.instance?.current_rainbowConfig.GetValues();
}
