/*
 * Checks routines, which are iterators that a component runs step by step over the frames, and the
 * delayed calls and posts that also wait for a frame. Most tests start a routine on the shared
 * host, run some frames and compare what the steps have written into a list. A routine lives only
 * as long as its host is active, and waits may count game time or real time.
 */
using System.Collections;

namespace Rovav.Engine.Tests.Core;

public sealed class RoutineTests : EngineTest
{
    /// <summary>
    /// This list belongs to the test alone; the calls of the host itself go to Recorder.Story.
    /// </summary>
    private readonly List<string> _story = [];
    private readonly Recorder _host;

    public RoutineTests() => _host = new GameObject("host").Add<Recorder>();

    [Fact]
    public void A_routine_runs_at_once_up_to_its_first_wait()
    {
        _host.StartRoutine(Steps());
        Assert.Equal(["begin"], _story);
        Run();
        Assert.Equal(["begin", "next"], _story);
        // The wait of .5 seconds begins in the frame that wrote "next": after .4 it still lasts,
        // after .55 it is over.
        RunSeconds(.4f);
        Assert.Equal(2, _story.Count);
        RunSeconds(.15f);
        Assert.Equal("end", _story[^1]);

        IEnumerator Steps()
        {
            _story.Add("begin");
            yield return null;
            _story.Add("next");
            yield return Wait.Seconds(.5f);
            _story.Add("end");
        }
    }

    [Fact]
    public void Who_waits_for_a_routine_goes_on_in_the_frame_it_ends()
    {
        int innerEnd = 0;
        int outerEnd = 0;
        _host.StartRoutine(Outer());
        Run(10);
        // The inner routine waits three times for a frame and so ends in frame 3. The outer one
        // goes on in the same frame, without losing one to the hand-over.
        Assert.Equal(3, innerEnd);
        Assert.Equal(innerEnd, outerEnd);

        IEnumerator Outer()
        {
            yield return _host.StartRoutine(Inner());
            outerEnd = Time.FrameCount;
        }

        IEnumerator Inner()
        {
            yield return null;
            yield return null;
            yield return null;
            innerEnd = Time.FrameCount;
        }
    }

    [Fact]
    public void A_wait_lasts_at_least_to_the_next_frame_and_an_iterator_runs_as_a_part()
    {
        var frames = new List<int>();
        _host.StartRoutine(Steps());
        Run(10);
        // The first step runs at once in frame 0. Zero seconds and a condition that is already
        // true still cost a frame each, giving 1 and 2. Part begins at once in frame 2, waits
        // twice for 3 and 4, and its caller goes on in frame 4.
        Assert.Equal([0, 1, 2, 3, 4, 4], frames);

        IEnumerator Steps()
        {
            frames.Add(Time.FrameCount);
            yield return Wait.Seconds(0);
            frames.Add(Time.FrameCount);
            yield return Wait.Until(() => true);
            frames.Add(Time.FrameCount);
            yield return Part();
            frames.Add(Time.FrameCount);
        }

        IEnumerator Part()
        {
            yield return null;
            frames.Add(Time.FrameCount);
            yield return null;
            frames.Add(Time.FrameCount);
        }
    }

