using System.Globalization;
using Rovav.Engine;
using Rovav.Server;
using VELKModel;
using VELKRovav;

namespace Rovav.Play;

/// <summary>The command "set": changes the player on the server, and lets the client know.</summary>
internal sealed class Setter(Session session)
{
    private const double LongestWait = 60;

    private static readonly Dictionary<char, double> UnitSeconds =
        new() { ['s'] = 1, ['m'] = 60, ['h'] = 3600, ['d'] = 86_400 };

    /// <param name="isText">Else the value is a number if it looks like one.</param>
    public static void Store(string key, string value, bool isText)
    {
        if (!isText && int.TryParse(value, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out int whole))
        {
            Settings.SetInt(key, whole);
        }
        else if (!isText && float.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out float number))
        {
            Settings.SetFloat(key, number);
        }
        else
        {
            Settings.SetString(key, value);
        }
    }

    public void Set(string name, string value)
    {
        try
        {
            switch (name)
            {
                case "clock":
                    SetClock(value);
                    break;
                case "days":
                    LiveThrough((int)Script.Number(value));
                    break;
                case "outcome":
                    SignIn().SetNextOutcome(value, machine: ThemeManager.current_theme?.Name);
                    break;
                case "coins":
                    SetCoins((long)Script.Number(value));
                    break;
                case "level":
                    SignIn().SetLevel((int)Script.Number(value));
                    FetchProfile();
                    break;
                default:
                    SetSideGame(name, value);
                    break;
            }
        }
        catch (Exception error) when (error is ArgumentException or FormatException)
        {
            throw new StepFailed(error.Message);
        }
    }

    /// <summary>Before the first profile the client needs no telling: it is about to ask.</summary>
    private static bool HasProfile => GameManager.registered && UserData.user.Id != 0;

    /// <summary>Lets the game go on until the server knows the player, but not until the client has heard so.</summary>
    private GameServer SignIn()
    {
        var server = session.LocalServer;
        bool IsKnown()
        {
            session.WaitForAnswers();
            return server.HasPlayer;
        }
        if (!session.RunUntil(IsKnown, LongestWait))
        {
            throw new StepFailed("the player doesn't sign in");
        }
        if (GameManager.registered)
        {
            // A profile that is on its way would bring the old values.
            session.RunUntil(() => HasProfile, LongestWait);
        }
        return server;
    }

    private void SetCoins(long coins)
    {
        SignIn().SetCoins(coins);
        if (HasProfile)
        {
            UserData.user.SetCoins(coins);
            UserCoinsLabel.Instance?.SyncBackedCoins(coins);
            FetchProfile();
        }
    }

    private void SetSideGame(string name, string value)
    {
        string[] known = ["coins", "level", "outcome", "clock", "days", "setting", .. session.Options.SideGames.SettingNames];
        if (!known.Contains(name) || name == "setting")
        {
            throw new StepFailed($"there is no {name} to set, only {string.Join(", ", known)}; "
                + "a stored setting is \"set setting KEY VALUE\", and a side game needs --side-games all");
        }
        SignIn().SetSideGame(name, value);
        FetchProfile();
    }

    private void FetchProfile()
    {
        if (!HasProfile)
        {
            return;
        }
        bool hasCome = false;
        VELKNet.MessageSender.Instance.Profile(reply =>
        {
            UserData.UpdateData(reply.Data);
            hasCome = true;
        });
        if (!session.RunUntil(() => hasCome, LongestWait))
        {
            throw new StepFailed("the player's profile doesn't come");
        }
    }

    /// <summary>However far the clock is put ahead, for the player it is tomorrow. So the days come one by one.</summary>
    private void LiveThrough(int days)
    {
        for (int day = 0; day < days; day++)
        {
            SetClock("+1d");
            FetchProfile();
        }
    }

    /// <summary>Before the sign-in the game starts with this clock; afterwards somebody sets it while the game runs.</summary>
    private void SetClock(string value)
    {
        if (session.Server is null)
        {
            throw new StepFailed("the clock of another server can't be set");
        }
        var clock = value switch
        {
            ['+' or '-', .., var unit] when UnitSeconds.TryGetValue(unit, out double seconds) =>
                session.Clock.AddSeconds(Script.Number(value[..^1]) * seconds),
            ['+' or '-', ..] => session.Clock.AddSeconds(Script.Number(value)),
            _ => DateTime.Parse(
                value, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal),
        };
        if (!HasProfile)
        {
            session.WaitForAnswers();
            Time.SetWallClock(clock);
        }
        session.Clock = clock;
    }
}
