using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKFunction.Lobby;
using VELKModel;
using VELKPS;
using VELKRovav;

/// <summary>
/// Tells what has happened where the player wasn't looking, such as a season's end or a prize that went to the inbox: one
/// thing after another, in a machine when a spin has ended, and never over a popup. Lives on the game manager's object.
/// </summary>
public sealed class Messenger : Component
{
    private const float ShownSeconds = 4;

    /// <summary>A headline, a tab and a text each.</summary>
    private List<string> _news = [];
    private int _player;
    private double _free;

    private static Messenger? Instance => GameManager.Instance?.Get<Messenger>();

    /// <summary>What the player hasn't seen when the game is closed is told at its next start.</summary>
    private static string UntoldKey => $"untold_news_{UserData.user.Id}";

    /// <summary>An automatic spin may follow at once; it isn't kept waiting. Nor are those who look at a side game.</summary>
    private static bool IsCalm => !IsPopupOpen && (OpenMachine.IsAny
        ? OpenMachine.IsBetweenSpins || MachineHold.IsAny
        : Scenes.FindComponent<LobbySceneManager>() is { HasWelcomed: true });

    private static bool IsMachineInSight =>
        OpenMachine.IsAny && !Scenes.FindComponents<Canvas>().Any(canvas => canvas.HidesBackdrop);

    private static bool IsPopupOpen => Scenes.FindComponents<Shade>().Any()
        || Scenes.FindComponents<Canvas>().Any(canvas => canvas.StillsBackdrop);

    public static void Tell(string headline, string text)
    {
        if (Instance is { } messenger)
        {
            messenger.FollowPlayer();
            messenger._news.Add($"{headline}\t{text}");
            messenger.Keep();
        }
    }

    /// <summary>Takes what the server adds to any reply. Not every server does.</summary>
    public static void Hear(JsonNode? reply)
    {
        if (JsonUtil.GetJsonData(reply, "news") is not { } news)
        {
            return;
        }
        LobbyBottomBarController.InboxMessageCount = JsonUtil.GetInt(news, "inboxcount");
        foreach (var entry in JsonUtil.ParseList(news["entries"], (_, entry) => entry) ?? [])
        {
            long coins = JsonUtil.GetLong(entry, "coins");
            Tell(JsonUtil.GetString(entry, "title", ""), coins > 0
                ? $"{TextFormat.Format(coins)} coins are in your inbox"
                : JsonUtil.GetString(entry, "text", ""));
        }
    }

    protected override void OnUpdate()
    {
        FollowPlayer();
        if (_news.Count > 0 && Time.RealNow >= _free && IsCalm)
        {
            string[] line = _news[0].Split('\t');
            _news.RemoveAt(0);
            Keep();
            ToastView.ShowNews(line[0], line[^1], ShownSeconds, IsMachineInSight);
            _free = Time.RealNow + ShownSeconds;
        }
    }

    private void FollowPlayer()
    {
        if (_player != UserData.user.Id)
        {
            _player = UserData.user.Id;
            _news = [.. Settings.GetString(UntoldKey, "")!.Split('\n', StringSplitOptions.RemoveEmptyEntries)];
        }
    }

    private void Keep() => Settings.SetString(UntoldKey, string.Join('\n', _news));
}
