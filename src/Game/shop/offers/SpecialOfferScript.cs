/*
 * Supplies only the texts and the name that set this promotion apart; the inherited generic Build,
 * given this type, does the work on the popup.
 */
namespace VELKRovav.Lobby.Promotions;

/// <summary>For players who have bought something before.</summary>
public sealed class SpecialOfferScript : BasePromotionController
{
    protected override string DiscountLabel => "extra_percent_label_";

    public static void Build(GameObject popup) => Build<SpecialOfferScript>(popup, "SpecialOffer");

    protected override string DescribeOriginCoins(long coins) => $"WAS  {Write(coins)}  COINS";

    protected override string DescribeVipPoints(int points) => $"+{Write(points)} VIP POINTS";
}
