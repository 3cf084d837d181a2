using Rovav.Engine;
using VELKModel;
using VELKRovav;

namespace Rovav.Play;

/// <summary>Enters a machine from the lobby, and knows when it has come to rest.</summary>
public sealed class Machine(Session session)
{
    private const string LobbyList = "ThemeListContant";

    /// <summary>Downloads included.</summary>
    private const double LongestEntry = 120;

    /// <summary>A machine that goes on by itself does so sooner.</summary>
    private const double CalmSeconds = .7;

    /// <summary>How long a player looks at a popup.</summary>
    private const double AnswerSeconds = 3;

    private const string BottomBar = "Bottom_Bar";

    private double _nextAnswer;

    public void Enter(string name)
    {
        var machine = ThemeManager.GetInstance().GetThemeByName(name)
            ?? throw new StepFailed("the lobby has no such machine; wait for the lobby first");
        if (Scenes.Find(LobbyList) is null)
        {
            // Somewhere else than in the lobby: go there as its icon would.
            ThemeManager.GetInstance().EnterTheme(name, ThemeManager.EnterThemeType.LobbyButton);
        }
        double end = Time.RealNow + LongestEntry;
        while (!OpenMachine.IsAtRest)
        {
            if (machine.IsFixing)
            {
                throw new StepFailed("the machine can't be played yet");
            }
            if (Time.RealNow > end)
            {
                throw new StepFailed($"the machine can't be played after {LongestEntry} seconds; {DescribeState()}");
            }
            // A machine that isn't here yet is downloaded first, and its icon waits for another press.
            if (FindIcon(name) is { } icon && icon.Get<Button>() is { Responds: true })
            {
                ShowInList(icon);
                // Something may lie over it for a moment, such as the sign of a download.
                if (ObjectFinder.FindPressPoint(icon) is { } pixel)
                {
                    session.Press(pixel, .05);
                }
            }
            session.Frame();
            // A feature that was won on an earlier visit may wait for the player.
            AnswerPopup();
        }
        Rest(LongestEntry);
    }

    /// <summary>Lets the game go on until the machine rests, and answers popups that wait for the player.</summary>
    public void Rest(double longest)
    {
        double end = Time.RealNow + longest;
        _nextAnswer = Time.RealNow + AnswerSeconds;
        for (double calmSince = Time.RealNow; Time.RealNow - calmSince < CalmSeconds;)
        {
            session.Frame();
            if (!OpenMachine.IsAtRest || IsCurtainMoving())
            {
                calmSince = Time.RealNow;
            }
            AnswerPopup();
            if (Time.RealNow > end)
            {
                throw new StepFailed($"the machine isn't at rest after {longest} seconds; {DescribeState()}");
            }
        }
    }

    /// <summary>Whether what machines show between two of their games still covers the screen.</summary>
    private static bool IsCurtainMoving() => Scenes.FindComponents<Figure>()
        .Any(figure => figure.GameObject.Name.EndsWith("zhuanchang", StringComparison.Ordinal));

    /// <summary>Now and then presses the largest button within reach, while something covers the machine's own.</summary>
    private void AnswerPopup()
    {
        if (Time.RealNow < _nextAnswer)
        {
            return;
        }
        _nextAnswer = Time.RealNow + AnswerSeconds;
        if (Scenes.Find(BottomBar) is not { } bar || bar.GetInChildren<Button>().Any(IsInReach))
        {
            return;
        }
        var answer = Scenes.FindComponents<Button>()
            .Where(button => button.Responds && IsInReach(button))
            .MaxBy(button => button.GameObject.Size.X * button.GameObject.Size.Y);
        if (answer is not null)
        {
            session.Press(ObjectFinder.FindPressPoint(answer.GameObject)!.Value, .05);
        }
    }

    private static bool IsInReach(Button button) => ObjectFinder.FindPressPoint(button.GameObject) is not null;

    private static GameObject? FindIcon(string name) => Scenes.Find(LobbyList)?.Children.FirstOrDefault(
        icon => icon.IsVisible && string.Equals(icon.Name, name, StringComparison.OrdinalIgnoreCase));

    /// <summary>Moves the list as a drag would, until the icon is in sight.</summary>
    private void ShowInList(GameObject icon)
    {
        if (icon.GetInParents<ScrollView>() is { Content: { } content } list)
        {
            float sight = list.GameObject.Size.X / 2 - icon.Size.X;
            float x = list.GameObject.ToLocal(icon.WorldPosition).X;
            if (Math.Abs(x) > sight)
            {
                content.Position -= new System.Numerics.Vector2(x, 0);
                session.Run(1);
            }
        }
    }

    private static string DescribeState()
    {
        if (ReelState() is not { } state)
        {
            return $"the scene is \"{Scenes.CurrentName}\"";
        }
        string shown = AnimationChain.GetInstance()?.animationState.ToString() ?? "nothing";
        return $"reels {state}, showing {shown}; on top lies {Pointer.ObjectAt(default)?.ToString() ?? "nothing"}";
    }

    private static SpinState? ReelState() =>
        ThemeControllerV2.Instance?.rotationController?.Status ?? ThemeController.Instance?.rotation?.Status;
}
