/*
 * Names machine families by constant strings. Raraderir_Uzav2 is an alias of RaviduDudi, so both
 * equal "ravidududi".
 */
namespace VELKCommon;

/// <summary>Families of machines.</summary>
public static class GameType
{
    public const string Raraderir_Uzav = "raraderiruzav";
    public const string Fast_Vova = "fastcash";
    public const string Vodize_Ruza = "vodizeruza";
    public const string Thunder_Storm = "thunderstorm";
    public const string RaviduDudi = "ravidududi";
    public const string Raraderir_Uzav2 = RaviduDudi;
}
