using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.GameBase;

/// <summary>Congratulations on a new VIP tier.</summary>
internal sealed class VipLevelUp() : Package("GameBase")
{
    protected override void Build() =>
        Template("publicbase__prefabs__vip_level_up__vip_level_up", Shade("vip_level_up").With(
            Dialog("bg", "NEW VIP LEVEL", 760, 520, BoardStyle.Ruby,
                Picture("rays", Ui("rays_gold_360", 360, 360, canvas =>
                    InterfaceArt.DrawRays(canvas, 360, Material.Amber))).At(0, 64),
                Node("vip_icon", 110, 110).Has<Image>().Scaled(1.7f).At(0, 64),
                Node("vip_label", 300, 60).Has<Image>().At(0, -76),
                Button("check_btn", "VIP CLUB", Material.Amber, 260).At(0, -166),
                CloseButton("close_btn").From(1, 1).At(-20, -30))));
}
