/*
 * Drives a ClassicRotationController through whole spins, frame by frame, and checks when each of
 * the five reels comes to rest and on what. A test calls BuildReels, orders StartRotation and then
 * StopRotation with a result, and lets RunToStop turn the loop until the controller is idle. The
 * order matters: a FastStop that comes before StopRotation does not end the spin. RunToStop leaves
 * its times in _stopTimes, counted from its own call and not from the start of the reels, so
 * frames run before it make the times shorter.
 */
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Game.Tests.Slots;

public class ReelMotionTests : GameTest
{
    /// <summary>
    /// Gives rows of 240 units when three symbols show, which is where the heights in the tests
    /// below come from.
    /// </summary>
    private const int Height = 720;

    /// <summary>
    /// Seconds from the call of RunToStop to the first frame in which a column was seen idle after
    /// it had moved. It is not cleared between two spins of one test, and the first time noted for
    /// a column stays.
    /// </summary>
    private readonly Dictionary<int, double> _stopTimes = [];
    private ClassicRotationController _reels = null!;

    /// <summary>
    /// The extra text is put into the machine's JSON, so it must be whole members with a comma at
    /// the end, or empty.
    /// </summary>
    private ClassicRotationController BuildReels(string extra = "", string playingName = "TestClassic")
    {
        TestMachine.Open(playingName, Height, extra: extra);
        _reels = new GameObject("View").Add<ClassicRotationController>();
        _reels.Initialize();
        return _reels;
    }

    private RotationUnit Unit(int column) => _reels.GetRotationUnit(column);

    /// <summary>Runs until all reels stand, and notes when each of them did.</summary>
    private void RunToStop(double framesPerSecond, Action? eachFrame = null)
    {
        double start = Time.RealNow;
        // A reel that has not started yet is idle too. Without this flag it would be noted as
        // stopped in the first frame, and a reel that is held for the whole spin would get a time
        // as well.
        bool[] moved = new bool[5];
        while (_reels.Status != SpinState.STATUS_IDLE && Time.RealNow - start < 20)
        {
            Loop.Frame(1 / framesPerSecond);
            eachFrame?.Invoke();
            for (int column = 0; column < 5; column++)
            {
                bool isIdle = Unit(column).GetRotationState() == RotationState.IDLE;
                moved[column] |= !isIdle;
                if (isIdle && moved[column])
                {
                    _stopTimes.TryAdd(column, Time.RealNow - start);
                }
            }
        }
        // The loop also gives up after 20 seconds, so this tells a spin that ended from one that
        // hangs.
        Assert.Equal(SpinState.STATUS_IDLE, _reels.Status);
    }

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void Reels_stop_one_after_another_on_the_result(int framesPerSecond)
    {
        BuildReels();
        _reels.StartRotation();
        _reels.StopRotation(TestMachine.PlainResult);

        float lowest = 0;
        // The result panel is null until the result is laid, so the lowest place is only followed
        // from then on.
        RunToStop(framesPerSecond, () =>
        {
            if (Unit(0).GetResultGameObject() is { } panel)
            {
                lowest = Math.Min(lowest, panel.Position.Y);
            }
        });

        // Slow frames move a reel at most 75 units each, so at 30 a second it needs longer for the same way.
        double tolerance = framesPerSecond < 60 ? .35 : .05;
        double[] expected = [1.67, 2.02, 2.35, 2.72, 3.07];
        for (int column = 0; column < 5; column++)
        {
            // The range is lopsided because slow frames can only make a reel late. At 30 frames a
            // second the first reel may stop between 1.61 and 2.02 seconds, at 60 or 144 between
            // 1.61 and 1.72.
            Assert.InRange(_stopTimes[column], expected[column] - .06, expected[column] + tolerance);
        }
        // The panel sinks to 121 units below its resting place at -720 and comes back up, so the
        // lowest point and the end are checked apart.
        Assert.Equal(-841, lowest, 1f);
        Assert.Equal(-720, Unit(0).GetResultGameObject()!.Position.Y, .001f);
        Assert.Equal(5, _reels.GetItemImage(0, 1)!.Item.symbol.ItemID);
        Assert.Equal(4, _reels.GetItemImage(3, 2)!.Item.symbol.ItemID);
    }

