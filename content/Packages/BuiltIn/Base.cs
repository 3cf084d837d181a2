using Rovav.Content.Packing;
using Rovav.Content.Widgets;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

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
        Template("prefabs/Adjust", Node("Adjust").Script("AdjustSDK"));

        Sound("sounds/net_connected", "connected");
        Sound("sounds/error_net_error", "disconnected");

        Json("resources", Array.Empty<string>());
        Json("streamingassets", Array.Empty<string>());
    }
}
