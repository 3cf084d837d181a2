using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.DailyLoginBonus;

/// <summary>The popup in which a reward is taken.</summary>
internal sealed class Claim : GiftPackage
{
    private const string Folder = "dailyloginbonus__claimbonus__";

    protected override void Build()
    {
        Template(Folder + "fab_claim_bonus", ClaimPanel("fab_claim_bonus", "YOUR GIFT", most: 3));
        foreach (string name in (string[])["coins_item", "xp_boost_item", "vip_points_item"])
        {
            Template(Folder + name, RewardItem(name));
        }
        var card = Stars(Picture("normal_card_item", CardPack(Folder + "texture__card", 92)), Folder).At(-88, 0);
        card.FindChild("star_group")!.At(136, -22).Scaled(1.2f);
        Template(Folder + "normal_card_item",
            card.With(Label("desc", "", 170, 40, TextStyle.Gold.At(34)).At(136, 14)));
        ClaimRays(Folder + "animation__rays");
        ClaimCoins(Folder + "particles__meiridenglu_lingqujieguo");
    }
}
