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
        // The layer of all popups; its shade also keeps touches from what lies below.
        Template("prefabs/base/fab_system_pop", Node("fab_system_pop").Stretch()
            .Has<Image>(shade => shade.Color = new Color(.04f, 0, .1f, .72f))
            .Layer(5000));

        Template("prefabs/baffle", Node("baffle").Stretch().Has<Image>(image => image.Color = Color.Clear));
        Template("prefabs/Adjust", Node("Adjust").Script("AdjustSDK"));

        Sound("sounds/net_connected", "connected");
        Sound("sounds/error_net_error", "disconnected");

        Json("resources", Array.Empty<string>());
        Json("streamingassets", Array.Empty<string>());
    }
}