    [Fact]
    public void What_ends_within_one_long_frame_ends_in_its_order()
    {
        _host.StartRoutine(Tell("later", .2f));
        _host.StartRoutine(Tell("sooner", .1f));
        // Both waits end within this one frame of .25 seconds. The order comes from the times .1
        // and .2, as the longer wait was started first.
        Loop.Play(.25);
        Assert.Equal(["sooner", "later"], _story);
        Assert.Equal((1, .25), (Time.FrameCount, Math.Round(Time.RealNow, 6)));

        IEnumerator Tell(string word, float seconds)
        {
            yield return Wait.Seconds(seconds);
            _story.Add(word);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_error_ends_a_routine_and_who_waits_for_it_goes_on(bool isInCondition)
    {
        _host.StartRoutine(Outer());
        Run(3);
        Assert.Equal(["after"], _story);
        // Either the condition throws and the step behind it is never reached, or the step itself
        // throws. In both cases there is just one error.
        Assert.Single(Errors);
        Errors.Clear();

        IEnumerator Outer()
        {
            yield return _host.StartRoutine(Failing());
            _story.Add("after");
        }

        IEnumerator Failing()
        {
            yield return isInCondition ? Wait.Until(() => throw new InvalidOperationException("condition")) : null;
            throw new InvalidOperationException("step");
        }
    }

    [Fact]
    public void A_routine_ends_with_its_host()
    {
        int steps = 0;
        _host.StartRoutine(Count());
        Run(3);
        _host.GameObject.Active = false;
        Run(3);
        _host.GameObject.Active = true;
        Run(3);
        // One step at the start and three in the first three frames make 4. Hiding the host ends
        // the routine, and showing it again doesn't bring it back.
        Assert.Equal(4, steps);

        IEnumerator Count()
        {
            while (true)
            {
                steps++;
                yield return null;
            }
        }
    }

    [Theory]
    [InlineData("stop")]
    [InlineData("stop itself")]
    [InlineData("fail")]
    [InlineData("destroy")]
    public void However_a_routine_ends_its_open_steps_are_closed_the_innermost_first(string end)
    {
        // The variable is declared first because Inner uses it. Inner reads it only after its
        // first wait, when StartRoutine has already returned.
        Routine? routine = null;
        routine = _host.StartRoutine(Outer());
        // After two frames, "fail" and "stop itself" have ended from within. The other two still
        // wait for their second and are ended from outside below.
        Run(2);
        if (end == "stop")
        {
            routine.Stop();
        }
        else if (end == "destroy")
        {
            _host.GameObject.DestroyNow();
        }
        Assert.Equal(["inner", "outer"], _story);
        // More frames must neither close the steps a second time nor let Outer write "went on".
        Run(2);
        Assert.Equal(["inner", "outer"], _story);
        Assert.Equal(end == "fail" ? 1 : 0, Errors.Count);
        Errors.Clear();

        IEnumerator Outer()
        {
            try
            {
                yield return Inner();
                _story.Add("went on");
            }
            finally
            {
                _story.Add("outer");
            }
        }

        IEnumerator Inner()
        {
            try
            {
                yield return null;
                if (end == "fail")
                {
                    throw new InvalidOperationException("step");
                }
                if (end == "stop itself")
                {
                    // An iterator can't be closed in the middle of its own step. It still runs on
                    // to the next yield, and only then can its finally block follow.
                    routine!.Stop();
                }
                yield return Wait.Seconds(1);
            }
            finally
            {
                _story.Add("inner");
            }
        }
    }

    [Fact]
    public void Waits_follow_their_clock()
    {
        Time.Scale = .5f;
        _host.StartRoutine(WaitThen(Wait.Seconds(1), "game"));
        _host.StartRoutine(WaitThen(Wait.RealSeconds(1), "real"));
        RunSeconds(1.1f);
        // RunSeconds counts real time. At half speed a second of the game takes two real ones, so
        // only the real wait is over after 1.1, and the other one by 2.1.
        Assert.Equal(["real"], _story);
        RunSeconds(1);
        Assert.Equal(["real", "game"], _story);

        IEnumerator WaitThen(Wait wait, string what)
        {
            yield return wait;
            _story.Add(what);
        }
    }

    [Fact]
    public void Delayed_calls_run_the_override_later_and_can_be_cancelled_by_name()
    {
        var caller = new GameObject("caller").Add<Derived>();
        caller.CallLater(caller.Act, 0);
        caller.CallLater(caller.Act, 1);
        caller.CallLater(caller.Other, 1);
        // Even a delay of 0 waits for the next frame.
        Assert.Equal(0, caller.Acts);
        Run();
        Assert.Equal(1, caller.Acts);

        // The name "Act" is that of the override too. Its call that is still waiting is dropped,
        // while the one for Other stays.
        caller.CancelCalls(nameof(Base.Act));
        RunSeconds(2);
        Assert.Equal((1, 1), (caller.Acts, caller.Others));

        caller.CallLater(caller.Act, .1f);
        // A destroyed object takes its waiting calls along, so the count stays at 1.
        caller.GameObject.DestroyNow();
        RunSeconds(1);
        Assert.Equal(1, caller.Acts);
    }

    [Fact]
    public void Other_threads_reach_the_game_through_a_post()
    {
        int frame = -1;
        var thread = new Thread(() => MainThread.Post(() => frame = Time.FrameCount));
        thread.Start();
        thread.Join();
        // Join makes sure that the post has been made, so the -1 shows that it only waits. It then
        // runs within frame 1.
        Assert.Equal(-1, frame);
        Run();
        Assert.Equal(1, frame);
    }

    private class Base : Component
    {
        public int Acts { get; protected set; }

        public int Others { get; private set; }

        /// <summary>
        /// Throws so that a delayed call that reached the base instead of the override couldn't
        /// pass unnoticed.
        /// </summary>
        public virtual void Act() => throw new InvalidOperationException("the base was called");

        public void Other() => Others++;
    }

    private sealed class Derived : Base
    {
        public override void Act() => Acts++;
    }
}
