using Common;
using VELKPopup.NetError;

namespace VELKNet;

/// <summary>
/// Runs the message layer: starts the transports, signs the player in and hands out replies, once per frame.
/// </summary>
public sealed class NetworkingManager : MonoSingleton<NetworkingManager>
{
    /// <summary>Commands whose replies nobody needs.</summary>
    private static readonly string[] Ignored = ["networking_status", "loading_time", "enter_lobby"];

    /// <summary>Seconds without any answer, after which the player is told.</summary>
    private const double LostSeconds = 20;

    /// <summary>After closing what tells of a problem, until the same one is told again.</summary>
    private const double ReminderSeconds = 10;

    private readonly TroubleNotice _problemNotice = new(ReminderSeconds);
    private readonly TroubleNotice _lossNotice = new();
    private bool networkReachability;

    /// <summary>
    /// Asks a server on this computer why it can't answer at present, and what helps. Null when all is well.
    /// </summary>
    public static Func<string?>? FindProblem { get; set; }

    /// <summary>Signs in; the game manager takes the reply.</summary>
    public void Register() => MessageManager.Push("login", MessageSender.Instance.GetRegisterData());

    public void OnNetWorkConnected()
    {
        if (Settings.session_key is null)
        {
            Register();
        }
    }

    /// <summary>Ends both connections and forgets the session and everything that was to be sent in it.</summary>
    public void Break()
    {
        Settings.session_key = null;
        TcpClient.Stop();
        HttpClient.Connector?.Break();
        MessageManager.Clear();
        EventSource.Clear();
    }

    protected override void OnStart()
    {
        networkReachability = DeviceNetwork.IsReachable;
        TcpClient.Init();
        HttpClient.Init();
        foreach (string command in Ignored)
        {
            MessageHandlers.AddListener(command, _ => { });
        }
    }

    protected override void OnUpdate()
    {
        if (DeviceNetwork.IsReachable != networkReachability)
        {
            networkReachability = DeviceNetwork.IsReachable;
            EventSource.Add(new AntNetEvent(EventType.NetworkStateChange, "Network Environment Have Changed"));
        }
        MessageManager.ProcessTimeoutRequests();
        TellTroubles();
        EventSource.Process();
    }

    private void TellTroubles()
    {
        string? problem = FindProblem?.Invoke();
        _problemNotice.Tell(problem, closed => NetErrorPop.Open("CAN'T SAVE", problem!, closed));
        bool isLost = problem is null && MessageManager.SecondsWithoutAnswer > LostSeconds;
        _lossNotice.Tell(isLost ? "lost" : null, closed => ReceiveMessage.IsKeyWrong
            ? NetErrorPop.Open("WRONG KEY",
                "This game server answers, but with another cipher key. Please ask its owner for the right one.", closed)
            : NetErrorPop.Open(closed));
    }

    protected override void OnDestroy()
    {
        Break();
        base.OnDestroy();
    }
}
