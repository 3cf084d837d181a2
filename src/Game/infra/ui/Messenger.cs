using System.Text.Json.Nodes;
using Rovav.Engine;
using VELKFunction.Lobby;
using VELKPS;
using VELKRovav;

/// <summary>
/// Tells what has happened where the player wasn't looking, such as a season's end or a prize that went to the inbox: one
/// thing after another, in a machine when a spin has ended, and never over a popup. Lives on the game manager's object.
/// </summary>
public sealed class Messenger : Component
{
    private const float ShownSeconds = 4;

    private readonly Queue<(string Headline, string Text)> _news = [];
    private double _free;

    private static Messenger? Instance => GameManager.Instance?.Get<Messenger>();

    /// <summary>An automatic spin may follow at once; it isn't kept waiting. Nor are those who look at a side game.</summary>
    private static bool IsCalm => !IsPopupOpen && (OpenMachine.IsAny
        ? OpenMachine.IsBetweenSpins || MachineHold.IsAny
        : Scenes.FindComponent<LobbySceneManager>() is { HasWelcomed: true });

    private static bool IsPopupOpen => Scenes.FindComponents<Shade>().Any()
        || Scenes.FindComponents<Canvas>().Any(canvas => canvas.StillsBackdrop);

    public static void Tell(string headline, string text) => Instance?._news.Enqueue((headline, text));

    /// <summary>Takes what the server adds to any reply. Not every server does.</summary>
    public static void Hear(JsonNode? reply)
    {
        if (JsonUtil.GetJsonData(reply, "news") is not { } news)
        {
            return;
        }
        LobbyBottomBarController.InboxMessageCount = JsonUtil.GetInt(news, "inboxcount");
        foreach (var entry in JsonUtil.ParseList(news["entries"], (_, entry) => entry!) ?? [])
        {
            long coins = JsonUtil.GetLong(entry, "coins");
            Tell(JsonUtil.GetString(entry, "title", ""), coins > 0
                ? $"{TextFormat.Format(coins)} coins are in your inbox"
                : JsonUtil.GetString(entry, "text", ""));
        }
    }

    protected override void OnUpdate()
    {
        if (_news.Count > 0 && Time.RealNow >= _free && IsCalm)
        {
            var (headline, text) = _news.Dequeue();
            ToastView.ShowNews(headline, text, ShownSeconds);
            _free = Time.RealNow + ShownSeconds;
        }
    }
}
