using Rovav.Engine;
using VELKRovav;

namespace Rovav.Play;

/// <summary>A run of auto spins in which an outcome comes. The feature pauses the run and doesn't use it up.</summary>
/// <param name="isMet">The server has given the outcome.</param>
/// <param name="isEnded">The outcome ends the run, and doesn't pause it.</param>
internal sealed class AutoRun(Session session, Machine machine, Func<bool> isMet, bool isEnded)
{
    /// <summary>A press of this length opens the choice of runs.</summary>
    private const double HoldSeconds = 1.2;

    private const string Run = "Btn_25";

    private static BottomBarController Bar =>
        (BottomBarController?)BottomBarUIController.Instance ?? BottomBarUIControllerV2.Instance!;

    /// <summary>
    /// The run goes on with the rest when the feature is over, until the player ends it, unless the outcome has done so.
    /// </summary>
    public void PlayPast()
    {
        Start();
        int left = Bar.autoTimes;
        machine.Rest(Machine.LongestPlay, () =>
        {
            CheckBar();
            // Not one that the run's next spin has just won.
            bool isInFeature = ThemeSession.Instance.IsFreeSpin() || ThemeSession.Instance.IsInRespin();
            if (isInFeature && Bar.autoTimes != left)
            {
                throw new StepFailed($"the feature has changed the auto spins left from {left} to {Bar.autoTimes}");
            }
            return Bar.autoTimes != left;
        });
        int rest = isEnded ? 0 : left - 1;
        if (Bar.autoTimes != rest)
        {
            throw new StepFailed($"after the feature {Bar.autoTimes} auto spins are left and not {rest}");
        }
        End();
        machine.Rest(Machine.LongestPlay);
    }

    /// <summary>
    /// The player ends the run as soon as the outcome has come, or when the free game is over that it has come in.
    /// </summary>
    public void EndAtOnce()
    {
        Start();
        machine.Rest(Machine.LongestPlay, () => !ThemeSession.Instance.IsFreeSpin());
        End();
        machine.Rest(Machine.LongestPlay, () =>
        {
            CheckBar();
            return false;
        });
    }

    private void Start()
    {
        session.Press(ObjectFinder.GetPressable("Button_Spin").Pixel, HoldSeconds);
        session.Run(1);
        session.Press(ObjectFinder.GetPressable(Run).Pixel, .05);
        machine.Rest(Machine.LongestPlay, isMet);
    }

    private void End()
    {
        // A feature may still have to be collected, and hides or covers the button until then.
        machine.Rest(Machine.LongestPlay, () => ObjectFinder.Aim(Bar.mButton_AutoStop.GameObject) is not null);
        if (isEnded && Bar.autoTimes == 0)
        {
            return;
        }
        session.Press(ObjectFinder.GetPressable("Button_AutoStop").Pixel, .05);
        session.Frame();
        if (Bar.autoTimes > 0)
        {
            throw new StepFailed("the run of auto spins can't be ended");
        }
    }

    private static void CheckBar()
    {
        var game = ThemeSession.Instance;
        Button[] buttons = [Bar.mButton_totalBet_Plus, Bar.mButton_totalBet_Minus, Bar.mButton_Max, Bar.mButton_paytable];
        if ((game.IsInRespin() || game.HasReSpinLeft())
            && Array.Find(buttons, button => button.IsInteractable) is { } open)
        {
            throw new StepFailed($"{open.GameObject.Name} responds in the middle of a series");
        }
    }
}
