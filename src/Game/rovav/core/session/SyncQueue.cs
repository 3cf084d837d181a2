namespace VELKRovav;

/// <summary>A queue for several threads.</summary>
public sealed class SyncQueue<T>(int size)
{
    private readonly Queue<T> _queue = new(size);
    private readonly Lock _lock = new();

    public void Enqueue(T item)
    {
        lock (_lock)
        {
            _queue.Enqueue(item);
        }
    }

    /// <summary>None when it is empty.</summary>
    public T? Dequeue()
    {
        lock (_lock)
        {
            return _queue.TryDequeue(out var item) ? item : default;
        }
    }
}
