/*
 * Fills the lobby's banner strip from templates and sets up its paging. InitBanners clears the
 * strip, makes a banner and a page point for the types from GetBanners, and hands the points to a
 * new ScrollRectController if there are several. OnCreate only registers the instance, so the
 * strip isn't filled until InitBanners is called.
 */
using VELKAss;
using VELKModel;

namespace VELKFunction.Lobby.banner;

/// <summary>The banners beside the machines. Several take turns by themselves.</summary>
public sealed class BannerScript : Component
{
    private static BannerScript? _instance;

    public static BannerScript? Instance => _instance.OrNull();

    /// <summary>
    /// The first payment takes the count of types from two to one, which also ends the paging at
    /// the next InitBanners.
    /// </summary>
    public static IReadOnlyList<BannerType> GetBanners() => UserData.user.Payment_count <= 0
        ? [BannerType.FirstShopX2, BannerType.MermaidOffer]
        : [BannerType.MermaidOffer];

    /// <summary>Builds the banners, again whenever a purchase changes the choice.</summary>
    public void InitBanners()
    {
        var view = GameObject.Children[0];
        var content = GameObject.Part("Content");
        var points = GameObject.Part("page_point_group");
        // The old controller goes before the content and points it was given; a new one is added
        // below if it is needed.
        view.Get<ScrollRectController>()?.DestroyNow();
        content.DestroyChildrenNow();
        points.DestroyChildrenNow();
        // It may have shown a later banner, which isn't there any more.
        content.AnchoredPosition = content.AnchoredPosition with { X = 0 };

        var pages = new List<GameObject>();
        foreach (var type in GetBanners())
        {
            var art = ResourcesLoaderPool.LobbyResourcesLoader;
            if (art?.GetGameObject("hall/prefabs/banner_" + type)?.Instantiate(content) is { } banner
                && art.GetGameObject("hall__prefabs__banner_point_bg")?.Instantiate(points)
                    .FindChild("point") is { } point)
            {
                banner.Add(type == BannerType.FirstShopX2 ? typeof(FirstShopX2Item) : typeof(MermaidOfferItem));
                pages.Add(point);
            }
        }
        // With a single page there is nothing to scroll to, so both the points and the scrolling
        // are switched off.
        points.Active = view.Get<ScrollView>()!.Enabled = pages.Count > 1;
        if (pages.Count > 1)
        {
            view.Add<ScrollRectController>().InitScrollRect(content, needRoll: true, pages);
        }
    }

    protected override void OnCreate() => _instance = Instance ?? this;

    protected override void OnDestroy()
    {
        // A second component that never became the instance must not clear the registered one when
        // it goes.
        if (ReferenceEquals(_instance, this))
        {
            _instance = null;
        }
    }
}
