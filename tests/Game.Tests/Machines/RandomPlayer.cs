/*
 * Drives an open machine through its buttons, as a player would. Act makes one random move, and
 * the same seed gives the same sequence of choices. ComeToRest and WaitFor instead press only what
 * blocks the game, until a condition holds. Buttons are searched anew before each press and count
 * only if a press at their position would reach them, so hidden or covered ones are left alone.
 * Time passes through OnlineTest.Play alone.
 */
using Rovav.Engine;
using VELKRovav;

namespace Rovav.Game.Tests.Machines;

/// <summary>Presses whatever a machine's screen offers, without sense or patience.</summary>
internal sealed class RandomPlayer(int seed, Action loseReply)
{
    /// <summary>What he reaches for, the more often the higher the number.</summary>
    private static readonly (string Button, int Weight)[] Habits =
    [
        ("Button_Spin", 40), ("Button_FastStop", 25), ("view_spin_btn", 6), ("Button_AutoStop", 4), ("Button_Plus", 4),
        ("Button_Minus", 4), ("Button_Max", 1), ("Button_PayTable", 2), ("Button_Next", 2), ("Button_Close", 6),
        ("Btn_25", 6), ("auto_times_panel", 3),
    ];

    private readonly Random _random = new(seed);

    /// <summary>One press, or a moment of thinking.</summary>
    public void Act()
    {
        int choice = _random.Next(Habits.Sum(habit => habit.Weight));
        // The lambda lowers the captured choice by each weight in turn, and First stops where it
        // falls below zero. A draw of 70 goes to 30, 5 and then -1, which selects view_spin_btn.
        // The lambda changes its own input, so it must run just once over the list.
        string name = Habits.First(habit => (choice -= habit.Weight) < 0).Button;
        if (Find(name) is { } button)
        {
            // About one press in twelve is held for 1.2 seconds, long enough to differ from a tap.
            Press(button, _random.Next(12) == 0 ? 1.2f : .05f);
        }
        else
        {
            Wait(_random.NextSingle() * .4f);
        }
        // This is drawn on each move, whether or not a button was found, and hits about once in
        // sixty.
        if (_random.Next(60) == 0)
        {
            loseReply();
        }
    }

    /// <summary>Ends auto spins and closes what is open, until the machine rests.</summary>
    public static void ComeToRest()
    {
        // Longer than the coins need to count up.
        const double calmSeconds = 2;
        double calmSince = Time.RealNow;
        WaitFor(() =>
        {
            bool isCalm = OpenMachine.IsAtRest && Scenes.FindComponent<LevelUpPlayer>() is null;
            // Any unrest moves the start of the calm to now, so the two seconds have to pass
            // without a break.
            calmSince = isCalm ? calmSince : Time.RealNow;
            return Time.RealNow - calmSince >= calmSeconds;
        });
    }

    /// <summary>Presses nothing but what asks for it.</summary>
    public static void WaitFor(Func<bool> condition)
    {
        const double patienceSeconds = 600;
        // The condition is tested before the deadline, so one that already holds never fails. The
        // limit is set once and is not extended by presses.
        for (double end = Time.RealNow + patienceSeconds; !condition();)
        {
            Assert.True(Time.RealNow < end, $"It takes too long. {Describe()}");
            // Auto spins are stopped first; a popup's button is looked for only when there is no
            // such button to press.
            if ((Find("Button_AutoStop") ?? FindInPopup()) is { } button)
            {
                Press(button, .05f);
            }
            Wait(.05f);
        }
    }

    /// <summary>
    /// Names the state for a failed wait. The status comes from the newer controller if there is
    /// one, else from the older, and a missing part leaves its place empty.
    /// </summary>
    private static string Describe() => string.Join(", ",
        Scenes.CurrentName,
        ThemeControllerV2.Instance?.rotationController?.Status ?? ThemeController.Instance?.rotation?.Status,
        AnimationChain.GetInstance()?.animationState,
        $"free spins {ThemeSession.Instance.FreeSpinLeft()}, respins {ThemeSession.Instance.ReSpinLeft}",
        $"on top {Pointer.ObjectAt(default)}");

    private static GameObject? Find(string name) => Buttons().FirstOrDefault(button => button.Name == name);

    private static GameObject? FindInPopup() => Buttons(Scenes.Find("TopView")).LastOrDefault();

    /// <summary>Those that a press would reach.</summary>
    private static IEnumerable<GameObject> Buttons(GameObject? within = null) =>
        (within is null ? Scenes.AllRoots.ToArray() : [within])
        .SelectMany(root => root.Descendants())
        .Where(target => target.IsVisible && target.Get<Button>()?.Responds == true
            && Pointer.ObjectAt(target.WorldPosition)?.GetInParents<Button>()?.GameObject == target);

    private static void Press(GameObject button, float seconds)
    {
        // The position is taken once, so the release hits the same pixel even if the button moves
        // while it is held.
        var pixel = Pointer.ToPixels(button.WorldPosition);
        Pointer.Press(pixel.X, pixel.Y);
        Wait(seconds);
        Pointer.Release(pixel.X, pixel.Y);
        Wait(0);
    }

    private static void Wait(float seconds) => OnlineTest.Play(seconds);
}
