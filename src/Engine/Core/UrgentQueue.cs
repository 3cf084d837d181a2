namespace Rovav.Engine;

/// <summary>Work for other threads, the urgent first and each kind in the order in which it came.</summary>
internal sealed class UrgentQueue<T>
{
    private readonly Queue<T> _urgent = [];
    private readonly Queue<T> _others = [];
    private bool _isClosed;

    public void Add(T work, bool isUrgent)
    {
        lock (_urgent)
        {
            (isUrgent ? _urgent : _others).Enqueue(work);
            Monitor.Pulse(_urgent);
        }
    }

    /// <summary>Waits for the next one; false when the queue has been closed.</summary>
    public bool Take(out T work)
    {
        lock (_urgent)
        {
            while (!_isClosed && _urgent.Count + _others.Count == 0)
            {
                Monitor.Wait(_urgent);
            }
            work = _isClosed ? default! : (_urgent.Count > 0 ? _urgent : _others).Dequeue();
            return !_isClosed;
        }
    }

    /// <summary>Drops what is left.</summary>
    public void Close()
    {
        lock (_urgent)
        {
            _isClosed = true;
            Monitor.PulseAll(_urgent);
        }
    }
}
