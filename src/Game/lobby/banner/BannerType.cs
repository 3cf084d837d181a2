namespace VELKFunction.Lobby.banner;

/// <summary>The names are also those of the banners' templates.</summary>
public enum BannerType
{
    FirstShopX2 = 0,
    MermaidOffer = 1,
}
