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
        Guard.Tell(_done);
        _done = null;
    }
}

public sealed class AssetRequest<T> : AssetRequest
{
    public T? Result { get; private set; }

    /// <summary>
    /// Makes something else of the result, in the same frame. An error there counts as a failed request.
    /// </summary>
    public AssetRequest<TNext> Then<TNext>(Func<T?, TNext?> next)
    {
        var request = new AssetRequest<TNext>();
        OnDone(() =>
        {
            try
            {
                request.Succeed(next(Result));
            }
            catch (Exception error)
            {
                Log.Error(error);
                request.Finish(error.Message);
            }
        });
        return request;
    }

    internal void Succeed(T? result)
    {
        Result = result;
        Finish();
    }
}
