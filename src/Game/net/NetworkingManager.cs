using System.Collections;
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
    private const float ReminderSeconds = 10;

    private bool networkReachability;
    private bool _isLossTold;
    private string? _toldProblem;
    private NetErrorPop? _problemPop;
    private NetErrorPop? _lossPop;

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
        TellLoss();
        EventSource.Process();
    }

    private void TellLoss()
    {
        string? problem = FindProblem?.Invoke();
        if (problem != _toldProblem)
        {
            _toldProblem = problem;
            _problemPop.OrNull()?.Close();
            _problemPop = problem is null
                ? null
                : NetErrorPop.Open("CAN'T SAVE", problem, () => StartRoutine(TellAgain()));
        }
        bool isLost = problem is null && MessageManager.SecondsWithoutAnswer > LostSeconds;
        if (isLost != _isLossTold)
        {
            _isLossTold = isLost;
            _lossPop.OrNull()?.Close();
            _lossPop = !isLost ? null
                : !ReceiveMessage.IsKeyWrong ? NetErrorPop.Open()
                : NetErrorPop.Open("WRONG KEY",
                    "This game server answers, but with another cipher key. Please ask its owner for the right one.");
        }
    }

    private IEnumerator TellAgain()
    {
        yield return Wait.RealSeconds(ReminderSeconds);
        _toldProblem = null;
    }

    protected override void OnDestroy()
    {
        Break();
        base.OnDestroy();
    }
}