    /// <summary>The result is laid above the window, where what it replaces can't be seen.</summary>
    [Fact]
    public void Symbols_in_the_window_only_move_when_the_result_is_laid()
    {
        const double frame = 1 / 60d;
        BuildReels();
        _reels.StartRotation();
        _reels.StopRotation(TestMachine.PlainResult);
        // The columns begin to stop at different places of their panels.
        var turning = Enumerable.Range(0, 5).Select(Unit).ToList();
        while (turning.Count > 0)
        {
            // ShownIn builds a new list of plain numbers, so these places stay as they were while
            // the frame moves the images.
            var before = turning.ConvertAll(ShownIn);
            Loop.Frame(frame);
            foreach (var (unit, shown) in turning.Zip(before))
            {
                // The way of one frame is speed times time but at most 75 units. At 60 frames a
                // second the cap takes hold above a speed of 4500.
                float step = Math.Min(75, unit.rotationRules._currentSpeed * (float)frame);
                var after = ShownIn(unit);
                // A symbol that this step carries out of the window is left out, since it can't be
                // found in the list made after the frame.
                foreach (var (place, id) in shown.Where(symbol => IsInWindow(symbol.Place - step)))
                {
                    Assert.Contains(after, symbol => symbol.Id == id && Math.Abs(symbol.Place - place + step) < 1);
                }
            }
            // A reel is followed only until it begins to stop, as the plain step no longer
            // describes its way from there. It is removed after the comparison because Zip pairs
            // the two lists by position.
            turning.RemoveAll(unit => unit.GetRotationState() == RotationState.STOPPING);
        }
    }

    /// <summary>The symbols whose middle is in the window.</summary>
    private static List<(float Place, int Id)> ShownIn(RotationUnit unit) =>
    [
        .. unit.ItemImageListArray.SelectMany(images => images!)
            .Select(image => (image.Image.GameObject.Parent!.Position.Y + image.Image.GameObject.Position.Y,
                image.Item.symbol.ItemID))
            .Where(symbol => IsInWindow(symbol.Item1)),
    ];

    /// <summary>
    /// From -1080 to -360, both excluded: one window height around -720, where the result panel
    /// comes to rest.
    /// </summary>
    private static bool IsInWindow(float place) => place is > -Height * 1.5f and < -Height * .5f;

    [Fact]
    public void A_reel_near_a_feature_runs_on_and_holds_the_later_ones_back()
    {
        BuildReels();
        _reels.StartRotation();
        // Each array is a row, so the first two columns both show symbol 0. The third column then
        // stops at 3.87 instead of 2.35 seconds, and the two after it keep their distance of 0.35
        // to it.
        _reels.StopRotation(TestMachine.Result([0, 0, 4, 5, 6], [4, 5, 6, 8, 9], [5, 6, 8, 9, 4]));
        RunToStop(60);

        double[] expected = [1.67, 2.02, 3.87, 4.22, 4.57];
        Assert.All(expected, (time, column) => Assert.InRange(_stopTimes[column], time - .05, time + .05));
    }

    [Fact]
    public void The_start_jerks_upward_for_one_frame()
    {
        BuildReels();
        var bottom = Unit(0).FindBottomPanel();
        float rest = bottom.Position.Y;
        _reels.StartRotation();
        Run();
        // The first frame lifts the panel by 25, the second already takes it down by the full 75,
        // which leaves it 50 below its rest.
        Assert.Equal(rest + 25, bottom.Position.Y, .01f);
        Run();
        Assert.Equal(rest + 25 - 75, bottom.Position.Y, .01f);
    }

