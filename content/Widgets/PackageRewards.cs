using Rovav.Content.Kit;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packing;

// Panels in which rewards are taken.
public abstract partial class Package
{
    /// <summary>
    /// A board with the places "group_1/item_1", "group_2/item_1" and so on for one or more rewards, "collect" below
    /// them and "bg_animation" behind, all in "group".
    /// </summary>
    /// <param name="most">Rewards at the most.</param>
    protected GameObject ClaimPanel(string name, string title, int most = 1)
    {
        var group = Node("group", 900, 520).With(
            Node("bg_animation", 100, 100),
            Board("board", 860, 450, BoardStyle.Ruby),
            Ribbon("title", title, 440).At(0, 212));
        for (int count = 1; count <= most; count++)
        {
            var places = Node($"group_{count}", 800, 200).At(0, 36);
            for (int index = 1; index <= count; index++)
            {
                places.With(Node($"item_{index}", 150, 150).At((index - (count + 1) / 2f) * 220, 0));
            }
            group.With(places);
        }
        return Shade(name).With(group.With(Button("collect", "COLLECT", Material.Emerald, 260, 84).At(0, -140)));
    }

    /// <summary>A picture with an amount below it in "label", to be put into a place of a claim panel.</summary>
    protected GameObject RewardItem(string name, string icon) =>
        Picture(name,
            Ui($"reward_{icon}", 140, 140,
                canvas => Sticker.DrawIcon(canvas, icon, SkiaSharp.SKRect.Create(140, 140), new(0xff, 0xcf, 0x5a))))
            .With(Label("label", "", 200, 50, TextStyle.Gold.At(44)).At(0, -88));

    /// <summary>Light that turns behind a claim panel, named as the game calls it.</summary>
    protected void ClaimRays(string key) => Figure(key, new Act("denglutanchuang_loop", "turning/slow",
        Ui("rays_gold_900", 900, 900, canvas => InterfaceArt.DrawRays(canvas, 900, Material.Amber))));
}
