/*
 * Plays the chain of steps that follows a spin on small test machines, and checks the steps' order
 * and duration. A test calls Open for a machine and then Play with a Result; Play hangs a note on
 * the chain's AC_ listeners and drives frames until the chain reports its end. The notes gather in
 * _steps, stamped from _frame, and SecondsOf turns neighbouring stamps into durations. The
 * listeners and SpecialFeature are static, so Dispose clears them for the next test.
 */
using System.Collections;
using System.Globalization;
using System.Text.Json.Nodes;
using Rovav.Engine;
using Rovav.Game.Tests.Slots;
using VELKRovav;

// Machines are found by these names, like any other.
namespace VELKRovav.teststeps
{
    public class TestStepsRovavClasses : VELKRovav.testclassic.TestClassicRovavClasses
    {
        /// <summary>
        /// The type is read from a static property at the moment of the call, so a test can put in
        /// a failing player after the machine is open.
        /// </summary>
        public override Type GetSpecialFeaturePlayer() => Rovav.Game.Tests.Presentation.ChainTests.SpecialFeature;
    }
}

namespace VELKRovav.testolderwins
{
    public class TestOlderWinsRovavClasses : VELKRovav.testclassic.TestClassicRovavClasses
    {
        /// <summary>
        /// This is the only difference from the classic test machine, and it changes the times: a
        /// win of ten bets takes 15 seconds here and 18.1 there.
        /// </summary>
        public override bool IsBigWinPlayerV2() => false;
    }
}

namespace VELKRovav.testfeatures
{
    public class TestFeaturesRovavClasses : VELKRovav.testmodern.TestModernRovavClasses
    {
        /// <summary>
        /// The test of features casts the running chain to AnimationChainV3 and depends on this
        /// choice.
        /// </summary>
        public override Type GetAnimationChain() => typeof(AnimationChainV3);
    }
}

namespace Rovav.Game.Tests.Presentation
{
    /// <summary>
    /// The steps after a spin: their order, their times, and that nothing keeps the chain from its end.
    /// </summary>
    public class ChainTests : GameTest
    {
        /// <summary>
        /// Seconds count from the start of Play, not from the step before; SecondsOf takes the
        /// difference.
        /// </summary>
        private readonly List<(string Step, float Seconds)> _steps = [];
        /// <summary>
        /// A field rather than a local, because the notes of a feature test read it too while Play
        /// is running. Sixty frames make a second.
        /// </summary>
        private int _frame;

        /// <summary>
        /// Static because the machine's class, which reads it, has no reference to the running
        /// test.
        /// </summary>
        internal static Type SpecialFeature { get; private set; } = typeof(NullAnimationPlayer);

        public override void Dispose()
        {
            // The properties are static, so a null target reaches them. Setting null drops the
            // notes of Play as well as a test's own listeners, which would otherwise run in later
            // tests.
            foreach (var listeners in typeof(AnimationChain).GetProperties()
                .Where(property => property.Name.StartsWith("AC_")))
            {
                listeners.SetValue(null, null);
            }
            SpecialFeature = typeof(NullAnimationPlayer);
            base.Dispose();
        }

        /// <summary>
        /// Two names open a machine of the older framework, all others a modern one. The older
        /// branch sets the bet to 10,000, which matches the factor in Result, and adds the bars;
        /// the modern one needs its scene before the controller, and a run of the game to let it
        /// start.
        /// </summary>
        private static void Open(string machine)
        {
            bool isOlder = machine is "TestSteps" or "TestOlderWins";
            var loader = isOlder ? TestMachine.Open(machine) : TestMachine.OpenModern(machine);
            loader.Templates["rovav__themebase__prefabs__bigwin_pop_v2"] = WinScreen.BigWinPanel();
            if (isOlder)
            {
                ThemeSession.Instance.TotalBets = 10_000;
                WinScreen.AddOlderBars(new GameObject("BackGround"));
                return;
            }
            ModernScene.Build().Add<ThemeControllerV2>();
            Run();
        }

        /// <summary>
        /// A ratio of 3 becomes 30,000 coins, three bets of 10,000. The extra fields are kept, but
        /// win_ratio and api_version are written over them.
        /// </summary>
        private static SpinResult Result(float ratio, string extra = "{}")
        {
            var data = JsonNode.Parse(extra)!.AsObject();
            data["win_ratio"] = ratio;
            data["api_version"] = 0;
            return new SpinResult(SpinReply.Result((long)(ratio * 10_000), data.ToJsonString()));
        }

