using VELKPopup.NetError;

namespace VELKNet;

/// <summary>
/// Tells the player of one kind of trouble until that is over or he has closed the window. One that has gone away with its
/// scene opens again in the next.
/// </summary>
/// <param name="reminderSeconds">After he has closed it, until he is told again; without end if none is given.</param>
internal sealed class TroubleNotice(double reminderSeconds = double.PositiveInfinity)
{
    private string? _trouble;
    private NetErrorPop? _window;
    private double _isReadUntil;

    /// <summary>Once per frame.</summary>
    /// <param name="trouble">None when all is well.</param>
    /// <param name="open">Gets what to call when the player closes the window.</param>
    public void Tell(string? trouble, Func<Action, NetErrorPop?> open)
    {
        if (trouble != _trouble)
        {
            _window.OrNull()?.Close();
            (_trouble, _window, _isReadUntil) = (trouble, null, 0);
        }
        // Another window may have taken its place, such as a refused sign-in with its own way on.
        if (trouble is not null && _window == null && Time.RealNow >= _isReadUntil && !NetErrorPop.IsAnyOpen)
        {
            _window = open(() => _isReadUntil = Time.RealNow + reminderSeconds);
        }
    }
}
