namespace Rovav.Engine;

/// <summary>
/// Something that the game waits for from outside its frames: a request on its way, a download, decoding. A simulated
/// clock holds while there is any, so that time-outs mean what they say.
/// </summary>
public sealed class OutsideWork
{
    private static readonly Lock Gate = new();
    private static readonly List<OutsideWork> Open = [];

    private readonly string _name;

    private OutsideWork(string name) => _name = name;

    public static bool IsAny
    {
        get
        {
            lock (Gate)
            {
                return Open.Count > 0;
            }
        }
    }

    /// <summary>What is being waited for, for the message of one who has waited too long.</summary>
    public static string Names
    {
        get
        {
            lock (Gate)
            {
                return string.Join(", ", Open.Select(work => work._name));
            }
        }
    }

    public static OutsideWork Begin(string name)
    {
        var work = new OutsideWork(name);
        lock (Gate)
        {
            Open.Add(work);
        }
        return work;
    }

    /// <summary>Any thread may end it; only the first call counts.</summary>
    /// <param name="result">Runs on the main thread, unless the world that began the work is gone.</param>
    public void End(Action? result = null)
    {
        lock (Gate)
        {
            if (Open.Remove(this) && result is not null)
            {
                MainThread.Post(result);
            }
        }
    }

    /// <summary>A new world neither waits for the work of the one before nor hears of its results.</summary>
    internal static void Reset()
    {
        lock (Gate)
        {
            Open.Clear();
        }
    }
}
