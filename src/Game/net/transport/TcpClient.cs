using System.Collections.Concurrent;
using System.Net;
using System.Net.Sockets;
using System.Text.Json.Nodes;
using VELKModel;

namespace VELKNet;

/// <summary>
/// The main way to the server: one long-lived connection. A thread for the whole process connects, watches and
/// connects again; each connection has a thread that sends and one that receives. What they learn goes to
/// <see cref="EventSource"/>.
/// </summary>
public sealed partial class TcpClient : IConnector
{
    private const int ConnectTimeout = 20_000;
    private const int SilenceTimeout = 20_000;
    private const int SendPollTime = 100;
    private const int WatchPollTime = 200;
    private const int RetryPauseStep = 1000;
    private const int ReceiveLength = 12_288;

    /// <summary>Outlives connections: what one couldn't send, the next one sends.</summary>
    private static readonly ConcurrentQueue<SentMessage> mSentQueue = new();
    private static readonly AutoResetEvent Queued = new(false);
    private static readonly Lock ConnectorLocker = new();

    private static volatile TcpClient? _connector;
    private static CancellationTokenSource? _watching;

    /// <summary>Attempts since the last success.</summary>
    private static volatile int TryTimes;

    private readonly Lock TimeLocker = new();
    private readonly Lock _socket_locker = new();

    /// <summary>When the first request was written that no reply has followed yet; in milliseconds.</summary>
    private long? SendButNotReceiveTime;
    private long LastReceiveTime = Environment.TickCount64;
    private volatile Socket? _socket;
    private volatile bool IsConnectionSuccessfully;
    private IPEndPoint? RemoteIPEnd;

    /// <summary>The present connection, or the attempt at one.</summary>
    public static TcpClient? Connector => _connector;

    /// <summary>Milliseconds before the next attempt; failed attempts add a second each.</summary>
    internal static int RetryPause { get; set; } = 5000;

    /// <summary>Starts connecting in the background, for as long as the game runs.</summary>
    public static void Init()
    {
        if (_watching is null)
        {
            _watching = new CancellationTokenSource();
            var stop = _watching.Token;
            // A simulated clock must wait for the first attempt, also while its thread has yet to start.
            var first = OutsideWork.Begin("the first connection");
            Start("network watch", () => KeepConnected(first, stop));
        }
    }

    /// <summary>The next connection's thread sends it if this one can't.</summary>
    public static void SendAsync(SentMessage message)
    {
        mSentQueue.Enqueue(message);
        Queued.Set();
    }

    /// <summary>Whether requests can expect a timely reply here.</summary>
    public bool IsMesssageFlow() => IsConnectionSuccessfully && !IsMsgTimeout(Settings.MessageTimeout);

    /// <summary>Whether a request was written more than that many seconds ago and no reply came since.</summary>
    public bool IsMsgTimeout(int seconds)
    {
        lock (TimeLocker)
        {
            return !Time.IsSimulated && Environment.TickCount64 - SendButNotReceiveTime > seconds * 1000;
        }
    }

    public string GetTcpState()
    {
        var socket = _socket;
        string state = $"_socket : {socket?.GetHashCode()} , Connected : {socket?.Connected ?? false} , "
            + $"IsMsgTimeout : {IsMsgTimeout(Settings.MessageTimeout)}";
        lock (TimeLocker)
        {
            return SendButNotReceiveTime is null
                ? state
                : $"{state}\nLastReceiveTime : {LastReceiveTime} , sendMsgTime : {SendButNotReceiveTime} , "
                    + $"Now : {Environment.TickCount64}";
        }
    }

    /// <summary>Ends this connection; the watching thread makes a new one.</summary>
    public void Close(string closeMsg)
    {
        lock (_socket_locker)
        {
            IsConnectionSuccessfully = false;
            if (_socket is { } socket)
            {
                Logger.Error(closeMsg);
                _socket = null;
                // Wakes the receiving thread too.
                socket.Dispose();
                MessageManager.OnConnectionLost();
            }
        }
    }

