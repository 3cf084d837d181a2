using System.Numerics;
using Rovav.Engine;
using VELKModel;
using VELKRovav;

namespace Rovav.Play;

/// <summary>Enters a machine from the lobby, spins it, knows when it has come to rest, and leaves it.</summary>
public sealed class Machine(Session session)
{
    /// <summary>Simulated seconds that the longest feature may take.</summary>
    public const double LongestPlay = 3600;

    internal const string LobbyList = "ThemeListContant";
    private const string SpinButton = "Button_Spin";
    private const string HomeButton = "Top_Bar/Home";

    /// <summary>Seconds from the press in the lobby to the machine, downloads included.</summary>
    private const double LongestEntry = 120;

    /// <summary>Seconds in which the close button of a popup over the lobby appears, if it has one.</summary>
    private const double PopupSeconds = 4;

    /// <summary>Seconds that a machine must rest; one that goes on by itself does so sooner.</summary>
    private const double CalmSeconds = .75;

    /// <summary>Seconds without a turning reel or anything new to press, after which a machine hangs.</summary>
    private const double LongestStandstill = 240;

    /// <summary>Seconds between two looks at the scene. Searching it in every frame would slow the play down.</summary>
    private const double Glance = .125;

    public Player Player { get; } = new(session);

    internal static bool IsInLobby => Scenes.Find(LobbyList) is { Children.Count: > 0 };

    private static bool IsReady => OpenMachine.IsAtRest && !OpenMachine.IsInTransition && Reach(SpinButton) is not null;

    public void WaitForLobby()
    {
        if (!session.RunUntil(() => IsInLobby, LongestEntry))
        {
            throw new StepFailed($"the lobby doesn't open; {DescribeState()}");
        }
    }

    /// <summary>Also plays to its end what was won on an earlier visit.</summary>
    public void Enter(string name)
    {
        if (OpenMachine.Reels is not null)
        {
            Leave();
        }
        WaitForLobby();
        var machine = ThemeManager.GetInstance().GetThemeByName(name) ?? EnterWithoutIcon(name);
        string factory = RovavClasses.GetTypeName(machine.PlayingName);
        if (MachineTypes.Find(factory) is null)
        {
            throw new StepFailed($"the game has no class {factory}");
        }
        double lastSeen = Time.RealNow;
        for (double end = Time.RealNow + LongestEntry; OpenMachine.Reels is null; session.Run(Glance))
        {
            if (machine.IsFixing)
            {
                throw new StepFailed("the machine can't be played yet");
            }
            if (UserData.user.Level < machine.UnlockLevel)
            {
                throw new StepFailed($"the machine opens at level {machine.UnlockLevel}; set the level first");
            }
            if (Time.RealNow > end)
            {
                throw new StepFailed($"the machine isn't open after {LongestEntry} seconds; {DescribeState()}");
            }
            // A machine that isn't here yet is downloaded first, and its icon waits for another press.
            if (FindIcon(name) is { } icon && icon.Get<Button>() is { Responds: true })
            {
                ShowInList(icon);
                if (ObjectFinder.FindPressPoint(icon) is { } pixel)
                {
                    lastSeen = Time.RealNow;
                    session.Press(pixel, .05);
                }
                else
                {
                    Player.ClosePopup(triesAll: Time.RealNow - lastSeen > PopupSeconds);
                }
            }
        }
        Rest(LongestPlay);
    }

    public void Leave()
    {
        if (!TryLeave())
        {
            throw new StepFailed($"Home can't be pressed; {DescribeState()}");
        }
    }

    /// <summary>Goes back to the lobby, unless the machine doesn't let the player now.</summary>
    public bool TryLeave()
    {
        if (Reach(HomeButton) is not { } pixel)
        {
            return false;
        }
        session.Press(pixel, 0);
        if (!session.RunUntil(() => OpenMachine.Reels is null, Glance))
        {
            return false;
        }
        WaitForLobby();
        return true;
    }

