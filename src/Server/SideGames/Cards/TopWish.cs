namespace Rovav.Server.SideGames.Cards;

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
