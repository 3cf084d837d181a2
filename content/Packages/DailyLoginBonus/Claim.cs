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
        var card = Stars(Picture("normal_card_item", CardPack(Folder + "texture__card", 130)), Folder);
        card.FindChild("star_group")!.At(104, -84).Scaled(1.5f);
        Template(Folder + "normal_card_item",
            card.With(Label("desc", "", 120, 34, TextStyle.Gold.At(28)).At(-24, -84)));
        ClaimRays(Folder + "animation__rays");
        ClaimCoins(Folder + "particles__meiridenglu_lingqujieguo");
    }
}
