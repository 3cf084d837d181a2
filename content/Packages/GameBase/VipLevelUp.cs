using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.GameBase;

/// <summary>Congratulations on a new VIP tier.</summary>
internal sealed class VipLevelUp() : Package("GameBase")
{
    protected override void Build() =>
        Template("publicbase__prefabs__vip_level_up__vip_level_up", Shade("vip_level_up").With(
            // On an upright screen the game shows it at 1/1280 of its width and without the button, which hangs from the edge.
            Dialog("bg", "NEW VIP LEVEL", 920, 440, BoardStyle.Ruby,
                Picture("rays", Ui("rays_gold_360", 360, 360, canvas =>
                    InterfaceArt.DrawRays(canvas, 360, Material.Amber))).Scaled(1.3f).At(0, 30),
                Node("vip_icon", 110, 110).Has<Image>().Scaled(1.7f).At(0, 30),
                Node("vip_label", 300, 60).Has<Image>().Scaled(1.2f).At(0, -112),
                Button("check_btn", "VIP CLUB", Material.Amber, 260).At(0, -214),
                CloseButton("close_btn").From(1, 1).At(-20, -30))));
}
