/*
 * Fills one package with shared assets, each under the fixed key by which it is asked for. Build
 * runs straight through: templates, the toast picture, sounds, effects and JSON data. The test
 * configurations take their entries from MoreThan, which joins one condition to a count.
 */
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.BuiltIn;

/// <summary>What popups and loading stand on.</summary>
internal sealed class Base() : Package("BuiltIn")
{
    protected override void Build()
    {
        // The layer of all popups.
        Template("prefabs/base/fab_system_pop", Shade("fab_system_pop").Layer(5000));

        Template("prefabs/baffle", Node("baffle").Stretch().Has<Image>(image => image.Color = Color.Clear));
        Template("rectmask/GuideMask", Node("GuideMask").Stretch().Script("GuideMask").Script("EventPenetrate"));

        // The borders take 36 + 36 of 80 across and 30 + 30 of 66 down. That leaves 8 by 6 in the
        // middle to stretch, so the round ends keep their shape.
        Sprite("ui/toast", 80, 66,
            canvas => Panel.DrawDisplay(canvas, new SKRect(4, 3, 76, 58), 27, Material.Violet, Material.Gold),
            border: new(36, 30, 36, 30));

        Sound("sounds/net_connected", "connected");
        Sound("sounds/error_net_error", "disconnected");

        Effect("particle/prefab/hall/lobby_bg", Glitter(1280, 560));
        Effect("particle/prefab/hall/somestar", Glitter(300, 160));
        Effect("particle/prefab/Bar/levstar", Burst("#ffe080", 30));
        Effect("particle/prefab/Bar/level", Burst("#ffb040", 60), Glitter(260, 60));

        Json("resources", new[] { "testconfig/base_normal.json", "testconfig/base_free.json" });
        Json("streamingassets", Array.Empty<string>());

        // What testers' scripted spins ask for in every machine.
        Json("testconfig/base_normal", new[]
        {
            MoreThan("free_spin_count", 0, 1), MoreThan("respin_count", 0, 1), MoreThan("win_ratio", 10, 2),
        });
        Json("testconfig/base_free", new[] { MoreThan("win_ratio", 1, 2) });
    }

    /// <summary>
    /// MoreThan("win_ratio", 10, 2) gives condition: win_ratio: $gt: 10, with count: 2 beside the
    /// condition. The limit itself doesn't count, and the names of the anonymous members are part
    /// of the data.
    /// </summary>
    private static object MoreThan(string member, int number, int spins) => new
    {
        condition = new Dictionary<string, object> { [member] = new Dictionary<string, int> { ["$gt"] = number } },
        count = spins,
    };
}
