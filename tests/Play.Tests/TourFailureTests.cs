/*
 * Checks the checker: a tour of a machine is disturbed from outside while it plays, and must end
 * in StepFailed with a message that names the trouble. The disturbance hangs on the session's
 * FramePassed event, so it is subscribed before the tour starts and strikes once the game has
 * reached the right state.
 */
using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKModel;
using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>A sound machine is spoilt during its series, and its tour must notice.</summary>
public sealed class TourFailureTests : IDisposable
{
    /// <summary>
    /// The key is the text that the failure must contain and the value is the fault that causes it.
    /// The keys are also the theory's cases, so a new entry is tested without further changes.
    /// </summary>
    private static readonly Dictionary<string, Action> Faults = new()
    {
        ["left over: RootCanvas/Canvas/TopView/stray"] = () =>
            new GameObject("stray", Scenes.Find("TopView")).Add<Image>().IsTouchable = false,
        ["the machine hangs"] = () => new GameObject("cover", Scenes.Find("TopView")).Add<Transition>(),
        ["the coins differ"] = () => UserData.user.AddCoins(1),
        ["missing resource: nothing"] = () => Assets.Get<Sprite>("nothing"),
        ["missing resource: animation nothing"] = () =>
        {
            // The frame is destroyed again, or the tour could complain of an object left over
            // instead of the missing animation.
            var frame = new GameObject("frame", Scenes.Find("TopView")).Add<Image>();
            SymbolAnimationBuilder.BuildSymbolAnimation(frame, "nothing");
            frame.GameObject.Destroy();
        },
    };

    private readonly Session _session = new(new PlayOptions());

    public static TheoryData<string> Reasons => [.. Faults.Keys];

    public void Dispose() => _session.Dispose();

    [Theory]
    [MemberData(nameof(Reasons))]
    public void A_tour_fails_and_says_why(string reason)
    {
        _session.FramePassed += Spoil;

        var failure = Assert.Throws<StepFailed>(() => new Script(_session).Run("tour VederErud respin"));

        Assert.Contains(reason, failure.Message);

        void Spoil()
        {
            if (ThemeSession.Instance.IsInRespin())
            {
                // Unsubscribes before the fault is made, so that it happens a single time although
                // the respins last for many frames.
                _session.FramePassed -= Spoil;
                Faults[reason]();
            }
        }
    }

    [Fact]
    public void A_tour_notices_that_a_jackpot_pays_less_than_its_plate_showed()
    {
        JsonObject? raised = null;
        _session.FramePassed += Raise;

        var failure = Assert.Throws<StepFailed>(() => new Script(_session).Run("tour VederErud mini"));

        Assert.Contains("but its plate showed", failure.Message);

        // The request, which is on its way by now, tells the server of half as much.
        void Raise()
        {
            // Remembers the offer by reference, so one offer is doubled once and not again on the
            // next frame. A mini of 1,000 becomes 2,000 on the plate, while the server pays 1,000.
            if (ThemeSession.Instance?.JackpotsInPlay.Offered is { } offered && offered != raised)
            {
                raised = offered;
                offered["mini"] = 2 * (long)offered["mini"]!;
            }
        }
    }
}
