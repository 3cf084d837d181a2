namespace Rovav.Server.SideGames.Collection;

/// <summary>The next win of the top machine, as a script asks for it.</summary>
public enum TopWish
{
    Small,
    Medium,
    Large,
    Cards,
    Vip,
    Boost,
}
