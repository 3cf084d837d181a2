namespace Rovav.Content.Packages.GameBase;

/// <summary>The pictures of <see cref="Vip"/> for other packages' templates. Their package is always open.</summary>
internal static class VipTiers
{
    /// <summary>From the lowest tier to the highest.</summary>
    public static readonly string[] Names = ["bronze", "silver", "gold", "platinum", "velk", "diamond", "blackdiamond"];

    public static Engine.Sprite Badge(string tier) =>
        new("publicbase__texture__vip_icon__" + tier, new(110, 110), () => null);

    public static Engine.Sprite Title(string tier) =>
        new("publicbase__texture__vip_label__" + tier, new(300, 60), () => null);
}
