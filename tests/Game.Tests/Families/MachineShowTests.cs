/*
 * Runs parts of a machine's screen against simulated time and checks what they show at chosen
 * moments. The constructor opens a test machine and makes one background object, which holds
 * nearly everything the tests build. A test then sets the shared session, starts a component, lets
 * frames pass and reads labels, colours, rotations or sounds. Because the session and the current
 * game controller are static, the bet or reply has to be in place before the component that reads
 * it starts.
 */
using System.Numerics;
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Presentation;
using Rovav.Game.Tests.Slots;
using VELKCom;
using VELKRovav;
using VELKRovav.testhold;

namespace Rovav.Game.Tests.Families;

/// <summary>The pieces of a screen that machines share.</summary>
public class MachineShowTests : GameTest
{
    private readonly TestLoader _loader;
    private readonly GameObject _background;

    public MachineShowTests()
    {
        _loader = TestMachine.Open("TestHold");
        _background = new GameObject("BackGround");
    }

    private static ThemeSession Session => ThemeSession.Instance;

    public override void Dispose()
    {
        // The sound player lasts as long as its source, and would be heard in the next test.
        _background.DestroyNow();
        base.Dispose();
    }

    /// <summary>
    /// Runs the same sixteen spins at several frame rates, because a long frame of a quarter second
    /// must neither skip the stop nor count a pass twice. The passes add up over the spins: after
    /// wedge 3 the count is 4 and the rotation 360 - 67.5 = 292.5.
    /// </summary>
    [Theory]
    [InlineData(4, 9.5)]
    [InlineData(15, 9.5)]
    [InlineData(30, 9.5)]
    [InlineData(144, 9.5)]
    public void A_wheel_passes_each_wedge_once_and_rests_on_it(int framesPerSecond, double mostSeconds)
    {
        var motion = new WheelMotion(_background);
        int passes = 0;
        motion.Passed += () => passes++;
        for (int wedge = 0; wedge < 16; wedge++)
        {
            double start = Time.RealNow;
            // Even wedges wind back first and odd ones don't, so both ways of starting share the
            // same limits for time and rest.
            motion.Start(WheelMotion.GetCounterClockwiseTarget(wedge, 16), windsBack: wedge % 2 == 0);
            // The 20 seconds keep a wheel that doesn't stop from hanging the test; the range check
            // below then fails, as 20 is above the most allowed.
            while (motion.Status != VELKFunction.Lobby.DailyBonus.BONUS_STATUS.SPIN_STOPED && Time.RealNow - start < 20)
            {
                Loop.Frame(1.0 / framesPerSecond);
                motion.Update();
            }
            Assert.InRange(Time.RealNow - start, 4, mostSeconds);
            Assert.Equal((360 - 22.5f * wedge, wedge + 1), (_background.Rotation, passes));
        }
    }

    /// <summary>
    /// The last number is an index into the names present, not into the four that are asked for.
    /// With "a c" on the wide screen the preferred "d" is absent, so "c" at index 1 is kept.
    /// </summary>
    [Theory]
    [InlineData(720, 1280, "a b c d", 2)]
    [InlineData(1600, 720, "a b c d", 3)]
    [InlineData(1600, 720, "a c", 1)]
    public void The_layout_nearest_to_the_screens_shape_is_kept(int width, int height, string present, int kept)
    {
        Screen.Resize(width, height);
        GameObject[] layouts =
            [.. present.Split(' ').Select(name => new GameObject(name, _background) { Active = false })];
        ScreenShape.ChoosePlayBar(_background, "a", "b", "c", "d");
        // The layouts that lose must be gone, not just hidden, and the one kept is switched on and
        // takes the name PlayBar.
        Assert.Same(layouts[kept], Assert.Single(_background.Children));
        Assert.Equal(("PlayBar", true), (layouts[kept].Name, layouts[kept].Active));
    }

    /// <summary>
    /// The fixed tier is five times the bet: 250,000 at 50,000 and 500,000 at 100,000. The growing
    /// tier is compared with its value before the two seconds, and must have gained about a
    /// thousand.
    /// </summary>
    [Fact]
    public void A_bar_shows_fixed_and_growing_tiers_and_locks_by_the_bet()
    {
        Session.TotalBets = 50_000;
        var holder = new GameObject("bar", _background);
        var mini = new GameObject("mini", new GameObject("left", holder)).Add<Text>();
        var maxi = new GameObject("maxi", new GameObject("right", holder)).Add<Text>();
        // The padlock hangs beside the maxi label, under "right", so that it belongs to that tier
        // and not to the mini one.
        var padlock = new GameObject("lock", maxi.GameObject.Parent) { Active = false };
        var banner = new GameObject("maxi_true", _background) { Size = new Vector2(100, 40) };
        var bar = holder.Add<LockingJackpotBar>();
        long before = bar.jackpotInfo!.GetValue(JackpotType.MAXI, 50_000);
        RunSeconds(2);
        Assert.InRange(long.Parse(maxi.Value.Replace(",", "")) - before, 700, 1_300);
        Assert.Equal(
            ("250,000", 1, .2f, true, false), (mini.Value, mini.Color.R, maxi.Color.R, padlock.Active, banner.Active));

        Session.TotalBets = 100_000;
        bar.RefreshJackpotBarOnBetChange();
        RunSeconds(1);
        Assert.Equal(("500,000", 1, false), (mini.Value, maxi.Color.R, padlock.Active));
        Assert.Equal((true, -20), (banner.Active, banner.Position.Y));
        // By now the banner has had 2.2 seconds. Refreshing again with the same bet must not bring
        // it back, since nothing was unlocked this time.
        RunSeconds(1.2f);
        bar.RefreshJackpotBarOnBetChange();
        Assert.False(banner.Active);
    }

