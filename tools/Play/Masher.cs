using Rovav.Engine;
using VELKModel;

namespace Rovav.Play;

/// <summary>
/// Presses what a machine's bars offer, and the keys that the game knows, without sense or patience, while the server loses a
/// reply now and then.
/// </summary>
internal sealed class Masher(Session session, Machine machine)
{
    private const int PressesBetweenRests = 40;
    private const int RestsBetweenVisits = 5;
    private const int PressesForALoss = 60;
    private const int PressesForAKey = 20;

    /// <summary>What he reaches for, the more often the higher the number.</summary>
    private static readonly string[] Habits =
    [
        .. new (string Button, int Weight)[]
        {
            ("Button_Spin", 40), ("Button_FastStop", 25), ("view_spin_btn", 6), ("Button_AutoStop", 4),
            ("Button_Plus", 4),
            ("Button_Minus", 4), ("Button_Max", 1), ("Button_PayTable", 2), ("Button_Next", 2), ("Button_Close", 6),
            ("Btn_25", 6), ("auto_times_panel", 3),
        }.SelectMany(habit => Enumerable.Repeat(habit.Button, habit.Weight)),
    ];

    private readonly Random _random = new(session.Options.Seed ?? 1);

    public void Play(int spins)
    {
        string name = ThemeManager.current_theme?.Name ?? throw new StepFailed("no machine is open");
        long last = UserData.user.Spin_times + spins;
        for (int rests = 1; UserData.user.Spin_times < last; rests++)
        {
            if (rests > 10 * spins)
            {
                throw new StepFailed("the machine no longer spins");
            }
            for (int press = 0; press < PressesBetweenRests; press++)
            {
                Act();
            }
            session.LocalServer.LoseReplies(0);
            machine.Rest(Machine.LongestPlay, EndAutoSpins);
            Coins.Check(session);
            if (rests % RestsBetweenVisits == 0)
            {
                machine.Rest(Machine.LongestPlay);
                machine.Enter(name);
            }
        }
    }

    /// <summary>One press, now and then a long one, or a moment of thinking.</summary>
    private void Act()
    {
        if (_random.Next(PressesForAKey) == 0)
        {
            session.PressKey(_random.Next(3) == 0 ? Key.Enter : Key.Escape);
        }
        if (!TryPress(Habits[_random.Next(Habits.Length)], _random.Next(12) == 0 ? 1.2 : .05))
        {
            session.Run(Session.FrameSeconds + _random.NextDouble() * .4);
        }
        if (_random.Next(PressesForALoss) == 0)
        {
            session.LocalServer.LoseReplies(1);
        }
    }

    /// <returns>False, since the machine has yet to come to rest.</returns>
    private bool EndAutoSpins()
    {
        _ = TryPress("Button_AutoStop", .05) || TryPress("auto_times_panel", .05);
        return false;
    }

    private bool TryPress(string button, double seconds)
    {
        if (Machine.Reach(button) is not { } pixel)
        {
            return false;
        }
        session.Press(pixel, seconds);
        return true;
    }
}
