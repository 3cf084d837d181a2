namespace Rovav.Server.SideGames;

/// <summary>Numbers that the client's short form shows exactly.</summary>
public static class ShortNumber
{
    /// <summary>Keeps two leading digits.</summary>
    public static long Cut(long number)
    {
        var unit = 1L;
        while (number / unit >= 100)
        {
            unit *= 10;
        }

        return number / unit * unit;
    }
}