    /// <summary>
    /// The ratio is the win in bets: 3 gives 300 coins at a bet of 100. The seconds set when Stop
    /// comes, so the closing sound is tested for early and late stops.
    /// </summary>
    [Theory]
    [InlineData(3, .5f, "smallwin_0_5_v2_added_end")]
    [InlineData(3, 1.95f, "smallwin_0_5_v2_added_end")]
    [InlineData(7, 6, "smallwin_5_10_v2_added_end")]
    public void A_small_win_closes_with_its_sound_once_however_it_ends(float ratio, float seconds, string sound)
    {
        _loader.HasSounds = true;
        Session.TotalBets = 100;
        RovavSoundPlayer.Init(_background.Add<AudioSource>());
        new GameObject("Label_Win", _background).Add<Text>().GameObject.Add<SpinTotalWinLabel>();
        List<string> heard = [];
        Mixer.Played += (_, clip) => heard.Add(clip.Name);
        var player = _background.Add<EndSoundSmallWinPlayer>();
        player.SetSpinResult(new SpinResult((long)(ratio * 100)));
        player.StartRoutine(player.Play());
        RunSeconds(seconds);
        player.Stop();
        // These seconds would let a second closing sound be heard if the routine went on after
        // Stop.
        RunSeconds(5);
        Assert.Equal([sound], heard.Where(name => name.EndsWith("_end", StringComparison.Ordinal)));
    }

    /// <summary>
    /// The lines have three and two frames. They show together first, 3 + 2 = 5, and then take
    /// turns: 3, 2 and again 3.
    /// </summary>
    [Fact]
    public void Frames_follow_the_lines_and_leave_nothing_of_their_effect()
    {
        var effect = new GameObject("effect");
        new GameObject("sparks", effect).Add<Particles>();
        _loader.Templates["frame"] = WinScreen.Capture(effect);
        var reels = new GameObject("View", _background).Add<ClassicRotationController>();
        reels.Initialize();
        var result = TestMachine.PlainResult;
        result.HitLines = [new HitLine(1, 4, 3, 0, 1), new HitLine(2, 4, 2, 0, 1)];
        reels.ResetResult(result);
        var player = _background.Add<SparkLines>();
        player.SetSpinResult(result);
        player.StartRoutine(player.Play());

        List<int> framed = [];
        for (int turn = 0; turn < 4; turn++)
        {
            RunSeconds(.5f);
            // The query is lazy and runs anew for the check and for the count, so both must come
            // before more time passes.
            var frames = _background.Part("HitLineFrame").Children
                .Where(frame => frame.Get<CanvasGroup>()!.Alpha == 1);
            Assert.All(frames, frame => Assert.NotNull(frame.FindChild("sparks")));
            framed.Add(frames.Count());
            // With the half second above, a turn of the loop lasts a tenth longer than the playing
            // time, so the look moves slightly deeper into the line's turn and stays clear of the
            // change.
            RunSeconds(Constants.HIT_LINE_PLAYING_TIME - .4f);
        }
        Assert.Equal([5, 3, 2, 3], framed);
        player.Stop();
        Run();
        Assert.Null(_background.Find("sparks"));
    }

    /// <summary>
    /// The change must fall between 0.9 and 1.1 seconds after the switch. Until then the session
    /// still has no free spin, yet the base game already refuses to spin.
    /// </summary>
    [Fact]
    public void The_game_changes_only_when_the_transition_covers_it()
    {
        Session.UpdateSessionData(new JsonObject());
        var baseGame = _background.Add<CoveredBaseGame>();
        Run(5);
        baseGame.SwitchFreeScene();
        RunSeconds(.9f);
        Assert.Equal((false, false), (Session.IsFreeSpin(), baseGame.IsReadyForSpin()));
        RunSeconds(.2f);
        // It has no spins, so it ends after its delay and a second transition.
        var freeGame = Assert.IsType<CoveredFreeGame>(UILogicController.Instance);
        RunSeconds(1.3f);
        Assert.Equal((true, false), (Session.IsFreeSpin(), freeGame.IsReadyForSpin()));
        RunSeconds(.5f);
        Assert.True(Assert.IsType<CoveredBaseGame>(UILogicController.Instance).IsReadyForSpin());
    }

    /// <summary>
    /// Puts the frames under the player's own object, where the test looks for them, and takes
    /// their effect from the template stored as "frame".
    /// </summary>
    private sealed class SparkLines : FramedLinePlayerV1
    {
        protected override GameObject FrameParent => GameObject;

        protected override bool StartsTogether => true;

        protected override HitFrames CreateFrames(GameObject parent) => HitFrames.OfParticles(parent, "frame");
    }
}