    public override string ToString() => $"remote server:{RemoteIPEnd?.Address}, {RemoteIPEnd?.Port}";

    /// <summary>The same when there is no connection yet; requests not sent are forgotten.</summary>
    internal static void Stop()
    {
        lock (ConnectorLocker)
        {
            _watching?.Cancel();
            _watching = null;
            _connector?.Close("Game Quit, close Socket!");
            _connector = null;
        }
        mSentQueue.Clear();
        TryTimes = 0;
    }

    private static void Start(string name, Action work) =>
        new Thread(() => work()) { Name = name, IsBackground = true }.Start();

    private static void KeepConnected(OutsideWork first, CancellationToken stop)
    {
        AddressManager.RefreshIPEndPoints(GameConfig.remote_host, GameConfig.remote_port);
        while (!stop.IsCancellationRequested)
        {
            var connection = new TcpClient();
            lock (ConnectorLocker)
            {
                // A thread that was stopped must not take the place of the next one's connection.
                _connector = stop.IsCancellationRequested ? _connector : connection;
            }
            try
            {
                if (connection.Connect(stop))
                {
                    first.End();
                    connection.Watch(stop);
                    stop.WaitHandle.WaitOne(500);
                }
            }
            catch (Exception error)
            {
                Logger.Exception(error);
            }
            first.End();
            connection.Close("Connection Error!");
            stop.WaitHandle.WaitOne(RetryPause + TryTimes * RetryPauseStep);
        }
        first.End();
        Logger.Info("Network Exit Connection thread!");
    }

    private bool Connect(CancellationToken stop)
    {
        if (AddressManager.DnsEndPoints.Count == 0)
        {
            AddressManager.RefreshIPEndPoints(GameConfig.remote_host, GameConfig.remote_port);
        }
        TryTimes++;
        RemoteIPEnd = AddressManager.GetIPEndPoint();
        if (RemoteIPEnd is null)
        {
            OnConnectedFailed();
            return false;
        }
        Logger.Info($"Start to connect remote server:{RemoteIPEnd.Address}, {RemoteIPEnd.Port}");
        var socket = new Socket(RemoteIPEnd.AddressFamily, SocketType.Stream, ProtocolType.Tcp)
        {
            NoDelay = true,
            ReceiveBufferSize = 32_768,
            SendBufferSize = 16_384,
            ReceiveTimeout = Time.IsSimulated ? 0 : SilenceTimeout,
            SendTimeout = Time.IsSimulated ? 0 : SilenceTimeout,
        };
        Logger.Info("start ..... ");
        var attempt = OutsideWork.Begin("a connection");
        try
        {
            using var end = CancellationTokenSource.CreateLinkedTokenSource(stop);
            end.CancelAfter(Time.IsSimulated ? Timeout.Infinite : ConnectTimeout);
            socket.ConnectAsync(RemoteIPEnd, end.Token).AsTask().GetAwaiter().GetResult();
            Logger.Info("connect ..... True");
        }
        catch (Exception error) when (error is SocketException or OperationCanceledException)
        {
            socket.Dispose();
            // Whether there was an answer, if only a refusal.
            Logger.Info("connect ..... " + (error is SocketException));
            Logger.Exception(error);
            return false;
        }
        finally
        {
            attempt.End();
        }
        OnConnected(socket, stop);
        return true;
    }

    private void OnConnected(Socket socket, CancellationToken stop)
    {
        lock (_socket_locker)
        {
            _socket = socket;
            IsConnectionSuccessfully = true;
        }
        if (stop.IsCancellationRequested)
        {
            // The game ended while this was connecting.
            Close("Game Quit, close Socket!");
            return;
        }
        TryTimes = 0;
        Logger.Info("TcpClient Connected ");
        EventSource.Add(new AntNetEvent(EventType.TCP_CONNECTED, "Tcp Connected!"));
        Start("network send", () => SendLoops(socket));
        Start("network receive", () => ReceiveLoops(socket));
    }

    private void OnConnectedFailed()
    {
        Logger.Error("TcpClient Failed Connect to " + this);
        if (TryTimes >= 5)
        {
            EventSource.Add(new AntNetEvent(EventType.TCP_CONNECT_ERROR, "Tcp Connect Error!"));
            TryTimes = 0;
        }
    }

