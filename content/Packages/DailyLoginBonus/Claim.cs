using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.DailyLoginBonus;

/// <summary>The popup in which a reward is taken.</summary>
internal sealed class Claim() : Package("DailyLoginBonus")
{
    private const string Folder = "dailyloginbonus__claimbonus__";

    protected override void Build()
    {
        Template(Folder + "fab_claim_bonus", ClaimPanel("fab_claim_bonus", "YOUR GIFT", most: 3));
        Item("coins_item", "money-bag");
        Item("xp_boost_item", "rocket");
        Item("vip_points_item", "crown");
        Template(Folder + "normal_card_item", Picture("normal_card_item", Icon(Folder + "texture__card", "flower-playing-cards", 130)).With(
            Label("desc", "", 190, 34, TextStyle.Gold.At(28)).At(0, -84)));
        ClaimRays(Folder + "animation__rays");
        Effect(Folder + "particles__meiridenglu_lingqujieguo", Burst("#ffb040"), CoinFountain());
    }

    private void Item(string name, string icon) => Template(Folder + name, RewardItem(name, icon));
}
