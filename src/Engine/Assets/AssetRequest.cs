namespace Rovav.Engine;

/// <summary>Work on assets that a routine can wait for. Everything is told on the main thread.</summary>
public class AssetRequest : Wait
{
    private Action? _done;

    public bool IsDone { get; private set; }

    /// <summary>Null when all went well.</summary>
    public string? Error { get; private set; }

    public bool HasSucceeded => IsDone && Error is null;

    internal override bool IsOver => IsDone;

    /// <summary>Calls at the end; at once when it is over already.</summary>
    public void OnDone(Action done)
    {
        if (IsDone)
        {
            done();
        }
        else
        {
            _done += done;
        }
    }

    internal static AssetRequest Ended(string? error = null)
    {
        var request = new AssetRequest();
        request.Finish(error);
        return request;
    }

    internal void Finish(string? error = null)
    {
        Error = error;
        IsDone = true;
        _done?.Invoke();
        _done = null;
    }
}

public sealed class AssetRequest<T> : AssetRequest
{
    public T? Result { get; private set; }

    internal void Succeed(T? result)
    {
        Result = result;
        Finish();
    }
}
