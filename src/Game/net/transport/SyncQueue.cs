/// <summary>A queue for several threads.</summary>
public sealed class SyncQueue<T>(int size)
    where T : class
{
    private readonly Lock _gate = new();
    private readonly Queue<T> _items = new(size);
    private readonly SemaphoreSlim _count = new(0);

    public void Enqueue(T item)
    {
        lock (_gate)
        {
            _items.Enqueue(item);
        }
        _count.Release();
    }

    /// <summary>Waits for one; null when cancelled.</summary>
    public T? Take(CancellationToken stop)
    {
        try
        {
            _count.Wait(stop);
            return TakeOldest();
        }
        catch (OperationCanceledException)
        {
            return null;
        }
    }

    private T TakeOldest()
    {
        lock (_gate)
        {
            return _items.Dequeue();
        }
    }

    // The game doesn't use what follows; the names are given.

    /// <summary>The oldest; null when there is none.</summary>
    public T? Dequeue() => _count.Wait(0) ? TakeOldest() : null;

    public bool IsEmpty() => _count.CurrentCount == 0;
}
