using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>
/// A player who has entered Plump Wallet. Anything that logs an error or misses a resource fails the test.
/// </summary>
public abstract class OpenWallet : IDisposable
{
    private readonly Script _script;

    protected OpenWallet()
    {
        _script = new Script(Session);
        Run("set level 41", "set coins 900000000", "enter RirEviv", "bet 200000");
    }

    protected static ThemeSession Machine => ThemeSession.Instance;

    private protected Session Session { get; } = new(PlayOptions.Parse(["--seed", "3"]).Options);

    public void Dispose()
    {
        int complaints = Session.Complaints;
        Session.Dispose();
        GC.SuppressFinalize(this);
        Assert.Equal(0, complaints);
    }

    protected void Run(params string[] commands) => Array.ForEach(commands, command => _script.Run(command));
}
