/*
 * Covers figures that play in place of a symbol's picture, the loading spinner, and the rule for
 * asking for a rating. The constructor builds one small figure and keeps it as a template, from
 * which the animation tests and the spinner make their own copies. The animation tests go through
 * Create and then watch the children and the colour of the shared picture. The spinner test also
 * fills static state, the GameBase loader and the asset packages, and empties it again at its end.
 */
using System.Numerics;
using Rovav.Engine;
using Velk.addressable;
using VELKAss;
using VELKPopup.RateUs;
using VELKRovav;

namespace Rovav.Game.Tests.Infra;

/// <summary>Figures over pictures, and what shows them.</summary>
public class FigureItemTests : GameTest
{
    private readonly Template _template;
    private readonly Image _picture;

    public FigureItemTests()
    {
        var figure = new GameObject("figure").Add<Figure>();
        figure.Data = new FigureData("figure")
        {
            Parts = [new FigurePart(new Sprite("part", new Vector2(10, 10), () => null), Vector2.Zero, false)],
            Animations = new Dictionary<string, FigureAnimation>
            {
                ["win"] = new("win", .5f, []),
                ["loding_quan"] = new("loding_quan", 1, []),
            },
        };
        _template = Template.Capture(figure.GameObject);
        // Only the template is needed from here on; the live figure would otherwise stay in the
        // scene.
        figure.GameObject.DestroyNow();
        _picture = new GameObject("symbol").Add<Image>();
        // Yellow differs from both white and clear, so a test can tell that the picture's own
        // colour was restored.
        _picture.Color = new Color(1, 1, 0);
    }

    [Theory]
    [InlineData(1, true)]
    [InlineData(2, false)]
    public void An_animation_ends_unless_it_loops(int loops, bool ends)
    {
        var animation = Create();
        animation.RemoveMask(true);
        animation.Play(0, .2f, loops);
        RunSeconds(.3f);
        Assert.Equal((1, Color.Clear), (_picture.GameObject.Children.Count, _picture.Color));
        RunSeconds(1);
        // Two runs of .5 seconds would be over by now, even with .2 seconds of waiting before
        // them. A value of 2 therefore means looping and not a number of runs.
        Assert.Equal(ends, animation.IsDestroyed);
        // Stop must work in both cases, also on a component that has already ended and destroyed
        // itself, and leave the picture as it was.
        animation.Stop();
        Assert.Empty(_picture.GameObject.Children);
        Assert.Equal(new Color(1, 1, 0), _picture.Color);
    }

    [Fact]
    public void A_symbol_plays_again_on_the_same_figure()
    {
        var animation = Create();
        animation.PlaySymbol(0, 0, 1, false);
        RunSeconds(1);
        var figure = Assert.Single(_picture.GameObject.Children);
        // The first run is over, but its figure stays under the picture. The second run must take
        // that same object and not add another.
        animation.PlaySymbol(0, 0, 1, false);
        RunSeconds(1);
        Assert.Same(figure, Assert.Single(_picture.GameObject.Children));
        Assert.False(animation.IsDestroyed);
    }

    [Theory]
    [InlineData(20, 20)]
    [InlineData(100, 100)]
    public void The_spinner_closes_by_itself(float overTime, float seconds)
    {
        var topView = new GameObject("TopView");
        var mask = new GameObject("fab_loading");
        mask.Add<Image>();
        new GameObject("loading_image", mask).Add<Image>();
        // The addresses use double underscores where paths have slashes, and the JSON list ties
        // the animation's name to the figure template.
        Assets.Add(new MemoryPackage("Spinner")
            .Add("publicbase__load__fab_loading", Template.Capture(mask))
            .Add("loding_quan", _template)
            .Add("Spinner__animation", new TextAsset("", """[{"name":"loding_quan","path":["loding_quan"]}]""")));
        mask.DestroyNow();
        var loader = ResourcesLoaderPool.GameBase = new ResourcesLoader_Theme("Spinner", []);
        // Loading is a routine, so frames must run before the spinner can find its template.
        _picture.StartRoutine(loader.LoadAll());
        Run(10);

        LoadingImage.Open(false, overTime);
        // The second call adds no second spinner and leaves the time limit of the first alone: it
        // is still there one second before the limit and gone .1 seconds after it.
        LoadingImage.Open();
        Assert.Single(topView.Children);
        RunSeconds(seconds - 1);
        Assert.Single(topView.Children);
        RunSeconds(1.1f);
        Assert.Empty(topView.Children);

        // One wait ends and the next begins within a frame.
        LoadingImage.Open();
        LoadingImage.Close();
        LoadingImage.Open();
        Run();
        Assert.Single(topView.Children);
        LoadingImage.Close();
        Run();
        Assert.Empty(topView.Children);
        // The loader is static and would outlive this test.
        ResourcesLoaderPool.GameBase = null;
        Assets.Release("Spinner");
    }

    [Theory]
    [InlineData(100, 2999, 0, false)]
    [InlineData(100, 3000, 0, true)]
    [InlineData(99, 3000, 0, false)]
    [InlineData(100, 3000, 1, false)]
    public void A_rating_is_asked_for_after_a_lucky_spin(int spins, long wins, int rated, bool isAsked)
    {
        MachineVisit.Begin(null);
        // The rows pin each limit from both sides: 100 spins but not 99, wins of 30 times the 100
        // in TotalBets but not 2999, and no question once a rating is stored.
        ThemeSession.Instance = new ThemeSession { TotalBets = 100, SpinTimes = spins, TotalWins = wins };
        Settings.SetInt(RateUsPop.GetSaveKey(), rated);
        Assert.Equal(isAsked, RateUsPop.AllowRateUs());
    }

    private SpineAnimation Create()
    {
        var animation = _picture.GameObject.Add<SpineAnimation>();
        animation.InitAnimationObj(_template);
        animation.InitAnimationName("win");
        return animation;
    }
}
