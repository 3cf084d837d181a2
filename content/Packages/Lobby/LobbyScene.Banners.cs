/*
 * Builds the column of offers at the window's left edge and the templates for its banners and page
 * points. Banners makes the column with an empty list, while BuildBanners registers what can be
 * put into it. BannerSpace also places the machine list, the side bar and the page points of the
 * lobby, so a new BannerWidth moves those too.
 */
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Lobby;

// What is on sale, left of the machines.
internal sealed partial class LobbyScene
{
    private const float BannerWidth = 232;
    private const float BannerHeight = 408;

    /// <summary>How much of the window's width the banners take from the machines.</summary>
    private const float BannerSpace = BannerWidth + 16;

    private GameObject Banners()
    {
        var pages = Node("page_point_group", 100, 20)
            .Has<HorizontalLayout>(
                layout => (layout.Spacing, layout.ChildAlignment) = (new(6, 0), TextAlignment.Center));
        // The banners come and go at the edges of their bar, not at those of a page.
        const float width = BannerSpace - 3;
        // Puts the banners 10 units from the bar's left edge: 116 + 10 - 122.5 = 3.5, so a banner
        // covers -112.5 to 119.5 of a bar that ends at 122.5.
        const float middle = BannerWidth / 2 + 10 - width / 2;
        var banners = List("banners", "Content", BannerWidth, BannerHeight, spacing: 14, isVertical: false);
        // The list's own mask would cut banners off at a page's edges; the mask of the bar below
        // takes over the clipping.
        banners.Get<RectMask>()!.DestroyNow();
        return Node("promotion_bar_big", width, 496).Has<RectMask>().With(
            banners.At(middle, 40),
            pages.At(middle, -117),
            Button("sale_btn", "SALE", Material.Ruby, 208, 66).Script("VELKFunction.Sale.SaleButton").At(middle, -206))
            .From(-1, 0).At(width / 2, 18);
    }

    private void BuildBanners()
    {
        Banner("FirstShopX2", BoardStyle.Ruby, "money-bag", "WELCOME", "OFFERS", "Up to 150% more", "SHOP");
        Banner("MermaidOffer", BoardStyle.Sapphire, "mermaid", "MERMAID'S", "TREASURE", "Coins from the sea", "OPEN");
        var light = Sprite("hall__texture__banner_point", 18, 18, canvas => LobbyArt.DrawPoint(canvas, 18));
        // The same light is used twice: tinted dark as the ground, and untinted as the child that
        // lies on it.
        var ground = Picture("banner_point_bg", light);
        ground.Get<Image>()!.Color = new Color(.5f, .4f, .7f, .8f);
        Template("hall__prefabs__banner_point_bg", ground.With(Picture("point", light)).Untouchable());
    }

    /// <summary>
    /// The type ends the template's key and the icon's name ends the texture's key. The whole board
    /// is a button besides the one it carries, and it keeps its size when pressed.
    /// </summary>
    private void Banner(
        string type, BoardStyle style, string icon, string first, string second, string text, string button) =>
        Template("hall__prefabs__banner_" + type, Board("banner_" + type, BannerWidth, BannerHeight, style)
            .Has<Engine.Button>(banner => banner.ShrinksWhenPressed = false).With(
                Label("title_1", first, 176, 36, TextStyle.Title.At(31)).At(0, 146),
                Label("title_2", second, 176, 36, TextStyle.Title.At(31)).At(0, 110),
                Picture("picture", Icon("hall__texture__banner_" + icon, icon, 150)).At(0, 16).Untouchable(),
                Label("text", text, 176, 26, TextStyle.Body.At(20)).At(0, -70),
                Button("open_btn", button, Material.Emerald, 150, 52).At(0, -111)));
}