        /// <summary>Plays a result and notes the seconds from listener to listener.</summary>
        private void Play(SpinResult result)
        {
            ThemeSession.Instance.BuildFreeSpin(result);
            var chain = AnimationChain.GetInstance()!;
            foreach (var property in typeof(AnimationChain).GetProperties()
                .Where(property => property.Name.StartsWith("AC_")))
            {
                // The note goes behind whatever the test has attached itself, so both are called.
                // A former value of null is fine: adding to it gives the note alone.
                var former = (Action<SpinResult>?)property.GetValue(null);
                property.SetValue(null, former + (_ => Note(property.Name)));
            }
            bool isOver = false;
            // Attached before the start, so that an end in the very first frame isn't missed.
            chain.Event_OnFinished += _ => isOver = true;
            chain.StartRoutine(chain.Play(result));
            // The count rises only after a frame's work, so what happens in the first frame is
            // stamped 0. The end is noted after the loop, one frame later than a step that
            // finished in the last pass.
            for (_frame = 0; !isOver; _frame++)
            {
                Run();
                // Panels that wait for the player would hold up the chain, so they are pressed in
                // every frame.
                ModernScene.PressPanels();
                // The limit is 4,200 frames or 70 seconds, more than the longest celebration
                // expected here, which takes 61.
                Assert.True(_frame < 70 * 60, "The chain doesn't end.");
            }
            Note("end");

            void Note(string step) => _steps.Add((step, _frame / 60f));
        }

        /// <summary>
        /// A step's time runs from the note before it, whichever step that was; the first one
        /// counts from 0. A step noted at 3 after one noted at 1 took 2 seconds. For a step that
        /// was never noted the index is -1, and the access throws and fails the test.
        /// </summary>
        private float SecondsOf(string step)
        {
            int index = _steps.FindIndex(entry => entry.Step == step);
            return _steps[index].Seconds - (index == 0 ? 0 : _steps[index - 1].Seconds);
        }

        [Theory]
        [InlineData("TestSteps",
            "LevelUp SpecialFeature ThemeJackpot RovavWin FreeHit RespinHit RespinChange RespinStatement RespinBigWin")]
        [InlineData("TestModern",
            "LevelUp SpecialFeature ThemeJackpot RovavWin RespinHit RespinChange RespinStatement RespinBigWin "
                + "FreeHit Retrigger FreeStatement FreeTrigger")]
        public void A_result_without_anything_passes_every_step_in_a_moment(string machine, string order)
        {
            Open(machine);
            Play(Result(0));
            // "FreeHit" stands for "AC_OnFreeHitFinished". The whole list is compared, so an
            // additional, missing or repeated call fails too; AC_OnBigWin, for one, is listened to
            // but must stay silent here.
            Assert.Equal([.. order.Split(' ').Select(step => $"AC_On{step}Finished"), "end"],
                _steps.Select(entry => entry.Step));
            // A tenth of a second is six frames for the whole chain.
            Assert.InRange(_steps[^1].Seconds, 0, .1f);
        }

        /// <summary>The win's share of the bet, and how long its celebration takes.</summary>
        [Theory]
        [InlineData("TestSteps", .5f, 1)]
        [InlineData("TestSteps", 3, 2)]
        [InlineData("TestSteps", 9.99f, 5)]
        [InlineData("TestSteps", 10, 18.1f)]
        [InlineData("TestModern", .5f, 1)]
        [InlineData("TestModern", 3, 2)]
        [InlineData("TestModern", 9.99f, 5)]
        [InlineData("TestModern", 10, 18.1f)]
        [InlineData("TestOlderWins", .5f, 3)]
        [InlineData("TestOlderWins", 3, 5)]
        [InlineData("TestOlderWins", 10, 15)]
        [InlineData("TestOlderWins", 19.9f, 58)]
        [InlineData("TestOlderWins", 20, 61)]
        [InlineData("TestOlderWins", 50, 59)]
        public void Wins_take_their_time(string machine, float ratio, float seconds)
        {
            Open(machine);
            Play(Result(ratio));
            // Measured from the end of the jackpot step before it. The time jumps at ten bets on
            // the newer celebrations, and on the older ones a larger win isn't always longer: 61
            // seconds at 20 bets, 59 at 50.
            Assert.Equal(seconds, SecondsOf("AC_OnRovavWinFinished"), .1f);
        }

        [Fact]
        public void An_older_celebration_ends_a_second_after_the_player_presses_on()
        {
            Open("TestOlderWins");
            var chain = AnimationChain.GetInstance()!;
            // No frame passes between this call and the start of the chain, so the press comes 6
            // seconds into it. One more second makes the 7 expected below, against 61 for the same
            // win left alone.
            chain.CallLater("press", chain.Stop, 6);
            Play(Result(20));
            Assert.Equal(7, SecondsOf("AC_OnRovavWinFinished"), .1f);
        }

        [Fact]
        public void Free_spins_are_shown_by_their_symbols_and_then_announced()
        {
            Open("TestModern");
            Play(Result(0, """{"free_spin_id":3,"free_spin_count":10}"""));
            // These seconds belong to the symbols only, as the respin steps before them have
            // already been noted.
            Assert.Equal(3.8f, SecondsOf("AC_OnFreeHitFinished"), .1f);
            // The panel is pressed in its first frame and is gone a second later.
            Assert.Equal(1, SecondsOf("AC_OnFreeTriggerFinished"), .1f);
            Assert.Equal(GameType.Free, ThemeControllerV2.Instance!._themeState!.themeScene);
        }

