/*
 * Tests how asset packages are loaded, looked up and let go. The constructor registers a small
 * package in memory for each test and Dispose releases it, so every test starts with the same
 * content. The Load helpers run a loader's routine over a few frames, after which its lookups can
 * be asked. The tests with ResourcesLoader_Theme cover whole groups and the pool of loaders, while
 * the one with ResourcesLoader covers single assets that a screen requests and releases.
 */
using Rovav.Engine;
using SkiaSharp;
using Velk.addressable;
using VELKAss;

namespace Rovav.Game.Tests.Infra;

public class LoaderTests : GameTest
{
    /// <summary>
    /// One sprite object serves under several addresses, so the tests can compare by identity; it
    /// has no picture to draw.
    /// </summary>
    private static readonly Sprite Star = new("star", new System.Numerics.Vector2(10, 10), () => (SKImage?)null);

    public LoaderTests()
    {
        var card = new GameObject("card");
        Assets.Add(new MemoryPackage("Group")
            .Add("hall__texture__loader_star", Star)
            .Add("star_1", Star)
            .Add("card", Template.Capture(card))
            .Add("click", new SoundClip("click", 1, () => []))
            .Add("Group__sounds",
                new TextAsset("", """[{"name":"press","path":"click"},{"name":"lost","path":"gone"}]"""))
            .Add("Group__animation", new TextAsset("",
                """[{"name":"twinkle","path":["STAR_1","star_1"]},{"name":"figure","path":["card"],"scale":0.5}]"""))
            .Add("Group__symbol", new TextAsset("", """
                [{"id":1,"image":"star_1","priority":2},
                 {"id":2,"image":"star_1","priority":9,"animation":"twinkle"}]
                """)));
        card.DestroyNow();
    }

    public override void Dispose()
    {
        // The package goes before the base class cleans up, so the next test can add one with the
        // same label.
        Assets.Release("Group");
        base.Dispose();
    }

    [Fact]
    public void A_whole_group_answers_by_path_and_name()
    {
        var loader = Load("Group");
        Assert.Equal((true, 1f), (loader.IsFinished(), loader.GetPercentage()));
        Assert.Same(Star, loader.GetSprite("hall/texture/loader_star"));
        // A path that exists but holds another kind of asset answers null, like an unknown one.
        Assert.Null(loader.GetGameObject("hall/texture/loader_star"));
        Assert.NotNull(loader.GetSound("press"));
        Assert.Equal((true, false), (loader.ContainsSounds("press"), loader.ContainsSounds("lost")));
        // The list writes one path in capitals, so two sprites here mean that case is ignored.
        Assert.Equal([Star, Star], loader.GetAnimation("twinkle")!);
        Assert.NotNull(loader.GetSpinAnimation("figure"));
        // 2 stands for a row of sprites, 1 for a figure template and 0 for a name that isn't
        // listed.
        Assert.Equal([2, 1, 0], ((string[])["twinkle", "figure", "nobody"]).Select(loader.GetAnimationType));
        // Symbol 2 with priority 9 comes before symbol 1 with priority 2.
        Assert.Equal([2, 1], loader.GetSymbolAnimationList().Select(symbol => symbol.ItemID));
        // Symbols are stricter than the other lookups: an unknown id throws, where a missing
        // sprite is null.
        Assert.Throws<KeyNotFoundException>(() => loader.GetSymbol(7));
        Assert.Null(loader.GetJsonData("Group/sounds"));
        Assert.Null(loader.GetSprite("nowhere"));
        loader.Clear();
        Assert.Null(loader.GetSprite("star_1"));
        // Clearing drops the assets but not the finished state; the loader in the next test does
        // reset it.
        Assert.True(loader.IsFinished());
    }

    [Fact]
    public void A_package_loads_once_and_again_after_it_was_cleared()
    {
        // The full name is needed because ResourcesLoader alone means another class here. It can
        // be passed to Load, so it is a ResourcesLoader_Theme too.
        var loader = new VELKRovav.ResourcesLoader("Group");
        Load(loader);
        Load(loader);
        ExpectError("Resource is Already Loaded, resource name: Group");
        Assert.Same(Star, loader.GetSprite("star_1"));
        loader.Clear();
        Assert.False(loader.IsFinished());
    }

    [Fact]
    public void A_screens_loader_keeps_its_answers_until_it_is_released()
    {
        var parent = new GameObject("screen");
        var loader = new ResourcesLoader(["cards"]);
        var first = loader.LoadAssetAsync<Template>("card");
        // Asking twice gives the same task, not just an equal result.
        Assert.Same(first, loader.LoadAssetAsync<Template>("card"));
        var card = loader.InstantiateGameObjectAsync("card", parent).Result!;
        Assert.Same(parent, card.Parent);
        loader.ReleaseAll();
        // A second release must do no harm, and objects made by the loader are destroyed with it.
        loader.ReleaseAll();
        Assert.True(card.IsDestroyed);
        Assert.NotSame(first, loader.LoadAssetAsync<Template>("card"));

        Assert.Null(loader.InstantiateGameObjectAsync("gone", parent).Result);
        ExpectError("gone Load Failed ");
        var size = loader.GetDownloadSizeAsync("Group");
        Assert.Equal((0, true), (size.Result, loader.IsResReady()));
    }

    [Fact]
    public void A_screen_hands_over_only_its_own_pictures()
    {
        var loader = Load("Group", "cards");
        var pictures = new List<Sprite>();
        loader.RequestAtlas("albums", pictures.AddRange);
        // A collection that wasn't named when the loader was made yields nothing.
        Assert.Empty(pictures);
        loader.RequestAtlas("cards", pictures.AddRange);
        // Star is there twice because the package holds it under two addresses. No frame runs in
        // between, so the callback comes within the call.
        Assert.Equal([Star, Star], pictures);
    }

    [Fact]
    public void Entering_a_machine_lets_go_of_the_lobby()
    {
        ResourcesLoaderPool.LobbyResourcesLoader = Load("Group");
        var shared = ResourcesLoaderPool.GameBase = new ResourcesLoader_Theme("GameBase", []);
        ResourcesLoaderPool.ClearOnEnterTheme();
        Assert.Null(ResourcesLoaderPool.LobbyResourcesLoader);
        // Only the lobby's loader goes and its package closes; the shared one must survive the
        // change.
        Assert.Same(shared, ResourcesLoaderPool.GameBase);
        Assert.False(Assets.IsOpen("Group"));
        ResourcesLoaderPool.GameBase = null;
    }

    private static ResourcesLoader_Theme Load(string label, params string[] collections) =>
        Load(new ResourcesLoader_Theme(label, collections));

    private static ResourcesLoader_Theme Load(ResourcesLoader_Theme loader)
    {
        // Routines need a component to run on, so a fresh object carries this one. Ten frames have
        // to be enough for LoadAll.
        new GameObject().Add<Runner>().StartRoutine(loader.LoadAll());
        Run(10);
        return loader;
    }

    private sealed class Runner : Component;
}
