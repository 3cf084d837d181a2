namespace VELKRovav.Lobby.Promotions;

/// <summary>Three packages to choose from.</summary>
public sealed class MermaidOffer3Script : BasePromotionController
{
    public static void Build(GameObject popup) => Build<MermaidOffer3Script>(popup, "3MermaidOffer");
}
