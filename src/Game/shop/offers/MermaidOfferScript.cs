/*
 * Shows the offer named "MermaidOffer" and leaves all behaviour to the base class.
 */
namespace VELKRovav.Lobby.Promotions;

public sealed class MermaidOfferScript : BasePromotionController
{
    public static void Build(GameObject popup) => Build<MermaidOfferScript>(popup, "MermaidOffer");
}
