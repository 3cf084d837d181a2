/*
 * Puts the lobby's scene together and registers what it refers to: the background, the animations
 * and particles, and the banners. Build nests the parts made by the other methods of this class,
 * and their order is the order of layers. The machine list comes first, so the side bar, banners
 * and both bars lie over it, and the shades come last to cover them all. Background and lights are
 * templates and effects of their own, bound by key and not by reference.
 */
using System.Numerics;
using Rovav.Content.Kit;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Lobby;

/// <summary>The lobby itself: machines between two bars, and the boulevard behind them.</summary>
internal sealed partial class LobbyScene() : Package("Lobby")
{
    protected override void Build()
    {
        // The page points stand at half of BannerSpace, which is the middle of the room left for
        // machines: in a window of 1280 that room runs from -392 to 640, with its middle at 124.
        Template("scenes/lobby", Node("RootCanvas").Stretch().Has<Canvas>().Script("VELKFunction.Shop.ShopScript").With(
            Node("lobby").Stretch().With(
                MachineList(), SideBar(), Banners(), Node("PointParent", 600, 20).At(BannerSpace / 2, -246), TopBar(), BottomBar(),
                Shade("mask").Hidden(),
                SettingsShade())
                .Script("VELKFunction.Lobby.LobbySceneManager")
                .Script("VELKFunction.Lobby.NormalLobbyScene"),
            Node("TopView").Stretch()));
        BuildBackground();
        BuildLights();
        BuildBanners();
    }

    /// <summary>Places of icons count from the list's left end.</summary>
    private static GameObject MachineList()
    {
        // Anchor and pivot are both at the left end, so a wider content grows to the right and the
        // icons already placed stay where they are.
        var content = Node("ThemeListContant", 1043, 496).From(-1, 0);
        content.Pivot = new Vector2(0, .5f);
        // The anchors set below stretch the list over its parent's width, so a negative width is
        // an amount taken off: 1280 leaves 1032. The clear image lets a drag begin between the
        // icons.
        var list = Node("normal_theme_list", -BannerSpace, 496).With(content)
            .Has<RectMask>()
            .Has<Image>(touches => touches.Color = Color.Clear)
            .Has<ScrollView>(view => (view.Content, view.IsVertical) = (content, false));
        (list.AnchorMin, list.AnchorMax, list.Pivot) = (new Vector2(0, .5f), new Vector2(1, .5f), new Vector2(0, .5f));
        // The left edge starts where the banners' space ends; the height of 496 and the 18 upwards
        // match the banners' bar.
        return list.At(BannerSpace, 18);
    }

    /// <summary>The ground of the banners, under which the machines go.</summary>
    private GameObject SideBar()
    {
        const float shadow = 14;
        // The ground is 248 wide, and 14 more units of shadow fall on the machines beside it.
        var side = Picture("side_bar", Sprite("hall__texture__side_bar", BannerSpace + shadow, 32, canvas =>
            LobbyArt.DrawSide(canvas, new SKSize(BannerSpace + shadow, 32), shadow)));
        (side.AnchorMin, side.AnchorMax, side.Pivot) = (Vector2.Zero, Vector2.UnitY, new Vector2(0, .5f));
        // Height zero means no difference from the parent, since the anchors stretch it from
        // bottom to top; the picture 32 high is drawn out to fit.
        return side.Sized(BannerSpace + shadow, 0).Untouchable();
    }

    private void BuildBackground()
    {
        var size = new SKSize(1600, 720);
        var view = Sprite("hall__texture__lobby_bg", size.Width, size.Height,
            canvas => LobbyArt.DrawBackground(canvas, size));
        var beam = new SKSize(204, 1400);
        Figure("hall__animation__searchlights", new Act("searchlights", "searchlight/sweep", Sprite(
            "hall__texture__beam", beam.Width, beam.Height, canvas => LobbyArt.DrawBeam(canvas, beam))));
        // The template below refers to this by key, a space and the name sparks, so all three
        // places change together. The area is smaller than the view of 1600 by 720, and the
        // colours start and end fully clear so that no spark appears or goes abruptly.
        Effect("hall__particles__night_air", Sparks(1500, 620));
        Template("hall__prefabs__lobby_bg", Picture("lobby_bg", view).With(
            Node("searchlights").Has<Figure>(figure =>
            {
                // Both the key and the name of the starting animation have to match the figure
                // registered above.
                figure.Data = FigureData.Reference("hall__animation__searchlights");
                (figure.StartingAnimation, figure.StartsLooping) = ("searchlights", true);
            }),
            Node("sparks")
                .Has<Particles>(particles => particles.Data = ParticleData.Reference("hall__particles__night_air "
                    + "sparks")))
            .Untouchable());
    }

    private void BuildLights()
    {
        Figure("hall__animation__glint", new Act("leve_kuang", "glint/wide"), new Act("lan", "glint/near"));
        var hand = Icon("hall__texture__hand", "backhand-index-pointing-up", 96);
        // Both acts use the same hand, one to bring it in and one to tap.
        Figure("hall__animation__hand", new Act("shou2", "hand/come", hand), new Act("shou", "hand/tap", hand));
        GiftBow("hall__animation__gift", "hudiejie");
        Effect("hall__sweepanimation__prefabs__sg2", Glitter(1240, 10, 5));
        Effect("hall__sweepanimation__prefabs__sg1", Glitter(1240, 10, 5));
    }

    /// <summary>Lights of the city that rise slowly and fade.</summary>
    private ParticleData Sparks(float width, float height) => new("sparks")
    {
        Sprite = Sprite("hall__texture__spark", 40, 40,
            canvas => Rays.DrawGlow(canvas, new SKPoint(20, 20), 19, new SKColor(0xff, 0xd8, 0x90))),
        Rate = 9,
        Loops = true,
        Life = new(4, 8),
        Area = new(width, height),
        IsBox = true,
        Direction = new(70, 110),
        Speed = new(12, 34),
        Scale = new(.25f, 1.1f),
        ColorOverLife = [Color.White with { A = 0 }, Color.White with { A = .8f }, Color.White with { A = .5f },
            Color.White with { A = 0 }],
    };
}
