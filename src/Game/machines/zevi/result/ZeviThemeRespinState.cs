/*
 * Keeps the queue of prizes with the stored state of a respin series, so that a series taken up
 * again can rebuild it.
 */
using System.Text.Json.Nodes;

namespace VELKRovav.zevi;

public class ZeviThemeRespinState : ThemeRespinState
{
    public ZeviThemeRespinState()
    {
    }

    public ZeviThemeRespinState(string themeName, JsonNode spinResultList, int respin_left)
        : base(themeName, spinResultList, respin_left)
    {
    }

    /// <summary>The whole queue, as the reply brought it.</summary>
    public List<string> lightning_list { get; set; } = [];

    public static new ZeviThemeRespinState? UnSerializer(string themeName) => Read<ZeviThemeRespinState>(themeName);

    /// <summary>
    /// The key comes from the property's name, while GetLightning reads a literal "lightning_list";
    /// renaming the property alone would lose the stored queue.
    /// </summary>
    protected override void WriteOwn(JsonObject json) =>
        json[nameof(lightning_list)] = new JsonArray([.. lightning_list.Select(prize => (JsonNode)prize)]);

    protected override void ReadOwn(JsonNode? json) => lightning_list = ZeviSpinResultList.GetLightning(json);
}