    private void Watch(CancellationToken stop)
    {
        while (IsConnectionSuccessfully && !stop.WaitHandle.WaitOne(WatchPollTime))
        {
            if (IsMsgTimeout(Settings.SocketTimeout))
            {
                Logger.Error("Networking Msg Timeout, close!");
                return;
            }
        }
    }

    private void SendLoops(Socket socket)
    {
        Logger.Info("TcpClient SendLoops Started!");
        long lastSend = Environment.TickCount64;
        try
        {
            while (IsConnectionSuccessfully)
            {
                if (mSentQueue.TryDequeue(out var message))
                {
                    Write(socket, GetMessageBytes(message));
                    lastSend = Environment.TickCount64;
                }
                else if (Environment.TickCount64 - lastSend > Settings.EchoIntervalTime * 1000)
                {
                    var echo = new SentMessage("echo",
                        new JsonObject { ["client_time"] = NetTimeUtils.GetCurrentTimeUnix2() });
                    Logger.Info($"Send<Tcp>: {echo.Identifier}, {echo} ");
                    Write(socket, echo.GetBytes());
                    lastSend = Environment.TickCount64;
                }
                else
                {
                    Queued.WaitOne(SendPollTime);
                }
            }
        }
        catch (Exception error)
        {
            CloseAfter(error);
        }
        Logger.Info("TcpClient SendLoops Exited!");
    }

    private void Write(Socket socket, byte[] frame)
    {
        // First: the reply may be here before this thread goes on.
        lock (TimeLocker)
        {
            SendButNotReceiveTime ??= Environment.TickCount64;
        }
        for (int sent = 0; sent < frame.Length;)
        {
            sent += socket.Send(frame.AsSpan(sent));
        }
    }

    private static byte[] GetMessageBytes(SentMessage message)
    {
        try
        {
            return message.GetBytes();
        }
        catch (Exception error)
        {
            Logger.Error("TcpClient sent message to json " + message.Cmd);
            Logger.Exception(error);
            return new SentMessage("to_json_excpetion").GetBytes();
        }
    }

    private void ReceiveLoops(Socket socket)
    {
        Logger.Info("TcpClient ReceiveLoops Started!");
        var packet = new MessagePacket();
        byte[] data = new byte[ReceiveLength];
        try
        {
            while (IsConnectionSuccessfully)
            {
                int count = socket.Receive(data);
                if (count == 0)
                {
                    Close("Recv empty data, close!");
                    break;
                }
                packet.Add(data.AsSpan(0, count));
                while (packet.Read() is { } body)
                {
                    Receive(body);
                }
            }
        }
        catch (Exception error)
        {
            CloseAfter(error);
        }
        Logger.Info("TcpClient ReceiveLoops Exited!");
    }

    private void Receive(byte[] body)
    {
        ReceiveMessage reply;
        try
        {
            reply = new ReceiveMessage(body, SendProtocols.TCP);
        }
        catch (Exception error)
        {
            Logger.Error("Read Message Error, " + error.Message);
            Logger.Exception(error);
            return;
        }
        lock (TimeLocker)
        {
            SendButNotReceiveTime = null;
            LastReceiveTime = Environment.TickCount64;
        }
        if (!MessageManager.Answer(reply) && reply.Cmd != "echo")
        {
            Logger.Error($"Can't find sent message for Receive Msg: {reply.Cmd}, {reply.Identifier}");
        }
    }

    private void CloseAfter(Exception error)
    {
        // Closed on purpose: the socket's complaint is no news.
        if (IsConnectionSuccessfully)
        {
            Close("Networking ReadError, close tcp connection, " + error.Message);
            Logger.Exception(error);
        }
    }

    // The game doesn't use what follows; the names are given.

    public bool IsConnected() => IsConnectionSuccessfully;

    /// <summary>Ends the connection for good, until the next <see cref="Init"/>.</summary>
    public void Break() => Stop();
}
