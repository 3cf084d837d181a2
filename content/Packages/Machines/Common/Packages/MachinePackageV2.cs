using System.Runtime.CompilerServices;
using Rovav.Engine;
using static Rovav.Content.Widgets.Nodes;

namespace Rovav.Content.Packages.Machines;

/// <summary>
/// A machine that brings a scene of its own, as all of the newer framework do. The game adds the bars.
/// </summary>
public abstract class MachinePackageV2(string label, MachineTheme theme, [CallerFilePath] string file = "")
    : MachinePackage(label, theme, file)
{
    /// <summary>The scene that the game opens.</summary>
    /// <param name="playBar">See <see cref="PlayBar"/>.</param>
    /// <param name="pool">What the game copies onto the reels and into the background.</param>
    /// <param name="popups">What announces and ends its features; they are hidden until the game copies them.</param>
    protected void Scene(GameObject playBar, IEnumerable<GameObject> pool, IEnumerable<GameObject> popups) =>
        Template($"scenes/{Name}_scene", MachineScene.Root(
            Node("BackGround").Stretch()
                .Has<Image>(image => (image.Color, image.IsTouchable) = (Color.Black, false))
                .With(playBar),
            pool,
            popups.Select(popup => popup.Hidden())));

    /// <summary>The pay table under the keys that the client expects unless its configuration names others.</summary>
    protected void PayTable(MachineLayout layout, params IReadOnlyList<PayTablePage> pages) => PayTable(
        layout.IsPortrait, $"rovav__{Name}__paytable__board", $"rovav__{Name}__paytable__{{0}}", drop: 0, pages);

    /// <summary>"PlayBar/Base_Plane" with a panel for each game.</summary>
    protected GameObject PlayBar(params IReadOnlyList<MachineGame> games) => Node("PlayBar").With(
        Node("Base_Plane", games[0].Layout.IsPortrait ? 0 : MachineLayout.LandscapeWidth)
            .With([.. games.Select(GamePanel)]));

    /// <summary>
    /// "background", "reel_ground", the reels in "View", "reel_frame", "title", "View_2" and the game's own parts, all
    /// placed from the middle of the reels, as the game expects.
    /// </summary>
    protected GameObject GamePanel(MachineGame game)
    {
        Games.Add(game);
        var layout = game.Layout;
        var panel = Node(game.Name).At(0, layout.Y).With(
            Picture("background", Background(Texture(game.Name + "_background"), game)).At(0, -layout.Y)
                .With([.. game.Behind]),
            Picture("reel_ground", ReelGround(Texture(game.Name + "_reels"), game)),
            MachineScene.Reels(layout, game.IsGrid),
            Picture("reel_frame", ReelFrame(Texture(game.Name + "_frame"), game)),
            TitleSign(game),
            Node("View_2", layout.Width, layout.Height));
        return LetTouchesThrough(panel.With([.. game.Parts]));
    }

    internal override GameObject Show(MachineGame game) =>
        Node("screen")
            .With(Assets.TryGet<Template>($"scenes/{Name}_scene")!.Instantiate(Node("scene")).Find(game.Name));
}
