using Rovav.Content.House;
using Rovav.Content.Packing;
using Rovav.Content.Widgets;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.DailyLoginBonus;

/// <summary>The popup in which a reward is taken.</summary>
internal sealed class Claim() : Package("DailyLoginBonus")
{
    private const string Folder = "dailyloginbonus__claimbonus__";

    protected override void Build()
    {
        Template(Folder + "fab_claim_bonus", Node("fab_claim_bonus", 1280, 720).With(
            Node("shade", 4000, 4000).Has<Image>(shade => shade.Color = new Color(.04f, 0, .1f, .7f)),
            Node("group", 900, 520).With(
                Node("bg_animation", 100, 100),
                Board("board", 860, 450, BoardStyle.Ruby),
                Ribbon("title", "YOUR GIFT", 440).At(0, 212),
                Group(1), Group(2), Group(3),
                Button("collect", "COLLECT", Material.Emerald, 260, 84).At(0, -140))));

        Item("coins_item", "money-bag");
        Item("xp_boost_item", "rocket");
        Item("vip_points_item", "crown");
        Template(Folder + "normal_card_item", Picture("normal_card_item", Icon(Folder + "texture__card", "flower-playing-cards", 130)).With(
            Label("desc", "", 190, 34, TextStyle.Gold.At(28)).At(0, -84)));

        var rays = Ui("rays_gold_900", 900, 900, canvas => InterfaceArt.DrawRays(canvas, 900, Material.Amber));
        Figure(Folder + "animation__rays", new Act("denglutanchuang_loop", "turning/slow", rays));
        Effect(Folder + "particles__meiridenglu_lingqujieguo", Burst("#ffb040"), CoinFountain());
    }

    /// <summary>Places for so many rewards.</summary>
    private static GameObject Group(int count)
    {
        var group = Node($"group_{count}", 800, 200).At(0, 36);
        for (int index = 1; index <= count; index++)
        {
            group.With(Node($"item_{index}", 150, 150).At((index - (count + 1) / 2f) * 220, 0));
        }
        return group;
    }

    private void Item(string name, string icon) => Template(Folder + name,
        Picture(name, Icon($"{Folder}texture__{name}", icon, 140)).With(Label("label", "", 200, 50, TextStyle.Gold.At(44)).At(0, -88)));
}
