/*
 * Checks the animations of a single symbol and the order in which winning lines are shown. The
 * constructor gives the symbol an image with a picture of its own; the tests attach an animation,
 * let the clock run and read the picture or the brightness that results. For the lines, a subclass
 * of the player writes down what it is told to show.
 */
using System.Numerics;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;

namespace Rovav.Game.Tests.Presentation;

/// <summary>Animations of symbols, and the winning lines that they show.</summary>
public class SymbolTests : GameTest
{
    private readonly GameObject _symbol;
    private readonly Image _image;
    private readonly Sprite[] _frames = [.. Enumerable.Range(0, 10).Select(number =>
        new Sprite($"frame {number}", new Vector2(100), () => null))];

    public SymbolTests()
    {
        TestMachine.Open();
        _symbol = new GameObject("symbol");
        _image = _symbol.Add<Image>();
        _image.Sprite = new Sprite("own", new Vector2(180), () => null);
    }

    private FrameAnimation AddFrames()
    {
        var animation = _symbol.Add<FrameAnimation>();
        animation.InitAnimationList([.. _frames]);
        return animation;
    }

    [Fact]
    public void Pictures_follow_the_clock_and_the_symbols_own_comes_back()
    {
        var animation = AddFrames();
        // Ten pictures in 3 seconds are .3 each: after 1 second number 3 is shown, after 2.2
        // number 7 and after 2.5 number 8. At 3.2 the run is over, the symbol's own picture
        // returns and the component is gone.
        animation.Play(3, 0, 1);
        RunSeconds(1);
        Assert.Equal("frame 3", _image.ShownSprite!.Name);
        // The animation must go on although the scaled time stands still.
        Time.Scale = 0;
        RunSeconds(1.2f);
        Assert.Equal("frame 7", _image.ShownSprite!.Name);
        animation.Pause();
        RunSeconds(5);
        Assert.Equal("frame 7", _image.ShownSprite!.Name);
        animation.Resume();
        RunSeconds(.3f);
        Assert.Equal("frame 8", _image.ShownSprite!.Name);
        RunSeconds(.7f);
        Assert.Equal("own", _image.ShownSprite!.Name);
        Assert.Null(_symbol.Get<FrameAnimation>());
        Time.Scale = 1;
    }

    /// <summary>It would be a white rectangle otherwise.</summary>
    [Fact]
    public void An_image_without_a_picture_shows_the_first_one_at_once_and_between_two_runs()
    {
        _image.Sprite = null;
        AddFrames().Play(1, .5f, 2);
        // The first check comes before any frame has passed. 110 frames are about 1.8 seconds,
        // enough for the first run of one second, the half second of pause and the start of the
        // second run.
        for (int frame = 0; frame < 110; frame++)
        {
            Assert.NotNull(_image.ShownSprite);
            RunSeconds(1 / 60f);
        }
    }

    [Fact]
    public void A_symbol_without_an_animation_blinks_and_ends_bright()
    {
        // An unknown name falls back to blinking. For the appearance of a symbol there is no such
        // fallback, and the last line expects null.
        var first = SymbolAnimationBuilder.BuildSymbolAnimation(_image, "unknown")!;
        Assert.IsType<BlinkAnimation>(first);
        first.Play();
        RunSeconds(.45f);
        Assert.InRange(_image.RenderAlpha, .3f, .5f);

        // The next one ends it.
        var second = SymbolAnimationBuilder.BuildSymbolAnimation(_image, null)!;
        // Building the second animation must restore full brightness by itself, before anything is
        // played.
        Assert.Equal(1, _image.RenderAlpha);
        second.Play();
        RunSeconds(3.1f);
        Assert.Equal(1, _image.RenderAlpha);
        Assert.Null(_symbol.Get<BlinkAnimation>());
        Assert.Null(SymbolAnimationBuilder.BuildSymbolApperAnimation(_image, "unknown"));
    }

    /// <summary>
    /// Two lines and the scatters: one after another by hand, all at once while the machine spins by itself.
    /// </summary>
    [Theory]
    [InlineData(false, 2, "5 4 0 5")]
    [InlineData(true, 2, "all all all all")]
    [InlineData(true, 10, "5 4 0 5")]
    public void Lines_play_in_turn_or_together(bool isFree, float ratio, string shown)
    {
        ThemeSession.Instance._IsFreeSpin = isFree;
        ThemeSession.Instance.TotalBets = 10_000;
        var result = new SpinResult(SpinReply.Result((long)(ratio * 10_000), $$"""
            {"win_ratio":{{ratio}},"scatter_wins":500,"hit_lines":[[1,4,3,10],[2,5,3,10]],
            "item_list":[[4,5,0],[4,5,0],[4,5,0],[8,9,4],[9,4,5]]}
            """));
        var player = _symbol.Add<Recorder>();
        player.SetSpinResult(result);
        player.StartRoutine(player.Play());
        // Each line has 3.1 seconds, so shortly before the end of the fourth turn there are four
        // entries: symbols 5 and 4, the scatters as 0, and 5 again. In a free game a win of two
        // bets shows all together, while one of ten bets goes line by line.
        RunSeconds(3.1f * 4 - .2f);
        Assert.Equal(shown, string.Join(' ', player.Shown));
        // The scatters take their turn without being added to the result's own lines.
        Assert.Equal(2, result.HitLines.Count);
        player.Stop();
        // Longer than one turn, so a player that went on after the stop would add a fifth entry.
        RunSeconds(4);
        Assert.Equal(4, player.Shown.Count);
    }

    private sealed class Recorder : LineAnimationPlayer
    {
        public List<string> Shown { get; } = [];

        protected override void SetLineText(IHitLine? hitLine)
        {
            // Only the repeating part is recorded. A null line means that all are shown at once.
            if (forever)
            {
                Shown.Add(hitLine?.GetItemID().ToString() ?? "all");
            }
        }
    }
}
