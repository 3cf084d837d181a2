/*
 * Builds the pieces of the video reward screen: sprites and icons first, then a dark shade and a
 * panel as separate templates. The panel holds fields that start empty or hidden and get their
 * content while the game runs.
 */
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Award;

/// <summary>
/// The reward for a watched video. For a gift the game moves amount and parcel to the foot of the screen.
/// </summary>
internal sealed class Reward() : Package("award")
{
    protected override void Build()
    {
        // Kept in a variable because the panel below uses the same sprite. The size is given
        // twice, for the sprite and for the drawing, and the two must agree.
        var coins = Sprite("award__ad", 440, 170, canvas => InterfaceArt.DrawCoinHeap(canvas, new SKSize(440, 170)));
        Icon("award__facebook_reward", "wrapped-gift", 200);
        Icon("award__gift", "money-bag", 110);

        Template("award__shadepanel", Node("shadepanel").Stretch()
            .Has<Shade>(shade => shade.Color = new Color(.04f, 0, .1f, .82f)));
        // Places count from the centre with y upwards, so 270 is near the top and -300 near the
        // foot. The parcel starts at scale 0 and stays unseen until it is scaled up.
        Template("award__fab_reward", Node("fab_reward", 1280, 720).With(
            Picture("rays", Ui("rays_gold_760", 760, 760, canvas => InterfaceArt.DrawRays(canvas, 760, Material.Amber)))
                .At(0, 70),
            Label("rewardslogan", "YOU GOT", 800, 70, TextStyle.Title.At(64)).At(0, 270),
            Picture("rewardtype", coins).At(0, 70),
            Node("rewardgift", 110, 110).Has<Image>(image => image.Color = Color.White).At(0, -300).Scaled(0),
            Label("rewardcoins", "", 700, 76, TextStyle.Gold.At(64)).At(0, -96),
            Button("rewardcollect", "COLLECT", Material.Emerald, 280, 90).At(0, -206)));
    }
}
