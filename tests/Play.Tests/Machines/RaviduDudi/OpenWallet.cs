using VELKRovav;

namespace Rovav.Play.Tests;

/// <summary>
/// A player who has entered Plump Wallet. Anything that logs an error or misses a resource fails the test.
/// </summary>
public abstract class OpenWallet : PlayTest
{
    protected OpenWallet()
        : base("--seed", "3") => Run("set level 41", "set coins 900000000", "enter RirEviv", "bet 200000");

    protected static ThemeSession Machine => ThemeSession.Instance;

    public override void Dispose()
    {
        string[] complaints = [.. Complaints];
        base.Dispose();
        Assert.Empty(complaints);
    }
}