        [Fact]
        public void A_panel_that_is_missing_or_broken_doesnt_keep_the_machine_from_its_free_game()
        {
            Open("TestModern");
            // The panel loses its body before the chain gets to it. The chain must still end,
            // switch to the free game and leave an error that names the missing part.
            Scenes.Find("TopView")!.Part("free_spin_start/bg").DestroyNow();
            Play(Result(0, """{"free_spin_id":3,"free_spin_count":10}"""));
            Assert.Equal(GameType.Free, ThemeControllerV2.Instance!._themeState!.themeScene);
            ExpectError("has no bg");
        }

        [Fact]
        public void A_step_or_listener_that_fails_ends_only_itself()
        {
            Open("TestSteps");
            SpecialFeature = typeof(FailingPlayer);
            // This fault strikes in a listener and the other one inside a step's routine. The win
            // that comes after both must still take the 2 seconds that three bets take
            // undisturbed.
            AnimationChain.AC_OnLevelUpFinished += _ => throw new InvalidOperationException("a listener's fault");
            Play(Result(3));
            Assert.Equal(2, SecondsOf("AC_OnRovavWinFinished"), .1f);
            ExpectError("a listener's fault");
            ExpectError("a player's fault");
        }

        [Fact]
        public void Each_step_waits_for_an_open_popup()
        {
            Open("TestModern");
            var chain = AnimationChainV2.Instance!;
            // The popup opens as the level-up step ends and closes 3 seconds later. The special
            // feature step has nothing to show, so its whole time is that wait.
            AnimationChain.AC_OnLevelUpFinished += _ =>
            {
                ThemeControllerV2.Instance!.SetPopupState(true);
                chain.CallLater("close", () => ThemeControllerV2.Instance.SetPopupState(false), 3);
            };
            Play(Result(0));
            Assert.Equal(3, SecondsOf("AC_OnSpecialFeatureFinished"), .1f);
        }

        [Theory]
        [InlineData(99_000, false)]
        [InlineData(100_000, true)]
        public void A_series_that_was_worth_it_is_celebrated_once_more(long total, bool isBig)
        {
            Open("TestSteps");
            var session = ThemeSession.Instance;
            session._IsInRespin = true;
            // The bet is 10,000, so the border lies at ten bets: 99,000 is 9.9 of them and passes
            // silently, 100,000 is celebrated. The spin itself wins nothing, which leaves the
            // series' total as the only reason.
            session.SpinResultList = new SpinResultList([], 3, 1) { TotalWins = total };
            Play(Result(0));
            string[] expected = isBig ? ["AC_OnRespinFinished", "AC_OnBigWin"] : ["AC_OnRespinFinished"];
            Assert.Equal(expected, _steps.Select(entry => entry.Step)
                .Where(step => step is "AC_OnRespinFinished" or "AC_OnBigWin"));
            // Without the counting at its end, which the label has had.
            Assert.Equal(isBig ? 17.6f : 0, SecondsOf("AC_OnRespinBigWinFinished"), .1f);
        }

        [Fact]
        public void Features_follow_one_another_and_lines_play_on_until_the_next()
        {
            Open("TestFeatures");
            var chain = (AnimationChainV3)AnimationChain.GetInstance()!;
            var phases = new List<string>();
            FeaturePlayer.E_OnFeature_EndFinished += Note;
            FeaturePlayer.E_OnFeature_HitFinished += Note;
            Play(Result(.5f, """{"hit_lines":[[1,5,3,10]],"free_spin_id":3,"free_spin_count":10}"""));
            // Dispose clears only the AC_ listeners, so these have to be taken off here.
            FeaturePlayer.E_OnFeature_EndFinished -= Note;
            FeaturePlayer.E_OnFeature_HitFinished -= Note;

            // Both times count from the start. The free spins' symbols thus take 5.3 - 1.5 = 3.8
            // seconds, as long as on the modern machine.
            Assert.Equal(["RovavWin 1.5", "Free 5.3"], phases);
            // This chain calls none of the AC_ listeners, so the only note is the one Play makes
            // itself.
            Assert.Equal(["end"], _steps.Select(entry => entry.Step));
            Assert.Null(chain.Get<HitLinePlayer>());
            Assert.False(chain.CanBreak);

            void Note(SpinResult? result, FeatureType type) =>
                phases.Add(string.Create(CultureInfo.InvariantCulture, $"{type} {_frame / 60f:0.0}"));
        }

        public sealed class FailingPlayer : NullAnimationPlayer
        {
            public override IEnumerator Play()
            {
                // The first pass succeeds, so the fault comes while the routine is already under
                // way and not when it is started.
                yield return null;
                throw new InvalidOperationException("a player's fault");
            }
        }
    }
}
