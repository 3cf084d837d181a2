/*
 * Registers a builder for each of the first four scenes. When a scene is loaded, its builder
 * prefers a template from the content; only without one does it make a root canvas, run the given
 * build action and add the TopView object.
 */
using System.Numerics;
using Rovav.Engine;
using VELKMod;
using VELKMod.Loading;

namespace Rovav.Game;

/// <summary>Plain scenes for as long as the content has none of that name.</summary>
internal static class StandInScenes
{
    public static void Register()
    {
        // The left side runs first and creates the "logo" object, so Find on the right already has
        // it to return.
        Register(SceneNames.Logo, root => AddText(root, "logo", "ROVAV", 120).GameObject.Add<LogoLoading>().logo =
            root.Find("logo")!.Add<Image>());
        Register(SceneNames.Start, root => new GameObject("GameManager").Add<GameManager>());
        Register(SceneNames.LoadingGame, root =>
        {
            AddText(root, "label_loading", "Loading...", 30);
            var process = AddText(root, "process", "", 30).GameObject;
            process.Position = new Vector2(0, -100);
            process.Size = new Vector2(600, 30);
            var view = process.Add<GameProcess>();
            view.process_Bar = process.Add<Image>();
            view.process_Bar.Kind = ImageKind.Filled;
            root.Add<LoadingGame>();
        });
        Register(SceneNames.Lobby, root => AddText(root, "title", "Lobby", 60));
    }

    private static void Register(string name, Action<GameObject> build) => Scenes.Register(name, () =>
    {
        // Looked up when the scene is built, not at registration. "Loading_game" is sought as
        // "scenes/loading_game".
        if (Assets.TryGet<Template>("scenes/" + name.ToLowerInvariant()) is { } template)
        {
            template.Instantiate(null);
            return;
        }
        var root = new GameObject("RootCanvas").Stretch();
        root.Add<Canvas>();
        build(root);
        // TestBackdoorBtn looks for an object of this name to hang its panel on.
        new GameObject("TopView", root).Stretch();
    });

    private static Text AddText(GameObject root, string name, string value, float size)
    {
        var text = new GameObject(name, root) { Size = new Vector2(900, 160) }.Add<Text>();
        (text.Value, text.FontSize) = (value, size);
        return text;
    }
}