    [Fact]
    public void A_fast_stop_brings_all_reels_down_at_once()
    {
        BuildReels();
        _reels.StartRotation();
        Run(60);
        var result = TestMachine.PlainResult;
        _reels.StopRotation(result);
        _reels.FastStop(result);
        RunToStop(60);

        // In a plain stop 1.4 seconds lie between the first and the last reel. Here all times fall
        // within about a third of a second, counted from the order to stop.
        Assert.All(_stopTimes.Values, time => Assert.InRange(time, .3, .62));
        Assert.Equal(9, _reels.GetItemImage(4, 0)!.Item.symbol.ItemID);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_failed_spin_ends_on_symbols_that_nobody_won(bool isStoppedByPlayer)
    {
        BuildReels();
        _reels.StartRotation();
        Run(6);
        // With no stop ordered yet, a fast stop without a result changes nothing, and the reels
        // must go on turning.
        _reels.FastStop(null);
        Assert.Equal(SpinState.STATUS_SPINING, _reels.Status);

        _reels.StopRotation(null);
        if (isStoppedByPlayer)
        {
            _reels.FastStop(null);
        }
        RunToStop(60);
        for (int column = 0; column < 5; column++)
        {
            // Without a result the reels choose symbols themselves: the top and bottom of a column
            // are alike, and the top differs from that of the column to the left. Column 0 has no
            // such neighbour, so a null there counts as different.
            int symbol = _reels.GetItemImage(column, 0)!.Item.symbol.ItemID;
            Assert.True(symbol > 3);
            Assert.Equal(symbol, _reels.GetItemImage(column, 2)!.Item.symbol.ItemID);
            Assert.NotEqual(symbol, _reels.GetItemImage(column - 1, 0)?.Item.symbol.ItemID);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Groups_that_start_after_the_stop_order_stop_too(bool isFast)
    {
        // Half a second between the starts puts the last of five columns about two seconds behind
        // the first. The stop order after 6 frames comes before that, and so does the fast stop
        // after 66.
        BuildReels("""
            "rotation_parameter":{"start_time_interval":0.5},
            """);
        _reels.StartRotation();
        Run(6);
        _reels.StopRotation(TestMachine.PlainResult);
        Run(60);
        if (isFast)
        {
            _reels.FastStop(TestMachine.PlainResult);
        }
        RunToStop(60);
        Assert.Equal(9, _reels.GetItemImage(4, 0)!.Item.symbol.ItemID);
    }

    [Fact]
    public void A_pause_freezes_the_reels_and_puts_their_stop_off()
    {
        BuildReels();
        _reels.StartRotation();
        _reels.StopRotation(TestMachine.PlainResult);
        Run(60);
        _reels.SetPause(true);
        float place = Unit(0).RotationCells[0].Position.Y;
        Run(120);
        Assert.Equal(place, Unit(0).RotationCells[0].Position.Y);
        _reels.SetPause(false);
        RunToStop(60);
        // At 60 frames a second one second had passed before the pause, so the last reel's 3.07
        // leaves about 2.07. Time spent in the pause must not count towards the stop.
        Assert.InRange(_stopTimes[4], 1.9, 2.2);
    }

    [Fact]
    public void Held_groups_take_no_turn_and_a_spin_of_held_ones_ends_with_its_result()
    {
        BuildReels();
        var controller = new GameObject("BackGround").Add<SilentThemeController>();
        ThemeSession.Instance.FixedRotationGroups = [0, 1];
        _reels.StartRotation();
        _reels.StopRotation(TestMachine.PlainResult);
        RunToStop(60);
        Assert.DoesNotContain(0, _stopTimes.Keys);
        // Column 2 is the first that turns, and it stops at the time of a first reel, 1.67, not at
        // its usual 2.35. Held columns use up no time.
        Assert.InRange(_stopTimes[2], 1.6, 1.75);

        ThemeSession.Instance.FixedRotationGroups = [0, 1, 2, 3, 4];
        _reels.StartRotation();
        var result = TestMachine.PlainResult;
        _reels.StopRotation(result);
        RunToStop(60);
        // Nothing turns in this spin, yet the controller must still be handed the very result that
        // was ordered, or the game would wait for an end that is never reported.
        Assert.Same(result, controller.Reported);
    }

    [Fact]
    public void High_symbols_are_lifted_over_the_reels_until_the_next_spin()
    {
        BuildReels();
        var layer = new GameObject("View_2").Add<TopViewPort>();
        _reels.StartRotation();
        _reels.StopRotation(TestMachine.Result([4, 5, 11, 8, 9], [5, 6, 8, 9, 4], [6, 8, 9, 4, 5]));
        RunToStop(60);

        // Symbol 11 in the top row of column 2 is the one lifted. It changes its parent but must
        // not move on the screen, neither when it is lifted nor when the next start puts it back
        // under its column.
        var lifted = Assert.Single(layer.resultItemImage);
        Assert.Same(layer.GameObject, lifted.Image.GameObject.Parent);
        var place = lifted.Image.GameObject.WorldPosition;
        Assert.Equal(_reels.GetItemCenterPosition(2, 0), place);

        _reels.StartRotation();
        Assert.Empty(layer.resultItemImage);
        Assert.Equal("col_2", lifted.Image.GameObject.Parent!.Parent!.Name);
        Assert.Equal(place, lifted.Image.GameObject.WorldPosition);
    }

    [Fact]
    public void Tall_symbols_stand_where_their_rows_are()
    {
        BuildReels();
        _reels.StartRotation();
        _reels.StopRotation(TestMachine.Result([4, 7, 7, 8, 9], [7, 7, 7, 9, 4], [7, 7, 5, 4, 5]));
        RunToStop(60);

        // Cut at the bottom: two of three rows show; whole; cut at the top.
        Assert.Equal(-240, MiddleOf(0, 1), .01f);
        Assert.Equal(0, MiddleOf(1, 0), .01f);
        Assert.Equal(240, MiddleOf(2, 0), .01f);

        float MiddleOf(int column, int index) => _reels.GetItemImage(column, index)!.Image.GameObject.WorldPosition.Y;
    }

    /// <summary>
    /// Replaces the start of the real controller with nothing and only keeps the last reported
    /// result, for the test with held groups.
    /// </summary>
    private sealed class SilentThemeController : ThemeController
    {
        public SpinResult? Reported { get; private set; }

        protected override void OnStart()
        {
        }

        public override void OnRotationStoped(SpinResult? result) => Reported = result;
    }
}
