namespace Rovav.Server.Accounts;

/// <summary>
/// For times that were stored while the computer's clock was ahead: nobody waits longer for them than usual from now.
/// </summary>
public static class StoredTimes
{
    public static DateTimeOffset AtMost(this DateTimeOffset stored, DateTimeOffset latest) =>
        stored > latest ? latest : stored;

    public static DateOnly AtMost(this DateOnly stored, DateOnly latest) => stored > latest ? latest : stored;
}
