/*
 * Registers the templates and textures from which the machines' icons, their overlays and the
 * list's trimmings are put together. Build makes the two sizes of icon and then calls three
 * helpers, which draw sprites and nest them in templates. The parts are known outside by string
 * keys alone, hall__prefabs__ for templates and hall__texture__ for sprites, so a renamed key
 * breaks whoever looks it up. The shades over a small icon take their size from Small, but offsets
 * and label widths are fixed numbers and have to be adjusted by hand.
 */
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;
using Material = Rovav.Content.Kit.Material;

namespace Rovav.Content.Packages.Lobby;

/// <summary>What the list of machines is made of: icons and everything that lies on them.</summary>
internal sealed class LobbyIcons() : Package("Lobby")
{
    private static readonly SKSize Small = new(212, 240);
    private static readonly SKSize Big = new(264, 488);

    protected override void Build()
    {
        var small = Node("fab_small_icon", Small.Width, Small.Height).Has<Engine.Button>();
        Template("hall__prefabs__fab_small_icon", small.With(
            Node("theme_icon", Small.Width, Small.Height).Has<Image>(),
            Label("Label_Explain", "", 184, 84, TextStyle.Button.At(32)).At(0, -60)));
        var big = Node("fab_big_icon", Big.Width, Big.Height).Has<Engine.Button>();
        // Frame, logo and tag are untouchable, so that a press on them still reaches the icon's
        // button. Offsets count from the middle with y upwards: the logo covers -225 to -95 and so
        // stays inside the icon's -244 to 244.
        Template("hall__prefabs__fab_big_icon", big.With(
            Node("icon_image", Big.Width, Big.Height).Has<Image>(),
            Node("icon_frame", Big.Width, Big.Height).Has<Image>().Untouchable(),
            Node("icon_logo", 240, 130).Has<Image>().At(0, -160).Untouchable(),
            Node("icon_tag", 90, 60).Has<Image>().At(-58, 160).Untouchable()));

        BuildBadges();
        BuildJackpots();
        BuildList();
    }

    private void BuildBadges()
    {
        // The lock and the download overlay share this shade, so a change to its strength shows in
        // both.
        var dark = Sprite("hall__texture__icon_dark", Small.Width, Small.Height,
            canvas => LobbyArt.DrawShade(canvas, Small, .72f));
        var padlock = Icon("hall__texture__icon_lock", "locked", 96);
        Template("hall__prefabs__fab_lock_small", Picture("fab_lock_small", dark)
            .With(Picture("lock", padlock).At(0, 34)).Untouchable());

        var dim = Sprite("hall__texture__icon_dim", Small.Width, Small.Height,
            canvas => LobbyArt.DrawShade(canvas, Small, .5f));
        // At 214 the sign is two units wider than the icon's 212 and stands out by one on either
        // side.
        var soon = Tag("soon", "COMING SOON", new SKSize(214, 50), Material.Violet);
        Template("hall__prefabs__fab_fixed_small", Picture("fab_fixed_small", dim).With(Picture("soon", soon).At(0, 94))
            .Untouchable());

        foreach (var (name, color) in ((string, Material)[])[("new", Material.Emerald), ("hot", Material.Ruby)])
        {
            var tag = Tag(name, name.ToUpperInvariant(), new SKSize(96, 40), color);
            // Below the jackpot, which lies at the same height.
            Template("hall__prefabs__" + name, Node(name).With(Picture("tag", tag).Turned(14).At(-2, -36))
                .Untouchable());
        }

        Template("hall__prefabs__fab_download_small", Node("fab_download_small", Small.Width, Small.Height).With(
            Picture("DownLoadBg", dark),
            // Beside the heroes, since their names lie below.
            Picture("DownLoadImage", Sprite("hall__texture__icon_download", 52, 54, canvas =>
                LobbyArt.DrawDownload(canvas, SKRect.Create(5, 4, 42, 42)))).At(74, 58),
            ProgressBar("DownLoadProcessBg", 176, 30, Material.Emerald, isProcess: true).At(0, -30))
            .Untouchable());
    }

    private void BuildJackpots()
    {
        Jackpot("small", 190, 38, 20);
        Jackpot("big", 236, 50, 27);
    }

    /// <summary>
    /// The text keeps 12 units clear at each end and takes .7 of the plate's height: 190 by 38
    /// leaves it 166 by 26.6.
    /// </summary>
    private void Jackpot(string size, float width, float height, float letters)
    {
        var plate = Sprite($"hall__texture__jackpot_{size}", width, height,
            canvas => LobbyArt.DrawJackpotPlate(canvas, new SKSize(width, height)));
        Template("hall__prefabs__fab_jackpot_" + size, Picture("fab_jackpot_" + size, plate).With(
            Label("jackpot_text", "", width - 24, height * .7f, TextStyle.Gold.At(letters)).At(0, 2)).Untouchable());
    }

    private void BuildList()
    {
        var rod = new SKSize(26, 470);
        Sprite("hall__texture__icon_split_line", rod.Width, rod.Height,
            canvas => LobbyArt.DrawRod(canvas, rod, Material.Ruby));
        Sprite("hall__texture__icon_split_line2", rod.Width, rod.Height,
            canvas => LobbyArt.DrawRod(canvas, rod, Material.Emerald));
        // The bar gets an image without a sprite; the two rods above are only registered under
        // their keys.
        Template("hall__prefabs__vertical_bar", Node("vertical_bar", rod.Width, rod.Height).Has<Image>().Untouchable());
        // The list marks the present page with a bright one.
        var point = Picture("fab_point",
            Sprite("hall__texture__point", 22, 22, canvas => LobbyArt.DrawPoint(canvas, 22))).Untouchable();
        point.Get<Image>()!.Color = new Color(.5f, .4f, .7f, .8f);
        Template("hall__prefabs__fab_point", point);
    }

    /// <summary>
    /// The name ends the texture's key, so a tag with another word, size or colour needs a name of
    /// its own.
    /// </summary>
    private Sprite Tag(string name, string word, SKSize size, Material color) =>
        Sprite("hall__texture__tag_" + name, size.Width, size.Height,
            canvas => LobbyArt.DrawTag(canvas, size, word, color));
}
