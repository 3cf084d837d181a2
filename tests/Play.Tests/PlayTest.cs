namespace Rovav.Play.Tests;

/// <summary>A game of its own for each test, played by script commands and looked at from inside.</summary>
public abstract class PlayTest : IDisposable
{
    private readonly Script _script;

    /// <param name="options">Those of the play tool. The seed is 1 unless they tell another.</param>
    protected PlayTest(params string[] options)
    {
        Session = new(PlayOptions.Parse(["--seed", "1", .. options]).Options);
        _script = new Script(Session);
    }

    protected Session Session { get; }

    /// <summary>The errors and missing resources so far.</summary>
    protected IEnumerable<string> Complaints => Enumerable.Range(0, Session.Complaints).Select(Session.GetComplaint);

    public virtual void Dispose()
    {
        Session.Dispose();
        GC.SuppressFinalize(this);
    }

    protected void Run(params string[] commands) => Array.ForEach(commands, _script.Run);

    /// <summary>Presses a button, whose answer comes more than two minutes late.</summary>
    /// <param name="meanwhile">What the player does before it comes.</param>
    protected void PressInSilence(string button, params string[] meanwhile)
    {
        Session.LocalServer.LoseReplies(int.MaxValue);
        Run("click " + button, "run 130", "click fab_Lost_net_pop/board/button_5", "run 1");
        Run(meanwhile);
        Session.LocalServer.LoseReplies(0);
    }
}