    /// <summary>Chooses the lowest bet that isn't below a number of coins.</summary>
    public void ChooseBet(long least)
    {
        var game = ThemeSession.Instance;
        long wanted = game.TotalBetsList.FirstOrDefault(bet => bet >= least);
        for (int presses = 0; game.TotalBets != wanted; presses++)
        {
            if (wanted == 0 || presses > game.TotalBetsList.Length)
            {
                throw new StepFailed($"no bet of {least:N0} can be chosen at level {UserData.user.Level}");
            }
            session.Press(
                ObjectFinder.GetPressable(game.TotalBets < wanted ? "Button_Plus" : "Button_Minus").Pixel, .05,
                isSingle: true);
            Rest(LongestEntry);
        }
    }

    /// <summary>Presses the spin button and waits until the machine has started.</summary>
    public void Spin()
    {
        session.Press(ObjectFinder.GetPressable(SpinButton).Pixel, .05);
        if (!session.RunUntil(() => !OpenMachine.IsAtRest, 5))
        {
            throw new StepFailed($"the spin button starts nothing; {DescribeState()}");
        }
    }

    /// <summary>Lets the game go on until the machine rests, and answers whatever waits for the player.</summary>
    /// <param name="isOver">Asked again and again; true ends the waiting early.</param>
    public void Rest(double longest, Func<bool>? isOver = null)
    {
        double end = Time.RealNow + longest;
        Player.Wake();
        for (double calmSince = Time.RealNow; Time.RealNow - calmSince < CalmSeconds;)
        {
            session.Run(Glance);
            if (isOver?.Invoke() == true)
            {
                return;
            }
            if (IsReady)
            {
                continue;
            }
            Player.Act();
            calmSince = Time.RealNow;
            if (Time.RealNow > end)
            {
                throw new StepFailed($"the machine isn't at rest after {longest} seconds; {DescribeState()}");
            }
            if (Player.Standstill > LongestStandstill)
            {
                throw new StepFailed($"the machine hangs; {DescribeState()}");
            }
        }
        Player.NoteStandingButtons();
    }

    /// <summary>Where a button that responds can be pressed; null when there is none.</summary>
    public static Vector2? Reach(string name) => ObjectFinder.All(name)
        .Where(target => target.Get<Button>() is { Responds: true })
        .Select(ObjectFinder.FindPressPoint)
        .FirstOrDefault(pixel => pixel is not null);

    /// <summary>The lobby leaves out a machine whose icon isn't drawn yet.</summary>
    private Theme EnterWithoutIcon(string name)
    {
        var machine = new Theme(session.Machines.Find(name)?.Name
            ?? throw new StepFailed("the lobby has no such machine"));
        Log.Missing(machine.GetIconName());
        ThemeManager.GetInstance().EnterTheme(machine, ThemeManager.EnterThemeType.LobbyButton);
        return machine;
    }

    internal static GameObject? FindIcon(string name) => Scenes.Find(LobbyList)?.Children.FirstOrDefault(
        icon => icon.IsVisible && string.Equals(icon.Name, name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Moves the list as a drag would, until the icon is in sight.</summary>
    private void ShowInList(GameObject icon)
    {
        if (icon.GetInParents<ScrollView>() is { Content: { } content } list)
        {
            float sight = list.GameObject.Size.X / 2 - icon.Size.X;
            float middle = list.GameObject.Size.X * (.5f - list.GameObject.Pivot.X);
            float x = list.GameObject.ToLocal(icon.WorldPosition).X - middle;
            if (Math.Abs(x) > sight)
            {
                content.Position -= new Vector2(x, 0);
                session.Run(1);
            }
        }
    }

    internal static string DescribeState()
    {
        string top = $"on top lies {Pointer.ObjectAt(default)?.ToString() ?? "nothing"}";
        if (OpenMachine.Reels is not { } reels)
        {
            return $"the scene is \"{Scenes.CurrentName}\", {top}";
        }
        var game = ThemeSession.Instance;
        string shown = OpenMachine.IsInTransition ? "a transition"
            : AnimationChain.GetInstance()?.animationState.ToString() ?? "nothing";
        string spin = Reach(SpinButton) is null ? "can't" : "can";
        return $"reels {reels.Status}, showing {shown}, {game.FreeSpinLeft()} free spins and {game.ReSpinLeft} respins "
            + $"left, spin {spin} be pressed, {top}";
    }
}
