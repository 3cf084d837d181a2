using System.Text.Json;
using System.Text.Json.Nodes;
using VELKFunction.Shop;
using VELKModel;
using VELKRovav;

namespace VELKFunction.Lobby;

/// <summary>
/// Tells what has happened where the player wasn't looking, such as a season's end or a prize that went to the inbox: one
/// thing after another, in the lobby or in a machine when a spin has ended, and never over anything else. Lives on the game
/// manager's object.
/// </summary>
public sealed class NewsTeller : Component
{
    private const float ShownSeconds = 4;
    private const float ReadSeconds = 2;

    /// <summary>What he hasn't read yet, the earliest first.</summary>
    private List<News> _news = [];
    private int _player;
    private Notice? _notice;
    private News? _told;
    private object? _ground;

    private static NewsTeller? Instance => GameManager.Instance?.Get<NewsTeller>();

    /// <summary>What he hasn't read when the game is closed is told at its next start.</summary>
    private static string UntoldKey => $"news_{UserData.user.Id}";

    /// <summary>The machine or the lobby if it lies open; else there is no place for news.</summary>
    private static object? Ground => Backdrop.IsCovered ? null
        : OpenMachine.IsAny ? MachineVisit.Current
        : Scenes.FindComponent<LobbySceneManager>();

    public static void Tell(string title, string text) => Tell(new News(title, text));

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
            Tell(new News(JsonUtil.GetString(entry, "title", ""), JsonUtil.GetString(entry, "text", ""),
                JsonUtil.GetLong(entry, "coins"), JsonUtil.GetString(entry, "game")));
        }
        // A gift that has gone to the inbox may have brought VIP points.
        PlayerRefresh.FetchPrices();
    }

    /// <summary>The player looks at what is in his inbox, so there is nothing more to tell of it.</summary>
    public static void ForgetLetters() => Instance?.Forget(news => news.Coins > 0);

    /// <summary>The player begins the game's new round, so there is nothing more to tell of the last one's end.</summary>
    public static void ForgetGame(string game) => Instance?.Forget(news => news.Game == game);

    protected override void OnUpdate()
    {
        FollowPlayer();
        if (_notice.OrNull() is { } notice)
        {
            if (notice.Age >= ReadSeconds)
            {
                Forget(news => ReferenceEquals(news, _told));
            }
            if (Ground != _ground)
            {
                notice.Leave();
            }
        }
        else if (_news.Count > 0 && Ground is { } ground && IsCalm(ground))
        {
            (_told, _ground) = (_news[0], ground);
            _notice = ToastView.ShowNews(
                _told.Title,
                _told.Coins > 0 ? $"{TextFormat.Format(_told.Coins)} coins are in your inbox" : _told.Text,
                ShownSeconds,
                OpenMachine.IsAny);
        }
    }

    private static void Tell(News news)
    {
        if (Instance is { } teller)
        {
            teller.FollowPlayer();
            teller._news.Add(news);
            teller.Keep();
        }
    }

    /// <summary>An automatic spin may follow at once; it isn't kept waiting.</summary>
    private static bool IsCalm(object ground) =>
        ground is LobbySceneManager lobby ? lobby.HasWelcomed : OpenMachine.IsBetweenSpins;

    private void Forget(Predicate<News> isOver)
    {
        if (_news.RemoveAll(isOver) > 0)
        {
            Keep();
        }
    }

    private void FollowPlayer()
    {
        if (_player != UserData.user.Id)
        {
            _player = UserData.user.Id;
            _news = JsonSerializer.Deserialize<List<News>>(Settings.GetString(UntoldKey, "[]")!) ?? [];
        }
    }

    private void Keep() => Settings.SetString(UntoldKey, JsonSerializer.Serialize(_news));
}
